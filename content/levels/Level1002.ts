import { Level1002 } from "../../game/subLevelCode1/findSpotLevels";
import { adore, cheer, cry, dance, laugh, talk } from "../kit/figures";
import { icon } from "../kit/icons";
import { courtyard } from "../kit/places";
import { table } from "../kit/things";
import { level } from "../level";
import { beast, carrying, folk, foreground, inDepth, row } from "../scene/crowd";
import { findScene, hid, put } from "../scene/findScene";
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
			hid(1, "red-envelope", 68, 460, 64, 14),
			beast("dragon", 10, 356, 194, laugh()),
			put("black-cat", -250, 406, 80),
			hid(2, "red-envelope", -300, 215, 68, -12),
			put("bird", -290, 268, 60),
			hid(10, "red-envelope", 252, 232, 68, -8),
			put("red-paper-lantern", 218, 258, 88),
			put("wind-chime", 322, 266, 74),
			hid(3, "red-envelope", -6, 142, 64, 12),
			put("dove", 40, 168, 84),
			inDepth(
				hid(4, "red-envelope", 262, -35, 70, 20),
				folk("man-white-hair", -130, -170, { clothes: "robe", top: "red" }, laugh()),
				folk("old-woman", -30, -175, { clothes: "robe", top: "purple" }, talk()),
				carrying(folk("man-beard", 100, -180, { top: "teal", clothes: "tunic", hair: "black" }), {
					head: hid(5, "red-envelope", 0, -10, 66),
				}),
				folk("woman-curly-hair", 318, -200, { top: "orange", clothes: "gown", hair: "brown" }, adore()),
				folk("man-red-hair", -310, -230, { top: "navy", clothes: "suit", holds: icon("mobile-phone", 70) }),
				[
					thing("table", table({ width: 330, cloth: "#e0503c" })).at(30, -300),
					...row(-125, 185, -212, 66, "dumpling", "fish", "pot-of-food", hid(6, "red-envelope"), "tangerine"),
				],
				folk("boy", -230, -420, { build: "small", top: "yellow", hair: "black" }, cheer(), cry()),
				carrying(folk("girl", 270, -430, { build: "small", top: "pink", clothes: "frock", hair: "black" }), {
					left: put("firecracker", -6, 10, 70),
				}),
				folk("child", 60, -480, { build: "small", top: "green", hair: "brown" }, dance(), cry()),
				put("dog", -100, -420, 130),
				hid(7, "red-envelope", -152, -403, 68, -20),
				put("potted-plant", -336, -400, 110),
				hid(8, "red-envelope", -300, -482, 70, 12),
				put("long-drum", 176, -430, 100),
				put("wrapped-gift", -250, -484, 96),
				put("confetti-ball", 176, -500, 84),
				hid(9, "red-envelope", 326, -366, 70, -8),
				put("rooster", -20, -478, 90),
				put("peanuts", -166, -500, 62),
				put("candy", 112, -508, 56),
				put("moon-cake", 300, -496, 66),
				put("coin", -80, -508, 50),
			),
			put("butterfly", -160, 130, 56),
			put("sparkles", 200, 420, 70),
			put("kite", 318, 480, 90),
			foreground("wrapped-gift", "peach", "firecracker", "tangerine", "red-paper-lantern"),
		],
	}),
}));
