import type { Picture } from "../../../engine";
import * as shapes from "../shapes";

/** A picture of the interface: its colours stay those of the page round it, and of its texts. */
export const drawing = (...how: Parameters<typeof shapes.drawing>): Picture => ({
	...shapes.drawing(...how),
	isExact: true,
});
