import type { Picture } from "../../../engine/assets/picture";
import { grip } from "../handle";
import { at, type Markup, picture } from "../shapes";

/** A small tool that the icon set lacks, 100 × 100. */
export const tool = (name: string, draw: () => Markup) => (): Picture => picture(name, 100, 100, draw);
/** The same with a handle, which is at the lower left: it is drawn upright, round its middle. */
export const leaning = (name: string, draw: () => Markup) => (): Picture =>
	picture({ name, held: grip(-0.2, 0.24) }, 100, 100, () => at(50, 50, draw(), 1, 40));

export const STEEL = "#aab4c2";
export const BRIGHT = "#dfe6ee";
