import { Level5008 } from "../../game/subLevelCode5/Level5008";
import { drink, posing, sulk } from "../kit/figures";
import { lit } from "../kit/gradients";
import { grip } from "../kit/handle";
import { icon } from "../kit/icons";
import { cafe } from "../kit/places";
import { at, box, disc, faint, hang, line, oval, picture, shape, times } from "../kit/shapes";
import { level } from "../level";
import { person } from "../scene/people";
import { sliceScene } from "../scene/sliceScene";
import { thing } from "../scene/thing";

export default level(Level5008, () => {
	const lemons = picture("lemons", 1350, 420, () =>
		times(4, (i) => at(169 + 337 * i, 210, hang(icon("lemon", 350), 0, 0), 1, [-10, 0, 24, -16][i])),
	);

	/** He has tasted it, and wants it sourer. */
	const craves = posing({ x: 4, lean: -5, head: 12, handL: [116, 128], handR: [92, 196] }, { face: "sour" });

	const lemonade = picture(
		{ name: "glass of lemonade", held: grip(0, 0.2) },
		90,
		120,
		() =>
			oval(42, 16, 36, 9, "#cfe6ee") +
			faint(0.7, shape("M6 16L15 108Q42 121 69 108L78 16Q42 34 6 16z", "#e8f6fa")) +
			lit("#ffe14d", (fill) => shape("M9 42L16 105Q42 116 68 105L75 42Q42 54 9 42z", fill)) +
			oval(42, 42, 33, 8, "#fff08f") +
			line("M44 92L30 2", "#5aa86a", 6) +
			`<ellipse cx="42" cy="16" rx="36" ry="9" fill="none" stroke="#f7fdff" stroke-width="4"/>` +
			line("M16 32L22 98", "#ffffff", 5) +
			disc(74, 24, 16, "#f2b81f") +
			disc(74, 24, 12, "#fff3a8") +
			line("M74 13V35M63 24H85", "#f2c93a", 3),
	);

	/** It is still empty, but for the ice. */
	const jug = picture(
		"jug with ice",
		190,
		190,
		() =>
			line("M142 62Q186 62 180 108Q174 146 136 144", "#c9e6f0", 15) +
			oval(82, 24, 62, 14, "#bcd9e3") +
			lit("#dff1f7", (fill) => shape("M20 24L32 170Q82 190 132 170L144 24Q82 52 20 24z", fill)) +
			shape("M26 92L33 168Q82 186 131 168L138 92Q82 112 26 92z", "#b6def0") +
			oval(82, 92, 56, 11, "#d9f1fa") +
			[
				[38, 96, 12],
				[84, 84, -14],
				[66, 128, 24],
				[98, 134, -6],
			]
				.map(([x, y, turn]) =>
					at(x, y, box(0, 0, 34, 34, "#f4fcff", 6) + box(5, 5, 10, 22, "#d4eef8", 4), 1, turn),
				)
				.join("") +
			`<ellipse cx="82" cy="24" rx="62" ry="14" fill="none" stroke="#f7fdff" stroke-width="6"/>` +
			line("M36 50L44 150", "#ffffff", 7),
	);
	const slice = picture(
		"slice of lemon",
		64,
		64,
		() =>
			disc(32, 32, 31, "#e0a81c") +
			disc(32, 31, 29, "#ffd83a") +
			disc(32, 31, 24, "#fff6c4") +
			times(6, (i) => at(32, 31, shape("M0 -3L7 -18Q0 -24 -7 -18z", "#ffe25a"), 1, i * 60)),
	);
	/** Where the slices lie in the jug, from its bottom until they tower over its rim. */
	const HEAP = [
		[-28, -46],
		[4, -42],
		[-30, -14],
		[6, -10],
		[-34, 20],
		[8, 24],
		[-34, 52],
		[10, 58],
		[-14, 82],
		[-38, 102],
		[12, 108],
		[-12, 132],
	] as const;

	/** Those two have been squeezed. */
	const halves = picture("lemon halves", 220, 162, () =>
		[
			[66, 92, -12],
			[152, 74, 16],
		]
			.map(([x, y, turn]) =>
				at(
					x,
					y,
					disc(0, 4, 56, "#e0a81c") +
						disc(0, 0, 54, "#ffd83a") +
						disc(0, 0, 45, "#fff6c4") +
						times(8, (i) => at(0, 0, shape("M0 -6L13 -34Q0 -46 -13 -34z", "#ffe25a"), 1, i * 45)),
					1,
					turn,
				),
			)
			.join(""),
	);

	return {
		row: {
			configId: 5008,
			levelName: "柠檬切片",
			title: "客人要最酸的柠檬水！\n刀走到头前，点出120片",
			time: 0,
			tipType: "D",
		},
		card: { at: [0, 265], width: 740 },
		...sliceScene(Level5008, {
			place: cafe({ only: ["lamps", "menu"] }),
			cuts: lemons,
			table: "#9a6142",
			beside: [
				thing("", jug).holding(
					HEAP.map(([x, y], i) =>
						thing(`slice${i + 1}`, slice)
							.at(x, y)
							.turned(i * 37)
							.hidden(),
					),
				),
				halves,
			],
			stands: [130, -420, 2.2],
			guest: person(
				"ke_ren",
				"man-beard",
				{ clothes: "suit", top: "teal", holds: lemonade, holdsIn: "left" },
				{
					idle: craves,
					idle2: drink({ thing: lemonade, side: "left", face: "straining" }),
					idle3: sulk(),
				},
			),
		}),
	};
});
