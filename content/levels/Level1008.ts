import { Level1008 } from "../../game/subLevelCode1/findSpotLevels";
import {
	breathe,
	cry,
	phone,
	pull,
	run,
	runOff,
	shock,
	sleep,
	sweat,
	think,
	walk,
	wave,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { waitingHall } from "../kit/places";
import { box, picture } from "../kit/shapes";
import { wallClock } from "../kit/things";
import { level } from "../level";
import { beast, carrying, folk, foreground, inDepth } from "../scene/crowd";
import { findScene, hid, put } from "../scene/findScene";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

/** Whatever flies is outside, behind the window. */
const windowPost = picture(
	"window post",
	13,
	330,
	() => box(0, 0, 13, 290, "#adbfc9") + box(0, 0, 4, 290, "#c3d2da"),
);

export default level(Level1008, () => ({
	row: {
		configId: 1008,
		levelName: "赶飞机",
		title: "登机口要关了！\n找出10张飞机票",
		time: 120,
		tipType: "D",
	},
	card: { at: [30, -120], width: 560 },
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
				person("woman-pilot", "woman-pilot", { clothes: "uniform", top: "navy" }, { idle: think() })
					.at(150, -370)
					.scaled(1.15),
			],
			lastWord: ["man-pilot", "咦？飞机是谁在开？", "man"],
		},
		things: [
			beast("airplane", 6, 190, 190, breathe(), undefined, runOff({ length: 3 })),
			thing("post", windowPost).at(0, 236),
			put("balloon", 292, 376, 96),
			hid(1, "ticket", 292, 306, 66, 20),
			put("dove", -190, 276, 70),
			hid(2, "ticket", -226, 265, 66, -20),
			put("flying-saucer", -322, 330, 80),
			hid(3, "ticket", -60, 459, 70),
			inDepth(
				hid(4, "ticket", -264, 20, 70, 10),
				folk("man-bald", -318, -170, { top: "brown", pose: "sits" }, sleep()),
				folk("man-pilot", -218, -200, { clothes: "uniform", top: "navy" }, run(), shock()),
				folk("woman-pilot", -126, -155, { clothes: "uniform", top: "navy" }, wave()),
				carrying(folk("man-wearing-turban", 148, -170, { clothes: "tunic", top: "white" }, sweat()), {
					head: hid(5, "ticket", 0, -14, 68),
				}),
				folk("woman-red-hair", 216, -222, { top: "orange", face: "shocked" }, run()),
				folk("man-astronaut", 320, -160, { clothes: "overalls", top: "white" }, phone()),
				carrying(folk("old-woman", -290, -400, { top: "teal", clothes: "gown" }), {
					right: put("parrot", 10, 10, 84),
				}),
				folk("man-beard", -60, -440, { top: "green", face: "straining" }, pull()).scaled(0.95),
				[
					put("luggage", 122, -420, 210),
					folk(
						"child",
						118,
						-400,
						{ build: "small", top: "yellow", hair: "brown", pose: "sits" },
						cry(),
					).scaled(0.78),
					hid(6, "ticket", 66, -440, 70, 12),
				],
				folk("woman-with-headscarf", 296, -390, { top: "pink", clothes: "gown" }, think()),
				[hid(7, "ticket", 190, -500, 66, 30), put("teddy-bear", 226, -484, 96)],
				[put("camera", 322, -410, 90), hid(10, "ticket", 268, -408, 70, 40), put("backpack", 312, -484, 130)],
				[hid(8, "ticket", -342, -440, 70, 60), put("cat", -300, -484, 110)],
				[beast("penguin", -176, -530, 130, walk()), hid(9, "ticket", -222, -470, 70, -14)],
			),
			put(wallClock({ size: 92, hour: 9 }), 300, 486, 92),
			put(wallClock({ size: 92, hour: 4, color: "#5fa7c9" }), -300, 486, 92),
			foreground("luggage", "guitar", "package", "handbag", "luggage"),
		],
	}),
}));
