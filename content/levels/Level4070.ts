/*
 * Shares out nine things and a birthday cake between two women who stand side by side, nv_1 on the
 * left and nv_2 on the right. THINGS is the source: each entry holds a look, an owner, a hint and
 * two lines, and near the end it is turned into two items, one for each woman. The figures take
 * part through the same keys, so a thing either lands at a place of its own or changes what its
 * owner wears or holds. The cake stands outside the table, because both of its pairs play the
 * change.
 */
import type { Picture } from "../../engine";
import { Level4070 } from "../../game/subLevelCode4/Level4070";
import {
	change,
	cheer,
	comeIn,
	dance,
	keeping,
	type Look,
	laugh,
	portrait,
	posing,
	shakeHead,
	shock,
	sulk,
} from "../kit/figures";
import { type IconName, icon } from "../kit/icons";
import { diningRoom } from "../kit/places";
import { box, hang, line, picture, shape } from "../kit/shapes";
import { CANDLELIGHT, shining } from "../kit/shining";
import { dentures, table, windowFrame } from "../kit/things";
import { sportsCar } from "../kit/things/sportsCar";
import { turned } from "../kit/turned";
import { level } from "../level";
import { banner } from "../scene/banner";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

/**
 * Pictures and looks are made once in here, so that scene and items can share them. CAKE, for one,
 * is the thing dangao on the table and also the look of lazhu>nv_2; both give the place -10, -216
 * and have to be moved together.
 */
export default level(Level4070, () => {
	// Later pieces are painted over earlier ones, so the portrait must come after the white label.
	// The label runs from 17 to 73 across and from 34 to 100 down; its middle is 45, 67, and the
	// portrait hangs at 45, 68.
	const DYE = picture(
		"tube of pink hair dye",
		90,
		130,
		() =>
			shape("M14 22H76L66 122H24z", "#ff7aa5") +
			box(8, 8, 74, 18, "#ffd0dd", 4) +
			box(28, 112, 34, 18, "#7a2f4d", 5) +
			// It shows what becomes of one's hair.
			box(17, 34, 56, 66, "#fff3f6", 10) +
			hang(portrait("woman", 60, { hair: "pink" }), 45, 68),
	);
	// The straps end at 30 while the dress begins at 26, which leaves no gap between them. The
	// belt goes from 32 to 68, two units past the narrowest part of the waist on either side.
	const DRESS = picture(
		"short red dress",
		100,
		120,
		() =>
			line("M32 4V30M68 4V30", "#c9333e", 6) +
			shape("M26 26Q50 42 74 26L66 58L92 112Q50 126 8 112L34 58z", "#f0464d") +
			box(32, 54, 36, 9, "#ffcf4a", 4),
	);
	/** He waits for her below. */
	const SUITOR = picture(
		"suitor in a sports car",
		460,
		260,
		() => hang(portrait("man-blonde-hair", 130, { face: "loving" }), 258, 106) + hang(sportsCar, 230, 160),
	);
	/** A candle will do for all her years. */
	const CAKE = shining(
		picture("birthday cake with candles", 130, 130, () => hang(icon("birthday-cake", 126), 65, 65)),
		CANDLELIGHT,
	);

	/** What both of them wear whom one would take for each other. */
	const OLD: Look = { clothes: "tunic", top: "purple", pattern: "flowers" };
	// The pattern is named although it is undefined: when one look is spread over another, a key
	// that is present replaces the old value, while a key left out would let the flowers of OLD
	// stay.
	const NEW: Look = { clothes: "frock", top: "red", bottom: "red", pattern: undefined };

	/** What it is, whose, how he who wants it will find it; what its owner and the other one say. */
	const THINGS: Readonly<
		Record<
			string,
			readonly [look: IconName | Picture, owner: string, hint: string, mine: string, other: string]
		>
	> = {
		jiaya: [
			dentures(),
			"nv_2",
			"假牙给右边的奶奶",
			"我的假牙！……戴不进去，牙满了！",
			"我的牙都在！一颗没少！",
		],
		zuoye: [
			"notebook",
			"nv_1",
			"紫色作业本给左边的孙女",
			"我的作业！奶奶，你现在能去替我上学吗？",
			"这上面的字，我年轻了也不认识。",
		],
		ran_fa_gao: [
			DYE,
			"nv_1",
			"粉色染发膏给左边的孙女",
			"染成粉色！窗外开跑车的那位，看我！",
			"我这头黑发，等了三十年！不染！",
		],
		qunzi: [
			DRESS,
			"nv_2",
			"红裙子给右边的奶奶，脱下旧衣裳",
			"凉快！当年谁敢这么穿！",
			"我穿得够好看了！你看看奶奶！",
		],
		gou: ["poodle", "nv_2", "小狗给右边的奶奶", "还是你聪明，一闻就知道是我！", "它不要我，它在找奶奶！"],
		huaban: [
			"skateboard",
			"nv_1",
			"滑板给左边的孙女",
			"我的滑板！奶奶，别用那种眼神看它！",
			"让我试……哎哟！还是还给她。",
		],
		maoxian: [
			"yarn",
			"nv_2",
			"毛线给右边的奶奶",
			"眼睛好了，一晚上能织八条秋裤！",
			"织围巾？我织出来是渔网。",
		],
		shanzi: [
			"folding-hand-fan",
			"nv_2",
			"扇子给右边的奶奶",
			"今晚广场舞，我要站第一排！",
			"我不热！……哦，是跳舞用的？",
		],
		qing_shu: [
			"love-letter",
			"nv_1",
			"情书给左边的孙女",
			"“做我女朋友吧。”……五个错别字，不做！",
			"六十年没人给我写信了！……不是给我的？",
		],
	};

	/** It lies on its wheels. */
	const BOARD = turned(icon("skateboard", 130), 45, 160, 66);
	// Names nothing but what is held, so it can be put on over the old clothes or the red ones.
	const FAN: Look = { holds: icon("folding-hand-fan", 130) };
	const young = posing({ handL: [70, 42], handR: [112, 150] }, { face: "happy" });
	// Keyed by the owners' names, since the items look up the owner's joy here. The two lean by 3
	// and -3, mirror images of each other.
	const glad = { nv_1: keeping(cheer(), { lean: 3 }), nv_2: keeping(cheer(), { lean: -3 }) };

	return {
		row: {
			configId: 4070,
			levelName: "奶奶年轻了",
			title: "奶奶许愿，变得跟孙女一样大！\n东西各是谁的？蛋糕留到最后",
			time: 120,
			tipType: "E",
		},
		...itemScene(Level4070, {
			place: diningRoom({ only: [], plain: true, freeCorners: true }),
			// Order is depth here: the suitor comes between two frames at the same spot, and the
			// front one has no pane, so he is seen through it. At 0.56 he is about 258 wide and
			// fits the 380 of the window. In the acts of nv_1 and nv_2 the spread stands first, so
			// that an idle written after it wins. The figures nai_nai and nv_2 get the same looks
			// under qunzi and shanzi, which keeps them alike.
			things: (acts) => [
				banner("奶奶八十大寿", 0, 640, "#d2453e"),
				thing("", windowFrame({ width: 380, height: 240 })).at(0, 340),
				thing("pao_che", SUITOR).at(44, 315).scaled(0.56).inSight(),
				thing("", windowFrame({ width: 380, height: 240, pane: false })).at(0, 340),
				person(
					"ba_ba",
					"man",
					{ clothes: "shirt", top: "teal", holds: icon("steaming-bowl", 120) },
					{ "4070_11": comeIn(), idle: shock() },
				)
					.at(-44, -170)
					.scaled(1.05)
					.hidden(),
				person(
					"nai_nai",
					"old-woman",
					OLD,
					{
						"4070_1": change(),
						idle: posing({ handL: [20, 110], handR: [20, 110] }, { face: "calm" }),
						idle2: dance({ close: true }),
						sulks: sulk(),
					},
					{ qunzi: NEW, shanzi: FAN },
				)
					.at(0, -220)
					.scaled(1.15),
				person(
					"nv_1",
					"woman",
					{ clothes: "tshirt", top: "sky", young: true },
					{
						...acts("nv_1"),
						idle: posing({ handL: [70, 42], handR: [60, 186] }, { face: "startled" }),
						later: laugh(),
						"4070_no": shakeHead(),
					},
					{ ran_fa_gao: { hair: "pink" }, zuoye: { holds: icon("notebook", 100), holdsIn: "left" } },
				)
					.at(-208, -290)
					.scaled(1.18)
					.hidden(),
				person("lao_nv", "old-woman", { clothes: "tshirt", top: "sky" }, { idle: shock() })
					.at(-208, -290)
					.scaled(1.1)
					.hidden(),
				person(
					"nv_2",
					"woman",
					{ ...OLD, young: true, features: false },
					{ ...acts("nv_2"), idle: young, "4070_no": shakeHead() },
					{ qunzi: NEW, shanzi: FAN },
				)
					.at(208, -290)
					.scaled(1.18)
					.hidden(),
				thing("", table({ width: 260, height: 170, cloth: "#e2574c" })).at(0, -340),
				thing("dangao", CAKE).at(-10, -216),
			],
			tray: { columns: 8, cell: 84 },
			items: {
				...Object.fromEntries(
					Object.entries(THINGS).flatMap(([key, [look, owner, hint, mine, others]]) => {
						// An owner has to be nv_1 or nv_2: whatever is not nv_1 gets nv_1 as its
						// opposite, and glad has no other keys.
						const other = owner === "nv_1" ? "nv_2" : "nv_1";
						// One thing gives two entries. From zuoye come zuoye>nv_1, with look,
						// hint, joy and her line, and zuoye>nv_2, with nothing but the refusal.
						// Five things have a landing place; the other four are keys in the looks
						// of their owner, so a new thing needs one or the other. Spreading false
						// adds nothing, which is why the conditions can stand inside the object.
						return [
							[
								`${key}>${owner}`,
								{
									look,
									hint,
									plays: glad[owner as keyof typeof glad],
									says: [[owner, mine]] as const,
									...(key === "gou" && {
										at: [330, -366] as const,
										lands: { at: [330, -366] as const, size: 120 },
									}),
									...(key === "maoxian" && { lands: { at: [-90, -240] as const, size: 66 } }),
									...(key === "qing_shu" && { lands: { at: [-160, -392] as const, size: 76, turned: 20 } }),
									...(key === "jiaya" && { lands: { at: [84, -234] as const, size: 62 } }),
									...(key === "huaban" && { lands: { at: [-296, -380] as const, size: 150, look: BOARD } }),
								},
							],
							[`${key}>${other}`, { says: [[other, others]] as const }],
						];
					}),
				),
				"lazhu>nv_2": {
					look: CAKE,
					at: [-10, -216],
					hint: "别的都分完了，蛋糕给右边的奶奶",
					plays: change(),
					says: [["nv_2", "玩够了！我许愿：变回来！"]],
				},
				"lazhu>nv_1": { plays: change(), says: [["nv_1", "我也许个愿：快点长大！"]] },
			},
			voices: { nai_nai: "oldWoman", nv_1: "woman", nv_2: "woman", ba_ba: "man", lao_nv: "oldWoman" },
			lines: {
				1: ["nai_nai", "我许愿：跟我孙女一样年轻！呼——"],
				25: ["nv_2", "腰不疼了！孙女，是我，奶奶！"],
				22: ["ba_ba", "妈，生日快乐！……您穿的什么？！"],
				24: ["nai_nai", "面先放着！广场舞要迟到了！"],
				23: ["nai_nai", "哎哟，话说早了！我还没玩够呢！"],
				28: ["lao_nv", "……长过头了！！"],
				29: ["nv_1", "奶奶还没玩够呢！先把东西分完！"],
				30: ["nv_1", "染成粉色！窗外的……咦，跑车呢？"],
				31: ["nv_2", "别给她！小孩子会乱许愿！"],
			},
		}),
	};
});
