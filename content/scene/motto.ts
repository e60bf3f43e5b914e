import { TallOnly } from "../../game/scripts/toolkit/TallOnly";
import { box, disc, drawing, line, picture } from "../kit/shapes";
import { type Thing, thing } from "./thing";
import { words } from "./words";

/** So high on the wall that only tall phones show it: nothing of a level depends on it. */
const HEIGHT = 690;

/** Its cords reach up out of sight also where a view comes down. */
const CORDS = 760;

const STYLES = {
	/** Gold on dark wood, as it hangs in old halls. */
	old: { edge: "#8a5a2c", ground: "#3d2320", ink: 0xf3c766 },
	/** What schools, offices and factories have. */
	red: { edge: "#a8322e", ground: "#d2453e", ink: 0xffe9a8 },
	blue: { edge: "#2c5f8f", ground: "#3f7fb8", ink: 0xffffff },
	/** Light wood with letters burnt in, for homes. */
	wood: { edge: "#a06a35", ground: "#ecc98f", ink: 0x7a4316 },
	/** Letters of light, for whoever is still up. */
	neon: { edge: "#ff6fb0", ground: "#2c1a48", ink: 0xffa6d2 },
} as const;

/** A board with a saying that nobody below it keeps to, on its two cords. */
export function motto(text: string, style: keyof typeof STYLES = "red", x = 0): Thing {
	const { edge, ground, ink } = STYLES[style];
	const size = 62;
	const width = text.length * size + 90;
	const cords = drawing(`cords of a board ${width}`, width, CORDS, () =>
		line(`M50 0V${CORDS}M${width - 50} 0V${CORDS}`, "#8b7a66", 5),
	);
	const board = picture(
		{ name: `board with a saying ${style} ${width}`, furnishes: true },
		width,
		120,
		() =>
			box(0, 0, width, 120, edge, 12) +
			box(11, 11, width - 22, 98, ground, 7) +
			[24, width - 24].map((x) => disc(x, 26, 5, "#ffcf6a") + disc(x, 94, 5, "#ffcf6a")).join(""),
	);
	return thing("", cords)
		.at(x, HEIGHT + 40 + CORDS / 2)
		.with(TallOnly)
		.holding(
			thing("", board).at(0, -40 - CORDS / 2),
			words(text, size, [width - 60, 90], ink).at(0, -40 - CORDS / 2),
		);
}

const SHEETS = ["#fff3d8", "#ffd6d2", "#d6eaff", "#def3cf"];
const SHEET = { width: 92, height: 104, apart: 106 } as const;

/** The same, written at home: a sheet of paper for each letter, on a string between two nails. */
export function paperMotto(text: string, x = 0): Thing {
	const letters = [...text];
	const wide = letters.length * SHEET.apart + 60;
	const string = picture({ name: `string for ${letters.length} sheets`, furnishes: true }, wide, 50, () =>
		[
			disc(8, 8, 7, "#8b7a66"),
			disc(wide - 8, 8, 7, "#8b7a66"),
			line(`M8 8Q${wide / 2} 56 ${wide - 8} 8`, "#8b7a66", 4),
		].join(""),
	);
	const middle = (letters.length - 1) / 2;
	return thing("", string)
		.at(x, HEIGHT + 62)
		.with(TallOnly)
		.holding(
			letters.map((letter, i) => {
				const aside = (i - middle) / (middle + 1);
				const color = SHEETS[i % SHEETS.length];
				const sheet = picture(
					{ name: `sheet for a letter ${color}`, furnishes: true },
					SHEET.width,
					SHEET.height,
					() =>
						box(0, 4, SHEET.width, SHEET.height - 4, color, 6) +
						box(SHEET.width / 2 - 7, 0, 14, 24, "#c98a4b", 4),
				);
				return thing("", sheet)
					.at((i - middle) * SHEET.apart, -52 + 26 * aside ** 2)
					.turned(i % 2 ? 3 : -4)
					.holding(words(letter, 66, [80, 80], 0x7a3b1e).at(0, -6));
			}),
		);
}
