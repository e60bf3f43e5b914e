import type { Picture } from "../../engine";
import { garment, type Look } from "./figures";
import { hung } from "./handle";
import { drawing, hang } from "./shapes";

/** Clothes without anybody in them, as they lie in a tray: the same that a doll of this look wears. */
export const laidOut = (look: Look): Picture =>
	drawing({ name: `clothes ${look.clothes} ${look.top}`, held: hung() }, 100, 96, () =>
		hang(garment(look), 50, 62, 0.5),
	);
