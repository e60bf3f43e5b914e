/*
 * Describes a night shift in which a guard tests six guests one by one with things from his
 * pockets. The drawings come first, then the GUESTS table, and selectScene joins them to the
 * questions, voices and lines. The biscuit man is built by himself as an animal, while the other
 * five come from GUESTS and are made twice: once to step up to the barrier and once as passengers
 * for the carriage at the end. A guest's name is the link between figure, question, voice and
 * line, so a change of name must be made in all of them.
 */
import type { Picture } from "../../engine";
import { Level4128 } from "../../game/subLevelCode4/Level4128";
import { faced } from "../kit/faced";
import {
	breathe,
	change,
	cheer,
	dance,
	drink,
	eat,
	type HeadName,
	hop,
	type Look,
	type Motion,
	nod,
	posing,
	rage,
	shiver,
	shock,
	still,
	think,
} from "../kit/figures";
import { across, fading } from "../kit/gradients";
import { grip } from "../kit/handle";
import { billedCap } from "../kit/headgear";
import { icon } from "../kit/icons";
import { overHead } from "../kit/overHead";
import { carriage, waitingHall } from "../kit/places";
import {
	at,
	box,
	disc,
	drawing,
	faint,
	hang,
	line,
	mirrored,
	oval,
	picture,
	shape,
	times,
} from "../kit/shapes";
import { SCREEN, shining } from "../kit/shining";
import { curtain } from "../kit/things";
import { sprayBottle } from "../kit/things/cleaners";
import { devilPepper } from "../kit/things/devilPepper";
import { lookingIn } from "../kit/things/lookingIn";
import { level } from "../level";
import { banner } from "../scene/banner";
import { animal, person } from "../scene/people";
import { selectScene } from "../scene/selectScene";
import { twoLooks } from "../scene/stage";
import { higher } from "../scene/tall";
import { textButton } from "../scene/textButton";
import { group, nearestLast, thing } from "../scene/thing";
import { taps } from "../scene/toolkit";
import { words } from "../scene/words";

/**
 * The order of the constants matters. GUESTS calls bigMouth at once and reads snakes, spell and
 * snack while it is being made, so all of these must stand above it, or the reading of an
 * uninitialised const throws. In the same way the guard's torch and the wolf look must exist
 * before the scene is put together.
 */
export default level(Level4128, () => {
	// It is offered to both the biscuit man and the third guest, and the same drawing is on the
	// choice and in the drinker's hand. The label is 52 wide from x 24, just as wide as the body
	// behind it.
	const bottle = picture(
		"bottle",
		100,
		130,
		() =>
			box(36, 0, 28, 20, "#5087ff", 5) +
			shape("M38 18H62L76 44V120Q76 130 66 130H34Q24 130 24 120V44z", "#cfeefd") +
			box(24, 62, 52, 34, "#5087ff"),
	);
	// The five leaves come after the body so that they lie over its upper edge: their feet are at
	// 40, inside the fruit, and their tips at 8, above its top at 18.
	const dragonFruit = picture(
		"dragon fruit",
		110,
		120,
		() =>
			oval(55, 68, 44, 50, "#f0468a") +
			times(5, (i) => shape(`M${18 + i * 18} 40l10 -32l12 30z`, "#7ccf6a")) +
			times(4, (i) => shape(`M${16 + i * 24} 76l14 -16l6 20z`, "#9fdc7a")),
	);
	// Column and row come from i % 3 and i / 3 rounded down, and a pitch of 30 for squares of 26
	// leaves dark gaps of 4. Stepping the colours by 7 modulo 5 keeps neighbours in a row or
	// column different. For i = 5 the square is at 72, 42 and takes colour 35 % 5 = 0, the red.
	const cube = picture(
		"cube",
		110,
		110,
		() =>
			box(5, 5, 100, 100, "#2b2f3a", 12) +
			times(9, (i) =>
				box(
					12 + (i % 3) * 30,
					12 + Math.floor(i / 3) * 30,
					26,
					26,
					["#f0464d", "#ffcf4a", "#4fb66a", "#5087ff", "#ffffff"][(i * 7) % 5],
					4,
				),
			),
	);
	// The middle piece has the odd index, so it is darker and sits 14 higher than its neighbours.
	// Pieces of 38 at steps of 34 overlap by 4. The plate is drawn last and covers the lower edge
	// of the outer two.
	const tofu = picture(
		{ name: "stinky tofu", held: grip(0, 0.4) },
		120,
		110,
		() =>
			[0, 1, 2]
				.map((i) => box(10 + i * 34, 50 - (i % 2) * 14, 38, 38, i % 2 ? "#5a4a38" : "#6f5c46", 6))
				.join("") +
			line("M30 30q-8 -12 0 -22M62 24q-8 -10 0 -20M94 30q-8 -12 0 -22", "#a8bf5a", 6) +
			oval(60, 98, 56, 12, "#ffffff"),
	);
	// Eighteen spikes at steps of 0.349 radians, about 20 degrees, go once round the fruit. They
	// start at its centre, and the oval drawn over them leaves only the outer 10 to 12 units
	// showing.
	const durian = picture(
		"durian",
		120,
		120,
		() =>
			times(18, (i) =>
				line(`M60 64L${60 + 54 * Math.cos(i * 0.349)} ${64 + 50 * Math.sin(i * 0.349)}`, "#8aa83c", 13),
			) +
			oval(60, 64, 42, 40, "#a5c24a") +
			box(54, 2, 12, 20, "#8a5a35", 4),
	);
	// Two guests are offered it, the third and the fifth, each with a motion of their own. The
	// nozzle starts at 92 while the body ends at 96, and the handle starts above the body's lower
	// edge, so no gap shows at either joint.
	const dryer = picture(
		"hair dryer",
		120,
		110,
		() =>
			box(10, 14, 86, 46, "#ff7aa5", 22) +
			box(92, 22, 20, 30, "#4b4f5c", 5) +
			box(30, 54, 24, 52, "#e0568a", 9),
	);
	// Body, chuck and bit share one axis at y 39: the body runs from 20 to 58 and the chuck from
	// 30 to 48. Each part starts where the one before it ends, at 80 and at 94, so moving one
	// means moving those in front of it.
	const drill = picture(
		"drill",
		120,
		110,
		() =>
			box(10, 20, 70, 38, "#ff8a3d", 10) +
			box(18, 52, 26, 50, "#d96a24", 8) +
			box(80, 30, 14, 18, "#4b4f5c", 3) +
			line("M94 39H118", "#aab4c2", 7),
	);

	// The second argument is the label. Its cross is made of two bars of 52 by 16, both centred on
	// 30 in a square of 60, so the four arms come out equal.
	const disinfectant = sprayBottle(
		"#5aa9d6",
		picture(
			"disinfection",
			60,
			60,
			() => box(22, 4, 16, 52, "#e0463f", 4) + box(4, 22, 52, 16, "#e0463f", 4),
		),
	);
	/** It is held to a forehead. */
	const thermometer = picture(
		{ name: "thermometer gun", tells: true },
		120,
		110,
		() =>
			box(14, 12, 84, 42, "#c3cfe2", 14) +
			box(94, 20, 16, 26, "#4b4f5c", 6) +
			box(26, 20, 44, 26, "#9fe0b0", 6) +
			line("M34 33h8M48 33h14", "#2f6b45", 6) +
			shape("M22 50h30l-6 54h-26z", "#5087ff") +
			box(50, 56, 10, 18, "#f0464d", 4),
	);
	// The order builds it up from below: first the lower jaw, then the lever across it, and last
	// the pins. The pin at 94, 44 covers the end of the lever, which would otherwise show as a cut
	// edge.
	const clippers = picture(
		"nail clippers",
		130,
		90,
		() =>
			shape("M8 52L96 40Q122 42 122 56Q122 66 112 70L20 66z", "#aab4c2") +
			line("M14 60H110", "#6d7685", 4) +
			shape("M112 44q14 6 12 22l-10 4z", "#6d7685") +
			shape("M10 20L98 38l-4 12L8 36z", "#d6dde6") +
			disc(94, 44, 8, "#6d7685") +
			disc(22, 28, 5, "#8a93a1"),
	);

	/** What her turban can't keep down. */
	const snakes = picture("snakes for hair", 210, 120, () =>
		times(5, (i) => {
			// The five are spread evenly round 105, the middle of the picture, at x 29, 67, 105,
			// 143 and 181. Tops of 46, 32, 18, 32 and 46 make the middle snake the tallest.
			const [x, top] = [105 + (i - 2) * 38, 18 + Math.abs(i - 2) * 14];
			// It runs from -20 to 20 and is 0 in the middle. As the foot starts at x - lean, the
			// outer snakes rise from nearer the middle and bend outwards.
			const lean = (i - 2) * 10;
			// The body has to end under its head. It climbs 38 from y 116 to 78, and the second
			// curve adds lean and top - 72, which gives x and top + 6. For i = 4 it goes from 161,
			// 116 through 161, 78 to 181, 52, and the head is centred at 181, 46. The head is
			// drawn afterwards and hides the blunt end.
			return (
				line(`M${x - lean} 116q-16 -20 0 -38t${lean} ${top - 72}`, "#4f9a3f", 15) +
				oval(x, top, 17, 13, "#6fbf4f") +
				disc(x - 6, top - 3, 3.5, "#2b2f3a") +
				disc(x + 6, top - 3, 3.5, "#2b2f3a")
			);
		}),
	);
	/** From ear to ear, and with more teeth than others have; it may be on fire. */
	const bigMouth = (burns = false) =>
		overHead(
			picture(`big mouth ${burns}`, 230, 230, () =>
				at(
					0,
					0,
					shape("M4.6 20.4Q16 24.6 27.4 20.4Q28 30.6 16 30.8Q4 30.6 4.6 20.4z", "#c2283a") +
						shape("M6 21.6Q16 25.2 26 21.6Q26 29.4 16 29.4Q6 29.4 6 21.6z", "#5a1420") +
						oval(16, 28, 5.6, 2, "#ff8f9f") +
						times(8, (i) =>
							shape(`M${6.6 + i * 2.35} ${22 + 1.3 * Math.sin((i + 0.5) * 0.39)}h2.2l-1.1 3z`, "#ffffff"),
						),
					7.2,
				),
			),
			() => (burns ? hang(icon("fire", 130), 115, -24) : ""),
		);
	/** The cap of an old official, with the paper that keeps him quiet. */
	const spell: Picture = {
		...picture(
			"cap and spell",
			190,
			220,
			() =>
				shape("M30 84Q34 26 95 22T160 84z", "#2b2f4a") +
				disc(95, 18, 14, "#f0464d") +
				oval(95, 86, 92, 17, "#1d2036") +
				box(68, 92, 54, 116, "#ffd45e", 4) +
				line("M82 112H108M95 104V190M82 134H108M80 160Q95 176 110 160", "#d8343f", 6),
		),
		air: 118,
	};

	/** He shines it up into a face. */
	const torch = shining(
		picture({ name: "flashlight with its beam", held: grip() }, 960, 960, () =>
			at(
				480,
				480,
				across(
					[
						[0, "#fff9dc", 0.95],
						[0.4, "#fff3bc", 0.8],
						[1, "#ffeeb0", 0.95],
					],
					(fill) => shape("M32 -18L222 -124A150 150 0 1 1 222 124L32 22z", fill),
				) + at(0, 0, mirrored(0, hang(icon("flashlight", 90), 0, 0)), 1, 45),
				1,
				-34,
			),
		),
		{ ...SCREEN, reach: 620 },
	);

	// The hat is written out as undefined on purpose: when objects are spread, such a key replaces
	// an earlier hat, whereas a left-out key would keep it. The guard uses this look in two poses,
	// and each guest from GUESTS has it in "4128_29".
	const wolf: Look = { animal: "wolf", hat: undefined };
	// Skin and top both turn grey, since a change of skin alone would leave her green gown. It
	// belongs to the mirror answer, together with a motion that stands still.
	const stone: Look = { skin: "stone", top: "grey" };
	// This is what hangs in the sky behind the curtain. The faint halo has a radius of 94 in a
	// picture of 190, so it just fits; a larger one would pass the edge. The dark spots come last
	// because the bright disc would cover them.
	const moon = picture(
		{ name: "full moon", shines: null },
		190,
		190,
		() =>
			faint(0.18, disc(95, 95, 94, "#ffe9a8")) +
			disc(95, 95, 74, "#ffe9a8") +
			disc(73, 79, 14, "#f3d688") +
			disc(117, 115, 18, "#f3d688") +
			disc(115, 63, 9, "#f3d688"),
	);
	/** It falls on whoever stands before the guard. As wide as the scene, it is no thing of its own for a view that comes near. */
	const moonlight = drawing({ name: "moonlight", shines: null, flies: true }, 800, 910, () =>
		fading(
			[
				[0, "#ffe9a8", 0],
				[0.1, "#ffe9a8", 0.34],
				[1, "#ffe9a8", 0.34],
			],
			(fill) => shape("M376 0H549L480 870Q290 940 90 870z", fill),
		),
	);
	/** Whoever comes, comes in from the dark. */
	const doorway = picture(
		"door into the night",
		290,
		560,
		() => box(0, 0, 290, 560, "#7a5a86", 14) + box(18, 18, 254, 542, "#141a3c", 6),
	);
	// Both looks of the curtain, lit and open, spread these values, so they keep one size and
	// colour when one replaces the other. It is 60 wider and 40 taller than the window it hangs
	// before, and must stay larger to cover the view.
	const CURTAIN = { width: 330, height: 330, color: "#8a4a7c" };

	/** As tall as the others, with icing where others have cuffs. */
	const biscuit = faced(
		picture("biscuit man", 300, 430, () => {
			// Both arms and both legs are one path of four separate strokes, mirrored about x 150.
			// It is kept apart because body draws it twice, in two widths.
			const limbs = "M104 212L46 268M196 212L254 268M122 330L110 398M178 330L190 398";
			// The silhouette grows by more / 2 on every side: a stroke widens evenly about its
			// path, the box is moved back by half of what it gains, and the radius takes the half
			// directly. With 12 the limbs are 66 thick, the box starts at 82, 144 and the head has
			// a radius of 90.
			const body = (color: string, more: number) =>
				line(limbs, color, 54 + more) +
				box(88 - more / 2, 150 - more / 2, 124 + more, 200 + more, color, 50) +
				disc(150, 96, 84 + more / 2, color);
			// The dark body, 12 wider, goes under the light one and leaves a rim of 6 all round.
			// Drawing the whole dark shape first also keeps rims from crossing the joints of arms,
			// legs and head. Icing and buttons must follow, or the dough would hide them. Number
			// and the template string are there because each pair mixes numbers and strings, so
			// both parts have the type of either.
			return (
				body("#9a5a26", 12) +
				body("#d18f4c", 0) +
				line(
					"M42 236l14 6l2 14l12 8M258 236l-14 6l-2 14l-12 8M90 372l14 -4l10 12l16 -4M210 372l-14 -4l-10 12l-16 -4M92 60q14 -20 28 -6t28 -8t28 4t30 8",
					"#fff6e4",
					8,
				) +
				[
					[214, "#e0463f"],
					[254, "#4fb66a"],
					[294, "#e0463f"],
				]
					.map(([y, color]) => disc(150, Number(y), 11, `${color}`))
					.join("")
			);
		}),
		"scared",
		0,
		122,
		7.5,
	);

	/** For the way, in his breast pocket. */
	const snack = picture(
		"bone in a breast pocket",
		70,
		84,
		() => hang(icon("bone", 66), 36, 36) + box(8, 44, 48, 38, "#e8741f", 6) + line("M10 50H54", "#fff1dc", 5),
	);
	/** Who comes after him: his head, his clothes, and how he stands there. */
	const GUESTS: Readonly<Record<string, readonly [HeadName, Look, idle?: Motion]>> = {
		"2dazui": [
			"woman-curly-hair",
			{ clothes: "frock", top: "red", build: "fat", hat: bigMouth(), face: "happy" },
		],
		"3shenv": ["woman-wearing-turban", { clothes: "gown", top: "green", trim: "gold", hat: snakes }],
		"4ganran": [
			"man-curly-hair",
			{ clothes: "suit", skin: "grey", hat: icon("antenna-bars", 70) },
			shiver({ face: "plain" }),
		],
		"5jiangshi": [
			"man-bald",
			{ clothes: "robe", top: "navy", skin: "green", trim: "gold", hat: spell },
			hop({ side: "left" }),
		],
		"6langren": ["man-beard", { clothes: "shirt", top: "orange", pattern: "checks", wears: snack }],
	};

	/** Where he drinks his tea. */
	const booth = picture(
		"guard's booth",
		250,
		520,
		() =>
			box(10, 40, 230, 480, "#5f8fb8", 8) +
			box(34, 96, 182, 190, "#3d5f86", 8) +
			box(44, 106, 162, 170, "#FFE9A8", 4) +
			line("M125 106V276", "#3d5f86", 8) +
			box(10, 320, 230, 24, "#e8f0f6") +
			box(0, 16, 250, 40, "#33507a", 10),
	);
	/** What one needs here, as large as life. */
	const ticket = picture({ name: "sign like a ticket", tells: true }, 300, 160, () =>
		[
			shape("M4 12H296V58A24 24 0 0 0 296 106V156H4V106A24 24 0 0 0 4 58z", "#c99a4a"),
			shape("M10 6H290V56A26 26 0 0 0 290 108V150H10V108A26 26 0 0 0 10 56z", "#fff3d6"),
			times(7, (i) => box(210, 16 + i * 19, 5, 11, "#d9b27a")),
			hang(icon("train", 62), 248, 78),
		].join(""),
	);
	/** It goes up for people only. */
	const barrier = picture(
		"barrier",
		640,
		120,
		() =>
			box(0, 108, 60, 12, "#2f3550", 4) +
			box(4, 14, 52, 98, "#d98a2e", 8) +
			box(4, 14, 16, 98, "#f2b04a", 8) +
			box(14, 68, 32, 30, "#7a4a20", 4) +
			line("M20 76H40M20 83H40M20 90H40", "#d98a2e", 3) +
			disc(30, 12, 12, "#f0464d") +
			disc(26, 8, 4, "#ffd0c8") +
			box(30, 26, 610, 34, "#f7f4ee", 8) +
			times(7, (i) => shape(`M${74 + i * 82} 26h40l-16 34h-40z`, "#e0454a")),
	);
	/** They wait in the dark until it is their turn. */
	const eyes = picture("eyes in the dark", 200, 150, () =>
		[
			[30, 40, 11],
			[130, 18, 9],
			[104, 92, 13],
		]
			.map(
				([x, y, r]) =>
					disc(x, y, r, "#FFE45C") +
					disc(x + r * 3, y, r, "#FFE45C") +
					disc(x, y, r / 3, "#2b2040") +
					disc(x + r * 3, y, r / 3, "#2b2040"),
			)
			.join(""),
	);

	// The questions stand in the order of the guests, and each asks under the name of its figure.
	// A choice shows a drawing or a plain icon name; its words are the guest's own unless given as
	// a list with a speaker, as when the guard reads the thermometer. The item a hint names is
	// first, second, second, first and second in the first five questions. The sixth hint names
	// none of its three choices but sends the player to the curtain, so reordering choices or
	// changing hints needs care.
	return {
		row: {
			configId: 4128,
			levelName: "保安夜班",
			title: "末班车来了六位客人，谁是怪物？\n拿东西试一试，别放上车",
			time: 180,
			tipType: "C",
		},
		...selectScene(Level4128, {
			place: waitingHall({ time: "night", only: [], wall: "#5f6fa8" }),
			// The keys in GUESTS begin with digits but are no whole numbers, so Object.entries
			// keeps the written order. Guests without a motion of their own fall back to
			// breathe(). On board the biscuit man comes first, which shifts the others by one:
			// "2dazui" has index 0 for her motion, so she cheers, but index 1 for her place, so
			// she stands at 50, -330 with scale 1.05. The suffix "on board" keeps these names
			// apart from those at the barrier. Poses spread from acts give way to any key written
			// after them.
			things: (acts) => [
				banner("末班车", -110, 680, "#3f8a62"),
				thing("chepiao", ticket)
					.at(-120, 408)
					.scaled(0.88)
					.turned(-4)
					.holding(
						words("车票", 62, [150, 80], "#b8383f").at(-42, 18),
						words("末班 23:59", 30, [160, 40], "#7a5a3a").at(-42, -36),
					),
				higher(
					thing("", lookingIn({ width: 270, height: 290, sky: ["#1b2656", "#41559c"] }, [moon, 10, 20])).at(
						190,
						400,
					),
					110,
				),
				thing("", doorway).at(250, -96),
				thing("yueguang", moonlight).at(150, -55).hidden(),
				// Round its edges one sees that there is something behind it.
				higher(
					taps(
						twoLooks(
							"29chuangClick",
							curtain({ ...CURTAIN, lit: true }),
							curtain({ ...CURTAIN, open: true }),
						),
						Level4128,
						"clickCall",
						"",
						{ anyhow: true },
					).at(190, 410),
					110,
				),
				thing("eyes", eyes).at(290, -190).scaled(1.2),
				thing("", booth).at(-262, 60),
				// His light falls on the face of whoever stands there.
				person(
					"0baoan",
					"man-white-hair",
					{ clothes: "uniform", top: "sky", hat: billedCap(), holds: torch },
					{
						idle: posing(
							{ handL: [62, 60], handR: [112, 140], lean: -2, head: -5 },
							{ face: "cross", watches: "right", thing: torch },
						),
						"4128_30": change({ look: wolf }),
						howls: posing(
							{ handL: [96, 214], handR: [104, 226], lean: -4, head: 10 },
							{ face: "happy", look: wolf, thing: null },
						),
					},
				)
					.at(-262, -378)
					.scaled(1.32),
				// The first one stands at the barrier already.
				animal(
					"1binggan",
					biscuit,
					{ size: 300, hand: [-0.36, -0.08] },
					{ idle: posing({ lean: -6, head: -5 }, { face: "scared", watches: "left" }), ...acts("1binggan") },
				)
					.at(244, -372)
					.scaled(1.15),
				Object.entries(GUESTS).map(([name, [head, look, idle = breathe()]]) =>
					person(name, head, look, {
						idle,
						...acts(name),
						"4128_29": cheer({ look: wolf }),
					})
						.at(800, -372)
						.scaled(1.24)
						.hidden(),
				),
				thing("", barrier).at(60, -334).scaled(1.2),
				taps(textButton("kou_dai", "翻翻口袋", 300), Level4128, "ClickCall")
					.at(0, -400)
					.hidden(),
				group(
					"4128_30",
					thing("", carriage({ time: "night" })),
					// Whoever got in has a party on the way.
					nearestLast(
						[
							animal("1binggan on board", biscuit, { size: 300 }, { idle: dance() }),
							...Object.entries(GUESTS).map(([name, [head, look]], i) =>
								person(`${name} on board`, head, look, { idle: i % 2 ? dance() : cheer() }),
							),
						].map((guest, i) =>
							guest
								.at(-6 + i * 56, i % 2 ? -330 : -190)
								.scaled(i % 2 ? 1.05 : 0.95)
								.hidden(),
						),
					),
					// She stands before them all.
					person("cheng_ke", "old-woman", { clothes: "tunic", top: "purple" }, { idle: rage() })
						.at(-235, -310)
						.scaled(1.15),
				)
					.above(17)
					.hidden(),
			],
			speaker: "0baoan",
			questions: [
				{
					caption: "给他什么？",
					asks: [["1binggan", "我有车票。……车上没有烤箱吧？"]],
					hint: "点“翻翻口袋”，选火龙果，他怕火",
					choices: [
						{
							look: dragonFruit,
							plays: shiver({ face: "shocked" }),
							says: "火、火龙果？！我不想再烤一遍！",
						},
						{ look: bottle, plays: drink({ thing: bottle }), says: "咕嘟……糖霜防水，泡不软！" },
						{ look: cube, plays: think({ thing: cube }), says: "转好了！掉了点渣，别介意。" },
					],
				},
				{
					caption: "请她吃什么？",
					asks: [["2dazui", "我不饿。我真的不饿。您香吗？"]],
					hint: "点“翻翻口袋”，选魔鬼辣椒，辣哭她",
					choices: [
						{ look: tofu, plays: eat({ thing: tofu }), says: "真香！盘子也香！" },
						{
							look: devilPepper(),
							plays: rage({ look: { skin: "red", hat: bigMouth(true) } }),
							says: "啊——！嘴！我的大嘴！",
						},
						{ look: durian, plays: eat({ thing: durian }), says: "脆！原来榴莲不用剥壳。" },
					],
				},
				{
					caption: "借她什么？",
					asks: [["3shenv", "嘶……我刚做了头发，别碰。"]],
					hint: "点“翻翻口袋”，选化妆镜，让她照照",
					choices: [
						{ look: bottle, plays: drink({ thing: bottle }), says: "谢谢。我的头发们也渴了。" },
						{
							look: "mirror",
							plays: still({ face: "shocked", look: stone, thing: icon("mirror", 100), side: "left" }),
							says: "好美……咦？我动不了了？",
						},
						{ look: dryer, plays: dance({ thing: dryer }), says: "好暖和！它们都睡着了，嘶。" },
					],
				},
				{
					caption: "用什么查？",
					asks: [["4ganran", "您、您、您好。我、我没中病毒。"]],
					hint: "点“翻翻口袋”，选体温枪，量一量",
					choices: [
						{ look: thermometer, plays: shock(), says: [["0baoan", "体温……“内存不足”？"]] },
						{
							look: "cut-of-meat",
							plays: nod({ thing: icon("cut-of-meat", 100) }),
							says: "肉。已、已保存到桌面。",
						},
						{
							look: disinfectant,
							plays: drink({ thing: disinfectant }),
							says: "杀、杀毒？舒服，舒服，舒服。",
						},
					],
				},
				{
					caption: "送他什么？",
					asks: [["5jiangshi", "我腿脚不好，只能蹦。让我上车。"]],
					hint: "点“翻翻口袋”，选植物，他见了就跑",
					choices: [
						{ look: dryer, plays: hop({ thing: dryer }), says: "发型不错！虽然我没头发。" },
						{ look: "sunflower", plays: shiver({ face: "shocked" }), says: "向日葵？！别开火！我走！" },
						{ look: "brain", plays: eat({ thing: icon("brain", 90) }), says: "烤脑花！您太懂我了！" },
					],
				},
				{
					caption: "给他什么？",
					asks: [["6langren", "我就是毛多了点。今晚没月亮吧？"]],
					hint: "点一下右上方的窗帘，放月光进来",
					choices: [
						{
							look: "sunglasses",
							plays: nod({ look: { hat: overHead(icon("sunglasses", 110)) } }),
							says: "酷！这下月亮也不怕了。",
						},
						{ look: drill, plays: nod({ thing: drill }), says: "正好，我剔剔牙。" },
						{ look: clippers, plays: nod({ thing: clippers }), says: "谢谢！我指甲长得特别快。" },
					],
				},
			],
			voices: {
				"0baoan": "man",
				"1binggan": "man",
				"2dazui": "woman",
				"3shenv": "woman",
				"4ganran": "man",
				"5jiangshi": "monster",
				"6langren": "man",
				cheng_ke: "oldWoman",
			},
			lines: {
				1: ["0baoan", "末班车检票！你……是人吗？"],
				3: ["0baoan", "没毛病，请上车！"],
				20: ["6langren", "嗷呜——！我忍不住了！"],
				21: ["cheng_ke", "保安！这车上，还有没有人？！"],
				22: ["0baoan", "六个怪物，一个都没上车！"],
				23: ["0baoan", "这趟车只能有我一个……嗷呜——！"],
			},
		}),
	};
});
