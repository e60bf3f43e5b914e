import { Level6005 } from "../../game/subLevelCode6/wrongCharLevels";

import { breathe, cheer, eat, point, posing, talk, watching } from "../kit/figures";
import { icon } from "../kit/icons";
import { diningRoom } from "../kit/places";
import { box, drawing, line, picture, shape } from "../kit/shapes";
import { level } from "../level";
import { animal, person } from "../scene/people";
import { textGrid } from "../scene/textGrid";
import { group, thing } from "../scene/thing";

export default level(Level6005, () => {
	/** He writes on it; what he writes about is on it, too. */
	const tabletop = picture(
		"his table",
		900,
		92,
		() =>
			shape("M0 0H900V62H0z", "#d9a066") +
			line("M90 14H590M30 44H370M490 40H860", "#c98d55", 4) +
			box(0, 62, 900, 30, "#a86d3b", 5) +
			shape("M338 8H490L508 50H320z", "#fffdf5") +
			line("M350 18H478M346 27H482M342 36H430", "#9fb4c8", 3),
	);
	/** What he writes about: half of it has been eaten already. */
	const exam = drawing(
		"bitten examination paper",
		160,
		184,
		() =>
			shape("M4 10L150 0L142 28L156 44L138 62L150 84L132 100L142 124L126 140L134 170L14 184z", "#e2d8c4") +
			shape("M0 6L146 -4L138 24L152 40L134 58L146 80L128 96L138 120L122 136L130 166L10 180z", "#fffdf5") +
			line("M22 128L112 122M24 146L112 140M26 164L90 160", "#9fb4c8", 4) +
			line("M66 26A18 18 0 1 0 67 26M68 62A23 23 0 1 0 69 62", "#e0323c", 9) +
			line("M28 116Q70 104 112 108", "#e0323c", 6),
	);

	return {
		row: {
			configId: 6005,
			levelName: "找错别字",
			title: "小胖给老师写了一封信！\n点出10个错别字",
			time: 120,
			tipType: "D",
		},
		card: { at: [20, -330], width: 620 },
		...textGrid({
			place: diningRoom({ without: ["lamp", "table"] }),
			heading: "《考试以后》 小胖",
			text: "老师您好呀，金天的烤式我烤了八分。刚一会到家奶奶就心疼地爸鸡腿全给了我。我抵炕了三秒就吃光了。爸爸气坏了，他要观电视。奶奶护着我大声对我爸爸税：“孩子先吃贩！你当年才三分！”",
			below: [
				person(
					"",
					"child",
					{ build: "fat", clothes: "tshirt", top: "red", holds: icon("pencil", 100) },
					{
						// Whoever eats it up does him a favour.
						idle: posing(
							{ handL: [84, 40], handR: [86, 60], lean: -4, head: -7 },
							{ watches: "right", face: "sly", carries: true },
						),
						marvels: cheer(),
					},
				)
					.at(-185, -680)
					.scaled(1.5),
				animal(
					"",
					"dog-face",
					{ size: 460, shadow: false },
					{ idle: watching("left", breathe()), marvels: breathe({ face: "happy" }) },
				).at(205, -600),
				thing("", exam).at(152, -418).turned(4).scaled(0.82),
				// It is wider than any screen.
				group("", thing("", tabletop)).at(0, -508),
			],
			afterwards: {
				who: [
					person(
						"",
						"child",
						{ build: "fat", clothes: "tshirt", top: "red", holds: icon("poultry-leg", 140) },
						{ idle: eat },
					)
						.at(250, -310)
						.scaled(0.76),
					person(
						"",
						"old-woman",
						{ clothes: "tunic", top: "purple" },
						{ idle: point({ side: "left", face: "cross" }) },
					)
						.at(40, -250)
						.scaled(1.1),
					person(
						"dad",
						"man",
						{ clothes: "shirt", top: "blue", face: "shy" },
						{ idle: talk({ face: "shy" }) },
					)
						.at(-165, -270)
						.scaled(1.1),
					animal("", "dog", { size: 170 }, { idle: eat({ thing: icon("bone", 80) }) }).at(60, -430),
				],
				lastWord: ["dad", "妈，三分的事，说好不提的！", "man"],
			},
		}),
	};
});
