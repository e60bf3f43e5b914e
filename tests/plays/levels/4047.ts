import type { Play } from "../../support/play";
import { give } from "../giving";

export async function won(play: Play): Promise<void> {
	await give(play, "gsq"); // It's no use: the crust is too hard.
	await give(play, "cz", "gsq", "xjst", "bj", "sg", "tx", "czj", "jmd", "stys");
	await play.untilThere("guangjienanren");
	await play.drag("guangjienanren", "lipai");
}
