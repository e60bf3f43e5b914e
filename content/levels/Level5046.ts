/*
 * Sets up a snowy night in which thirteen things from a later time are to be found, several of
 * them on one large snowman. The callback draws the snow and the snowman, then returns the row of
 * texts together with what clickScene builds from the list. The list goes from the sky and the far
 * house to the banks, the snowman and the people in front. What the snowman wears is listed after
 * him and placed by hand to fit his drawing, so drawing and list have to be changed together.
 */
import { Level5046 } from "../../game/subLevelCode5/clickFindLevels";
import { carry, nod, posing, sulk } from "../kit/figures";
import { centred } from "../kit/gradients";
import { snowLand } from "../kit/places";
import { disc, faint, line, oval, picture, shape } from "../kit/shapes";
import { unlit } from "../kit/shining";
import {
	airFryer,
	catHeadphones,
	drone,
	duckTongs,
	handWarmer,
	house,
	medal2022,
	robotDog,
	selfHeatingPot,
	selfieStick,
	smartWatch,
	snowDuck,
	table,
	vrGoggles,
} from "../kit/things";
import { level } from "../level";
import { clickScene, refined, sought, under } from "../scene/clickScene";
import { carrying, folk, inDepth, laid, nearest } from "../scene/crowd";
import { put } from "../scene/findScene";
import { hillside } from "../scene/hillside";
import { thing } from "../scene/thing";

/**
 * The snow and the snowman are drawn here once and wrapped in unlit, and the list below then uses
 * them as ready pictures. The drift serves three times, at different sizes.
 */
export default level(Level5046, () => {
	// Both shapes share the same upper edge, so the paler one lies on the crest without a seam. It
	// turns back at about 44 where the darker one goes down to 92, and that leaves the foot of the
	// drift in shade.
	const drift = unlit(
		picture(
			"snowdrift",
			340,
			90,
			() =>
				shape("M0 60Q60 8 150 20Q260 30 340 66Q250 92 150 86Q50 84 0 60z", "#6f80cf") +
				shape("M0 60Q60 8 150 20Q260 30 340 66Q240 44 150 44Q60 42 0 60z", "#8c9ce6"),
		),
	);

	/** Moonlight lies on the crests, and blue shade behind them. */
	const banks = unlit(
		picture(
			"banks of snow",
			800,
			560,
			() =>
				shape("M0 60Q150 6 330 44T800 26V130Q520 60 330 96T0 120z", "#b9c6fb") +
				shape("M0 92Q170 40 340 74T800 60V190Q560 110 350 150T0 170z", "#8291df") +
				shape("M0 214Q190 130 420 196T800 176V560H0z", "#aebcf8") +
				line("M0 214Q190 130 420 196T800 176", "#dde5ff", 7),
		),
	);

	/** As round as a ball: the light of the moon slides off his sides. */
	const ballOfSnow = (x: number, y: number, rx: number, ry: number) =>
		centred(
			x - rx * 0.3,
			y - ry * 0.4,
			rx * 1.5,
			[
				[0, "#ffffff"],
				[0.35, "#e6edff"],
				[0.7, "#b3c1f2"],
				[1, "#7485cc"],
			],
			(fill) => oval(x, y, rx, ry, fill),
		);
	// Later strokes cover earlier ones: the arm goes under the body, the shade of the neck lies
	// between body and head, and the scarf hides the upper ends of the medal's ribbon. The light
	// of a ball sits up and to the left of its middle; for the head that is 348 - 46.2 = 301.8 and
	// 168 - 60 = 108, with a radius of 231.
	const snowman = unlit(
		picture("snowman of three fashions", 690, 690, () =>
			[
				line("M500 420L620 300M566 354L560 306M584 336L632 338", "#5b3b33", 17),
				ballOfSnow(345, 482, 226, 206),
				faint(0.35, oval(345, 322, 142, 34, "#6474bd")),
				ballOfSnow(348, 168, 154, 150),
				line("M292 256Q346 300 400 252", "#34395c", 9),
				shape("M340 212Q352 204 366 212L470 244L350 246Q334 232 340 212z", "#f08a3c"),
				shape("M344 234L470 244L350 246z", "#c9622a"),
				[548, 606].map((y) => disc(345, y, 15, "#34395c") + disc(341, y - 5, 4, "#8d95c9")).join(""),
				// What his medal hangs on goes round his neck.
				line("M284 336L308 404M378 336L354 404", "#94404a", 25),
				shape("M206 282Q346 350 490 278L500 322Q350 394 198 326z", "#2c8f9e"),
				shape("M206 282Q346 350 490 278L494 298Q348 370 202 302z", "#49b6c2"),
				shape("M420 336L474 318L506 452L446 464z", "#2c8f9e"),
				shape("M420 336L456 324L486 456L446 464z", "#49b6c2"),
			].join(""),
		),
	);

	// The snowman is 690 wide and is put at size 690, so one unit of his drawing is one unit of
	// the scene, and his middle 345, 345 lies at 34, 64. A point x, y of the drawing thus comes to
	// x - 311, 409 - y. The head at 348, 168 gives 37, 241, where the goggles go, and the arm's
	// point 533, 387 gives 222, 22 for the watch. The old man is made by folk without a name, so
	// called("grandpa") has to match lastWord.
	return {
		row: {
			configId: 5046,
			levelName: "怀旧下雪",
			title: "1980年，雪人带了手机？\n找出13样后来才有的",
			time: 120,
			tipType: "D",
			lists: ["八十年代"],
		},
		card: { at: [10, 130], width: 720 },
		...clickScene(Level5046, {
			lastWord: ["grandpa", "有机器人扫雪？怎么不早说！", "oldMan"],
			marker: true,
			place: snowLand({ time: "night", only: [] }),
			things: [
				sought("无人机", drone(), 60, 440, 100),
				hillside("#eaf4fb", [250, 60, -140]),
				thing(
					"house",
					house({ width: 320, height: 320, style: "chinese", color: "#d9a06e", roof: "#f8fcff", lit: true }),
				).at(-230, 270),
				put("red-paper-lantern", -96, 214, 66),
				sought("机器雪橇犬", robotDog("left"), 302, 224, 112),
				[
					folk("woman", -250, 10, { clothes: "tunic", top: "red" }, nod()).scaled(0.5),
					...laid(
						table({ width: 220, height: 84 }),
						-246,
						-10,
						sought("自热火锅", selfHeatingPot(), -74, 0, 68),
						sought("空气炸锅", airFryer(), 66, 0, 68),
					),
				],
				thing("", banks).at(0, -505),
				thing("", drift).at(250, -190),
				thing("", drift).at(-130, -150).scaled(-0.8, 0.8),
				// He has all that will ever be invented.
				put(snowman, 34, 64, 690),
				refined(sought("猫耳耳机", catHeadphones(), 40, 250, 312), { rung: { x: -79, y: 181, size: 100 } }),
				sought("雪人的VR眼镜", vrGoggles(), 37, 242, 226),
				sought("2022冬奥金牌", medal2022(), 20, -62, 128),
				sought("雪人的手表", smartWatch(), 222, 22, 76, 40),
				sought("自拍的雪人", selfieStick(), 306, 106, 104),
				under(
					put("snowman-without-snow", -330, -120, 104),
					sought("手机", "mobile-phone", -330, -144, 58, 14),
					put("hot-beverage", -250, 98, 60),
				),
				// Both stand in it.
				put(drift, -322, -172, 136),
				inDepth(
					// It sweeps behind his back.
					[sought("铲雪机器人", "robot", 306, -150, 130), { ...put("broom", 252, -188, 84), held: true }],
					carrying(
						folk(
							"old-man",
							-192,
							-400,
							{ clothes: "robe", top: "navy" },
							posing(
								{ handR: [118, 62], handL: [74, 44], lean: 5, head: 6 },
								{ face: "alarmed", watches: "up right", carries: true },
							),
							sulk(),
						)
							.scaled(1.12)
							.called("grandpa"),
						{
							right: put("broom", -34, -36, 150),
						},
					),
					put(snowDuck(), 332, -336, 72),
					[
						put("wood", 26, -366, 90),
						under(put("gloves", 26, -320, 96), sought("充电暖手宝", handWarmer(), 26, -326, 70)),
					],
					carrying(
						folk(
							"boy",
							196,
							-396,
							{ clothes: "tunic", top: "blue", build: "small" },
							carry({ face: "laughing" }),
							carry({ face: "laughing" }),
						).scaled(1.12),
						{
							right: sought("鸭子雪球夹", duckTongs(), 0, 24, 80),
						},
					),
				),
				nearest("wood"),
			],
		}),
	};
});
