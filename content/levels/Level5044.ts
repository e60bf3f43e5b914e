import { Level5044 } from "../../game/subLevelCode5/clickFindLevels";
import { schoolYard } from "../kit/places";
import { level } from "../level";
import { put } from "../scene/findScene";
import { differs, pairScene } from "../scene/pairScene";
import { onlooker } from "../scene/people";

export default level(Level5044, () => ({
	row: {
		configId: 5044,
		levelName: "运动会",
		title: "体育老师系了个鞋带！找出12处不同",
		time: 120,
		tipType: "D",
	},
	...pairScene(Level5044, {
		place: schoolYard({ width: 1200 }),
		ground: schoolYard({ only: [] }),
		things: [
			put("kite", -264, 178, 70),
			differs("海盗旗", "triangular-flag", "pirate-flag", -132, 171, 70),
			put("balloon", 1, 169, 70),
			put("butterfly", 124, 181, 70),
			differs("飞盘", "bird", "flying-disc", 257, 182, 70),
			put("badminton", -296, 40, 84),
			differs("蜘蛛网", "goal-net", "spider-web", -115, 53, 84),
			put("trophy", 0, 42, 84),
			put("goggles", 117, 50, 84),
			differs("冰淇淋", "megaphone", "soft-ice-cream", 306, 46, 84),
			onlooker("left", "man-bald", { clothes: "sporty", top: "red" }).at(-200, -112).scaled(0.37),
			onlooker("right", "girl", { clothes: "sporty", top: "blue" }).at(190, -112).scaled(0.37),
			put("boxing-glove", -307, -43, 78),
			differs("指南针", "stopwatch", "compass", -115, -54, 78),
			put("bicycle", 5, -54, 78),
			put("rugby-football", 105, -42, 78),
			differs("蛋糕", "drum", "birthday-cake", 293, -55, 78),
			put("sports-medal", -281, -122, 68),
			differs("西瓜", "soccer-ball", "watermelon", -189, -125, 68, 8),
			put("basketball", -97, -116, 68, 14),
			put("tennis", 7, -118, 68),
			differs("平底锅", "ping-pong", "cooking", 98, -112, 68),
			put("skateboard", 179, -125, 68),
			put("yo-yo", 276, -108, 68, 8),
			put("running-shoe", -292, -179, 66),
			differs("溜冰鞋", "running-shoe", "ice-skate", -218, -182, 66, -8),
			put("1st-place-medal", -137, -187, 66, -8),
			differs("饼干", "1st-place-medal", "cookie", -67, -172, 66, 8),
			put("stopwatch", -2, -189, 66, 14),
			differs("乌龟", null, "turtle", 71, -179, 66, -8),
			put("banana", 149, -189, 66, 8),
			differs("回力镖", "banana", "boomerang", 222, -188, 66, 14),
			put("socks", 286, -181, 66),
		],
	}),
}));
