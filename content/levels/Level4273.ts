import { Level4273 } from "../../game/subLevelCode4/Level4273";
import {
	adore,
	breathe,
	cheer,
	greet,
	hug,
	laugh,
	type Motion,
	motion,
	phone,
	point,
	posing,
	rage,
	run,
	shakeHead,
	shock,
	sweat,
	swing,
	think,
	vanish,
} from "../kit/figures";
import { type IconName, icon } from "../kit/icons";
import { overHead } from "../kit/overHead";
import { livingRoom } from "../kit/places";
import { at, box, dark, light, line, mirrored, picture, shape, times } from "../kit/shapes";
import { painting, plant, sofa, windowFrame } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { paperMotto } from "../scene/motto";
import { person } from "../scene/people";
import { nearer } from "../scene/tall";
import { group, thing } from "../scene/thing";
import { words } from "../scene/words";

export default level(Level4273, () => {
	const MOTHERS = Array.from({ length: 9 }, (_, i) => `nv${i}`);
	/** Who the false ones are; the fifth is his own. */
	const CAUGHT: readonly (IconName | null)[] = [
		"fox",
		"robot",
		"alien",
		"wolf",
		null,
		"monkey-face",
		"pig-face",
		"ghost",
		"panda",
	];

	/** A book that lies there: its cover from above, its pages, and its round back at one of the sides. */
	const lying = (x: number, y: number, width: number, height: number, color: string, back: 1 | -1) => {
		const body =
			box(0, 18, width, height - 18, dark(color, 0.2), 10) +
			box(20, 32, width - 34, height - 46, "#fffdf4", 4) +
			times(4, (i) => line(`M104 ${42 + (i * (height - 64)) / 3}H${width - 18}`, "#dcc7a2", 3)) +
			shape(`M16 0H${width - 16}L${width} 20V32H0V20z`, color) +
			shape(`M16 0H${width - 16}L${width} 20H0z`, light(color, 0.28)) +
			box(-8, 14, 104, height - 14, color, 22) +
			box(18, 16, 11, height - 18, "#ffe08a") +
			box(60, 16, 11, height - 18, "#ffe08a");
		return at(x, y, back < 0 ? mirrored(width, body) : body);
	};

	/** His homework: nine find room on it. */
	const steps = picture(
		"exercise books for nine",
		900,
		540,
		() =>
			// Two piles, as large as his sorrow, on a desk that never ends.
			lying(112, 0, 676, 108, "#3f8f9c", 1) +
			lying(96, 108, 690, 118, "#d9604c", -1) +
			lying(72, 226, 756, 92, "#5b5a9c", -1) +
			// The lowest shows its back.
			box(66, 318, 768, 100, dark("#2f7fa8", 0.25), 20) +
			box(66, 314, 768, 94, "#2f7fa8", 20) +
			box(72, 318, 756, 12, "#7fc0dc", 6) +
			[104, 132, 754, 782].map((x) => box(x, 314, 12, 94, "#ffe08a")).join("") +
			box(0, 411, 900, 129, "#d9a26a") +
			box(0, 411, 900, 16, "#a8703f") +
			line("M0 466H520M300 502H900", "#c98f58", 5),
	);

	/** It sticks out of the pile. */
	const label = picture(
		"slip of paper",
		170,
		92,
		() => box(0, 6, 170, 86, "#e0c69a", 8) + box(0, 0, 170, 86, "#fffaf0", 8),
	);

	/** What each of them does with her hands: no two scold alike. */
	const SCOLDS = [
		[
			[74, 40],
			[128, 96],
		],
		[
			[60, 226],
			[70, 40],
		],
		[
			[30, 46],
			[34, 60],
		],
		[
			[70, 40],
			[66, 222],
		],
		[
			[150, 104],
			[74, 40],
		],
		[
			[70, 40],
			[152, 100],
		],
		[
			[78, 6],
			[62, 226],
		],
		[
			[24, 150],
			[70, 40],
		],
		[
			[152, 110],
			[60, 30],
		],
	] as const;
	/** All lean over him, and each has something to say. */
	const shaking = (i: number, by: number) => {
		const [handL, handR] = SCOLDS[i].map(([out, up]) => [out, up > 80 ? up + by : up] as const);
		return { handL, handR };
	};
	const nags = (i: number): Motion => {
		const side = i > 4 ? (i < 7 ? -1 : 1) : i - 2;
		return motion(1.6, { face: i % 3 ? "cross" : "angry" }, (share, _, length) => ({
			lean: 4 * Math.sign(side) + 1.5 * swing(share, length, 1.6, i / 9),
			head: 3 * Math.sign(side),
			...shaking(i, 9 * swing(share, length, 0.8, i / 9)),
		}));
	};
	const regrets = posing({ handL: [74, 196], handR: [74, 196], headUp: -4 }, { face: "desperate" });

	return {
		row: {
			configId: 4273,
			levelName: "哪个是真妈妈",
			title: "九个一模一样的妈妈！考一考，假的会露馅",
			time: 180,
			tipType: "E",
		},
		...itemScene(Level4273, {
			place: livingRoom({ only: [], wall: "#f5d7c0", time: "dusk" }),
			things: (acts) => [
				paperMotto("妈妈只有一个"),
				group(
					"jia",
					thing("", painting({ motif: "heart" })).at(-215, 300),
					thing("", windowFrame({ width: 230, height: 230, time: "dusk" })).at(170, 285),
					thing("", sofa({ width: 400 })).at(-110, -30),
					thing("", plant()).at(290, -40),
				).hidden(),
				thing("jie_ti", steps)
					.at(0, -30)
					.holding(
						[-236, 236].map((x) =>
							thing("", label)
								.at(x, -118)
								.turned(x > 0 ? 3 : -3)
								.holding(words("作业", 62, [150, 80], 0xc9303c)),
						),
					),
				MOTHERS.map((name, i) =>
					nearer(
						person(
							name,
							"woman",
							{ clothes: "apron", top: "pink" },
							{
								idle: nags(i),
								scolds: rage(),
								giggles: laugh(),
								greets: greet(),
								sweats: sweat(),
								points: point({ face: "cross" }),
								refuses: shakeHead(),
								phones: phone(),
								waits: breathe({ face: "plain" }),
								suffers: shock({ face: "straining" }),
								adores: adore(),
								wonders: think(),
								runs: run({ face: "scared" }),
								puff: vanish(),
								hugs: hug({ side: "left" }),
							},
							{
								sunglasses: { hat: overHead(icon("sunglasses", 130)) },
								caught: { hat: overHead(icon(CAUGHT[i] ?? "smiling-face", 190)) },
							},
						)
							.at(i > 4 ? [-298, -192, 192, 298][i - 5] : -272 + i * 136, i > 4 ? 2 : 228)
							.scaled(i > 4 ? 0.66 : 0.56),
						i > 4 ? 1.04 : 1.12,
					),
				),
				nearer(
					person(
						"nan",
						"boy",
						{ top: "sky", build: "small" },
						{ ...acts("nan"), idle: regrets, hugs: cheer({ face: "happy" }), shocked: shock() },
					)
						.at(0, -262)
						.scaled(1.4),
					1.02,
				),
			],
			tray: { columns: 5, mix: 2 },
			speaker: "nan",
			onto: ["nan", ...MOTHERS],
			items: {
				mao: { look: "memo", hint: "拿出考试卷，谁笑了？", says: "我考了二十分。……笑的那个，假的！" },
				videoGame: { look: "video-game", hint: "妈妈会让你玩通宵吗？", says: "谁说“随便玩”？再见！" },
				coat: { look: "coat", hint: "外面三十度，妈妈会说什么？", says: "没催我加外套的，请出列！" },
				broccoli: { look: "broccoli", hint: "妈妈从来不嫌你吃太多菜", says: "说“不爱吃就别吃”的，露馅了！" },
				phone: {
					look: "mobile-phone",
					hint: "脸都一样，那就挡住脸，只听声音",
					says: "“又怎么了？”……没说的那位，拜拜。",
				},
				dizi: { look: "flute", hint: "你吹笛子，她真的觉得好听？", says: "夸我吹得好听？连我都不信！" },
				socks: { look: "socks", hint: "袜子在哪儿，只有妈妈知道", says: "我袜子呢？……找不到的是假的！" },
				sunglasses: { look: "sunglasses", says: "全戴上墨镜！……更分不清了，只能听声音。" },
				bandage: {
					look: "adhesive-bandage",
					hint: "喊一声疼，谁急坏了？",
					says: "哎哟！……一点不急的那个，不是！",
				},
			},
			voices: { nan: "boy", nv4: "woman" },
			lines: {
				1: ["nan", "我许愿多几个妈妈帮我写作业……"],
				10: ["nan", "妈！真的是你！"],
				11: ["nv4", "二十分？！过来！"],
				14: ["nan", "都戴着墨镜呢！先打个电话听声音。"],
				12: ["nan", "糟了，她们一起催我写！哪个是真的？"],
			},
		}),
	};
});
