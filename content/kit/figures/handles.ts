import type { Picture } from "../../../engine/assets/picture";
import type { Point } from "../../../engine/core/geometry";
import { directionOf, handleFor } from "../handle";
import type { Dressed } from "./figure";
import type { Hold } from "./hands";
import { KNEELING, type Moment, type Place, SITTING } from "./stance";

/** One hand alone has what is for two near its lower edge, so much of the height below the middle. */
const ALONE = 0.42;

/** What lies on hands and is larger than this is carried with both, which are so far apart below it. */
const [LARGE, UNDER] = [118, 0.2];

const isForBoth = (thing: Picture, size: number): boolean => {
	const { way } = handleFor(thing);
	return way === "both" || (way === "lies" && Math.max(thing.width, thing.height) * size > LARGE);
};

/**
 * Where somebody takes hold of a thing that is so much larger in his hand, from its middle. Of two hands, this one is `outwards`:
 * -1 the left one, 1 the right one.
 */
export function handleOf(thing: Picture | null, size: number, outwards = 0): Readonly<Point> {
	if (!thing) return { x: 0, y: 0 };
	const { way, across, down } = handleFor(thing);
	const apart = way === "both" ? across : UNDER;
	const isAlone = way === "both" && !outwards;
	const out = outwards ? outwards * apart : isAlone ? 0 : across;
	// What hangs down from both hands hangs from one, too.
	const below = isAlone && down >= 0 ? Math.max(ALONE, down) : down;
	return { x: out * thing.width * size, y: -below * thing.height * size };
}

/** Of what is smaller than this a whole hand would leave nothing to be seen. */
const PINCHED = 75;

/** How a hand holds a thing: round its handle, from above, from below, or between thumb and fingers. */
export function holdOn(thing: Picture): Hold | "pinches" {
	const { way } = handleFor(thing);
	if (way === "both") return "lies";
	return way === "round" && Math.max(thing.width, thing.height) < PINCHED ? "pinches" : way;
}

/** Where the middle of a thing is that both hands hold while they rest. */
const BEFORE_BODY: Place = [0, 66];
/** Farther out or up the other hand doesn't follow. */
const REACH = { out: 62, up: 112, side: 150 };
/** Hands on the lap have nothing to do. */
const IDLE: ReadonlySet<Place | undefined> = new Set([
	undefined,
	SITTING.handL,
	SITTING.handR,
	KNEELING.handL,
	KNEELING.handR,
]);

/** How far a hand turns from its arm for that, whose thing is turned by an angle: it lies across a handle, and comes from below. */
export function gripOn(thing: Picture, angle: number): number {
	const hold = holdOn(thing);
	if (hold === "round") return angle + leanOf(thing);
	return hold === "lies" ? angle + 180 : 0;
}

/** How far the handle of a thing leans from upright, in degrees, so that its hand has the thumb above. */
function leanOf(thing: Picture): number {
	const lean = directionOf(handleFor(thing));
	return lean - 180 * Math.round(lean / 180);
}

/** Both hands around a thing that is held with two, unless the other one is busy. */
export function inBothHands(moment: Moment, dressed: Dressed, size = 1) {
	const { thing, thingSide = "right", clings, back, tilt } = moment;
	if (clings || back || tilt) return;
	const held = (side: typeof thingSide) =>
		thing !== undefined && side === thingSide ? thing : dressed.worn(side === "left" ? "thingL" : "thingR");
	const [left, right] = [held("left"), held("right")];
	const one = left ?? right;
	if (!one || (left && right) || !isForBoth(one, size)) return;
	const [own, other] = left ? [moment.handL, moment.handR] : [moment.handR, moment.handL];
	const rests = IDLE.has(own);
	if (!IDLE.has(other) || (rests && dressed.worn("chest"))) return;
	const { x, y } = handleOf(one, size, 1);
	const [out, up] = !own || rests ? BEFORE_BODY : own;
	// The hand that has it reaches its side, too.
	const middle: Place = [Math.min(out, REACH.side - x), up];
	if (middle[0] - x > REACH.out || middle[1] > REACH.up) return;
	const reaching: Place = [x - middle[0], middle[1] + y];
	return left ? { handL: middle, handR: reaching } : { handL: reaching, handR: middle };
}

/** Where a handle is when its thing has turned about its middle: a cup that tips stays at the lips. */
export function turnedBy({ x, y }: Readonly<Point>, angle: number): Readonly<Point> {
	const turn = (angle * Math.PI) / 180;
	const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
	return { x: x * cos - y * sin, y: x * sin + y * cos };
}
