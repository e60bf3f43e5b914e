import { at, box, disc, dots, drawing, line, oval, shape, times } from "../shapes";

// What is worn on the head at court; for the `hat` of a person.
const BLACK = "#2f2a3a";
const GOLD = "#f2b940";
const RED = "#e0463f";

/** The emperor's: a flat board with strings of beads. */
export const emperorHat = drawing(
	"emperor's hat",
	240,
	140,
	() =>
		shape("M52 134L62 46H178L188 134Q120 112 52 134z", BLACK) +
		shape("M53 124L56 98Q120 78 184 98L187 124Q120 102 53 124z", GOLD) +
		disc(120, 100, 11, RED) +
		shape("M34 8H206L232 44H8z", BLACK) +
		box(6, 40, 228, 12, GOLD, 6) +
		times(8, (i) =>
			i === 3 || i === 4
				? ""
				: times(3, (bead) => disc(18 + i * 29.2, 62 + bead * 15, 7, [RED, GOLD, "#4fb69a"][bead] ?? GOLD)),
		),
);

/** A lady's: a broad bow of black hair with flowers and tassels. */
export const consortHat = drawing("lady's headdress", 290, 150, () => {
	const flower = (x: number, y: number, size: number, color: string) =>
		at(x, y, times(5, (i) => at(0, 0, disc(0, -17, 14, color), 1, i * 72)) + disc(0, 0, 10, GOLD), size);
	return (
		box(104, 60, 82, 70, BLACK, 20) +
		shape("M16 22Q145 -14 274 22Q284 50 268 78Q145 52 22 78Q6 50 16 22z", BLACK) +
		line("M30 68Q145 42 260 68", GOLD, 6) +
		line("M26 78V118M264 78V118", GOLD, 4) +
		shape("M26 104l10 40h-20zM264 104l10 40h-20z", RED) +
		flower(68, 40, 0.75, "#ffb3c8") +
		flower(222, 40, 0.75, "#ffb3c8") +
		flower(145, 38, 1.15, "#f2557a")
	);
});

/** A eunuch's or an official's: a round cap with two wings. */
export const officialHat = drawing(
	"official's hat",
	270,
	120,
	() =>
		oval(36, 84, 34, 13, BLACK) +
		oval(234, 84, 34, 13, BLACK) +
		shape("M62 112V70Q70 8 135 8T208 70V112Q135 92 62 112z", BLACK) +
		shape("M62 112V88Q135 66 208 88V112Q135 92 62 112z", "#4a4358") +
		disc(135, 76, 12, GOLD) +
		disc(135, 76, 6, RED),
);

/** The seat of a palace. */
export const throne = drawing("throne", 340, 380, () =>
	at(
		170,
		380,
		shape("M-120 -70V-290Q-120 -330 -70 -330Q0 -400 70 -330Q120 -330 120 -290V-70z", "#f2b94a") +
			shape("M-92 -70V-280Q-92 -300 -62 -300Q0 -356 62 -300Q92 -300 92 -280V-70z", "#e8604c") +
			dots("#f7d888", 16, [
				[-50, -250],
				[50, -250],
				[0, -210],
				[-50, -170],
				[50, -170],
			]) +
			box(-136, -120, 272, 44, "#f7845e", 18) +
			box(-136, -92, 272, 92, "#d99a34", 8) +
			box(-110, -66, 220, 46, "#f2c45a", 10) +
			[-160, 112]
				.map((x) => box(x, -176, 48, 176, "#f2b94a", 14) + box(x - 4, -186, 56, 30, "#ffd873", 14))
				.join(""),
	),
);
