import { type Node, type PosedSlot, type Rect, Skeleton } from "../../engine";
import { Triggers } from "../../game/scripts/toolkit/Triggers";

/** A face that can be seen, with its hair: its middle and its height in world space. */
export interface FaceSeen {
	readonly x: number;
	readonly y: number;
	readonly size: number;
	/** How much it draws the eye: people more than animals. */
	readonly weight: number;
}

/** Hair and chin of a person, as a share of the picture of a head. */
const HEAD = 0.82;

/** All faces in a scene, as far as they are figures. */
export function facesIn(scene: Node): FaceSeen[] {
	return scene.descendants().flatMap((node) => {
		const figure = node.get(Skeleton);
		if (!figure?.enabled || !node.inPlay || !isSeen(node)) return [];
		const slots = figure.posed();
		const head = slots.find(({ name }) => name === "head");
		if (head) return slots.some(({ name }) => name === "gaze") ? faceAt(node, head, HEAD, 1) : [];
		// Whoever can be offered something lives; doors and lamps are figures, too.
		const body = node.get(Triggers) && slots.find(({ name }) => name === "body");
		return body ? faceAt(node, body, 0.9, 0.7) : [];
	});
}

function isSeen(node: Node): boolean {
	for (let one: Node | null = node; one; one = one.parent) if (one.opacity < 100) return false;
	return true;
}

function faceAt(node: Node, slot: PosedSlot, share: number, weight: number): FaceSeen[] {
	const middle = node.toWorld({ x: slot.x, y: slot.y });
	const top = node.toWorld({
		x: slot.x + (slot.c * slot.picture.height) / 2,
		y: slot.y + (slot.d * slot.picture.height) / 2,
	});
	return [{ ...middle, size: 2 * share * Math.hypot(top.x - middle.x, top.y - middle.y), weight }];
}

/** The part of a face's box that a frame shows, 0 to 1. */
export function shareWithin({ x, y, size }: FaceSeen, frame: Rect): number {
	const half = size / 2;
	const across = Math.min(x + half, frame.x + frame.width) - Math.max(x - half, frame.x);
	const up = Math.min(y + half, frame.y + frame.height) - Math.max(y - half, frame.y);
	return (Math.max(0, across) * Math.max(0, up)) / size ** 2;
}
