/*
 * Describes a level in which a desperate woman must choose between two doors, one pair of pictures
 * after another. The drawings and helpers come first, and doorStage then turns them, the Level4127
 * class and the spoken lines into the scene. SIGNS supplies the twelve pairs, with the women's
 * picture first in each, and the first eleven carry a remark of their own. Short names such as
 * "nv" and "ayi" tie a figure to its bubble, voice and lines, so they must match in all those
 * places.
 */
import { Level4127 } from "../../game/subLevelCode4/Level4127";
import { cheer, posing, sulk } from "../kit/figures";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { corridor } from "../kit/places";
import { box, hang, line, picture } from "../kit/shapes";
import { level } from "../level";
import { type DoorPairs, doorStage } from "../scene/doorScene";
import { person } from "../scene/people";
import { group, thing } from "../scene/thing";
import { words } from "../scene/words";

/**
 * The pictures and figures are made inside this function, so none of them exists until it is
 * called. The helpers read urgent only when the scene below calls them.
 */
export default level(Level4127, () => {
	/** It starts with what hangs on every such door. */
	const SIGNS: DoorPairs = [
		["womens-room", "mens-room", "进来了！……怎么里面还有两扇门？"],
		["high-heeled-shoe", "mans-shoe", "高跟鞋！谁挂个喷泉在这儿？！"],
		["womans-hat", "top-hat", "女帽！……不行，不能用帽子。"],
		["princess", "prince", "公主也得上厕所，对吧？"],
		["lipstick", "razor", "口红！外面下雨了？别让我听见！"],
		["mrs-claus", "santa-claus", "圣诞奶奶，您一年才找到一次吧？"],
		["bikini", "shorts", "泳衣……别提水！"],
		["dress", "necktie", "裙子！那幅海浪是故意的吧？"],
		["female-sign", "male-sign", "生物课，我终于用上你了！"],
		["woman-with-veil", "man-in-tuxedo", "新娘！我现在只想嫁给马桶。"],
		["old-woman", "old-man", "奶奶！再找下去，我也这岁数了。"],
		["handbag", "briefcase"],
	];

	/** All that hangs here runs, drips or splashes. */
	const framed = (what: IconName) =>
		picture(
			`painted ${what}`,
			190,
			190,
			() =>
				box(0, 0, 190, 190, "#b5713f", 10) +
				box(14, 14, 162, 162, "#fdf6e6", 6) +
				hang(icon(what, 138), 95, 95),
		);

	/** It hangs from the ceiling, and points on. */
	const sign = picture(
		{ name: "sign to the toilets", hangs: "on a cord" },
		330,
		140,
		() => line("M64 40L165 6L266 40", "#6b4a3a", 6) + box(0, 36, 330, 104, "#3f8f86", 16),
	);

	/** The knees together, and from one foot to the other. */
	const urgent = { legL: 12, legR: -12, crouch: 12 } as const;
	// The hands are added after urgent is spread, so the waiting women share the heroine's legs
	// and crouch but hold both hands alike. Only "ayi" gets a name, because she alone has a voice,
	// a bubble and a line.
	const queueing = (
		name: string,
		head: "woman" | "old-woman" | "woman-curly-hair" | "girl",
		top: "teal" | "purple" | "yellow" | "red",
	) =>
		person(
			name,
			head,
			{ clothes: "frock", top },
			{ idle: posing({ ...urgent, handL: [20, 60], handR: [20, 60] }, { face: "straining" }) },
		);

	// The text and arrow on the ceiling sign sit at -18 because its board runs from 36 to 140: its
	// middle is 88, which is 18 below the picture's middle at 70. The framed pictures, "nan" and
	// the whole queue start hidden. Since card stands after the spread, it wins over a card from
	// doorStage, while row stands before it and would lose.
	return {
		row: {
			configId: 4127,
			levelName: "女厕在哪边",
			title: "她憋不住了！\n左边还是右边？哪边是女厕？",
			time: 260,
			tipType: "F",
			lists: ["绝处逢生"],
			isAi: 1,
		},
		...doorStage(Level4127, {
			place: corridor({ only: [], plain: true }),
			hero: person(
				"nv",
				"woman",
				{ clothes: "frock", top: "yellow", holds: icon("bubble-tea", 120) },
				{
					idle: posing({ ...urgent, handL: [20, 60], handR: [70, 90] }, { face: "straining", watches: "up" }),
					idle2: posing(
						{ ...urgent, handL: [50, 216], handR: [70, 90] },
						{ face: "startled", watches: "up" },
					),
					idle3: sulk(),
					"4127_2_2": cheer(),
				},
			).scaled(0.95),
			things: [
				thing("", sign)
					.at(90, 505)
					.holding(words("厕所", 66, [200, 90]).at(-30, -18), thing("", icon("up-arrow", 74)).at(118, -18)),
				thing("fountain", framed("fountain")).at(-240, 330).hidden(),
				thing("rain", framed("cloud-with-rain")).at(0, 330).hidden(),
				thing("wave", framed("water-wave")).at(240, 330).hidden(),
				person(
					"nan",
					"man-beard",
					{ clothes: "suit", top: "navy", holds: icon("newspaper", 130) },
					{ idle: posing({ handL: [90, 150], handR: [70, 110] }, { face: "shocked" }) },
				)
					.at(0, -130)
					.hidden(),
				group(
					"dui",
					queueing("", "girl", "red").at(-20, -136).scaled(0.62),
					queueing("", "woman-curly-hair", "teal").at(82, -154).scaled(0.72),
					queueing("ayi", "old-woman", "purple").at(205, -180).scaled(0.86),
				).hidden(),
			],
			way: "#9fc9c4",
			colors: ["#9ad3c0", "#9ad3c0"],
			indoors: true,
			seconds: 5,
			bubbles: { nv: "follows", nan: "follows", ayi: "follows" },
			pairs: SIGNS,
			speaker: "nv",
			voices: { nv: "woman", nan: "man", ayi: "woman" },
			said: {
				30: ["nv", "光站着，门可不等人！得选一边！"],
				31: ["nv", "又没选……来不及了！"],
			},
			lines: [
				["nv", "大杯奶茶，续了三杯……女厕在哪边？！"],
				["nan", "女士！这是男厕！"],
				["nan", "又是您？！"],
				["nv", "到了！是真的女厕！"],
				["ayi", "后面排队！"],
				["nv", "……男厕怎么没人排队？"],
			],
		}),
		card: { at: [0, 30], width: 820, after: 4 },
	};
});
