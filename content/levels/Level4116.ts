import { Level4116 } from "../../game/subLevelCode4/Level4116";
import type { HeadName, Look } from "../kit/figures";
import {
	breathe,
	eat,
	hug,
	keeping,
	laugh,
	type Motions,
	posing,
	rage,
	shock,
	still,
	think,
	walk,
	watching,
	work,
} from "../kit/figures";
import { fading, glow } from "../kit/gradients";
import { icon } from "../kit/icons";
import { bedroom } from "../kit/places";
import { box, disc, hang, line, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { bed, board, curtain, door, longArm } from "../kit/things";
import { level } from "../level";
import { grabber } from "../scene/grabber";
import { itemScene } from "../scene/itemScene";
import { paperMotto } from "../scene/motto";
import { moving, person } from "../scene/people";
import { area, thing } from "../scene/thing";

export default level(Level4116, () => {
	/** Who wants him to get up, the first one in front: the last one has been waiting since dawn. */
	const CALLERS: readonly (readonly [HeadName, Look])[] = [
		["woman", { clothes: "apron", top: "orange", holds: icon("broom", 130) }],
		["old-woman", { clothes: "robe", top: "purple", holds: icon("steaming-bowl", 100) }],
		["woman-curly-hair", { clothes: "shirt", top: "teal", holds: icon("open-book", 100) }],
		["woman-blonde-hair", { clothes: "suit", top: "black", holds: icon("briefcase", 100) }],
		["woman-red-hair", { clothes: "sporty", top: "red", holds: icon("megaphone", 110) }],
		["woman-white-hair", { clothes: "frock", top: "sky", holds: icon("trumpet", 110) }],
		["woman-police-officer", { clothes: "uniform", top: "navy", holds: icon("memo", 90) }],
		["woman-with-veil", { clothes: "gown", top: "white", holds: icon("bouquet", 110) }],
	];
	const LINE = CALLERS.map((_, i) => `nv${i + 1}`);
	/** Where the first one stands, and the next from him: farther back, and smaller, so that all faces are seen. */
	const FIRST = { x: -48, y: -352, scale: 1.1 };
	const STEP = { x: 104, y: 14, scale: -0.045 };
	/** Behind the first one they keep upright, so that he hides no face. */
	const upright = keeping(rage(), { lean: -5, head: -2 });

	const blanket = (cat: boolean) =>
		picture(
			`warm blanket ${cat}`,
			330,
			150,
			() =>
				// He lies on his side, so his hip is higher than his feet.
				shape(
					"M6 150V84Q10 52 60 50Q82 50 92 18Q98 2 130 2H172Q196 2 212 24Q232 50 270 50Q322 52 324 90V150z",
					"#f28b74",
				) +
				line("M90 74V140M165 70V140M240 74V140", "#e2705a", 9) +
				(cat ? hang(icon("cat", 120), 200, 50) : ""),
		);
	/** It hangs out, and tells who lies beneath the quilt. */
	const tail = picture(
		"tail",
		70,
		100,
		() =>
			line("M16 6Q8 58 32 78Q52 88 54 62", "#f3a533", 17) +
			line("M7 34L23 36M14 62L30 54M34 86L38 70", "#d07f1c", 6),
	);
	/** Something lies beneath it, and has ears. */
	const quilt = picture("quilt", 350, 190, () => {
		const hem = "q-21 20 -42.75 0".repeat(8);
		const patches = [
			["M8 96Q50 82 94 88L92 132H6z", "#ffe08a"],
			["M92 132H176V174H92z", "#ffe08a"],
			["M176 86H262L260 132H176z", "#ffe08a"],
			["M260 132H342V174H260z", "#ffe08a"],
			["M94 88Q140 92 176 86V132H92z", "#a9dc93"],
			["M6 132H92V174H6z", "#7cc06a"],
			["M176 132H260V174H176z", "#7cc06a"],
		] as const;
		const form = `M4 176V104Q8 78 52 76Q104 74 130 78Q146 74 152 54L160 20Q165 10 174 18L200 44Q214 40 228 44L252 18Q261 10 266 20L274 56Q280 74 302 78Q344 80 346 106V176${hem}z`;
		return (
			shape(form, "#8fce7a") +
			patches.map(([form, color]) => shape(form, color)).join("") +
			// His legs are under it.
			fading(
				[
					[0.3, "#fffbe0", 0.2],
					[0.55, "#fffbe0", 0],
					[0.6, "#14503a", 0],
					[1, "#14503a", 0.42],
				],
				(fill) => shape(form, fill),
			) +
			glow(70, 122, 44, 42, "#ffffff", 0.5) +
			glow(130, 140, 22, 44, "#14503a", 0.3) +
			glow(306, 122, 34, 42, "#ffffff", 0.45) +
			// What lies there breathes: the cloth is pulled towards it.
			line("M160 84Q176 62 168 36M266 84Q250 62 256 36M196 70Q213 62 232 70", "#6fb35c", 5) +
			`<path d="M6 132H344M92 84V178M176 92V178M260 92V178" fill="none" stroke="#fffaf0" stroke-width="4" stroke-dasharray="9 8" stroke-linecap="round"/>` +
			[50, 134, 218, 302].map((x, i) => hang(icon("red-heart", 26), x, i % 2 ? 154 : 110)).join("")
		);
	});
	const pillow = picture(
		"pillow",
		330,
		210,
		() =>
			shape("M20 24Q165 -14 310 24Q334 105 310 188Q165 222 20 188Q-6 105 20 24z", "#fffaf0") +
			shape("M30 176Q165 206 300 176Q306 190 296 192Q165 220 34 192Q24 190 30 176z", "#e3d6c6"),
	);
	const notice = picture(
		{ name: "notice", tells: true },
		92,
		92,
		() =>
			box(4, 18, 84, 66, "#fffaf0", 6) +
			line("M20 18Q46 -14 72 18", "#8a5a35", 4) +
			hang(icon("zzz", 52), 46, 52),
	);

	/** What the supermarket puts into everybody's letter box. */
	const leaflet = picture(
		"leaflet",
		100,
		120,
		() =>
			box(4, 4, 92, 112, "#fff6d8", 6) +
			box(4, 4, 92, 44, "#f0464d", 6) +
			// Half the price: -50 %.
			line(
				"M11 27h9M43 14H30L29 24Q43 20 43 30T28 37M56 14Q64 14 64 26T56 38Q49 38 49 26T56 14M90 14L74 38",
				"#ffffff",
				5,
			) +
			disc(75, 18, 4.5, "#ffffff") +
			disc(89, 34, 4.5, "#ffffff") +
			hang(icon("egg", 46), 34, 82) +
			hang(icon("egg", 46), 66, 84),
	);

	/** Ten degrees below zero. */
	const snowyWindow = picture(
		{ name: "snowy window", window: "dim" },
		250,
		290,
		() =>
			box(8, 8, 234, 264, "#a9c4da", 14) +
			shape("M8 190Q70 150 130 184T242 170V262H8z", "#f4f9fd") +
			// Somebody has hung out her quilt.
			line("M14 84Q125 98 236 84", "#8a6a4a", 4) +
			box(138, 88, 74, 82, "#e8618c", 5) +
			line("M138 116H212M138 143H212M163 90V168M188 90V168", "#ffd0de", 5) +
			line("M138 90H212", "#ffffff", 9) +
			times(16, (i) => disc(26 + ((i * 83) % 200), 26 + ((i * 47) % 210), 5 + (i % 3), "#ffffff")) +
			shape("M14 14H90Q50 30 40 60Q30 84 14 96zM236 264H170Q206 250 214 224Q222 204 236 196z", "#e6f3fb") +
			box(120, 12, 10, 250, "#ffffff") +
			`<rect x="8" y="8" width="234" height="264" rx="14" fill="none" stroke="#ffffff" stroke-width="16"/>` +
			box(0, 264, 250, 18, "#ffffff", 8),
	);

	return {
		row: {
			configId: 4116,
			levelName: "被窝保卫战",
			title: "零下十度！\n送走8个叫他起床的人",
			time: 120,
			tipType: "E",
		},
		card: { at: [-225, 20], width: 740 },
		...itemScene(Level4116, {
			place: bedroom({ width: 1650, without: ["window", "curtain", "bed", "table", "carpet"] }),
			opensAt: [-280, 0],
			things: (acts) => {
				const reactions: Motions = { ...acts(""), walk };
				return [
					paperMotto("早起有饺子", -206),
					thing("window", snowyWindow).at(-285, 330),
					thing("curtain", curtain({ width: 380, height: 370, color: "#ff9f92", open: true })).at(-285, 310),
					thing("way out", door({ width: 190, height: 340 })).at(150, 30),
					thing("", board({ width: 230, hooks: 2 })).at(18, 396),
					thing("frame", bed({ width: 600, height: 330, blanket: "#f28b74" })).at(-370, -185),
					thing("", pillow).at(-500, -110).turned(6),
					person(
						"man",
						"man",
						{ clothes: "shirt", top: "sky", pose: "lies", legs: false, shadow: false },
						{
							idle: breathe({ face: "sly" }),
							remembers: breathe({ face: "shocked" }),
						},
					)
						.at(-356, -236)
						.scaled(1.08),
					moving("chuang", blanket(false), {
						idle2: still({ shows: blanket(true) }),
						idle3: still({ shows: blanket(false) }),
					})
						.at(-244, -272)
						.scaled(1.2, 1.45),
					thing("tail", tail).at(-349, -306).scaled(1.2),
					thing("quilt", quilt).at(-266, -158).scaled(1.3),
					person(
						"xn",
						"girl",
						{ build: "small", top: "yellow", holds: icon("page-facing-up", 100) },
						{
							idle: watching("left", think()),
							"4116_7": work({ thing: icon("scissors", 80) }),
							proud: breathe({ face: "happy" }),
						},
						{ done: { holds: undefined } },
					)
						.at(-722, -370)
						.scaled(0.88),
					CALLERS.map(([head, look], i) =>
						person(
							`nv${i + 1}`,
							head,
							{ ...look, holdsIn: "left" },
							{ ...reactions, idle: i ? upright : rage },
						)
							.at(FIRST.x + i * STEP.x + (i && 100), FIRST.y + i * STEP.y)
							.scaled(FIRST.scale + i * STEP.scale),
					).reverse(),
					person(
						"bride",
						"woman-with-veil",
						{ clothes: "gown", top: "white", holds: icon("bouquet", 110), holdsIn: "left" },
						{ idle: rage() },
					)
						.at(-82, -345)
						.scaled(1)
						.hidden(),
					// Whoever is the first speaks from here.
					area("nv", FIRST.x, 90, 20, 20),
					grabber(longArm("#f8c8a4", "smooth", "#5087ff")),
				];
			},
			tray: { columns: 7, cell: 96 },
			onto: LINE,
			speaker: "nv",
			items: {
				thermometer: {
					look: "thermometer",
					onto: [...LINE, "man"],
					// Before her own chest: the next one stands near.
					plays: posing({ handL: [60, 96], handR: [24, 84], lean: 4 }, { face: "shocked", talks: true }),
					hint: "体温计给床边排第一的人，说发烧了",
					says: [
						["nv", "三十九度？！快躺好，别起了！"],
						["nv", "那我先走了，你盖好被子。"],
					],
				},
				umbrella: {
					look: "closed-umbrella",
					at: [75, 335],
					held: "umbrella",
					plays: shock,
					hint: "架子上的雨伞，给床边排第一的人",
					says: [
						["nv", "下雪了？我的被子还晒着呢！"],
						["nv", "伞我先借走，你接着睡！"],
					],
				},
				calendar: {
					look: "tear-off-calendar",
					at: [-45, 335],
					plays: think,
					hint: "架子上的日历，给床边排第一的人",
					says: [
						["nv", "今天……是星期天？"],
						["nv", "怎么不早说！我也回去睡。"],
					],
				},
				cockroach: {
					look: "cockroach",
					plays: shock,
					hint: "蟑螂给床边排第一的人，谁都怕",
					says: [
						["nv", "蟑螂！啊啊啊！"],
						["nv", "你俩……好好睡！"],
					],
				},
				homework: {
					look: "memo",
					plays: think,
					hint: "作业本给床边排第一的人，请她讲题",
					says: [
						["nv", "教你做题？让我看看……"],
						["nv", "哎呀，我家锅还开着火呢！"],
					],
				},
				sign: {
					look: notice,
					plays: think,
					hint: "剪刀给左边的小妹妹，她剪好的牌子给床边排第一的人",
					says: [["nv", "“正在冬眠，春天再来。”……行吧。"]],
				},
				cat: {
					look: "cat",
					plays: hug,
					hint: "花被子往上掀开，里面的猫给床边排第一的人",
					says: [
						["nv", "猫趴在你身上？嘘——那可不能动！"],
						["nv", "（小声）我踮着脚走。"],
					],
				},
				eggs: {
					look: leaflet,
					plays: laugh,
					hint: "鸡蛋半价的传单，给床边排第一的人",
					says: [
						["nv", "鸡蛋半价？！"],
						["nv", "让开让开！去晚就没了！"],
					],
				},
				buns: {
					look: "dumpling",
					plays: eat,
					says: [
						["nv", "刚出锅的饺子！"],
						["nv", "别睡了，起来趁热吃！"],
					],
				},
				scissors: {
					look: "scissors",
					plays: work,
					says: [
						["nv", "剪刀？正好！"],
						["nv", "给被子剪个洞，看你还热不热！"],
					],
				},
				"scissors>xn": {},
				quilt: { by: "up" },
				tail: { by: "tap" },
				caller: { by: "tap", onto: LINE },
				xn: { by: "tap", says: [["xn", "我在给哥哥做牌子，还没做好呢！"]] },
			},
			voices: { nv: "woman", man: "man", xn: "girl" },
			lines: {
				34: ["man", "剪刀？！她要剪我的被子！"],
				33: ["man", "饺子？！她一闻，准喊我起来！"],
				1: ["man", "谁叫我也不起！拿剪刀剪被子，也不起！"],
				26: ["man", "咦，谁煮的饺子？香得我都睁眼了！"],
				18: ["man", "终于清静了……咦？最后那个，穿着婚纱？"],
				22: ["man", "今天……是我结婚！！"],
				23: ["man", "别给我，给她们看！我还要睡呢！"],
				24: ["man", "嘘！我睡着了，听不见！"],
				28: ["man", "剪刀藏好！落到她们手里，被子就完了！"],
				29: ["man", "别让她们闻见！一开饭，我就得起！"],
				32: ["nv", "我来叫他起床！给我个走的理由？"],
				35: ["man", "外头零下十度，谁起谁傻！"],
				31: ["man", "咦？被窝里毛茸茸的……谁啊？"],
				21: effect("whoosh", "4116_21"),
			},
		}),
	};
});
