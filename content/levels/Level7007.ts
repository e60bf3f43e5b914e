import { Level7007 } from "../../game/subLevelCode7/lineLevels";
import { wholePerson } from "../kit/figures";
import { cafe } from "../kit/places";
import { level } from "../level";
import { lineMatch } from "../scene/lineMatch";

export default level(Level7007, () => ({
	row: {
		configId: 7007,
		levelName: "话里有话",
		title: "嘴上这么说，\n心里是怎么想的？",
		time: 120,
		tipType: "D",
	},
	...lineMatch(7007, cafe(), {
		right: [
			wholePerson("person-in-bed", 60),
			"purse",
			"fork-and-knife",
			"jeans",
			"pencil",
			"joystick",
			"face-with-steam-from-nose",
			"palms-up-together-light",
			"angry-face",
			"money-with-wings",
		],
	}),
}));
