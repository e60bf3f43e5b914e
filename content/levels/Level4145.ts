import { Level4145 } from "../../game/subLevelCode4/Level4145";
import { breathe, cheer, hop, shiver } from "../kit/figures";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { kitchen, meadow } from "../kit/places";
import { at, disc, hang, line, picture, shape } from "../kit/shapes";
import { pot } from "../kit/things";
import { level } from "../level";
import { type DoorPairs, doorStage } from "../scene/doorScene";
import { animal } from "../scene/people";
import { thing } from "../scene/thing";

const KITCHEN: DoorPairs = [
	["seedling", "kitchen-knife", "泥土！我的老被窝。"],
	["goggles", "fork-and-knife-with-plate", "防护镜！切洋葱的也别想惹哭我。"],
	["teddy-bear", "shallow-pan-of-food", "抱着小熊，不抱平底锅。"],
	["sunglasses", "fire", "墨镜一戴，谁认得我是土豆？"],
	["bed", "pot-of-food", "躺下是睡觉，躺进锅里是炖。"],
	["rabbit-face", "hamburger", "兔子只吃胡萝卜，好朋友！"],
	["crown", "crown", "两边都是皇冠？今天运气真好！"],
	["rescue-workers-helmet", "cheese-wedge", "奶酪别过来！你一来我就成拉丝土豆。"],
	["airplane", "oil-drum", "坐飞机！油桶滚得再快，也追不上。"],
	["star", "french-fries"],
];
/** Something that he wears: its size, and where its middle is. */
type Worn = readonly [what: IconName, size: number, x: number, y: number];
const face = [80, 134].map((x) => disc(x, 108, 16, "#ffffff") + disc(x + 2, 110, 8, "#4b2a20")).join("");
const potato = (name: string, ...worn: readonly Worn[]) =>
	picture(name, 220, 230, () =>
		// It sits on its legs.
		at(
			0,
			14,
			hang(icon("potato", 200), 110, 125) +
				face +
				line("M88 142Q107 160 128 142", "#7a4a21", 6) +
				worn.map(([what, size, x, y]) => hang(icon(what, size), x, y)).join(""),
		),
	);
/** What has become of his cousin. */
const fries = picture(
	"fries with a face",
	230,
	230,
	() =>
		hang(icon("french-fries", 230), 115, 115) +
		at(8, 48, face + line("M88 142Q107 156 128 142", "#7a1420", 6)),
);
const SPROUT: Worn = ["seedling", 76, 122, 16];
const GOGGLES: Worn = ["goggles", 116, 108, 84];
const SHADES: Worn = ["sunglasses", 116, 108, 106];
const BEAR: Worn = ["teddy-bear", 84, 40, 170];
const RABBIT: Worn = ["rabbit-face", 74, 182, 178];
const CROWN: Worn = ["crown", 90, 122, 26];
const HELMET: Worn = ["rescue-workers-helmet", 120, 118, 36];
/** What the right doors bring him stays with him, by their turns. */
const WORN: Readonly<Record<number, readonly Worn[]>> = {
	0: [SPROUT],
	1: [SPROUT, GOGGLES],
	2: [SPROUT, GOGGLES, BEAR],
	3: [SPROUT, SHADES, BEAR],
	5: [SPROUT, SHADES, BEAR, RABBIT],
	6: [CROWN, SHADES, BEAR, RABBIT],
	7: [HELMET, SHADES, BEAR, RABBIT],
};
const stewed = picture(
	"potato in a pot",
	260,
	250,
	() => hang(potato("stewed face"), 130, 105, 0.9) + hang(pot({ width: 250 }), 130, 172),
);
const hero = picture(
	"super potato",
	260,
	230,
	() =>
		shape("M60 70H200L256 226H4z", "#e0434d") +
		hang(potato("super potato's face"), 130, 115) +
		hang(icon("goggles", 116), 128, 88) +
		hang(icon("star", 56), 130, 172),
);

export default level(Level4145, () => ({
	row: {
		configId: 4145,
		levelName: "土豆不想变薯条",
		title: "土豆要逃出厨房！\n走错一步就下锅",
		time: 180,
		tipType: "F",
		lists: ["变身改造", "绝处逢生"],
	},
	...doorStage(Level4145, {
		place: kitchen({ only: ["window", "hood", "cupboards", "counter", "stove"] }),
		hero: animal(
			"tudou",
			potato("plain potato"),
			{ legs: "#7a4a21" },
			{
				idle: breathe(),
				idle2: breathe(),
				idle3: hop(),
				idle4: cheer({ shows: hero }),
				stewed: shiver({ shows: stewed }),
			},
			Object.fromEntries(
				Object.entries(WORN).map(([turn, worn]) => [
					`right${turn}`,
					{ what: potato(`potato after door ${turn}`, ...worn) },
				]),
			),
		).scaled(1.15),
		seconds: 5,
		things: [thing("field", meadow()).hidden()],
		before: [animal("shu_tiao", fries, { size: 230, legs: "#7a4a21" }).at(152, -345).scaled(0.72)],
		bubbles: { tudou: [-24, -130], shu_tiao: [190, -95] },
		pairs: KITCHEN,
		speaker: "tudou",
		voices: { tudou: "boy", shu_tiao: "girl" },
		lines: [
			["tudou", "表妹？你怎么变得这么瘦？"],
			["shu_tiao", "别问。进了一趟厨房，出来就这样。"],
			["tudou", "我要当超人，不当薯条！快选路！"],
			["tudou", "闻到油香了……番茄酱，你好。"],
			["tudou", "土豆超人来也！谁敢削我的皮？"],
		],
		said: { 20: ["shu_tiao", "表哥，超人怕不怕番茄酱？"] },
	}),
	card: { at: [0, -140], width: 740, after: 10 },
}));
