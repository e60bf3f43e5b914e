import { Level5045 } from "../../game/subLevelCode5/clickFindLevels";
import { carry, cheer, posing, shakeHead, talk, think } from "../kit/figures";
import { oldStreet } from "../kit/places";
import {
	blindBox,
	catHeadphones,
	counter,
	crate,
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
	{ handL: [56, 16], handR: [150, 196], lean: -9, head: -6, legR: 8 },
	{ mouth: "grin", watches: "up right", carries: true },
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
			thing("red roof", stallRoof({ width: 370, height: 540, color: "#f0685a" })).at(206, 115),
			sought("早市无线网", router(), 250, 410, 84),
			onlooker(
				"fish",
				"woman-curly-hair",
				{ clothes: "apron", top: "pink" },
				posing(
					{ handL: [72, 40], handR: [72, 40], lean: 12, head: 8 },
					{ face: "cross", watches: "down left" },
				),
				shakeHead(),
			)
				.at(246, -140)
				.scaled(0.94),
			thing("red counter", counter({ width: 350, height: 170, panels: 3 })).at(206, -130),
			row(128, 376, -47, 84, "fish", sought("海鲜盲盒", blindBox()), sought("共享充电宝", powerRack())),
			inDepth(
				// He knocks at a melon, and listens.
				wearer(
					onlooker("boy", "boy", { top: "red", build: "small" }, think({ face: "content" }), cheer())
						.at(-302, -352)
						.scaled(0.8),
					sought("听瓜耳机", catHeadphones(), -297, -176, 130, 4),
				),
				thing("", crate({ style: "wood", width: 150, height: 70 })).at(-196, -360),
				under(put("watermelon", -196, -282, 120), sought("会说话的瓜", smartSpeaker(), -196, -286, 56)),
				carrying(
					onlooker("aunt", "woman", { clothes: "frock", top: "purple" }, wouldPay, wouldPay)
						.at(-40, -396)
						.scaled(1.16),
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
						.at(300, -386)
						.scaled(0.74),
					{ left: sought("表情包", emojiBun(), 0, 0, 72), right: sought("奶茶", "bubble-tea", 0, 0, 78) },
				),
				sought("共享单车", sharedBike(), 176, -300, 190),
			),
			nearest("rooster", "cat", "leafy-green", "garlic"),
		],
	}),
}));
