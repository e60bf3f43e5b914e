import { Level4046 } from "../../game/subLevelCode4/Level4046";
import { combined } from "../kit/combined";
import {
	BEHIND,
	cheer,
	faint,
	keeping,
	knock,
	laugh,
	phone,
	posing,
	shake,
	shakeHead,
	shiver,
	shock,
	sleep,
	still,
	sulk,
	sweat,
	talk,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { bedroom } from "../kit/places";
import { box, dots, line, picture, shape } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { bedHead, board, coverlet, cupboard, door, shutters, windowFrame } from "../kit/things";
import { kettle } from "../kit/things/utensils";
import { toned } from "../kit/toned";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { moving, person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { thing } from "../scene/thing";
import { words } from "../scene/words";

export default level(Level4046, () => {
	/** One sees it once the quilt is gone. */
	const mattress = picture(
		"mattress",
		584,
		236,
		() => shape("M46 0H538L584 196V236H0V196z", "#b9c5e6") + shape("M58 0H526L562 176H22z", "#dfe6f7"),
	);
	/** A log and a broad plank hold it all: her feet don't show below. */
	const footboard = picture("foot of the bed", 620, 170, () =>
		[
			box(0, 0, 44, 168, "#6f4a30", 14) + box(6, 4, 10, 156, "#a8744a", 5),
			box(576, 0, 44, 168, "#5d3c26", 14) + box(582, 4, 10, 156, "#8f5f3c", 5),
			box(26, 58, 568, 100, "#6f4a30", 14),
			box(26, 26, 568, 40, "#8f5f3c", 18) + box(34, 30, 552, 11, "#bd8558", 5),
		].join(""),
	);
	const TRAINERS = toned(icon("running-shoe", 110), "#e8352f", 0.62);
	/** He has run all the way. */
	const reek = picture({ name: "reek", flies: true }, 190, 70, () =>
		line(
			"M14 64q-14 -14 0 -28t0 -28M38 60q-12 -12 0 -24t0 -24M152 60q-12 -12 0 -24t0 -24M176 64q-14 -14 0 -28t0 -28",
			"#a9c73a",
			7,
		),
	);
	const NOON = combined(windowFrame({ width: 200, height: 190 }), [icon("sun", 76), 42, 38]);
	const CALENDAR = picture(
		{ name: "calendar on the wall", tells: true },
		120,
		116,
		() =>
			box(0, 6, 120, 110, "#ffffff", 12) +
			box(0, 0, 120, 34, "#e8434e", 10) +
			dots("#ffffff", 5, [
				[34, 16],
				[86, 16],
			]),
	);

	/** It lies open over something that is thicker than a book. */
	const openBook = picture(
		"open book on the floor",
		190,
		92,
		() =>
			shape("M2 90L38 36Q66 18 96 28Q128 18 154 36L188 90z", "#a9a7b8") +
			shape("M2 86L38 32Q66 14 96 26V84Q50 72 2 86zM96 26Q128 14 154 32L188 86Q142 72 96 84z", "#f3f0ea") +
			line("M96 28V84", "#c9c5cf", 3) +
			line("M46 40Q68 28 86 36M38 52Q62 42 86 49M30 65Q60 55 86 62", "#8f8ba0", 4) +
			shape("M108 36Q128 28 146 37L162 66Q134 58 108 66z", "#9fb4d8"),
	);

	return {
		row: {
			configId: 4046,
			levelName: "男友来敲门",
			title: "敲了半小时，她还在睡！\n八样办法，把她叫醒",
			time: 120,
			tipType: "E",
		},
		...itemScene(Level4046, {
			place: bedroom({ only: [], wall: "#b7c4ec" }),
			things: (acts) => [
				twoLooks("chuanghu", shutters({ width: 200, height: 190 }), NOON).at(-245, 350),
				thing("rili", CALENDAR)
					.at(112, 356)
					.turned(180)
					.holding(words("6", 72, [108, 90], 0x5a3a22).at(0, -14)),
				thing("", board({ width: 160 })).at(-48, 290),
				moving("naozhong", icon("alarm-clock", 110), { idle: still(), idle2: shake({ length: 0.2 }) }).at(
					-48,
					296,
				),
				thing("", door({ width: 190, height: 430, open: true })).at(282, 66),
				person(
					"boy",
					"man",
					{ clothes: "jacket", top: "yellow", bottom: "navy", shoes: "none" },
					{
						idle: knock({ face: "worried", side: "left" }),
						calls: phone({ thing: icon("mobile-phone", 90) }),
						"4046_11": shock(),
					},
					{ xiezi: { shoes: "red" } },
				)
					.at(286, -140)
					.scaled(0.82),
				thing("reek", reek).at(286, -112),
				twoLooks(
					"guizi",
					cupboard({ width: 130, height: 170, drawers: true }),
					cupboard({ width: 130, height: 170, drawers: true, open: true }),
				).at(140, -110),
				// She lies in it, and we stand at its foot.
				thing("", bedHead({ width: 400, height: 340, color: "#c98a58" })).at(-150, -20),
				thing("", mattress).at(-150, -218).scaled(0.8),
				person(
					"girl",
					"woman",
					{ clothes: "shirt", top: "pink", bottom: "pink", pattern: "dots", shoes: "none", shadow: false },
					{
						...acts("girl"),
						idle: sleep(),
						"4046_10": cheer(),
						stares: posing({ handL: [60, 20], handR: [60, 20] }, { face: "cross", watches: "right" }),
					},
				)
					.at(-150, -372)
					.scaled(1.22),
				thing("", footboard).at(-150, -342).scaled(0.8),
				thing("beizi", coverlet({ width: 450, height: 320, color: "#7599d6" })).at(-150, -172),
				thing("shouji0", openBook).at(262, -300),
				thing("shouji", icon("mobile-phone", 100)).at(262, -286).hidden(),
			],
			tray: { cell: 108 },
			speaker: "girl",
			items: {
				naozhong: {
					by: "tap",
					plays: shakeHead({ face: "asleep" }),
					hint: "点一下架子上的闹钟",
					says: "唔……它响了，说明还能睡五分钟。",
				},
				shuihu: {
					look: kettle(),
					lands: { at: [106, 8], size: 78 },
					plays: sweat({ face: "asleep" }),
					hint: "烧水壶给床上的姑娘，它会叫",
					says: "呜——……火车进站了？我还没到站……",
				},
				gou: {
					look: "poodle",
					lands: { at: [-302, -66], size: 120 },
					plays: laugh({ face: "asleep" }),
					hint: "小狗给床上的姑娘，它爱洗脸",
					says: "哈哈，别舔……妈，我洗过脸了……",
				},
				shouji0: { by: "right" },
				shouji: {
					by: "tap",
					plays: keeping(talk({ face: "asleep" }), { handL: BEHIND, handR: BEHIND }),
					hint: "地上的书往右划开，点下面的手机",
					says: "喂……她不在……她在睡觉……",
				},
				chuanghu: {
					by: "left",
					plays: shiver({ face: "asleep" }),
					hint: "木窗往左划开，放冷风",
					says: "谁开的窗？……真凉快，正好睡。",
				},
				beizi: {
					by: "right",
					plays: sulk({ face: "asleep" }),
					hint: "被子往右划开，最狠的一招",
					says: "被子呢？……算了，我还有睡衣。",
				},
				guizi: { by: "down" },
				rili: { by: "tap" },
				yumao: {
					look: "feather",
					at: [140, -100],
					plays: laugh,
					hint: "床头柜往下划开，里面的羽毛给姑娘",
					says: "阿——阿——嚏！……谁在挠我？",
				},
				xiezi: {
					look: TRAINERS,
					lands: { at: [-272, -216], size: 90 },
					plays: faint(),
					hint: "把男友脚上的鞋，拖给床上的姑娘",
					says: "什么味道？！……一定是噩梦，接着睡。",
				},
			},
			voices: { girl: "woman", boy: "man" },
			lines: {
				1: ["boy", "咚咚咚！起床啦！说好去爬山的！"],
				10: ["girl", "醒了醒了！……今天几号？"],
				11: ["boy", "九号呀！日历上写着呢！"],
				13: ["girl", "……那是六号。"],
				14: ["boy", "日历……是我挂的。"],
				15: ["boy", "日历我亲手挂的，别动！等她醒了自己看！"],
				16: ["boy", "我跑了五公里来的！脚底都冒烟了！"],
				12: effect("bell", "4046_phone"),
			},
		}),
	};
});
