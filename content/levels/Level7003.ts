import { Level7003 } from "../../game/subLevelCode7/lineLevels";
import { eat, hop, talk, wholePerson } from "../kit/figures";
import { icon } from "../kit/icons";
import { studio } from "../kit/places";
import { level } from "../level";
import { lineMatch } from "../scene/lineMatch";
import { animal, person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level7003, () => ({
	row: {
		configId: 7003,
		levelName: "经典主题曲",
		title: "听听主题曲，\n猜猜是哪部戏",
		time: 0,
		tipType: "D",
	},
	...lineMatch(7003, studio(), {
		plate: "film",
		watches: animal("", "monkey", {}, { marvels: hop }),
		card: { at: [0, 0], width: 700 },
		who: [
			person(
				"",
				"man-bald",
				{ clothes: "robe", top: "orange", holds: icon("steaming-bowl", 110) },
				{ idle: eat },
			).at(190, -230),
			thing("", icon("clapper-board", 130)).at(-10, -440),
			animal("monkey", "monkey", { size: 330 }, { idle: talk }).at(-170, -330),
		],
		lastWord: ["monkey", "师父又丢了！下集接着找！", "animal"],
		songs: [
			["fate", "strings", "bubble"],
			["farewell", "zheng", "gong"],
			["bride", "pluck", "spring"],
			["waltz", "flute", "phone"],
			["jasmine", "zheng", "tiles"],
			["sweets", "box", "eat"],
			["gallop", "pluck", "sword"],
			["creeping", "marimba", "keyboard"],
			["funeral", "reed", "knock"],
			["space", "reed", "drink"],
		],
		right: [
			"tropical-fish",
			"monkey-face",
			"rabbit-face",
			"desert-island",
			"mahjong-red-dragon",
			"candy",
			wholePerson("ninja", 60),
			"fishing-pole",
			"man-zombie",
			"steaming-bowl",
		],
	}),
}));
