import { Level5023 } from "../../game/subLevelCode5/clickFindLevels";
import { breathe, shakeHead, sleep, wave, work } from "../kit/figures";
import { meadow } from "../kit/places";
import { box, disc, line, picture } from "../kit/shapes";
import {
	chargingPole,
	drone,
	hoverboard,
	powerBank,
	ringLight,
	selfieStick,
	sharedBike,
	tree,
	vrGoggles,
} from "../kit/things";
import { qrCode } from "../kit/things/qrCode";
import { level } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { beast, folk, inDepth, nearest } from "../scene/crowd";
import { put } from "../scene/findScene";
import { hillside } from "../scene/hillside";
import { thing } from "../scene/thing";

/** A mast that brings the net to the meadow. */
const mast = picture("5G mast", 90, 170, () =>
	[
		line("M45 30L24 168M45 30L66 168M36 88H54M31 122H59M36 88L59 122M54 88L31 122", "#8794a3", 5),
		box(24, 22, 12, 40, "#f4f7fa", 4) + box(54, 22, 12, 40, "#f4f7fa", 4) + box(39, 14, 12, 44, "#f4f7fa", 4),
		line("M14 20Q4 40 14 60M76 20Q86 40 76 60", "#3f8ef0", 5),
	].join(""),
);

/** It sits in an ear without any wire. */
const bud = picture("earbud", 44, 76, () =>
	[
		box(18, 22, 15, 52, "#3f8ef0", 7),
		disc(22, 21, 20, "#3f8ef0"),
		disc(17, 21, 8, "#cfe6ff"),
		box(20, 66, 11, 6, "#53d06a", 3),
	].join(""),
);

export default level(Level5023, () => ({
	row: {
		configId: 5023,
		levelName: "怀旧放牛",
		title: "1979年，牛也赶时髦？\n找出12样后来才有的",
		time: 120,
		tipType: "D",
		lists: ["八十年代"],
	},
	...clickScene(Level5023, {
		lastWord: ["grandpa", "我就打了个盹，牛都变样了！", "oldMan"],
		place: meadow({ only: [] }),
		things: [
			put("dove", 60, 476, 64),
			sought("无人机放牛", drone(), -80, 420, 106),
			put("kite", 140, 400, 76),
			hillside("#9ccf7a", [220, 30, -190]),
			put("hut", -290, 282, 150),
			sought("网络基站", mast, -176, 280, 80),
			sought("充电桩", chargingPole(), -50, 270, 62),
			inDepth(
				[beast("cow", -190, 78, 140, breathe()).mirrored(), sought("牛自拍", selfieStick(), -108, 122, 62)],
				[beast("ox", 80, 70, 170, breathe()), sought("牛的二维码", qrCode(), 98, 156, 50)],
				thing("tree", tree({ width: 300, height: 420 })).at(300, 270),
				folk(
					"old-man",
					300,
					26,
					{ clothes: "tunic", top: "brown", pose: "sits" },
					sleep(),
					shakeHead({ face: "shocked" }),
				).called("grandpa"),
				[put("rock", 206, 40, 90), sought("牛奶茶", "bubble-tea", 204, 92, 72)],
				beast("ox", -274, -96, 190, breathe()),
				under(put("basket", 140, -338, 92), sought("充电宝", powerBank(), 146, -304, 54), "up"),
				[
					beast("cow", 50, -180, 240, breathe()),
					sought("牛的蓝牙", bud, 24, -4, 34),
					sought("挤奶直播", ringLight(), 120, -122, 66),
				],
				folk(
					"girl",
					210,
					-174,
					{ clothes: "frock", top: "pink", build: "small", pose: "kneels" },
					work(),
				).mirrored(),
				[
					folk("boy", -160, -244, { clothes: "tunic", top: "sky", build: "small" }),
					put("flute", -124, -117, 84, -34),
					beast("ox", -180, -372, 276, breathe()),
					sought("牛的VR", vrGoggles(), -262, -194, 86),
				],
				[beast("goat", 40, -310, 130, breathe()), sought("羊的平衡车", hoverboard(), 40, -326, 104)],
				[
					folk("man-farmer", 262, -356, { top: "green" }, wave()).scaled(0.52),
					sought("共享单车", sharedBike(), 250, -326, 156),
				],
				put("sunflower", -340, -150, 70),
				put("rabbit", -50, -180, 62),
				put("hibiscus", 344, -170, 54),
				put("herb", 336, -4, 66),
				put("frog", -344, -340, 56),
			),
			nearest("sunflower", "rock", "hibiscus"),
		],
	}),
}));
