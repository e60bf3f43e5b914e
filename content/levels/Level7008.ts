import { Level7008 } from "../../game/subLevelCode7/lineLevels";
import { snowLand } from "../kit/places";
import { level } from "../level";
import { lineMatch } from "../scene/lineMatch";

export default level(Level7008, () => ({
	row: {
		configId: 7008,
		levelName: "最怕什么",
		title: "天不怕地不怕，\n就怕遇见它！",
		time: 120,
		tipType: "D",
	},
	...lineMatch(7008, snowLand(), {
		right: [
			"tulip",
			"cactus",
			"wind-face",
			"clapping-hands-light",
			"garlic",
			"low-battery",
			"broom",
			"dog-face",
			"pot-of-food",
			"speaker-high-volume",
		],
	}),
}));
