import type { Node } from "../../../engine";
import type { Point } from "../../../engine/core/geometry";
import type { Changes } from "./figure";
import type { Motion } from "./motion";
import type { Moment, Place } from "./stance";

type Spot = readonly [x: number, y: number];

/** What hands of somebody hold or press, in the places of the scene that he stands in; left and right are ours. */
export interface Spots {
	readonly left?: Spot;
	readonly right?: Spot;
	/** They lie there with open palms, and don't close round it. */
	readonly flat?: boolean;
}

/** The same, seen from between the feet of a figure. */
export interface Touched {
	readonly L?: Readonly<Point>;
	readonly R?: Readonly<Point>;
	readonly flat?: boolean;
}

/**
 * Whatever somebody does, his hands stay at these places of the scene: `handsOn(push(), { right: [120, -40], flat: true })`.
 * An arm reaches some 120 from its shoulder, and what is farther away needs a body that leans there.
 */
export const handsOn = (doing: Motion, touches: Spots): Motion => ({
	...doing,
	touches,
	carries: true,
	idles: false,
	ways: undefined,
});

export function touchedBy(node: Node, { left, right, flat }: Spots): Touched {
	const from = (spot: Spot | undefined) => {
		const point = spot && { x: spot[0], y: spot[1] };
		return point && node.toLocal(node.parent ? node.parent.toWorld(point) : point);
	};
	const [L, R] = node.scaleX < 0 ? [right, left] : [left, right];
	return { L: from(L), R: from(R), flat };
}

const turned = ({ x, y }: Readonly<Point>, angle = 0): Point => {
	const turn = (-angle * Math.PI) / 180;
	const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
	return { x: x * cos - y * sin, y: x * sin + y * cos };
};

/** Where a hand must be for that, counted from the hip of a body that stands like this and leans by an angle. */
export function placeAt(
	{ x, y }: Readonly<Point>,
	{ root, hip }: Changes,
	height: number,
	size: number,
	lean: number,
	outwards: number,
): Place {
	const fromHip = {
		x: (x - (root.x ?? 0)) / (root.scaleX || 1) - (hip.x ?? 0),
		y: y / (root.scaleY || 1) - height - (hip.y ?? 0),
	};
	const upright = turned(fromHip, hip.angle);
	const body = { x: upright.x / (size * (hip.scaleX ?? 1)), y: upright.y / (size * (hip.scaleY ?? 1)) };
	const place = turned(body, lean);
	return [outwards * place.x, place.y];
}

/** A grown-up's hip is so high. */
const HIP = 88;
/** How high such a hand is, counted from the hip, and how far out: nothing if it touches nothing. */
export const roughly = ({ touched }: Moment, side: "L" | "R"): Place | undefined => {
	const spot = touched?.[side];
	return spot && [side === "L" ? -spot.x : spot.x, spot.y - HIP];
};

/** How the hand of such a moment is held; nothing if it touches nothing. */
export const heldOn = ({ touched }: Moment, side: "L" | "R") =>
	touched?.[side] && (touched.flat ? "open" : "closed");
