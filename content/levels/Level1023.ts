import { Level1023 } from "../../game/subLevelCode1/Level1023";
import { breathe, cheer, cry, shiver, wave } from "../kit/figures";
import { icon } from "../kit/icons";
import { houseFront } from "../kit/places";
import { box, disc, faint, hang, oval, picture, line as stroke } from "../kit/shapes";
import { bench, house } from "../kit/things";
import { level } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { beast, folk, inDepth, row } from "../scene/crowd";
import { type Placed, pictureOf, put } from "../scene/findScene";
import { lastWord } from "../scene/lastWord";
import { thing } from "../scene/thing";
import { veil } from "../scene/veil";

const firefly = picture("firefly", 80, 80, () =>
	[
		oval(24, 34, 18, 9, "#d7e6f2"),
		oval(50, 28, 18, 9, "#d7e6f2"),
		oval(40, 44, 12, 20, "#4b3a34"),
		oval(40, 60, 11, 13, "#e8f26a"),
		disc(40, 22, 9, "#4b3a34"),
		stroke("M36 14L30 6M44 14L50 6", "#4b3a34", 3),
	].join(""),
);

const matches = picture("matches", 90, 70, () =>
	[
		box(6, 26, 66, 40, "#c8452f", 4),
		box(12, 34, 54, 24, "#ffd766", 4),
		stroke("M40 24L74 8", "#e8c08a", 7),
		disc(76, 8, 7, "#c8452f"),
	].join(""),
);

/** A find, shining. */
function shining(find: Placed) {
	const { width, height } = pictureOf(find);
	const side = find.size * 2.4;
	return picture(`shining ${pictureOf(find).name} ${find.size}`, side, side, () =>
		[
			[0.12, 0.5],
			[0.16, 0.4],
			[0.24, 0.3],
		]
			.map(([strength, reach]) => faint(strength, disc(side / 2, side / 2, side * reach, "#ffe98a")))
			.join("")
			.concat(hang(pictureOf(find), side / 2, side / 2, find.size / Math.max(width, height))),
	);
}

/** The only one who liked the dark. */
const boy = folk("boy", 100, -300, { top: "green", build: "small" }, cheer(), cry());

export default level(Level1023, () => ({
	row: {
		configId: 1023,
		levelName: "夏夜停电",
		title: "停电了！\n找出12样还能亮的东西",
		time: 120,
		tipType: "D",
	},
	card: { without: ["darkness"] },
	...clickScene(Level1023, {
		place: houseFront({ time: "night", ownSun: true, without: ["house"] }),
		things: [
			sought("月亮", "full-moon", 209, 430, 132),
			sought("星星", "glowing-star", -286, 476, 62),
			put("bat", 40, 486, 66),
			thing("house", house({ width: 620, height: 620, color: "#ffe6c4" })).at(40, 160),
			put("light-bulb", 40, 106, 60),
			put("satellite-antenna", 190, 372, 84),
			sought("猫眼", "black-cat", -70, 376, 84),
			put("television", -92, 60, 92),
			sought("手电筒", "flashlight", 174, 50, 72, 20),
			put("electric-plug", 290, -60, 62),
			put("parrot", -330, 150, 74),
			sought("灯笼", "red-paper-lantern", -232, 96, 78),
			sought("萤火虫", firefly, 316, 170, 64),
			inDepth(
				folk(
					"old-woman",
					-295,
					-230,
					{ clothes: "frock", top: "purple", holds: icon("folding-hand-fan", 84) },
					wave(),
				),
				folk("man-bald", -156, -240, { top: "white" }, shiver()),
				folk("woman-curly-hair", 260, -250, { top: "pink", clothes: "frock" }, breathe()),
				boy,
				[
					thing("bench", bench()).at(-180, -330),
					...row(-290, -80, -292, 66, "watermelon", sought("油灯", "diya-lamp"), "teapot"),
				],
				sought("手机", "mobile-phone", 196, -120, 56, 12),
				sought("南瓜灯", "jack-o-lantern", 158, -214, 78),
				beast("dog", 326, -392, 110, breathe()),
				[
					under(
						put("wood", 30, -438, 92),
						sought("炉火", "fire", 30, -438, 84),
						put(matches, -316, -318, 84),
					),
					put("pot-of-food", 30, -384, 104),
				],
				put("fax-machine", -300, -440, 104),
				under(put("newspaper", -176, -434, 118), sought("笔记本", "laptop", -176, -434, 90)),
				put("desktop-computer", 196, -450, 116),
				put("electric-plug", 112, -500, 56),
				sought("蜡烛", "candle", -76, -486, 84),
				put("basketball", -326, -514, 80),
			),
			veil("darkness", "#141a44", 150),
			lastWord([boy], ["boy", "来电了？\n作业还没写……", "boy"]),
		],
		fadesIn: shining,
		marker: true,
	}),
}));
