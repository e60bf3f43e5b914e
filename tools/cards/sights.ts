import { boxAround, type Node, type PosedSlot, type Rect, Skeleton, Sprite } from "../../engine";
import { Triggers } from "../../game/scripts/toolkit/Triggers";

/** Something in a scene that draws the eye, or that a card must not show. */
export interface Sight extends Rect {
	readonly kind: "face" | "animal" | "thing" | "answer";
	/** How high a face is without its hat. */
	readonly size: number;
}

/** Groups whose members are to be found. */
const ANSWERS = new Set(["touchBoard", "click", "wrong"]);
/** Smaller things can't be told on a card, larger ones are furniture. */
const THING = { least: 60, most: 260 };

/** All that can be seen in a scene. */
export function sightsIn(scene: Node): Sight[] {
	return scene.descendants().flatMap((node): Sight[] => {
		const { x, y, width, height } = node.ownWorldBox();
		if (ANSWERS.has(node.parent?.name ?? "")) return [{ kind: "answer", x, y, width, height, size: height }];
		if (!isSeen(node)) return [];
		const figure = node.get(Skeleton);
		if (figure?.enabled) return sightOf(node, figure.posed());
		const size = Math.max(width, height);
		const isThing = node.get(Sprite)?.enabled && size > THING.least && size < THING.most;
		return isThing ? [{ kind: "thing", x, y, width, height, size: height }] : [];
	});
}

function isSeen(node: Node): boolean {
	for (let one: Node | null = node; one; one = one.parent) if (!one.active || one.opacity < 100) return false;
	return true;
}

/** A figure: a person's face with whatever is on his head, an animal as a whole, or a thing. */
function sightOf(node: Node, slots: readonly PosedSlot[]): Sight[] {
	const slot = (name: string) => slots.find((one) => one.name === name);
	const [head, hat, body] = ["head", "hat", "body"].map(slot);
	if (head) {
		const face = boxOf(node, head, 0.36, -0.36);
		return [
			{
				kind: slot("gaze") ? "face" : "thing",
				...(hat ? union(face, boxOf(node, hat, 0.3, 0)) : face),
				size: face.height,
			},
		];
	}
	if (!body) return [];
	const box = boxOf(node, body, 0.45, -0.45);
	// Whoever can be offered something lives; doors and lamps are figures, too.
	return [{ kind: node.get(Triggers) ? "animal" : "thing", ...box, size: box.height }];
}

/** Where a picture of a figure lies in the world, from its lower edge up to where it begins. */
function boxOf(node: Node, { picture, a, b, c, d, x, y }: PosedSlot, half: number, low: number): Rect {
	// A head knows how much is empty above it; other pictures leave about so much.
	const high = picture.air === undefined ? 0.47 : 0.5 - picture.air / picture.height;
	return boxAround(
		[-half, half].flatMap((across) =>
			[low, high].map((up) => {
				const [right, above] = [across * picture.width, up * picture.height];
				return node.toWorld({ x: x + a * right + c * above, y: y + b * right + d * above });
			}),
		),
	);
}

function union(one: Rect, other: Rect): Rect {
	const [x, y] = [Math.min(one.x, other.x), Math.min(one.y, other.y)];
	const right = Math.max(one.x + one.width, other.x + other.width);
	const top = Math.max(one.y + one.height, other.y + other.height);
	return { x, y, width: right - x, height: top - y };
}
