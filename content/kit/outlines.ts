/** Pieces of SVG markup, joined as plain text. Colours are "#rrggbb"; light falls from above. */
export type Markup = string;

export function box(x: number, y: number, width: number, height: number, fill: string, round = 0): Markup {
	// What SVG takes for granted is left out: a place has hundreds of them.
	const from = (x ? ` x="${x}"` : "") + (y ? ` y="${y}"` : "");
	return `<rect${from} width="${width}" height="${height}"${round ? ` rx="${round}"` : ""} fill="${fill}"/>`;
}

export function disc(x: number, y: number, radius: number, fill: string): Markup {
	return `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}"/>`;
}

export function oval(x: number, y: number, rx: number, ry: number, fill: string): Markup {
	return `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}"/>`;
}

/** A filled outline. */
export function shape(d: string, fill: string): Markup {
	return `<path d="${d}" fill="${fill}"/>`;
}

/** The same with an edge of another colour. */
export function edged(d: string, fill: string, edge: string, width: number): Markup {
	return `<path d="${d}" fill="${fill}" stroke="${edge}" stroke-width="${width}"/>`;
}

/** Two strokes that follow each other without a new beginning. */
const CORNER = /[a-ln-z][^a-z]+[a-ln-z]/i;

/** A line with round ends and corners. */
export function line(d: string, color: string, width: number): Markup {
	const corners = CORNER.test(d) ? ' stroke-linejoin="round"' : "";
	return `<path d="${d}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round"${corners}/>`;
}

/** A short name for a text, the same for the same one. */
export function nameOf(text: string): string {
	let name = 0;
	for (let i = 0; i < text.length; i++) name = (Math.imul(name, 31) + text.charCodeAt(i)) >>> 0;
	return name.toString(36);
}
