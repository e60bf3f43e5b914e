import { Level1008 } from "../../game/subLevelCode1/findSpotLevels";
import {
	breathe,
	cry,
	phone,
	point,
	pull,
	run,
	runOff,
	shock,
	sleep,
	think,
	walk,
	wave,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { waitingHall } from "../kit/places";
import { level } from "../level";
import { beast, carrying, folk, foreground, inDepth } from "../scene/crowd";
import { findScene, hid, put } from "../scene/findScene";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level1008, () => ({
	row: {
		configId: 1008,
		levelName: "赶飞机",
		title: "登机口要关了！\n找出10张飞机票",
		time: 120,
		tipType: "D",
	},
	scene: findScene({
		place: waitingHall(),
		// Somebody has walked through this hall all the time.
		afterwards: {
			who: [
				thing("", icon("airplane", 400)).at(-10, 270),
				thing("", icon("penguin", 130)).at(96, 392),
				person("man-pilot", "man-pilot", { clothes: "uniform", top: "navy" }, { idle: shock })
					.at(-150, -370)
					.scaled(1.15),
				person("woman-pilot", "woman-pilot", { clothes: "uniform", top: "navy" }, { idle: point() })
					.at(150, -370)
					.scaled(1.15),
			],
			lastWord: ["man-pilot", "咦？飞机是谁在开？", "man"],
		},
		things: [
			beast("airplane", 6, 250, 170, breathe(), undefined, runOff({ length: 3 })),
			put("man-superhero", 290, 350, 90, 30),
			hid(1, "ticket", 252, 386, 66, 20),
			put("dove", -190, 276, 70),
			hid(2, "ticket", -226, 265, 66, -20),
			put("flying-saucer", -322, 330, 80),
			hid(3, "ticket", -60, 459, 70),
			inDepth(
				hid(4, "ticket", -274, 14, 70, 10),
				folk("man-bald", -318, -170, { top: "brown", pose: "sits" }, sleep()),
				folk("man-pilot", -190, -190, { clothes: "uniform", top: "navy" }, run(), shock()),
				folk("woman-pilot", -70, -190, { clothes: "uniform", top: "navy" }, wave()),
				carrying(folk("man-wearing-turban", 50, -195, { clothes: "tunic", top: "white" }), {
					head: hid(5, "ticket", 0, -14, 68),
				}),
				folk("woman-red-hair", 154, -200, { top: "orange", face: "shocked" }, run()),
				folk("man-astronaut", 288, -215, { clothes: "overalls", top: "white" }, phone()),
				put("luggage", 118, -230, 110),
				hid(6, "ticket", 230, -243, 70),
				carrying(folk("old-woman", -300, -350, { top: "teal", clothes: "gown" }), {
					right: put("parrot", 10, 10, 74),
				}),
				folk("man-beard", -140, -370, { top: "green", face: "straining" }, pull()),
				put("luggage", -40, -330, 130),
				put("cat", -40, -244, 80),
				folk("child", 90, -400, { build: "small", top: "yellow", hair: "brown" }, cry()),
				put("teddy-bear", 170, -370, 90),
				hid(7, "ticket", 170, -388, 62),
				folk("woman-with-headscarf", 300, -400, { top: "pink", clothes: "gown" }, think()),
				put("backpack", -330, -450, 110),
				hid(8, "ticket", -322, -398, 70, 60),
				beast("penguin", -170, -510, 110, walk()),
				put("hot-beverage", -80, -512, 85),
				hid(9, "ticket", 48, -462, 70, -14),
				put("camera", 100, -470, 96),
				put("sunglasses", 190, -508, 80),
				put("running-shoe", 270, -490, 83),
				hid(10, "ticket", 302, -468, 70, 40),
			),
			put("alarm-clock", 268, 470, 80),
			put("globe-showing-asia-australia", -300, 470, 80),
			foreground("luggage", "guitar", "package", "handbag", "luggage"),
		],
	}),
}));
