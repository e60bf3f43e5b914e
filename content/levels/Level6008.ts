/*
 * Defines a proofreading level: a note asking for leave, with wrong characters, over a farm scene,
 * then a classroom where the teacher has the last word. The one picture drawn by hand is the sty;
 * the rest is put together from figures, icons and places of the kit. The same child and pig
 * appear in both scenes, each built anew, so a change of clothes has to be made twice.
 */
import { Level6008 } from "../../game/subLevelCode6/wrongCharLevels";
import { breathe, cry, eat, hop, keeping, posing, talk } from "../kit/figures";
import { icon } from "../kit/icons";
import { classroom, farm } from "../kit/places";
import { line, picture, shape } from "../kit/shapes";
import { level } from "../level";
import { animal, person } from "../scene/people";
import { textGrid } from "../scene/textGrid";
import { thing } from "../scene/thing";

/**
 * The strings are joined in painting order, as later SVG shapes cover earlier ones: dark inside,
 * boards, posts, snapped planks, pale splinters at their broken ends, the two halves of the roof,
 * and the straw on them. A splinter starts where a plank ends, such as 150 214, so the two paths
 * have to be moved together.
 */
export default level(Level6008, () => {
	/** The pig went out through the boards, and in again over the homework: its roof has come down. */
	const brokenSty = picture(
		"broken sty",
		480,
		290,
		() =>
			shape("M60 290V120L430 60V290z", "#5f3a2a") +
			line(
				"M84 150V286M132 142V286M182 134V286M234 128V286M286 118V286M338 110V286M390 100V286",
				"#74492f",
				9,
			) +
			line("M52 288V96M440 288V30", "#8a5a35", 24) +
			line("M30 226L150 214M352 216L462 232M30 268L120 272M372 268L462 262", "#b27a48", 22) +
			line(
				"M150 214l20 -14M150 214l22 8M352 216l-20 -12M352 216l-22 10M120 272l20 -10M372 268l-18 -12",
				"#d9a66c",
				8,
			) +
			shape("M6 146L70 44L250 96L226 190L150 150L96 176z", "#d9ab52") +
			shape("M236 92L300 8L474 40L462 96L380 76L330 112L286 84L262 112z", "#e6bd66") +
			line(
				"M40 130L84 62M84 146L124 76M134 142L166 86M188 152L208 98M292 70L322 24M350 84L364 32M410 78L418 42",
				"#b98a38",
				6,
			),
	);

	// The loose pages are rows of x, y, size and turn, spread into the list after the pig: [-52,
	// -330, 56, -24] becomes a page of size 56 at (-52, -330), turned by -24. Each row fills all
	// four places, so the zeros in the parameter list serve the type checker only. In the
	// classroom the pig eats the same page icon, which is what the teacher's question is about.
	return {
		row: {
			configId: 6008,
			levelName: "找错别字4",
			title: "这张请假条，老师看了三遍！\n点出12个错别字",
			time: 120,
			tipType: "D",
		},
		card: { at: [0, -350], width: 640 },
		...textGrid({
			place: farm(),
			heading: "《请假条》 阿牛",
			text: "我清架一天。今早我本来已经出门丢学校子，可困为我家地小猪跟来了，我只好赶紧送它回嫁，守看它。它布服气，又撞刀枪上。结果墙没事，猪圈踏了。我的作业就在里面！",
			below: [
				thing("", brokenSty).at(130, -270).scaled(1.2),
				person(
					"",
					"child",
					{ clothes: "overalls", top: "sky", build: "small" },
					{
						idle: posing(
							{ handL: [74, 190], handR: [164, 140], lean: -6 },
							{ looks: "right", face: "wailing" },
						),
						marvels: hop({ face: "happy" }),
					},
				)
					.at(-190, -525)
					.scaled(1.4),
				animal(
					"",
					"pig",
					{ size: 430, hand: [-0.42, -0.18] },
					{ idle: breathe({ face: "happy", thing: icon("notebook", 104) }), marvels: hop },
				).at(150, -528),
				...[
					[-52, -330, 56, -24],
					[20, -262, 44, 18],
					[-60, -506, 52, 40],
				].map(([x = 0, y = 0, size = 0, turn = 0]) =>
					thing("", icon("page-facing-up", size)).at(x, y).turned(turn),
				),
			],
			afterwards: {
				place: classroom(),
				who: [
					person(
						"teacher",
						"woman",
						{ clothes: "shirt", top: "teal" },
						{ idle: keeping(talk({ face: "cross" }), { handR: [36, 92] }) },
					)
						.at(-170, -220)
						.scaled(1.1),
					person("", "child", { build: "small", clothes: "overalls", top: "sky" }, { idle: cry })
						.at(15, -300)
						.scaled(1.1),
					animal(
						"",
						"pig",
						{ size: 280, hand: [-0.52, -0.12] },
						{ idle: eat({ thing: icon("page-facing-up", 90) }) },
					).at(175, -420),
				],
				lastWord: ["teacher", "那它现在吃的是什么？", "woman"],
			},
		}),
	};
});
