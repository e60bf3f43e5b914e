import { Level7009 } from "../../game/subLevelCode7/lineLevels";
import { garden } from "../kit/places";
import { table } from "../kit/things";
import { level } from "../level";
import { lineMatch } from "../scene/lineMatch";

export default level(Level7009, () => ({
	row: {
		configId: 7009,
		levelName: "猜谜大会",
		title: "十一个谜语！\n谜底站错了队，连回去",
		time: 120,
		tipType: "D",
	},
	...lineMatch(7009, garden(), {
		right: [
			"droplet",
			table(),
			"teapot",
			"trophy",
			"tear-off-calendar",
			"name-badge",
			"hourglass-done",
			"star",
			"wastebasket",
			"dog-face",
			"feather",
		],
	}),
}));
