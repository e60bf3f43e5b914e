import { at, faint, line, type Markup, nameOf, randomFrom, shape } from "./shapes";

type Spot = readonly [x: number, y: number, half: number];

/** Pieces of a crack from one end to the other, and half of how far it gapes in the middle, as a share of its size. */
const PIECES = 7;
const GAPES = 0.034;

/** A strip along some spots, as wide as it gapes at each of them. */
function gape(spots: readonly Spot[]): string {
	const edge = (side: number) =>
		spots.map(([x, y, half], i) => {
			const [before, after] = [spots[Math.max(0, i - 1)], spots[Math.min(spots.length - 1, i + 1)]];
			const [across, down] = [after[0] - before[0], after[1] - before[1]];
			const out = (side * half) / Math.hypot(across, down);
			return `${(x - out * down).toFixed(1)} ${(y + out * across).toFixed(1)}`;
		});
	return `M${[...edge(1), ...edge(-1).reverse()].join("L")}z`;
}

/**
 * A crack from top to bottom of a size, which runs out in points. Each text has a shape of its own. What lies below it is
 * seen through it, so that it is a darker tone of the thing itself; its lower edge catches the light.
 */
export function fissure(width: number, height: number, about: string, color = "#35180f"): Markup {
	const random = randomFrom(Number.parseInt(nameOf(about), 36) % 1_048_573);
	// On what is wide it doesn't spread over all of it.
	const size = Math.min(width, height);
	const lean = random() - 0.5;
	const side = random() < 0.5 ? 1 : -1;
	const trunk = Array.from({ length: PIECES + 1 }, (_, i): Spot => {
		const share = i / PIECES;
		// Now and then it goes on the same way.
		const bend = (i % 2 ? side : -side) * (0.13 * random() - 0.015);
		const half = GAPES * size * Math.sin(Math.PI * share) * (0.6 + 0.5 * random());
		const uneven = i % PIECES ? (random() - 0.5) / (2 * PIECES) : 0;
		return [width / 2 + size * (lean * (share - 0.5) + bend), height * (share + uneven), half];
	});
	const branches = [1, 3, 4, 5].map((from, i) => {
		const [x, y, half] = trunk[from];
		const way = (i % 2 ? -side : side) * size * (0.06 + 0.09 * random());
		const down = height * (0.02 + 0.09 * random());
		return gape([
			[x, y, half * 0.5],
			[x + way, y + down, half * 0.4],
			[x + way * (1.4 + 0.3 * random()), y + down * 2.4, half * 0.25],
			[x + way * 2.1, y + down * (2 + random()), 0],
		]);
	});
	const all = gape(trunk) + branches.join("");
	return at(1.5, 2.5, faint(0.35, shape(all, "#fff6e6"))) + faint(0.66, shape(all, color));
}

/** A pane with a hole in it, from which fine cracks run to its edges. */
export function smashed(width: number, height: number, about: string): Markup {
	const random = randomFrom(Number.parseInt(nameOf(about), 36) % 1_048_573);
	const [x, y] = [width * (0.28 + 0.1 * random()), height * (0.36 + 0.16 * random())];
	const size = Math.min(width, height);
	const count = 14;
	const towards = Array.from({ length: count }, (_, i) => {
		const turn = ((i + 0.5 * random()) * 2 * Math.PI) / count;
		return [Math.cos(turn), Math.sin(turn)] as const;
	});
	const corners = towards.map(([right, down], i) => {
		const far = size * (i % 2 ? 0.1 : 0.2 + 0.06 * random());
		return `${(x + right * far).toFixed(1)} ${(y + down * far).toFixed(1)}`;
	});
	const rays = towards
		.filter((_, i) => i % 2 === 0)
		.map(([right, down]) => {
			const [bend, far] = [size * (0.3 + 0.1 * random()), size * (0.5 + 0.4 * random())];
			const aside = size * 0.06 * (random() - 0.5);
			return `M${x} ${y}L${(x + right * bend + aside).toFixed(1)} ${(y + down * bend).toFixed(1)}L${(x + right * far).toFixed(1)} ${(y + down * far + aside).toFixed(1)}`;
		});
	const hole = `M${corners.join("L")}z`;
	return faint(0.8, line(rays.join(""), "#f2faff", 2.5)) + shape(hole, "#182038") + line(hole, "#e6f5ff", 3);
}
