import { hop } from "../kit/figures";
import type { IconName } from "../kit/icons";
import { animal } from "./people";
import { nearestLast, type Thing } from "./thing";

/**
 * Small animals that have all been found, in two loose rows around `x` and `y`: the nearer ones are larger, and those behind
 * look out between them, so that they can be counted.
 */
export function flock(
	what: IconName,
	count: number,
	{ x = 0, y = -480, width = 600, depth = 120, size = 110 } = {},
): Thing[] {
	const behind = Math.floor(count / 2);
	return nearestLast(
		Array.from({ length: count }, (_, i) => {
			const near = i < behind ? 0 : 1;
			const [place, places] = near ? [i - behind, count - behind] : [i, behind];
			const step = width / (places + 0.5);
			// None stands exactly beside the others.
			const [aside, ahead] = [((i * 5) % 3) - 1, ((i * 7) % 4) - 1.5];
			const motion = hop({ speed: 0.8 + (i % 3) * 0.25 });
			return animal("", what, { size: size * (0.84 + 0.3 * near) }, { idle: motion }).at(
				x + (place - (places - 1) / 2) * step + (near ? -step : step) / 4 + aside * 7,
				y + depth * (0.5 - near) - ahead * 12,
			);
		}),
	);
}
