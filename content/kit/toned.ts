import type { Picture } from "../../engine";
import { drawing, likeGoneOut, markup, mix, recolored } from "./shapes";

/** The same thing with all its colours so near to another one: a white horse, a dark bottle; at 1, its shadow. */
export const toned = (source: Picture, color: string, share: number): Picture =>
	drawing(likeGoneOut(source, `${source.name} ${color} ${share}`), source.width, source.height, () =>
		recolored(markup(source), (own) => mix(own, color, share)),
	);
