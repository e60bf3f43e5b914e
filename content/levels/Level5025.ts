import { Level5025 } from "../../game/subLevelCode5/clickFindLevels";
import { type Color, eat, laugh, type Motion, point, sleep, think, wave } from "../kit/figures";
import { classroom } from "../kit/places";
import {
	blackboard,
	cupboard,
	earbuds,
	faceReader,
	hoverboard,
	lamp,
	memoryStick,
	smartSpeaker,
	smartWatch,
	table,
	tablet,
	vrGoggles,
	windowFrame,
} from "../kit/things";
import { level } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { folk, inDepth, laid, nearest, onHooks } from "../scene/crowd";
import { put } from "../scene/findScene";
import { onlooker } from "../scene/people";
import { thing } from "../scene/thing";
import { words } from "../scene/words";

const desk = table({ width: 280, height: 96 });

const pupil = (head: "boy" | "girl", x: number, foot: number, top: Color, does?: Motion) =>
	onlooker(`${head} ${x}`, head, { top, build: "small" }, does).at(x, foot).scaled(0.74);

export default level(Level5025, () => ({
	row: {
		configId: 5025,
		levelName: "怀旧上课",
		title: "1977年，书包里装了未来？\n找出12样后来才有的",
		time: 120,
		tipType: "D",
		lists: ["八十年代"],
	},
	...clickScene(Level5025, {
		lastWord: ["teacher", "全部没收！……这个怎么开机？", "woman"],
		marker: true,
		place: classroom({ wall: "#e9dcc0", only: [], ownLamp: true }),
		things: [
			thing("board", blackboard({ width: 400, height: 230 }))
				.at(4, 366)
				.holding(words("好好学习", 62, [320, 80]).at(0, 44)),
			put("mantelpiece-clock", 4, 512, 70),
			sought("蹭网上课", "wireless", 128, 324, 72, -6),
			put("sunflower", -128, 326, 66),
			under(put("world-map", -290, 420, 138), sought("刷脸点名", faceReader("boy"), -290, 392, 76), "up"),
			thing("window", windowFrame({ width: 140, height: 210 })).at(290, 390),
			put("potted-plant", 318, 322, 66),
			[-230, 230].map((x) => thing(`lamp ${x}`, lamp({ style: "hanging" })).at(x, 690)),
			onHooks(-370, -206, 300, 76, "closed-umbrella", sought("VR春游", vrGoggles())),
			onHooks(134, 370, 242, 88, "broom", sought("平衡车上学", hoverboard()), "basket"),
			inDepth(
				laid(
					cupboard({ width: 250, height: 190 }),
					-168,
					-96,
					put("globe-showing-asia-australia", -78, 0, 74),
					sought("代背课文", smartSpeaker(), 4, 0, 70),
					put("trophy", 82, 0, 66),
				),
				folk("woman", 0, -170, { clothes: "tunic", top: "navy" }, point(), think())
					.scaled(0.62)
					.called("teacher"),
				pupil("boy", -294, -190, "white", wave()),
				pupil("girl", -148, -190, "red"),
				laid(
					desk,
					-222,
					-206,
					put("notebook", -76, 0, 50),
					sought("手表对答案", smartWatch(), 0, 0, 52, 10),
					put("pencil", 76, 0, 48),
				),
				pupil("boy", 156, -190, "green", laugh()),
				pupil("girl", 300, -190, "yellow"),
				laid(
					desk,
					226,
					-206,
					put("abacus", -76, 0, 50),
					sought("不用包书皮", tablet(), 4, -4, 66),
					put("books", 82, 0, 50),
				),
				pupil("boy", -300, -344, "sky", sleep()),
				laid(desk, -226, -368, sought("催眠听力", earbuds(), 14, 0, 66), put("frog", 96, 0, 58)),
				pupil("girl", 306, -344, "pink", eat()),
				laid(desk, 226, -368, sought("课间奶茶", "bubble-tea", -88, 0, 72)),
				sought("藏好的手柄", "video-game", 214, -334, 74, -8),
				under(put("backpack", -116, -328, 96), sought("作业在U盘", memoryStick(), -116, -356, 78)),
			),
			under(
				put("toolbox", 6, -316, 112),
				sought("也叫笔记本", "laptop", 6, -292, 78),
				put("key", 216, -244, 64),
			),
			nearest("potted-plant", "basketball", "books", "triangular-ruler"),
		],
	}),
}));
