import {
	type Node,
	PageView,
	type Point,
	type Running,
	Skeleton,
	Sprite,
	topmost,
	tween,
} from "../../../engine";
import { isShadow } from "./GroundShadows";
import { isGlow } from "./glow";
import { isSeenAt } from "./reach";
import { SpeechBubble } from "./SpeechBubble";
import { TallOnly } from "./TallOnly";

/** The far end of whatever stirs goes so far to either side; but nothing turns by more degrees. */
const [SWAY, MOST] = [16, 9];
/** What is wider than that belongs to the place, or carries other things. */
const WIDE = 480;

const stirs = new WeakMap<Node, Running>();

/**
 * Lets the figure or thing at a point stir a little, where no touch is waited for. The place itself, trays and what is said keep
 * still. Gives what that is.
 */
export function stirAt(level: Node, scene: Node, point: Point): Node | null {
	const touched = topmost(level, point);
	const one = seenAt(scene, point);
	// A button over the scene, and a thing that waits for the finger, answer by themselves. One sees through pages.
	if (!one || (touched && !touched.holdsNode(one) && !touched.get(PageView))) return null;
	stir(one);
	return one;
}

/** The same for what lies beneath a thing that the player has brought there in vain. Gives what that is. */
export function stirBeneath(scene: Node, point: Point, brought?: Node): Node | null {
	const one = seenAt(scene, point, brought);
	if (one) stir(one);
	return one;
}

/** Too wide to be meant by a touch or a drop, or no part of the scene. */
export const isBackdrop = (one: Node): boolean =>
	!!one.get(SpeechBubble) || (one.ownWorldBox().width > WIDE && !one.get(TallOnly));
/** It offers the things, or tells something of the level. */
export const isControl = (one: Node): boolean => !!one.get(Sprite)?.picture?.is?.control;

/** What the player sees at a place, with all that belongs to it. */
export function seenAt(holder: Node, point: Point, brought?: Node): Node | null {
	let light: Node | null = null;
	for (const one of [...holder.children].reverse()) {
		if (!one.active || !one.opacity || one === brought || isShadow(one) || isVeil(one)) continue;
		if (isLight(one)) {
			// The moon has nothing behind it.
			if (!isGlow(one) && isSeenAt(one, point)) light ??= one;
			continue;
		}
		const isWhole = one.get(Skeleton) || one.get(Sprite)?.enabled || one.get(SpeechBubble);
		const found = isWhole ? isSeenAt(one, point) && one : seenAt(one, point, brought);
		if (found) return found;
	}
	return light;
}

/** What one sees others through: shadows, light, veils, and what is said. */
export const isSeenThrough = (one: Node): boolean =>
	isShadow(one) || isVeil(one) || isLight(one) || !!one.get(SpeechBubble);

/** It lies over the whole scene, and one sees through it. */
const isVeil = (one: Node): boolean => one.opacity < 255 && one.ownWorldBox().width > WIDE;

/** Light on a figure, or round a lamp: a touch goes through it. */
function isLight(one: Node): boolean {
	const { flies, shines } = one.get(Sprite)?.picture?.is ?? {};
	return isGlow(one) || (!!flies && shines === null);
}

function isFirm(one: Node): boolean {
	if (one.get(Skeleton)) return false;
	const { control, flat } = one.get(Sprite)?.picture?.is ?? {};
	return !!(control || flat || one.get(SpeechBubble)) || one.ownWorldBox().width > WIDE;
}

function stir(one: Node): void {
	if (stirs.get(one)?.running || isFirm(one)) return;
	const { width, height } = one.ownWorldBox();
	const angle = Math.min(MOST, (SWAY / Math.max(width, height, 1)) * (180 / Math.PI));
	const sway = tween(one)
		.by(0.08, { angle }, "quadOut")
		.by(0.14, { angle: -2 * angle })
		.by(0.1, { angle }, "quadIn")
		.start();
	stirs.set(one, sway);
}
