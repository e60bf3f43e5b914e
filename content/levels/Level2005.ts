import { Level2005 } from "../../game/subLevelCode2/Level2005";
import { cheer, dance, handsOn, keeping, lowHat, nod, posing, runOff, shock, swim } from "../kit/figures";
import { icon } from "../kit/icons";
import { park } from "../kit/places";
import { box, cutTo, disc, hang, line, oval, picture, resized, shape, times } from "../kit/shapes";
import { scarf } from "../kit/things/scarf";
import { level } from "../level";
import { banner } from "../scene/banner";
import { shadowUnder } from "../scene/groundShadows";
import { itemScene } from "../scene/itemScene";
import { animal, person } from "../scene/people";
import { exchanged, improves } from "../scene/spotScene";
import { tokens } from "../scene/stage";
import { thing } from "../scene/thing";
import { draggable } from "../scene/toolkit";

export default level(Level2005, () => {
	const dry = picture(
		"dry fountain",
		270,
		270,
		() =>
			cutTo(0, 114, 270, 156, hang(icon("fountain", 270), 135, 21)) +
			oval(135, 140, 90, 18, "#a29cb4") +
			oval(128, 145, 70, 11, "#bdb7cc") +
			hang(icon("fallen-leaf", 80), 150, 112),
	);
	/** Spread on the grass, one corner turned over: it has a fringe and a patch. */
	const blanket = picture(
		"old rug",
		210,
		100,
		() =>
			`<g transform="translate(0 20) scale(1 .66)">` +
			times(13, (i) => line(`M${10 + i * 15.6} 82l-3 12`, "#f6c9d2", 5)) +
			shape("M34 12H168L208 84H2z", "#d9738a") +
			line("M64 12L44 84M102 12V84M138 12L160 84", "#f6c9d2", 8) +
			line("M27 30H178M16 58H192", "#f6c9d2", 6) +
			shape("M130 12H168L186 44Q146 46 130 12z", "#a94a62") +
			shape("M56 40H88L86 66H48z", "#f0c46a") +
			line("M64 36V44M80 36V44M60 62V70M76 62V70", "#fff3df", 4) +
			"</g>",
	);

	/** The same one, as new: thick, soft, and folded. */
	const newBlanket = picture(
		"new blanket",
		150,
		76,
		() =>
			times(2, (i) => box(4, 50 - i * 22, 142, 26, i % 2 ? "#f0626a" : "#d8323c", 13)) +
			box(4, 4, 142, 38, "#e8444e", 13) +
			line("M16 15H134M16 31H134", "#ffffff", 6) +
			times(8, (i) => line(`M${20 + i * 16} 42v10`, "#ffd9dc", 5)),
	);

	/** Hung up between the trees for the evening. */
	const bunting = picture("string of little flags", 1000, 170, () => {
		const sag = (x: number) => 16 + 0.00042 * x * (1000 - x);
		return (
			line("M0 16Q500 226 1000 16", "#8a6a4a", 4) +
			times(17, (i) => {
				const x = 20 + i * 60;
				return i % 4 === 3
					? disc(x, sag(x) + 16, 12, "#fff0a8") + disc(x, sag(x) + 3, 6, "#5b5568")
					: shape(
							`M${x - 19} ${sag(x)}h38l-19 42z`,
							["#f0464d", "#ffc93d", "#4fae8a", "#8f74c9"][(i + Math.floor(i / 4)) % 4] ?? "#f0464d",
						);
			})
		);
	});

	/** The only one on whose side he is. */
	const lamp = picture(
		"lamp in the park",
		110,
		820,
		() =>
			oval(55, 806, 46, 12, "#3f5a5e") +
			box(44, 120, 22, 686, "#4f7478", 6) +
			box(48, 124, 6, 676, "#7fa4a6", 3) +
			box(34, 760, 42, 46, "#4f7478", 8) +
			shape("M22 44H88L78 124H32z", "#fff0b8") +
			line("M22 44L32 124H78L88 44M55 44V124", "#3f5a5e", 6) +
			shape("M10 46Q55 0 100 46z", "#3f5a5e"),
	);
	/** He hasn't washed for a while. */
	const mud = picture(
		"mud on a coat",
		190,
		250,
		() =>
			shape("M58 150q14 -16 30 -4q18 -10 22 8q8 20 -14 20q-10 16 -24 2q-24 0 -14 -26z", "#5c3d22") +
			disc(118, 196, 13, "#5c3d22") +
			disc(68, 214, 9, "#5c3d22") +
			disc(126, 150, 7, "#5c3d22"),
	);

	/** Above her ear. */
	const inHair = lowHat(
		94,
		picture("rose in grey hair", 190, 190, () => hang(icon("rose", 104), 34, 140)),
	);

	/** In the end they dance hand in hand, and each has the other one on his hip. */
	const TOGETHER = [0, -196] as const;
	const ON_LEFT_HIP = { handL: [72, 42] } as const;
	const ON_RIGHT_HIP = { handR: [72, 42] } as const;

	return {
		row: {
			configId: 2005,
			levelName: "跳广场舞",
			title: "奶奶想跳舞，缺个舞伴！\n八枚硬币，花对地方",
			time: 120,
			tipType: "E",
			// Until they dance.
			bgm: "bgm_calm",
			lists: ["变身改造"],
		},
		card: { at: [0, 50], width: 740 },
		...itemScene(Level2005, {
			place: park({ without: ["bench", "lamp"], seed: 3 }),
			things: () => [
				banner("今晚 广场舞", 0, 698),
				thing("", bunting).at(0, 452),
				thing("", lamp).at(322, 60),
				shadowUnder(-306, -132, 66),
				improves("shui_chi", dry, icon("fountain", 270)).at(-306, -140).scaled(0.66),
				draggable(
					person(
						"ye_ye",
						"old-man",
						{ clothes: "tunic", top: "brown", hair: "brown", face: "tired", wears: mud },
						{
							idle: posing(
								{ handL: [72, 42], handR: [72, 42], lean: -6, head: -4 },
								{ face: "cross", watches: "right" },
							),
							idle2: nod({ face: "happy" }),
							idle3: shock(),
							idle4: dance({ face: "scared", speed: 1.5 }),
							washes: swim({ length: 1.5 }),
						},
						{ gan_jing: { clothes: "suit", top: "sky", hair: "white", face: "happy", wears: undefined } },
					),
					"ye_ye",
				)
					.at(-14, -96)
					.scaled(0.6),
				person(
					"lao_liu",
					"man-white-hair",
					{ clothes: "tshirt", top: "white", bottom: "sky" },
					{
						idle: handsOn(
							posing(
								{ lean: -10, head: -6, legL: -20, legR: 6, crouch: 10 },
								{ watches: "left", face: "fearful" },
							),
							{ left: [-6, -158], right: [312, -70] },
						),
						// He has come round, and holds on.
						idle2: handsOn(
							posing({ lean: -2, head: 4, legL: -8, legR: 8 }, { watches: "left", face: "happy" }),
							{ left: [-6, -158] },
						),
						idle3: dance(),
						pair: handsOn(keeping(dance(), ON_RIGHT_HIP), { left: TOGETHER }),
						// Upright: he mustn't hide who stands behind him.
						idle4: posing({ handL: [10, 132], handR: [10, 138], lean: -6, head: 2 }, { face: "loving" }),
					},
					{ xi_zhuang: { clothes: "suit", top: "navy" } },
				)
					.at(158, -330)
					.scaled(1.18),
				// She has taken his hand.
				person(
					"nai_nai",
					"old-woman",
					{ clothes: "sporty", top: "purple" },
					{
						idle: handsOn(
							posing(
								{ lean: 12, head: -6, legL: -18, legR: 22, crouch: 10 },
								{ watches: "right", mouth: "grin" },
							),
							{ left: [-34, -174], right: [6, -154] },
						),
						idle2: dance(),
						pair: handsOn(keeping(dance(), ON_LEFT_HIP), { right: TOGETHER }),
					},
					{
						wei_jin: { wears: resized(scarf(), 0.84) },
						// Her hands are free for him.
						mei_gui: { hat: inHair },
					},
				)
					.at(-150, -335)
					.scaled(1.18),
				exchanged("yin_xiang", "radio", "loudspeaker", 246, -402, 112),
				person(
					"kid",
					"boy",
					{ build: "small", clothes: "overalls", top: "yellow" },
					{
						idle: posing({ handL: [150, 120], handR: [22, 176], lean: 5 }, { face: "laughing" }),
						idle2: cheer({ thing: icon("lollipop", 80) }),
						runs: runOff({ face: "happy" }),
					},
				)
					.at(40, -410)
					.scaled(0.7),
				draggable(improves("mao_tan", blanket, newBlanket), "mao_tan", {
					drag: { isSuccessHide: true },
				})
					.at(-258, -394)
					.scaled(1.2),
				draggable(
					animal("cat", "cat", { size: 140 }, { idle2: dance({ shows: icon("tiger", 230) }) }),
					"cat",
				).at(-112, -384),
			],
			tokens: tokens("coin", icon("coin", 92), 8),
			speaker: "nai_nai",
			items: {
				mao_tan: { hint: "硬币给左下角的旧毯子，翻个新" },
				"mao_tan>nai_nai": { hint: "红毯子给奶奶，她脖子冷", says: "往脖子上一围，我就是领舞！" },
				lao_liu: {
					hint: "硬币给奶奶拉着的老刘，换身衣服",
					says: [["lao_liu", "结婚那套西装！扣子……先不扣。"]],
				},
				yin_xiang: { hint: "硬币给右下角的收音机，声音太小", says: "声音够大！楼上关窗户了。" },
				kid: { says: [["kid", "棒棒糖！……才一根？"]] },
				"kid 2": { hint: "给前面的小男孩两枚硬币，换他的玫瑰", says: "他跑去买第二根了，玫瑰归我们！" },
				shui_chi: { hint: "硬币给左边的干水池，放水" },
				"ye_ye>shui_chi": {
					hint: "把满身是泥的爷爷拖进左边的水池",
					says: [["ye_ye", "洗掉三层泥，年轻三十岁！"]],
				},
				mei_gui: {
					look: "rose",
					// He wouldn't go to her without a gift.
					onto: ["nai_nai", "lao_liu"],
					at: [310, -330],
					hint: "玫瑰给奶奶，谁送的别问",
					says: "谁送的花？不管了，先跳再说！",
				},
				cat: { hint: "硬币给小猫，它想长大", says: [["cat", "喵……嗷！我怎么变声了？"]] },
				"cat>ye_ye": { says: [["ye_ye", "别过来！我是老腊肉，塞牙！"]] },
				"lao_liu 2": {
					hint: "最后一枚硬币给奶奶拉着的老刘，壮胆",
					says: [["lao_liu", "你好，我能……踩你的脚吗？"]],
				},
			},
			voices: { nai_nai: "oldWoman", ye_ye: "oldMan", lao_liu: "oldMan", kid: "boy", cat: "monster" },
			lines: {
				27: ["ye_ye", "它看我，像看一块腊肉！"],
				29: ["ye_ye", "这能洗掉我一身泥吗？"],
				28: ["ye_ye", "她还冷着呢，我哪好意思泡热水！"],
				1: ["nai_nai", "老刘！音乐都响了，你还不上场？"],
				2: ["nai_nai", "这毯子比我还旧，不要！"],
				3: ["nai_nai", "我不要钱，我要舞伴！"],
				6: ["ye_ye", "给什么都没用，先给我洗洗吧。"],
				22: ["ye_ye", "我现在香喷喷的，用不上！"],
				20: ["nai_nai", "不跟你跳，我等老刘！"],
				21: ["ye_ye", "别抱猫过来，我怕！"],
				9: ["nai_nai", "老虎！快跑！……这舞步不错。"],
				13: ["ye_ye", "一滴水都没有，洗空气吗？"],
				17: ["nai_nai", "脖子冷，没心情收花。"],
				23: ["lao_liu", "她直缩脖子……是不想看见我？"],
				24: ["lao_liu", "音乐这么小，我只听见自己心跳！"],
				25: ["lao_liu", "空着手去请她？我不好意思！"],
				26: ["lao_liu", "后面那位的味道……我头晕！"],
				18: ["lao_liu", "连小猫都没准备好，我害羞。"],
				19: ["nai_nai", "踩吧！我穿了三双袜子！"],
			},
		}),
	};
});
