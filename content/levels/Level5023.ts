import { Level5023 } from "../../game/subLevelCode5/clickFindLevels";
import { breathe, shakeHead, sleep, wave, work } from "../kit/figures";
import { meadow } from "../kit/places";
import { box, disc, line, picture } from "../kit/shapes";
import {
	chargingPole,
	drone,
	hoverboard,
	ringLight,
	selfieStick,
	sharedBike,
	smartWatch,
	tree,
	vrGoggles,
} from "../kit/things";
import { qrCode } from "../kit/things/qrCode";
import { level } from "../level";
import { clickScene, sought } from "../scene/clickScene";
import { beast, folk, nearest, wearer } from "../scene/crowd";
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
	card: { at: [-150, -100], width: 480 },
	...clickScene(Level5023, {
		lastWord: ["grandpa", "我就打了个盹，牛都变样了！", "oldMan"],
		place: meadow({ only: [] }),
		things: [
			put("dove", 60, 476, 64),
			sought("无人机放牛", drone(), -60, 400, 120),
			put("kite", 140, 400, 76),
			hillside("#9ccf7a", [220, 30, -190]),
			put("hut", -290, 282, 150),
			sought("牛棚基站", mast, -176, 290, 90),
			[beast("cow", -206, 96, 150, breathe()).mirrored(), sought("牛自拍", selfieStick(), -116, 204, 70)],
			[
				beast("ox", 60, 76, 190, breathe()),
				sought("牛的二维码", qrCode(), 72, 174, 56),
				sought("给牛充电", chargingPole(), 168, 136, 76),
			],
			thing("tree", tree({ width: 300, height: 420 })).at(310, 250),
			folk(
				"old-man",
				306,
				-10,
				{ clothes: "tunic", top: "brown", pose: "sits" },
				sleep(),
				shakeHead({ face: "shocked" }),
			)
				.scaled(0.58)
				.called("grandpa"),
			[put("rock", 212, 0, 84), sought("牛奶茶", "bubble-tea", 210, 52, 76)],
			[
				folk("man-farmer", -256, -100, { top: "green" }, wave()).scaled(0.54),
				sought("骑车赶牛", sharedBike(), -262, -66, 170),
			],
			[beast("goat", 30, -24, 120, breathe()), sought("羊的平衡车", hoverboard(), 30, -38, 110)],
			[
				beast("cow", 170, -300, 300, breathe()),
				sought("牛的蓝牙", bud, 138, -72, 42),
				folk("girl", 286, -384, { clothes: "frock", top: "pink", build: "small", pose: "kneels" }, work())
					.scaled(0.84)
					.mirrored(),
				sought("挤奶直播", ringLight(), 116, -316, 84),
			],
			[
				folk("boy", -130, -230, { clothes: "tunic", top: "sky", build: "small" }).scaled(0.84),
				put("flute", -90, -86, 100, -34),
				...wearer(beast("ox", -160, -392, 340, breathe()), sought("牛的VR", vrGoggles(), -262, -176, 106)),
				sought("牛的计步器", smartWatch(), -196, -346, 40),
			],
			put("rabbit", 20, -352, 66),
			nearest("sunflower", "rock", "hibiscus"),
		],
	}),
}));
