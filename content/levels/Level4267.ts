import { Level4267 } from "../../game/subLevelCode4/Level4267";
import { comeIn, jump, runOff, shake, shock, still, talk } from "../kit/figures";
import { type IconName, icon } from "../kit/icons";
import { farm } from "../kit/places";
import { at, dark, disc, hang, line, markup, oval, picture, recolored, shape } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { cloud, haystack } from "../kit/things";
import { scarf } from "../kit/things/scarf";
import { toned } from "../kit/toned";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { animal, moving, thermometer } from "../scene/people";
import { thing } from "../scene/thing";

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
/** Where their nests lie on the hay: those in the middle higher, as it is. */
const NESTS: readonly (readonly [x: number, y: number])[] = [
	[-276, 0],
	[-112, 30],
	[72, 34],
	[222, -2],
	[-264, -202],
	[-92, -186],
	[62, -196],
	[246, -214],
];
/** So far from the middle of a nest. */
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
	) + [44, 76].map((x) => disc(x, 50, 13, "#ffffff") + disc(x + (i % 2 ? 3 : -3), 46, 7, "#2b211c")).join("");

/** A nest of straw: its hollow lies behind the egg, its rim before it. */
const hollow = picture("hollow of a nest", 180, 60, () => oval(90, 30, 84, 26, "#a8742f"));
const rim = picture(
	"rim of a nest",
	190,
	76,
	() =>
		shape("M2 8Q95 44 188 8Q186 56 140 70Q95 80 50 70Q4 56 2 8z", "#d99a3e") +
		line("M12 22Q95 58 178 22M22 40Q95 72 168 40", "#f3c368", 7) +
		line("M20 14L4 0M54 24L40 8M136 24L152 6M172 14L187 2M70 62L58 74M128 60L140 73", "#f3c368", 5) +
		line("M40 34L64 56M88 40L74 64M112 40L128 62M146 34L136 54", "#b87a2c", 5),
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

/** She is off to the market, with her basket on her wing. */
const hen = picture("hen", 320, 330, () =>
	[
		line("M142 282V318H116M196 282V318H172", "#e8893a", 11),
		shape("M232 176Q236 96 300 70Q318 112 312 146Q318 190 276 226z", "#dfe3f0"),
		shape("M226 186Q240 122 288 104Q300 146 292 176Q284 210 252 226z", "#fffdf8"),
		shape(
			"M58 108Q36 214 78 260Q122 302 196 292Q272 280 288 196Q240 214 204 176Q178 146 166 100z",
			"#fffdf8",
		),
		shape("M78 260Q122 302 196 292Q272 280 288 196Q262 258 196 266Q126 274 78 260z", "#dfe3f0"),
		// She bends over her eggs.
		shape("M84 20Q78 -6 100 2Q110 -10 124 4Q142 -2 140 18Q156 24 146 42L96 46z", "#e8443f"),
		shape("M52 92Q48 30 104 26Q164 26 168 92Q170 140 110 142Q58 140 52 92z", "#fffdf8"),
		shape("M62 92Q46 98 38 134Q66 138 86 116z", "#f5a623"),
		shape("M60 112Q48 122 38 134Q66 138 80 122z", "#d9822b"),
		shape("M78 122Q68 150 84 158Q102 154 96 124z", "#e8443f"),
		disc(84, 82, 16, "#ffffff") + disc(126, 84, 18, "#ffffff"),
		disc(80, 90, 9, "#2b211c") + disc(120, 93, 10, "#2b211c"),
		disc(77, 87, 3, "#ffffff") + disc(117, 90, 3, "#ffffff"),
		line("M66 66L90 54M112 54L142 66", "#8a6a5a", 6),
		at(18, 182, markup(icon("basket", 116))),
		// Her wing goes through its handle.
		shape(
			"M60 196Q66 178 96 184Q150 160 204 172Q250 186 266 224Q236 258 190 250Q130 244 92 214Q62 214 60 196z",
			"#eef0f8",
		),
		line("M160 212Q186 230 216 216M178 236Q202 246 226 234", "#cdd4e6", 6),
	].join(""),
);
const pillow = picture(
	"pillow",
	120,
	84,
	() =>
		shape("M8 8Q60 18 112 8Q104 42 112 76Q60 66 8 76Q16 42 8 8z", "#8fc3f5") +
		shape("M28 26Q60 32 92 26Q88 42 92 58Q60 52 28 58Q32 42 28 26z", "#dff0ff"),
);

export default level(Level4267, () => ({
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
			thermometer("wenduji", 10, { post: 280 }).at(332, -110),
			moving("yueliang", icon("full-moon-face", 150), {
				idle2: still({ shows: icon("sun-with-face", 160) }),
				shivers: shake({ length: 2 }),
			}).at(226, 362),
			moving("kongtiao", wind, {
				idle2: still({ shows: warmWind }),
				shivers: shake({ length: 2 }),
			}).at(-222, 318),
			thing("", haystack({ width: 960, height: 400 })).at(0, -20),
			animal(
				"ji_ma_ma",
				hen,
				{ size: 316 },
				{ goes: runOff(), come: comeIn(), shocked: shock(), idle: talk() },
			)
				.at(4, 112)
				.scaled(0.9),
			BORN.flatMap(([what, shell, sign], i) => [
				thing("", hollow).at(NESTS[i][0], NESTS[i][1] + 8),
				animal(
					`nv${i + 1}`,
					egg(shell, sign, i),
					{},
					{ idle: shake({ length: 1.4 }), idle2: jump({ shows: icon(what, 130) }) },
				)
					.at(NESTS[i][0], NESTS[i][1] - 20)
					.scaled(SIZES[i] / 140),
				thing("", rim)
					.at(NESTS[i][0], NESTS[i][1] - 14)
					.scaled(SIZES[i] / 158)
					.turned([4, -3, 2, -5, 3, -2, 4, -3][i]),
			]),
		],
		tray: { columns: 4, cell: 104 },
		speaker: "",
		items: {
			scarf: {
				look: "scarf",
				lands: { look: scarf(), at: beside(0, 0, 48), size: 84, on: "nv1" },
				onto: "nv1",
				hint: "第一个蛋想围点什么",
				says: [["nv1", "叽叽！妈妈？你怎么是条围巾？"]],
			},
			zazhi: {
				look: "newspaper",
				lands: { at: beside(1, 46, 16), size: 76 },
				onto: "nv2",
				hint: "第二个爱听人读报",
				says: [["nv2", "嘎！今天有雨？太好了！"]],
			},
			pillow: {
				look: pillow,
				lands: { at: beside(2, 56, 14), size: 84 },
				onto: "nv3",
				hint: "第三个不着急，让它睡够",
				says: [["nv3", "我……还……想……睡……"]],
			},
			ice: {
				look: "ice",
				lands: { at: beside(3, 42, 6), size: 70 },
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
			28: ["nv8", "太凉！我要岩浆！"],
		},
	}),
}));
