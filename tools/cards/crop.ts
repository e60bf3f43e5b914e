import { cardWindow } from "../../content/kit/ui";
import type { Rect } from "../../engine";
import { type FaceSeen, shareWithin } from "./faces";

/** How wide a part of the scene may be, in design pixels. */
const WIDTHS = [270, 310, 350, 400, 450, 510, 580, 650, 740];
const STEP = 15;
/** What further faces are worth beside the best one. */
const ONE_MORE = [1, 0.75, 0.4, 0.15];

/** The part of a scene that makes one curious: some faces, large and whole. Without any, none. */
export function bestCrop(faces: readonly FaceSeen[], within: Rect): Rect | undefined {
	let best: Rect | undefined;
	let most = 0;
	for (const width of WIDTHS) {
		const height = (width * cardWindow.height) / cardWindow.width;
		for (let x = within.x; x <= within.x + within.width - width; x += STEP)
			for (let y = within.y; y <= within.y + within.height - height; y += STEP) {
				const frame = { x, y, width, height };
				const worth = worthOf(frame, faces);
				if (worth <= most) continue;
				most = worth;
				best = frame;
			}
	}
	return best;
}

function worthOf(frame: Rect, faces: readonly FaceSeen[]): number {
	const values: number[] = [];
	let cut = 0;
	let [sum, x, y] = [0, 0, 0];
	for (const face of faces) {
		const shown = shareWithin(face, frame);
		if (shown === 0) continue;
		const size = face.size / frame.height;
		if (shown < 0.97) {
			cut += Math.min(shown, 0.5) * Math.min(1, size * 2);
			continue;
		}
		const value = face.weight * nearness(size);
		values.push(value);
		sum += value;
		x += value * face.x;
		y += value * face.y;
	}
	if (!values.length) return 0;
	const all = values.sort((a, b) => b - a).reduce((all, value, i) => all + value * (ONE_MORE[i] ?? 0.05), 0);
	// In the middle, and a little above it, so that shoulders and hands are seen.
	const aside = Math.abs(x / sum - frame.x - frame.width / 2) / frame.width;
	const off = Math.abs(y / sum - frame.y - frame.height * 0.56) / frame.height;
	return all - 0.8 * cut - 0.5 * aside - 0.9 * off;
}

/** What a face is worth that takes such a share of the height. */
function nearness(size: number): number {
	return size < 0.55 ? size / 0.55 : Math.max(0, 1 - (size - 0.55) * 2.2);
}
