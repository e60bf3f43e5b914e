import { Level5048 } from "../../game/subLevelCode5/clickFindLevels";
import { study } from "../kit/places";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { row, wallBoards } from "../scene/crowd";
import { put } from "../scene/findScene";
import { onlooker } from "../scene/people";

export default level(Level5048, () => ({
	row: {
		configId: 5048,
		levelName: "老师家访",
		title: "老师要来了！\n找出13样不能让她看见的",
		time: 120,
		tipType: "D",
	},
	thumb: cover("teacher", { beside: "video-game" }),
	...clickScene(Level5048, {
		marker: true,
		place: study({ only: [] }),
		things: [
			wallBoards(),
			put("mantelpiece-clock", -270, 482, 92),
			sought("零分奖状", "framed-picture", -145, 482, 92),
			put("calendar", 0, 482, 92),
			put("world-map", 141, 482, 92),
			put("trophy", 265, 482, 92),
			put("books", -276, 359, 102),
			sought("藏着的漫画", "newspaper", -137, 359, 102),
			put("potted-plant", -6, 359, 102),
			put("globe-showing-asia-australia", 143, 359, 102),
			put("jar", 277, 359, 102),
			put("teapot", -275, 226, 106),
			under(put("potted-plant", -128, 232, 119), sought("游戏手柄", "video-game", -128, 212, 78), "right"),
			put("books", 8, 226, 106),
			sought("没关的电视", "television", 135, 226, 106),
			put("abacus", 280, 226, 106),
			put("backpack", -288, 95, 100),
			sought("玩具枪", "water-pistol", -162, 95, 100),
			put("basket", -53, 95, 100),
			put("guitar", 58, 95, 100),
			under(put("backpack", 178, 101, 112), sought("零食山", "popcorn", 178, 82, 74)),
			put("umbrella", 282, 95, 100),
			onlooker("p1", "woman-white-hair", { clothes: "suit", top: "navy" }).at(-278, -192).scaled(0.58),
			onlooker("p2", "woman", { clothes: "apron", top: "pink" }).at(-86, -192).scaled(0.58),
			onlooker("p3", "boy", { top: "green", build: "small" }).at(102, -192).scaled(0.79),
			onlooker("p4", "man", { clothes: "shirt", top: "sky" }).at(292, -192).scaled(0.58),
			put("notebook", -174, -69, 84, 16),
			sought("代写的机器人", "robot", 0, -50, 84, -10),
			put("pencil", 189, -50, 84),
			put("crayon", -284, -236, 92),
			under(put("notebook", -202, -210, 103), sought("回力镖", "boomerang", -202, -227, 68), "up"),
			put("straight-ruler", -97, -234, 92),
			sought("青蛙", "frog", -4, -226, 92),
			put("scissors", 92, -237, 92, 16),
			put("memo", 202, -233, 92),
			put("paperclip", 298, -226, 92),
			put("socks", -294, -318, 82, 16),
			sought("作业喂了狗", "dog", -219, -332, 82, 10),
			put("candy", -136, -313, 82),
			under(put("books", -44, -308, 92), sought("平板", "laptop", -44, -323, 61)),
			put("yo-yo", 35, -317, 82, 10),
			sought("假发烧", "thermometer", 133, -309, 82, -10),
			put("soccer-ball", 209, -323, 82),
			sought("望远镜", "telescope", 291, -328, 82),
			row(-370, 370, -520, 110, "books", "pencil", "potted-plant", "abacus", "basket"),
		],
	}),
}));
