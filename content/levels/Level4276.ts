import { Level4276 } from "../../game/subLevelCode4/Level4276";
import { byHandle } from "../kit/byHandle";
import {
	adore,
	breathe,
	cheer,
	dance,
	doll,
	drink,
	garment,
	halfOf,
	hug,
	lowHat,
	phone,
	posing,
	pulledDown,
	rage,
	shake,
	shiver,
	shock,
	swim,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { onLogs } from "../kit/onLogs";
import { beach } from "../kit/places";
import { at, box, dark, disc, hang, light, line, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { hairDryer } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { animal, moving, person, thermometer } from "../scene/people";
import { nearer } from "../scene/tall";
import { area, group, thing } from "../scene/thing";
import { words } from "../scene/words";

export default level(Level4276, () => {
	/** Back in the sea, up to the waist. */
	const champion = halfOf(
		"champion",
		doll("woman-blonde-hair", { clothes: "swimsuit", top: "sky", hair: "#fff3b0", face: "happy" }),
	);
	const swimmer = picture("swimmer", 210, 189, () => hang(champion, 105, 94, 0.7));
	const foam = picture(
		"foam",
		230,
		46,
		() =>
			shape(
				"M2 40Q14 14 30 28Q38 2 58 22Q72 6 88 24Q104 0 120 22Q138 4 150 24Q168 2 182 24Q198 8 206 30Q220 22 228 40Q200 50 176 42Q150 54 118 43Q86 54 60 42Q28 50 2 40z",
				"#ffffff",
			) + line("M28 38q14 6 28 0M86 36q16 7 32 0M152 37q14 6 30 0", "#b9dcea", 4),
	);

	const hotBottle = picture(
		"hot-water bottle",
		100,
		130,
		() =>
			box(38, 2, 24, 16, "#4b5163", 5) +
			box(34, 14, 32, 26, dark("#f0565f", 0.2), 6) +
			box(6, 34, 88, 94, "#f0565f", 26) +
			line("M28 54V108M50 54V108M72 54V108", light("#f0565f", 0.35), 7),
	);

	/** What hot air makes of her hair. */
	const fluff = picture("hair like a dandelion", 300, 190, () =>
		times(19, (i) => {
			const turn = Math.PI * (1.1 - (i * 1.2) / 18);
			const far = i % 2 ? 108 : 134;
			const at = (away: number) => [150 + away * Math.cos(turn), 160 - away * Math.sin(turn)] as const;
			const [x, y] = at(far);
			return line(`M${at(62).join(" ")}L${x} ${y}`, "#f7e48a", 5) + disc(x, y, 10, "#fffdf0");
		}),
	);

	/** Whoever gets out of the water here has made it. */
	const goal = picture("goal on the shore", 460, 740, () =>
		[
			box(14, 20, 18, 720, "#b9793f", 8) + box(428, 20, 18, 720, "#a5673a", 8),
			shape("M22 44Q230 70 438 44V146Q230 172 22 146z", "#e0463f"),
			shape("M22 126Q230 152 438 126V146Q230 172 22 146z", "#b8333a"),
			// It has snowed on it.
			shape(
				"M18 50Q20 26 52 32Q86 20 120 38Q170 30 214 46Q262 34 304 44Q352 26 392 36Q436 24 442 50Q400 62 352 56Q300 72 250 62Q190 74 140 60Q80 66 18 50z",
				"#ffffff",
			),
			disc(23, 16, 15, "#f2c45a") + disc(437, 16, 15, "#f2c45a"),
		].join(""),
	);

	/** The sea has frozen in her hair: it stands on end, and icicles grow from its tips. */
	const icicles = lowHat(
		40,
		picture("icicles in the hair", 230, 374, () =>
			[
				...[
					[36, 296, 44],
					[52, 308, 66],
					[70, 314, 34],
					[164, 314, 34],
					[181, 308, 70],
					[197, 296, 44],
				].map(
					([x = 0, top = 0, long = 0]) =>
						shape(`M${x - 10} ${top - 10}h20L${x + 1} ${top + long * 0.8}z`, "#8fd0f2") +
						shape(`M${x - 7} ${top - 9}h7L${x} ${top + long * 0.6}z`, "#f4fbff"),
				),
				...[-74, 74, -52, 52, -30, 30, -10, 12].map((turn, i) =>
					at(
						115 + turn * 0.62,
						138 + Math.abs(turn) * 0.32,
						shape(`M-19 12L${i % 2 ? 5 : -4} -${i < 2 ? 66 : 92 + (i % 3) * 14}L19 12z`, "#8fd0f2") +
							shape(`M-15 12L${i % 2 ? 5 : -4} -${i < 2 ? 62 : 88 + (i % 3) * 14}L2 12z`, "#e9f8ff"),
						1,
						turn * 0.8,
					),
				),
				shape(
					"M38 160Q46 110 115 106T192 160Q180 150 172 164Q162 142 146 152Q134 130 116 144Q98 130 86 150Q70 142 60 164Q50 150 38 160z",
					"#f4fbff",
				),
			].join(""),
		),
	);
	const furHat = picture(
		"fur hat",
		216,
		190,
		() =>
			shape("M38 92Q36 18 108 16Q180 18 178 92z", "#8f4a3a") +
			times(10, (i) => disc(24 + i * 18.6, 94 - (i % 2) * 7, 19, i % 2 ? "#c9a07a" : "#b98c64")) +
			[22, 194].map((x) => times(3, (i) => disc(x, 112 + i * 20, 16 - i * 2, "#b98c64"))).join(""),
	);

	/** The first prize. */
	const prize = byHandle(icon("soft-ice-cream", 150), 0, 0.3);
	/** He is warm himself, and proud of what he has for her. */
	const beams = posing(
		{ lean: 3, head: 5, handL: [92, 100], handR: [44, 50] },
		{ face: "happy", watches: "left" },
	);

	return {
		row: {
			configId: 4276,
			levelName: "冬泳冠军",
			title: "她赢了冬泳比赛，也冻成了冰棍！快暖一暖",
			time: 180,
			tipType: "E",
			lists: ["绝处逢生"],
		},
		...itemScene(Level4276, {
			place: beach({ only: [], wall: "#8fb4c8", floor: "#eaf3f8", ownSun: true }),
			things: (acts) => [
				// Where the sun belongs, and where a fire can burn.
				area("sky", 0, 560, 750, 500),
				area("sand", 0, -205, 750, 130),
				group(
					"in the sea",
					animal("", swimmer, { shadow: false }, { idle: swim() }),
					thing("", foam).at(0, 4),
					thing("", icon("sweat-droplets", 110)).at(125, 70),
					thing("", icon("sweat-droplets", 110)).at(-125, 70).mirrored(),
				)
					.at(-125, -70)
					.scaled(1.45)
					.hidden(),
				// On a tall screen there is room above her frozen hair.
				nearer(
					thing("", goal)
						.at(-12, 190)
						.holding(words("冬泳大赛", 62, [330, 84], 0xffffff).at(0, 260)),
					1.2,
					-180,
				),
				thermometer("wenduji", 9, { post: 290 }).at(-325, -150),
				moving("wei_ba", icon("dog", 120), { idle: shake() }).at(-224, -222),
				thing("xue_ren", icon("snowman", 170)).at(-280, -140).above(1),
				// What she gets is seen before his prize.
				person(
					"jiao_lian",
					"man-bald",
					{
						clothes: "jacket",
						top: "red",
						trim: "gold",
						hat: pulledDown(furHat, 62),
						wears: icon("stopwatch", 70),
						holds: prize,
						holdsIn: "left",
					},
					{ idle: beams, stares: shock() },
				)
					.at(250, -272)
					.scaled(1.06),
				person(
					"nv",
					"woman-blonde-hair",
					{ clothes: "swimsuit", top: "sky", wears: icon("1st-place-medal", 70) },
					{
						...acts("nv"),
						idle: shiver({ face: "freezing", look: { hat: pulledDown(icicles, 62) } }),
						thawed: shiver({ face: "freezing" }),
						recovers: breathe({ face: "calm" }),
						warm: cheer(),
					},
					{ yifu: { clothes: "robe", top: "pink" }, blown: { hat: fluff } },
				)
					.at(-112, -268)
					.scaled(1.26),
			],
			tray: { columns: 5 },
			speaker: "nv",
			items: {
				sun: {
					look: "sun-with-face",
					onto: ["nv", "sky"],
					lands: { at: [268, 440], size: 190 },
					plays: adore(),
					hint: "请太阳加个班",
					says: "太……太阳！再近一点点！",
				},
				gou: {
					look: icon("dog", 120),
					at: [-250, -165],
					lands: { at: [-168, -186], size: 150 },
					plays: hug(),
					hint: "雪人后面有条尾巴在摇",
					says: "贴紧我！……你也湿的？！",
				},
				bei: { look: "hot-beverage", plays: drink, hint: "从肚子里暖起来", says: "热咖啡！从脚趾暖到头顶！" },
				kongtiao: {
					look: hairDryer(),
					plays: shock,
					hint: "头发还滴着水呢",
					says: "热风！头发吹成了蒲公英！",
				},
				fire: {
					look: "fire",
					onto: ["nv", "sand"],
					lands: { at: [52, -222], size: 140, look: onLogs(icon("fire", 120)) },
					plays: dance({ face: "happy" }),
					hint: "沙滩上点一堆",
					says: "篝火！我能在上面坐会儿吗？",
				},
				xue_ren: { by: "left" },
				"fire>xue_ren": {},
				"kongtiao>xue_ren": {},
				yifu: {
					look: garment({ clothes: "robe", top: "pink" }),
					plays: adore(),
					hint: "别再穿泳衣站着了",
					says: "大浴袍！世界温柔了。",
				},
				hotBottle: {
					look: hotBottle,
					plays: hug,
					hint: "灌满开水，抱在怀里",
					says: "热水袋！咕咚咕咚，像抱着个小胖子。",
				},
				shouji: {
					look: "mobile-phone",
					plays: phone({ face: "laughing" }),
					hint: "给朋友报个喜",
					says: [
						["nv", "喂！我赢了！奖品是……"],
						["nv", "……一年的冰淇淋。呵、呵呵。"],
					],
				},
				pepper: {
					look: "hot-pepper",
					plays: rage(),
					hint: "嚼一根，嘴里先冒火",
					says: "辣！嘴里着火了，脚还是冰的！",
				},
			},
			voices: { nv: "woman", jiao_lian: "man" },
			lines: {
				1: ["nv", "冠……冠……冠军！阿嚏！"],
				12: ["nv", "热死我了！……扑通！"],
				13: effect("splash", "4276_again"),
				17: ["jiao_lian", "她怎么又跳下去了？！"],
				21: ["nv", "咦？雪人后面，谁在摇尾巴？"],
				20: ["jiao_lian", "我不冷！冻着的是她！"],
			},
		}),
	};
});
