import { Level5048 } from "../../game/subLevelCode5/clickFindLevels";
import { study } from "../kit/places";
import { board } from "../kit/things";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { clickScene, sought } from "../scene/clickScene";
import { put } from "../scene/findScene";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level5048, () => ({
	row: {
		configId: 5048,
		levelName: "老师家访",
		title: "老师要来了！把13样不该让她看见的找出来",
		time: 120,
		tipType: "D",
	},
	thumb: cover("teacher", { beside: "video-game" }),
	...clickScene(Level5048, {
		place: study({ only: [] }),
		things: [
			put("mantelpiece-clock", -270, 482, 62),
			sought("零分奖状", "framed-picture", -145, 482, 62),
			put("calendar", 0, 482, 62),
			put("world-map", 141, 482, 62),
			put("trophy", 265, 482, 62),
			thing("board1", board({ width: 700 })).at(0, 299),
			put("books", -276, 345, 74),
			sought("藏着的漫画", "newspaper", -137, 345, 74),
			put("potted-plant", -6, 345, 74),
			put("globe-showing-asia-australia", 143, 345, 74),
			put("jar", 277, 345, 74),
			thing("board2", board({ width: 700 })).at(0, 164),
			put("teapot", -275, 212, 78),
			sought("游戏手柄", "video-game", -128, 212, 78),
			put("books", 8, 212, 78),
			sought("藏着的电视", "television", 135, 212, 78),
			put("abacus", 280, 212, 78),
			thing("board3", board({ width: 700 })).at(0, 36),
			put("backpack", -288, 84, 78),
			sought("玩具枪", "water-pistol", -162, 84, 78),
			put("basket", -53, 84, 78),
			put("guitar", 58, 84, 78),
			sought("零食山", "popcorn", 178, 84, 78),
			put("umbrella", 282, 84, 78),
			person("p1", "woman-white-hair", { clothes: "suit", top: "navy" }).at(-278, -192).scaled(0.62),
			person("p2", "woman", { clothes: "apron", top: "pink" }).at(-86, -192).scaled(0.62),
			person("p3", "boy", { top: "green", build: "small" }).at(102, -192).scaled(0.84),
			person("p4", "man", { clothes: "shirt", top: "sky" }).at(292, -192).scaled(0.62),
			put("notebook", -174, -69, 74, 16),
			sought("代写的机器人", "robot", 0, -50, 74, -10),
			put("pencil", 189, -50, 74),
			put("crayon", -284, -234, 74),
			sought("弹弓", "boomerang", -202, -213, 74),
			put("straight-ruler", -97, -232, 74),
			sought("青蛙", "frog", -4, -224, 74),
			put("scissors", 92, -235, 74, 16),
			put("memo", 202, -231, 74),
			put("paperclip", 298, -224, 74),
			put("socks", -294, -316, 64, 16),
			sought("作业喂了狗", "dog", -219, -330, 64, 10),
			put("candy", -136, -311, 64),
			sought("平板", "laptop", -44, -311, 64, 10),
			put("yo-yo", 35, -315, 64, 10),
			sought("假病历", "thermometer", 133, -307, 64, -10),
			put("soccer-ball", 209, -321, 64),
			sought("望远镜", "telescope", 291, -326, 64),
		],
	}),
}));
