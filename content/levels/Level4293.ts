import { Level4293 } from "../../game/subLevelCode4/Level4293";
import { level } from "../level";
import { wolfAtGrannys } from "./Level4251";

export default level(Level4293, () => ({
	...wolfAtGrannys(Level4293),
	row: {
		configId: 4293,
		levelName: "狼外婆又来了",
		title: "让小红帽变得难以下咽",
		time: 150,
		tipType: "E",
		lists: "none",
	},
}));
