import type { Picture } from "../../engine";
import { Level4291 } from "../../game/subLevelCode4/Level4291";
import { breathe, cheer, dance, nod, posing, shake, shock, still } from "../kit/figures";
import { icon } from "../kit/icons";
import { bulb, onCord } from "../kit/onCord";
import { room } from "../kit/places";
import { box, dark, disc, faint, hang, line, picture, resized, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { door, nailFile, painting, windowFrame } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { moving, person, stages } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { thing } from "../scene/thing";
import { worker } from "../scene/worker";

const STRANDS = 10;
/** Their arms are inside the rope. */
const TIED = { handL: [84, 6], handR: [84, 6] } as const;
/** Where it is darker: from where, how far, and how much lower than its ends. */
const SHADED = [
	[56, 16, 9],
	[56, 34, 12],
	[344, 34, 12],
	[362, 16, 9],
	[182, 36, 15],
] as const;
/** The rope that is wound round both of them, with so many strands gone. The last ones hold the knot. */
const rope = (gone: number) =>
	picture(`rope ${gone}`, 400, 190, () => {
		const left = STRANDS - gone;
		return (
			times(left, (i) => {
				const y = 14 + i * 12.5;
				// Wound by hand: no two lie alike, and each comes from behind one arm and goes behind the other.
				const slant = i % 2 ? 7 : -5;
				const [from, to] = i % 2 ? [58, 372] : [62, 376];
				const way = `M${from + 12} ${y + slant - 12}Q${from - 8} ${y + slant} ${from + 14} ${y + slant + 9}Q${from + 30} ${y + 21} 126 ${y + 20}T200 ${y + 12}T290 ${y + 20}Q340 ${y + 20} ${to - 14} ${y - slant + 9}Q${to + 8} ${y - slant} ${to - 12} ${y - slant - 12}`;
				const twist = times(11, (j) => `M${88 + j * 24} ${y + 21 - (Math.abs(j - 4.5) < 2 ? 5 : 0)}l9 -7`);
				return (
					line(way, "#94683a", 13) +
					line(way, ["#e6c083", "#cf9d5c", "#dcb070"][i % 3], 8.5) +
					line(twist, "#a9773f", 2) +
					// It goes on behind their backs, and sinks in between them.
					SHADED.map(([x, wide, low]) => faint(0.2, line(`M${x} ${y + low}h${wide}`, "#3a1f10", 13))).join("")
				);
			}) +
			(left
				? line("M206 92Q250 130 238 176M194 92Q160 136 172 184", "#94683a", 15) +
					line("M206 92Q250 130 238 176M194 92Q160 136 172 184", "#e6c083", 10) +
					disc(200, 86, 25, "#94683a") +
					disc(200, 86, 21, "#e6c083") +
					line("M186 76Q200 90 216 78M184 90Q200 104 216 92", "#a9773f", 4)
				: "")
		);
	});
/** It hangs round her neck. */
const lens = picture(
	"lens on a ribbon",
	130,
	150,
	() =>
		line("M14 0Q30 44 64 62Q98 44 116 0", "#3f7fd0", 6) +
		disc(64, 64, 7, "#ffcf4a") +
		hang(icon("magnifying-glass-tilted-left", 74), 62, 98),
);

const shard = picture(
	"shard",
	80,
	80,
	() => shape("M8 70L34 6L72 46L50 74z", "#c8744a") + shape("M34 6L72 46L46 40z", "#e59b6e"),
);
const jar = icon("amphora", 140);
// They lie where the jar stood.
const shards = picture("shards", 140, 140, () =>
	times(5, (i) => shape(`M${8 + i * 26} 134l10 -${26 + (i % 3) * 10}l17 ${24 + (i % 2) * 9}z`, "#c8744a")),
);

const hole = picture("mouse hole", 100, 90, () => shape("M4 90V50Q4 4 50 4T96 50V90z", "#3a2a2a"));

const chest = picture(
	"chest",
	220,
	200,
	() => box(0, 0, 220, 200, "#b5713f", 10) + box(0, 0, 220, 18, "#d08c55", 8),
);
const shut = picture(
	"shut drawer",
	196,
	78,
	() => box(0, 0, 196, 78, "#d9955c", 6) + disc(98, 40, 10, "#7a4a2c"),
);
const pulled = picture(
	"pulled drawer",
	196,
	78,
	() =>
		box(0, 0, 196, 50, dark("#b5713f", 0.6), 6) +
		box(0, 44, 196, 34, "#e0a169", 6) +
		disc(98, 62, 8, "#7a4a2c"),
);

const looks: Readonly<Record<string, Picture>> = {
	niao: icon("bird", 92),
	laoshu: icon("rat", 92),
	jing: icon("magnifying-glass-tilted-left", 92),
	dao: icon("kitchen-knife", 92),
	zhijia: nailFile(),
	jiandao: icon("scissors", 92),
	huo: icon("candle", 92),
	suipian: shard,
	ya: icon("tooth", 92),
};

/** Where the things work at the rope, one after the other. */
const PLACES = Array.from({ length: STRANDS }, (_, i) =>
	thing(`pos${i + 1}`).at(-150 + ((i * 3) % STRANDS) * 34, -172 + (i % 3) * 22),
);

/** Rice in a leaf, and well tied up. */
const ZONGZI = picture(
	"zongzi",
	150,
	140,
	() =>
		shape("M75 6Q86 6 142 112Q148 130 130 132H20Q2 130 8 112Q64 6 75 6z", "#8fa04a") +
		shape("M75 6Q86 6 142 112Q148 130 130 132H84z", "#75863a") +
		line("M34 66Q74 88 116 66M18 98Q74 122 132 98M75 10V130", "#d9483b", 8),
);

const gate = { width: 190, height: 350 };

export default level(Level4291, () => ({
	row: {
		configId: 4291,
		levelName: "松绑",
		title: "“绑匪”去吃饭了！用10样东西磨断绳子",
		time: 120,
		tipType: "E",
		lists: ["绝处逢生"],
	},
	...itemScene(Level4291, {
		place: room({ wall: "#b9c7a8", floor: "#e3c39a", time: "dusk" }),
		things: (acts) => [
			thing("window", windowFrame({ width: 200, height: 210, time: "dusk" })).at(-255, 330),
			moving("men", door(gate), { "4291_12": still({ shows: door({ ...gate, open: true }) }) }).at(262, -100),
			thing("lamp", onCord(bulb)).at(-70, 520),
			thing("", painting({ motif: "free", ground: "#5f9c8e", width: 150, height: 150 })).at(60, 360),
			thing("dong", hole).at(-318, -75),
			person(
				"nan",
				"man",
				{ clothes: "shirt", top: "blue" },
				{
					...acts("nan"),
					idle: posing(
						{ ...TIED, lean: -3, head: -4 },
						{ face: "tired", watches: "down left", carries: true },
					),
					"4291_12": dance,
					stares: shock(),
					sniffs: breathe({ face: "tearful" }),
				},
			).at(70, -262),
			person(
				"nv",
				"woman",
				{ clothes: "tshirt", top: "pink" },
				{
					idle: posing({ ...TIED, handL: [124, 44], lean: 3, head: 4 }, { face: "crying", carries: true }),
					hopes: posing({ ...TIED, handL: [124, 44] }, { face: "friendly", carries: true }),
					"4291_12": cheer,
					stares: shock(),
				},
				{ tang: { holds: icon("candy", 84), holdsIn: "left" }, jing: { wears: lens } },
			).at(-80, -262),
			stages("shenzi", STRANDS, rope).at(-4, -268),
			PLACES,
			person(
				"bang",
				"ninja",
				{ clothes: "tshirt", top: "black", holds: resized(ZONGZI, 1.25), holdsIn: "left" },
				{ idle: breathe({ face: "friendly" }) },
			)
				.at(258, -246)
				.hidden(),
			moving("difeng", jar, { "4291_10": shake({ shows: jar }), idle2: still({ shows: shards }) }).at(
				-300,
				-400,
			),
			thing("chest", chest).at(255, -330),
			twoLooks("top", shut, pulled).at(255, -286),
			twoLooks("bottom", shut, pulled).at(255, -374),
			worker("work", new Level4291().config, looks),
		],
		onto: "shenzi",
		speaker: "nv",
		tray: { y: -485 },
		items: {
			niao: {
				look: looks.niao,
				at: [-212, 282],
				hint: "窗外的小鸟，嘴很尖",
				says: "啄绳子，别啄我！……谢谢。",
			},
			laoshu: {
				look: looks.laoshu,
				at: [-318, -70],
				hint: "给老鼠洞一颗糖，请它出来干活",
				says: "一颗糖，咬一根。它说很公道。",
			},
			hua: {
				look: "tulip",
				onto: "nan",
				plays: nod({ face: "straining" }),
				lands: { at: [172, 62], size: 100, turned: -14, on: "nan" },
				hint: "他一闻花粉，就打大喷嚏",
				says: [["nan", "阿……阿嚏！！崩断了一根！"]],
			},
			jing: {
				look: looks.jing,
				at: [-95, -110],
				hint: "她胸前挂着的，能把太阳变成一点",
				says: "太阳公公，往左一点点……糊了！",
			},
			dao: { look: looks.dao, hint: "切菜的那把，小心拿", says: "慢点切！这件衣服还能退。" },
			zhijia: { look: looks.zhijia, hint: "磨指甲的，也能磨绳子", says: "锉完绳子，顺便做个美甲。" },
			jiandao: {
				look: looks.jiandao,
				at: [255, -276],
				hint: "拉开上面的抽屉",
				says: "咔嚓！早说有剪刀啊！",
			},
			huo: { look: looks.huo, at: [255, -364], hint: "拉开下面的抽屉", says: "小心火烛，也小心我！" },
			suipian: {
				look: looks.suipian,
				at: [-300, -360],
				hint: "用锤子敲碎罐子，碎片很快",
				says: "碎碎平安，绳子也碎。",
			},
			ya: { look: looks.ya, at: [60, 360], hint: "墙上挂着一颗大牙", says: "这牙口，比绑匪的好！" },
			tang: { look: "candy", at: [-216, -105], onto: "dong" },
			top: { by: "tap" },
			bottom: { by: "tap" },
			chuizi: { look: "hammer", onto: "difeng" },
		},
		voices: { nv: "woman", nan: "man", bang: "man" },
		lines: {
			1: ["nv", "谁把我们捆成粽子了？"],
			2: ["nan", "是你报名的“双人密室”。"],
			3: ["nv", "那……谁报名解绳子？"],
			14: ["nan", "自由啦！走，去吃粽子！"],
			20: ["bang", "别走呀！我带粽子回来了！"],
			15: ["nv", "……这根绳子，谁来解？"],
			19: ["nv", "小鸟挡着太阳呢！先请它过来。"],
			21: ["nan", "别冲我来！那边有个罐子！"],
			22: ["nv", "我没胃口。洞里那位有。"],
			16: effect("eat", "4291_gnaw"),
			18: effect("glass", "4291_smash"),
		},
	}),
}));
