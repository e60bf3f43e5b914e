import type { Picture } from "../../engine";
import { at, drawing, type Markup, markup, shape } from "./shapes";

/** How far a face lies below the place of a hat. */
const DOWN = 100;

/** The head of an animal or a thing for a doll that wears it as its hat: it covers the doll's own. */
export function overHead(face: Picture, worn?: () => Markup): Picture {
	const { name, width, height } = face;
	const head = drawing(`head ${name}`, width, height + 2 * DOWN, () =>
		at(0, 2 * DOWN, markup(face) + (worn?.() ?? "")),
	);
	return { ...head, air: worn ? DOWN : 2 * DOWN + (face.air ?? 0) };
}

/** The hood of the girl who is named after it: the face looks out. */
export const redHood = drawing("red hood", 250, 260, () =>
	shape(
		"M125 4C190 14 232 70 234 140Q236 214 186 250H64Q14 214 16 140C18 70 60 14 125 4zM125 56C82 56 54 90 54 136C54 184 82 222 125 222C168 222 196 184 196 136C196 90 168 56 125 56z",
		"#d92b3a",
	),
);
