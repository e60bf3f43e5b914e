import { Level4065 } from "../../game/subLevelCode4/Level4065";
import { handsOn, posing, shiver, shock } from "../kit/figures";
import { icon } from "../kit/icons";
import { desert } from "../kit/places";
import { at, box, disc, faint, line, picture, shape } from "../kit/shapes";
import { drape, tent } from "../kit/things";
import { toned } from "../kit/toned";
import { level } from "../level";
import { itemScene, slotAt } from "../scene/itemScene";
import { animal, person } from "../scene/people";
import { bubble } from "../scene/stage";
import { area, group, thing } from "../scene/thing";

export default level(Level4065, () => {
	/** Where it speaks, so that its words leave free what it carries. */
	const camelsHead = area("tou", 206, 420, 170, 170).inSight();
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
	const cloth = picture("saddle cloth", 510, 510, () =>
		at(
			0,
			0,
			// Over both humps, down into the dip between them, and round the flank.
			shape(
				"M18.7 9.5C17.7 8.5 17 6.9 15.8 6.9S14.3 7.7 13.7 8.2C12.7 9 12.8 10.7 11.8 10.7S10.6 8.8 9.8 8.1 8.8 6.8 7.7 6.8 5.9 8.8 5.4 10Q4.4 14 5.2 18.2Q12 21.4 18.6 18.6Q19.6 14 18.7 9.5z",
				"#c9403f",
			) +
				shape("M15.8 6.9C17 6.9 17.7 8.5 18.7 9.5Q19.6 14 18.6 18.6L16.4 19.4Q17.4 12 15.8 6.9z", "#a83034") +
				shape(
					"M11.8 10.7Q10.9 10.6 10.4 9.6Q10.6 14 11.2 20.1L12.6 20.1Q12.6 14 13.1 9.4Q12.7 10.7 11.8 10.7z",
					"#a83034",
				) +
				shape("M4.9 14.8Q12 17.8 19.1 15L18.9 17Q12 20 5 16.9z", "#f2b632") +
				line("M7.6 8.2Q6.6 10.4 6.5 13.6M14.8 8.6Q14.2 10.8 14.2 14.2", "#e8706a", 0.5) +
				[6, 7.7, 9.4, 11.1, 12.8, 14.5, 16.2, 17.9]
					.map((x, i) =>
						line(`M${x} ${18.5 + [0.2, 0.7, 1.1, 1.3, 1.3, 1, 0.7, 0.2][i]}v1.3`, "#f2b632", 0.5),
					)
					.join(""),
			510 / 32,
		),
	);
	/** The curtain hangs from a pole before the entrance. */
	const FRAME = picture(
		{ name: "pole for the curtain", furnishes: true },
		196,
		200,
		() => line("M14 14V196M182 14V196", "#7a4a2c", 10) + line("M4 14H192", "#a86c34", 12),
	);

	/** Where things are heaped, from below: the first one lies unseen in the pannier, and one in a row leans on the next. */
	const HEAP = [
		[0, 0, 0],
		[-105, 76, 14],
		[-35, 84, -8],
		[35, 80, 6],
		[105, 76, -14],
		[-72, 146, -10],
		[2, 154, 8],
		[76, 146, -6],
		[-104, 205, 12],
		[-34, 218, -10],
		[40, 216, 8],
		[108, 202, -12],
	] as const;

	/** It sinks behind the camel, as large as it only is in the desert. */
	const lowSun = picture(
		"low sun in the desert",
		520,
		520,
		() =>
			faint(0.35, disc(260, 260, 258, "#ffe2a8")) +
			disc(260, 260, 214, "#ffdb94") +
			disc(260, 260, 190, "#fff0bd"),
	);

	/** They have seen how much is to be carried. */
	const VULTURES = [
		[300, 520, 110],
		[-318, 490, 84],
	] as const;

	return {
		row: {
			configId: 4065,
			levelName: "骆驼说没事",
			title: "搬家只请得起一头骆驼！\n12样，全放上去",
			time: 150,
			tipType: "E",
		},
		card: { at: [-5, 50], width: 740 },
		...itemScene(Level4065, {
			place: desert({ time: "day", only: [], ownSun: true }),
			things: () => [
				thing("", lowSun).at(-120, 300),
				VULTURES.map(([x, y, size]) => thing("", toned(icon("eagle", size), "#4a2430", 0.8)).at(x, y)),
				thing("", tent({ width: 330, height: 330 })).at(-312, 20),
				thing("", FRAME).at(-314, -56).scaled(0.85),
				thing("chuanlian", drape({ width: 128, height: 146, color: "#8f4a3a" })).at(-314, -54),
				animal(
					"luotuo",
					"two-hump-camel",
					{ size: 560, mirrored: true },
					{
						idle: posing({}, { face: "shocked", watches: "right" }),
						idle2: shiver({ length: 0.5, face: "shocked" }),
						idle3: shiver({ face: "shocked" }),
					},
				)
					.at(-14, -300)
					.holding(camelsHead),
				group(
					"dui",
					thing("", cloth)
						.at(60, -162)
						.scaled(1 / 1.186),
					group("gui", ...HEAP.map(([x, y, turned]) => slotAt(x, y, 124).turned(turned))),
					thing("kuang", pannier).hidden(),
				)
					.at(-92, 156)
					.scaled(1.302),
				// Also on what it carries already.
				area("load", -92, 270, 340, 330),
				thing("hezi", icon("bowl-with-spoon", 130)).at(-304, -245),
				group(
					"guo",
					thing("", icon("tangerine", 80)),
					thing("", icon("melon", 95)).hidden(),
					thing("", icon("watermelon", 110)).hidden(),
				).at(-304, -206),
				person(
					"nan",
					"man-curly-hair",
					{ clothes: "robe", top: "sky" },
					{
						// He pats it as one pats what one wants to sell.
						idle: handsOn(
							posing({ handR: [58, 48], lean: 2, head: -5 }, { face: "sly", looks: "left", carries: true }),
							{ left: [114, -104], flat: true },
						),
						gapes: shock,
					},
				)
					.at(294, -312)
					.scaled(0.76),
				thing("hudie", icon("butterfly", 110)).at(420, 500).hidden(),
			],
			tray: { columns: 7, cell: 90 },
			onto: ["luotuo", "load"],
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
				luntai: { look: "wheel", hint: "圆的", says: "轮子……\n既然有轮子，\n为什么要我？" },
				dianshan: { look: "television", hint: "晚上要看的", says: "没事。能把它\n朝前放吗？\n我也看看。" },
				droplet: { look: "droplet", hint: "有桶才能倒水", says: "水我自己带着呢……没事，多喝不坏。" },
				chouxie: { look: "hiking-boot", hint: "闻一闻就知道了", says: "不重。……味道挺重。" },
				anchor: { look: "anchor", hint: "在沙漠里最没用的", says: "带锚干什么？万一遇到海？没事。" },
				hezi: { by: "tap" },
				chuanlian: { by: "right" },
				shitou: {
					look: "rock",
					at: [-314, -104],
					hint: "帐篷帘子往右拉，后面有块硬的",
					says: "石头？那边不也有石头吗？……没事。",
				},
				cactus: { look: "cactus", hint: "带刺的特产", says: "嘶——没事。按摩。" },
				chengzi: { look: "tangerine", onto: "hezi" },
				hamigua: { look: "melon", onto: "hezi" },
				xigua: {
					look: "watermelon",
					at: [-304, -206],
					hint: "碗里有个橘子，再加一个会怎样？",
					says: "两个橘子变西瓜？没、没事……",
				},
				gou: {
					look: "dog",
					at: [-310, -34],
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
				26: ["nan", "碗留着装水果！水果攒大了再搬。"],
				23: ["nan", "先加橘子！小的跟小的，大的跟大的。"],
			},
		}),
	};
});
