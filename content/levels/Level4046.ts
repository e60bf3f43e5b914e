import { TallOnly } from "../../game/scripts/toolkit/TallOnly";
import { Level4046 } from "../../game/subLevelCode4/Level4046";
import { combined } from "../kit/combined";
import {
	cheer,
	faint,
	hop,
	laugh,
	phone,
	shake,
	shakeHead,
	shiver,
	shock,
	sleep,
	still,
	sulk,
	sweat,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { cave } from "../kit/places";
import { at, box, disc, dots, hang, line, markup, oval, picture, shape } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { bedHead, board, coverlet, cupboard, shutters, windowFrame } from "../kit/things";
import { toned } from "../kit/toned";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { animal, moving } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { thing } from "../scene/thing";
import { words } from "../scene/words";

export default level(Level4046, () => {
	const awake = icon("teddy-bear", 280);
	/** He keeps his eyes shut, whatever happens to him. */
	const asleep = {
		...picture(
			"sleeping bear",
			280,
			280,
			() =>
				markup(awake) +
				[118, 162]
					.map((x) => disc(x, 74, 13, "#e19747") + line(`M${x - 10} 73q10 10 20 0`, "#3a2a2a", 5))
					.join(""),
		),
		air: 24,
	};

	/** One sees it once the quilt is gone. */
	const mattress = picture(
		"mattress",
		584,
		196,
		() => shape("M46 0H538L584 196H0z", "#b9c5e6") + shape("M58 0H526L562 176H22z", "#dfe6f7"),
	);
	/** Two logs hold it all; his heels lie on the upper one. */
	const footboard = picture("foot of the bed", 620, 120, () =>
		[
			box(0, 0, 44, 116, "#6f4a30", 14) + box(6, 4, 10, 104, "#a8744a", 5),
			box(576, 0, 44, 116, "#5d3c26", 14) + box(582, 4, 10, 104, "#8f5f3c", 5),
			box(26, 26, 568, 40, "#8f5f3c", 18) + box(34, 30, 552, 11, "#bd8558", 5),
			box(26, 74, 568, 30, "#6f4a30", 14),
		].join(""),
	);
	/** A mountain with a bear in it. */
	const quilt = coverlet({ width: 570, height: 362, color: "#7599d6" });

	/** The second pillow, on which one reaches his ear. */
	const bolster = picture(
		"second pillow",
		190,
		110,
		() =>
			shape("M14 16Q95 -8 176 16Q194 56 178 100Q95 114 12 100Q-4 56 14 16z", "#b9c3e2") +
			shape("M18 14Q95 -6 172 14Q186 50 172 86Q95 98 18 86Q4 50 18 14z", "#f1f3fb") +
			line("M30 26Q52 36 60 50M160 26Q138 36 130 50", "#c9d3f0", 5),
	);

	/** The shoe is on its foot. */
	const TRAINER = (size: number) => toned(icon("running-shoe", size), "#e8352f", 0.62);
	const SHOE = picture("shoe on a foot", 90, 220, () => hang(TRAINER(82), 42, 180));
	const AUTUMN = combined(
		windowFrame({ width: 200, height: 190 }),
		[icon("maple-leaf", 54), -44, 26],
		[icon("fallen-leaf", 50), 48, -26],
		[icon("maple-leaf", 40), 34, 42],
	);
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

	/** Below the shutters, with what the squirrel has put there. */
	const sill = picture(
		"sill of rock",
		250,
		44,
		() => shape("M0 6H250L226 40Q124 52 24 40z", "#6d5e8e") + box(0, 0, 250, 14, "#a596c2", 7),
	);
	/** The calendar hangs from it on a string, the wrong way up. */
	const peg = picture(
		"peg in the rock",
		100,
		40,
		() => line("M10 36L50 8L90 36", "#cdbfe0", 4) + disc(50, 9, 9, "#8a5a3c") + disc(48, 7, 4, "#c08c66"),
	);
	/** Hollowed out of the rock above a shelf. */
	const niche = picture(
		"niche in the rock",
		270,
		190,
		() =>
			shape("M8 186Q-6 92 50 40Q104 -6 170 10Q250 30 262 110Q268 160 258 186z", "#8a7aa6") +
			shape("M24 186Q14 100 62 54Q110 14 168 28Q236 46 244 114Q250 160 242 186z", "#352a50") +
			box(0, 170, 270, 20, "#75669a", 8) +
			box(4, 170, 262, 6, "#a596c2", 3),
	);

	/** The bed is made for smaller bears. */
	const SOLES = picture("soles of a bear", 380, 170, () =>
		[88, 292]
			.map((x, i) =>
				at(
					x,
					88,
					oval(0, 0, 68, 78, "#7a4a30") +
						oval(0, -3, 62, 71, "#9c6440") +
						oval(0, 20, 37, 33, "#e8b184") +
						[-36, 0, 36].map((off) => disc(off, off ? -26 : -43, 14, "#e8b184")).join(""),
					1,
					i ? 9 : -9,
				),
			)
			.join(""),
	);
	/** All the air that a squirrel has. */
	const shouting = picture("squirrel that shouts", 215, 215, () =>
		[
			markup(icon("chipmunk", 215)),
			oval(30, 88, 14, 18, "#5a1f24"),
			oval(30, 97, 9, 7, "#f2607d"),
			line("M4 66L-20 54M-4 90H-28M4 112L-18 126", "#ffe08a", 7),
		].join(""),
	);

	/** It lies open over something that is thicker than a newspaper. */
	const newspaper = picture(
		"newspaper on the floor",
		190,
		92,
		() =>
			shape("M2 90L38 36Q66 18 96 28Q128 18 154 36L188 90z", "#a9a7b8") +
			shape("M2 86L38 32Q66 14 96 26V84Q50 72 2 86zM96 26Q128 14 154 32L188 86Q142 72 96 84z", "#f3f0ea") +
			line("M96 28V84", "#c9c5cf", 3) +
			line("M46 40Q68 28 86 36M38 52Q62 42 86 49M30 65Q60 55 86 62", "#8f8ba0", 4) +
			shape("M108 36Q128 28 146 37L162 66Q134 58 108 66z", "#9fb4d8"),
	);

	/** What bears dream of all winter. */
	const DREAM = picture({ name: "dream of honey", flies: true }, 330, 270, () => {
		const cloud = (more: number, color: string) =>
			oval(170, 104, 128 + more, 82 + more, color) +
			disc(62, 126, 48 + more, color) +
			disc(276, 122, 50 + more, color) +
			disc(108, 58, 46 + more, color) +
			disc(222, 54, 50 + more, color) +
			disc(86, 214, 17 + more, color) +
			disc(58, 252, 9 + more, color);
		return (
			cloud(6, "#b9a8e0") +
			cloud(0, "#fbf6ff") +
			hang(icon("honey-pot", 126), 138, 108) +
			hang(icon("honeybee", 56), 236, 66) +
			hang(icon("fish", 70), 240, 134)
		);
	});

	return {
		row: {
			configId: 4046,
			levelName: "熊，春天了！",
			title: "小松鼠要叫醒冬眠的熊！\n八样办法，轻轻的没用",
			time: 120,
			tipType: "E",
		},
		card: { at: [40, -60], width: 680 },
		...itemScene(Level4046, {
			place: cave({ only: [] }),
			things: (acts) => [
				thing("dream", DREAM).at(190, 640).with(TallOnly),
				thing("", sill).at(-230, 300),
				twoLooks("chuanghu", shutters({ width: 200, height: 190 }), AUTUMN).at(-230, 405),
				thing("peg", peg).at(262, 486),
				thing("rili", CALENDAR)
					.at(262, 420)
					.turned(180)
					.holding(words("11月3日", 34, [108, 60], 0x5a3a22).at(0, -14)),
				thing("", niche).at(52, 400),
				thing("", board({ width: 220 })).at(50, 330),
				moving("naozhong", icon("alarm-clock", 120), { idle: still(), idle2: shake({ length: 0.2 }) }).at(
					50,
					336,
				),
				twoLooks(
					"guizi",
					cupboard({ width: 190, height: 230, drawers: true }),
					cupboard({ width: 190, height: 230, drawers: true, open: true }),
				).at(275, -22),
				thing("lazhu", icon("candle", 120)).at(318, 146),
				// He has slept in it since autumn; we stand at its foot.
				thing("", bedHead({ width: 580, height: 400, color: "#8f5f3c" })).at(-70, -40),
				thing("", mattress).at(-70, -202),
				animal(
					"girl",
					asleep,
					{ shadow: false },
					{ ...acts("girl"), idle: sleep(), "4046_10": cheer({ shows: awake }) },
				)
					.at(-70, -336)
					.scaled(2.15),
				thing("", footboard).at(-70, -318),
				thing("", bolster).at(128, -74).scaled(0.88),
				thing("beizi", quilt).at(-70, -158),
				thing("soles", SOLES).at(-70, -270),
				thing("shouji0", newspaper).at(294, -318),
				thing("shouji", icon("telephone", 110)).at(294, -300).hidden(),
				animal(
					"boy",
					"chipmunk",
					{ size: 215, shadow: "near" },
					{ idle: hop({ shows: shouting }), "4046_11": shock() },
					{ xiezi: { wears: SHOE } },
				)
					.at(142, -24)
					.scaled(0.9),
			],
			tray: { cell: 108 },
			speaker: "girl",
			items: {
				naozhong: {
					by: "tap",
					plays: shakeHead(),
					hint: "架子上那个，点一下",
					says: "唔……它响了，说明还能睡五分钟。",
				},
				shuihu: {
					look: "teapot",
					lands: { at: [-10, 276], size: 52, turned: -12, on: "girl", part: "body" },
					plays: sweat,
					hint: "水开了会叫",
					says: "下雨了……是热的……好舒服……",
				},
				gou: {
					look: "poodle",
					lands: { at: [-200, -30], size: 130 },
					plays: laugh,
					hint: "它见谁都舔",
					says: "哈哈，别舔……妈妈，我洗过脸了……",
				},
				shouji0: { by: "right" },
				shouji: {
					by: "tap",
					lands: { look: "telephone-receiver", at: [-73, 184], size: 48, on: "girl", part: "body" },
					plays: phone({ thing: null }),
					hint: "报纸往右掀开，接电话",
					says: "喂……熊不在家……熊在睡觉……",
				},
				chuanghu: {
					by: "left",
					plays: shiver(),
					hint: "冷风一吹，谁还睡得着？木窗往左推",
					says: "谁开的窗？……风好香，像蜂蜜。",
				},
				beizi: { by: "right", plays: sulk(), hint: "最狠的一招：往右一掀", says: "被子！……没关系，我有毛。" },
				guizi: { by: "down" },
				rili: { by: "tap" },
				lazhu: { by: "tap" },
				dream: { by: "tap" },
				yumao: {
					look: "feather",
					at: [275, -10],
					lands: { at: [23, 201], size: 47, on: "girl", part: "body" },
					plays: laugh,
					hint: "柜子往下拉开，里面有痒痒的",
					says: "阿——阿——嚏！……谁在挠我？",
				},
				xiezi: {
					look: TRAINER(120),
					lands: { at: [-2, 175], size: 42, on: "girl", part: "body" },
					plays: faint(),
					hint: "松鼠跑了一冬天的那双鞋",
					says: "什么味道？！……一定是噩梦，接着睡。",
				},
			},
			voices: { girl: "monster", boy: "animal" },
			lines: {
				1: ["boy", "熊！春天来啦！快起来玩！"],
				10: ["girl", "好好好，我起来了！花开了吗？今天几号？"],
				14: ["boy", "我跑了一冬天，鞋里都冒味儿了！"],
				15: ["boy", "日历？我刚挂好的！……好像哪儿不对？"],
				16: ["boy", "蜡烛？太暖和了，他睡得更香！"],
				17: ["boy", "梦里有蜂蜜，他哪舍得醒！"],
				11: ["boy", "十一月三号。……咦，我日历拿倒了？"],
				13: ["girl", "……冬天，还没，开始。"],
				12: effect("bell", "4046_phone"),
			},
		}),
	};
});
