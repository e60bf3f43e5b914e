import { Level5035 } from "../../game/subLevelCode5/clickFindLevels";
import { livingRoom } from "../kit/places";
import { board } from "../kit/things";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { put } from "../scene/findScene";
import { differs, pairScene } from "../scene/pairScene";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level5035, () => ({
	row: {
		configId: 5035,
		levelName: "客厅捉贼",
		title: "小偷说他只是来坐坐！找出12处不同",
		time: 120,
		tipType: "D",
	},
	thumb: cover("couch-and-lamp", { beside: "detective" }),
	...pairScene(Level5035, {
		place: livingRoom({ width: 1200, only: [] }),
		ground: livingRoom({ only: [] }),
		things: [
			thing("board0", board({ width: 690 })).at(0, 131),
			put("books", -266, 168, 58),
			differs("镜子", "framed-picture", "mirror", -133, 168, 58),
			put("mantelpiece-clock", -7, 168, 58),
			put("crystal-ball", 129, 168, 58),
			differs("棒棒糖", "candle", "lollipop", 265, 168, 58),
			thing("board1", board({ width: 690 })).at(0, -6),
			put("umbrella", -293, 44, 84),
			differs("微波炉", "television", "toolbox", -103, 44, 84),
			put("potted-plant", 7, 44, 84),
			put("lipstick", 108, 44, 84),
			differs("火炉", "couch-and-lamp", "fire", 298, 44, 84),
			person("left", "man-detective", { clothes: "suit", top: "brown" }).at(-200, -112).scaled(0.37),
			person("right", "woman", { clothes: "frock", top: "mint" }).at(190, -112).scaled(0.37),
			put("musical-keyboard", -296, -53, 78),
			differs("吉他", "violin", "guitar", -104, -55, 78),
			put("pen", 3, -59, 78),
			put("radio", 109, -50, 78),
			differs("面包", "radio", "bread", 306, -54, 78),
			put("cat", -281, -124, 62),
			differs("假猫", "cat", "teddy-bear", -186, -128, 62),
			put("amphora", -91, -134, 62),
			put("telephone", 4, -138, 62),
			differs("香蕉", "telephone-receiver", "banana", 94, -133, 62),
			put("teapot", 181, -135, 62),
			put("bell", 273, -132, 62, 14),
			put("ring", -283, -192, 54, 8),
			differs("甜甜圈", "ring", "doughnut", -211, -192, 54),
			put("money-bag", -144, -198, 54),
			differs("土豆", "money-bag", "potato", -73, -187, 54),
			put("footprints", -7, -185, 54, 8),
			differs("手套", null, "gloves", 78, -190, 54, -8),
			put("socks", 147, -198, 54, -8),
			differs("鱼骨头", "bone", "fish", 217, -195, 54),
			put("yarn", 294, -188, 54),
		],
	}),
}));
