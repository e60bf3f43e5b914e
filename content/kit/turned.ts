import type { Picture } from "../../engine";
import { grip, type Handle } from "./handle";
import { at, drawing, hang, markup, mirrored } from "./shapes";

type Place = readonly [across: number, down: number];

/** The handle of a thing is where it has gone with it; what has none lies on a hand however it is turned. */
function moved({ is }: Picture, go: (handle: Place) => Place): Handle | undefined {
	if (is?.held?.way !== "round") return undefined;
	return grip(...go([is.held.across, is.held.down]));
}

/** The same thing, looking to the other side. */
export const otherWay = (thing: Picture): Picture =>
	drawing(
		{ ...thing.is, name: `${thing.name} the other way`, held: moved(thing, ([x, y]) => [-x, y]) },
		thing.width,
		thing.height,
		() => mirrored(thing.width, markup(thing)),
	);

/** The same thing turned about its middle, in degrees clockwise: most icons lie aslant, and need another size then. */
export const turned = (
	thing: Picture,
	degrees: number,
	width = thing.width,
	height = thing.height,
): Picture =>
	drawing(
		{
			...thing.is,
			name: `${thing.name} turned by ${degrees}`,
			held: moved(thing, ([across, down]) => {
				const [x, y, angle] = [across * thing.width, down * thing.height, (degrees * Math.PI) / 180];
				const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
				return [(x * cos - y * sin) / width, (x * sin + y * cos) / height];
			}),
		},
		width,
		height,
		() => at(width / 2, height / 2, hang(thing, 0, 0), 1, degrees),
	);
