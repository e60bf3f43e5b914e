import { Level5047 } from "../../game/subLevelCode5/clickFindLevels";
import { breathe, carry, cry, greet, laugh, nod, shock, talk } from "../kit/figures";
import { livingRoom } from "../kit/places";
import {
	airFryer,
	bladelessFan,
	board,
	catHeadphones,
	door,
	fingerLock,
	hoverboard,
	lamp,
	powerBank,
	router,
	smartMeter,
	smartSpeaker,
	sofa,
	sweeper,
	table,
	television,
	vrGoggles,
	wallClock,
} from "../kit/things";
import { qrCode } from "../kit/things/qrCode";
import { level } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { beast, carrying, folk, inDepth, laid, nearest, onBoard, wearer } from "../scene/crowd";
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
	card: { at: [40, -90], width: 640 },
	...clickScene(Level5047, {
		lastWord: ["collector", "这个月的电费，够买一头牛！", "man"],
		marker: true,
		place: livingRoom({ wall: "#dfe3d0", only: [] }),
		things: [
			thing("lamp", lamp({ style: "hanging" })).at(-150, 560),
			put(wallClock(), 262, 420, 118),
			// Everything runs on electricity, and the meter has counted it.
			onBoard(
				-366,
				-110,
				280,
				76,
				"radio",
				under(put("potted-plant", 0, 10, 104), sought("会说话的音箱", smartSpeaker()), "right"),
				sought("无线网", router()),
			),
			under(
				put("framed-picture", -20, 288, 178),
				sought("平板电视", television({ on: true }), -20, 284, 150),
				"up",
			),
			thing("door", door({ width: 220, height: 430, open: true })).at(262, 86),
			sought("智能电表", smartMeter(), 112, 250, 84),
			thing("key rack", board({ width: 64, hooks: 1 })).at(112, 172),
			sought("指纹锁", fingerLock(), 192, 92, 52),
			inDepth(
				thing("sofa", sofa({ width: 400, height: 210 })).at(-130, -34),
				folk("old-woman", -146, -146, { clothes: "apron", top: "red", pose: "sits" }, nod(), shock()).scaled(
					0.64,
				),
				wearer(
					folk("man-bald", -14, -146, { top: "white", pose: "sits" }, greet(), cry()).scaled(0.66),
					sought("VR眼镜", vrGoggles(), -14, 34, 100),
				),
				laid(
					table({ width: 120, height: 90 }),
					-316,
					-250,
					sought("无叶风扇", bladelessFan(), -20, 0, 84),
					sought("空气炸锅", airFryer(), 30, 0, 64),
				),
				carrying(
					folk(
						"man",
						206,
						-352,
						{ clothes: "uniform", top: "blue" },
						carry({ face: "content" }),
						talk({ side: "right" }),
					)
						.scaled(0.87)
						.called("collector"),
					{ left: sought("扫码交费", qrCode(), 0, 0, 92), right: put("receipt", 0, -10, 84, -10) },
				),
				[
					sought("平衡车", hoverboard(), -214, -344, 150),
					...wearer(
						folk(
							"girl",
							-214,
							-326,
							{ top: "yellow", build: "small" },
							greet({ side: "left" }),
							laugh(),
						).scaled(0.82),
						sought("猫耳耳机", catHeadphones(), -204, -150, 130, -6),
					),
				],
				[sought("扫地机器人", sweeper(), -30, -330, 140), beast("cat", -30, -320, 110, breathe())],
				under(
					put("toolbox", 306, -330, 104),
					sought("充电宝", powerBank(), 306, -334, 56),
					put("key", 112, 134, 56),
				),
			),
			nearest("potted-plant", "bucket", "basket", "thong-sandal"),
		],
	}),
}));
