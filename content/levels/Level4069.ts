/*
 * Stages a game of drawing suspects from what five witnesses say. Hair, eyes, mouth and clothes
 * are lists of drawing functions for one common sheet; the player leafs through them with arrows
 * tied to `change` on Level4069 and hands in the face with a button tied to `onClickSub`. The same
 * lists build the finished portraits of SUSPECTS for the wall and for the answer pictures. The
 * witnesses are one table, from which their figures, notes, bubbles and numbered lines are made by
 * index, so its order counts throughout.
 */
import type { Picture } from "../../engine";
import { Level4069, SUSPECTS } from "../../game/subLevelCode4/Level4069";
import { combined } from "../kit/combined";
import { comeIn, type HeadName, type Look, posing, rage, runOff, talk } from "../kit/figures";
import { grip } from "../kit/handle";
import { icon } from "../kit/icons";
import { policeStation } from "../kit/places";
import { box, disc, line, markup, oval, picture, shape } from "../kit/shapes";
import { softLight } from "../kit/shining";
import { counter } from "../kit/things";
import { crumpledPaper } from "../kit/things/crumpled";
import { pageArrow, pill, ui } from "../kit/ui";
import { level } from "../level";
import { motto } from "../scene/motto";
import { person } from "../scene/people";
import { bubble, stage } from "../scene/stage";
import { type Said, spoken } from "../scene/story";
import { nearer } from "../scene/tall";
import { group, thing } from "../scene/thing";
import { taps } from "../scene/toolkit";
import { buttonWords, words } from "../scene/words";

/**
 * A face exists in two forms below: as separate layers in the group "face", where one feature can
 * be changed alone, and flattened into a single picture by `drawn`. Both read the same lists, so a
 * feature that is redrawn changes in both and the two stay comparable. The pencil that comes first
 * is turned by half: the matrix sends each point (x, y) to (130 - x, 130 - y), which keeps it
 * within its square.
 */
export default level(Level4069, () => {
	/** It points up at the one whom she means. */
	const pencil = picture(
		{ name: "pencil that points up", held: grip(-0.1, 0.1) },
		130,
		130,
		() => `<g transform="matrix(-1 0 0 -1 130 130)">${markup(icon("pencil", 130))}</g>`,
	);
	// The red rim is 7 wide on each side, which leaves a field of 122 by 82. The word laid on it
	// later has 110 by 70 and so stays clear of the rim.
	const seal = picture(
		"seal of the police",
		136,
		96,
		() => box(0, 0, 136, 96, "#d8323c", 16) + box(7, 7, 122, 82, "#fff6e8", 11),
	);
	// Shared by the head and the bare shoulders under the white vest, which must match.
	const SKIN = "#ffdcbf";
	const INK = "#3a2a2a";
	// Draws both sides of the face, left first. The drawings mirror about x 160, the middle of the
	// 320 wide sheet: an eye at 160 + side * 44 comes out at 116 and 204.
	const twice = (draw: (side: 1 | -1) => string) => draw(-1) + draw(1);
	// The place in the list is what counts: entry 0 is variant 1 in the names of the layers and in
	// SUSPECTS, so a new style belongs at the end. The curly one sets 11 strands from x 60 to 260,
	// and the sine lifts the middle ones into an arch: the first starts at y 110, the sixth at
	// about 60, the last at about 109.
	const HAIR: readonly (() => string)[] = [
		() => line("M150 60Q140 30 120 16M160 58Q160 26 156 6M170 60Q182 32 196 20", INK, 7),
		() =>
			[...Array(11).keys()]
				.map((i) =>
					line(`M${60 + i * 20} ${110 - Math.sin(i / 3.2) * 50}q-14 -14 0 -26t0 -26`, "#e0a52a", 11),
				)
				.join(""),
		() => shape("M54 150Q40 20 160 18T266 150Q262 96 236 92H84Q58 96 54 150z", INK),
		() =>
			shape("M62 120Q60 26 160 26T258 120Q210 70 160 70T62 120z", INK) +
			twice(
				(side) =>
					shape(
						`M${160 + side * 100} 80Q${160 + side * 156} 90 ${160 + side * 146} 200Q${160 + side * 116} 170 ${160 + side * 100} 110z`,
						INK,
					) + disc(160 + side * 104, 88, 11, "#f0464d"),
			),
		() =>
			shape(
				"M52 140L20 96L56 86L36 36L90 50L100 2L146 34L180 -4L204 36L260 10L254 62L304 66L268 104L290 140Q230 70 160 74T52 140z",
				INK,
			),
	];
	// In the last pair the eyeballs are 42 from the middle but the pupils only 30, so both are
	// shifted 12 inwards and look at each other. In the second pair both distances are 46, which
	// gives a straight stare.
	const EYES: readonly (() => string)[] = [
		() => twice((side) => disc(160 + side * 44, 150, 8, "#5aa84f")),
		() =>
			twice(
				(side) =>
					disc(160 + side * 46, 148, 32, INK) +
					disc(160 + side * 46, 148, 27, "#ffffff") +
					disc(160 + side * 46, 148, 11, INK),
			),
		() =>
			twice((side) =>
				line(`M${160 + side * 46 - 22} 152Q${160 + side * 46} 140 ${160 + side * 46 + 22} 152`, INK, 7),
			),
		() => line("M92 146H228", INK, 8) + twice((side) => box(160 + side * 44 - 34, 130, 68, 44, INK, 16)),
		() =>
			twice(
				(side) =>
					disc(160 + side * 42, 150, 24, INK) +
					disc(160 + side * 42, 150, 20, "#ffffff") +
					disc(160 + side * 30, 152, 9, INK),
			),
	];
	// Painted last of the features, so the moustache of the fourth entry lies over the face. The
	// teeth of the third are 19 wide and leave a gap of 2 around x 160, which the grey line fills.
	const MOUTH: readonly (() => string)[] = [
		() => line("M124 216Q160 248 196 216", "#b8323c", 9),
		() => box(104, 208, 112, 20, "#e8604c", 10) + box(108, 226, 104, 20, "#d24a3c", 10),
		() =>
			line("M120 212H200", INK, 7) +
			box(140, 212, 19, 34, "#ffffff", 4) +
			box(161, 212, 19, 34, "#ffffff", 4) +
			line("M140 246H180M160 214V246", "#c9ced8", 3),
		() =>
			line("M160 208Q130 190 104 214Q96 204 98 194M160 208Q190 190 216 214Q224 204 222 194", INK, 10) +
			line("M146 234H174", "#b8323c", 7),
		() => disc(152, 222, 11, "#e8323c") + disc(168, 222, 11, "#e8323c") + disc(160, 230, 9, "#e8323c"),
	];
	// Gives back a function, not a drawing, because the entries of `CLOTHES` are called later like
	// those of the other lists. `more` is painted over the body, so its details need no outline of
	// their own.
	const trunk = (color: string, more: () => string) => () =>
		shape("M30 420Q34 300 118 292H202Q286 300 290 420z", color) + more();
	const CLOTHES: readonly (() => string)[] = [
		() =>
			shape("M30 420Q34 300 118 292H202Q286 300 290 420z", SKIN) +
			shape("M82 420V300H112Q160 372 208 300H238V420z", "#ffffff"),
		trunk("#2fa7a0", () =>
			[
				[80, 350],
				[130, 400],
				[180, 350],
				[240, 390],
				[160, 330],
			]
				.map(([x, y]) => disc(x, y, 16, "#ff7aa5") + disc(x, y, 6, "#ffcf4a"))
				.join(""),
		),
		trunk(
			"#2f3e57",
			() =>
				shape("M126 292L160 372L194 292z", "#ffffff") +
				shape("M152 306H168L172 366L160 380L148 366z", "#f0464d"),
		),
		trunk("#dfe3ec", () =>
			line("M60 330L80 420M104 300L118 420M160 296V420M216 300L202 420M260 330L240 420", INK, 15),
		),
		trunk(
			"#ffcf4a",
			() =>
				line("M160 300V420", "#c98a16", 7) +
				[330, 366, 402].map((y) => disc(176, y, 6, "#c98a16")).join("") +
				shape("M100 300Q160 340 220 300L206 282H114z", "#f5b730"),
		),
	];
	// Has to come after the clothes and before the other features. The neck reaches down to y 310
	// while the clothes begin at 292, so it lies over the collar by 18; painted the other way
	// round, the clothes would cut it off.
	const bust = () =>
		box(140, 250, 40, 60, "#f8c8a4") +
		oval(160, 160, 104, 112, SKIN) +
		twice((side) => oval(160 + side * 104, 164, 16, 24, "#f8c8a4")) +
		line("M160 168Q150 190 164 192", "#e39f78", 7);
	// One size for the bust and for the layers of the features. They fit together without any
	// offsets because each is drawn in the coordinates of the whole sheet.
	const sheet = (name: string, draw: () => string) => picture(name, 320, 420, draw);
	// Makes a layer for each variant and shows just the first, so the face starts out complete,
	// with variant 1 of each feature. The numbers in the names start at 1, not at 0.
	const feature = (name: string, prefix: string, all: readonly (() => string)[]) =>
		group(
			name,
			all.map((draw, i) =>
				i
					? thing(`${prefix}${i + 1}`, sheet(`${prefix}${i + 1}`, draw)).hidden()
					: thing(`${prefix}1`, sheet(`${prefix}1`, draw)),
			),
		);
	// Takes the numbers in the order hair, eyes, mouth, clothes but paints the clothes first and
	// then the bust, as the group "face" does. [1, 2, 3, 4] gives three hairs, the round stare,
	// the big teeth and the stripes, and the name "portrait 1234". A number outside its list would
	// fail, as there is no function to call. The digits are joined without a separator, which is
	// unambiguous as long as no list grows beyond nine.
	const drawn = ([hair, eyes, mouth, clothes]: readonly number[]) =>
		picture(
			{ name: `portrait ${hair}${eyes}${mouth}${clothes}`, tells: true },
			320,
			420,
			() => CLOTHES[clothes - 1]() + bust() + HAIR[hair - 1]() + EYES[eyes - 1]() + MOUTH[mouth - 1](),
		);

	// The cream sheet ends 8 above the lower edge of the brown one, which shows there as the
	// thickness of the paper. The name holds the width but not the height, so each width is used
	// with one height: 340, 320 and 410 have 440, 270 and 500.
	const paper = (width: number, height: number) =>
		picture(
			{ name: `drawing paper ${width}`, tells: true },
			width,
			height,
			() => box(0, 6, width, height - 6, "#c9b38a", 14) + box(0, 0, width, height - 8, "#fffaf0", 14),
		);

	/** Carries the large sheet: its feet and its peg are seen. */
	const easel = picture(
		"easel",
		460,
		640,
		() =>
			line("M150 60L60 626M310 60L400 626", "#a86f3f", 22) +
			box(212, 0, 36, 90, "#8f5a30", 8) +
			box(20, 536, 420, 26, "#c98a4b", 8),
	);

	/** Round the officer. */
	const ON_WALL: readonly (readonly [x: number, y: number])[] = [
		[-240, 392],
		[0, 412],
		[240, 386],
		[-244, 92],
		[244, 74],
	];
	/** Pinned up in a hurry. */
	const TILTS = [4, -2, -5, -3, 4];
	/** What comes of it when one draws whatever everybody says: a bit of each, and half of it struck out. */
	const muddle = (): Picture =>
		picture("everything at once", 320, 420, () =>
			[CLOTHES[1], bust, HAIR[4], HAIR[3], EYES[1], MOUTH[3], MOUTH[2]].map((draw) => draw()).join(""),
		);

	const pin = picture("pin", 30, 30, () => disc(15, 17, 14, "#b8323c") + disc(15, 14, 13, "#f0464d"));

	// The portrait of 320 by 420 leaves a margin of 10 on the paper of 340 by 440. It serves the
	// muddled picture of the opening and the finished ones on the wall. For the wall, `ON_WALL`
	// and `TILTS` are read by the index of the suspect, so they need at least as many entries as
	// SUSPECTS.
	const pinned = (portrait: Picture) =>
		thing("portrait", combined(paper(340, 440), [portrait, 0, -4])).holding(thing("", pin).at(0, 196));

	/** Two of the witnesses cannot agree, and each tells it right into her ear. */
	const quarrel = () =>
		group(
			"wanted",
			thing("", softLight("lamplight on the wall", 900, 760, "#ffd08a", 0.75)).at(120, 300),
			person(
				"",
				"man-beard",
				{ clothes: "suit", top: "brown" },
				{
					idle: posing(
						{ handL: [60, 50], handR: [60, 50], lean: -6, head: -4 },
						{ face: "angry", mouth: "roar", watches: "right" },
					),
				},
			)
				.at(-44, -170)
				.scaled(1.02),
			person(
				"",
				"old-woman",
				{ clothes: "apron", top: "purple" },
				{
					idle: posing(
						{ handL: [60, 50], handR: [66, 60], lean: -9, head: -4 },
						{ face: "angry", mouth: "roar", watches: "right" },
					),
				},
			)
				.at(-262, -372)
				.scaled(1.12),
			thing("", easel).at(214, -116).scaled(0.78),
			pinned(muddle()).at(214, -84).scaled(0.88).inSight(),
		);

	/** Who has seen somebody: what he says, what he notes, and what he thinks of the portrait. */
	const WITNESSES: readonly (readonly [
		name: HeadName,
		look: Look,
		says: readonly string[],
		notes: readonly string[],
		right: string,
		wrong: string,
	])[] = [
		[
			"old-woman",
			{ clothes: "apron", top: "purple" },
			["头发像一碗方便面！", "眼睛小得像两颗绿豆。", "嘴像两根香肠。", "穿得像一匹斑马！"],
			["方便面头", "绿豆眼", "香肠嘴", "斑马衣"],
			"就是他！偷吃了我的红烧肉！",
			"这是谁？我家的门神吗？",
		],
		[
			"boy",
			{ build: "small", clothes: "sporty", top: "green" },
			["脑袋上扣着半个西瓜皮！", "天都黑了，还戴墨镜。", "门牙比我的橡皮还大！", "花衬衫，蜜蜂追着他跑。"],
			["西瓜头", "墨镜", "大门牙", "花衬衫"],
			"对！他抢了我的秋千！",
			"这不是我们校长吗？！",
		],
		[
			"old-man",
			{ clothes: "tunic", top: "grey" },
			["头上三根毛，风一吹倒两根。", "眼睛眯着，像没睡醒。", "嘴小得像颗樱桃。", "大晴天，他穿雨衣！"],
			["三根毛", "眯眯眼", "樱桃嘴", "黄雨衣"],
			"没错！他坐走了我的小板凳！",
			"不像。这个人还欠我一盘棋呢。",
		],
		[
			"woman-curly-hair",
			{ clothes: "frock", top: "pink" },
			["两条马尾，甩起来啪啪响！", "眼睛瞪得像铜铃！", "还有两撇胡子，往上翘！", "身上就一件白背心。"],
			["双马尾", "铜铃眼", "翘胡子", "白背心"],
			"是他！广场舞抢了我的第一排！",
			"这是我前夫！……不是他。",
		],
		[
			"man-beard",
			{ clothes: "suit", top: "brown" },
			["头发炸开了，像被雷亲过。", "两只眼睛，互相看着。", "从头到尾笑眯眯的。", "西装笔挺，像来结婚的。"],
			["爆炸头", "斗鸡眼", "微笑", "西装"],
			"太像了！他……他把我逗笑了！",
			"这是谁？长得比我还急！",
		],
	];
	// The tap passes one string, such as "2 -1" for row 2 backwards, so the space between the two
	// numbers is part of the agreement with `change`. `way` also picks the side, x -268 or 268.
	// The parameter `feature` hides the function of that name in here.
	const arrow = (feature: number, way: 1 | -1, y: number) =>
		taps(
			thing(`arrow ${feature} ${way}`, pageArrow(way < 0 ? "left" : "right", 92)),
			Level4069,
			"change",
			`${feature} ${way}`,
		).at(way * 268, y);

	// The numbers in `speech` are worked out from the table: witness i owns the hundred that
	// starts at 100 * (i + 1), the remarks count up from 0, and 8 and 9 are the replies to a right
	// and a wrong portrait. The third witness thus makes his second remark as 301 and turns a
	// portrait down as 309. A ninth remark would get number 8 as well, and in a Map the later
	// entry replaces the earlier one. The names "ren1" to "ren5" must agree between the figures,
	// the bubbles and the voices.
	return {
		row: {
			configId: 4069,
			levelName: "神笔画像师",
			title: "五位目击者，各说各的！\n听他们说，把人画出来",
			time: 0,
			tipType: "F",
		},
		card: { at: [0, 40], width: 640, after: 2 },
		...stage({
			place: policeStation({ only: [] }),
			things: [
				motto("凭嘴破案", "blue", 90),
				group(
					"ren",
					WITNESSES.map(([head, look], i) =>
						nearer(
							person(`ren${i + 1}`, head, look, { idle: talk() })
								.at(-235, 194)
								.scaled(look.build ? 0.86 : 0.6),
							1.34,
						).hidden(),
					),
				),
				// A witness box that stands on the floor, behind the easel.
				thing("desk", counter({ width: 270, height: 480, color: "#6683ad", panels: 2 }))
					.at(-235, 60)
					.hidden(),
				group(
					"huamian",
					thing("pad", paper(320, 270)).at(200, 345),
					group(
						"msText",
						WITNESSES.map(([, , , notes], i) =>
							group(
								`notes${i + 1}`,
								notes.map((text, j) =>
									words(text, 38, [280, 52], ui.text, `note${i + 1}_${j}`)
										.at(200, 432 - j * 58)
										.hidden(),
								),
							).hidden(),
						),
					),
					thing("easel", easel).at(0, -104),
					group("", thing("canvas", paper(410, 500)).at(0, -75)),
					group(
						"face",
						feature("yifu", "yi_fu_", CLOTHES),
						thing("bust", sheet("bust", bust)),
						feature("toufa", "tou_fa_", HAIR),
						feature("eyes", "eyes_", EYES),
						feature("zuiba", "zui_", MOUTH),
					).at(0, -106),
					// The witness has recognised him. The last view shows the portrait down to here.
					thing("stamp", seal)
						.at(132, -262)
						.turned(12)
						.holding(words("像！", 48, [110, 70], "#d8323c"))
						.hidden(),
					[
						[0, 90],
						[1, -15],
						[2, -120],
						[3, -225],
					].flatMap(([which, y]) => [arrow(which, -1, y), arrow(which, 1, y)]),
					taps(thing("que_ding", pill(260, 96, "green")), Level4069, "onClickSub")
						.at(0, -395)
						.holding(buttonWords("画好了", 42, [220, 60], "green").at(0, 4)),
				).hidden(),
				quarrel(),
				group(
					"caught",
					SUSPECTS.map((one, i) =>
						pinned(drawn(one))
							.at(...ON_WALL[i])
							.scaled(0.6)
							.turned(TILTS[i]),
					),
				).hidden(),
				group(
					"drafts",
					thing("", crumpledPaper).at(-268, -478).scaled(1.05),
					thing("", crumpledPaper).at(226, -452).scaled(-1.75, 1.75),
				),
				nearer(
					person(
						"jin_cha",
						"woman-police-officer",
						{ clothes: "uniform", top: "blue", holds: icon("clipboard", 120), holdsIn: "left" },
						{
							idle: posing(
								{ handL: [34, 66], handR: [128, 146], lean: -4, headUp: -6 },
								{ thing: pencil, face: "desperate", watches: "right" },
							),
							// The list stays below her face.
							cheers: posing(
								{ handL: [40, 50], handR: [112, 236], lean: -4 },
								{ thing: pencil, face: "happy" },
							),
							come_in: comeIn({ length: 1 }),
							go_out: runOff({ length: 1 }),
							speak2: rage({ thing: icon("leafy-green", 170) }),
						},
					)
						.at(-84, -518)
						.scaled(1.14),
					1.04,
				),
			],
			bubbles: ["jin_cha", ...WITNESSES.map((_, i) => bubble(`ren${i + 1}`, -235, 448, { width: 390 }))],
		}),
		speech: spoken(
			{ jin_cha: "woman", ren1: "oldWoman", ren2: "boy", ren3: "oldMan", ren4: "woman", ren5: "man" },
			new Map<number, Said>([
				[1, ["jin_cha", "五位目击者，五个怪人。你来画！"]],
				[49, ["jin_cha", "有一张没画对！抓回来一棵白菜！"]],
				[50, ["jin_cha", "全抓到了！原来都是小丑学校的学生。"]],
				[51, ["", "目击者凑近看了看……"]],
				...WITNESSES.flatMap(([, , says, , right, wrong], i) => [
					...says.map((text, j) => [100 * (i + 1) + j, [`ren${i + 1}`, text]] as const),
					[100 * (i + 1) + 8, [`ren${i + 1}`, right]] as const,
					[100 * (i + 1) + 9, [`ren${i + 1}`, wrong]] as const,
				]),
			]),
		),
		pictures: Object.fromEntries(SUSPECTS.map((one, i) => [`answer/daan${i + 1}`, drawn(one)])),
	};
});
