/*
 * Draws things to eat and drink, each as a picture of its own with a name, a size and a callback
 * that joins pieces of markup. Later pieces cover earlier ones, so the order in each sum decides
 * what lies in front. Sizes are fixed except for the leeks, which are laid out on a square of 150
 * and scaled to the side asked for.
 */
import type { Picture } from "../../../engine/assets/picture";
import { icon } from "../icons";
import { at, box, disc, hang, line, picture, shape, times } from "../shapes";

/** A bundle of leeks. */
export const leeks = (side = 150): Picture =>
	picture(`leeks ${side}`, side, side, () =>
		at(
			0,
			0,
			times(3, (i) => {
				// The three stalks stand at 50, 72 and 94. With a width of 19 they reach from 40.5
				// to 103.5, so the red band from 36 to 110 goes round them all.
				const x = 50 + i * 22;
				// Leaves come first, as the shaft starts at 84 and hides their joint at 88. The
				// narrower pale line leaves a rim of 3 on both sides.
				return (
					line(
						`M${x} 88L${x - 18} 8M${x} 88L${x + 4} 4M${x} 88L${x + 22} 14`,
						i % 2 ? "#4f9a3f" : "#6fb558",
						11,
					) +
					line(`M${x} 141V84`, "#b9c98f", 19) +
					line(`M${x} 141V84`, "#f4f7e4", 13)
				);
			}) + box(36, 104, 74, 14, "#e23b3b", 6),
			side / 150,
		),
	);

/** Two sausages on a string. */
export const sausages = (): Picture =>
	picture(
		"sausages",
		92,
		92,
		() =>
			line("M28 14Q46 -6 64 14", "#e8cfa0", 6) +
			line("M26 24Q12 52 30 78M66 24Q80 52 62 78", "#a8323a", 24) +
			line("M24 30Q16 50 26 68M68 30Q76 50 66 68", "#e08a80", 5),
	);

/** A block of white bean curd. */
export function tofu(): Picture {
	// Three faces meet at 46 50, each darker than the last. A corner that moves must move in every
	// face that shares it, or a gap opens.
	return picture(
		"tofu",
		92,
		92,
		() =>
			shape("M14 34L50 18L82 32L46 50z", "#fffdf4") +
			shape("M14 34L46 50V84L14 66z", "#eee6d4") +
			shape("M46 50L82 32V66L46 84z", "#ddd2bc"),
	);
}

/** A white radish with its leaves. */
export const whiteRadish = (): Picture =>
	picture(
		"white radish",
		100,
		130,
		() =>
			shape("M50 34Q20 14 26 0Q44 4 50 22Q52 2 72 0Q78 16 54 34z", "#5fb24e") +
			shape("M24 44Q30 28 50 30Q72 28 78 44Q80 84 52 128Q22 86 24 44z", "#fbfaf2") +
			shape("M24 44Q30 28 50 30Q72 28 78 44Q78 54 74 60Q50 48 26 60z", "#b9dd8e") +
			line("M34 78H48M56 94H66", "#d8d4c2", 4),
	);

/** A root with arms and legs: the older, the better for one's health. */
export const ginseng = (): Picture =>
	picture(
		"ginseng",
		100,
		140,
		() =>
			line("M50 34Q40 10 24 6M50 34Q56 12 74 4", "#5fae4f", 7) +
			disc(24, 8, 8, "#e2374a") +
			disc(74, 6, 8, "#e2374a") +
			shape("M34 34H66Q78 60 64 84L76 132L54 98L38 134L36 84Q22 60 34 34z", "#e5b873") +
			line("M34 52L10 74M66 52L92 78M42 62H58M40 76H60", "#b98442", 6),
	);

/** For a salad, or for an eye. */
export const cucumberSlice = (): Picture =>
	picture(
		"slice of cucumber",
		48,
		48,
		() => disc(24, 24, 23, "#4f8f3c") + disc(24, 24, 18, "#cdeeb0") + disc(24, 24, 9, "#b5dc90"),
	);

/** As it comes from the shop, full to the top. */
export const sackOfRice = (): Picture =>
	picture(
		"sack of rice",
		120,
		130,
		() =>
			shape("M14 20Q60 34 106 20Q124 80 108 124Q60 134 12 124Q-4 80 14 20z", "#f3ead6") +
			shape("M24 4Q60 16 96 4L106 24Q60 38 14 24z", "#e2583f") +
			line("M60 48V108M34 76H86M42 54L50 64M78 54L70 64M56 80L38 102M64 80L82 102", "#e2583f", 7),
	);

/** Its label shows a drop. */
export const bottleOfWater = (): Picture =>
	picture(
		"bottle of water",
		92,
		92,
		() =>
			box(37, 2, 18, 22, "#3f8fd0", 4) +
			box(18, 20, 56, 70, "#9fd8f5", 12) +
			box(18, 36, 56, 42, "#fff8e8") +
			hang(icon("droplet", 40), 46, 57),
	);

/** A bunch with its red roots. */
export const spinach = (): Picture =>
	picture("spinach", 130, 130, () => {
		// Drawn upwards from its foot at 0 0, so that each copy can be turned about that point.
		const leaf =
			line("M0 0V-62", "#9bcf72", 7) +
			shape("M0 -34Q-30 -36 -24 -62Q-20 -92 0 -104Q20 -92 24 -62Q30 -36 0 -34z", "#2f8a45") +
			shape("M0 -42Q-20 -44 -16 -64Q-12 -84 0 -94z", "#49a85a") +
			line("M0 -40V-90M0 -54L-12 -64M0 -54L12 -64M0 -70L-10 -79M0 -70L10 -79", "#8fd08a", 3);
		// The outer leaves come first and the upright one last, in front. The root then hides
		// where all the feet meet at 65 106.
		return (
			[-48, 48, -24, 24, 0].map((turn) => at(65, 106, leaf, 0.76, turn)).join("") +
			shape("M54 98H76L70 116L65 130L60 116z", "#e8708f") +
			line("M50 98H80", "#f2c45a", 8)
		);
	});

/** Tied with a red string. */
export const chives = () =>
	picture(
		"bunch of chives",
		92,
		92,
		() =>
			times(7, (i) =>
				line(`M${34 + i * 4} 86L${16 + i * 10} ${8 + (i % 3) * 6}`, i % 2 ? "#5fa04a" : "#7fbf63", 7),
			) + line("M32 66H60", "#e23b3b", 9),
	);
