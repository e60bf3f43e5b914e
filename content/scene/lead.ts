import { Skeleton, type SkeletonData } from "../../engine";
import type { Placed } from "./findScene";
import { Thing } from "./thing";

/** How much larger than the others the lead of a picture is. */
const LARGER = 1.22;
/** Half of somebody's width and of his face's, and where the face begins, counted in heights of a grown-up. */
const BODY = 0.2;
const FACE = { half: 0.15, from: 0.54 };
/** Whoever stands farther behind the nearest one would look like a giant. */
const BEHIND = 130;
/** Nobody stands out at the edge of the picture. */
const MIDDLE = 250;

interface Box {
	readonly left: number;
	readonly right: number;
	readonly low: number;
	readonly high: number;
}

const common = (a: Box, b: Box) =>
	Math.max(0, Math.min(a.right, b.right) - Math.max(a.left, b.left)) *
	Math.max(0, Math.min(a.high, b.high) - Math.max(a.low, b.low));

const around = (x: number, half: number, low: number, high: number): Box => ({
	left: x - half,
	right: x + half,
	low,
	high,
});

function isPerson(one: Placed | Thing): one is Thing {
	if (!(one instanceof Thing) || one.children.length) return false;
	const { data } = (one.components.find(({ type }) => type === Skeleton)?.settings ?? {}) as {
		data?: SkeletonData;
	};
	return !!data?.slots.some(({ name, picture }) => name === "lips" && picture);
}

/** The room that somebody takes, or would if he were larger. */
function roomOf({ x = 0, y = 0, height = 0, scaleY = 1 }: Thing, larger = 1): Box {
	const high = height * scaleY * larger;
	return around(x, BODY * high, y, y + high);
}

function faceOf({ x = 0, y = 0, height = 0, scaleY = 1 }: Thing): Box {
	const high = height * scaleY;
	return around(x, FACE.half * high, y + FACE.from * high, y + high);
}

function boxOf({ what, x, y, size }: Placed): Box {
	const half = 0.42 * size;
	const up = typeof what === "string" ? half : (half * what.height) / what.width;
	return around(x, half, y - up, y + up);
}

/** Whether somebody can be larger and hides neither a find nor another face by it. */
function hasRoom(who: Thing, things: readonly (Placed | Thing)[]): boolean {
	const [now, then] = [roomOf(who), roomOf(who, LARGER)];
	return things.slice(0, things.indexOf(who)).every((one) => {
		if (isPerson(one)) return common(then, faceOf(one)) <= common(now, faceOf(one));
		return one instanceof Thing || (one.spot === undefined && !one.held) || !common(then, boxOf(one));
	});
}

/** Whether somebody holds a thing, or has it on his head. */
function hasOn(who: Thing, { held, x, y }: Placed): boolean {
	const { left, right, low, high } = roomOf(who);
	const [reach, hair] = [held ? 0.2 * (high - low) : 0, low + 0.85 * (high - low)];
	return x > left - reach && x < right + reach && y > (held ? low : hair) && y < high + 0.25 * (high - low);
}

/** Lets whoever stands nearest to the player be larger than all others, with all he has: a picture full of people needs a lead. */
export function withLead(things: readonly (Placed | Thing)[]): readonly (Placed | Thing)[] {
	const people = things.filter(isPerson);
	if (people.length < 3) return things;
	const nearest = Math.min(...people.map(({ y = 0 }) => y));
	const isInFront = ({ x = 0, y = 0 }: Thing) => Math.abs(x) < MIDDLE && y < nearest + BEHIND;
	const [lead] = people
		.filter((one) => isInFront(one) && hasRoom(one, things))
		.sort((a, b) => (b.height ?? 0) * (b.scaleY ?? 1) - (a.height ?? 0) * (a.scaleY ?? 1));
	if (!lead) return things;
	const { x = 0, y = 0, scaleX = 1, scaleY = 1 } = lead;
	const place = things.indexOf(lead);
	const moved = things.map((one, i) =>
		i > place && !(one instanceof Thing) && hasOn(lead, one)
			? { ...one, x: x + (one.x - x) * LARGER, y: y + (one.y - y) * LARGER }
			: one,
	);
	lead.scaled(scaleX * LARGER, scaleY * LARGER);
	return moved;
}
