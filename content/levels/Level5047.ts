import { Level5047 } from "../../game/subLevelCode5/clickFindLevels";
import { cry, laugh, nod, shock, sweat, talk } from "../kit/figures";
import { corridor } from "../kit/places";
import { board, table } from "../kit/things";
import { level } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { folk, laid, nearest, onBoard, onHooks } from "../scene/crowd";
import { put } from "../scene/findScene";
import { thing } from "../scene/thing";

export default level(Level5047, () => ({
	row: {
		configId: 5047,
		levelName: "怀旧收电费",
		title: "1986年，收电费的来了！\n找出13样后来才有的",
		time: 120,
		tipType: "D",
		lists: ["八十年代"],
	},
	...clickScene(Level5047, {
		lastWord: ["collector", "这个月的电费，够买一头牛！", "man"],
		marker: true,
		place: corridor({ wall: "#dfe3d0", without: ["plant"] }),
		things: [
			// Above the neighbours' doors and between them.
			onBoard(
				-190,
				190,
				384,
				84,
				"jar",
				sought("路由器", "wireless"),
				"mantelpiece-clock",
				sought("光盘", "dvd"),
			),
			sought("迪斯科球", "mirror-ball", 250, 368, 84),
			under(put("framed-picture", -170, 180, 112), sought("电脑", "desktop-computer", -170, 172, 76), "up"),
			put("calendar", 170, 230, 72),
			onBoard(122, 218, 76, 84, sought("机器人", "robot")),
			onHooks(250, 350, 140, 76, sought("耳机", "headphone")),
			thing("key hook", board({ width: 96, hooks: 1 })).at(-290, 160),
			// The collector has come, and the whole floor comes out.
			folk("old-woman", -214, -220, { clothes: "apron", top: "red" }, nod(), shock()).scaled(0.7),
			folk("man-bald", 112, -220, { top: "white" }, sweat(), cry()).scaled(0.72),
			laid(table({ width: 104, height: 100 }), -322, -270, sought("打印机", "printer", 0, 0, 84)),
			sought("电动车", "motor-scooter", 304, -190, 150),
			put("radio", 318, -142, 62),
			folk("man", -46, -300, { clothes: "uniform", top: "blue" }, talk(), talk())
				.scaled(0.84)
				.called("collector"),
			put("receipt", 58, -176, 66, -10),
			sought("扫码付款", "mobile-phone", -140, -136, 70, 10),
			folk("girl", 190, -320, { top: "yellow", build: "small" }, laugh(), laugh()).scaled(0.8),
			// On the floor.
			under(put("newspaper", -316, -326, 96), sought("游戏机", "video-game", -316, -332, 66)),
			under(
				put("toolbox", -186, -322, 104),
				sought("充电宝", "battery", -186, -330, 68),
				put("key", -290, 112, 70),
			),
			put("cat", 42, -330, 84),
			sought("无线鼠标", "computer-mouse", 116, -338, 66),
			sought("充电器", "electric-plug", 318, -326, 76, 16),
			nearest("potted-plant", "bucket", "basket", "thong-sandal"),
		],
	}),
}));
