import { Level5023 } from "../../game/subLevelCode5/clickFindLevels";
import { breathe, posing, shakeHead } from "../kit/figures";
import { fading } from "../kit/gradients";
import { meadow } from "../kit/places";
import { at, box, disc, drawing, line, markup, oval, picture, shape, times } from "../kit/shapes";
import {
	chargingPole,
	drone,
	fence,
	hoverboard,
	legWatch,
	ringLight,
	selfieStick,
	sharedBike,
	tree,
	vrGoggles,
} from "../kit/things";
import { qrCode } from "../kit/things/qrCode";
import { level } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { beast, folk, nearest, wearer } from "../scene/crowd";
import { put } from "../scene/findScene";
import { shadowUnder } from "../scene/groundShadows";
import { hillside } from "../scene/hillside";
import { thing } from "../scene/thing";

export default level(Level5023, () => {
	/** A mast that brings the net to the meadow. */
	const mast = picture("5G mast", 90, 170, () =>
		[
			line("M45 30L24 168M45 30L66 168M36 88H54M31 122H59M36 88L59 122M54 88L31 122", "#8794a3", 5),
			box(24, 22, 12, 40, "#f4f7fa", 4) +
				box(54, 22, 12, 40, "#f4f7fa", 4) +
				box(39, 14, 12, 44, "#f4f7fa", 4),
			line("M14 20Q4 40 14 60M76 20Q86 40 76 60", "#3f8ef0", 5),
		].join(""),
	);

	const collar = picture(
		"collar of the cow",
		150,
		172,
		() =>
			line("M6 104Q100 120 138 10", "#7a3a22", 17) +
			line("M6 102Q100 117 136 10", "#b0603a", 10) +
			line("M86 92V104", "#e8b74a", 8),
	);
	/** It hangs from the collar, where a bell would. */
	const tag = picture(
		"tag with a code",
		74,
		72,
		() => box(0, 2, 74, 70, "#c9cfd8", 9) + box(0, 0, 74, 68, "#ffffff", 9) + at(7, 5, markup(qrCode(58))),
	);

	/** A model worker wears one, and a model cow. */
	const silkFlower = picture("silk flower", 130, 130, () =>
		[
			shape("M40 70L8 118L28 114L36 128L66 78z", "#c9242f"),
			shape("M90 70L122 118L102 114L94 128L64 78z", "#c9242f"),
			times(8, (i) => at(65, 56, oval(0, -34, 20, 21, i % 2 ? "#e2303b" : "#d3242f"), 1, i * 45)),
			times(7, (i) => at(65, 56, oval(0, -20, 14, 16, i % 2 ? "#ff6a64" : "#f4484a"), 1, 20 + i * 51.4)),
			disc(65, 56, 13, "#ffd23c"),
			disc(62, 53, 6, "#fff0b0"),
		].join(""),
	);

	/** It hangs down on the near side of whatever he rides: the knee is bent forwards. */
	const leg = picture("leg of a rider", 130, 190, () =>
		[
			shape("M40 148L72 140L76 164Q78 180 62 182H12Q2 174 12 166Q32 160 40 148z", "#6b4026"),
			line("M14 180H70", "#3d2416", 5),
			shape("M40 134L70 128L73 146L42 152z", "#fff3dc"),
			shape("M78 6Q104 -2 120 16Q130 42 104 58L66 82L78 132Q60 146 36 140L18 76Q14 56 32 44z", "#2a405f"),
			shape(
				"M78 6Q104 -2 118 16Q122 36 98 48L56 72Q48 78 52 90L64 134Q48 142 36 138L18 76Q14 56 32 44z",
				"#456a99",
			),
			line("M34 52L80 18", "#6d93c2", 7),
			line("M34 130Q56 138 78 126", "#6d93c2", 7),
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

	/** From the hut down to whoever milks, the wider the nearer it comes. */
	const path = picture("path over the hills", 620, 1100, () =>
		shape(
			"M118 0Q96 60 190 96T330 200Q420 250 300 330T210 470Q250 540 400 600C480 640 494 760 478 880S440 1010 430 1100H619Q619 980 610 860Q600 640 470 570T300 460Q270 400 380 330T390 190Q330 130 230 90T136 0z",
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

	return {
		row: {
			configId: 5023,
			levelName: "怀旧放牛",
			title: "1979年，牛也赶时髦？\n找出12样后来才有的",
			time: 120,
			tipType: "D",
			lists: ["八十年代"],
		},
		card: { at: [-10, 90], width: 700 },
		...clickScene(Level5023, {
			lastWord: ["grandpa", "我就打了个盹，牛都变样了！", "oldMan"],
			place: meadow({ only: [] }),
			things: [
				sought("无人机放牛", drone(), 60, 452, 130),
				hillside("#5f9a4c", [330, 190, 40, -180]),
				thing("path", path).at(-56, -237).scaled(1, 1.04),
				sought("牛棚基站", mast, -310, 400, 96),
				shadowUnder(-196, 240, 120),
				[beast("cow", -196, 238, 130, breathe()).mirrored(), sought("牛自拍", selfieStick(), -120, 346, 74)],
				thing("tree", tree({ width: 300, height: 430 })).at(330, 260),
				thing("", fence({ width: 330, height: 84, style: "rail", color: "#c99a66" })).at(260, 130),
				[
					folk(
						"man-farmer",
						204,
						120,
						{ top: "green", bottom: "#456a99" },
						// Both hands on the handlebar, a foot on each pedal.
						posing(
							{ handL: [-30, 60], handR: [76, 52], legL: -6, legR: 20, lean: -8 },
							{ face: "startled", carries: true, watches: "left" },
						),
					).scaled(0.52),
					sought("骑车赶牛", sharedBike(), 222, 134, 154),
					// One leg is on this side of the frame.
					put(leg, 204, 134, 56),
				],
				// What is far away is pale: the boy on his cow leads.
				thing("", distance).at(0, 290),
				sought("给牛充电", chargingPole(), -326, 158, 90),
				shadowUnder(-60, -352, 460),
				sought("牛踩平衡车", hoverboard(), -20, -326, 430),
				[
					// He rides behind the near side of its back.
					folk(
						"boy",
						4,
						-46,
						{ clothes: "tunic", top: "sky", build: "small", pose: "sits", shadow: false },
						posing(
							{ handL: [118, 70], handR: [-40, 60], lean: 14, head: 4 },
							{ face: "desperate", carries: true },
						),
					).scaled(1.16),
					...wearer(beast("cow", -60, -320, 590, breathe()), sought("牛的VR", vrGoggles(), -236, 54, 190)),
					sought("牛的计步器", legWatch(), -173, -236, 84),
					put(leg, -15, -8, 136),
				],
				sought("牛的蓝牙", bud, -150, 118, 54),
				put(collar, -158, -16, 150),
				under(put(silkFlower, -150, -28, 112), sought("牛的二维码", tag, -147, -65, 74)),
				thing("stump", stump).at(250, -306).scaled(1.32, 1.1),
				// It has woken him.
				folk(
					"old-man",
					250,
					-346,
					{ clothes: "tunic", top: "brown", pose: "sits", knees: "ahead" },
					posing(
						{ handL: [98, 170], handR: [90, 170], lean: -6, head: -4 },
						{ face: "shocked", watches: "up left", carries: true },
					),
					shakeHead({ face: "shocked" }),
				)
					.scaled(1)
					.called("grandpa"),
				sought("牛奶茶", "bubble-tea", 338, -326, 80),
				sought("牛直播", ringLight(), -318, -280, 104),
				nearest("sunflower", "rock", "hibiscus"),
			],
		}),
	};
});
