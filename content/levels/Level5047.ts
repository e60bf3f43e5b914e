import { Level5047 } from "../../game/subLevelCode5/clickFindLevels";
import { carry, cry, laugh, nod, shock, sweat, talk } from "../kit/figures";
import { corridor } from "../kit/places";
import {
	bladelessFan,
	catHeadphones,
	chargingPole,
	fingerLock,
	hoverboard,
	powerBank,
	printer3d,
	router,
	smartMeter,
	smartSpeaker,
	sweeper,
	table,
	television,
} from "../kit/things";
import { qrCode } from "../kit/things/qrCode";
import { level } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { carrying, folk, laid, nearest, onBoard, row } from "../scene/crowd";
import { put } from "../scene/findScene";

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
			onBoard(-190, 190, 384, 84),
			row(-186, 6, 384, 84, "radio", sought("无线网", router())),
			row(96, 188, 384, 84, sought("会说话的音箱", smartSpeaker())),
			under(
				put("framed-picture", -170, 180, 112),
				sought("平板电视", television({ on: true }), -170, 176, 96),
				"up",
			),
			sought("智能电表", smartMeter(), 170, 236, 70),
			onBoard(122, 218, 76, 84, sought("无叶风扇", bladelessFan())),
			sought("指纹锁", fingerLock(), 262, 30, 58),
			// The collector has come, and the whole floor comes out.
			folk("old-woman", -214, -220, { clothes: "apron", top: "red" }, nod(), shock()).scaled(0.7),
			folk("man-bald", 112, -220, { top: "white" }, sweat(), cry()).scaled(0.72),
			laid(table({ width: 104, height: 100 }), -322, -270, sought("3D打印机", printer3d(), 0, 0, 88)),
			sought("充电桩", chargingPole(), 316, -196, 92),
			carrying(
				folk(
					"man",
					-46,
					-300,
					{ clothes: "uniform", top: "blue" },
					carry({ face: "content" }),
					talk({ side: "right" }),
				)
					.scaled(0.84)
					.called("collector"),
				{ left: sought("扫码交费", qrCode(), 0, 0, 74) },
			),
			put("receipt", 58, -176, 66, -10),
			folk("girl", 190, -320, { top: "yellow", build: "small" }, laugh(), laugh()).scaled(0.8),
			// On the floor.
			under(put("newspaper", -316, -326, 96), sought("扫地机器人", sweeper(), -316, -336, 96)),
			under(
				put("toolbox", -186, -322, 104),
				sought("充电宝", powerBank(), -186, -324, 56),
				put("key", 52, 410, 60),
			),
			put("cat", 42, -330, 84),
			sought("猫耳耳机", catHeadphones(), 116, -338, 70),
			sought("平衡车", hoverboard(), 306, -346, 112),
			nearest("potted-plant", "bucket", "basket", "thong-sandal"),
		],
	}),
}));
