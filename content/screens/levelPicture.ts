import { addressOf, first } from "virtual:level-cards";
import type { Picture } from "../../engine";
import { cardWindow } from "../kit/ui";

const known = new Map<number, Picture>();

/** The cards of the first page, below each other: they come in one file. */
const firstPage = {
	...cardWindow,
	name: "first page",
	height: cardWindow.height * first.ids.length,
	url: first.url,
};

/** The picture on a level's card, which is drawn out of the level's scene ahead; none of a level that there isn't. */
export function levelPicture(id: number): Picture | undefined {
	const url = addressOf(id);
	if (!url) return undefined;
	// One and the same, so that it is fetched but once.
	const picture = known.get(id) ?? { name: `level ${id}`, ...cardWindow, ...sourceOf(id, url) };
	known.set(id, picture);
	return picture;
}

function sourceOf(id: number, url: string): Pick<Picture, "url" | "cut"> {
	const place = first.ids.indexOf(id);
	return place < 0 ? { url } : { cut: { from: firstPage, x: 0, y: place * cardWindow.height } };
}
