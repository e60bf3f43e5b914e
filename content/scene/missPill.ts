import { countPill, ui } from "../kit/ui";
import { type Thing, thing } from "./thing";
import { words } from "./words";

/** Says on a plate how many misses there were: the script writes on its `label`. */
export const missPill = (label: string, text = ""): Thing =>
	thing("errorPill", countPill(330, 66)).holding(words(text, 34, [290, 52], ui.red, label).at(0, 3));
