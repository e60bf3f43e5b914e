import type { Picture } from "../../engine";
import { at, drawing, hang, like, markup, mirrored } from "./shapes";

/** The same thing, looking to the other side. */
export const otherWay = (thing: Picture): Picture =>
	drawing(like(thing, `${thing.name} the other way`), thing.width, thing.height, () =>
		mirrored(thing.width, markup(thing)),
	);

/** The same thing turned about its middle, in degrees clockwise: most icons lie aslant, and need another size then. */
export const turned = (
	thing: Picture,
	degrees: number,
	width = thing.width,
	height = thing.height,
): Picture =>
	drawing(like(thing, `${thing.name} turned by ${degrees}`), width, height, () =>
		at(width / 2, height / 2, hang(thing, 0, 0), 1, degrees),
	);
