import { Level5015 } from "../../game/subLevelCode5/clickFindLevels";
import { zoo } from "../kit/places";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { put } from "../scene/findScene";
import { differs, pairScene } from "../scene/pairScene";
import { person } from "../scene/people";

export default level(Level5015, () => ({
	row: {
		configId: 5015,
		levelName: "动物园早班",
		title: "饲养员发现有人换了岗！找出12处不同",
		time: 120,
		tipType: "D",
	},
	thumb: cover("panda", { beside: "key" }),
	...pairScene(Level5015, {
		place: zoo({ width: 1200 }),
		ground: zoo({ only: [] }),
		things: [
			put("parrot", -262, 174, 58),
			differs("火箭", "owl", "rocket", -124, 159, 58),
			put("sun-with-face", -1, 161, 58),
			differs("气球", "dove", "balloon", 123, 162, 58),
			put("monkey", 260, 169, 58),
			put("giraffe", -299, 36, 84),
			differs("霸王龙", "elephant", "t-rex", -106, 36, 84),
			put("lion", 7, 39, 84),
			put("zebra", 112, 41, 84),
			differs("木马", "horse", "carousel-horse", 299, 39, 84),
			person("left", "man-farmer", { clothes: "overalls", top: "green" }).at(-210, -112).scaled(0.37),
			person("right", "girl", { clothes: "frock", top: "yellow", build: "small" }).at(190, -112).scaled(0.48),
			put("panda", -304, -60, 78),
			differs("北极熊", "bear", "polar-bear", -106, -59, 78),
			put("kangaroo", 8, -61, 78),
			put("flamingo", 106, -62, 78),
			differs("大公鸡", "peacock", "rooster", 307, -60, 78),
			put("turtle", -286, -124, 62),
			differs("石头", "hedgehog", "rock", -181, -136, 62),
			put("rabbit", -95, -132, 62, 14),
			put("fox", 3, -127, 62),
			differs("泰迪熊", "koala", "teddy-bear", 89, -129, 62),
			put("frog", 182, -126, 62),
			put("raccoon", 281, -124, 62, -8),
			put("banana", -280, -187, 54),
			differs("骨头", "carrot", "bone", -205, -195, 54),
			put("bucket", -116, -187, 54, -8),
			differs("冰淇淋", "leafy-green", "ice-cream", -38, -189, 54),
			put("snail", 36, -198, 54),
			differs("照相机", null, "camera", 115, -191, 54),
			differs("高跟鞋", "hiking-boot", "high-heeled-shoe", 205, -203, 54, 8),
			put("mouse", 278, -202, 54),
		],
	}),
}));
