import { type IconName, icon } from "../kit/icons";
import { randomFrom } from "../kit/shapes";
import { group, type Thing, thing } from "./thing";

/** How far things in a heap lie apart, in shares of their size: to the side, and up. */
const APART = { side: 0.46, up: 0.32 } as const;

/**
 * Things tumbled into a heap, in turn and as often as it takes: the lower ones lie in front, a single one on top. Its origin
 * is the middle of its foot.
 */
export function heapOf(
	name: string,
	[width, height]: readonly [width: number, height: number],
	size: number,
	...things: readonly IconName[]
): Thing {
	const random = randomFrom(width + height);
	const rows = Math.max(1, Math.round((height - size) / (size * APART.up)));
	const pieces: Thing[] = [];
	for (let row = rows; row >= 0; row--) {
		const room = (width - size) * (1 - row / rows) ** 0.8;
		const many = Math.round(room / (size * APART.side));
		for (let i = 0; i <= many; i++) {
			const x = many ? room * (i / many - 0.5) : 0;
			const y = size * (0.45 + row * APART.up) + (random() - 0.5) * size * 0.16;
			const what = things[pieces.length % things.length];
			pieces.push(
				thing("", icon(what, size))
					.at(Math.round(x), Math.round(y))
					.turned(Math.round((random() - 0.5) * 90)),
			);
		}
	}
	return group(name, pieces);
}
