import { type Markup, oval } from "./shapes";

/** A colour at a share of the way, and how much of it is seen there. */
export type Stop = readonly [at: number, color: string, opacity?: number];

/** A short name for a text, the same for the same one. */
function nameOf(text: string): string {
	let name = 0;
	for (const letter of text) name = (Math.imul(name, 31) + letter.charCodeAt(0)) >>> 0;
	return name.toString(36);
}

/** Fills what `draw` makes with colours that change on the way: from above, or from the middle outwards. */
function graded(kind: "linear" | "radial", stops: readonly Stop[], draw: (fill: string) => Markup): Markup {
	// Equal gradients share an id. No colour begins with its first letter: the light of the hour would change it.
	const id = `${kind[0]}${nameOf(stops.join(" "))}`;
	const way = kind === "linear" ? ' x2="0" y2="1"' : "";
	const all = stops.map(
		([at, color, opacity = 1]) =>
			`<stop${at ? ` offset="${at}"` : ""} stop-color="${color}"${opacity < 1 ? ` stop-opacity="${opacity}"` : ""}/>`,
	);
	return `<${kind}Gradient id="${id}"${way}>${all.join("")}</${kind}Gradient>${draw(`url(#${id})`)}`;
}

/** Fills what `draw` makes with colours that change from above. */
export const fading = (stops: readonly Stop[], draw: (fill: string) => Markup): Markup =>
	graded("linear", stops, draw);

/** A soft spot of light. */
export const glow = (x: number, y: number, rx: number, ry: number, color: string, opacity: number): Markup =>
	graded(
		"radial",
		[
			[0, color, opacity],
			[1, color, 0],
		],
		(fill) => oval(x, y, rx, ry, fill),
	);
