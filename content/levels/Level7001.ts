import { Level7001 } from "../../game/subLevelCode7/lineLevels";
import { portrait, wholePerson } from "../kit/figures";
import { weddingHall } from "../kit/places";
import { level } from "../level";
import { lineMatch } from "../scene/lineMatch";

export default level(Level7001, () => ({
	row: {
		configId: 7001,
		levelName: "人物关系",
		title: "谁是谁的谁？\n连一连，别乱点鸳鸯谱",
		time: 120,
		tipType: "D",
	},
	...lineMatch(7001, weddingHall({ only: ["arch"] }), {
		right: [
			portrait("old-man", 60),
			portrait("man", 60),
			"purse",
			portrait("man-bald", 60),
			"sewing-needle",
			"folding-hand-fan",
			wholePerson("man-elf", 60),
			"cat",
			wholePerson("person-in-bed", 60),
			"1st-place-medal",
		],
	}),
}));
