import { Level7002 } from "../../game/subLevelCode7/lineLevels";
import { portrait, wholePerson } from "../kit/figures";
import { stage } from "../kit/places";
import { level } from "../level";
import { lineMatch } from "../scene/lineMatch";

export default level(Level7002, () => ({
	row: {
		configId: 7002,
		levelName: "我们的歌",
		title: "歌名里藏着歌手！\n是谁唱的，连给谁",
		time: 0,
		tipType: "D",
	},
	...lineMatch(7002, stage(), {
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
			"chicken",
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
