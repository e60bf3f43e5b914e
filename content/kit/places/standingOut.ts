import { colorOf } from "../figures/colors";
import type { Somebody } from "../figures/somebody";
import { channels } from "../shapes";

/** A room is painted for those who lead the story, not for a whole crowd. */
const LEADING = 3;
/** Closer colours than this to the best one will do as well: not all who wear red live between blue walls. */
const AS_GOOD = 0.25;

/** Where a colour lies between green and red, and between blue and yellow; next to nothing for a grey one. */
function hueOf(color: string): readonly [number, number] {
	const [red = 0, green = 0, blue = 0] = channels(color);
	const [across, up] = [red - green, (red + green) / 2 - blue];
	const far = Math.max(40, Math.hypot(across, up));
	return [across / far, up / far];
}

/** Everybody's face is as warm, and counts for less than a whole dress. */
const FACE = { hue: hueOf("#f9cda4"), weight: 0.7 };

/** Of several colours for a wall those before which the first of these people stand out, by their clothes and faces. */
export function standingOut(walls: readonly string[], people: readonly Somebody[]): readonly string[] {
	if (!people.length) return walls;
	const worn = people
		.slice(0, LEADING)
		.map(({ look: { top = "blue" } }) => ({ hue: hueOf(colorOf(top)), weight: 1 }));
	const near = (wall: string) => {
		const [across, up] = hueOf(wall);
		return [...worn, FACE].reduce(
			(sum, { hue, weight }) => sum + weight * Math.max(0, across * hue[0] + up * hue[1]) ** 2,
			0,
		);
	};
	const least = Math.min(...walls.map(near));
	return walls.filter((wall) => near(wall) < least + AS_GOOD);
}
