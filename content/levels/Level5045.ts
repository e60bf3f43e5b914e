/*
 * Sets up a morning market in which thirteen things from a later time are to be found. Two posings
 * are made first, and the returned object joins the row of texts with what clickScene builds from
 * the list. The list runs from the far stall to the near one and on to the buyer in front. At
 * either stall the roof comes first, then the seller, then the counter that hides the seller's
 * legs, and then the wares.
 */
import { Level5045 } from "../../game/subLevelCode5/clickFindLevels";
import { carry, posing, shakeHead } from "../kit/figures";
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
import { clickScene, refined, sought, under } from "../scene/clickScene";
import { carrying, nearest, row, wearer } from "../scene/crowd";
import { put } from "../scene/findScene";
import { shadowUnder } from "../scene/groundShadows";
import { onlooker } from "../scene/people";
import { thing } from "../scene/thing";

/**
 * She gets this same posing twice in the list, so the arm with the telephone stays out in both.
 */
export default level(Level5045, () => {
	/** She holds her telephone out to the fishwife. */
	const wouldPay = posing(
		{ handL: [56, 16], handR: [130, 112], lean: -7, head: -4, legR: 8 },
		{ mouth: "grin", watches: "up right", carries: true },
	);

	// Both hands have the same angles, so she wards off with both arms alike. She looks left,
	// where the buyer stands at x -180 while she is at 236.
	const refuses = posing(
		{ handL: [96, 222], handR: [96, 222], lean: -5, head: -4 },
		{ face: "startled", watches: "left" },
	);

	// The four finds in the row have no place of their own: the row gives them the stretch from
	// 130 to 358, the height -182 and the size 84. The headphones have a rung entry apart from
	// their own place, 32 further right, 70 lower and half as large. The far seller is scaled to
	// 0.62 and the near one to 1.3, which makes the depth of the street.
	return {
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
				thing("green roof", stallRoof({ width: 250, height: 330, color: "#5fb59c" })).at(-270, 190),
				wearer(
					onlooker("vegetables", "man-beard", { clothes: "apron", top: "brown" }, carry())
						.at(-290, 0)
						.scaled(0.62),
					refined(sought("听歌耳机", catHeadphones(), -276, 236, 120), {
						rung: { x: -244, y: 166, size: 60 },
					}),
				),
				thing("green counter", counter({ width: 236, height: 200, panels: 2 })).at(-270, -36),
				sought("红色百元", redHundred(), -220, 84, 84),
				shadowUnder(-314, -146, 120),
				sought("外卖电动车", mealScooter(), -314, -92, 130),
				// Near by: the fish, and who would pay for it with her telephone.
				thing("red roof", stallRoof({ width: 400, height: 620, color: "#f0685a" })).at(190, 140),
				sought("早市无线网", router(), 250, 470, 84),
				onlooker("fish", "woman-curly-hair", { clothes: "apron", top: "pink" }, refuses, shakeHead())
					.at(236, -290)
					.scaled(1.3),
				thing("red counter", counter({ width: 460, height: 240, panels: 3 })).at(176, -300),
				row(
					130,
					358,
					-182,
					84,
					sought("海鲜盲盒", blindBox()),
					sought("共享充电宝", powerRack()),
					sought("表情包", emojiBun()),
					sought("奶茶", "bubble-tea"),
				),
				sought("付款码", qrCode(), 22, 246, 84),
				sought("共享单车", sharedBike(), 172, -336, 250),
				carrying(
					onlooker("aunt", "woman", { clothes: "frock", top: "purple" }, wouldPay, wouldPay)
						.at(-180, -440)
						.scaled(1.4),
					{ right: sought("手机", "mobile-phone", 62, 158, 160) },
				),
				// It stands there by itself once the melon is gone.
				shadowUnder(-294, -402, 70),
				under(put("watermelon", -318, -362, 120), sought("会说话的瓜", smartSpeaker(), -296, -370, 64)),
				put(crate({ width: 116, height: 100, style: "wood" }), -2, -404, 116),
				under(put("basket", -8, -318, 84), sought("智能手表", smartWatch(), 16, -330, 52)),
				nearest("rooster", "cat", "leafy-green", "fish"),
			],
		}),
	};
});
