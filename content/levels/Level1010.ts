import { Level1010 } from "../../game/subLevelCode1/findSpotLevels";
import { breathe, change, hop, laugh, shake, shock, talk, think } from "../kit/figures";
import { icon } from "../kit/icons";
import { snowLand } from "../kit/places";
import { line, picture } from "../kit/shapes";
import { level } from "../level";
import { beast, folk, foreground, inDepth } from "../scene/crowd";
import { findScene, hid, later, put } from "../scene/findScene";
import { animal } from "../scene/people";
import { thing } from "../scene/thing";

/** The deer pulls the sled by them. */
const reins = picture("reins", 70, 24, () => line("M3 3Q36 24 67 12", "#a8432f", 5));

export default level(Level1010, () => ({
	row: {
		configId: 1010,
		levelName: "企鹅妈妈数娃娃",
		title: "先找到企鹅妈妈\n再数齐9只小企鹅",
		time: 120,
		tipType: "D",
		lists: "none",
	},
	card: { at: [170, -30], width: 380 },
	scene: findScene({
		place: snowLand({ only: ["trees", "hut"] }),
		// Nine, and one that hatched among them.
		afterwards: {
			who: [
				animal("mother", "penguin", { size: 420 }, { idle: shock }).at(-170, -290),
				animal("egg", "t-rex", { size: 440 }, { idle: hop({ speed: 0.6 }) }).at(170, -330),
				...Array.from({ length: 9 }, (_, i) =>
					animal("", "penguin", { size: 110 }, { idle: hop({ speed: 0.8 + (i % 3) * 0.2 }) }).at(
						-300 + i * 75,
						-430 - (i % 2) * 80,
					),
				),
			],
			lastWord: ["egg", "妈妈！还有我！", "baby"],
		},
		things: [
			put("deer", -74, 424, 110),
			thing("reins", reins).at(-16, 414),
			hid(2, "penguin", 46, 452, 68),
			put("sled", 40, 412, 130),
			inDepth(
				[hid(3, "penguin", -270, 142, 68), put("evergreen-tree", -270, 20, 300)],
				[
					hid(1, "penguin", 124, -84, 140),
					put("blossom", 146, -20, 40),
					put("snowman-without-snow", 262, -50, 270),
				],
				later(hid(4, "penguin", 90, -204, 70)),
				later(hid(5, "penguin", 182, -224, 70)),
				[
					hid(6, "penguin", -66, -186, 72),
					folk("man-red-hair", -130, -225, { clothes: "suit", top: "black" }, talk()),
					folk("man", -6, -225, { clothes: "suit", top: "black", hair: "black" }),
				],
				[hid(7, "penguin", 92, -332, 66), beast("polar-bear", 36, -410, 170, breathe())],
				folk("man-beard", -300, -430, { top: "orange", hair: "brown", holds: icon("camera", 90) }, think()),
				[hid(8, "penguin", -176, -402, 70), put("bucket", -176, -446, 110)],
				beast("seal", 322, -300, 120, laugh()),
				[
					put("soccer-ball", 226, -360, 70),
					hid(9, "penguin", 280, -370, 70),
					put("soccer-ball", 334, -372, 70),
				],
				beast("egg", 164, -506, 84, shake(), undefined, change({ shows: icon("t-rex", 220) })),
				[hid(10, "penguin", 268, -462, 70), put("backpack", 318, -476, 110)],
				put("fish", -60, -490, 84),
			),
			foreground("snowman-without-snow", "fish", "ice-skate", "gloves", "sled"),
		],
	}),
}));
