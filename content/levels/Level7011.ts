import { Level7011 } from "../../game/subLevelCode7/lineLevels";
import { study } from "../kit/places";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { lineMatch } from "../scene/lineMatch";

export default level(Level7011, () => ({
	row: {
		configId: 7011,
		levelName: "小时候的它",
		title: "大家小时候的照片，\n混在一起了！",
		time: 120,
		tipType: "D",
	},
	thumb: cover("frog", { beside: "baby" }),
	...lineMatch(7011, study()),
}));
