import { Level4187 } from "../../game/subLevelCode4/Level4187";
import { beHit, cry, fly, jump, lie, type Motion, rage, shock } from "../kit/figures";
import { lit } from "../kit/gradients";
import { type IconName, icon } from "../kit/icons";
import { bedroom } from "../kit/places";
import { at, disc, faint, hang, line, markup, mirrored, oval, picture, shape, times } from "../kit/shapes";
import { unlit } from "../kit/shining";
import { effect } from "../kit/sounds";
import { bed } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { moving, person } from "../scene/people";
import { higher } from "../scene/tall";
import { thing } from "../scene/thing";

/** Where each mosquito flies, and what it has with it: that tells its weakness. The icon lies from its upper left corner. */
const MOSQUITOES: readonly (readonly [
	x: number,
	y: number,
	has: IconName,
	left: number,
	top: number,
	size: number,
])[] = [
	[-300, 372, "pot-of-food", 50, 92, 66],
	[-168, 352, "coin", 50, 92, 62],
	[-24, 392, "pig-nose", 28, 72, 50],
	[128, 372, "heart-with-arrow", 0, 4, 62],
	[286, 392, "lipstick", 56, 94, 58],
	[-60, 232, "briefcase", 56, 94, 60],
	[104, 196, "graduation-cap", 14, 6, 76],
	[262, 244, "leafy-green", 56, 94, 60],
	[-290, 196, "sweat-droplets", 0, 18, 54],
	[196, 60, "musical-notes", 0, 6, 62],
];
const NAMES = MOSQUITOES.map((_, i) => `nv${i}`);
/** Whoever strikes at a mosquito strikes himself. */
const EVERYBODY = ["nan", ...NAMES];
/** Pale, so that one sees it at night, and somebody with whom one can talk. */
const plain = picture(
	"mosquito",
	156,
	156,
	() =>
		line("M78 96Q60 112 50 142M90 102Q84 122 82 148M104 104Q114 124 108 150", "#7077a8", 3) +
		faint(0.82, shape("M80 76Q62 26 92 4Q118 30 94 78z", "#e6f3ff")) +
		faint(0.82, shape("M92 78Q108 34 148 30Q150 62 98 90z", "#cfe3fb")) +
		line("M84 68Q84 38 94 18M98 78Q112 54 136 42", "#a9c4ea", 2) +
		lit("#9aa6e2", (fill) => shape("M70 62Q118 62 152 134Q104 136 68 104z", fill)) +
		faint(0.55, line("M103 76Q102 98 92 116M124 94Q122 112 112 124", "#5d68ab", 7)) +
		// What it bites with.
		line("M32 96L4 134", "#7077a8", 4) +
		line("M42 52Q36 34 24 32M62 50Q64 34 76 30", "#7077a8", 3) +
		lit("#bcc5f6", (fill) => disc(52, 78, 32, fill)) +
		disc(40, 74, 13, "#ffffff") +
		disc(65, 74, 13, "#ffffff") +
		disc(37, 79, 6, "#33365c") +
		disc(61, 79, 6, "#33365c") +
		// It is after somebody.
		line("M26 58L46 64M80 58L60 64", "#5d68ab", 4),
);
const mosquito = (has: IconName, left: number, top: number, size: number) =>
	picture(`mosquito with ${has}`, 156, 156, () => markup(plain) + at(left, top, markup(icon(has, size))));
/** Fifty more, between those that are there. */
const swarm = picture("swarm", 740, 480, () =>
	times(50, (i) =>
		hang(plain, (i % 10) * 71 + ((i * 37) % 24) + 40, Math.floor(i / 10) * 92 + ((i * 53) % 30) + 40, 0.42),
	),
);
/** They dive at his face and his foot, the nearer the larger. */
const DIVES: readonly (readonly [size: number, turn: number])[] = [
	[0.62, -34],
	[0.78, -20],
	[0.56, 8],
	[0.7, -12],
	[0.54, 12],
	[1.02, -24],
	[0.84, 6],
	[0.66, -6],
	[0.74, -58],
	[1.12, -62],
];
/** Before it is quite dark, one doesn't see yet what they have with them. */
const eyes = picture("mosquitoes in the dark", 800, 600, () =>
	MOSQUITOES.map(([x, y], i) => {
		const one = faint(0.9, hang(plain, 0, 0));
		// Whoever is after his foot, or flies on the left of his face, has turned round.
		const turns = i === 8 || i === 9;
		return at(
			x + 372,
			496 - y,
			turns ? mirrored(0, one) : one,
			DIVES[i][0],
			turns ? -DIVES[i][1] / 2 : DIVES[i][1],
		);
	}).join(""),
);
/** Plump, with a hollow where his head lies. */
const pillow = picture(
	"pillow",
	250,
	150,
	() =>
		shape(
			"M10 20Q30 4 70 14Q126 30 180 14Q226 2 242 22Q232 76 244 128Q220 148 170 138H80Q30 150 6 130Q18 76 10 20z",
			"#f3f7ff",
		) +
		line("M10 20Q30 34 44 60M242 22Q222 36 208 58M6 130Q30 118 46 100M244 128Q222 118 206 102", "#c3d0ea", 5),
);
const flies = fly();
const down = lie({ side: "right", face: "asleep" });
/** He lies already, with his head on the pillow. */
const asleep: Motion = { ...down, at: () => ({ ...down.at(down.length), x: 67 }) };
/** It lies over him, whether he sleeps or sits. */
const quilt = picture(
	"quilt",
	470,
	200,
	() =>
		// It sinks between his belly and his feet.
		shape(
			"M12 40Q60 4 140 8T280 30T380 28Q414 -4 446 14Q472 52 466 182Q420 200 370 190T270 194T150 192T14 188Q-12 100 12 40z",
			"#8fb8f0",
		) +
		shape("M12 40Q44 8 104 8Q122 96 104 190Q56 194 14 188Q-12 100 12 40z", "#dfebfc") +
		line("M104 8Q122 96 104 190", "#b9cdee", 6) +
		line(
			"M180 28Q220 82 198 172M302 48Q350 62 386 46M360 82Q392 102 380 176M438 36Q422 92 444 170",
			"#6f9ad8",
			6,
		),
);

/** It is too hot for it under the quilt; and it smells. */
const foot = picture(
	"foot",
	90,
	130,
	() =>
		shape("M22 130Q14 90 16 60Q16 26 44 26Q74 26 74 62Q74 92 66 130z", "#f8c8a4") +
		oval(45, 62, 19, 15, "#f2b08a") +
		disc(66, 26, 13, "#f8c8a4") +
		disc(48, 17, 10, "#f8c8a4") +
		disc(33, 19, 9, "#f8c8a4") +
		disc(20, 27, 8, "#f8c8a4") +
		disc(12, 38, 7, "#f8c8a4") +
		shape("M4 130Q20 108 46 114Q72 106 86 130z", "#8fb8f0"),
);

export default level(Level4187, () => ({
	row: {
		configId: 4187,
		levelName: "十只蚊子",
		title: "十只蚊子，十个弱点！\n让他睡个好觉",
		time: 120,
		tipType: "E",
	},
	card: { at: [0, 130], width: 700 },
	...itemScene(Level4187, {
		place: bedroom({ seed: 5, only: ["window", "curtain"], time: "night" }),
		things: (acts) => [
			higher(thing("eyes", unlit(eyes)).at(28, 270), 130),
			higher(thing("swarm", swarm).at(0, 250).hidden(), 130),
			thing("zao", bedroom({ seed: 5, only: ["window", "curtain"] })).hidden(),
			thing("", bed({ width: 700, height: 310 })).at(0, -122),
			thing("", pillow).at(-214, -98),
			person(
				"nan",
				"man-curly-hair",
				{ clothes: "shirt", top: "sky", legs: false, shadow: false },
				{
					...acts("nan"),
					idle: rage(),
					"4187_14": asleep,
					wakes: rage(),
					misses: cry(),
				},
			)
				.at(-48, -182)
				.scaled(0.96),
			thing("", quilt).at(98, -118),
			thing("", foot).at(268, -34).turned(-14),
			thing("zhong", icon("alarm-clock", 170)).at(190, 40).hidden(),
			MOSQUITOES.map(([x, y, ...has], i) =>
				higher(
					moving(`nv${i}`, mosquito(...has), { idle: flies, leaves: jump() })
						.at(x, y)
						.scaled(has[0] === "sweat-droplets" ? 0.75 : 0.92)
						.hidden(),
					130,
				),
			),
		],
		tray: { columns: 6 },
		onto: NAMES,
		speaker: "nan",
		items: {
			lajiao: {
				look: "hot-pepper",
				onto: "nv0",
				hint: "端火锅来的那只，给它再加点料",
				says: [["nv0", "他的血是特辣的！水！水！"]],
			},
			ziqian: {
				look: "money-bag",
				onto: "nv1",
				hint: "有一只，眼里只有钱",
				says: [["nv1", "给我钱？好，我去咬隔壁。"]],
			},
			honshu: {
				look: "roasted-sweet-potato",
				onto: "nv2",
				hint: "有一只鼻子特别灵，熏它！",
				says: [["nv2", "噗？……这是什么毒气！"]],
			},
			fly: {
				look: "fly",
				onto: "nv3",
				hint: "有一只还在等爱情",
				says: [["nv3", "好帅的苍蝇！等等我！"]],
			},
			jingzi: {
				look: "mirror",
				onto: "nv4",
				hint: "涂口红那只，不知道自己长什么样",
				says: [["nv4", "啊！这么丑的蚊子！……是我？"]],
			},
			shizhong: {
				look: "alarm-clock",
				onto: "nv5",
				hint: "拎公文包那只，绝不加班",
				says: [["nv5", "十二点了？夜班结束，打卡！"]],
			},
			books: {
				look: "books",
				onto: "nv6",
				hint: "戴学士帽那只，手不释卷",
				says: [["nv6", "十万个为什么！今晚不咬人，看书！"]],
			},
			hua: {
				look: "blossom",
				onto: "nv7",
				hint: "有一只正想改吃素",
				says: [["nv7", "医生让我多喝花蜜，少喝血。"]],
			},
			frog: {
				look: "frog",
				onto: "nv8",
				hint: "最小那只，吓得直冒汗",
				says: [["nv8", "青、青蛙大哥！我路过的！"]],
			},
			score: {
				look: "musical-score",
				onto: "nv9",
				hint: "有一只，嗡嗡嗡其实在练歌",
				says: [["nv9", "有谱子了！我要去参加比赛！"]],
			},
			szj: { look: "raised-hand", onto: EVERYBODY, plays: beHit(), says: "啪！……我打的是我自己！" },
			flashlight: {
				look: "flashlight",
				onto: EVERYBODY,
				plays: shock(),
				says: "手电一照……怎么又飞来五十只？！",
			},
		},
		voices: {
			nan: "man",
			zhong: "monster",
			...Object.fromEntries(NAMES.map((name) => [name, "animal" as const])),
		},
		lines: {
			1: ["nan", "睡觉！今晚谁也别吵我。"],
			2: ["nan", "要咬就咬，别唱歌！"],
			16: ["nan", "终于……安静了……"],
			17: ["zhong", "叮铃铃铃！六点啦！起床啦！"],
			18: ["nan", "……把蚊子还给我！"],
			19: ["nan", "别给我！给它们！"],
			20: ["nv3", "不要这个，要帅哥！"],
			21: ["nv5", "上班时间，不收红包！"],
			22: ["nan", "青蛙也困，只吓得住最小的那只。"],
			1001: effect("wind", "4187_gas"),
		},
	}),
}));
