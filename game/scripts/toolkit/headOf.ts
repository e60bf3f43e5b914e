import { type Node, type Picture, Skeleton } from "../../../engine";
import type { Speaking } from "./bubblePlaces";
import { eyesOf, faceOf } from "./worthSeeing";

/** More than that a hat doesn't lift the bubble. */
const HAT = 130;
/** How high hair reaches above the middle of a head; what is higher is a hat that belongs to it. */
const HAIR = 101;

/** Whose face is so many faces away from where it is as a rule lies on the floor, or sits. */
const LIES = 1.6;
/** Where somebody's head is, in world space; `hat` is how much higher his hat reaches, in his own measure. */
export function headOf(speaker: Node, hat: number): Speaking {
	const { width, height, anchorX, anchorY } = speaker;
	const top = speaker.toWorld({ x: (0.5 - anchorX) * width, y: (1 - anchorY) * height + hat });
	const face = faceOf(speaker);
	if (!face) {
		// Who has no face of that kind has it in his upper half.
		const box = speaker.ownWorldBox();
		const x = eyesOf(speaker)?.x ?? top.x;
		return { top: { x, y: top.y }, face: { ...box, y: box.y + box.height / 2, height: box.height / 2 } };
	}
	const middle = face.x + face.width / 2;
	const lies = Math.abs(middle - top.x) > LIES * face.width || top.y - face.y > 2 * LIES * face.height;
	return { top: lies ? { x: middle, y: face.y + 1.35 * face.height } : top, face };
}

/** The hat that somebody wears at this moment. */
export const hatOf = (speaker: Node): Picture | null =>
	speaker
		.get(Skeleton)
		?.posed()
		.find(({ name }) => name === "hat")?.picture ?? null;

/** What stands out above somebody's head at this moment: his hat, his own or a worn one, or what an animal has become. An animal may be lower, too. */
export function hatOn(speaker: Node): number {
	const { height, anchorY } = speaker;
	const posed = speaker.get(Skeleton)?.posed() ?? [];
	const tops = posed
		.filter(({ name }) => name === "hat" || name === "body")
		.map(({ picture: { width, height, air = 0 }, b, d, y }) => {
			const half = (Math.abs(b) * width + Math.abs(d) * height) / 2;
			return y + half - Math.abs(d) * air;
		});
	const head = posed.find(({ name }) => name === "head");
	const out = Math.max(0, ...tops) - (1 - anchorY) * height;
	if (!head) return Math.max(tops.length ? -height / 2 : 0, Math.min(HAT, out));
	const own = Math.abs(head.d) * (head.picture.height / 2 - (head.picture.air ?? 0) - HAIR);
	return Math.max(0, Math.min(HAT, Math.max(own, out)));
}
