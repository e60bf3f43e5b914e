import { Level5015 } from "../../game/subLevelCode5/clickFindLevels";
import { zoo } from "../kit/places";
import { level } from "../level";
import { put } from "../scene/findScene";
import { differs, pairScene } from "../scene/pairScene";
import { onlooker } from "../scene/people";

export default level(Level5015, () => ({
	row: {
		configId: 5015,
		levelName: "动物园早班",
		title: "饲养员发现有人换了岗！找出12处不同",
		time: 120,
		tipType: "D",
	},
	...pairScene(Level5015, {
		place: zoo({ width: 1200 }),
		ground: zoo({ only: [] }),
		things: [
			put("parrot", -262, 180, 70),
			differs("火箭", "owl", "rocket", -124, 165, 70),
			put("sun-with-face", -1, 167, 70),
			differs("气球", "dove", "balloon", 123, 168, 70),
			put("monkey", 260, 175, 70),
			put("giraffe", -299, 36, 84),
			differs("霸王龙", "elephant", "t-rex", -106, 36, 84),
			put("lion", 7, 39, 84),
			put("zebra", 112, 41, 84),
			differs("木马", "horse", "carousel-horse", 299, 39, 84),
			onlooker("left", "man-farmer", { clothes: "overalls", top: "green" }).at(-210, -112).scaled(0.37),
			onlooker("right", "girl", { clothes: "frock", top: "yellow", build: "small" })
				.at(190, -112)
				.scaled(0.48),
			put("panda", -304, -52, 78),
			differs("北极熊", "bear", "polar-bear", -106, -51, 78),
			put("kangaroo", 8, -53, 78),
			put("flamingo", 106, -54, 78),
			differs("大公鸡", "peacock", "rooster", 307, -52, 78),
			put("turtle", -286, -110, 68),
			differs("石头", "hedgehog", "rock", -181, -122, 68),
			put("rabbit", -95, -118, 68, 14),
			put("fox", 3, -113, 68),
			differs("泰迪熊", "koala", "teddy-bear", 89, -115, 68),
			put("frog", 182, -112, 68),
			put("raccoon", 281, -110, 68, -8),
			put("banana", -280, -173, 66),
			differs("骨头", "carrot", "bone", -205, -181, 66),
			put("bucket", -116, -173, 66, -8),
			differs("冰淇淋", "leafy-green", "ice-cream", -38, -175, 66),
			put("snail", 36, -184, 66),
			differs("照相机", null, "camera", 115, -177, 66),
			differs("高跟鞋", "hiking-boot", "high-heeled-shoe", 205, -189, 66, 8),
			put("mouse", 278, -188, 66),
		],
	}),
}));
