import { Level5038 } from "../../game/subLevelCode5/clickFindLevels";
import { office } from "../kit/places";
import { board } from "../kit/things";
import { level } from "../level";
import { put } from "../scene/findScene";
import { differs, pairScene } from "../scene/pairScene";
import { onlooker } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level5038, () => ({
	row: {
		configId: 5038,
		levelName: "加班的夜晚",
		title: "保安说没人来过！找出12处不同",
		time: 120,
		tipType: "D",
	},
	...pairScene(Level5038, {
		place: office({ width: 1200, only: [] }),
		ground: office({ only: [] }),
		things: [
			thing("board0", board({ width: 690 })).at(0, 131),
			put("paperclip", -255, 174, 70),
			differs("月饼", "mantelpiece-clock", "moon-cake", -126, 174, 70),
			put("chart-increasing", 7, 174, 70),
			put("calendar", 135, 174, 70),
			differs("相框里的羊", "framed-picture", "ewe", 266, 174, 70),
			thing("board1", board({ width: 690 })).at(0, -6),
			put("cactus", -298, 44, 84),
			differs("面包", "printer", "bread", -114, 44, 84),
			put("file-cabinet", 2, 44, 84),
			put("file-folder", 111, 44, 84),
			differs("圣诞树", "potted-plant", "christmas-tree", 295, 44, 84),
			onlooker("left", "woman", { clothes: "suit", top: "navy" }).at(-200, -112).scaled(0.37),
			onlooker("right", "man-student", { clothes: "shirt", top: "white" }).at(190, -112).scaled(0.37),
			put("trophy", -303, -44, 78),
			differs("电视", "desktop-computer", "television", -112, -41, 78),
			put("telephone", 3, -45, 78),
			put("glasses", 118, -48, 78),
			differs("千层饼", "books", "pancakes", 306, -52, 78),
			put("light-bulb", -274, -108, 68),
			differs("三明治", "laptop", "sandwich", -192, -121, 68, -8),
			put("mobile-phone", -96, -121, 68),
			put("pushpin", 7, -118, 68, 8),
			differs("真老鼠", "computer-mouse", "mouse", 86, -117, 68, 8),
			put("keyboard", 182, -114, 68),
			put("memo", 286, -111, 68),
			put("hot-beverage", -290, -183, 66, -8),
			differs("奶茶", "hot-beverage", "bubble-tea", -217, -181, 66),
			put("briefcase", -142, -189, 66, 14),
			differs("小床", "briefcase", "bed", -66, -176, 66, -8),
			put("pen", -6, -175, 66, -8),
			differs("拖鞋", null, "thong-sandal", 79, -175, 66, 8),
			put("scissors", 146, -175, 66),
			differs("剪刀手", "scissors", "victory-hand", 224, -186, 66),
			put("paperclip", 292, -188, 66, -8),
		],
	}),
}));
