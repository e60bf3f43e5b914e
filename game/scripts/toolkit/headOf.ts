import { type Node, type Picture, type Point, type PosedSlot, Skeleton } from "../../../engine";
import type { Speaking } from "./bubblePlaces";
import { eyesOf, faceOf } from "./worthSeeing";

/** More than that a hat doesn't lift the bubble. */
const HAT = 130;
/** How high hair reaches above the middle of a head; what is higher is a hat that belongs to it. */
const HAIR = 101;
/** So much of a face's width there is hair on either side of it. */
const HAIR_BESIDE = 0.2;
/** So high above its eyes an animal has ears or horns, as a share of its size. */
const EARS = 0.3;
/** A thing with a face may be long: its bubble is no more faces than that above its chin. */
const LONG = 2.5;

/** Where a figure's head is, in world space; `crown` is the top of it, in the figure's own measure. */
export function headOf(speaker: Node, crown: Point): Speaking {
	const top = speaker.toWorld(crown);
	const face = faceOf(speaker);
	if (face) {
		const head = { ...face, x: face.x - HAIR_BESIDE * face.width, width: (1 + 2 * HAIR_BESIDE) * face.width };
		return { top, face, head: { ...head, height: Math.max(face.height, top.y - face.y) } };
	}
	// A figure without a face of that kind has it in its upper half.
	const box = speaker.ownWorldBox();
	const middle = box.y + box.height / 2;
	const upper = { ...box, y: middle, height: Math.max(0, Math.min(box.height / 2, top.y - middle)) };
	return { top: { x: eyesOf(speaker)?.x ?? top.x, y: top.y }, face: upper, head: upper };
}

/** The hat that a figure wears at this moment. */
export const hatOf = (speaker: Node): Picture | null =>
	speaker
		.get(Skeleton)
		?.posed()
		.find(({ name }) => name === "hat")?.picture ?? null;

/** How far a part of a figure reaches up, in the figure's measure, without the air above what it shows: most are round. */
function topOf({ picture: { width, height, air = 0 }, b, d, y }: PosedSlot): number {
	const up = d * (height / 2 - air);
	// What only hangs down, like plaits, lifts nothing.
	return up > 0 ? y + Math.hypot((b * width) / 2, up) : y + up;
}

/**
 * The top of a figure's hair, or of its hat, at this moment, in its own measure: it may sit, lean or lie. Of an animal, and
 * of what it has become, it is the top of its picture.
 */
export function crownOf(speaker: Node): Point {
	const { width, height, anchorX, anchorY } = speaker;
	const stands = { x: (0.5 - anchorX) * width, y: (1 - anchorY) * height };
	const posed = speaker.get(Skeleton)?.posed() ?? [];
	const head = posed.find(({ name }) => name === "head");
	if (head) {
		const { x, y, b, d, picture } = head;
		const up = picture.height / 2 - (picture.air ?? 0);
		// A head is round: it is as high when it lies on its side.
		const hair = y + Math.hypot(b, d) * Math.min(HAIR, up);
		const worn = posed.filter(({ name }) => name === "hat").map(topOf);
		return { x, y: Math.min(hair + HAT, Math.max(hair, y + d * up, ...worn)) };
	}
	const tops = posed.filter(({ name }) => name === "hat" || name === "body").map(topOf);
	const face = faceOf(speaker);
	if (face) {
		const chin = speaker.toLocal({ x: face.x + face.width / 2, y: face.y });
		const high = LONG * (speaker.toLocal({ x: face.x, y: face.y + face.height }).y - chin.y);
		return { x: chin.x, y: Math.min(tops.length ? Math.max(...tops) : stands.y, chin.y + high) };
	}
	const out = Math.max(0, ...tops) - stands.y;
	const top = stands.y + Math.max(tops.length ? -height / 2 : 0, Math.min(HAT, out));
	const eyes = eyesOf(speaker);
	const hasHat = posed.some(({ name }) => name === "hat");
	// A flat figure has much air above it in its picture.
	return {
		x: stands.x,
		y: eyes && !hasHat ? Math.min(top, speaker.toLocal(eyes).y + EARS * Math.max(width, height)) : top,
	};
}
