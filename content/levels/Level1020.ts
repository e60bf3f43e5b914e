import { Level1020 } from "../../game/subLevelCode1/findSpotLevels";
import { eat, rage, shiver, sleep, sneak, talk, work } from "../kit/figures";
import { icon } from "../kit/icons";
import { palace } from "../kit/places";
import { level } from "../level";
import { beast, carrying, folk, foreground, inDepth } from "../scene/crowd";
import { findScene, hid, put } from "../scene/findScene";

export default level(Level1020, () => ({
	row: {
		configId: 1020,
		levelName: "宫斗大戏",
		title: "谁偷了娘娘的月饼？\n找出10块月饼",
		time: 120,
		tipType: "D",
		lists: ["主编推荐"],
	},
	scene: findScene({
		place: palace(),
		things: [
			put("ninja", -120, 470, 90),
			hid(1, "moon-cake", 0, 343, 70),
			hid(2, "moon-cake", 222, 485, 68),
			put("black-cat", -222, 500, 76),
			put("knot", -342, 300, 80),
			put("knot", 342, 300, 80),
			put("spider", 130, 360, 54),
			put("bat", -150, 300, 66),
			inDepth(
				folk("person-with-skullcap", 0, -90, { clothes: "robe", top: "yellow" }, sleep()),
				folk("ninja", -250, -130, { clothes: "robe", top: "black" }, sneak()),
				hid(3, "moon-cake", -186, 65, 68),
				folk("man-guard", 260, -140, { clothes: "robe", top: "navy" }, sleep()),
				folk("princess", -130, -200, { clothes: "robe", top: "red" }, rage()),
				carrying(folk("woman-elf", 130, -200, { clothes: "robe", top: "purple", face: "sly" }), {
					right: hid(4, "moon-cake", 0, 7, 68),
				}),
				put("cricket", 20, -230, 66),
				folk("woman", -310, -270, {
					clothes: "robe",
					top: "green",
					hair: "black",
					holds: icon("folding-hand-fan", 90),
				}),
				folk(
					"woman-red-hair",
					318,
					-290,
					{ clothes: "robe", top: "teal", holds: icon("teapot", 90) },
					shiver(),
				),
				put("amphora", -210, -300, 120),
				hid(5, "moon-cake", -210, -225, 68),
				put("long-drum", 210, -320, 110),
				hid(6, "moon-cake", 210, -245, 70),
				folk("old-woman", -60, -400, { clothes: "robe", top: "brown" }, work()),
				folk("man-bald", 80, -400, { clothes: "robe", top: "sky", build: "fat", face: "shy" }, eat()),
				hid(7, "moon-cake", 172, -359, 68),
				beast("dog", -170, -430, 110, eat()),
				put("potted-plant", 330, -410, 130),
				hid(8, "moon-cake", 280, -414, 70),
				beast("parrot", -300, -450, 110, talk()),
				put("scroll", -330, -460, 109),
				put("mirror", -240, -498, 109),
				hid(9, "moon-cake", -130, -481, 70),
				put("crown", -30, -506, 109),
				put("teacup-without-handle", 50, -462, 80),
				put("gem-stone", 120, -475, 78),
				put("mouse", 210, -498, 98),
				hid(10, "moon-cake", 344, -481, 70),
				put("peach", 276, -512, 80),
			),
			put("spider-web", 300, 500, 80),
			foreground("lotus", "amphora", "candle", "hibiscus", "scroll"),
		],
	}),
}));
