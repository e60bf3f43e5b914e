import { addressOf } from "virtual:level-cards";
import type { Picture } from "../../engine";
import { cardWindow } from "../kit/ui";

const known = new Map<number, Picture>();

/** The picture on a level's card, which is drawn out of the level's scene ahead; none of a level that there isn't. */
export function levelPicture(id: number): Picture | undefined {
	const url = addressOf(id);
	if (!url) return undefined;
	// One and the same, so that it is fetched but once.
	const picture = known.get(id) ?? { name: `level ${id}`, ...cardWindow, url };
	known.set(id, picture);
	return picture;
}
