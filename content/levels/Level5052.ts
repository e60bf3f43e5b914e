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
					put("radio", -72, 0, 72),
					sought("平板电视", television({ on: true }), 10, 0, 92),
					sought("点歌音箱", smartSpeaker(), 86, 0, 56),
				),
				// The couple, and whoever films them.
				carrying(
					folk(
						"man",
						-92,
						-170,
						{ clothes: "tunic", top: "navy", wears: icon("rose", 70), face: "happy" },
						posing({ handL: [92, 232], handR: [60, 60], lean: 4 }, { carries: true, face: "happy" }),
						posing({ handL: [92, 232], handR: [60, 60], lean: -4 }, { carries: true, face: "shocked" }),
					).scaled(0.76),
					{ left: sought("电子誓词", tablet("red-heart"), 0, 182, 84) },
				),
				carrying(
					folk(
						"woman",
						78,
						-174,
						{ clothes: "gown", top: "red" },
						posing({ handL: [60, 60], handR: [92, 232], lean: -4 }, { carries: true, face: "happy" }),
						carry({ face: "cross" }),
					).scaled(0.76),
					{ right: sought("自拍", selfieStick, 20, 201, 116) },
				),
				// Their guests have brought red paper, and now it wants to see a telephone.
				carrying(
					folk(
						"old-woman",
						-212,
						-372,
						{ clothes: "robe", top: "purple" },
						posing(
							{ handL: [18, 168], handR: [104, 110], lean: 5, head: 4 },
							{ carries: true, face: "shocked", watches: "right" },
						),
						posing({ handL: [18, 168], handR: [104, 110], lean: 12 }, { carries: true, face: "shocked" }),
					)
						.scaled(1.1)
						.called("grandma"),
					{ right: put("red-envelope", -6, 0, 96) },
				),
				carrying(
					folk(
						"old-man",
						226,
						-372,
						{ clothes: "shirt", top: "sky" },
						posing(
							{ handL: [18, 168], handR: [96, 112], lean: -4, head: -4 },
							{ carries: true, face: "alarmed", watches: "left" },
						),
						carry({ face: "happy" }),
					).scaled(1.06),
					{ right: sought("婚礼直播", ringLight(), -14, 10, 78) },
				),
				[
					sought("送菜机器人", servingRobot("birthday-cake"), 6, -196, 214),
					sought("付款码", qrCode(), 6, -206, 124),
					sought("奶茶", "bubble-tea", 6, -296, 76),
				],
				sought("喜糖盲盒", blindBox(), -112, -344, 68),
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
