import { Level4267 } from "../../game/subLevelCode4/Level4267";
import { animalEye } from "../kit/animalEye";
import { breathe, comeIn, runOff, shake, shock, still, talk } from "../kit/figures";
import { type IconName, icon } from "../kit/icons";
import { farm } from "../kit/places";
import {
	at,
	dark,
	disc,
	hang,
	line,
	markup,
	mirrored,
	oval,
	picture,
	recolored,
	shape,
	times,
} from "../kit/shapes";
import { unlit } from "../kit/shining";
import { effect } from "../kit/sounds";
import { cloud } from "../kit/things";
import { scarf } from "../kit/things/scarf";
import { toned } from "../kit/toned";
import { level } from "../level";
import { banner } from "../scene/banner";
import { itemScene } from "../scene/itemScene";
import { animal, moving, thermometer } from "../scene/people";
import { bubble } from "../scene/stage";
import { thing } from "../scene/thing";

export default level(Level4267, () => {
	/** Who is in there, his shell, and the sign on it that tells what he is waiting for. */
	const BORN: readonly (readonly [IconName, string, IconName])[] = [
		["hatching-chick", "#fffaf0", "cold-face"],
		["duck", "#cfeaf2", "glasses"],
		["turtle", "#b9dc9c", "zzz"],
		["penguin", "#ffffff", "snowflake"],
		["crocodile", "#a9cf8a", "fork-and-knife"],
		["snake", "#f3e3a8", "musical-notes"],
		["peacock", "#9fdcd6", "sparkles"],
		["t-rex", "#d9c3ee", "fire"],
	];
	/** Where they lie: all in one nest, as close as they can. */
	const NESTS: readonly (readonly [x: number, y: number])[] = [
		[-214, 44],
		[-88, 66],
		[52, 64],
		[166, 52],
		[-262, -112],
		[-98, -128],
		[58, -124],
		[236, -130],
	];
	/** So far from the middle of an egg. */
	const beside = (nest: number, x: number, y: number) => [NESTS[nest][0] + x, NESTS[nest][1] + y] as const;
	const SHELL = "M60 4C92 4 114 60 114 90A54 46 0 0 1 6 90C6 60 28 4 60 4z";
	/** Stripes, zigzags and dots run round the shell, above and below its sign. */
	const ORNAMENTS: readonly ((color: string) => string)[] = [
		(color) =>
			line("M26 42l11 9l11 -9l11 9l11 -9l11 9l11 -9M19 114l12 9l12 -9l12 9l12 -9l12 9l12 -9l10 8", color, 6),
		(color) => line("M26 40Q60 54 94 40M18 113Q60 130 102 113", color, 10),
		(color) =>
			[0, 1, 2, 3, 4]
				.map(
					(i) =>
						disc(32 + i * 14, [36, 41, 43, 41, 36][i], 5, color) +
						disc(24 + i * 18, [114, 121, 124, 121, 114][i], 6, color),
				)
				.join(""),
		(color) =>
			line("M28 34Q60 46 92 34M24 45Q60 58 96 45M16 112Q60 128 104 112M22 121Q60 136 98 121", color, 5),
	];
	/** No two lean alike. */
	const egg = (shell: string, sign: IconName, i: number) =>
		picture(`egg ${shell} ${i}`, 120, 140, () =>
			at(
				60,
				76,
				at(
					-60,
					-76,
					shape(SHELL, shell) +
						ORNAMENTS[i % ORNAMENTS.length](dark(shell, 0.24)) +
						(PEEPING.has(i) ? peephole(i) : "") +
						hang(toned(icon(sign, PEEPING.has(i) ? 52 : 64), shell, 0.12), 60, PEEPING.has(i) ? 98 : 80),
				),
				1,
				[-9, 6, 13, -5, 8, -12, 5, -4][i],
			),
		);

	/** How high each egg is: no two are alike, and the oldest is the largest. */
	const SIZES = [122, 150, 120, 108, 168, 134, 146, 194];
	/** Some can't wait: they look out of a crack. */
	const PEEPING: ReadonlySet<number> = new Set([1, 4, 7]);
	const peephole = (i: number) =>
		shape(
			"M25 38L36 28L48 38L60 26L72 38L84 28L95 38L104 62L92 72L80 60L68 72L54 60L42 72L30 60L16 66z",
			"#4a3040",
		) +
		[44, 76].map((x) => disc(x, 50, 13, "#ffffff") + disc(x + (i % 2 ? 3 : -3), 46, 7, "#2b211c")).join("");

	/** One nest for all of them: its hollow lies behind the eggs, its rim before them. */
	const hollow = picture("hollow of the nest", 720, 300, () =>
		[
			oval(360, 150, 356, 148, "#c98b35"),
			oval(360, 156, 330, 130, "#e0ab52") +
				line("M60 170Q200 60 360 70T660 160M90 110Q240 20 400 40M110 220Q300 120 560 90", "#f3c368", 10) +
				line("M80 140Q240 70 420 60M300 100Q480 70 640 130", "#b87a2c", 7),
			line("M30 110Q120 20 300 14M690 120Q610 26 430 14M14 170Q30 90 90 60", "#f3c368", 9),
		].join(""),
	);
	const rim = picture(
		"rim of the nest",
		748,
		190,
		() =>
			shape(
				"M4 10Q60 74 200 92Q374 110 548 92Q688 74 744 10Q752 120 640 162Q374 206 108 162Q-4 120 4 10z",
				"#d99a3e",
			) +
			line("M14 46Q120 122 374 128T734 46M30 86Q160 156 374 160T718 86", "#f3c368", 11) +
			line("M22 66Q150 140 374 146T726 66M60 128Q200 182 374 184T688 128", "#b87a2c", 7) +
			times(14, (i) => {
				const x = 44 + i * 51;
				return line(
					`M${x} ${66 + 40 * Math.sin((i + 1) / 5)}L${x + (i % 2 ? 34 : -26)} ${130 + (i % 3) * 14}`,
					i % 2 ? "#f9d98c" : "#b87a2c",
					7,
				);
			}) +
			line("M16 30L-6 8M60 66L30 50M700 62L736 40M734 26L748 2M120 168L92 188M640 164L672 184", "#f3c368", 7),
	);

	/** It leans out of its cloud and blows at the eggs. */
	const wind = picture("wind in a cloud", 330, 230, () =>
		[
			hang(cloud({ width: 250, height: 150 }), 118, 112),
			at(70, 34, markup(icon("wind-face", 180)), 1, 8),
			line("M236 176Q270 196 322 190M226 200Q258 222 300 220M250 152Q286 164 326 156", "#bfe4fb", 7),
		].join(""),
	);
	/** The cold wind, blushing: red and blue have changed places. */
	const warmWind = picture("warm wind", 330, 230, () =>
		recolored(markup(wind), (own) =>
			own.replace(/^#(..)(..)(..)$/, (_, red, green, blue) => `#${blue}${green}${red}`),
		),
	);

	const RUFF =
		"M212 210Q196 292 214 324Q236 322 246 308Q252 340 274 350Q292 338 296 322Q310 352 332 360Q352 348 358 322Q374 346 394 348Q410 334 412 308Q430 322 448 322Q464 290 448 210Z";
	/** She has her arms full, and her basket in her beak: she is off to the market. */
	const hen = picture("hen over her eggs", 660, 620, () => {
		const wing =
			shape(
				"M450 250Q580 236 630 360Q666 470 636 590Q616 616 594 590Q592 620 562 606Q552 626 526 600Q510 470 450 420z",
				"#eef0f8",
			) +
			line("M592 588Q604 500 582 420M560 602Q564 510 544 440", "#cdd4e6", 7) +
			line("M470 256Q570 252 616 352", "#ffffff", 8);
		return [
			oval(330, 410, 218, 206, "#d9deee"),
			oval(318, 398, 204, 190, "#fffdf8"),
			line(
				"M196 400Q214 424 236 402M286 440Q306 464 330 440M420 400Q442 424 462 402M236 480Q256 504 280 480M380 480Q400 504 424 480",
				"#dfe3f0",
				7,
			),
			wing,
			mirrored(660, wing),
			shape("M268 62Q240 8 282 10Q302 -14 330 10Q362 -14 380 12Q420 10 392 62z", "#e8443f"),
			// The feathers of her neck lie over her breast.
			shape(RUFF, "#d3d9eb"),
			at(-5, -13, shape(RUFF, "#fffdf8")),
			oval(330, 168, 128, 124, "#d9deee"),
			oval(323, 162, 119, 116, "#fffdf8"),
			oval(240, 200, 24, 16, "#ffc2b4") + oval(420, 200, 24, 16, "#ffc2b4"),
			animalEye(278, 148, 33, { looks: [0, 0.7] }),
			animalEye(382, 148, 33, { looks: [0, 0.7] }),
			line("M238 108L296 92M364 92L422 108", "#8a6a5a", 9),
			hang(icon("basket", 170), 330, 318),
			shape("M286 196Q330 168 374 196Q362 246 330 256Q298 246 286 196z", "#f5a623"),
			shape("M290 210Q330 226 370 210Q358 246 330 256Q302 246 290 210z", "#d9822b"),
		].join("");
	});
	const pillow = picture(
		"pillow",
		120,
		84,
		() =>
			shape("M8 8Q60 18 112 8Q104 42 112 76Q60 66 8 76Q16 42 8 8z", "#8fc3f5") +
			shape("M28 26Q60 32 92 26Q88 42 92 58Q60 52 28 58Q32 42 28 26z", "#dff0ff"),
	);

	return {
		row: {
			configId: 4267,
			levelName: "孵蛋大赛",
			title: "鸡妈妈去买菜了！帮她把八个蛋孵出来",
			time: 180,
			tipType: "E",
		},
		card: { at: [0, -60], width: 748 },
		...itemScene(Level4267, {
			place: farm({ time: "night", only: [], ownSun: true, seed: 5 }),
			things: () => [
				thing("bai_tian", farm({ only: [], ownSun: true, seed: 5 })).faded(0),
				banner("代客孵蛋", 0, 680, "#c8662f"),
				thermometer("wenduji", 10, { post: 280 }).at(332, -110),
				moving("yueliang", icon("full-moon-face", 150), {
					idle2: still({ shows: icon("sun-with-face", 160) }),
					shivers: shake({ length: 2 }),
				}).at(226, 362),
				moving("kongtiao", wind, {
					idle2: still({ shows: warmWind }),
					shivers: shake({ length: 2 }),
				}).at(-222, 318),

				animal(
					"ji_ma_ma",
					hen,
					{ size: 500 },
					{ goes: runOff(), come: comeIn(), shocked: shock(), idle: talk() },
				)
					.at(0, -66)
					.scaled(0.8),
				thing("", unlit(hollow)).at(0, -110),
				BORN.map(([what, shell, sign], i) =>
					animal(
						`nv${i + 1}`,
						unlit(egg(shell, sign, i)),
						{},
						{ idle: shake({ length: 1.4 }), idle2: breathe({ shows: icon(what, 130) }) },
					)
						.at(NESTS[i][0], NESTS[i][1] - 96)
						.scaled(SIZES[i] / 108),
				),
				thing("", unlit(rim)).at(0, -212),
			],
			tray: { columns: 4, cell: 104 },
			speaker: "",
			items: {
				scarf: {
					look: "scarf",
					lands: { look: scarf(), at: [0, 58], size: 84, on: "nv1" },
					onto: "nv1",
					hint: "第一个蛋想围点什么",
					says: [["nv1", "叽叽！妈妈？你怎么是条围巾？"]],
				},
				zazhi: {
					look: "newspaper",
					lands: { at: beside(1, 20, -58), size: 78 },
					onto: "nv2",
					hint: "第二个爱听人读报",
					says: [["nv2", "嘎！今天有雨？太好了！"]],
				},
				pillow: {
					look: pillow,
					lands: { at: beside(2, -34, -81), size: 80 },
					onto: "nv3",
					hint: "第三个不着急，让它睡够",
					says: [["nv3", "我……还……想……睡……"]],
				},
				ice: {
					look: "ice",
					lands: { at: beside(3, -14, -62), size: 66 },
					onto: "nv4",
					hint: "第四个不一样，它怕热",
					says: [["nv4", "凉快！终于有人懂我！"]],
				},
				meat: {
					look: "meat-on-bone",
					lands: { at: beside(4, 48, 18), size: 76 },
					onto: "nv5",
					hint: "第五个饿得在咬壳",
					says: [["nv5", "啊呜！……你们看起来都很香。"]],
				},
				"shuihu>nv6": {
					look: "teapot",
					hint: "第六个听见水壶响就扭",
					says: [["nv6", "水开了！嘶——再吹一首！"]],
				},
				"shuihu>nv7": {
					hint: "第七个要照着亮亮的水壶才肯出来",
					says: [["nv7", "壶上那位是谁？真好看！哦，是我。"]],
				},
				yueliang: { by: "tap", hint: "天太冷，请月亮换个班", says: [["nv1", "天亮了！该起床了！"]] },
				kongtiao: { by: "tap", hint: "吹冷风的那位，点一点", says: [["nv2", "冷风改成暖风了！"]] },
				volcano: {
					look: "volcano",
					lands: { at: beside(7, 40, 18), size: 80 },
					onto: "nv8",
					hint: "第八个最老，要老家的温度",
					says: [["nv8", "吼——！六千万年，睡得真好！"]],
				},
			},
			// Nobody who has just come out is hidden by his words.
			bubbles: ["nv6", "nv7"].map((name, i) => bubble(name, i ? 58 : -98, 10, { over: true })),
			voices: {
				nv1: "baby",
				nv2: "boy",
				nv3: "oldMan",
				nv4: "boy",
				nv5: "monster",
				nv6: "woman",
				nv7: "girl",
				nv8: "monster",
				ji_ma_ma: "woman",
			},
			lines: {
				1: ["ji_ma_ma", "我去买菜。夜里风大，一个蛋都不能凉！"],
				10: ["ji_ma_ma", "我回来啦！……孩子们，谁长得像爸爸？"],
				15: ["nv8", "妈——！！"],
				16: ["nv1", "都出来了……可外面好冷！"],
				11: effect("fire", "4267_warm"),
				14: effect("whistle", "4267_kettle"),
				21: ["nv1", "我最怕冷了……叽。"],
				22: ["nv2", "我只爱听新闻。"],
				23: ["nv3", "别吵……让我……睡……"],
				24: ["nv4", "别给我保暖！我怕热！"],
				25: ["nv5", "这个好吃吗？不好吃不要。"],
				26: ["nv6", "不会唱歌的，我不要。"],
				27: ["nv7", "要亮亮的，照得见我的！"],
				29: ["nv2", "别烫它！拍拍它，请它换暖风！"],
				28: ["nv8", "太凉！我要岩浆！"],
			},
		}),
	};
});
