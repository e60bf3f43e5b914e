import { Level7012 } from "../../game/subLevelCode7/lineLevels";
import { portrait, wholePerson } from "../kit/figures";
import { waitingHall } from "../kit/places";
import { level } from "../level";
import { lineMatch } from "../scene/lineMatch";

export default level(Level7012, () => ({
	row: {
		configId: 7012,
		levelName: "搜索记录",
		title: "手机掉了一地！\n看看搜过什么，是谁的？",
		time: 120,
		tipType: "D",
	},
	...lineMatch(7012, waitingHall(), {
		left: [
			"monkey-face",
			portrait("princess", 60),
			"high-heeled-shoe",
			"sleeping-face",
			"pig-face",
			"fire",
			"full-moon",
			"cow-face",
			"folding-hand-fan",
			wholePerson("woman-merpeople", 60),
		],
	}),
}));
