import { Level7006 } from "../../game/subLevelCode7/lineLevels";
import { bathroom } from "../kit/places";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { lineMatch } from "../scene/lineMatch";

export default level(Level7006, () => ({
	row: {
		configId: 7006,
		levelName: "是谁的歌",
		title: "歌词说的就是自己，\n猜猜是谁在唱",
		time: 0,
		tipType: "D",
	},
	thumb: cover("studio-microphone", { beside: "soap" }),
	...lineMatch(7006, bathroom({ only: [] }), { songs: true }),
}));
