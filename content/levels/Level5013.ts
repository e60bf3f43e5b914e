import { Level5013 } from "../../game/subLevelCode5/clickFindLevels";
import { beach } from "../kit/places";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { put } from "../scene/findScene";
import { differs, pairScene } from "../scene/pairScene";
import { person } from "../scene/people";

export default level(Level5013, () => ({
	row: {
		configId: 5013,
		levelName: "海边合影",
		title: "两张照片，同一片海？找出12处不同",
		time: 120,
		tipType: "D",
	},
	thumb: cover("beach-with-umbrella", { beside: "crab" }),
	...pairScene(Level5013, {
		place: beach({ width: 1200 }),
		ground: beach({ only: [] }),
		things: [
			put("bird", -263, 175, 58),
			differs("飞猪", "kite", "pig", -125, 173, 58),
			put("cloud", 2, 171, 58),
			differs("热狗", "airplane", "hot-dog", 130, 176, 58),
			put("dove", 258, 173, 58),
			put("sailboat", -299, 47, 84),
			differs("鲸鱼尾巴", "canoe", "spouting-whale", -107, 37, 84),
			put("ring-buoy", -2, 52, 84),
			put("coral", 111, 37, 84),
			differs("仙人掌", "palm-tree", "cactus", 301, 53, 84),
			person("left", "woman-blonde-hair", { clothes: "swimsuit", top: "red" }).at(-190, -112).scaled(0.37),
			person("right", "man-bald", { clothes: "trunks", top: "green" }).at(170, -112).scaled(0.37),
			put("beach-with-umbrella", -299, -64, 78),
			differs("冰块", "coconut", "ice", -113, -64, 78),
			put("squid", -1, -67, 78),
			put("lobster", 113, -57, 78),
			differs("西瓜", "volleyball", "watermelon", 305, -65, 78),
			put("one-piece-swimsuit", -285, -136, 62),
			differs("螃蟹请假了", "crab", "spider", -187, -137, 62),
			put("soft-ice-cream", -95, -131, 62, 14),
			put("dolphin", 5, -124, 62, 14),
			differs("高跟鞋", "thong-sandal", "high-heeled-shoe", 90, -134, 62),
			put("tropical-fish", 179, -130, 62, 14),
			put("tropical-drink", 285, -131, 62, 14),
			put("bucket", -278, -201, 54, 8),
			differs("蜗牛", "spiral-shell", "snail", -204, -191, 54, 14),
			put("pineapple", -125, -203, 54, -8),
			differs("企鹅", "seal", "penguin", -45, -188, 54, -8),
			put("sunglasses", 46, -195, 54, -8),
			differs("遥控器", null, "mobile-phone", 119, -197, 54),
			differs("鞋油", "lotion-bottle", "soap", 205, -197, 54, 8),
			put("shrimp", 287, -188, 54, 8),
		],
	}),
}));
