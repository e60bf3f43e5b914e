import { Level4065 } from "../../game/subLevelCode4/Level4065";
import { posing, shiver, shock, still } from "../kit/figures";
import { icon } from "../kit/icons";
import { desert } from "../kit/places";
import { box, line, picture, shape } from "../kit/shapes";
import { drape, tent } from "../kit/things";
import { toned } from "../kit/toned";
import { level } from "../level";
import { itemScene, slotAt } from "../scene/itemScene";
import { animal, person } from "../scene/people";
import { bubble } from "../scene/stage";
import { area, group, thing } from "../scene/thing";

/** Where it speaks, so that its words leave free what it carries. */
const camelsHead = area("tou", 178, 374, 140, 130);
/** The pannier on its back, which hides half of what lies at the bottom. */
const pannier = picture(
	"pannier",
	310,
	130,
	() =>
		shape("M8 16H302L276 122Q155 138 34 122z", "#c98a4b") +
		line("M22 46H288M28 74H282M34 102H276", "#a86c34", 7) +
		line("M80 20L92 124M155 20V128M230 20L218 124", "#a86c34", 5) +
		box(0, 4, 310, 24, "#e0a868", 12),
);

/** It is dressed for the journey: the cloth falls over its flank. */
const cloth = picture(
	"saddle cloth",
	230,
	190,
	() =>
		shape(
			"M20 22Q66 -8 115 18Q164 -8 210 22L222 150Q196 168 168 154Q140 172 115 156Q88 172 62 154Q34 168 8 150z",
			"#c9403f",
		) +
		// It sags between the humps, and lies closer to the body below.
		shape("M96 14Q115 40 134 14Q128 60 115 66Q102 60 96 14z", "#a83034") +
		shape("M14 92Q66 112 115 98Q164 112 216 92L219 118Q164 138 115 124Q66 138 11 118z", "#f2b632") +
		line("M62 30Q54 90 62 146M168 30Q176 90 168 146M115 24V150", "#9c2c33", 5) +
		line("M36 26Q28 60 26 86M140 22Q146 50 142 88", "#e8706a", 5) +
		[20, 48, 76, 104, 132, 160, 188, 212].map((x) => line(`M${x} 156V178`, "#f2b632", 7)).join(""),
);
/** The curtain hangs from a pole before the entrance. */
const FRAME = picture(
	"pole for the curtain",
	196,
	200,
	() => line("M14 14V196M182 14V196", "#7a4a2c", 10) + line("M4 14H192", "#a86c34", 12),
);

/** Where things are heaped, from below: the first one lies unseen in the pannier, and one in a row leans on the next. */
const HEAP = [
	[0, 0, 0],
	[-105, 62, 14],
	[-35, 70, -8],
	[35, 66, 6],
	[105, 62, -14],
	[-72, 138, -10],
	[2, 146, 8],
	[76, 138, -6],
	[-104, 205, 12],
	[-34, 218, -10],
	[40, 216, 8],
	[108, 202, -12],
] as const;

/** They have seen how much is to be carried. */
const VULTURES = [
	[170, 452, 120],
	[292, 388, 84],
] as const;

export default level(Level4065, () => ({
	row: {
		configId: 4065,
		levelName: "骆驼说没事",
		title: "搬家只请得起一头骆驼！\n12样，全放上去",
		time: 150,
		tipType: "E",
	},
	card: { at: [-5, -6], width: 740 },
	...itemScene(Level4065, {
		place: desert({ time: "dusk", only: [] }),
		things: () => [
			VULTURES.map(([x, y, size]) => thing("", toned(icon("eagle", size), "#4a2430", 0.8)).at(x, y)),
			thing("", tent({ width: 330, height: 330 })).at(-262, 20),
			thing("", FRAME).at(-262, -52),
			thing("chuanlian", drape({ width: 150, height: 170, color: "#8f4a3a" })).at(-262, -50),
			animal(
				"luotuo",
				"two-hump-camel",
				{ size: 510, mirrored: true },
				{ idle: still(), idle2: shiver({ length: 0.5 }), idle3: shiver() },
			)
				.at(-44, -300)
				.holding(camelsHead),
			group(
				"dui",
				thing("", cloth).at(4, -58),
				group("gui", ...HEAP.map(([x, y, turned]) => slotAt(x, y, 104).turned(turned))),
				thing("kuang", pannier).hidden(),
			)
				.at(-115, 115)
				.scaled(1.186),
			thing("hezi", icon("bowl-with-spoon", 130)).at(-262, -235),
			group(
				"guo",
				thing("", icon("tangerine", 80)),
				thing("", icon("melon", 95)).hidden(),
				thing("", icon("watermelon", 110)).hidden(),
			).at(-262, -196),
			person(
				"nan",
				"man-curly-hair",
				{ clothes: "robe", top: "sky" },
				{
					idle: posing({ handL: [140, 150], handR: [72, 42], lean: -2, head: 4 }, { face: "sly" }),
					gapes: shock,
				},
			)
				.at(296, -290)
				.scaled(1.04),
			thing("hudie", icon("butterfly", 90)).at(420, 500).hidden(),
		],
		tray: { columns: 7, cell: 90 },
		onto: "luotuo",
		speaker: "luotuo",
		bubbles: [bubble("luotuo", 0, 0, {}, camelsHead)],
		items: {
			basket: {
				look: "basket",
				hint: "先放个能装东西的",
				says: "一个筐？没事，跟没有一样。",
			},
			tietong: { look: "bucket", hint: "沙漠里最要紧的东西，先有桶", says: "桶是空的，没事。" },
			couch: { look: "couch-and-lamp", hint: "客厅最大的那件", says: "沙发？没事。谁在上面坐着？" },
			luntai: { look: "wheel", hint: "圆的", says: "轮子……既然有轮子，为什么要我？" },
			dianshan: { look: "television", hint: "晚上要看的", says: "没事。能把它朝前放吗？我也看看。" },
			droplet: { look: "droplet", hint: "有桶才能倒水", says: "水我自己带着呢……没事，多喝不坏。" },
			chouxie: { look: "hiking-boot", hint: "闻一闻就知道了", says: "不重。……味道挺重。" },
			anchor: { look: "anchor", hint: "在沙漠里最没用的", says: "带锚干什么？万一遇到海？没事。" },
			chuanlian: { by: "right" },
			shitou: {
				look: "rock",
				at: [-292, -84],
				hint: "帐篷帘子往右拉，后面有块硬的",
				says: "石头？那边不也有石头吗？……没事。",
			},
			cactus: { look: "cactus", hint: "带刺的特产", says: "嘶——没事。按摩。" },
			chengzi: { look: "tangerine", onto: "hezi" },
			hamigua: { look: "melon", onto: "hezi" },
			xigua: {
				look: "watermelon",
				at: [-262, -196],
				hint: "碗里有个橘子，再加一个会怎样？",
				says: "两个橘子变西瓜？没、没事……",
			},
			gou: {
				look: "dog",
				at: [-212, -88],
				hint: "帘子后面还有一位家人",
				says: "它有四条腿，为什么不走？……没事。",
			},
		},
		voices: { luotuo: "oldMan", nan: "man", hudie: "girl" },
		lines: {
			1: ["nan", "老兄，一点点东西，重不重？"],
			14: ["nan", "全上来了！你真没事？"],
			15: ["hudie", "飞累了，借我歇一下脚。"],
			16: ["luotuo", "……你，多，重？"],
			17: ["hudie", "零点五克。"],
			21: ["luotuo", "直接放会滑。先给我个筐。"],
			22: ["luotuo", "没有桶，水要倒我耳朵里？"],
			24: ["nan", "别给我，都放它背上！"],
			25: ["luotuo", "就这么点水果？放碗里，攒个大的再给我。"],
			23: ["nan", "先加橘子！小的跟小的，大的跟大的。"],
		},
	}),
}));
