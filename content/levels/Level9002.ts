import { Level9002 } from "../../game/subLevelCode9/Level9002";
import { cheer, posing } from "../kit/figures";
import { icon } from "../kit/icons";
import { bathroom } from "../kit/places";
import { at, box, disc, drawing, hang, line, mix, oval, picture, shape } from "../kit/shapes";
import { level, line as says } from "../level";
import { person } from "../scene/people";
import { ball } from "../scene/physics";
import { onShelf, pourStage, tally } from "../scene/pour";
import { higher } from "../scene/tall";
import { group, thing } from "../scene/thing";

type Lump = readonly [x: number, y: number, radius: number];

export default level(Level9002, () => {
	const PIPS = ["", "4", "26", "246", "0268", "02468", "023568"];
	/** Each face has its colour: so small, pips alone can't be told apart. */
	const COLORS = ["", "#f0464d", "#ff9a3d", "#f2b705", "#35b267", "#3b8fe8", "#8f5fe0"];
	const die = (number: number) =>
		picture(
			`die ${number}`,
			28,
			28,
			() =>
				box(0, 0, 28, 28, mix(COLORS[number], "#2a2040", 0.3), 7) +
				box(0, 0, 28, 26, COLORS[number], 7) +
				[...PIPS[number]]
					.map((pip) =>
						disc(
							7 + (Number(pip) % 3) * 7,
							6.5 + Math.floor(Number(pip) / 3) * 6.5,
							number === 1 ? 5 : 3,
							"#ffffff",
						),
					)
					.join(""),
		);

	/** Her own: it squeaks. */
	const rubberDuck = picture(
		"rubber duck",
		124,
		116,
		() =>
			shape("M24 66Q10 52 4 40Q0 110 60 110Q120 110 112 72Q104 50 78 62Q50 72 24 66z", "#ffd02e") +
			shape("M40 78Q62 66 86 78Q78 98 56 96Q42 92 40 78z", "#f5ae12") +
			disc(82, 36, 32, "#ffd02e") +
			// It has seen what hangs above it.
			shape("M102 30Q124 22 122 36L106 42L120 48Q112 60 98 52z", "#ff7a3d") +
			disc(88, 25, 12, "#ffffff") +
			disc(90, 18, 5.5, "#2f2a33") +
			line("M72 12L84 4", "#b3761a", 4) +
			oval(72, 16, 10, 5, "#fff0a8") +
			line("M14 96Q56 114 100 98", "#f5ae12", 5),
	);
	const lather = (...lumps: readonly Lump[]) =>
		lumps.map(([x, y, r]) => disc(x, y + 4, r, "#bcdeef")).join("") +
		lumps.map(([x, y, r]) => disc(x - 2, y - 2, r - 3, "#ffffff")).join("") +
		lumps.map(([x, y, r]) => disc(x + r * 0.3, y + r * 0.15, r * 0.28, "#e4f3fb")).join("");

	/** It runs over the rim of the tub. */
	const foam = picture("foam over the rim", 190, 130, () =>
		lather(
			[30, 44, 28],
			[70, 30, 30],
			[112, 40, 26],
			[148, 52, 20],
			[36, 86, 22],
			[78, 70, 26],
			[44, 114, 13],
			[172, 62, 12],
		),
	);

	/** The duck floats on it. */
	const suds = picture("suds below a duck", 390, 160, () =>
		lather(
			[42, 118, 15],
			[66, 112, 21],
			[104, 116, 23],
			[142, 118, 25],
			[186, 116, 27],
			[230, 114, 26],
			[274, 106, 30],
			[312, 88, 24],
			[346, 106, 30],
			[340, 68, 27],
			[338, 34, 21],
		),
	);
	/** Water still runs from it. */
	const tap = picture("tap of the tub", 190, 170, () =>
		[
			line("M50 166V74Q50 30 98 30T144 70", "#7d93a3", 27),
			line("M50 166V74Q50 30 98 30T144 70", "#d7e3ea", 17),
			line("M45 160V74Q48 36 90 28", "#ffffff", 5),
			box(128, 66, 33, 16, "#9fb4c2", 5),
			line("M22 104H78", "#9fb4c2", 13),
			disc(20, 104, 13, "#f0574f"),
			disc(80, 104, 13, "#4a9be8"),
			line("M144 92V112M144 126V134", "#8fd0f0", 8),
		].join(""),
	);
	/** So much of it has run over that she sits in it. */
	const heap = picture(
		"heap of foam",
		620,
		290,
		() =>
			lather(
				[120, 92, 50],
				[206, 66, 52],
				[310, 62, 56],
				[410, 62, 52],
				[500, 92, 50],
				[56, 150, 52],
				[566, 150, 50],
				[150, 150, 66],
				[260, 140, 72],
				[370, 140, 72],
				[476, 152, 64],
			) + box(20, 179, 580, 111, "#ffffff", 44),
	);
	/** They have come down on her head: where each lies, and how it is turned. */
	const onHead = drawing("dice on a head", 260, 260, () =>
		(
			[
				[5, 106, 100, -14],
				[2, 168, 104, 12],
				[6, 140, 50, 24],
			] as const
		)
			.map(([number, x, y, turn]) => at(x, y, hang(die(number), 0, 0, 1.9), 1, turn))
			.join(""),
	);

	return {
		row: {
			configId: 9002,
			levelName: "骰子大雨",
			title: "三个一样连成线，骰子就落下\n别挤掉洗澡的小鸭",
			time: 180,
			tipType: "D",
		},
		card: { at: [60, -255], width: 780 },
		settings: { vacancy: ball("die", die(5)) },
		...pourStage({
			vessel: "tub",
			props: [["lotion-bottle", -290, 120]],
			place: bathroom({ only: [] }),
			tiles: ["soap", "sponge", "bubbles", "toothbrush"],
			fluid: "#a9dcf2",
			into: { box: [0, 370] },
			inside: [
				tally(100, -212, -190).inSight(),
				...onShelf(rubberDuck, thing("prize", icon("crown", 64)).at(26, 74), "#e0a060"),
				thing("", suds).at(1, -104),
			],
			before: [
				thing("", tap).at(-272, -64).scaled(0.76),
				thing("", foam).at(-318, -92),
				thing("", foam).mirrored().at(326, -96),
				// She and her foam go down together to the edge of a tall screen.
				higher(
					group(
						"",
						person(
							"nv1",
							"girl",
							{ clothes: "towel", top: "yellow", build: "small", hat: onHead },
							{
								idle: posing(
									{ handL: [104, 150], handR: [112, 236], lean: 4, head: -6 },
									{ face: "shocked", watches: "up" },
								),
								idle2: posing({ handL: [74, 190], handR: [132, 196], lean: 3, head: 3 }, { face: "shocked" }),
								// The duck has its crown above her.
								idle3: cheer({ look: { hat: undefined } }),
							},
						)
							.at(176, -736)
							.scaled(1.78),
						// She rises out of it at the end.
						thing("", heap).at(150, -606).above(3),
						[2, 5, 3, 1].map((number, i) =>
							thing("", die(number))
								.at([-196, 20, 232, 318][i], [-612, -560, -580, -530][i])
								.turned(i * 27 - 20)
								.scaled(2.3)
								.above(3),
						),
					),
					-122,
				),
			],
			bubbles: ["nv1"],
		}),
		pictures: Object.fromEntries([1, 2, 3, 4, 5, 6].map((number) => [`img/shai_zi_${number}`, die(number)])),
		speech: [
			says(2, "nv1", "谁把骰子\n倒进浴缸了？\n……好像是我。", "girl"),
			says(3, "nv1", "小鸭\n掉下去了！\n它算几点？", "girl"),
			says(4, "nv1", "骰子都下水了，\n就小鸭没掉！\n它赢了！", "girl"),
		],
	};
});
