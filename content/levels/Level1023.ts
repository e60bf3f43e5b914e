import { Level1023 } from "../../game/subLevelCode1/Level1023";
import { breathe, posing, type Stance } from "../kit/figures";
import { glow } from "../kit/gradients";
import { icon } from "../kit/icons";
import { houseFront } from "../kit/places";
import { box, disc, faint, hang, oval, picture, shape, line as stroke } from "../kit/shapes";
import { softLight, unlit } from "../kit/shining";
import { crate, electricFan, house, table, television } from "../kit/things";
import { toned } from "../kit/toned";
import { level } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { beast, carrying, folk, inDepth, row } from "../scene/crowd";
import { type Placed, pictureOf, put } from "../scene/findScene";
import { lastWord } from "../scene/lastWord";
import { group, thing } from "../scene/thing";
import { veil } from "../scene/veil";

export default level(Level1023, () => {
	const firefly = picture({ name: "firefly", shines: null, flies: true }, 80, 80, () =>
		[
			oval(24, 34, 18, 9, "#d7e6f2"),
			oval(50, 28, 18, 9, "#d7e6f2"),
			oval(40, 44, 12, 20, "#4b3a34"),
			oval(40, 60, 11, 13, "#e8f26a"),
			disc(40, 22, 9, "#4b3a34"),
			stroke("M36 14L30 6M44 14L50 6", "#4b3a34", 3),
		].join(""),
	);

	/** All that one sees of it at night. */
	const catsEyes = picture("cat's eyes", 130, 190, () =>
		[
			stroke("M88 170Q128 176 116 130Q110 108 122 98", "#454069", 13),
			shape("M22 180Q8 118 34 84H66Q100 118 90 180Q56 192 22 180z", "#454069"),
			oval(36, 180, 17, 9, "#3a3658"),
			oval(72, 180, 17, 9, "#3a3658"),
			shape("M10 50L12 8L38 26H62L88 8L90 50Q90 92 50 92T10 50z", "#454069"),
			oval(32, 50, 13, 12, "#ffe14a"),
			oval(68, 50, 13, 12, "#ffe14a"),
			oval(32, 50, 4, 11, "#1d1a30"),
			oval(68, 50, 4, 11, "#1d1a30"),
			shape("M45 68H55L50 74z", "#8a7fb0"),
		].join(""),
	);

	/** What needs power is dark, and lights up when it comes back. */
	const home = { width: 620, height: 620, color: "#ffe6c4" };
	const screen = { width: 130, height: 104 };

	/** The bulb hangs from the eaves. */
	const cordAndSocket = picture(
		"cord and socket",
		24,
		70,
		() => box(10, 0, 4, 48, "#4b3a34") + box(3, 44, 18, 22, "#6a5648", 4),
	);

	const stringOfLantern = picture("string of the lantern", 10, 70, () => box(3, 0, 4, 70, "#4b3a34"));
	/** His torch shows what they look like when somebody howls in the dark: a cone, and a round patch on the house. */
	const beam = unlit(
		picture(
			"beam of a torch",
			640,
			840,
			() =>
				faint(0.34, shape("M120 800L56 470Q300 300 520 700L170 810z", "#ffd98a")) +
				faint(0.42, oval(278, 560, 262, 258, "#ffdf98")) +
				faint(0.5, oval(278, 560, 232, 228, "#ffeab4")),
		),
	);
	/** It is on their faces, too. */
	const caught = unlit(softLight("torchlight on the family", 640, 640, "#ffdf90", 0.3));
	/** The fan stands on the ground. */
	const shade = picture("shade of the fan", 150, 30, () => faint(0.4, oval(75, 15, 74, 14, "#141a44")));

	/** The pot stands on it when the log under it is found out. */
	const trivet = picture(
		"trivet",
		150,
		120,
		() => stroke("M26 10L10 114M124 10L140 114", "#3d4250", 9) + box(14, 4, 122, 11, "#565c6c", 5),
	);

	const matches = picture("matches", 90, 70, () =>
		[
			box(6, 26, 66, 40, "#c8452f", 4),
			box(12, 34, 54, 24, "#ffd766", 4),
			stroke("M40 24L74 8", "#e8c08a", 7),
			disc(76, 8, 7, "#c8452f"),
		].join(""),
	);

	/** A find, shining. */
	function shining(find: Placed) {
		const { width } = pictureOf(find);
		const side = find.size * 2.4;
		// A torch shines ahead, and not into the face of whoever holds it.
		const ahead = find.what === "flashlight" ? side / 4 : 0;
		return picture(
			{ name: `shining ${pictureOf(find).name} ${find.size}`, shines: null },
			side,
			side,
			() =>
				glow(side / 2 - ahead, side / 2 - ahead, side / 2 - ahead, side / 2 - ahead, "#ffe98a", 0.75) +
				hang(pictureOf(find), side / 2, side / 2, find.size / width),
		);
	}

	const HOLDS_TORCH = { handL: [112, 226], handR: [112, 150], lean: -5, head: -6 } as const;
	/** The only one who liked the dark. */
	const boy = folk(
		"boy",
		-170,
		-440,
		{ top: "green", build: "small" },
		posing(HOLDS_TORCH, { face: "laughing", watches: "up right", carries: true }),
		posing({ ...HOLDS_TORCH, handL: [40, 190], handR: [92, 30] }, { face: "crying", carries: true }),
	).scaled(1.5);

	/** They hold on to each other. */
	const clings = (lean: number, handL: Stance["handL"], handR: Stance["handR"]) =>
		posing({ handL, handR, lean, head: lean / 2 }, { face: "scared", watches: "down left", carries: true });

	return {
		row: {
			configId: 1023,
			levelName: "夏夜停电",
			title: "停电了！\n找出12样还能亮的东西",
			time: 120,
			tipType: "D",
		},
		card: { at: [10, -18], width: 740, without: ["darkness", "dark behind them"] },
		...clickScene(Level1023, {
			place: houseFront({ time: "night", ownSun: true, without: ["house"] }),
			things: [
				sought("月亮", "full-moon", 306, 446, 124),
				sought("星星", "glowing-star", -286, 476, 62),
				put("bat", -132, 512, 66),
				thing("house", toned(house({ ...home, panes: "#2c3350" }), "#2b2c58", 0.5)).at(40, 160),
				thing("lit house", house({ ...home, lit: true }))
					.at(40, 160)
					.hidden(),
				sought("猫眼", catsEyes, 40, 474, 62),
				thing("lamp", toned(icon("light-bulb", 64), "#8f98a8", 0.85))
					.at(-146, 112)
					.turned(180),
				thing("lit lamp", icon("light-bulb", 64)).at(-146, 112).turned(180).hidden(),
				put("satellite-antenna", 194, 456, 76),
				thing("", cordAndSocket).at(-146, 166),
				put("electric-plug", 290, -60, 62),
				thing("", stringOfLantern).at(-232, 174),
				sought("灯笼", "red-paper-lantern", -232, 110, 78),
				sought("萤火虫", firefly, -322, 300, 64),
				group("dark behind them", veil("", "#141a44", 110), thing("", beam).at(160, 128)),
				inDepth(
					folk(
						"old-woman",
						-56,
						-232,
						{ clothes: "frock", top: "purple" },
						clings(-5, [20, 112], [104, 150]),
					).scaled(0.98),
					carrying(
						folk(
							"woman-curly-hair",
							264,
							-240,
							{ top: "pink", clothes: "frock" },
							clings(2, [100, 150], [84, 150]),
						).scaled(0.98),
						{ right: sought("手机", "mobile-phone", -66, 168, 76, 12) },
					),
					carrying(
						folk("man-bald", 110, -262, { top: "white" }, clings(0, [40, 130], [40, 110])).scaled(1.04),
						{
							head: put("parrot", 0, 4, 76),
						},
					),
					thing("", caught).at(116, 20),
					carrying(boy, { right: sought("手电筒", "flashlight", 42, 119, 104, -76) }),
					[
						thing("table", table({ width: 350, height: 130 })).at(190, -400),
						thing("television", television(screen)).at(286, -284),
						thing("lit television", television({ ...screen, on: true }))
							.at(286, -284)
							.hidden(),
						...row(40, 190, -338, 76, sought("油灯", "diya-lamp"), sought("蜡烛", "candle")),
					],
					[
						thing("crate", crate({ style: "wood", width: 170, height: 90 })).at(-286, -500),
						// Its light is seen round the newspaper.
						thing("", unlit(softLight("light of a screen", 280, 260, "#bfe6ff", 0.9))).at(-286, -412),
						under(put("newspaper", -286, -410, 134), sought("笔记本", "laptop", -286, -416, 92)),
					],
					beast("dog", -168, -556, 120, breathe()),
					thing("", shade).at(-310, -340),
					thing("fan", electricFan()).at(-312, -246).scaled(0.8),
					[
						under(
							put("wood", 90, -490, 150),
							sought("炉火", "fire", 90, -486, 96),
							put(matches, 212, -512, 64),
						),
						thing("", trivet).at(90, -476),
						put("pot-of-food", 90, -408, 112),
					],
					sought("南瓜灯", "jack-o-lantern", 320, -486, 100),
				),
				veil("darkness", "#141a44", 14),
				lastWord([boy], ["boy", "来电了？\n作业还没写……", "boy"]),
			],
			fadesIn: shining,
			marker: true,
		}),
	};
});
