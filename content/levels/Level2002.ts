import type { Picture } from "../../engine";
import { Level2002 } from "../../game/subLevelCode2/Level2002";
import {
	dance,
	hop,
	inTwoHands,
	laugh,
	motion,
	posing,
	rage,
	shake,
	shakeHead,
	still,
	wig,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { onCord } from "../kit/onCord";
import { overHead } from "../kit/overHead";
import { mountain } from "../kit/places";
import {
	at,
	box,
	disc,
	faint,
	hang,
	line,
	markup,
	oval,
	picture,
	repainted,
	resized,
	shape,
	stand,
	times,
} from "../kit/shapes";
import { softLight } from "../kit/shining";
import { cloud } from "../kit/things";
import { eyeShadows } from "../kit/things/cosmetics";
import { toned } from "../kit/toned";
import { level } from "../level";
import { shadowUnder } from "../scene/groundShadows";
import { itemScene } from "../scene/itemScene";
import { animal, moving, person } from "../scene/people";
import { improves } from "../scene/spotScene";
import { tokens } from "../scene/stage";
import { area, thing } from "../scene/thing";
import { draggable } from "../scene/toolkit";

export default level(Level2002, () => {
	/** For all pilgrims, says he. */
	const peaches = picture(
		"basket of peaches",
		260,
		250,
		() =>
			[
				[82, 68],
				[182, 68],
				[132, 56],
				[46, 112],
				[214, 112],
				[104, 108],
				[158, 108],
			]
				.map(([x, y]) => hang(icon("peach", 92), x, y))
				.join("") +
			shape("M12 128H248L216 246H44z", "#c98a4a") +
			times(3, (i) => line(`M${24 + i * 8} ${164 + i * 28}H${236 - i * 8}`, "#a8693a", 6)) +
			times(6, (i) => line(`M${40 + i * 36} 140L${62 + i * 27} 240`, "#e2aa68", 6)) +
			line("M14 132H246", "#e8b878", 20),
	);
	/** With its mane as dark as ever, it is seen before the snow. */
	const whiteHorse = picture("white horse", 280, 280, () =>
		repainted(markup(icon("horse", 280)), {
			"#e6b9a6": "#ffffff",
			"#c07b64": "#e3e2f0",
			"#bc8f7c": "#f2f2fa",
			"#824734": "#b9b8d2",
			"#a3796a": "#dcdbea",
			"#623224": "#a09fc0",
			"#6a4030": "#a9a8c6",
			"#5a2f26": "#8f8eb2",
		}),
	);
	const emptyBowl = picture(
		"empty bowl",
		130,
		80,
		() =>
			shape("M6 22H124Q120 78 65 78T6 22z", "#c9844a") +
			shape("M6 22H40Q40 60 66 78Q10 76 6 22z", "#a8643a") +
			oval(65, 22, 59, 15, "#e2a868") +
			oval(65, 23, 50, 11, "#6b3d26"),
	);
	/** On one leg, since the peach is almost his. */
	const grabs = motion(3, { thing: icon("peach", 150) }, (share) => ({
		handL: [122, 262 + 8 * Math.sin(4 * Math.PI * share)],
		handR: [96, 60],
		legR: 34,
		lean: 11 + 2.5 * Math.sin(2 * Math.PI * share),
	}));
	/** The microphone at his mouth, where everybody can see it. */
	const sings = posing({ handL: [70, 44], handR: [34, 172], lean: -2, head: -6 }, { face: "laughing" });
	/** Of tiger's skin, and as old as he is. */
	const tigerSkirt =
		shape("M30 6H90L116 74L100 70L90 84L74 74L60 86L46 74L30 84L20 70L4 74z", "#f2a13c") +
		shape("M30 6H90L94 20H26z", "#8a4f2a") +
		line("M34 30Q28 42 30 54M58 28Q50 42 56 60M80 30Q86 44 80 56M98 44L104 58M16 58L22 46", "#5a3420", 7);
	/** It stands by itself. */
	const oldSkirt = picture("old tiger skirt", 120, 90, () => tigerSkirt);
	const wornSkirt = picture("tiger skirt round his hips", 180, 260, () => at(0, 126, tigerSkirt, 1.5));
	const dressOf = (name: string, color: string, spots: readonly (readonly [number, number])[]) =>
		picture(
			name,
			120,
			130,
			() =>
				shape("M36 2H84L80 46L118 128H2L40 46z", color) +
				spots.map(([x, y]) => disc(x, y, 6, "#5a3420")).join(""),
		);
	const plainDress = dressOf("plain dress", "#ff9db8", []);
	const spotted = dressOf("spotted dress", "#ffcb4a", [
		[50, 22],
		[70, 34],
		[54, 58],
		[74, 74],
		[40, 88],
		[60, 104],
		[88, 108],
		[26, 114],
	]);
	const bunny = (name: string, dress: Picture) =>
		picture(
			name,
			190,
			290,
			() =>
				line("M76 240V278M114 240V278", "#d3c8e0", 18) +
				line("M82 166L36 206M108 166L154 206", "#d3c8e0", 17) +
				oval(70, 281, 18, 9, "#e0566f") +
				oval(120, 281, 18, 9, "#e0566f") +
				hang(dress, 95, 204) +
				hang(icon("rabbit-face", 170), 95, 85),
		);
	const small = picture("small rabbit", 190, 290, () => stand(icon("rabbit", 150), 95, 290));
	const dancer = bunny("bunny", plainDress);
	const wild = bunny("bunny in spots", spotted);
	/** The golden band that he can't take off. */
	const king = overHead(
		picture(
			"monkey with a band",
			205,
			205,
			() =>
				hang(icon("monkey-face", 205), 102, 102) +
				// Who has the peach?
				[79, 122]
					.map(
						(x) =>
							oval(x, 95, 15, 17, "#ffffff") +
							disc(x - 7, 97, 8.5, "#241f27") +
							disc(x - 10, 93, 3, "#ffffff"),
					)
					.join("") +
				line("M44 56Q102 26 160 56", "#c98a12", 15) +
				line("M44 54Q102 24 160 54", "#ffd75e", 9) +
				disc(102, 40, 11, "#ffd75e") +
				disc(102, 40, 5, "#e0402f"),
		),
	);
	const staff = picture(
		"golden staff",
		60,
		330,
		() =>
			line("M30 16V282", "#b3352c", 17) +
			line("M26 20V278", "#e8705f", 5) +
			line("M30 16V70M30 228V282", "#e0a21c", 22) +
			line("M25 18V66M25 232V278", "#ffe27a", 6),
	);
	const made = overHead(
		picture(
			"made up",
			190,
			190,
			() =>
				hang(icon("monkey-face", 190), 95, 95) +
				hang(icon("kiss-mark", 50), 150, 130) +
				hang(icon("ribbon", 80), 96, 20),
		),
	);
	/** At night it has nothing to do, unless somebody pays. */
	const sleepingSun = picture(
		{ name: "sleeping sun", shines: null, flies: true },
		170,
		170,
		() =>
			hang(toned(icon("sun", 170), "#4a4f7d", 0.6), 85, 85) +
			line("M48 82q10 10 20 0M102 82q10 10 20 0M76 106q9 7 18 0", "#2b2f55", 6),
	);
	/** It hangs from the rope of the flags; its middle is where the sun's was. */
	const mirrorBall = picture("mirror ball", 170, 530, () => markup(onCord(icon("mirror-ball", 170), 350)));
	/** A cloth with its ends tied in a knot above. */
	const bundle = (x: number, color: string, patch: string) =>
		at(
			x,
			24,
			shape("M36 14Q16 -6 6 6Q18 18 34 22zM44 14Q64 -6 74 6Q62 18 46 22z", color) +
				shape("M40 14Q82 30 78 64Q74 88 40 88T2 64Q-2 30 40 14z", color) +
				line("M40 18Q24 40 26 70M40 18Q58 42 60 66", patch, 4) +
				box(44, 50, 20, 18, patch, 3) +
				oval(40, 17, 12, 8, patch),
		);
	const luggage = picture(
		"luggage",
		290,
		130,
		() =>
			faint(0.3, oval(145, 116, 142, 13, "#3b4a20")) +
			line("M8 116L282 100", "#7a4a28", 14) +
			line("M10 112L280 96", "#c08a52", 5) +
			at(30, 6, bundle(0, "#2f6fd0", "#1d4a99"), 1.12) +
			at(164, 2, bundle(0, "#e5792a", "#a8501a"), 1.12),
	);
	const sunshine = softLight("sunshine", 520, 520, "#fff0b0", 0.9);
	const podium = picture(
		"podium",
		250,
		90,
		() =>
			box(0, 22, 250, 68, "#8a4fd0", 12) +
			oval(125, 24, 125, 22, "#c79bff") +
			times(6, (i) => disc(25 + i * 40, 62, 8, "#ffe27a")),
	);
	const onPodium = picture(
		"bunny on the podium",
		250,
		310,
		() => stand(podium, 125, 310) + at(125 - 76, 6, markup(wild), 0.8),
	);

	/** As they hang over every pass, and over every party. */
	const flags = picture("flags over the pass", 800, 190, () => {
		const low = (x: number) => 24 + 96 * (1 - ((x - 400) / 400) ** 2);
		return (
			line("M0 24Q400 216 800 24", "#7a5a48", 5) +
			times(11, (i) => {
				const x = 36 + i * 66;
				const color = ["#4f8fe0", "#fff6e0", "#e8505b", "#4fb66a", "#ffc93d"][i % 5] as string;
				return at(x, low(x), shape("M0 0H46L42 52L23 40L4 52z", color), 1, ((x - 377) / 400) * -12);
			})
		);
	});

	return {
		row: {
			configId: 2002,
			levelName: "西游派对",
			title: "取经路上开派对！\n有人要钱，有人要时间",
			time: 120,
			tipType: "E",
			lists: ["变身改造"],
		},
		card: { at: [0, 84], width: 750 },
		...itemScene(Level2002, {
			place: mountain({ only: [], ownSun: true }),
			things: () => [
				thing("ye_wan", mountain({ only: [], time: "night" })).hidden(),
				// Wherever in the sky time is spent.
				area("tian", 0, 540, 750, 580).holding(
					thing("clouds", cloud({ width: 300, height: 150 })).at(-210, -60),
				),
				thing("", flags).at(0, 588).scaled(1.3),
				thing("", sunshine).at(236, 300),
				moving("tai_yang", icon("sun", 190), {
					idle2: still({ shows: mirrorBall }),
					sleeps: still({ shows: sleepingSun }),
				})
					.at(236, 300)
					.scaled(0.8),
				shadowUnder(24, -8, 84),
				moving("bai_long_ma", whiteHorse, {
					idle2: still({ shows: icon("motorcycle", 290) }),
					refuses: still({ shows: icon("turtle", 260) }),
				})
					.at(34, -10)
					.scaled(0.56),
				person(
					"sha_seng",
					"man-beard",
					{ clothes: "robe", top: "teal", hair: "brown" },
					{
						idle: posing({ handL: [12, 58], handR: [8, 66], lean: -1, head: -4 }, { face: "laughing" }),
						idle2: sings,
						idle3: sings,
					},
					{ mai: { holds: icon("microphone", 90) } },
				)
					.at(308, -30)
					.scaled(0.82),
				person(
					"tang_seng",
					"man-bald",
					{ clothes: "robe", top: "red", trim: "gold", holds: inTwoHands(emptyBowl, 0.4, 0) },
					{
						idle: posing({ lean: 5, head: 4 }, { face: "wailing", watches: "left" }),
						// Whoever sings behind him stays in sight.
						idle2: posing(
							{ handL: [72, 42], handR: [60, 150], lean: 9, head: 4 },
							{ face: "laughing", watches: "left" },
						),
						idle3: dance(),
						refuses: shakeHead(),
					},
					{ tou_fa: { hat: wig("man-curly-hair"), holds: icon("peach", 90) } },
				)
					.at(194, -300)
					.scaled(1.2),
				person(
					"ba_jie",
					"man-bald",
					{
						clothes: "robe",
						top: "purple",
						build: "fat",
						animal: "pig-face",
						holds: inTwoHands(resized(peaches, 0.84), 0.42, 0.03),
					},
					{
						idle: posing(
							// It is his, and it stays his.
							{ lean: 9, head: -12 },
							{ face: "loving" },
						),
						// The motorcycle behind him stays in sight.
						idle2: posing(
							{ handL: [104, 206], handR: [44, 150], lean: 5, head: -6 },
							{ face: "laughing", watches: "right" },
						),
						idle3: dance(),
						refuses: rage(),
					},
					{ xi_zhuang: { clothes: "suit", top: "pink", holds: icon("peach", 100) } },
				)
					.at(-196, -310)
					.scaled(1.3),
				person(
					"sun_wu_kong",
					"man-bald",
					{ clothes: "trunks", bottom: "orange", skin: "dark", hat: king, holds: staff, wears: wornSkirt },
					{ idle: grabs, idle2: laugh(), idle3: dance(), refuses: shakeHead() },
					{ xin_yi: { clothes: "sporty", top: "yellow", wears: undefined }, hua_zhuang: { hat: made } },
				)
					.at(30, -390)
					.scaled(0.86),
				// She will be that tall.
				area("her head", -298, -165, 150, 150).inSight(),
				thing("qun_zi", oldSkirt).at(140, -346).hidden(),
				improves("xing_li", luggage, podium, onPodium).at(-140, -392),
				draggable(
					animal(
						"tu_zi",
						small,
						{},
						{ idle2: hop({ shows: dancer }), idle3: dance({ shows: wild }), refuses: shake() },
					),
					"tu_zi",
					{ drag: { isSuccessHide: true } },
				)
					.size(160, 160)
					.at(-298, -392),
			],
			tokens: tokens("coin", icon("coin", 92), 4, ["time", icon("hourglass-done", 86), 6]),
			speaker: "sun_wu_kong",
			items: {
				"coin>bai_long_ma": {
					hint: "金币给后面的白马，它跑累了",
					says: [["tang_seng", "马儿换摩托，以后吃油不吃草。"]],
				},
				"coin>ba_jie": {
					hint: "金币给猪，让他体面点",
					says: [["ba_jie", "穿上西装，回村都叫我朱总。"]],
				},
				"time>tang_seng": {
					hint: "沙漏给光头的师父，头发慢慢长",
					says: [["tang_seng", "头发长出来了！贫僧先去烫个卷。"]],
				},
				"coin>sha_seng": {
					hint: "金币给大胡子，开开嗓",
					says: [["sha_seng", "别人唱歌要钱，我唱歌要命。"]],
				},
				"coin>tai_yang": { hint: "金币给太阳，先结工钱", says: "太阳改行当灯球，凉快多了！" },
				"time>xing_li": {
					hint: "沙漏给地上的两个包袱，放着别管",
					says: [["sha_seng", "行李放了五百年，长成舞台了！"]],
				},
				"time>tian": {
					hint: "沙漏拖到天上，天黑才热闹",
					says: [["ba_jie", "天黑了！妖怪都下班了，跳起来！"]],
				},
				"time>tu_zi": { hint: "沙漏给小白兔，快快长大", says: [["tu_zi", "一眨眼长这么高！萝卜够得着了。"]] },
				"time>sun_wu_kong": { hint: "沙漏给猴子，裙子该换了", says: "这条虎皮裙穿了五百年，自己都能站住。" },
				"time>qun_zi": { hint: "沙漏给猴子换下的虎皮裙，再放放", says: "放久了，虎皮裙变成豹纹裙！" },
				"qun_zi2>tu_zi": {
					look: spotted,
					at: [140, -346],
					hint: "地上的豹纹裙给兔子，她长高了",
					says: [["tu_zi", "豹纹！今晚全场我最凶。"]],
				},
				"qun_zi2>sun_wu_kong": {},
				"tu_zi>xing_li": {
					hint: "把兔子拖到紫色的舞台上，领舞！",
					says: "兔子领舞！化妆盒？她说留给最美的！",
				},
				"hua_zhuang_he>sun_wu_kong": {
					look: eyeShadows(),
					at: [140, -346],
					hint: "地上的彩色化妆盒给猴子，别客气",
					says: "美猴王，今天才算名副其实！",
				},
			},
			voices: {
				sun_wu_kong: "animal",
				ba_jie: "man",
				tang_seng: "man",
				sha_seng: "oldMan",
				tu_zi: "girl",
				bai_long_ma: "animal",
				tai_yang: "man",
			},
			lines: {
				7: ["sun_wu_kong", "俺不要这个！俺只缺时间。"],
				26: ["sha_seng", "等什么？担子都挑出茧了！"],
				27: ["tai_yang", "想让我加夜班？先结工钱！"],
				15: ["tang_seng", "取经？明天，明天一定。"],
				16: ["bai_long_ma", "再等下去，我就成乌龟了！"],
				17: ["ba_jie", "我可不等！时间给别人！"],
				18: ["tang_seng", "出家人不收钱。时间可以有。"],
				19: ["tu_zi", "我还小，妈妈不让我拿钱。"],
				23: ["tu_zi", "裙子比我还大，等我长高！"],
				25: ["sun_wu_kong", "豹纹？俺只穿虎皮！"],
				24: ["tu_zi", "没有舞台，上哪儿跳？"],
				28: ["tu_zi", "没有裙子，怎么跳？"],
				29: ["sun_wu_kong", "行李？它又不急！"],
				30: ["sun_wu_kong", "天黑？钱可买不到！"],
				31: ["sun_wu_kong", "再等天就亮了，派对就散了！"],
				32: ["ba_jie", "最美？连我媳妇都没这么说过！"],
				33: ["tang_seng", "贫僧只美在心里。"],
				34: ["sha_seng", "我这把胡子，往哪儿涂？"],
			},
		}),
	};
});
