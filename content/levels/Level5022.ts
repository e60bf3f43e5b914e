import { Level5022 } from "../../game/subLevelCode5/clickFindLevels";
import { laugh, rage, sweat, talk, think } from "../kit/figures";
import { diningRoom } from "../kit/places";
import { at, box, line, markup, mirrored, picture, times } from "../kit/shapes";
import {
	chair,
	cupboard,
	memoryStick,
	mosquitoBat,
	powerBank,
	printer3d,
	selfieStick,
	smartSpeaker,
	sweeper,
	table,
	tablet,
} from "../kit/things";
import { qrCode } from "../kit/things/qrCode";
import { level } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { folk, nearest, onBoard, onHooks, row } from "../scene/crowd";
import { put } from "../scene/findScene";
import { thing } from "../scene/thing";

/** A player's tiles, as the others see them. */
const tiles = picture(
	"row of tiles",
	132,
	36,
	() =>
		times(6, (i) => box(i * 22, 0, 21, 36, "#fffaf0", 4) + box(i * 22, 0, 21, 26, "#2f9e68", 4)) +
		line("M4 5H128", "#63c493", 2),
);

/** For somebody who peeps over the players' shoulders. */
const spy = picture("spying phone", 100, 170, () => mirrored(100, markup(selfieStick())));

const receiver = picture("code to pay", 70, 88, () =>
	[box(0, 0, 70, 82, "#2fb673", 8), at(7, 18, markup(qrCode(56))), box(8, 78, 54, 10, "#1f7d4d", 3)].join(""),
);

export default level(Level5022, () => ({
	row: {
		configId: 5022,
		levelName: "怀旧打牌",
		title: "1982年打牌，三缺一？\n找出13样后来才有的",
		time: 120,
		tipType: "D",
		lists: ["八十年代"],
	},
	card: { at: [-60, -20], width: 560 },
	...clickScene(Level5022, {
		lastWord: ["grandpa", "它会算牌！这局不算！", "oldMan"],
		place: diningRoom({ wall: "#e6d0a8", only: ["window", "lamp"] }),
		things: [
			onHooks(130, 368, 500, 84, "closed-umbrella", "womans-hat", "basket"),
			onBoard(130, 368, 278, 80, "abacus", sought("报牌音箱", smartSpeaker()), "books"),
			onBoard(170, 368, 146, 80, sought("DVD", "dvd"), "amphora"),
			sought("电蚊拍", mosquitoBat(), 84, 410, 68, 14),
			under(
				put("spider-web", 40, 214, 120),
				sought("无线网", "wireless", 40, 214, 72),
				put("broom", 330, -20, 100, -10),
			),
			thing("cupboard", cupboard({ width: 290, height: 250, color: "#c08a58" })).at(-225, -39),
			row(
				-362,
				-88,
				84,
				88,
				sought("网上麻将", tablet("mahjong-red-dragon")),
				"radio",
				sought("3D打印牌", printer3d("mahjong-red-dragon")),
			),
			// Three play, one looks on, and somebody has taken the free chair.
			folk("man-beard", 252, -170, { top: "teal" }, laugh()).scaled(0.5),
			sought("偷看神器", spy, 194, -20, 64),
			folk("old-man", -86, -290, { clothes: "tunic", top: "grey" }, think(), rage())
				.scaled(0.78)
				.called("grandpa"),
			folk("woman-curly-hair", 78, -290, { clothes: "frock", top: "red" }, talk()).scaled(0.78),
			folk("man-bald", -270, -318, { top: "white" }, sweat()).scaled(0.78),
			put("mahjong-red-dragon", -346, -222, 56, 14),
			put(chair({ width: 130, height: 250 }), 300, -242, 130),
			sought("机器人", "robot", 300, -186, 118),
			thing("table", table({ width: 470, height: 180, cloth: "#7fb08a" })).at(0, -272),
			under(put("top-hat", -186, -140, 98), sought("奶茶", "bubble-tea", -186, -146, 68), "up"),
			put(tiles, -92, -162, 120),
			under(put("mahjong-red-dragon", 4, -146, 80), sought("外挂U盘", memoryStick(), 4, -152, 70)),
			put(tiles, 100, -162, 120),
			sought("扫码付账", receiver, 196, -146, 58),
			// Under the table and around it.
			put("cat", -80, -314, 104),
			put("thong-sandal", 30, -352, 50, 16),
			put("coin", 96, -318, 42),
			sought("扫地机", sweeper(), -300, -350, 110),
			put("peanuts", -205, -350, 54, 16),
			put("mahjong-red-dragon", 160, -354, 50, 30),
			sought("充电宝", powerBank(), 322, -348, 58),
			nearest("basket", "teapot", "tangerine", "game-die"),
		],
	}),
}));
