import { Level5024 } from "../../game/subLevelCode5/clickFindLevels";
import { breathe, carry, shakeHead } from "../kit/figures";
import { icon } from "../kit/icons";
import { villageRoad } from "../kit/places";
import { at, box, hang, line, markup, oval, picture } from "../kit/shapes";
import {
	airFryer,
	catHeadphones,
	drone,
	handFan,
	haystack,
	house,
	inductionCooker,
	printer3d,
	robotDog,
	selfieStick,
	smartWatch,
	table,
	thermometerGun,
} from "../kit/things";
import { level } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { beast, folk, nearest } from "../scene/crowd";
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
	card: { at: [120, -70], width: 520 },
	...clickScene(Level5024, {
		lastWord: ["grandma", "电磁炉没插电？怪不得烤不熟！", "oldWoman"],
		marker: true,
		place: villageRoad({ time: "night", only: [] }),
		things: [
			sought("空中撒盐", salter, -60, 428, 120),
			put("glowing-star", 150, 490, 38),
			put("bat", 40, 370, 60),
			hillside("#c2b06a", [170, -60]),
			[-350, -296, -236, -186, -130].map((x, i) => put(stalk, x, 224 - (i % 2) * 14, 84)),
			sought("机器稻草人", "robot", -250, 190, 130),
			[-340, -296, -190].map((x, i) => put(stalk, x, 130 + (i % 2) * 12, 96)),
			thing("house", house({ style: "chinese", width: 300, height: 300, lit: true })).at(226, 270),
			thing("haystack", haystack({ width: 180, height: 120 })).at(-10, 160),
			[
				thing("table", table({ width: 210, height: 84 })).at(246, 80),
				put("ear-of-corn", 200, 196, 60),
				sought("空气炸锅", airFryer(), 200, 156, 76),
				sought("3D打印玉米", printer3d("ear-of-corn"), 296, 160, 84),
			],
			// Everybody sits round the fire.
			[
				folk(
					"girl",
					30,
					-110,
					{ top: "red", build: "small", face: "happy" },
					carry({ face: "happy" }),
				).scaled(0.76),
				sought("自拍", selfieStick(), 100, 30, 84),
			],
			[
				folk("boy", -230, -190, { top: "blue", build: "small" }, carry()).scaled(0.86),
				sought("玉米奶茶", "bubble-tea", -310, -84, 84),
				sought("手表定时", smartWatch(), -152, -98, 54),
			],
			[
				folk(
					"old-woman",
					232,
					-280,
					{ clothes: "apron", top: "purple" },
					carry(),
					shakeHead({ face: "shocked" }),
				)
					.scaled(0.88)
					.called("grandma"),
				sought("测温枪", thermometerGun(), 130, -160, 84),
			],
			[
				put("wood", -56, -270, 100, 80),
				put("wood", 70, -270, 100, -80),
				under(
					put("fire", 10, -204, 240),
					sought("电磁炉", unplugged, 10, -250, 140),
					put("bucket", -336, 10, 84),
				),
				thing("left skewer", skewer).at(-94, -226).scaled(1.15),
				thing("right skewer", skewer).at(114, -226).scaled(-1.15, 1.15),
			],
			[
				folk(
					"boy",
					-244,
					-392,
					{ top: "orange", build: "small", pose: "sits" },
					carry({ face: "happy" }),
				).scaled(0.92),
				sought("小风扇煽火", handFan(), -158, -276, 70, -14),
			],
			sought("机器狗取暖", robotDog("right"), -60, -350, 120),
			beast("black-cat", 70, -388, 96, breathe()),
			put("ear-of-corn", 300, -330, 130),
			sought("玉米听歌", catHeadphones(), 306, -310, 110),
			nearest("ear-of-corn", "wood", "potato"),
		],
	}),
}));
