import { Level5025 } from "../../game/subLevelCode5/clickFindLevels";
import { laugh, posing } from "../kit/figures";
import { classroom } from "../kit/places";
import { box, line, picture, shape } from "../kit/shapes";
import {
	blackboard,
	catHeadphones,
	cupboard,
	earbuds,
	faceReader,
	hoverboard,
	lamp,
	memoryStick,
	selfHeatingPot,
	smartSpeaker,
	smartWatch,
	table,
	tablet,
	windowFrame,
} from "../kit/things";
import { level } from "../level";
import { clickScene, refined, sought, under } from "../scene/clickScene";
import { carrying, folk, laid, nearest, onHooks, wearer } from "../scene/crowd";
import { put } from "../scene/findScene";
import { onlooker } from "../scene/people";
import { thing } from "../scene/thing";
import { words } from "../scene/words";

export default level(Level5025, () => {
	/** Of green canvas, like everybody's then; it is open, and far too full. */
	const satchel = picture(
		"full satchel",
		240,
		150,
		() =>
			shape("M14 16Q120 0 226 16L232 40H8z", "#3f5a30") +
			shape("M6 34Q120 50 234 34L226 138Q120 156 14 138z", "#7a9a52") +
			shape("M6 34Q120 50 234 34L233 52Q120 68 7 52z", "#94b468") +
			shape("M13 122Q120 140 227 122L226 138Q120 156 14 138z", "#63823f") +
			box(42, 44, 16, 52, "#5b7339", 4) +
			box(182, 44, 16, 52, "#5b7339", 4) +
			box(38, 80, 24, 18, "#e2c068", 4) +
			box(178, 80, 24, 18, "#e2c068", 4) +
			shape("M120 66L127 86H148L131 98L137 118L120 106L103 118L109 98L92 86H113z", "#d8382f") +
			line("M20 64V126M220 64V126", "#a9c47e", 3),
	);

	return {
		row: {
			configId: 5025,
			levelName: "怀旧上课",
			title: "1977年，书包里装了未来？\n找出12样后来才有的",
			time: 120,
			tipType: "D",
			lists: ["八十年代"],
		},
		card: { at: [10, -60], width: 620 },
		...clickScene(Level5025, {
			lastWord: ["teacher", "全部没收！……这个怎么开机？", "woman"],
			marker: true,
			place: classroom({ wall: "#e9dcc0", only: [], ownLamp: true }),
			things: [
				thing("board", blackboard({ width: 400, height: 230 }))
					.at(4, 366)
					.holding(words("好好学习", 62, [320, 80]).at(0, 20)),
				put("mantelpiece-clock", 4, 512, 70),
				under(put("world-map", -290, 420, 138), sought("刷脸点名", faceReader("boy"), -290, 392, 76), "up"),
				thing("window", windowFrame({ width: 140, height: 210 })).at(290, 390),
				put("potted-plant", 318, 322, 66),
				[-230, 230].map((x) => thing(`lamp ${x}`, lamp({ style: "hanging" })).at(x, 690)),
				onHooks(150, 356, 226, 100, "closed-umbrella", sought("平衡车上学", hoverboard())),
				laid(
					cupboard({ width: 250, height: 190 }),
					-230,
					-60,
					put("globe-showing-asia-australia", -78, 0, 80),
					sought("代背课文", smartSpeaker(), 4, 0, 76),
					put("trophy", 82, 0, 70),
				),
				sought("机器人同桌", "robot", -304, -112, 190),
				// She bends over him, with what she has taken away already.
				carrying(
					folk(
						"woman",
						216,
						-356,
						{ clothes: "tunic", top: "navy" },
						posing(
							{ handL: [108, 122], handR: [70, 42], lean: 6, head: 5 },
							{ face: "cross", watches: "down left", carries: true },
						),
						posing({ handL: [108, 122], handR: [70, 42] }, { face: "worried", carries: true }),
					)
						.scaled(1.3)
						.called("teacher"),
					{ left: sought("没收的手柄", "video-game", -34, 92, 120, -12) },
				),
				wearer(
					onlooker(
						"boy",
						"boy",
						{ top: "green", build: "small" },
						posing({ handL: [64, 92], handR: [84, 112] }, { face: "stuffed", watches: "up right" }),
						laugh(),
					)
						.at(-150, -392)
						.scaled(1.5),
					refined(sought("猫耳听课", catHeadphones(), -150, -14, 268), {
						rung: { x: -252, y: -73, size: 90 },
					}),
				),
				laid(
					table({ width: 720, height: 130 }),
					0,
					-400,
					// All of it has come out of one satchel.
					sought("也叫笔记本", "laptop", 176, 106, 136, 14),
					sought("不用包书皮", tablet(), 284, 124, 106, -14),
					put(satchel, 236, -12, 230),
					under(put("notebook", -292, 30, 104), sought("作业在U盘", memoryStick(), -292, 0, 84)),
					sought("上课煮火锅", selfHeatingPot(), -156, 0, 130),
					sought("手表对答案", smartWatch(), 84, -4, 60, 70),
					sought("催眠听力", earbuds(), 14, -4, 74),
				),
				nearest("potted-plant", "basketball", "books", "triangular-ruler"),
			],
		}),
	};
});
