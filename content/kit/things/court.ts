import type { Picture } from "../../../engine/assets/picture";
import { lit } from "../gradients";
import { groove, handles, underEdge } from "../joinery";
import { at, box, disc, drawing, line, onBothSides, oval, shape, times } from "../shapes";
import { written } from "../written";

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
		lit("#eeb23c", (fill) =>
			shape("M-120 -70V-290Q-120 -330 -70 -330Q0 -400 70 -330Q120 -330 120 -290V-70z", fill),
		) +
			line("M-110 -120V-288Q-110 -318 -66 -320Q0 -384 66 -320", "#ffe396", 5) +
			shape("M-96 -70V-282Q-96 -304 -64 -304Q0 -362 64 -304Q96 -304 96 -282V-70z", "#a8661c") +
			lit("#e25a46", (fill) =>
				shape("M-90 -70V-278Q-90 -297 -61 -297Q0 -352 61 -297Q90 -297 90 -278V-70z", fill),
			) +
			handles("M-50 -250h.1M50 -250h.1M0 -210h.1M-50 -170h.1M50 -170h.1", "#e0a73c", 16) +
			underEdge(-112, -92, 224, 20) +
			lit("#f0785a", (fill) => box(-128, -122, 256, 42, fill, 18)) +
			line("M-110 -113H104", "#ffb59c", 5) +
			lit("#d99a34", (fill) => box(-136, -92, 272, 92, fill, 6)) +
			groove("M-104 -18V-58Q-104 -66 -94 -66H94Q104 -66 104 -58V-18Q0 -52 -104 -18z", 5) +
			onBothSides(
				0,
				lit("#eeb23c", (fill) => box(-160, -176, 46, 176, fill, 8)) +
					line("M-150 -146V-14", "#ffe396", 5) +
					lit("#ffd05f", (fill) => box(-166, -188, 58, 32, fill, 15)) +
					disc(-137, -172, 9, "#b8741f") +
					disc(-139, -174, 4, "#ffe9ae"),
			),
	),
);

/** What a minister writes to the throne, folded between two yellow boards. */
export const memorial = (): Picture =>
	drawing(
		"memorial to the throne",
		100,
		110,
		() =>
			box(4, 4, 92, 102, "#e8b53a", 5) +
			box(12, 12, 76, 86, "#f7d774", 3) +
			box(36, 20, 28, 66, "#fff6e4", 3) +
			line("M50 28V78", "#c0392b", 7),
	);

/** A lady's name is on it: the emperor turns over the one whom he wants to see. */
export const nameTablet = (): Picture =>
	drawing("name tablet", 66, 130, () =>
		[
			shape("M6 42V22Q6 4 33 4T60 22V42z", "#2f9a5a") + disc(33, 18, 6, "#fff3d8"),
			box(6, 38, 54, 88, "#e9c48c", 6) + box(11, 44, 44, 77, "#fff0cf", 4),
			written("喜", 33, 82, 42, "#3a2a24"),
		].join(""),
	);
