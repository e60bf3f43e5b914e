import { Level5031 } from "../../game/subLevelCode5/clickFindLevels";
import { cry, posing, shiver, shock, work } from "../kit/figures";
import { icon } from "../kit/icons";
import { houseFront } from "../kit/places";
import { at, hang, markup, oval, picture, times } from "../kit/shapes";
import { house, tree } from "../kit/things";
import { level } from "../level";
import { differs, somebody } from "../scene/differences";
import { put } from "../scene/findScene";
import { pairScene } from "../scene/pairScene";

const round = tree({ width: 200, height: 250 });
const heart = tree({ style: "heart", width: 200, height: 250 });
/** It stands where the fir stood, and is no thicker than that one was. */
const stump = picture("stump", 120, 120, () => hang(icon("wood", 62), 60, 86));

/** All that he has cut off so far. */
const clippings = picture("clippings", 330, 60, () =>
	times(30, (i) =>
		at(
			14 + ((i * 97) % 300),
			10 + ((i * 37) % 42),
			oval(0, 0, 11, 5, ["#5f9f3f", "#8cc152", "#3f7f3a"][i % 3]),
			1,
			(i * 53) % 180,
		),
	),
);
/** He has them by a ring, and the blades are in the tree. */
const shears = picture("raised scissors", 300, 300, () =>
	at(210, 222, markup(icon("scissors", 170)), 1, 165),
);

export default level(Level5031, () => ({
	row: {
		configId: 5031,
		orderId: 9907,
		levelName: "爷爷的新剪刀",
		title: "爷爷买了把新剪刀，花园怎么了？\n找出12处不同",
		time: 120,
		tipType: "D",
	},
	card: { at: [10, -150], width: 440 },
	...pairScene(Level5031, {
		place: houseFront({ width: 1100, only: ["fence"] }),
		ground: houseFront({ only: [] }),
		floor: 0.5,
		lastWord: ["grandpa", "还有谁要剪？免费！", "oldMan"],
		endings: {
			grandpa: work({ face: "happy" }),
			grandma: shock(),
			neighbour: shiver(),
			girl: cry(),
			boy: cry(),
		},
		things: [
			put(house({ width: 330, height: 230 }), 130, 26, 330),
			differs("孔雀变鸡", "peacock", "rooster", 130, 172, 78),
			differs("剪成爱心", round, heart, -196, 60, 232),
			differs("松树剩桩", "evergreen-tree", stump, 304, 10, 140),
			differs("仙人掌没刺", "cactus", "cucumber", -66, -112, 84),
			somebody(
				"grandma",
				"old-woman",
				-232,
				-92,
				{ top: "purple", clothes: "tunic", face: "scared" },
				posing({ handL: [70, 210], handR: [66, 196], lean: 12, head: 8 }, { watches: "right" }),
				{
					奶奶短发: ["face", { head: "older-person" }, "older-person"],
				},
			),
			somebody(
				"neighbour",
				"man-beard",
				206,
				-100,
				{ face: "fearful", top: "orange", features: false },
				posing({ handL: [20, 166], handR: [30, 160], lean: -7 }, { watches: "left" }),
				{
					胡子没了: ["face", { head: "man" }, "razor"],
				},
			),
			differs("羊没毛了", "ewe", "goat", -318, -80, 110),
			somebody(
				"girl",
				"girl",
				-262,
				-196,
				{ face: "happy", build: "small", top: "pink", clothes: "frock" },
				posing({ handL: [74, 160], handR: [74, 160], lean: 7 }, { watches: "up right" }),
				{
					辫子没了: ["face", { head: "child" }, "ribbon"],
				},
			),
			differs("花剪没了", "sunflower", "seedling", 334, -104, 80),
			somebody(
				"boy",
				"boy",
				262,
				-196,
				{ face: "scared", build: "small", top: "blue", holds: icon("hedgehog", 130) },
				posing({ handL: [60, 236], handR: [96, 40], lean: -7 }, { watches: "up left" }),
				{
					剃了光头: ["face", { head: "baby" }, "baby"],
					刺猬没刺: ["hand", { holds: icon("mouse", 130) }, "mouse"],
				},
			),
			somebody(
				"grandpa",
				"old-man",
				66,
				-200,
				{ top: "red", clothes: "tunic", holds: shears, holdsIn: "left" },
				posing({ handL: [112, 250], handR: [72, 42], lean: 9, head: 8 }, { watches: "left", mouth: "grin" }),
				{},
				1.32,
			),
			put(clippings, 50, -196, 330),
			differs("狗做造型", "dog", "poodle", -150, -168, 100),
		],
	}),
}));
