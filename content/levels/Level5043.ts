import { Level5043 } from "../../game/subLevelCode5/clickFindLevels";
import { waitingHall } from "../kit/places";
import { board } from "../kit/things";
import { level } from "../level";
import { put } from "../scene/findScene";
import { differs, pairScene } from "../scene/pairScene";
import { onlooker } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level5043, () => ({
	row: {
		configId: 5043,
		levelName: "候机大厅",
		title: "飞机晚点五分钟！找出12处不同",
		time: 120,
		tipType: "D",
	},
	...pairScene(Level5043, {
		place: waitingHall({ width: 1200, only: [] }),
		ground: waitingHall({ only: [] }),
		things: [
			thing("board0", board({ width: 690 })).at(0, 131),
			put("parachute", -262, 174, 70),
			differs("蜜蜂", "airplane", "honeybee", -130, 174, 70),
			put("world-map", 2, 174, 70),
			put("helicopter", 123, 174, 70),
			differs("指南针", "mantelpiece-clock", "compass", 256, 174, 70),
			thing("board1", board({ width: 690 })).at(0, -6),
			put("ticket", -306, 44, 84),
			differs("纸箱", "luggage", "package", -103, 44, 84),
			put("seat", 7, 44, 84),
			put("sunglasses", 111, 44, 84),
			differs("椰子树", "potted-plant", "palm-tree", 303, 44, 84),
			onlooker("left", "woman-pilot", { clothes: "suit", top: "navy" }).at(-200, -112).scaled(0.37),
			onlooker("right", "man-beard", { clothes: "tshirt", top: "orange" }).at(190, -112).scaled(0.37),
			put("socks", -307, -50, 78),
			differs("乌龟", "backpack", "turtle", -104, -44, 78),
			put("guitar", 5, -50, 78),
			put("watch", 119, -51, 78),
			differs("茶壶", "handbag", "teapot", 305, -45, 78),
			put("identification-card", -282, -114, 68, 14),
			differs("巧克力", "identification-card", "chocolate-bar", -187, -108, 68),
			put("camera", -86, -123, 68),
			put("headphone", -1, -118, 68, -8),
			differs("甜甜圈", "headphone", "doughnut", 99, -118, 68),
			put("newspaper", 193, -118, 68, 8),
			put("blue-book", 276, -121, 68, 8),
			put("cup-with-straw", -286, -172, 66),
			differs("郁金香", "cup-with-straw", "tulip", -213, -189, 66),
			put("sandwich", -144, -171, 66),
			differs("砖", "sandwich", "brick", -78, -173, 66),
			put("umbrella", -2, -184, 66, 14),
			differs("小猪", null, "pig", 77, -188, 66),
			put("teddy-bear", 139, -178, 66, -8),
			differs("企鹅", "teddy-bear", "penguin", 210, -177, 66),
			put("key", 288, -181, 66, 14),
		],
	}),
}));
