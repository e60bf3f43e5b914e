import type { Picture } from "../../engine";
import { at, type Markup, markup, picture } from "./shapes";

/** How far a face lies below the place of a hat. */
const DOWN = 100;

/** The head of an animal or a thing for a doll that wears it as its hat: it covers the doll's own. */
export function overHead(face: Picture, worn: Markup = ""): Picture {
	const { name, width, height } = face;
	return picture(`head ${name}`, width, height + 2 * DOWN, () => at(0, 2 * DOWN, markup(face) + worn));
}
