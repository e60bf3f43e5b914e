import { Level7010 } from "../../game/subLevelCode7/lineLevels";
import { portrait } from "../kit/figures";
import { street } from "../kit/places";
import { level } from "../level";
import { lineMatch } from "../scene/lineMatch";

export default level(Level7010, () => ({
	row: {
		configId: 7010,
		levelName: "口头禅",
		title: "这句话，\n谁一天要说八百遍？",
		time: 120,
		tipType: "D",
	},
	...lineMatch(7010, street(), {
		right: [
			"scissors",
			"tooth",
			"clapper-board",
			"oncoming-bus",
			"heart-with-arrow",
			portrait("old-woman", 60),
			"clipboard",
			"watermelon",
			"television",
			"automobile",
		],
	}),
}));
