import { Level5047 } from "../../game/subLevelCode5/clickFindLevels";
import { breathe, carry, cry, greet, laugh, posing, shock, talk } from "../kit/figures";
import { livingRoom } from "../kit/places";
import { line, picture, shape, times } from "../kit/shapes";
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

/** A year of electricity: it hangs down from his hand and runs on over the floor. */
const bill = picture("endless bill", 420, 300, () => {
	const paper = "#fffaf0";
	return (
		shape(
			"M300 10H376V214Q376 262 300 266H96Q60 266 44 282L4 274Q30 226 96 222H270Q300 220 300 200z",
			paper,
		) +
		shape(
			"M300 200Q300 220 270 222H96Q60 224 40 240L48 250Q70 240 96 240H290Q350 238 376 190V214Q376 262 300 266H96Q60 266 44 282L4 274Q30 226 96 222H270Q300 220 300 200z",
			"#e9dcc4",
		) +
		shape("M300 10l9.5 -8l9.5 8l9.5 -8l9.5 8l9.5 -8l9.5 8l9.5 -8l9.5 8z", paper) +
		times(7, (i) =>
			line(
				`M312 ${34 + i * 24}H${340 - (i % 3) * 6}M352 ${34 + i * 24}H364`,
				i === 3 ? "#f0464d" : "#8a7c70",
				5,
			),
		) +
		times(6, (i) => line(`M${264 - i * 32} 232V256`, "#a2937f", 5))
	);
});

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
			sought("指纹锁", fingerLock(), 192, 142, 52),
			inDepth(
				thing("sofa", sofa({ width: 400, height: 210 })).at(-130, -34),
				folk(
					"old-woman",
					-160,
					-146,
					{ clothes: "apron", top: "red", pose: "sits" },
					posing({ handL: [74, 190], handR: [74, 190], lean: -5 }, { face: "shocked" }),
					shock(),
				).scaled(0.76),
				wearer(
					folk("man-bald", -4, -146, { top: "white", pose: "sits" }, greet(), cry()).scaled(0.76),
					sought("VR眼镜", vrGoggles(), -4, 86, 116),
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
						190,
						-336,
						{ clothes: "uniform", top: "blue" },
						carry({ face: "sly" }),
						talk({ side: "right" }),
					)
						.scaled(1)
						.called("collector"),
					{ left: sought("扫码交费", qrCode(), 0, 0, 92), right: put(bill, -124, -50, 420) },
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
					put("toolbox", -326, -322, 100),
					sought("充电宝", powerBank(), -326, -326, 54),
					put("key", 112, 134, 56),
				),
			),
			nearest("potted-plant", "bucket", "basket", "thong-sandal"),
		],
	}),
}));
