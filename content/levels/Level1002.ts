import { Level1002 } from "../../game/subLevelCode1/findSpotLevels";
import { adore, breathe, cheer, cry, dance, laugh, talk, think } from "../kit/figures";
import { icon } from "../kit/icons";
import { courtyard } from "../kit/places";
import { table } from "../kit/things";
import { level } from "../level";
import { beast, carrying, folk, foreground, inDepth, row } from "../scene/crowd";
import { before, findScene, hid, put } from "../scene/findScene";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level1002, () => ({
	row: {
		configId: 1002,
		levelName: "龙年大吉",
		title: "压岁钱飞走了！\n找出10个红包",
		time: 120,
		tipType: "D",
	},
	card: { at: [0, 60], width: 640 },
	scene: findScene({
		place: courtyard(),
		// What was in them.
		afterwards: {
			who: [
				person("grandfather", "man-white-hair", { clothes: "robe", top: "red" }, { idle: laugh() }).at(
					-95,
					-170,
				),
				person("grandmother", "old-woman", { clothes: "robe", top: "purple" }, { idle: laugh() }).at(
					95,
					-170,
				),
				thing("", icon("triangular-ruler", 130)).at(96, -250),
				thing("", icon("notebook", 150)).at(-70, -236).turned(14),
				thing("", icon("memo", 160)).at(20, -226).turned(-6),
				thing("envelope", icon("red-envelope", 290)).at(0, -390),
				person("boy", "boy", { build: "small", top: "yellow" }, { idle: cry() }).at(-230, -440).scaled(1.2),
				person("brother", "child", { build: "small", top: "green", hair: "brown" }, { idle: cry() })
					.at(230, -440)
					.scaled(1.2),
			],
			lastWord: ["boy", "里面怎么是寒假作业！", "boy"],
		},
		things: [
			hid(1, "red-envelope", 176, 420, 72, 14),
			put("black-cat", -250, 416, 116),
			put("rooster", 244, 422, 116),
			hid(2, "red-envelope", -300, 215, 68, -12),
			put("bird", -290, 268, 60),
			hid(10, "red-envelope", 268, 226, 72, -14),
			before(put("red-paper-lantern", 226, 258, 110)),
			put("wind-chime", 322, 266, 74),
			beast("dragon", 0, -190, 450, breathe()),
			hid(3, "red-envelope", -136, 296, 68, 12),
			put("dove", -92, 322, 84),
			inDepth(
				hid(4, "red-envelope", 322, 100, 70, 20),
				folk("man-white-hair", -300, -170, { clothes: "robe", top: "red" }, laugh()),
				folk("old-woman", -206, -205, { clothes: "robe", top: "purple" }, talk()),
				[
					hid(5, "red-envelope", 134, -44, 70, 18),
					folk("man-beard", 196, -185, { top: "teal", clothes: "tunic", hair: "black" }, think()),
				],
				folk("woman-curly-hair", 312, -225, { top: "orange", clothes: "gown", hair: "brown" }, adore()),
				[
					thing("table", table({ width: 430, height: 200, cloth: "#e0503c" })).at(0, -330),
					...row(-205, 205, -236, 80, "dumpling", "fish", "pot-of-food", hid(6, "red-envelope"), "moon-cake"),
				],
				folk("boy", -170, -500, { build: "small", top: "yellow", hair: "black" }, cheer(), cry()).scaled(1.1),
				carrying(folk("girl", 290, -470, { build: "small", top: "pink", clothes: "frock", hair: "black" }), {
					left: put("firecracker", -6, 10, 70),
				}),
				folk("child", 120, -480, { build: "small", top: "green", hair: "brown" }, dance(), cry()),
				[hid(7, "red-envelope", -62, -440, 70, -20), put("dog", -8, -466, 130)],
				[hid(8, "red-envelope", -292, -400, 74, 12), put("potted-plant", -318, -450, 150)],
				[hid(9, "red-envelope", 214, -440, 70, -8), put("wrapped-gift", 216, -500, 100)],
			),
			put("butterfly", -340, 130, 56),
			put("kite", 318, 480, 90),
			foreground("wrapped-gift", "peach", "firecracker", "tangerine", "red-paper-lantern"),
		],
	}),
}));
