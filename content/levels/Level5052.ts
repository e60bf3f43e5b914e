import { Level5052 } from "../../game/subLevelCode5/clickFindLevels";
import { carry, posing } from "../kit/figures";
import { icon } from "../kit/icons";
import { weddingHall } from "../kit/places";
import { at, box, line, markup, picture } from "../kit/shapes";
import {
	blindBox,
	cupboard,
	drone,
	electricCrackers,
	ringLight,
	servingRobot,
	smartSpeaker,
	smartWatch,
	sweeper,
	table,
	tablet,
	television,
	windowFrame,
} from "../kit/things";
import { qrCode } from "../kit/things/qrCode";
import { level } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { carrying, folk, inDepth, laid, onBoard } from "../scene/crowd";
import { put } from "../scene/findScene";
import { thing } from "../scene/thing";
import { words } from "../scene/words";

const cord = picture("cord", 4, 400, () => box(0, 0, 4, 400, "#b5533c"));
/** Its foot is in the hand. */
const selfieStick = picture(
	"selfie stick",
	110,
	110,
	() =>
		line("M20 104L74 44", "#4b5563", 6) +
		line("M8 108L36 84", "#2b2f3a", 12) +
		at(48, 0, markup(icon("mobile-phone", 60)), 1, 12),
);
const banner = picture("banner", 340, 100, () => box(0, 0, 340, 100, "#d8343c", 10));

export default level(Level5052, () => ({
	row: {
		configId: 5052,
		levelName: "怀旧婚礼",
		title: "1984年的婚礼，红包扫码？\n找出13样后来才有的",
		time: 120,
		tipType: "D",
		lists: ["八十年代"],
	},
	card: { at: [0, -60], width: 720 },
	...clickScene(Level5052, {
		lastWord: ["grandma", "哎呀，红包扫到隔壁婚礼去了！", "oldWoman"],
		marker: true,
		place: weddingHall({ wall: "#f3d8c0", only: [] }),
		things: [
			thing("banner", banner)
				.at(16, 408)
				.holding(words("百年好合", 66, [330, 80], "#ffe08a")),
			[-318, -228, 228, 318].map((x) => thing(`cord ${x}`, cord).at(x, 700)),
			put("red-paper-lantern", -318, 460, 90),
			put("red-paper-lantern", -228, 470, 90),
			sought("电子鞭炮", electricCrackers(), 228, 452, 76),
			put("red-paper-lantern", 318, 460, 90),
			thing("window", windowFrame({ width: 200, height: 190 })).at(-252, 276),
			sought("无人机", drone(), -212, 262, 74),
			put("framed-picture", 20, 296, 96),
			onBoard(92, 208, 262, 76, "mantelpiece-clock"),
			inDepth(
				laid(
					cupboard({ width: 230, height: 190 }),
					254,
					-70,
					sought("平板电视", television({ on: true }), 20, 0, 92),
					sought("点歌音箱", smartSpeaker(), 86, 0, 56),
				),
				// The couple, and whoever films them.
				carrying(
					folk(
						"man",
						-34,
						-180,
						{ clothes: "tunic", top: "navy", wears: icon("rose", 70), face: "happy" },
						posing(
							{ handL: [104, 262], handR: [104, 262] },
							{ carries: true, face: "laughing", watches: "down" },
						),
						posing({ handL: [104, 262], handR: [104, 262] }, { carries: true, face: "shocked" }),
					).scaled(0.9),
					{
						left: sought("电子誓词", tablet("red-heart"), 6, 236, 84),
						right: sought("婚礼直播", ringLight(), -10, 240, 84),
					},
				),
				[
					sought("送菜机器人", servingRobot("birthday-cake"), -322, -186, 124),
					sought("奶茶", "bubble-tea", -322, -160, 54),
				],
				// She has brought red paper, and the bride holds out something to be scanned.
				carrying(
					folk(
						"old-woman",
						-206,
						-372,
						{ clothes: "robe", top: "purple" },
						posing(
							{ handL: [18, 168], handR: [96, 56], lean: 5, head: 4 },
							{ carries: true, face: "shocked", watches: "right" },
						),
						posing({ handL: [18, 168], handR: [104, 110], lean: 12 }, { carries: true, face: "shocked" }),
					)
						.scaled(1.16)
						.called("grandma"),
					{ right: put("red-envelope", -10, 26, 112) },
				),
				carrying(
					folk(
						"woman",
						158,
						-372,
						{ clothes: "gown", top: "red" },
						posing(
							{ handL: [98, 66], handR: [108, 78], lean: 6, head: 5 },
							{ carries: true, face: "happy", watches: "left" },
						),
						carry({ face: "cross" }),
					).scaled(1.16),
					{ left: sought("付款码", qrCode(), -6, -8, 136), right: sought("自拍", selfieStick, 22, 100, 110) },
				),
				sought("喜糖盲盒", blindBox(), -22, -328, 68),
				laid(
					table({ width: 92, height: 70 }),
					-330,
					-374,
					under(put("wrapped-gift", 0, 14, 88), sought("智能手表", smartWatch(), 0, 0, 52), "up"),
				),
			),
			under(
				put("rooster", 290, -310, 120),
				sought("扫地机器人", sweeper(), 290, -342, 124),
				put("peanuts", 232, -352, 56),
			),
		],
	}),
}));
