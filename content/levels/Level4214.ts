/*
 * Sets up a foot clinic for a giant, where twelve tools put one huge foot in order before he
 * dances. The foot is a stack of separately named layers, such as cast, mud or nails, lying over a
 * bare foot. Each tool is bound to the layer it takes away, the layer it brings, or both, so the
 * names in the stack and in the item list must agree. The closing ballet is a hidden group that
 * stands ready in the same scene from the start.
 */
import type { Picture } from "../../engine";
import { Level4214, TOOLS_4214 } from "../../game/subLevelCode4/Level4214";
import { cheer, dance, posing, shake, shock } from "../kit/figures";
import { icon } from "../kit/icons";
import { bareWall, stage } from "../kit/places";
import { at, box, disc, faint, hang, line, markup, oval, picture, shape, times } from "../kit/shapes";
import { voice } from "../kit/sounds";
import {
	footBack,
	footBandage,
	footCast,
	footHair,
	footMud,
	footNails,
	footScales,
	footStocking,
	gardenHose,
	ladder,
	nailClippers,
	nailFile,
	ointment,
	stockings,
	towel,
	tweezers,
	windowFrame,
} from "../kit/things";
import { level } from "../level";
import { barScene } from "../scene/barScene";
import { wearing } from "../scene/landing";
import { moving, person } from "../scene/people";
import { higher } from "../scene/tall";
import { group, Thing, thing } from "../scene/thing";
import { words } from "../scene/words";
import { toolItems, worker } from "../scene/worker";

export default level(Level4214, () => {
	const drill = picture(
		"plaster drill",
		100,
		100,
		() =>
			box(6, 34, 54, 30, "#ff8a3d", 8) +
			box(20, 58, 18, 34, "#d96a24", 6) +
			line("M60 49H92", "#8b94a3", 9) +
			disc(92, 49, 8, "#dfe6ee"),
	);
	// The step of 0.785 is close to a quarter of pi, so eight dots go once round the disc. They
	// reach 17 + 4 = 21 from its middle and stay inside its radius of 26.
	const grinder = picture(
		"foot grinder",
		100,
		100,
		() =>
			box(38, 40, 24, 56, "#4fc9b0", 12) +
			disc(50, 30, 26, "#8b94a3") +
			times(8, (i) => disc(50 + 17 * Math.cos(i * 0.785), 30 + 17 * Math.sin(i * 0.785), 4, "#dfe6ee")),
	);
	const cream = picture(
		"foot cream",
		100,
		100,
		() => box(26, 20, 48, 66, "#ff8fb3", 12) + box(34, 6, 32, 18, "#ffffff", 5) + disc(50, 54, 14, "#ffffff"),
	);

	const blister = picture(
		"blister",
		120,
		110,
		() => oval(60, 55, 58, 52, "#f2917f") + oval(60, 52, 44, 38, "#ffe3d6") + oval(46, 38, 14, 8, "#ffffff"),
	);

	// Has the same picture size as the blister and is placed at the same spot, so that it appears
	// exactly where the blister was once the needle has been used.
	const wound = picture(
		"sore spot",
		120,
		110,
		() => oval(60, 55, 50, 44, "#f7a593") + oval(60, 55, 30, 25, "#e8604f"),
	);
	/** He stands on the tip of one toe and throws up the other leg, as thick as a column. */
	const legs = picture(
		"legs of a ballerina",
		560,
		452,
		() =>
			faint(0.3, oval(430, 438, 96, 12, "#2a1a3a")) +
			line("M390 250L196 164", "#dfe6ee", 80) +
			line("M390 246L196 160", "#ffffff", 72) +
			at(150, 140, hang(footStocking(), 0, 0, 0.22), 1, -62) +
			line("M402 250L410 366", "#dfe6ee", 62) +
			line("M398 250L406 362", "#ffffff", 54) +
			shape("M378 362Q408 376 438 362Q440 402 422 436Q410 444 398 436Q378 402 378 362z", "#ff9db8") +
			line("M380 340L436 362M436 340L380 362", "#ff9db8", 7),
	);
	// Three tiers of net, the widest first so that the smaller ones lie on top. The rows mix
	// numbers with a colour string, so the compiler types each element as either; the plus signs
	// and the template turn them back into what the shapes need.
	const tutu = picture(
		"tutu",
		360,
		130,
		() =>
			[
				[64, 172, 56, "#dfe3f2"],
				[54, 164, 46, "#eef1fb"],
				[44, 146, 35, "#ffffff"],
			]
				.map(
					([y, wide, high, color]) =>
						oval(180, +y, +wide, +high, `${color}`) +
						times(16, (i) => {
							const turn = (i * Math.PI) / 8;
							// Each disc sits 8 inside the edge but has a radius of 15, so it
							// sticks out by 7 and makes a frill. On the widest tier the outermost
							// point is 180 + 164 + 15 = 359, just within the width of 360.
							return disc(
								180 + (+wide - 8) * Math.cos(turn),
								+y + (+high - 8) * Math.sin(turn),
								15,
								`${color}`,
							);
						}),
				)
				.join("") +
			times(9, (i) =>
				line(`M${156 + i * 6} 36L${60 + i * 30} ${74 - Math.abs(i - 4) * 5 + 14}`, "#d3d9ec", 3),
			),
	);

	/** What a giant takes along when he jumps indoors. */
	const roof = picture(
		"torn-off roof",
		250,
		130,
		() =>
			box(176, 10, 34, 60, "#b5604a", 4) +
			shape("M0 122L70 20H180L250 122z", "#f0464d") +
			times(3, (i) => line(`M${58 - i * 20} ${46 + i * 28}H${192 + i * 20}`, "#c4282e", 6)) +
			line("M2 124H248", "#8a2a2a", 12),
	);

	/** Tonight, with a swan of his weight. */
	const poster = picture(
		{ name: "poster of a ballet", tells: true },
		200,
		260,
		() =>
			box(0, 0, 200, 260, "#7a5fa8", 10) +
			box(12, 12, 176, 236, "#d9ccf2", 6) +
			disc(100, 104, 70, "#fff3c4") +
			at(38, 50, markup(icon("swan", 124))),
	);
	// Keyed by the tool names of the level class, so the compiler reports a tool without a
	// picture. Both the item list and the worker take their pictures from here.
	const pictures: Readonly<Record<keyof typeof TOOLS_4214, Picture>> = {
		石膏钻头: drill,
		剪刀: icon("scissors"),
		镊子: tweezers(),
		水管: gardenHose(),
		指甲钳: nailClippers(),
		锉刀: nailFile(),
		针: icon("sewing-needle"),
		药膏: ointment(),
		剃刀: icon("razor"),
		电动修脚器: grinder,
		护脚霜: cream,
		白色丝袜: stockings("white"),
	};
	// Makes an item from a tool's name, the layer that goes and the layer that comes. The clippers
	// change long nails into rough ones, the file changes rough into smooth, and the stocking
	// replaces the smooth ones. Ointment brings nothing new, and the cream has undefined first
	// because it removes nothing.
	const tool = toolItems(pictures);
	/** The whole foot with its ankle, so that there is room behind it for the one to whom it belongs. */
	const SIZE = 0.82;
	// Offsets are in the foot's own units and shrink with it, while the 84 downwards is fixed. The
	// blister at 95, 140 lands at 77.9, 30.8. The bare foot works out its position separately with
	// the same SIZE and 84, so a change to that shift must be made there too.
	const onFoot = (name: string, look: Picture, x = 0, y = 0) =>
		thing(name, look)
			.at(x * SIZE, y * SIZE - 84)
			.scaled(SIZE);
	/** Knitted, as dancers wear them, round an ankle as thick as a column. */
	const legWarmer = picture(
		"leg warmer of a giant",
		300,
		220,
		() =>
			box(10, 20, 280, 200, "#f79ab8") +
			times(11, (i) => line(`M${30 + i * 24} 40V220`, "#e07a9e", 6)) +
			box(0, 0, 300, 46, "#ffb9cf", 20) +
			times(12, (i) => line(`M${20 + i * 24} 8V38`, "#f08fb0", 5)),
	);
	/** He stands on it with both feet. */
	const platform = picture(
		{ name: "top of a ladder", tells: true },
		170,
		34,
		() =>
			box(0, 0, 170, 24, "#b9793f", 6) +
			box(0, 0, 170, 13, "#e3a765", 6) +
			box(20, 22, 130, 12, "#8a5a32", 3),
	);

	return {
		row: {
			configId: 4214,
			levelName: "巨人跳芭蕾",
			title: "巨人今晚跳芭蕾！一步一步修好脚",
			time: 180,
			tipType: "D",
			lists: ["变身改造"],
		},
		card: { at: [0, 340], width: 740 },
		...barScene(Level4214, {
			place: bareWall({ wall: "#cfe8dc" }),
			things: [
				higher(thing("", windowFrame({ width: 190, height: 230 })).at(-262, 600), 50),
				higher(
					thing("", poster)
						.at(272, 650)
						.holding(words("天鹅湖", 42, [180, 60], 0x5d3f96).at(0, -84)),
					50,
				),
				// He looks over his own toes.
				person(
					"owner",
					"man-beard",
					{ clothes: "swimsuit", top: "white", build: "fat", legs: false, shadow: false },
					{
						idle: posing(
							{ handL: [108, 248], handR: [108, 248], head: -3 },
							{ face: "scared", watches: "down" },
						),
						howls: posing({ handL: [150, 262], handR: [150, 262], head: -6 }, { face: "crying" }),
					},
				)
					.at(20, -245)
					.scaled(1.85),
				thing("towel", towel("#6fa6d6", "#ffe9a8")).at(0, -160),
				// So high are the toes that he needs a ladder.
				thing("", ladder({ width: 120, height: 620 })).at(-292, -246),
				thing("", platform).at(-292, 50),
				person(
					"shi_fu",
					"old-man",
					{ clothes: "apron", top: "teal" },
					{
						idle: posing(
							{ handL: [76, 190], handR: [124, 120], lean: -6, head: -5 },
							{ face: "worried", looks: "right", thing: nailFile() },
						),
						gapes: shock(),
					},
				)
					.at(-290, 62)
					.scaled(0.58),
				// Whatever is seen of it is the foot: a needle beside it hurts nobody.
				new Thing("jiao").size(460, 660).holding(
					moving("jiao_shi", footBack(), { "4214_16": shake({ length: 1.2 }) })
						.at(0, -430 * SIZE - 84)
						.scaled(SIZE),
					onFoot("dead skin", footScales()),
					onFoot("hair", footHair()),
					onFoot("mud", footMud()),
					onFoot("long nails", footNails("long")),
					onFoot("rough nails", footNails("rough")).hidden(),
					onFoot("smooth nails", footNails("smooth")).hidden(),
					onFoot("blister", blister, 95, 140),
					onFoot("wound", wound, 95, 140).hidden(),
					onFoot("thorn", icon("cactus", 120), -130, 110),
					onFoot("shine", icon("sparkles", 330), 0, 10).hidden(),
					onFoot("bandage", footBandage()),
					onFoot("cast", footCast()),
					onFoot("stocking", footStocking()).hidden(),
				),
				// The tray hides it until the last tool is used.
				thing("", legWarmer).at(2, -520),
				worker("4214_work", TOOLS_4214, pictures).at(0, -20),
				group(
					"ballet",
					thing("", stage()),
					wearing(
						person(
							"ju_ren",
							"man-beard",
							{
								clothes: "swimsuit",
								top: "white",
								trim: "pink",
								build: "fat",
								legs: false,
								shadow: false,
								hat: roof,
							},
							{ idle: dance() },
						)
							.at(112, -330)
							.scaled(1.42),
						thing("", legs).at(-120, 126),
						thing("", tutu).at(0, 112),
					),
					person("guan_zhong", "old-man", { clothes: "apron", top: "teal" }, { idle: cheer() })
						.at(-270, -420)
						.scaled(0.6),
				).hidden(),
			],
			onto: "jiao",
			items: {
				石膏钻头: tool("石膏钻头", "cast"),
				剪刀: tool("剪刀", "bandage"),
				镊子: tool("镊子", "thorn"),
				水管: tool("水管", "mud"),
				指甲钳: tool("指甲钳", "long nails", "rough nails"),
				锉刀: tool("锉刀", "rough nails", "smooth nails"),
				针: tool("针", "blister", "wound"),
				药膏: tool("药膏", "wound"),
				剃刀: tool("剃刀", "hair"),
				电动修脚器: tool("电动修脚器", "dead skin"),
				护脚霜: tool("护脚霜", undefined, "shine"),
				白色丝袜: tool("白色丝袜", "smooth nails", "stocking"),
			},
			voices: { shi_fu: "oldMan", ju_ren: "monster" },
			lines: {
				33: ["shi_fu", "慢着！剪完指甲、挑完水泡，才能刮！"],
				34: ["shi_fu", "电的只磨老皮！先听我说的来！"],
				32: ["shi_fu", "慢着！指甲没剪，他一抖就扎歪！"],
				1: ["shi_fu", "今晚《天鹅湖》，巨人演天鹅！"],
				20: ["shi_fu", "先把石膏钻开。"],
				21: ["shi_fu", "还有绷带？剪了剪了！"],
				22: ["shi_fu", "他踩了棵仙人掌！快夹出来！"],
				23: ["shi_fu", "这泥都能种菜了。冲一冲！"],
				24: ["shi_fu", "指甲比我还长，剪短点。"],
				25: ["shi_fu", "还毛毛糙糙的，磨圆它。"],
				26: ["shi_fu", "好大的水泡！挑破它。"],
				27: ["shi_fu", "破了皮的地方，抹点药。"],
				28: ["shi_fu", "脚毛比我头发多！刮掉！"],
				29: ["shi_fu", "这层老皮太硬，得用电的。"],
				30: ["shi_fu", "干巴巴的，给它擦香香。"],
				31: ["shi_fu", "演白天鹅，脚也得白。"],
				2: ["ju_ren", "踮脚，小跳！……谁给我戴的帽子？"],
				3: ["", "巨人：嗷——！还没轮到它呢！"],
				4: voice("4214_laugh", "哈哈，痒！", "monster"),
				5: voice("4214_hum", "嗯……舒服。", "monster"),
			},
		}),
	};
});
