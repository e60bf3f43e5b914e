import type { Picture } from "../../../engine";
import { type IconName, icon } from "../icons";
import { at, box, disc, hang, line, markup, mirrored, picture, shape, times } from "../shapes";

/** Somebody stands on it, and it rolls. */
export const hoverboard = (): Picture =>
	picture(
		"hoverboard",
		140,
		44,
		() =>
			disc(16, 26, 16, "#2b3440") +
			disc(124, 26, 16, "#2b3440") +
			disc(16, 26, 7, "#9fb0c0") +
			disc(124, 26, 7, "#9fb0c0") +
			shape("M14 8H62L70 14L78 8H126L116 30H78L70 24L62 30H24z", "#5b8cff") +
			box(30, 12, 26, 5, "#7df3ff", 2) +
			box(84, 12, 26, 5, "#7df3ff", 2),
	);

/** A dog of metal, for whoever needs no barking; it looks to that side. */
export const robotDog = (side: "left" | "right" = "right"): Picture =>
	picture(`robot dog ${side}`, 140, 110, () =>
		side === "left" ? mirrored(140, dogOfMetal()) : dogOfMetal(),
	);

const dogOfMetal = () =>
	line("M38 54L26 78L36 104M96 54L84 78L94 104", "#59636f", 11) +
	line("M50 54L40 78L50 104M108 54L98 78L108 104", "#2b3440", 11) +
	line("M26 42L10 24", "#2b3440", 6) +
	disc(9, 22, 6, "#ff6b4a") +
	box(22, 32, 94, 30, "#ffc83d", 12) +
	box(38, 40, 44, 10, "#2b3440", 4) +
	box(98, 8, 40, 34, "#ffc83d", 10) +
	box(108, 14, 30, 18, "#16202b", 7) +
	disc(118, 23, 5, "#7df3ff") +
	disc(131, 23, 5, "#7df3ff") +
	line("M106 8L102 0", "#2b3440", 5);

/** So small that only its corners count. */
const smallCode = () =>
	box(0, 0, 38, 38, "#ffffff", 4) +
	[4, 23].map((x) => box(x, 4, 11, 11, "#2b2b33") + box(x + 3, 7, 5, 5, "#ffffff")).join("") +
	box(4, 23, 11, 11, "#2b2b33") +
	box(7, 26, 5, 5, "#ffffff") +
	line("M19 6V18H6M20 22H32M24 28V33H33V27", "#2b2b33", 3);

/** Whoever reads its code rides away on it. */
export const sharedBike = (): Picture =>
	picture(
		"shared bicycle",
		150,
		110,
		() =>
			[30, 120]
				.map(
					(x) =>
						disc(x, 78, 30, "#39424e") +
						disc(x, 78, 23, "#eef3f7") +
						line(`M${x - 20} 78H${x + 20}M${x} 58V98`, "#aeb9c4", 2) +
						disc(x, 78, 6, "#39424e"),
				)
				.join("") +
			line("M30 78L52 34H104L120 78M52 40L72 80L104 40M30 78H72", "#ffb800", 9) +
			line("M44 22H62M53 24V36", "#39424e", 8) +
			line("M104 40L101 5H122", "#39424e", 6) +
			box(104, 12, 40, 26, "#ffb800", 5) +
			line("M114 16V34M124 16V34M134 16V34", "#c98a00", 3) +
			at(56, 34, smallCode()),
	);

/** The meal comes on two wheels, in a box that keeps it warm. */
export const mealScooter = (): Picture =>
	picture(
		"scooter with meals",
		130,
		124,
		() =>
			at(6, 14, markup(icon("motor-scooter", 112))) +
			// It stands on the rack behind the seat.
			box(86, 64, 42, 6, "#4a4f5c", 3) +
			box(84, 20, 46, 46, "#2f9bff", 7) +
			box(84, 20, 46, 10, "#1b76cc", 5) +
			shape("M94 44H120Q119 55 111 57H103Q95 55 94 44z", "#ffffff") +
			line("M102 40q-3 -3 0 -6M108 40q-3 -3 0 -6M114 40q-3 -3 0 -6", "#ffffff", 2.4),
	);

/** A pole at which cars drink. */
export const chargingPole = (): Picture =>
	picture(
		"charging pole",
		90,
		140,
		() =>
			line("M58 40Q88 40 82 84T58 106", "#39424e", 6) +
			box(8, 128, 58, 12, "#8a95a3", 4) +
			box(14, 0, 46, 132, "#f4f8fb", 12) +
			box(14, 96, 46, 36, "#35b56a", 8) +
			box(21, 10, 32, 22, "#23303c", 4) +
			line("M27 21h18", "#7dffb2", 6) +
			hang(icon("high-voltage", 44), 37, 62),
	);

/** Somebody's face is read between four green corners. */
export const faceReader = (face: IconName = "pig-face"): Picture =>
	picture(
		`face reader ${face}`,
		90,
		120,
		() =>
			box(38, 92, 14, 28, "#7d8798") +
			box(0, 0, 90, 98, "#262d38", 12) +
			box(8, 10, 74, 78, "#d8f3ff", 5) +
			hang(icon(face, 62), 45, 49) +
			line("M14 30V17H27M63 17H76V30M76 68V81H63M27 81H14V68", "#21c05a", 6) +
			line("M16 52H74", "#21c05a", 3),
	);

/** Batteries to borrow, in a rack. */
export const powerRack = (): Picture =>
	picture(
		"rack of power banks",
		110,
		110,
		() =>
			box(0, 0, 110, 110, "#f4f8fb", 10) +
			box(8, 8, 94, 26, "#2fbf71", 6) +
			hang(icon("high-voltage", 24), 55, 21) +
			times(
				3,
				(i) =>
					box(9 + i * 32, 42, 28, 60, "#39424e", 5) +
					box(13 + i * 32, 50, 20, 46, "#3aa0f0", 5) +
					line(`M${18 + i * 32} 57h10`, "#ffffff", 3) +
					shape(`M${24 + i * 32} 65l-7 11h5l-2 10 8 -12h-5z`, "#ffd23f"),
			),
	);

/** The red hundred. */
export const redHundred = (): Picture =>
	picture(
		"red hundred",
		120,
		62,
		() =>
			box(0, 0, 120, 62, "#e0405a", 5) +
			box(6, 6, 108, 50, "#f7a3ae", 3) +
			disc(86, 31, 17, "#e0405a") +
			line("M78 22L86 32L94 22M86 32V44M79 33H93M79 39H93", "#fff1e6", 3) +
			line("M18 20V42M28 20h10v22h-10zM48 20h10v22h-10z", "#b01f3a", 5),
	);
