import { Level4187 } from "../../game/subLevelCode4/Level4187";
import { beHit, cry, fly, jump, lie, type Motion, rage, shock } from "../kit/figures";
import { lit } from "../kit/gradients";
import { type IconName, icon } from "../kit/icons";
import { bedroom } from "../kit/places";
import { at, disc, faint, hang, line, markup, mirrored, picture, shape, times } from "../kit/shapes";
import { unlit } from "../kit/shining";
import { effect } from "../kit/sounds";
import { bed } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { moving, person } from "../scene/people";
import { higher } from "../scene/tall";
import { thing } from "../scene/thing";

export default level(Level4187, () => {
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
		{ name: "mosquito", flies: true },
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
			line("M34 94L4 136", "#ffc9d6", 6) +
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
		picture(
			{ name: `mosquito with ${has}`, flies: true },
			156,
			156,
			() => markup(plain) + at(left, top, markup(icon(has, size))),
		);
	/** Fifty more, between those that are there. */
	const swarm = picture("swarm", 740, 480, () =>
		times(50, (i) =>
			hang(plain, (i % 10) * 71 + ((i * 37) % 24) + 40, Math.floor(i / 10) * 92 + ((i * 53) % 30) + 40, 0.42),
		),
	);
	/** One squadron, and the first one has seen something: the nearer, the larger. */
	const DIVES: readonly (readonly [x: number, y: number, size: number, turn: number])[] = [
		[-200, 668, 0.34, 6],
		[-306, 600, 0.38, 14],
		[-110, 592, 0.42, 4],
		[-214, 520, 0.46, 12],
		[-330, 452, 0.5, 18],
		[-20, 498, 0.5, 0],
		[-112, 428, 0.6, 8],
		[-232, 366, 0.66, 16],
		[66, 384, 0.66, 2],
		[-20, 300, 0.8, 10],
		[-152, 232, 0.84, 20],
		[150, 232, 0.86, 4],
		[70, 106, 1.32, 14],
	];
	/** Before it is quite dark, one doesn't see yet what they have with them. */
	const eyes = picture("mosquitoes on their way", 800, 860, () =>
		DIVES.map(([x, y, size, turn]) => at(x + 400, 780 - y, mirrored(0, hang(plain, 0, 0)), size, turn)).join(
			"",
		),
	);
	/** The moon shows them the way. */
	const moonbeam = unlit(
		picture("moonbeam", 420, 560, () =>
			times(5, (i) => {
				const [top, foot] = [12 + i * 9, 46 + i * 26];
				return faint(
					0.07,
					shape(`M${210 - top} 0H${210 + top}L${250 + foot} 500Q250 540 ${250 - foot} 500z`, "#ffe9a0"),
				);
			}),
		),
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
			line(
				"M10 20Q30 34 44 60M242 22Q222 36 208 58M6 130Q30 118 46 100M244 128Q222 118 206 102",
				"#c3d0ea",
				5,
			),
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

	/** It is too hot for it under the quilt: it lies on its heel, the toes up. */
	const foot = picture(
		"foot",
		150,
		190,
		() =>
			[
				[62, 40, 13],
				[74, 30, 14],
				[87, 23, 15],
			]
				.map(([x = 0, y = 0, r = 0]) => disc(x, y, r, "#eeb48e"))
				.join("") +
			lit("#f9cba8", (fill) =>
				shape(
					"M0 112Q40 116 56 92Q72 66 80 30Q86 4 108 6Q130 10 126 42Q120 76 128 112Q144 140 138 162Q126 186 92 184Q50 186 0 184z",
					fill,
				),
			) +
			line("M122 62Q116 90 126 116Q138 140 132 158", "#efa98a", 9) +
			shape("M92 16Q104 6 114 16Q112 28 100 28z", "#ffe6d6") +
			line("M60 128Q72 136 70 150", "#e3a27e", 5),
	);

	return {
		row: {
			configId: 4187,
			levelName: "十只蚊子",
			title: "十只蚊子，十个弱点！\n让他睡个好觉",
			time: 120,
			tipType: "E",
			lists: ["绝处逢生"],
		},
		card: { at: [20, 200], width: 740 },
		...itemScene(Level4187, {
			place: bedroom({ seed: 5, only: ["window", "curtain"], time: "night" }),
			things: (acts) => [
				motto("请勿叮咬", "neon"),
				thing("", moonbeam).at(212, 98),
				thing("eyes", unlit(eyes)).at(0, 350),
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
				thing("", unlit(foot)).at(248, -78).scaled(1.18),
				thing("", quilt).at(50, -118).scaled(0.8, 1),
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
				24: ["nan", "开手电？蚊子最爱亮的！"],
				23: ["nan", "一巴掌？打着的准是我自己！"],
				1: ["nan", "睡觉！今晚谁也别吵我。"],
				2: ["nan", "要咬就咬，别唱歌！"],
				16: ["nan", "终于……安静了……"],
				17: ["zhong", "叮铃铃铃！四点啦！……谁定的？"],
				18: ["nan", "……把蚊子还给我！"],
				19: ["nan", "别给我！给它们！"],
				20: ["nv3", "不要这个，要帅哥！"],
				21: ["nv5", "上班时间，不收红包！"],
				22: ["nan", "青蛙也困，只吓得住最小的那只。"],
				1001: effect("wind", "4187_gas"),
			},
		}),
	};
});
