import { addressOf } from "virtual:level-cards";
import type { Picture } from "../../engine";
import { cardWindow } from "../kit/ui";

/** The picture on a level's card, which is drawn out of the level's scene ahead; none of a level that there isn't. */
export function levelPicture(id: number): Picture | undefined {
	const url = addressOf(id);
	return url ? { name: `level ${id}`, width: cardWindow.width, height: cardWindow.height, url } : undefined;
}
