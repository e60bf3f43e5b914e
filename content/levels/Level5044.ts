import { Level5044 } from "../../game/subLevelCode5/clickFindLevels";
import { schoolYard } from "../kit/places";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { put } from "../scene/findScene";
import { differs, pairScene } from "../scene/pairScene";
import { person } from "../scene/people";

export default level(Level5044, () => ({
	row: {
		configId: 5044,
		levelName: "运动会",
		title: "体育老师系了个鞋带！找出12处不同",
		time: 120,
		tipType: "D",
	},
	thumb: cover("trophy", { beside: "running-shoe" }),
	...pairScene(Level5044, {
		place: schoolYard({ width: 1200 }),
		ground: schoolYard({ only: [] }),
		things: [
			put("cricket-game", -264, 172, 58),
			differs("海盗旗", "triangular-flag", "pirate-flag", -132, 165, 58),
			put("balloon", 1, 163, 58),
			put("volleyball", 124, 175, 58),
			differs("飞盘", "bird", "flying-disc", 257, 176, 58),
			put("badminton", -296, 40, 84),
			differs("蜘蛛网", "goal-net", "spider-web", -115, 53, 84),
			put("trophy", 0, 42, 84),
			put("goggles", 117, 50, 84),
			differs("冰淇淋", "megaphone", "soft-ice-cream", 306, 46, 84),
			person("left", "man-bald", { clothes: "sporty", top: "red" }).at(-200, -112).scaled(0.37),
			person("right", "girl", { clothes: "sporty", top: "blue" }).at(190, -112).scaled(0.37),
			put("boxing-glove", -307, -51, 78),
			differs("指南针", "stopwatch", "compass", -115, -62, 78),
			put("bicycle", 5, -62, 78),
			put("rugby-football", 105, -50, 78),
			differs("蛋糕", "drum", "birthday-cake", 293, -63, 78),
			put("sports-medal", -281, -136, 62),
			differs("西瓜", "soccer-ball", "watermelon", -189, -139, 62, 8),
			put("basketball", -97, -130, 62, 14),
			put("tennis", 7, -132, 62),
			differs("平底锅", "ping-pong", "cooking", 98, -126, 62),
			put("skateboard", 179, -139, 62),
			put("yo-yo", 276, -122, 62, 8),
			put("running-shoe", -292, -193, 54),
			differs("溜冰鞋", "running-shoe", "ice-skate", -218, -196, 54, -8),
			put("1st-place-medal", -137, -201, 54, -8),
			differs("饼干", "1st-place-medal", "cookie", -67, -186, 54, 8),
			put("stopwatch", -2, -203, 54, 14),
			differs("乌龟", null, "turtle", 71, -193, 54, -8),
			put("banana", 149, -203, 54, 8),
			differs("回力镖", "banana", "boomerang", 222, -202, 54, 14),
			put("socks", 286, -195, 54),
		],
	}),
}));
