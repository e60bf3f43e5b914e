import { Level7004 } from "../../game/subLevelCode7/lineLevels";
import { hop, point, posing, rage, talk } from "../kit/figures";
import { icon } from "../kit/icons";
import { classroom } from "../kit/places";
import { at, box, line, markup, picture, shape } from "../kit/shapes";
import { toned } from "../kit/toned";
import { level } from "../level";
import { lineMatch } from "../scene/lineMatch";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

/** Whose teeth were these? */
const chewed = picture(
	"chewed homework",
	190,
	110,
	() =>
		shape("M30 18L132 6L138 28Q122 30 126 44Q108 44 112 60Q96 62 104 80L18 92z", "#fffdf4") +
		line("M44 34L112 26M42 50L102 43M38 66L92 60", "#9db8dc", 4) +
		shape("M146 62L172 56L166 78L150 82zM128 92L144 90L140 102z", "#fffdf4"),
);

/** They share it. */
const desk = picture("school desk for two", 1100, 480, () =>
	[box(0, 30, 1100, 450, "#c98a52"), box(0, 0, 1100, 44, "#f0b878", 8), box(0, 38, 1100, 10, "#a86a3c")].join(
		"",
	),
);

/** Pulled down to the ears. */
const cap = picture("cap", 210, 210, () => at(14, 32, markup(icon("billed-cap", 180))));

export default level(Level7004, () => ({
	row: {
		configId: 7004,
		levelName: "我曾的歌",
		title: "小时候的歌，\n都是什么时候唱的？",
		time: 0,
		tipType: "D",
	},
	...lineMatch(7004, classroom({ only: ["board"] }), {
		plate: "page",
		onlookers: [
			// Whoever sits beside him in class has heard them all.
			person(
				"",
				"boy",
				{ animal: "cat-face", build: "small", clothes: "tshirt", top: "sky", bottom: "brown" },
				{
					idle: posing(
						{ handL: [62, 222], handR: [62, 222], lean: 10, head: 10 },
						{ face: "desperate", watches: "right" },
					),
				},
			)
				.at(-165, -690)
				.scaled(1.8),
			// With all his heart, and beside every note.
			person(
				"watcher",
				"boy",
				{ animal: "dog-face", build: "small", clothes: "tshirt", top: "yellow", hat: cap },
				{
					idle: posing(
						{ handR: [100, 200], handL: [50, 100], lean: -6, head: -16 },
						{ face: "wailing", thing: icon("microphone", 120), side: "left" },
					),
					marvels: hop({ thing: icon("microphone", 120) }),
				},
			)
				.at(165, -690)
				.scaled(1.95),
			thing("", toned(icon("musical-notes", 110), "#e0434d", 0.75))
				.at(-20, -130)
				.turned(18),
			thing("", desk).anchor(0.5, 1).at(0, -470),
			thing("", chewed).at(-70, -492),
		],
		who: [
			person("", "woman", { clothes: "shirt", top: "teal" }, { idle: rage }).at(-240, -215).scaled(1.1),
			person(
				"",
				"boy",
				{ build: "small", clothes: "tshirt", top: "yellow" },
				{ idle: point({ side: "right" }) },
			)
				.at(-55, -370)
				.scaled(1.25),
			thing("", chewed).at(75, -505),
			person(
				"dog",
				"boy",
				{ animal: "dog-face", build: "small", clothes: "tshirt", top: "yellow", hat: cap },
				{ idle: talk({ face: "shocked" }) },
			).at(215, -470),
		],
		lastWord: ["dog", "作业没带，\n怎么又赖我？", "animal"],
		songs: [
			["school", "box", "bell"],
			["happy", "flute", "whistle"],
			["fate", "strings", "glass"],
			["donkey", "pluck", "coin"],
			["tigers", "box", "snore", 0.7],
			["cancan", "marimba", "fire"],
			["bullfighter", "pluck", "cut"],
			["creeping", "marimba", "door"],
			["star", "flute", "wind"],
			["funeral", "reed", "cry"],
		],
		right: [
			"school",
			"tooth",
			"soccer-ball",
			"convenience-store",
			"sleepy-face",
			"cooking",
			"scissors",
			"television",
			"deciduous-tree",
			"hospital",
		],
	}),
}));
