/*
 * Draws small modern things from fixed coordinates, in pictures that take no options. Each one
 * lays its parts from the back to the front, whether they are joined from a list or added up. Two
 * pieces are kept apart from the pictures: the lightning, enlarged for the mosquito bat, and the
 * outline of the duck, which the tongs and the snow duck share.
 */
import type { Picture } from "../../../engine";
import { at, box, disc, line, oval, picture, shape, times } from "../shapes";

/** A stroke of lightning, 20 wide. */
const bolt = (x: number, y: number, scale = 1, color = "#ffd23e") =>
	at(x, y, shape("M12 0L0 18H8L5 32L20 11H11z", color), scale);

/** A small fan for the hand, with its battery in the handle. */
export const handFan = (): Picture =>
	picture("hand fan", 70, 120, () =>
		[
			box(27, 60, 16, 56, "#ff9fbd", 8),
			disc(35, 35, 34, "#ff9fbd"),
			disc(35, 35, 28, "#fff4f7"),
			times(3, (i) => at(35, 35, oval(-5, -14, 9, 12, "#7cc4f2"), 1, i * 120)),
			disc(35, 35, 6, "#ff6f9c"),
			disc(35, 84, 4, "#53d06a"),
		].join(""),
	);

/** A racket that stings the mosquitoes. */
export const mosquitoBat = (): Picture =>
	picture("mosquito bat", 80, 150, () =>
		[
			box(33, 84, 14, 62, "#2fb673", 7),
			disc(40, 44, 42, "#2fb673"),
			disc(40, 44, 34, "#eaf6ef"),
			line("M10 32H70M7 44H73M10 56H70M28 12V76M40 10V78M52 12V76", "#b9c5cf", 2),
			bolt(24, 18, 1.6),
			disc(40, 104, 4, "#f0464d"),
		].join(""),
	);

/** Holds what a computer knows. */
export const memoryStick = (): Picture =>
	picture("memory stick", 110, 46, () =>
		[
			box(74, 9, 34, 28, "#b9c5cf", 3),
			box(84, 14, 7, 6, "#5b6573") + box(84, 26, 7, 6, "#5b6573"),
			box(2, 2, 74, 42, "#f0464d", 10),
			disc(16, 23, 6, "#ffffff"),
			line("M34 23H62M56 16L63 23L56 30", "#ffffff", 4),
		].join(""),
	);

/** Tells how warm somebody is without touching him. */
export const thermometerGun = (): Picture =>
	picture({ name: "thermometer gun", tells: true }, 100, 92, () =>
		[
			shape("M50 40H78L88 88H62z", "#3f8ef0"),
			box(12, 8, 82, 38, "#f4f7fa", 12),
			box(2, 16, 16, 22, "#39424e", 5),
			box(46, 14, 38, 24, "#8fe8a8", 5),
			line("M53 20V32M60 20H66V26H60V32H66M72 20H77V32H72z", "#1c5a36", 2.6),
			box(46, 46, 10, 14, "#f0464d", 4),
		].join(""),
	);

/**
 * One outline serves both the tongs and what they make, so a change here alters the two together.
 * Beak, eye and wing are placed separately in each, at coordinates that fit this head and body,
 * and have to be moved by hand. The path is closed, so the snow duck can append its beak and
 * stroke both at once, 7 wide; the white fills then cover the inner half and leave a rim of about
 * 3.5. That rim needs its room inside the picture of 104 by 92.
 */
const DUCK = "M18 34Q18 10 42 10Q64 10 64 34Q64 44 58 50Q80 54 94 38Q102 84 60 86Q16 88 18 58Q18 50 24 46z";

/** Tongs that make a duck of any snow. */
export const duckTongs = (): Picture =>
	picture(
		"duck tongs",
		110,
		140,
		() =>
			line("M44 80L30 132M66 80L86 132", "#e89a12", 13) +
			shape(DUCK, "#ffc928") +
			shape("M20 28L2 36L20 42z", "#f4742b") +
			disc(38, 28, 5, "#4a2412") +
			line("M54 62Q68 72 82 58", "#e89a12", 5),
	);

/** What they make. */
export const snowDuck = (): Picture =>
	picture(
		"snow duck",
		104,
		92,
		() =>
			line(`${DUCK}M20 28L4 36L20 42`, "#a9bccf", 7) +
			shape("M20 28L4 36L20 42z", "#ffffff") +
			shape(DUCK, "#ffffff") +
			disc(38, 28, 4, "#8499ae") +
			line("M54 62Q68 72 82 58", "#c6d5e3", 5),
	);
