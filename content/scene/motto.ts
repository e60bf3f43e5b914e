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
		.holding(
			thing("", board).at(0, -40 - CORDS / 2),
			words(text, size, [width - 60, 90], ink).at(0, -40 - CORDS / 2),
		);
}
