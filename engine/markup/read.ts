/** An element of a piece of SVG markup. */
export interface Element {
	readonly name: string;
	readonly is: Attributes;
	readonly children: Element[];
}

export type Attributes = { [name: string]: string | undefined };

/** Markup as a tree, and its elements by their ids. */
export interface Tree {
	readonly root: Element;
	readonly byId: ReadonlyMap<string, Element>;
}

/**
 * Each attribute needs a space before it and double quotes round its value; what is written
 * otherwise is passed over.
 */
const ATTRIBUTE = / ([\w:-]+)="([^"]*)"/g;

/** Reads markup without texts and comments, as pictures have it. */
export function read(markup: string): Tree {
	// A root of its own holds the outermost tags, so markup may have several of them, or none.
	const root: Element = { name: "g", is: {}, children: [] };
	const byId = new Map<string, Element>();
	// The elements not yet closed, innermost last: a new one becomes a child of the last.
	const open = [root];
	let end = -1;
	for (let start = markup.indexOf("<"); start >= 0; start = markup.indexOf("<", end)) {
		end = markup.indexOf(">", start);
		if (end < 0) throw new Error("a tag without an end");
		if (markup[start + 1] === "/") {
			if (open.pop()?.name !== markup.slice(start + 2, end)) throw new Error("tags that cross each other");
			continue;
		}
		const isWhole = markup[end - 1] === "/";
		const tag = markup.slice(start + 1, isWhole ? end - 1 : end);
		const space = tag.indexOf(" ");
		const is: Attributes = {};
		if (space > 0) for (const [, name, value] of tag.matchAll(ATTRIBUTE)) is[name] = value;
		const element = { name: space > 0 ? tag.slice(0, space) : tag, is, children: [] };
		// Of several elements with one id, the first counts.
		if (is["id"] && !byId.has(is["id"])) byId.set(is["id"], element);
		open.at(-1)?.children.push(element);
		if (!isWhole) open.push(element);
	}
	// Only the root may be left. A surplus "</g>" matches the root's name and takes it off too,
	// which leaves 0 and also ends here.
	if (open.length !== 1) throw new Error("a tag that is never closed");
	return { root, byId };
}

/** The number that an attribute gives. */
export function number(is: Attributes, name: string, otherwise = 0): number {
	const text = is[name];
	if (text === undefined) return otherwise;
	// Blank text gives 0, but "5px" gives NaN and is refused.
	const value = Number(text);
	if (Number.isNaN(value)) throw new Error(`${name} is no number: ${text}`);
	return value;
}
