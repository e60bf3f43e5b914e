import { Level5032 } from "../../game/subLevelCode5/clickFindLevels";
import { dance, laugh, phone, point, push, sleep } from "../kit/figures";
import { icon } from "../kit/icons";
import { crossroads } from "../kit/places";
import { box, faint, oval, picture, times } from "../kit/shapes";
import { bus, car } from "../kit/things";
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
	card: { at: [70, -20], width: 480 },
	...clickScene(Level5032, {
		lastWord: ["police", "乌龟留下，你超速了！", "man"],
		marker: true,
		place: crossroads({ seed: 6 }),
		things: [
			put("airplane", -270, 500, 80),
			sought("路过的飞碟", "flying-saucer", -42, 262, 104),
			put("dove", 130, 490, 60),
			put("oncoming-bus", -44, 170, 70),
			put(shade, 62, 112, 70),
			sought("滑雪的", "skier", 62, 148, 84),
			folk("woman", 132, 62, { clothes: "suit", top: "pink" }, phone()).scaled(0.34),
			thing("", lanes).at(0, -166),
			inDepth(
				// The far lanes drive to the left.
				put(bus({ left: true }), -314, 22, 200),
				[put(shade, -176, -24, 84), sought("骑马上班", "horse-racing", -176, 16, 92)],
				[put(shade, 172, -26, 70), sought("旋转木马", "carousel-horse", 172, 18, 96)],
				[put(car({ style: "taxi", left: true }), 306, 6, 168), sought("火箭", "rocket", 298, 70, 100, 45)],
				[
					put(car({ left: true, color: "#7fc4b4" }), -270, -84, 190),
					sought("开车的猫", "cat-face", -276, -50, 72),
				],
				[sought("乌龟飙车", "turtle", 156, -78, 116), put("dashing-away", 226, -88, 46)],
				[
					folk(
						"man",
						302,
						-96,
						{ hat: icon("rescue-workers-helmet", 130), top: "navy", pose: "sits", shadow: false },
						laugh(),
					).scaled(0.26),
					put("motor-scooter", 292, -84, 104),
				],
				[
					thing("island", island).at(0, -172).scaled(1.15),
					folk(
						"man-police-officer",
						0,
						-158,
						{ clothes: "uniform", top: "navy", shadow: false },
						dance(),
						point({ face: "cross" }),
					)
						.scaled(0.68)
						.called("police"),
				],
				// The near ones drive to the right.
				put(car({ style: "ambulance" }), -306, -178, 206),
				[
					folk("man-bald", -146, -208, { clothes: "trunks", shadow: false }, laugh()).scaled(0.24),
					put("wheel", -164, -208, 40),
					put("wheel", -112, -208, 40),
					sought("澡盆车", "bathtub", -138, -172, 112),
				],
				[
					folk(
						"man-blonde-hair",
						152,
						-228,
						{ pose: "lies", top: "sky", shadow: false },
						sleep(),
						sleep(),
					).scaled(0.26),
					sought("床也上路", "bed", 148, -206, 140),
				],
				put(car({ style: "police" }), 318, -182, 204),
				[
					sought("沙发", "couch-and-lamp", -290, -276, 130),
					folk("man-curly-hair", -310, -310, { top: "orange", pose: "sits", shadow: false }, laugh()).scaled(
						0.26,
					),
				],
				sought("香蕉皮", "banana", -160, -282, 74),
				[
					put("wheel", 164, -322, 38),
					put("wheel", 216, -322, 38),
					sought("小船", boatOnly("sailboat"), 190, -266, 116),
				],
				[
					folk("old-woman", -52, -376, { clothes: "frock", top: "purple" }, push(), push()).scaled(0.4),
					sought("购物车", "shopping-cart", 36, -334, 92),
				],
				folk("girl", 322, -380, { top: "sky", build: "small" }, laugh()).scaled(0.52),
				put("construction", -332, -358, 76),
			),
			nearest(put("man-biking-light", 110, -450, 120)),
		],
	}),
}));
