import type { Picture } from "../../engine";
import { Level4282 } from "../../game/subLevelCode4/Level4282";
import {
	breathe,
	cry,
	dance,
	faint,
	type HeadName,
	type Look,
	laugh,
	type Motion,
	nod,
	point,
	portrait,
	sleep,
} from "../kit/figures";
import { type IconName, icon } from "../kit/icons";
import { courtyard } from "../kit/places";
import { box, line, picture, shape, times } from "../kit/shapes";
import { door, jar } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { improves } from "../scene/spotScene";
import { bubble } from "../scene/stage";
import { type Thing, thing } from "../scene/thing";

const ROOM = { width: 140, height: 158 };
const [LEFT, TOP] = [-280, 462];
const PAPERS = ["#ffe3c9", "#dcebd3", "#d9e8f5", "#f7dbe2", "#f5ebc4"];

/** The house without its front: five rooms on each of three floors, and a step to the yard. */
const house = picture("open house", 740, 710, () =>
	[
		shape("M0 88L70 6H670L740 88z", "#6f8794"),
		times(15, (i) => line(`M${85 + i * 41} 10L${25 + i * 49} 84`, "#566b78", 5)),
		box(0, 82, 740, 16, "#4b5d69", 8),
		box(14, 96, 712, 490, "#9b5a3c"),
		times(15, (i) =>
			box(
				24 + (i % 5) * ROOM.width,
				98 + Math.floor(i / 5) * (ROOM.height + 4),
				ROOM.width - 8,
				ROOM.height - 6,
				PAPERS[(i * 2 + Math.floor(i / 5)) % 5] ?? "#ffffff",
			),
		),
		box(0, 582, 740, 60, "#b8ad9c", 6),
		box(230, 604, 280, 100, "#d3c9b8", 6),
		box(210, 650, 320, 56, "#c4b9a6", 6),
	].join(""),
);

const before = (look: IconName) => icon(look, 100);
/** Somebody small in a room, before and after the maid has been there. */
const dweller = (head: HeadName, look: Look, idle: Motion, idle2: Motion) => (name: string) =>
	person(name, head, look, { idle, idle2 }).scaled(head === "old-woman" ? 0.32 : 0.42);
/** A thing that she puts right. */
const matter = (from: Picture | IconName, to: Picture | IconName) => (name: string) =>
	improves(name, typeof from === "string" ? before(from) : from, typeof to === "string" ? before(to) : to);

/** What there is to do in the rooms, from the upper left, and in the yard. */
const JOBS: readonly (readonly [name: string, look: (name: string) => Thing, says: string, hint: string])[] =
	[
		["qiangdong", matter("hole", "framed-picture"), "墙洞挂幅画，风也有文化了。", "墙上漏风"],
		["pingfeng", matter("spider-web", "wind-chime"), "蜘蛛网换风铃，蜘蛛改行了。", "角落里结了网"],
		[
			"huangshang",
			dweller("old-woman", { clothes: "robe", top: "purple" }, sleep(), laugh()),
			"老太太醒醒！开饭了！……这招最灵。",
			"老太太又睡着了",
		],
		["chuang", matter("empty-nest", "bed"), "床铺好了，我能躺一分钟吗？", "床像个鸟窝"],
		[
			"men",
			matter(door({ width: 96, height: 146, open: true }), door({ width: 96, height: 146 })),
			"门关好，小偷请排队。",
			"门没关，可是门口有落叶",
		],
		["xiangzi", matter("package", "wrapped-gift"), "箱子整理好了，里面还是箱子。", "箱子乱七八糟"],
		["zaotai", matter("wood", "pot-of-food"), "饭煮上了！谁点的糖醋排骨？", "到饭点了"],
		["hua", matter("wilted-flower", "hibiscus"), "花渴了，我也渴了。", "花没精神"],
		["xiyipeng", matter("socks", "t-shirt"), "袜子洗成了衣服，神奇吧？", "一堆脏衣服"],
		[
			"yinger",
			dweller("baby", { clothes: "tshirt", top: "mint", build: "tiny" }, cry(), laugh()),
			"宝宝不哭，姐姐也想哭。",
			"有人在哇哇哭",
		],
		[
			"haizi",
			dweller(
				"boy",
				{ clothes: "tshirt", top: "blue", build: "small" },
				dance(),
				nod({ thing: icon("open-book", 130) }),
			),
			"少爷去念书！……书拿反了。",
			"少爷在屋里乱蹦",
		],
		[
			"jing",
			matter(jar({ width: 100, height: 110, water: false }), jar({ width: 100, height: 110 })),
			"水打满了，胳膊长了一寸。",
			"水缸空了",
		],
		["ji", matter("egg", "chicken"), "鸡喂好了，它说今天不下蛋。", "鸡饿了"],
		["chaihuo", matter("axe", "fire"), "柴劈好了，斧头也累了。", "没柴烧了"],
		["caodui", matter("sheaf-of-rice", "ewe"), "稻草堆里有只羊？喂了。", "草堆在动"],
		["saodi", matter("fallen-leaf", "sparkles"), "地扫了三遍，风吹了四遍。", "院子里满地落叶"],
		["gunzi", matter("broom", "flute"), "棍子归位！下班前吹一曲。", "棍子被人踩在脚下，点点他"],
	];

/** Where the work in the yard is; all else waits in the rooms. */
const YARD: Readonly<Record<string, readonly [x: number, y: number]>> = {
	saodi: [120, -270],
	gunzi: [-205, -455],
};

/** What hangs on the wall of its room, and how high. */
const HANGS: Readonly<Record<string, number>> = { qiangdong: 36, pingfeng: 40 };

/** The floor of a room: people stand on it, things lie there. */
const floorOf = (i: number) =>
	[LEFT + (i % 5) * ROOM.width, TOP - Math.floor(i / 5) * (ROOM.height + 4) - ROOM.height + 8] as const;

export default level(Level4282, () => ({
	row: {
		configId: 4282,
		levelName: "一个人的大院",
		title: "丫鬟只有一个，活儿有十七样！拖着她去干",
		time: 180,
		tipType: "E",
		lists: ["变身改造"],
	},
	card: { at: [60, 290], width: 560 },
	...itemScene(Level4282, {
		place: courtyard({ only: [] }),
		things: () => [
			thing("", house).at(0, 205),
			JOBS.map(([name, look], i) => {
				const [x, y] = YARD[name] ?? floorOf(i);
				return look(name).at(x, y + (HANGS[name] ?? 0));
			}),
			person("lao_ye", "old-man", { clothes: "robe", top: "gold" }, { idle: point() })
				.at(-250, -450)
				.scaled(0.7),
			person(
				"lei",
				"girl",
				{ clothes: "apron", top: "teal", build: "small", face: "tired" },
				{ idle: breathe({ face: "tired" }), faints: faint() },
			)
				.at(0, -465)
				.scaled(0.85)
				.hidden(),
		],
		tray: { columns: 1, cell: 150, alone: true },
		speaker: "ya_huan",
		bubbles: [bubble("ya_huan", 0, -215)],
		items: {
			...Object.fromEntries(
				JOBS.map(([name, , says, hint]) => [
					`nv>${name}`,
					{ hint, says, ...(name === "huangshang" ? { look: portrait("girl", 120) } : {}) },
				]),
			),
			lao_ye: { by: "tap" },
		},
		voices: { ya_huan: "girl", lao_ye: "oldMan" },
		lines: {
			1: ["lao_ye", "客人晚上到！家里的活，都交给你了！"],
			19: ["ya_huan", "十七样，全做完了！"],
			23: ["ya_huan", "院子里的落叶卡着门呢，先扫地！"],
			24: ["ya_huan", "老爷，您踩着棍子呢！让一让？"],
			25: ["lao_ye", "哦？我说脚底怎么硌得慌。"],
			22: ["lao_ye", "辛苦了！……哎呀，咱家在隔壁！"],
		},
	}),
}));
