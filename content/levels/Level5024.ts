import { Level5024 } from "../../game/subLevelCode5/clickFindLevels";
import { breathe, carry, posing } from "../kit/figures";
import { icon } from "../kit/icons";
import { villageRoad } from "../kit/places";
import { at, box, hang, line, markup, oval, picture } from "../kit/shapes";
import { LAMPLIGHT, shining } from "../kit/shining";
import {
	airFryer,
	catHeadphones,
	drone,
	handFan,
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
import { beast, carrying, folk, nearest } from "../scene/crowd";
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

/** It shines on all who stand round it. */
const blaze = shining(icon("fire", 300), { ...LAMPLIGHT, reach: 760, from: 0.9 });
/** She aims at an ear that has been in the fire for an hour. */
const measures = (face: "cross" | "shocked") =>
	posing({ handL: [112, 96], handR: [72, 42], lean: 9, head: 6 }, { face, looks: "left", carries: true });

export default level(Level5024, () => ({
	row: {
		configId: 5024,
		levelName: "怀旧烤玉米",
		title: "1984年，烤玉米真香！\n找出12样后来才有的",
		time: 120,
		tipType: "D",
		lists: ["八十年代"],
	},
	card: { at: [40, 10], width: 680 },
	...clickScene(Level5024, {
		lastWord: ["grandma", "电磁炉没插电？怪不得烤不熟！", "oldWoman"],
		marker: true,
		place: villageRoad({ time: "night", only: [] }),
		things: [
			sought("空中撒盐", salter, 30, 430, 130),
			put("bat", -20, 300, 60),
			hillside("#8a8a5c", [240, -40]),
			thing("house", house({ style: "chinese", width: 330, height: 330, lit: true })).at(226, 330),
			[
				thing("table", table({ width: 196, height: 90 })).at(46, 158),
				sought("空气炸锅", airFryer(), 2, 238, 80),
				sought("3D打印玉米", printer3d("ear-of-corn"), 92, 242, 88),
			],
			// The field is higher than they are.
			[-356, -286, -216, -150].map((x, i) => put(stalk, x, 330 - (i % 2) * 20, 140)),
			sought("机器稻草人", "robot", -236, 230, 170),
			[-340, -280, -180].map((x, i) => put(stalk, x, 150 + (i % 2) * 16, 130)),
			// They watch an ear that will be done before all others.
			carrying(
				folk(
					"girl",
					-70,
					-76,
					{ top: "red", build: "small" },
					carry({ face: "happy" }),
					carry({ face: "happy" }),
				).scaled(0.94),
				{ right: sought("自拍", selfieStick(), 10, 34, 84) },
			),
			carrying(
				folk(
					"boy",
					-264,
					-164,
					{ top: "blue", build: "small" },
					carry({ face: "startled" }),
					carry({ face: "happy" }),
				).scaled(1.0),
				{
					left: sought("玉米奶茶", "bubble-tea", 0, 10, 76),
					right: sought("手表定时", smartWatch(), 0, 0, 50),
				},
			),
			[
				...carrying(
					folk(
						"old-woman",
						244,
						-330,
						{ clothes: "apron", top: "purple" },
						measures("cross"),
						measures("shocked"),
					)
						.scaled(1.3)
						.called("grandma"),
					{ left: sought("测温枪", thermometerGun(), -24, 8, 160) },
				),
			],
			[
				put("wood", -96, -290, 110, 80),
				put("wood", 50, -290, 110, -80),
				under(
					put(blaze, -20, -196, 280),
					sought("电磁炉", unplugged, -20, -260, 150),
					put("bucket", -336, -176, 92),
				),
				thing("left skewer", skewer).at(-134, -226).scaled(1.25),
				thing("right skewer", skewer).at(94, -240).scaled(-1.25, 1.25),
			],
			[
				put("wood", -254, -338, 120),
				...carrying(
					folk(
						"boy",
						-244,
						-396,
						{ top: "orange", build: "small", pose: "sits" },
						carry({ face: "happy" }),
					).scaled(1.1),
					{ right: sought("小风扇煽火", handFan(), 0, 20, 76, -14) },
				),
			],
			sought("机器狗取暖", robotDog("right"), -120, -328, 118),
			beast("black-cat", 92, -372, 96, breathe()),
			put("ear-of-corn", 308, -340, 130),
			sought("玉米听歌", catHeadphones(), 314, -320, 110),
			nearest("ear-of-corn", "wood", "potato"),
		],
	}),
}));
