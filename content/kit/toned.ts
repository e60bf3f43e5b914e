import type { Picture } from "../../engine";
import { markup, mix, picture } from "./shapes";

const COLOR = /#(?:[0-9a-f]{6}|[0-9a-f]{3})\b/gi;
const long = (color: string) =>
	(color.length > 4 ? color : color.replace(/[0-9a-f]/gi, "$&$&")).toLowerCase();

/** The same thing with all its colours so near to another one: a white horse, a dark bottle; at 1, its shadow. */
export const toned = (source: Picture, color: string, share: number): Picture =>
	picture(`${source.name} ${color} ${share}`, source.width, source.height, () =>
		markup(source).replace(COLOR, (own) => mix(long(own), color, share)),
	);
