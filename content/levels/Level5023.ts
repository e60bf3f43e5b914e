import { Level5023 } from "../../game/subLevelCode5/clickFindLevels";
import { breathe, posing, shakeHead, sleep } from "../kit/figures";
import { fading } from "../kit/gradients";
import { meadow } from "../kit/places";
import { at, box, disc, drawing, line, markup, oval, picture, shape } from "../kit/shapes";
import {
	chargingPole,
	drone,
	fence,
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
import { shadowUnder } from "../scene/groundShadows";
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

/** It hangs from the neck, where a bell would. */
const tag = picture("tag with a code", 80, 110, () =>
	[
		line("M14 4Q24 30 40 38Q58 28 68 4", "#8a4a2c", 6),
		box(6, 36, 68, 70, "#ffffff", 8),
		at(11, 41, markup(qrCode(58))),
	].join(""),
);

/** Whoever milks sits on it. */
const stool = picture(
	"milking stool",
	110,
	66,
	() => line("M24 14L12 62M86 14L98 62M55 16V64", "#7a5030", 9) + box(4, 4, 102, 17, "#b98352", 8),
);

/** It hangs down on the near side of whatever he rides. */
const leg = picture(
	"leg of a rider",
	70,
	130,
	() =>
		// It lies round the belly: the knee is bent forwards.
		line("M56 12Q22 18 20 44T42 92", "#2c3f59", 32) +
		line("M56 12Q22 18 20 44T42 92", "#39506e", 27) +
		shape("M28 88L56 84L58 102Q58 118 40 120H10Q2 112 12 104Q24 102 28 88z", "#5a3a2a"),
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

/** From the hut down to whoever milks, the wider the nearer it comes. */
const path = picture("path over the hills", 620, 860, () =>
	shape(
		"M118 0Q96 60 190 96T330 200Q420 250 300 330T210 470Q250 540 400 600T470 860H610Q600 640 470 570T300 460Q270 400 380 330T390 190Q330 130 230 90T136 0z",
		"#e6d3a0",
	),
);
/** What is left of the tree's neighbour. */
const stump = picture(
	"stump",
	170,
	84,
	() =>
		shape("M18 16H152L158 66Q170 78 164 82H6Q0 78 12 66z", "#9a6a42") +
		line("M44 32V70M80 34V76M122 32V68", "#7a5030", 5) +
		oval(85, 18, 68, 16, "#dcb483") +
		oval(85, 18, 38, 8, "#c4935f"),
);

const distance = drawing("haze over the hills", 900, 700, () =>
	fading(
		[
			[0, "#eaf6ee", 0],
			[0.35, "#eaf6ee", 0.3],
			[0.6, "#eaf6ee", 0.3],
			[1, "#eaf6ee", 0],
		],
		(fill) => box(0, 0, 900, 700, fill),
	),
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
			sought("无人机放牛", drone(), -40, 470, 120),
			hillside("#5f9a4c", [330, 190, 40, -180]),
			thing("path", path).at(-56, -112).scaled(1, 1.04),
			shadowUnder(-300, 330, 130),
			put("hut", -300, 386, 130),
			sought("牛棚基站", mast, -206, 396, 90),
			shadowUnder(-80, 238, 110),
			[beast("cow", -80, 236, 140, breathe()).mirrored(), sought("牛自拍", selfieStick(), 2, 352, 76)],
			thing("", fence({ width: 430, height: 84, style: "rail", color: "#c99a66" })).at(-30, 196),
			shadowUnder(-280, 64, 130),
			[
				folk(
					"man-farmer",
					-298,
					106,
					{ top: "green", bottom: "navy" },
					// Both hands on the handlebar, a foot on each pedal.
					posing(
						{ handL: [-30, 60], handR: [76, 52], legL: -6, legR: 20, lean: -8 },
						{ face: "startled", carries: true, watches: "right" },
					),
				).scaled(0.54),
				sought("骑车赶牛", sharedBike(), -280, 120, 160),
				// One leg is on this side of the frame.
				put(leg, -292, 124, 44),
			],
			shadowUnder(-60, 62, 150),
			shadowUnder(50, 64, 60),
			[
				beast("ox", -60, 60, 180, breathe()),
				sought("牛的二维码", tag, -132, 127, 56),
				sought("给牛充电", chargingPole(), 46, 112, 74),
			],
			// What is far away is pale: the boy on his cow leads.
			thing("", distance).at(0, 290),
			thing("tree", tree({ width: 440, height: 740 })).at(310, 130),
			shadowUnder(92, -50, 100),
			[beast("goat", 92, -20, 104, breathe()), sought("羊的平衡车", hoverboard(), 92, -32, 100)],
			thing("stump", stump).at(256, -288).scaled(1.32, 1.1),
			// He sleeps through all of it.
			folk(
				"old-man",
				262,
				-330,
				{ clothes: "tunic", top: "brown", pose: "sits" },
				sleep(),
				shakeHead({ face: "shocked" }),
			)
				.scaled(0.86)
				.called("grandpa"),
			sought("牛奶茶", "bubble-tea", 180, -322, 84),
			[
				// He rides behind the near side of its back.
				folk(
					"boy",
					-60,
					-170,
					{ clothes: "tunic", top: "sky", build: "small", pose: "sits", shadow: false },
					posing({ handL: [14, 158], handR: [66, 170], head: 4 }, { face: "content", carries: true }),
				).scaled(0.86),
				...wearer(beast("cow", -90, -376, 430, breathe()), sought("牛的VR", vrGoggles(), -218, -104, 134)),
				sought("牛的计步器", smartWatch(), -170, -322, 50),
				put(leg, -44, -118, 70),
				{ ...put("flute", -30, -26, 110, -34), held: true },
			],
			sought("牛的蓝牙", bud, -156, -58, 40),
			thing("", stool).at(82, -334),
			folk(
				"girl",
				82,
				-366,
				{ clothes: "frock", top: "pink", build: "small", pose: "sits" },
				posing(
					{ handL: [150, 84], handR: [46, 60], lean: 10, head: 6 },
					{ mouth: "smile", watches: "down left", carries: true },
				),
			).scaled(0.8),
			sought("挤奶直播", ringLight(), -300, -306, 96),
			(
				[
					[-336, -10, 24],
					[-306, -30, 20],
					[-340, -190, 30],
					[-306, -210, 24],
				] as const
			).map(([x, y, size], i) => put(i % 2 ? "hibiscus" : "blossom", x, y, size)),
			nearest("sunflower", "rock", "hibiscus"),
		],
	}),
}));
