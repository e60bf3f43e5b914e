import { Level5035 } from "../../game/subLevelCode5/clickFindLevels";
import { livingRoom } from "../kit/places";
import { board } from "../kit/things";
import { level } from "../level";
import { put } from "../scene/findScene";
import { differs, pairScene } from "../scene/pairScene";
import { onlooker } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level5035, () => ({
	row: {
		configId: 5035,
		levelName: "客厅捉贼",
		title: "小偷说他只是来坐坐！找出12处不同",
		time: 120,
		tipType: "D",
	},
	...pairScene(Level5035, {
		place: livingRoom({ width: 1200, only: [] }),
		ground: livingRoom({ only: [] }),
		things: [
			thing("board0", board({ width: 690 })).at(0, 131),
			put("books", -266, 174, 70),
			differs("镜子", "framed-picture", "mirror", -133, 174, 70),
			put("mantelpiece-clock", -7, 174, 70),
			put("crystal-ball", 129, 174, 70),
			differs("棒棒糖", "candle", "lollipop", 265, 174, 70),
			thing("board1", board({ width: 690 })).at(0, -6),
			put("umbrella", -293, 44, 84),
			differs("工具箱", "television", "toolbox", -103, 44, 84),
			put("potted-plant", 7, 44, 84),
			put("lipstick", 108, 44, 84),
			differs("火", "couch-and-lamp", "fire", 298, 44, 84),
			onlooker("left", "man-detective", { clothes: "suit", top: "brown" }).at(-200, -112).scaled(0.37),
			onlooker("right", "woman", { clothes: "frock", top: "mint" }).at(190, -112).scaled(0.37),
			put("musical-keyboard", -296, -45, 78),
			differs("吉他", "violin", "guitar", -104, -47, 78),
			put("pen", 3, -51, 78),
			put("radio", 109, -42, 78),
			differs("面包", "radio", "bread", 306, -46, 78),
			put("cat", -281, -110, 68),
			differs("小熊", "cat", "teddy-bear", -186, -114, 68),
			put("amphora", -91, -120, 68),
			put("telephone", 4, -124, 68),
			differs("香蕉", "telephone-receiver", "banana", 94, -119, 68),
			put("teapot", 181, -121, 68),
			put("bell", 273, -118, 68, 14),
			put("ring", -283, -178, 66, 8),
			differs("甜甜圈", "ring", "doughnut", -211, -178, 66),
			put("money-bag", -144, -184, 66),
			differs("土豆", "money-bag", "potato", -73, -173, 66),
			put("footprints", -7, -171, 66, 8),
			differs("手套", null, "gloves", 78, -176, 66, -8),
			put("socks", 147, -184, 66, -8),
			differs("鱼", "bone", "fish", 217, -181, 66),
			put("yarn", 294, -174, 66),
		],
	}),
}));
