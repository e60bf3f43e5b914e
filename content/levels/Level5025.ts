import { Level5025 } from "../../game/subLevelCode5/clickFindLevels";
import { type Color, eat, laugh, type Motion, posing, sleep, wave } from "../kit/figures";
import { classroom } from "../kit/places";
import {
	blackboard,
	catHeadphones,
	crate,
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
import { clickScene, sought, under } from "../scene/clickScene";
import { carrying, folk, laid, nearest, onHooks, wearer } from "../scene/crowd";
import { put } from "../scene/findScene";
import { onlooker } from "../scene/people";
import { thing } from "../scene/thing";
import { words } from "../scene/words";

const desk = table({ width: 280, height: 96 });

const pupil = (head: "boy" | "girl", x: number, foot: number, top: Color, does?: Motion, ending?: Motion) =>
	onlooker(`${head} ${x}`, head, { top, build: "small" }, does, ending).at(x, foot).scaled(0.74);

export default level(Level5025, () => ({
	row: {
		configId: 5025,
		levelName: "怀旧上课",
		title: "1977年，书包里装了未来？\n找出12样后来才有的",
		time: 120,
		tipType: "D",
		lists: ["八十年代"],
	},
	card: { at: [160, -90], width: 430 },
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
			onHooks(206, 370, 210, 88, "closed-umbrella", "broom"),
			laid(
				cupboard({ width: 250, height: 190 }),
				-210,
				-60,
				put("globe-showing-asia-australia", -78, 0, 80),
				sought("代背课文", smartSpeaker(), 4, 0, 76),
				put("trophy", 82, 0, 70),
			),
			// The back row.
			pupil("boy", -306, -150, "white", wave()),
			// One of them has seen who stands there.
			pupil(
				"girl",
				-146,
				-150,
				"red",
				posing({ handL: [60, 30], handR: [56, 176] }, { face: "shocked", watches: "right" }),
			),
			laid(
				desk,
				-224,
				-176,
				put("notebook", -80, 0, 54),
				sought("手表对答案", smartWatch(), -2, 0, 56, 10),
				put("pencil", 80, 0, 48),
			),
			wearer(
				pupil("boy", 20, -150, "green", laugh(), laugh()),
				sought("猫耳听课", catHeadphones(), 20, 34, 124),
			),
			sought("机器人同桌", "robot", 124, -10, 136),
			laid(desk, 80, -176, put("abacus", -104, 0, 54), sought("不用包书皮", tablet(), -22, -4, 72)),
			// The front row.
			pupil("girl", -280, -326, "pink", eat()).scaled(0.84),
			pupil("boy", -108, -326, "sky", sleep()).scaled(0.84),
			laid(
				table({ width: 340, height: 100 }),
				-196,
				-386,
				sought("催眠听力", earbuds(), 14, 0, 70),
				sought("上课煮火锅", selfHeatingPot(), -128, 0, 84),
			),
			under(put("backpack", -200, -346, 96), sought("作业在U盘", memoryStick(), -156, -336, 78)),
			// What she has taken away.
			sought("平衡车上学", hoverboard(), 84, -262, 130, 50),
			sought("没收的手柄", "video-game", 134, -276, 84, -12),
			put(crate({ style: "wood", width: 150, height: 100 }), 96, -340, 150),
			carrying(
				folk(
					"woman",
					264,
					-392,
					{ clothes: "tunic", top: "navy" },
					posing(
						{ handL: [108, 60], handR: [70, 42], lean: 2, head: 7 },
						{ face: "cross", looks: "left", carries: true },
					),
					posing({ handL: [108, 60], handR: [70, 42] }, { face: "worried", carries: true }),
				)
					.scaled(0.96)
					.called("teacher"),
				{ left: sought("也叫笔记本", "laptop", -46, -6, 130) },
			),
			nearest("potted-plant", "basketball", "books", "triangular-ruler"),
		],
	}),
}));
