import { Level7011 } from "../../game/subLevelCode7/lineLevels";
import { portrait } from "../kit/figures";
import { study } from "../kit/places";
import { disc, line, picture } from "../kit/shapes";
import { level } from "../level";
import { lineMatch } from "../scene/lineMatch";

const tadpole = picture(
	"tadpole",
	60,
	60,
	() =>
		line("M24 32Q36 46 42 34T56 32", "#3b3f4a", 7) +
		disc(19, 28, 16, "#3b3f4a") +
		disc(12, 24, 5, "#ffffff") +
		disc(11, 24, 2.5, "#000000"),
);

export default level(Level7011, () => ({
	row: {
		configId: 7011,
		levelName: "小时候的它",
		title: "小时候的照片混了！\n谁是谁，连一连",
		time: 120,
		tipType: "D",
	},
	...lineMatch(7011, study(), {
		right: [
			"ear-of-corn",
			"grapes",
			"bug",
			tadpole,
			"potato",
			"ewe",
			"beans",
			"fish",
			portrait("boy", 60),
			portrait("girl", 60),
		],
	}),
}));
