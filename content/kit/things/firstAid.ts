import type { Picture } from "../../../engine/assets/picture";
import { box, disc, light, line, oval, picture, shape, times } from "../shapes";
import { tool } from "./handTool";

// What wipes, dries and heals.

/** As it grows: four white tufts in their husk, on a bit of its twig. */
export const cotton = tool(
	"cotton",
	() =>
		line("M52 70Q50 86 34 97", "#8a5a35", 8) +
		[
			[30, 52, 21],
			[72, 52, 21],
			[51, 62, 19],
			[51, 31, 23],
		]
			.map(
				([x, y, r]) =>
					disc(x, y + 3, r, "#cbd5e2") +
					disc(x, y, r, "#ffffff") +
					line(`M${x - 11} ${y + 5}q6 9 14 5M${x + 3} ${y - 10}q8 3 8 11`, "#d8e1eb", 4),
			)
			.join("") +
		shape("M52 84Q32 82 16 58Q38 60 46 70Q48 58 52 50Q56 58 58 70Q66 60 88 58Q72 82 52 84z", "#a8703f") +
		line("M52 80V60M46 78Q34 74 26 65M58 78Q70 74 78 65", "#8a5a35", 3),
);

/** A box of them; the next one looks out. */
export const tissues = tool(
	"tissues",
	() =>
		shape("M8 46L20 32H80L92 46z", "#9bd3ef") +
		oval(50, 40, 25, 5, "#3f7da6") +
		shape("M29 40Q32 22 24 10Q38 15 46 4Q54 14 70 6Q66 22 72 40Q50 46 29 40z", "#ffffff") +
		line("M46 8Q42 24 46 39M62 14Q56 26 60 38", "#cfdbe8", 3.5) +
		box(8, 46, 84, 48, "#5fb0dc", 6) +
		box(8, 46, 84, 9, "#86c8ea", 4) +
		times(
			3,
			(i) =>
				[0, 72, 144, 216, 288]
					.map((turn) => (turn * Math.PI) / 180)
					.map((turn) => disc(26 + i * 24 + 5 * Math.sin(turn), 74 - 5 * Math.cos(turn), 4, "#ffffff"))
					.join("") + disc(26 + i * 24, 74, 3.5, "#ffd24a"),
		),
);

/** A small bottle of white powder against whatever bleeds. */
export const woundPowder = tool(
	"wound powder",
	() =>
		box(34, 4, 32, 20, "#d8323c", 5) +
		line("M42 8V20M50 8V20M58 8V20", "#a81f30", 3) +
		box(38, 22, 24, 10, "#dcebf4") +
		shape("M38 28H62Q78 34 78 50V86Q78 97 67 97H33Q22 97 22 86V50Q22 34 38 28z", "#dcebf4") +
		shape("M27 46Q50 38 73 46V86Q73 92 67 92H33Q27 92 27 86z", "#ffffff") +
		box(22, 52, 56, 32, "#fff0d0") +
		box(22, 52, 56, 4, "#d8323c") +
		box(22, 80, 56, 4, "#d8323c") +
		line("M50 59V77M41 68H59", "#d8323c", 6),
);

/** What is bitter, and works. */
export const medicine = (color = "#e5343c"): Picture =>
	picture(
		`medicine ${color}`,
		70,
		100,
		() =>
			box(21, 0, 28, 18, "#ffffff", 5) +
			box(25, 14, 20, 14, "#ffd0c9") +
			box(8, 24, 54, 74, color, 15) +
			box(14, 32, 7, 58, light(color, 0.45), 4) +
			box(20, 46, 36, 36, "#fff6ea", 6) +
			line("M38 53V75M27 64H49", color, 8),
	);
