/*
 * Sets up a foot-massage scene where ten women crowd round one seated customer, and says what the
 * player can drag or tap to change that. Pictures are composed first, smaller ones nested in
 * larger ones, and some serve both as tray items and as things he wears or holds. One table
 * supplies the women and, by its order, their names. Names tie the placed figures to item targets,
 * voices and lines, so a name changed in one place has to change in the others.
 */
import { Level4187 } from "../../game/subLevelCode4/Level4187";
import {
	adore,
	cheer,
	cry,
	eat,
	type HeadName,
	laugh,
	type Motion,
	motion,
	posing,
	rage,
	shock,
	sleep,
	swing,
} from "../kit/figures";
import { portrait } from "../kit/figures/portrait";
import { grip } from "../kit/handle";
import { icon } from "../kit/icons";
import { room } from "../kit/places";
import { at, box, disc, faint, hang, line, markup, oval, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { chair } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { on } from "../scene/landing";
import { motto } from "../scene/motto";
import { person } from "../scene/people";
import { area, thing } from "../scene/thing";

export default level(Level4187, () => {
	/** Who comes from where; the first one is there already. */
	const WOMEN: readonly (readonly [head: HeadName, x: number, y: number, size: number])[] = [
		["woman", 252, -226, 0.86],
		["woman-blonde-hair", -300, 150, 0.66],
		["woman-curly-hair", -152, 190, 0.66],
		["woman-red-hair", 0, 276, 0.62],
		["woman-white-hair", 152, 190, 0.66],
		["woman-wearing-turban", 300, 150, 0.66],
		["old-woman", -298, -44, 0.74],
		["woman-cook", -172, -10, 0.7],
		["woman-construction-worker", 172, -10, 0.7],
		["woman-detective", 300, -44, 0.74],
	];
	const NAMES = WOMEN.map((_, i) => `nv${i}`);
	// One picture for three uses: on the cord, held up in calls, and in the tray as hulu. It is
	// drawn down to y 138 and scaled by 0.7, which gives about 97 of the 98 allowed.
	const gourd = picture("gourd", 70, 98, () =>
		at(
			0,
			0,
			line("M50 22Q52 8 66 6", "#7a9a3f", 7) +
				shape(
					"M50 18Q76 20 76 44Q76 60 66 68Q94 78 94 106Q92 138 50 138Q8 138 6 106Q6 78 34 68Q24 60 24 44Q24 20 50 18z",
					"#e8a83c",
				) +
				line("M32 68Q50 76 68 68", "#d0453f", 9) +
				oval(32, 98, 9, 16, "#f8d27e"),
			0.7,
		),
	);
	/** The hand goes through it. */
	const bracelet = picture({ name: "bracelet", held: grip(0, 0) }, 100, 70, () =>
		[
			times(12, (i) => {
				// Twelve steps of 30 degrees close the ring. For i = 3 the angle is 90 degrees and
				// the bead lands at 50, 58.
				const turn = (i * Math.PI) / 6;
				// With the radius of 10 the beads stay between 2 and 98 across and 2 and 68 down,
				// inside the picture. The remainder is 0 for beads 0, 3, 6 and 9, which are the
				// golden ones.
				return disc(50 + 38 * Math.cos(turn), 35 + 23 * Math.sin(turn), 10, i % 3 ? "#4fbf8f" : "#f3c14a");
			}),
		].join(""),
	);
	// Worn bare in the skin hu_lu and drawn again under the towel in neck_towel. Both pictures
	// measure 130 by 140; keep them equal so the gourd stays put when the skins change.
	const pendant = picture(
		"gourd on a cord",
		130,
		140,
		() => line("M40 0L64 52L90 0", "#d0453f", 5) + hang(gourd, 66, 88, 0.92),
	);
	/** It doesn't quite hide what hangs beneath it. */
	const neckTowel = picture(
		"towel round the neck",
		130,
		140,
		() =>
			hang(pendant, 65, 70) +
			shape("M14 4Q65 40 116 4L126 128H92L88 42Q66 26 44 42L38 128H4z", "#ffffff") +
			line("M8 108H38M92 108H122", "#5bb4ec", 8),
	);
	const handTowel = picture(
		{ name: "hot towel over the hand", held: grip(0, 0) },
		120,
		106,
		() =>
			hang(bracelet, 60, 70) +
			shape("M8 20Q60 -6 112 20L116 72Q60 88 4 72z", "#ffffff") +
			line("M8 58Q60 74 112 58", "#5bb4ec", 8),
	);
	/** A child has drawn it. */
	const playMoney = picture(
		"paper money drawn by a child",
		140,
		90,
		() =>
			shape("M4 10L134 4L138 82L8 86z", "#fffdf0") +
			line("M14 18L126 13L129 74L17 77z", "#f08a3c", 5) +
			line("M32 34V62M52 34a9 14 0 1 0 1 0M78 33a9 14 0 1 0 1 0", "#3f7fd0", 7) +
			disc(108, 44, 15, "#ffd54a") +
			line("M102 40v2M114 40v2M101 49q7 7 14 0", "#4a3a34", 4),
	);
	const starPhoto = picture(
		"picture of a handsome man",
		110,
		140,
		() =>
			box(0, 0, 110, 140, "#ffffff", 8) +
			box(8, 8, 94, 108, "#ff9dc0") +
			at(11, 20, markup(portrait("man-blonde-hair", 88))) +
			at(72, 104, markup(icon("heart-with-arrow", 34))),
	);
	const bossPainting = picture(
		"painting of the boss",
		130,
		130,
		() =>
			box(0, 0, 130, 130, "#a8703f", 8) +
			box(11, 11, 108, 108, "#5c7f6a") +
			at(19, 22, markup(portrait("man-bald", 92, { face: "angry" }))),
	);
	// The dark stripe has square corners, so it starts at 16, just below the card's rounding of
	// 14; higher up it would stick out.
	const goldCard = picture(
		"membership card",
		140,
		92,
		() =>
			box(0, 0, 140, 92, "#f0b429", 14) +
			box(0, 16, 140, 16, "#8a5a1c") +
			at(84, 38, markup(icon("footprints", 46))) +
			line("M16 52H66M16 70H50", "#fff3c4", 7),
	);
	/** His savings are safest where nobody likes to look. */
	const shoe = icon("mans-shoe", 150);
	// The remainder sets the bubbles at uneven heights without chance, so the drawing comes out
	// the same each time: the first three lie at 30, 37 and 32. The front wall is painted last,
	// which puts water and foam inside the tub.
	const tub = picture(
		"foot bath",
		260,
		120,
		() =>
			oval(130, 34, 128, 32, "#8a5636") +
			oval(130, 34, 112, 24, "#9fdcf0") +
			times(9, (i) => disc(40 + i * 22, 30 + ((i * 7) % 12), 9, "#ffffff")) +
			shape("M2 34Q130 92 258 34L240 104Q130 134 20 104z", "#b97a48") +
			line("M8 56Q130 110 252 56M18 92Q130 130 242 92", "#e8c34a", 6),
	);
	/** All is violet there, and turns. */
	const dream = picture(
		{ name: "dream", flies: true },
		900,
		1700,
		() =>
			faint(0.62, box(0, 0, 900, 1700, "#7a4fc0")) +
			faint(
				0.4,
				line(
					"M450 950q40 -60 90 0t-60 130t-190 -60t40 -230t260 -20t90 300t-300 170t-320 -260t190 -380",
					"#f3b7ff",
					26,
				),
			) +
			times(16, (i) => at((i * 211) % 860, 180 + ((i * 137) % 940), markup(icon("glowing-star", 34)))) +
			// Where there is no floor they stand on clouds.
			WOMEN.slice(1)
				.map(([, x, y, size]) =>
					at(
						450 + x,
						1150 - y,
						oval(-36, 8, 44, 22, "#bfa0ee") + oval(40, 6, 46, 24, "#bfa0ee") + oval(0, 14, 72, 24, "#d3bbf6"),
						size * 1.2,
					),
				)
				.join(""),
	);
	/** All those hands want one pair of feet. */
	const reaches = (x: number) =>
		motion(1.2, { face: "sly" }, (share, _, length) => {
			const beat = swing(share, length, 1.2);
			// The hands go opposite ways: at a beat of 1 the left is at 118 + 14 = 132 and the
			// right at 104. The lean follows the side she stands on, -6 for x = -300 and 0 for the
			// woman at x = 0.
			return {
				handL: [92, 118 + 14 * beat],
				handR: [92, 118 - 14 * beat],
				lean: Math.sign(x) * 6,
				head: 4 * beat,
			};
		});
	// Her hands work in turn about a height of 44, while lean and crouch stay fixed so that she
	// keeps bent over the feet.
	const kneads = motion(1, { face: "friendly" }, (share, _, length) => ({
		handL: [126, 44 + 12 * swing(share, length, 0.5)],
		handR: [30, 44 - 12 * swing(share, length, 0.5)],
		lean: 10,
		crouch: 10,
	}));
	// Places and scales the woman of one table row, but leaves hiding to the caller: the nine
	// latecomers get hidden() there, the first one doesn't.
	const masseuse = (number: number, motions: Readonly<Record<string, Motion | (() => Motion)>>) => {
		// The number must be a row of WOMEN, 0 to 9. Beyond that there is nothing to take apart,
		// and this line throws.
		const [head, x, y, size] = WOMEN[number];
		// Here idle and pounces follow the spread, so they win over entries of the same name in
		// motions. The name must be built just as in NAMES, or items would aim at nobody.
		return person(
			`nv${number}`,
			head,
			{ clothes: "tunic", top: "pink", trim: "white" },
			{ ...motions, idle: reaches(x), pounces: cheer() },
		)
			.at(x, y)
			.scaled(size);
	};
	const held = { handL: [96, 60], handR: [96, 60] } as const;

	return {
		row: {
			configId: 4187,
			levelName: "足疗惊魂",
			title: "捏个脚，怎么来了十位师傅？\n想办法，让她们都走开",
			time: 150,
			tipType: "E",
			lists: ["绝处逢生"],
		},
		card: { at: [0, 60], width: 740 },
		...itemScene(Level4187, {
			place: room({ only: [], wall: "#e9c9a4" }),
			// Later entries are painted over earlier ones: the dream lies behind the women, he
			// sits before the chair, and the first woman follows the tub so that her hands show
			// above it. The dream and the nine latecomers start hidden. The patches bozi and gebo
			// lie on his body and bear the names of the two tap items.
			things: (acts) => [
				motto("越捏越年轻"),
				thing("qj", dream).at(0, 300).hidden(),
				NAMES.slice(1).map((_, i) => masseuse(i + 1, acts("")).hidden()),
				thing("", chair({ width: 300, height: 330, color: "#b5524a" })).at(0, -56),
				person(
					"nan",
					"man-curly-hair",
					{ clothes: "robe", top: "sky", pose: "sits", knees: "ahead", shoes: "none" },
					{
						idle: posing({ handL: [74, 180], handR: [74, 180] }, { face: "scared" }),
						dozes: sleep(),
						burns: rage({ thing: icon("fire", 90) }),
						eats: eat({ thing: icon("roasted-sweet-potato", 90) }),
						calls: posing({ handL: held.handL, handR: [96, 170] }, { face: "angry", thing: gourd }),
						wakes: shock(),
						tickled: laugh(),
					},
					{
						hu_lu: { wears: pendant },
						shou_zhuo: { holds: bracelet, holdsIn: "left" },
						neck_towel: { wears: neckTowel },
						hand_towel: { holds: handTowel, holdsIn: "left" },
					},
				)
					.at(0, -222)
					.scaled(1.1),
				thing("", tub).at(0, -214),
				masseuse(0, { ...acts(""), kneads }),
				thing("xie", shoe).at(-262, -172),
				on("nan", area("bozi", 0, 18, 156, 208), "body"),
				on("nan", area("gebo", -92, 10, 124, 136), "body"),
				area("nv", 0, 0, 10, 10),
			],
			tray: { columns: 5 },
			onto: [...NAMES, "nan"],
			speaker: "nv",
			items: {
				lajiao: {
					look: "hot-pepper",
					plays: shock(),
					hint: "辣椒给泡脚的客人吃，脚会发烫",
					says: "好烫的脚！我去拿灭火器！",
				},
				ziqian: {
					look: "yen-banknote",
					at: [-240, -138],
					plays: adore(),
					takesPress: true,
					hint: "皮鞋里的钞票给一位师傅",
					says: "鞋里的私房钱？……我先去洗洗它。",
				},
				honshu: {
					look: "roasted-sweet-potato",
					plays: shock(),
					hint: "烤红薯给泡脚的客人吃，气氛会变",
					says: [
						["nan", "噗——！对不起，没忍住。"],
						["nv", "脚不臭……那是哪儿来的味？！"],
					],
				},
				shuaige: {
					look: starPhoto,
					plays: adore(),
					hint: "帅哥照片给一位师傅，她会追",
					says: "帅哥！等等，我也会捏肩！",
				},
				jingzi: {
					look: "mirror",
					plays: shock(),
					hint: "镜子给一位师傅，照照妆",
					says: "我的口红呢？……全蹭他脚上了！",
				},
				shizhong: {
					look: "alarm-clock",
					plays: cheer({ thing: null }),
					hint: "闹钟给一位师傅，请看时间",
					says: "四点了？下班！一秒都不多捏！",
				},
				shouhuan: {
					look: bracelet,
					// He has it on him: let go there, it is put back.
					onto: NAMES,
					plays: adore(),
					hint: "点一下客人手上的毛巾，再把手串给一位师傅",
					says: "手串给我？我去给姐妹们……不给她们看！",
				},
				hua: {
					look: bossPainting,
					plays: shock(),
					hint: "光头男人的画像给一位师傅，她认识",
					says: "老板！我没偷懒！我这就去拖地！",
				},
				hulu: {
					look: gourd,
					// He has it on him: let go there, it is put back.
					onto: NAMES,
					plays: laugh(),
					hint: "点一下客人脖子上的毛巾，再把葫芦给一位师傅",
					says: [
						["nan", "我叫你一声，你敢答应吗？"],
						["nv", "哎——！（嗖）"],
					],
				},
				xianhua: {
					look: "bouquet",
					plays: cry(),
					hint: "鲜花给一位师傅，请她闻闻",
					says: "送我花？真香……阿、阿嚏——！",
				},
				gebo: { by: "tap" },
				bozi: { by: "tap" },
				szj: {
					look: goldCard,
					plays: cheer(),
					says: "他办卡啦！姐妹们，捏一辈子！",
				},
				zhiqian: { look: playMoney, plays: rage(), says: "画的钱？姐妹们，挠他脚心！" },
			},
			voices: { nan: "man", nv: "woman", nv0: "woman" },
			lines: {
				1: ["nan", "捏个脚，真舒服……呼……"],
				2: ["nan", "十位？！就两只脚！"],
				16: ["nv0", "先生，醒醒！给您再加个钟？"],
				17: ["nan", "不加！我的脚不够分了！"],
				23: ["nan", "别办卡！办了，她们天天来！"],
				24: ["nan", "那是我儿子画的！她们会生气的！"],
				25: ["nan", "脖子怎么这么沉？"],
				26: ["nan", "我手上……是不是戴着什么？"],
				1001: effect("wind", "4187_gas"),
			},
		}),
	};
});
