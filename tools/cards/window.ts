import { cardWindow } from "../../content/kit/ui";
import { n, nextId } from "../stills/markup";
import type { Still } from "../stills/still";

/** The card's window in device pixels, as large phones show it. */
export const PIXELS = { width: 456, height: 279 };

/** Faded things that lie farther than twice its size beside a document break the renderer down. */
const ROOM = 3000;

/** The SVG document that has the card in its upper left corner. */
export function documentOf(still: Still): string {
	return `<svg xmlns="http://www.w3.org/2000/svg" width="${ROOM}" height="${ROOM}">${inOrder(inWindow(still, PIXELS.width, PIXELS.height))}</svg>`;
}

/** What is seen of a scene in a card's window of that size. */
export function inWindow({ markup, view }: Still, width: number, height: number): string {
	const id = nextId();
	const round = (cardWindow.round * width) / cardWindow.width;
	const box = [view.x, -view.y - view.height, view.width, view.height].map(n).join(" ");
	const clip = `<clipPath id="${id}"><rect width="${width}" height="${height}" rx="${round}"/></clipPath>`;
	return `${clip}<g clip-path="url(#${id})"><svg width="${width}" height="${height}" viewBox="${box}">${markup}</svg></g>`;
}

/** Counts the ids anew, so that equal scenes have equal markup, whatever has been drawn before. */
function inOrder(markup: string): string {
	const places = new Map<string, number>();
	return markup.replace(/(id="|#)i(\d+)\b/g, (_, before, id) => {
		if (!places.has(id)) places.set(id, places.size);
		return `${before}i${places.get(id)}`;
	});
}
