import { Level5022 } from "../../game/subLevelCode5/clickFindLevels";
import { breathe, carry, laugh, posing, rage, sweat, talk } from "../kit/figures";
import { diningRoom } from "../kit/places";
import { at, box, line, markup, mirrored, picture, times } from "../kit/shapes";
import {
	chair,
	cupboard,
	drone,
	memoryStick,
	mosquitoBat,
	powerBank,
	printer3d,
	selfieStick,
	smartSpeaker,
	sweeper,
	table,
	tablet,
	vrGoggles,
} from "../kit/things";
import { qrCode } from "../kit/things/qrCode";
import { level } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { carrying, folk, nearest, onBoard, onHooks, row, wearer } from "../scene/crowd";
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
		title: "1982年打牌，三缺一？\n找出12样后来才有的",
		time: 120,
		tipType: "D",
		lists: ["八十年代"],
	},
	card: { at: [-60, -6], width: 640 },
	...clickScene(Level5022, {
		lastWord: ["grandpa", "它会算牌！这局不算！", "oldMan"],
		place: diningRoom({ wall: "#e6d0a8", only: ["window", "lamp"] }),
		things: [
			onHooks(120, 368, 500, 84, "closed-umbrella", sought("电蚊拍", mosquitoBat()), "womans-hat"),
			onBoard(130, 368, 196, 84, "abacus", sought("报牌音箱", smartSpeaker()), "books"),
			thing("cupboard", cupboard({ width: 290, height: 250, color: "#c08a58" })).at(-225, -19),
			row(
				-362,
				-88,
				104,
				92,
				sought("网上麻将", tablet("mahjong-red-dragon")),
				"radio",
				sought("3D打印牌", printer3d("mahjong-red-dragon")),
			),
			// Three play, one looks on, and somebody has taken the free chair.
			carrying(folk("man-beard", 168, -90, { top: "teal" }, carry({ face: "happy" })).scaled(0.6), {
				left: sought("偷看神器", spy, -10, 104, 74),
			}),
			folk(
				"old-man",
				-110,
				-290,
				{ clothes: "tunic", top: "grey" },
				posing({ handL: [72, 40], handR: [24, 70], lean: -5, head: -7 }, { face: "cross", looks: "right" }),
				rage(),
			)
				.scaled(0.9)
				.called("grandpa"),
			wearer(
				folk("woman-curly-hair", 56, -290, { clothes: "frock", top: "red" }, talk(), laugh()).scaled(0.78),
				sought("透视眼镜", vrGoggles(), 56, -24, 132),
			),
			folk("man-bald", -264, -340, { top: "white" }, sweat(), breathe({ face: "happy" })).scaled(0.86),
			put("mahjong-red-dragon", -338, -230, 60, 14),
			put(chair({ width: 190, height: 340 }), 276, -216, 200),
			sought("机器人补位", "robot", 276, -150, 260),
			thing("table", table({ width: 590, height: 180, cloth: "#7fb08a" })).at(50, -282),
			under(put("top-hat", -186, -150, 104), sought("帽藏无人机", drone(), -186, -150, 90), "up"),
			put(tiles, -92, -172, 120),
			under(put("mahjong-red-dragon", 4, -156, 84), sought("外挂U盘", memoryStick(), 4, -162, 74)),
			put(tiles, 96, -172, 120),
			sought("扫码付账", receiver, 176, -156, 62),
			// Under the table and around it.
			sought("扫走一张牌", sweeper(), 40, -370, 130),
			put("mahjong-red-dragon", 44, -346, 50, 16),
			put("cat", -90, -336, 110),
			sought("机器人点心", powerBank(), 340, -336, 68),
			nearest("basket", "teapot", "tangerine", "game-die"),
		],
	}),
}));
