import { Level5030 } from "../../game/subLevelCode5/clickFindLevels";
import { adore, breathe, give, talk } from "../kit/figures";
import { icon } from "../kit/icons";
import { farm } from "../kit/places";
import { at, disc, hang, line, markup, mirrored, oval, picture } from "../kit/shapes";
import { crate, fence, house, sofa, tub } from "../kit/things";
import { level } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { beast, carrying, inDepth, nearest } from "../scene/crowd";
import { put } from "../scene/findScene";
import { hillside } from "../scene/hillside";
import { onlooker } from "../scene/people";
import { thing } from "../scene/thing";

/** A pig under three balloons. */
const flying = picture("flying pig", 150, 190, () =>
	[
		line("M34 60L76 140M76 50V140M116 60L76 140", "#ffffff", 3),
		hang(icon("balloon", 84), 34, 46),
		hang(icon("balloon", 84), 116, 46),
		hang(icon("balloon", 90), 76, 40),
		at(26, 96, markup(icon("pig", 100))),
	].join(""),
);

/** A pig in its pool. */
const pool = picture("pool", 240, 130, () =>
	[
		oval(120, 84, 120, 46, "#f3ead8"),
		oval(120, 80, 104, 36, "#5cc3ea"),
		hang(icon("pig-face", 96), 120, 50),
		oval(120, 98, 74, 18, "#7bd2f2"),
	].join(""),
);

/** A toothbrush that looks to the right, where the pig's mouth is. */
const brush = picture("toothbrush", 80, 80, () => mirrored(80, markup(icon("toothbrush", 80))));

/** Slices of cucumber, one for each eye. */
const slices = picture("slices", 96, 44, () =>
	[22, 74]
		.map((x) => disc(x, 22, 21, "#4f9e3d") + disc(x, 22, 16, "#d7efae") + disc(x, 22, 7, "#b4dc84"))
		.join(""),
);

export default level(Level5030, () => ({
	row: {
		configId: 5030,
		levelName: "良心猪场",
		title: "老板说他的猪天天享福！找出12样猪的享受",
		time: 120,
		tipType: "D",
	},
	card: { at: [60, -60], width: 480 },
	...clickScene(Level5030, {
		lastWord: ["farmer", "老板，还招猪吗？", "man"],
		marker: true,
		place: farm({ time: "day", only: [] }),
		things: [
			hillside("#a5cf6a", [236]),
			sought("飞天猪", flying, -20, 430, 130),
			put("dove", 150, 400, 60),
			put(house({ style: "farm", width: 250, height: 270 }), -240, 296, 230),
			under(put("hut", 60, 262, 140), sought("猪的别墅", "house-with-garden", 60, 246, 90)),
			put("deciduous-tree", 310, 270, 150),
			put("evergreen-tree", 210, 262, 90),
			put(fence({ style: "rail", width: 500, height: 80 }), 124, 184, 500),
			inDepth(
				sought("游泳池", pool, 264, 64, 212),
				[beast("pig", 100, 122, 104, breathe()), sought("猪的钢琴", "musical-keyboard", 100, 92, 92)],
				[put("pig-face", -198, 126, 96), sought("猪的浴缸", "bathtub", -176, 56, 138)],
				// The guest of honour has its teeth brushed.
				[
					sought("猪的沙发", sofa({ width: 290, height: 180 }), 170, -130, 290),
					beast("pig", 170, -152, 180, breathe()),
					sought("猪的王冠", "crown", 124, -18, 84),
				],
				carrying(
					onlooker(
						"farmer",
						"man-farmer",
						{ clothes: "overalls", top: "green" },
						give(),
						give({ face: "happy" }),
					)
						.at(-46, -232)
						.scaled(0.62),
					{ right: sought("猪的牙刷", brush, 38, 46, 80, -50) },
				),
				onlooker("boss", "man", { clothes: "suit", top: "gold" }, talk(), talk({ face: "shocked" }))
					.at(-292, -250)
					.scaled(0.62),
				[
					put("pig-face", -170, -260, 120),
					sought("猪的面膜", slices, -170, -250, 84),
					put(tub({ height: 200 }), -170, -330, 170),
				],
				// Its present is larger than the pig.
				[
					put("pig-face", 2, -296, 84),
					under(put("wrapped-gift", 2, -310, 122), sought("猪的蛋糕", "birthday-cake", 2, -336, 66)),
				],
				onlooker("girl", "girl", { top: "pink", build: "small" }, adore({ face: "happy" }))
					.at(300, -330)
					.scaled(0.66),
				[
					thing("crate", crate({ style: "wood", width: 96, height: 46 })).at(216, -350),
					put("pig-face", 216, -282, 100),
					sought("猪的小说", "open-book", 216, -316, 84),
				],
				[
					put("pig-face", 112, -282, 96),
					under(
						put("goose", 116, -322, 96),
						sought("猪的领结", "ribbon", 112, -332, 66),
						put("worm", -320, -350, 70),
					),
				],
			),
			nearest("basket", "bucket", "carrot", "potato"),
		],
	}),
}));
