import { Level5043 } from "../../game/subLevelCode5/clickFindLevels";
import { waitingHall } from "../kit/places";
import { board } from "../kit/things";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { put } from "../scene/findScene";
import { differs, pairScene } from "../scene/pairScene";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level5043, () => ({
	row: {
		configId: 5043,
		levelName: "候机大厅",
		title: "飞机晚点五分钟！找出12处不同",
		time: 120,
		tipType: "D",
	},
	thumb: cover("airplane-departure", { beside: "luggage" }),
	...pairScene(Level5043, {
		place: waitingHall({ width: 1200, only: [] }),
		ground: waitingHall({ only: [] }),
		things: [
			thing("board0", board({ width: 690 })).at(0, 131),
			put("parachute", -262, 168, 58),
			differs("蜻蜓", "airplane", "honeybee", -130, 168, 58),
			put("world-map", 2, 168, 58),
			put("helicopter", 123, 168, 58),
			differs("指南针", "mantelpiece-clock", "compass", 256, 168, 58),
			thing("board1", board({ width: 690 })).at(0, -6),
			put("ticket", -306, 44, 84),
			differs("冰箱", "luggage", "package", -103, 44, 84),
			put("seat", 7, 44, 84),
			put("sunglasses", 111, 44, 84),
			differs("椰子树", "potted-plant", "palm-tree", 303, 44, 84),
			person("left", "woman-pilot", { clothes: "suit", top: "navy" }).at(-200, -112).scaled(0.37),
			person("right", "man-beard", { clothes: "tshirt", top: "orange" }).at(190, -112).scaled(0.37),
			put("socks", -307, -58, 78),
			differs("乌龟", "backpack", "turtle", -104, -52, 78),
			put("guitar", 5, -58, 78),
			put("watch", 119, -59, 78),
			differs("茶壶", "handbag", "teapot", 305, -53, 78),
			put("identification-card", -282, -128, 62, 14),
			differs("巧克力", "identification-card", "chocolate-bar", -187, -122, 62),
			put("camera", -86, -137, 62),
			put("headphone", -1, -132, 62, -8),
			differs("甜甜圈", "headphone", "doughnut", 99, -132, 62),
			put("newspaper", 193, -132, 62, 8),
			put("blue-book", 276, -135, 62, 8),
			put("cup-with-straw", -286, -186, 54),
			differs("花瓶", "cup-with-straw", "tulip", -213, -203, 54),
			put("sandwich", -144, -185, 54),
			differs("砖", "sandwich", "brick", -78, -187, 54),
			put("umbrella", -2, -198, 54, 14),
			differs("小猪", null, "pig", 77, -202, 54),
			put("teddy-bear", 139, -192, 54, -8),
			differs("企鹅", "teddy-bear", "penguin", 210, -191, 54),
			put("key", 288, -195, 54, 14),
		],
	}),
}));
