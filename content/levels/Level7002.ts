import { Level7002 } from "../../game/subLevelCode7/lineLevels";
import { cheer, dance, hop, portrait, shiver, wholePerson } from "../kit/figures";
import { icon } from "../kit/icons";
import { stage } from "../kit/places";
import { level } from "../level";
import { lineMatch } from "../scene/lineMatch";
import { animal, person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level7002, () => ({
	row: {
		configId: 7002,
		levelName: "我们的歌",
		title: "歌名里藏着歌手！\n是谁唱的，连给谁",
		time: 0,
		tipType: "D",
	},
	...lineMatch(7002, stage(), {
		plate: "ticket",
		watches: animal("", "octopus", {}, { marvels: hop }),
		card: { at: [0, -10], width: 700 },
		who: [
			animal("", "wolf", { size: 230, legs: "#4a4f66" }, { idle: dance }).at(-252, -190),
			person("", "man-bald", { clothes: "suit", top: "purple" }, { idle: dance }).at(185, -190),
			animal("", "octopus", { size: 170 }, { idle: cheer }).at(250, -450),
			thing("", icon("drum", 210)).at(-235, -210),
			thing("", icon("cloud-with-rain", 260)).at(0, 300),
			animal("hen", "rooster", { size: 300 }, { idle: shiver }).at(0, -280),
			thing("", icon("studio-microphone", 150)).at(-75, -420),
		],
		lastWord: ["hen", "再唱一首？行！\n先借把伞！", "animal"],
		songs: [
			["farmer", "pluck", "chicken"],
			["lullaby", "box", "snore", 0.9],
			["happy", "marimba", "burp"],
			["bullfighter", "reed", "ding", 0.9],
			["cancan", "box", "steps", 1.3],
			["farewell", "flute", "sigh", 0.6],
			["star", "box", "owl"],
			["organ", "strings", "howl"],
			["waltz", "pluck", "bubble"],
			["newYear", "zheng", "firecrackers"],
		],
		right: [
			"rooster",
			wholePerson("person-in-bed", 60),
			"face-with-hand-over-mouth",
			portrait("man-bald", 60),
			"ant",
			"snail",
			"owl",
			"wolf",
			"octopus",
			"dumpling",
		],
	}),
}));
