import { at, disc, line, type Markup, oval } from "./shapes";

/** What an eye is like, if it isn't a brown one that looks at us. */
interface EyeOptions {
	/** Where it looks: -1 is to the left or up, 1 to the right or down. */
	readonly looks?: readonly [x: number, y: number];
	readonly iris?: string;
	/** How much of the white is seen round it: a frightened one has more. */
	readonly open?: number;
}

/** The eye of a creature that a level draws itself, like those of all animals; `half` is half its width. */
export function animalEye(
	x: number,
	y: number,
	half: number,
	{ looks: [aside, down] = [0, 0], iris = "#6a4030", open = 1 }: EyeOptions = {},
): Markup {
	const high = half * (0.72 + 0.24 * open);
	const ball = half * (0.86 - 0.2 * open);
	return at(
		x,
		y,
		oval(0, 0, half, high, "#ffffff") +
			at(
				aside * (half - ball),
				down * (high - ball),
				disc(0, 0, ball, iris) +
					disc(0, 0, ball * 0.66, "#241f27") +
					disc(-ball * 0.34, -ball * 0.36, ball * 0.28, "#ffffff"),
			) +
			line(
				`M${-half} ${-high * 0.24}C${-half * 0.78} ${-high * 1.3} ${half * 0.78} ${-high * 1.3} ${half} ${-high * 0.24}`,
				"#3a2320",
				half * 0.2,
			),
	);
}
