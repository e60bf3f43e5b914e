import { Level5021 } from "../../game/subLevelCode5/clickFindLevels";
import { posing } from "../kit/figures";
import { icon } from "../kit/icons";
import { courtyard } from "../kit/places";
import { at, faint, line, markup, oval, picture } from "../kit/shapes";
import {
	airFryer,
	deliveryBox,
	drone,
	earbuds,
	fingerLock,
	house,
	mealScooter,
	redHundred,
	robotDog,
	roundTable,
	selfHeatingPot,
	smartSpeaker,
	tree,
} from "../kit/things";
import { qrCode } from "../kit/things/qrCode";
import { level } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { carrying, folk, nearest } from "../scene/crowd";
import { put } from "../scene/findScene";
import { hillside } from "../scene/hillside";
import { area, thing } from "../scene/thing";

export default level(Level5021, () => {
	/** Dinner comes through the air. */
	const courier = picture("delivering drone", 100, 122, () =>
		[
			line("M36 34L30 76M64 34L70 76", "#5b6573", 3),
			at(21, 62, markup(deliveryBox()), 0.58),
			markup(drone()),
		].join(""),
	);

	/** What each dish on the table stands on. */
	const contacts = picture("shadows on the table", 700, 170, () =>
		[
			[82, 48, 46],
			[206, 40, 50],
			[340, 46, 62],
			[522, 40, 46],
			[622, 50, 46],
			[256, 148, 46],
		]
			.map(([x, y, half]) => faint(0.34, oval(Number(x), Number(y), Number(half), 10, "#4a1c10")))
			.join(""),
	);

	/** She has the money ready, and he has cooked for nothing. */
	const orders = posing(
		{ handL: [70, 40], handR: [112, 236], lean: -7, head: -6 },
		{ face: "laughing", watches: "up right", carries: true },
	);
	const gapes = posing(
		{ handL: [96, 92], handR: [90, 210], lean: -9, head: -8 },
		{ face: "shocked", watches: "up left", carries: true },
	);

	return {
		row: {
			configId: 5021,
			levelName: "怀旧吃饭",
			title: "1985年晚饭，谁点了外卖？\n找出12样后来才有的",
			time: 120,
			tipType: "D",
			lists: ["八十年代"],
		},
		card: { at: [90, 14], width: 600 },
		...clickScene(Level5021, {
			lastWord: ["grandma", "我点的！\n做饭太累啦！", "oldWoman"],
			place: courtyard({ time: "day", only: [] }),
			things: [
				put("dove", 300, 478, 52),
				hillside("#a9c98a", [-58, -300]),
				thing("house", house({ style: "chinese", width: 640, height: 560, color: "#d5e6df", lit: true })).at(
					90,
					207,
				),
				thing("tree", tree({ style: "fruit", width: 300, height: 480 })).at(-320, 205),
				put("cat", 230, 470, 84),
				// Dinner has come by road as well.
				sought("狗骑手", mealScooter(), -290, -30, 170),
				put("dog", -296, 6, 76),
				sought("扫码点菜", qrCode(), 318, 176, 76),
				sought("指纹锁", fingerLock(), 108, -8, 56),
				carrying(
					folk("old-woman", -170, -396, { clothes: "apron", top: "purple" }, orders, orders)
						.scaled(1.3)
						.called("grandma"),
					{ right: sought("红色百元", redHundred(), 70, 292, 112, 12) },
				),
				folk(
					"man",
					210,
					-396,
					{ top: "red", holds: icon("cooking", 120), holdsIn: "left" },
					gapes,
					gapes,
				).scaled(1.3),
				sought("空中送餐", courier, 40, 350, 290),
				// The last words are about it.
				area("", 40, 257, 170, 150).inSight(),

				thing("table", roundTable({ width: 740, height: 270, depth: 170 })).at(0, -330),
				thing("", contacts).at(0, -276),
				sought("音箱催饭", smartSpeaker(), -270, -196, 80),
				sought("自热火锅", selfHeatingPot(), -146, -190, 92),
				under(put("pot-of-food", -8, -180, 130), sought("盒饭冒充", deliveryBox(), -8, -196, 80), "up"),
				sought("空气炸锅", airFryer(), 172, -190, 92),
				sought("视频劝酒", "mobile-phone", 272, -196, 80),
				under(
					put("dumpling", -94, -290, 110),
					sought("耳机馅饺子", earbuds(), -96, -292, 92),
					put("chopsticks", 84, -318, 96, 40),
				),
				[sought("机器狗讨食", robotDog("right"), 232, -284, 120), put("poultry-leg", 308, -300, 56)],
				nearest("watermelon", "potted-plant", "folding-hand-fan"),
			],
		}),
	};
});
