import { Level5032 } from "../../game/subLevelCode5/clickFindLevels";
import { laugh, point, posing, push, sleep } from "../kit/figures";
import { icon } from "../kit/icons";
import { crossroads } from "../kit/places";
import { box, faint, oval, picture, times } from "../kit/shapes";
import { car } from "../kit/things";
import { boatOnly } from "../kit/things/boats";
import { level } from "../level";
import { clickScene, sought } from "../scene/clickScene";
import { folk, inDepth, nearest } from "../scene/crowd";
import { put } from "../scene/findScene";
import { thing } from "../scene/thing";

/** The policeman stands on it in the middle of the crossing. */
const island = picture(
	"island",
	150,
	64,
	() =>
		box(0, 16, 150, 32, "#ffffff") +
		oval(75, 48, 75, 16, "#ffffff") +
		times(4, (i) => box(10 + i * 38, 20, 18, 40, "#f0464d")) +
		oval(75, 16, 75, 16, "#fff6dc"),
);

/** Two lanes to the left and two to the right, the wider the nearer. */
const lanes = picture("lanes", 900, 280, () =>
	[
		times(15, (i) => box(i * 62, 10, 34, 5, "#e8edf2")),
		box(0, 98, 900, 5, "#f2c14e"),
		box(0, 108, 900, 5, "#f2c14e"),
		times(11, (i) => box(i * 86 - 20, 222, 50, 9, "#f4f7fa")),
	].join(""),
);
/** Below what would hover otherwise. */
const shade = picture("shade on the road", 100, 18, () => faint(0.4, oval(50, 9, 49, 8, "#1f2638")));

export default level(Level5032, () => ({
	row: {
		configId: 5032,
		levelName: "交通检查",
		title: "交警叔叔今天特别忙！找出13处不该上路的",
		time: 120,
		tipType: "D",
	},
	card: { at: [-10, 70], width: 620 },
	...clickScene(Level5032, {
		lastWord: ["police", "泡澡可以，先系安全带！", "man"],
		marker: true,
		place: crossroads({ seed: 6 }),
		things: [
			put("airplane", -270, 500, 80),
			sought("路过的飞碟", "flying-saucer", -190, 300, 104),
			put("dove", 130, 490, 60),
			put(shade, -132, 108, 60),
			sought("滑雪的", "skier", -132, 144, 84),
			thing("", lanes).at(0, -166),
			inDepth(
				// The far lanes drive to the left.
				[put(shade, -76, -14, 70), sought("骑马上班", "horse-racing", -76, 22, 84)],
				[put(shade, 216, -16, 66), sought("旋转木马", "carousel-horse", 216, 24, 88)],
				[put(car({ style: "taxi", left: true }), 318, 16, 130), sought("火箭", "rocket", 312, 66, 88, 45)],
				[
					put(car({ left: true, color: "#7fc4b4" }), -314, 16, 130),
					sought("开车的猫", "cat-face", -318, 44, 66),
				],
				[
					put("wheel", 188, -110, 30),
					put("wheel", 228, -110, 30),
					sought("小船", boatOnly("sailboat"), 208, -68, 92),
				],
				[
					folk(
						"man",
						316,
						-96,
						{ hat: icon("rescue-workers-helmet", 130), top: "navy", pose: "sits", shadow: false },
						laugh(),
					).scaled(0.24),
					put("motor-scooter", 306, -84, 96),
				],
				[
					thing("island", island).at(90, -216).scaled(1.7, 1.3),
					folk(
						"man-police-officer",
						76,
						-192,
						{ clothes: "uniform", top: "navy", shadow: false },
						posing(
							{ up: 26, handL: [128, 214], handR: [140, 226], legL: -26, legR: 30, lean: -10, head: -6 },
							{ face: "shocked", watches: "down left" },
						),
						point({ face: "cross", side: "left" }),
					)
						.scaled(1.04)
						.called("police"),
				],
				// The near ones drive to the right, and he can't believe it.
				[
					folk("man-bald", -178, -262, { clothes: "trunks", shadow: false }, laugh()).scaled(0.92),
					put("wheel", -290, -342, 90),
					put("wheel", -94, -342, 90),
					sought("澡盆车", "bathtub", -190, -210, 370),
				],
				[
					folk(
						"man-blonde-hair",
						294,
						-198,
						{ pose: "lies", top: "sky", shadow: false },
						sleep(),
						sleep(),
					).scaled(0.37),
					sought("床也上路", "bed", 284, -166, 190),
				],
				[sought("乌龟飙车", "turtle", 70, -330, 130), put("dashing-away", -14, -346, 50)],
				[
					sought("沙发", "couch-and-lamp", -300, -308, 144),
					folk("man-curly-hair", -321, -346, { top: "orange", pose: "sits", shadow: false }, laugh()).scaled(
						0.32,
					),
				],
				sought("香蕉皮", "banana", -186, -350, 66),
				[
					folk("old-woman", 196, -412, { clothes: "frock", top: "purple" }, push(), push()).scaled(0.43),
					sought("购物车", "shopping-cart", 300, -352, 112),
				],
			),
			nearest(put("man-biking-light", 110, -450, 120)),
		],
	}),
}));
