import { hop } from "../kit/figures";
import type { IconName } from "../kit/icons";
import { animal } from "./people";
import type { Thing } from "./thing";

/** Turns each from the one before it, so that no two stand in a line. */
const GOLDEN = Math.PI * (3 - Math.sqrt(5));

/** Small animals that have all been found, in a loose crowd around `x` and `y`: the nearer ones are larger and in front. */
export function flock(
	what: IconName,
	count: number,
	{ x = 0, y = -450, width = 560, depth = 150, size = 110 } = {},
): Thing[] {
	return Array.from({ length: count }, (_, i) => {
		const [away, turn] = [Math.sqrt((i + 0.5) / count), i * GOLDEN];
		const near = (1 - away * Math.sin(turn)) / 2;
		const high = size * (0.8 + 0.4 * near);
		const motion = hop({ speed: 0.8 + (i % 3) * 0.25 });
		return animal("", what, { size: high }, { idle: motion }).at(
			x + (away * Math.cos(turn) * width) / 2,
			y + depth * (0.5 - near),
		);
	}).sort((a, b) => (b.y ?? 0) - (a.y ?? 0));
}
