import { Level7004 } from "../../game/subLevelCode7/lineLevels";
import { hop, point, rage, talk } from "../kit/figures";
import { schoolYard } from "../kit/places";
import { level } from "../level";
import { lineMatch } from "../scene/lineMatch";
import { animal, person } from "../scene/people";

export default level(Level7004, () => ({
	row: {
		configId: 7004,
		levelName: "我曾的歌",
		title: "小时候的歌，\n都是什么时候唱的？",
		time: 0,
		tipType: "D",
	},
	...lineMatch(7004, schoolYard(), {
		plate: "page",
		watches: animal("", "dog", {}, { marvels: hop }),
		card: { at: [0, -20], width: 720 },
		who: [
			person("", "woman", { clothes: "shirt", top: "teal" }, { idle: rage }).at(-255, -210),
			person(
				"",
				"boy",
				{ build: "small", clothes: "tshirt", top: "yellow" },
				{ idle: point({ side: "right" }) },
			).at(-75, -290),
			animal("dog", "dog", { size: 260 }, { idle: talk({ face: "shocked" }) }).at(185, -350),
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
