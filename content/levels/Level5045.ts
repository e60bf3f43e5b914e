import { Level5045 } from "../../game/subLevelCode5/clickFindLevels";
import { carry, cheer, posing, shakeHead, talk, think } from "../kit/figures";
import { oldStreet } from "../kit/places";
import {
	blindBox,
	catHeadphones,
	counter,
	emojiBun,
	mealScooter,
	powerRack,
	redHundred,
	router,
	sharedBike,
	smartSpeaker,
	smartWatch,
	stallRoof,
} from "../kit/things";
import { qrCode } from "../kit/things/qrCode";
import { level } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { carrying, inDepth, nearest, row, wearer } from "../scene/crowd";
import { put } from "../scene/findScene";
import { onlooker } from "../scene/people";
import { thing } from "../scene/thing";

/** She holds her telephone out to the fishwife. */
const wouldPay = posing(
	{ handL: [12, 98], handR: [112, 148], lean: -5, head: -6 },
	{ face: "startled", looks: "right", carries: true },
);

export default level(Level5045, () => ({
	row: {
		configId: 5045,
		levelName: "怀旧早市",
		title: "1983年早市，有人刷手机！\n找出13样后来才有的",
		time: 120,
		tipType: "D",
		lists: ["八十年代"],
	},
	card: { at: [80, 24], width: 680 },
	...clickScene(Level5045, {
		lastWord: ["fish", "手机？我这儿只收粮票！", "woman"],
		marker: true,
		place: oldStreet({ without: ["flags", "jars"] }),
		things: [
			put("dove", -90, 470, 66),
			// Far off: vegetables, for money that nobody has seen yet.
			thing("green roof", stallRoof({ width: 250, height: 330, color: "#5fb59c" })).at(-250, 110),
			onlooker("vegetables", "man-beard", { clothes: "apron", top: "brown" }, talk())
				.at(-250, -36)
				.scaled(0.52),
			thing("green counter", counter({ width: 250, height: 110, panels: 3 })).at(-250, -30),
			put("tomato", -272, 50, 58),
			under(put("basket", -336, 60, 84), sought("智能手表", smartWatch(), -336, 60, 46)),
			sought("付款码", qrCode(), -152, 112, 74),
			inDepth(
				sought("外卖电动车", mealScooter(), -158, -104, 130),
				carrying(
					onlooker("grandpa", "old-man", { clothes: "tunic", top: "grey" }, carry(), carry({ face: "happy" }))
						.at(-250, -170)
						.scaled(0.58),
					{ left: sought("红色百元", redHundred(), 0, 0, 72) },
				),
			),
			// Near by: the fish, and who would pay for it with her telephone.
			thing("red roof", stallRoof({ width: 350, height: 470, color: "#f0685a" })).at(206, 80),
			sought("早市无线网", router(), 250, 340, 84),
			onlooker(
				"fish",
				"woman-curly-hair",
				{ clothes: "apron", top: "pink" },
				posing(
					{ handL: [72, 40], handR: [72, 40], lean: 6, head: 5 },
					{ face: "cross", watches: "down left" },
				),
				shakeHead(),
			)
				.at(224, -104)
				.scaled(0.76),
			thing("red counter", counter({ width: 350, height: 170, panels: 3 })).at(206, -130),
			row(
				62,
				376,
				-47,
				84,
				sought("共享充电宝", powerRack()),
				"fish",
				sought("海鲜盲盒", blindBox()),
				"balance-scale",
			),
			inDepth(
				// He knocks at a melon, and listens.
				wearer(
					onlooker("boy", "boy", { top: "red", build: "small" }, think({ face: "content" }), cheer())
						.at(-296, -352)
						.scaled(0.8),
					sought("听瓜耳机", catHeadphones(), -291, -176, 130, 4),
				),
				under(put("watermelon", -186, -318, 130), sought("会说话的瓜", smartSpeaker(), -186, -322, 60)),
				carrying(
					onlooker("aunt", "woman", { clothes: "frock", top: "purple" }, wouldPay, wouldPay)
						.at(-26, -378)
						.scaled(1.02),
					{ right: sought("手机", "mobile-phone", 6, 160, 110) },
				),
				carrying(
					onlooker(
						"girl",
						"girl",
						{ top: "sky", build: "small", face: "happy" },
						carry(),
						carry({ face: "laughing" }),
					)
						.at(274, -374)
						.scaled(0.82),
					{ left: sought("表情包", emojiBun(), 0, 0, 72), right: sought("奶茶", "bubble-tea", 0, 0, 78) },
				),
				sought("共享单车", sharedBike(), 178, -268, 196),
			),
			nearest("rooster", "cat", "leafy-green", "garlic"),
		],
	}),
}));
