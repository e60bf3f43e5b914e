import { Level5024 } from "../../game/subLevelCode5/clickFindLevels";
import { breathe, nod, shakeHead, talk } from "../kit/figures";
import { icon } from "../kit/icons";
import { villageRoad } from "../kit/places";
import { at, box, hang, line, markup, oval, picture } from "../kit/shapes";
import {
	airFryer,
	drone,
	earbuds,
	handFan,
	haystack,
	house,
	inductionCooker,
	powerBank,
	ringLight,
	selfHeatingPot,
	selfieStick,
	smartWatch,
	table,
	thermometerGun,
} from "../kit/things";
import { level } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { beast, folk, inDepth, nearest } from "../scene/crowd";
import { put } from "../scene/findScene";
import { hillside } from "../scene/hillside";
import { thing } from "../scene/thing";

/** Grows in the field, with one ear on it. */
const stalk = picture("corn stalk", 90, 210, () =>
	[
		line("M45 208V24", "#5f9a3e", 9),
		line("M45 24L32 6M45 24V4M45 24L58 6", "#e0b04a", 5),
		line("M45 160Q20 96 6 138M45 128Q72 66 84 112M45 92Q24 40 8 78", "#74b04c", 10),
		oval(54, 120, 10, 24, "#ffd24a"),
	].join(""),
);

/** An ear on a stick, which leans over the fire from the left. */
const skewer = picture("skewer", 120, 170, () =>
	[line("M12 164L84 50", "#8a5a36", 8), hang(icon("ear-of-corn", 84), 84, 46)].join(""),
);

/** Seasons the whole field. */
const salter = picture("salting drone", 100, 118, () =>
	[
		line("M40 34L46 66M60 34L54 66", "#5b6573", 3),
		at(26, 60, markup(icon("salt", 48))),
		markup(drone()),
	].join(""),
);

/** It would cook, if its plug weren't beside it. */
const unplugged = picture("unplugged cooker", 150, 96, () =>
	[
		markup(inductionCooker()),
		line("M118 62Q146 66 138 82Q130 94 104 86", "#2b2b33", 5),
		box(84, 78, 20, 16, "#2b2b33", 4),
		line("M84 82H76M84 90H76", "#b9c5cf", 3),
	].join(""),
);

export default level(Level5024, () => ({
	row: {
		configId: 5024,
		levelName: "怀旧烤玉米",
		title: "1984年，烤玉米真香！\n找出12样后来才有的",
		time: 120,
		tipType: "D",
		lists: ["八十年代"],
	},
	...clickScene(Level5024, {
		lastWord: ["grandma", "电磁炉没插电？怪不得烤不熟！", "oldWoman"],
		marker: true,
		place: villageRoad({ time: "dusk", only: [] }),
		things: [
			put("crescent-moon", 176, 474, 76),
			sought("空中撒盐", salter, -60, 428, 104),
			put("glowing-star", 60, 490, 34),
			put("bat", 40, 370, 60),
			hillside("#c2b06a", [170, -60]),
			[-350, -296, -236, -186, -130].map((x, i) => put(stalk, x, 224 - (i % 2) * 14, 84)),
			[-324, -262, -206].map((x, i) => put(stalk, x, 160 + (i % 2) * 12, 96)),
			thing("house", house({ style: "chinese", width: 300, height: 300, lit: true })).at(226, 270),
			inDepth(
				thing("haystack", haystack({ width: 180, height: 120 })).at(-10, 160),
				[
					thing("table", table({ width: 210, height: 84 })).at(246, 70),
					sought("空气炸锅", airFryer(), 200, 150, 66),
					sought("自热火锅", selfHeatingPot(), 296, 144, 74),
				],
				[
					folk(
						"old-woman",
						-20,
						-100,
						{ clothes: "apron", top: "purple" },
						talk(),
						shakeHead({ face: "shocked" }),
					)
						.scaled(0.62)
						.called("grandma"),
					sought("测温枪", thermometerGun(), -92, 0, 66),
				],
				[
					folk("girl", -250, -170, { top: "red", build: "small", face: "happy" }, breathe()).scaled(0.74),
					sought("自拍", selfieStick(), -172, -64, 80),
				],
				[
					folk("boy", 166, -170, { top: "blue", build: "small" }, talk()).scaled(0.74),
					sought("玉米奶茶", "bubble-tea", 248, -70, 80),
				],
				[put("wood", 326, -140, 90), sought("手表定时", smartWatch(), 326, -74, 54)],
				[
					put("wood", -56, -254, 90, 80),
					put("wood", 50, -254, 90, -80),
					under(
						put("fire", 0, -196, 200),
						sought("电磁炉", unplugged, 4, -232, 130),
						put("bucket", -336, 34, 84),
					),
					thing("left skewer", skewer).at(-94, -212),
					thing("right skewer", skewer).at(94, -212).mirrored(),
				],
				[
					folk("boy", 250, -360, { top: "orange", build: "small", pose: "sits" }, nod()).scaled(0.74),
					sought("小风扇煽火", handFan(), 198, -284, 54, 14),
				],
				under(put("basket", -290, -322, 104), sought("充电宝", powerBank(), -286, -296, 54), "up"),
				under(put("leafy-green", -176, -346, 96), sought("蓝牙耳机", earbuds(), -176, -338, 64)),
				[put("wood", -338, -230, 84), sought("烤玉米直播", ringLight(), -332, -132, 66)],
				put("potato", -82, -330, 46),
				put("potato", -50, -344, 40, 60),
				beast("dog", 84, -378, 112, breathe()),
			),
			nearest("ear-of-corn", "wood", "potato"),
		],
	}),
}));
