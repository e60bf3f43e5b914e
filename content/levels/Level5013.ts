import { Level5013 } from "../../game/subLevelCode5/clickFindLevels";
import { beach } from "../kit/places";
import { level } from "../level";
import { put } from "../scene/findScene";
import { differs, pairScene } from "../scene/pairScene";
import { onlooker } from "../scene/people";

export default level(Level5013, () => ({
	row: {
		configId: 5013,
		levelName: "海边合影",
		title: "两张照片，同一片海？找出12处不同",
		time: 120,
		tipType: "D",
	},
	...pairScene(Level5013, {
		place: beach({ width: 1200 }),
		ground: beach({ only: [] }),
		things: [
			put("eagle", -263, 181, 70),
			differs("飞猪", "kite", "pig", -125, 179, 70),
			put("cloud", 2, 177, 70),
			differs("热狗", "airplane", "hot-dog", 130, 182, 70),
			put("dove", 258, 179, 70),
			put("sailboat", -299, 47, 84),
			differs("鲸鱼", "canoe", "spouting-whale", -107, 37, 84),
			put("ring-buoy", -2, 52, 84),
			put("coral", 111, 37, 84),
			differs("仙人掌", "palm-tree", "cactus", 301, 53, 84),
			onlooker("left", "woman-blonde-hair", { clothes: "swimsuit", top: "red" }).at(-190, -112).scaled(0.37),
			onlooker("right", "man-bald", { clothes: "trunks", top: "green" }).at(170, -112).scaled(0.37),
			put("beach-with-umbrella", -299, -56, 78),
			differs("冰块", "coconut", "ice", -113, -56, 78),
			put("squid", -1, -59, 78),
			put("lobster", 113, -49, 78),
			differs("西瓜", "volleyball", "watermelon", 305, -57, 78),
			put("one-piece-swimsuit", -285, -122, 68),
			differs("螃蟹请假了", "crab", "spider", -187, -123, 68),
			put("soft-ice-cream", -95, -117, 68, 14),
			put("dolphin", 5, -110, 68, 14),
			differs("高跟鞋", "thong-sandal", "high-heeled-shoe", 90, -120, 68),
			put("tropical-fish", 179, -116, 68, 14),
			put("tropical-drink", 285, -117, 68, 14),
			put("bucket", -278, -187, 66, 8),
			differs("蜗牛", "spiral-shell", "snail", -204, -177, 66, 14),
			put("pineapple", -125, -189, 66, -8),
			differs("企鹅", "seal", "penguin", -45, -174, 66, -8),
			put("sunglasses", 46, -181, 66, -8),
			differs("手机", null, "mobile-phone", 119, -183, 66),
			differs("肥皂", "lotion-bottle", "soap", 205, -183, 66, 8),
			put("shrimp", 287, -174, 66, 8),
		],
	}),
}));
