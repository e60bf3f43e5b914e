import { cardWindow } from "../../content/kit/ui";
import type { Rect } from "../../engine";
import type { Sight } from "./sights";

/** How wide a part of a scene may be, in design pixels. */
const WIDTHS = [290, 320, 350, 385, 420, 460, 510, 560, 620, 680, 740];
const STEP = 15;

/** What a sight is worth that is seen whole, and what it costs when the frame cuts it. */
const WORTH = {
	face: { whole: 1, cut: 0.8 },
	animal: { whole: 0.7, cut: 0.6 },
	thing: { whole: 0.2, cut: 0.06 },
	// Nothing of the solution.
	answer: { whole: -0.35, cut: 0.2 },
};
/** What each further sight is worth beside the best ones. */
const SHARES = [1, 0.75, 0.4, 0.25, 0.15, 0.1];
/** The share of the height that a face should have. */
const LARGE = 0.54;

/** The part of a scene that makes one curious: some faces, large and whole. Without any, none. */
export function bestCrop(sights: readonly Sight[], within: Rect): Rect | undefined {
	let best: Rect | undefined;
	let most = 0;
	for (const width of WIDTHS) {
		const height = (width * cardWindow.height) / cardWindow.width;
		for (let x = within.x; x <= within.x + within.width - width; x += STEP)
			for (let y = within.y; y <= within.y + within.height - height; y += STEP) {
				const frame = { x, y, width, height };
				const worth = worthOf(frame, sights);
				if (worth <= most) continue;
				most = worth;
				best = frame;
			}
	}
	return best;
}

function worthOf(frame: Rect, sights: readonly Sight[]): number {
	const values: number[] = [];
	let [cost, sum, x, y] = [0, 0, 0, 0];
	for (const sight of sights) {
		const shown = shareWithin(sight, frame);
		if (shown === 0) continue;
		const { whole, cut } = WORTH[sight.kind];
		const size = sight.size / frame.height;
		if (shown < 0.98) {
			cost += cut * Math.min(shown, 0.5) * Math.min(1, size * 2);
			continue;
		}
		if (whole < 0) cost -= whole;
		else if (sight.kind === "thing") values.push(whole * Math.min(1, size * 4));
		else {
			const value = whole * nearness(size);
			values.push(value);
			sum += value;
			x += value * (sight.x + sight.width / 2);
			y += value * (sight.y + sight.height / 2);
		}
	}
	if (!sum) return 0;
	// In the middle, and a little above it, so that shoulders and hands are seen.
	const aside = Math.abs(x / sum - frame.x - frame.width / 2) / frame.width;
	const off = Math.abs(y / sum - frame.y - frame.height * 0.56) / frame.height;
	const worth = values.sort((a, b) => b - a).reduce((all, value, i) => all + value * (SHARES[i] ?? 0.05), 0);
	return worth - cost - 0.4 * aside - 0.9 * off;
}

/** What a face is worth that takes such a share of the height. */
const nearness = (size: number): number =>
	size < LARGE ? (size / LARGE) ** 1.5 : Math.max(0, 1 - (size - LARGE) * 2.2);

/** The part of a sight that a frame shows, 0 to 1. */
function shareWithin({ x, y, width, height }: Rect, frame: Rect): number {
	const across = Math.min(x + width, frame.x + frame.width) - Math.max(x, frame.x);
	const up = Math.min(y + height, frame.y + frame.height) - Math.max(y, frame.y);
	return across > 0 && up > 0 ? (across * up) / (width * height) : 0;
}
