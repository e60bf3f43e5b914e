import { type Node, type Point, Skeleton, Sprite } from "../../../engine";
import { type Moment, mirror, REST } from "./stance";

/** How far a figure that lies reaches from its hip: to its soles, and over its hair. */
export interface Reach {
	readonly feet: number;
	readonly hair: number;
}

/** Another way to fall: to the other side, or beginning where the feet have stood. */
interface Way {
	readonly mirrored: boolean;
	readonly back: number;
	/** How much worse it is than the usual one: so many pixels of somebody else may be covered first. */
	readonly cost: number;
}

export const WAYS: readonly Way[] = [
	{ mirrored: false, back: 0, cost: 0 },
	{ mirrored: true, back: 0, cost: 15 },
	{ mirrored: false, back: 110, cost: 40 },
	{ mirrored: true, back: 110, cost: 40 },
];

/** Half of the room that somebody takes who stands. */
const STANDS = 62;
/** Whoever stands so much nearer or farther away isn't in the way. */
const DEPTH = 120;
/** How much room a head takes that lies on the ground, from its hair on. */
const HEAD = 190;
/** How bad a hidden head is, and somebody's covered feet. */
const HIDDEN = 2.5;
const COVERED = 0.8;
/** So much farther back there still is ground. */
const HIGHER = 60;
/** The part of world space that every phone shows. */
const SCREEN = [0, 750] as const;

type Span = readonly [from: number, to: number];
const shared = ([a, b]: Span, [from, to]: Span) => Math.max(0, Math.min(b, to) - Math.max(a, from));

/** How far over somebody is: 1 when he lies with his head to the left, -1 with his head to the right. */
const fallen = ({ tilt = 0 }: Moment) => Math.sin((tilt * Math.PI) / 180);

/** A moment of a fall, the other way. */
export function goneBy({ mirrored, back }: Way, moment: Moment): Moment {
	const moved = back ? { ...moment, x: (moment.x ?? 0) - back * fallen(moment) } : moment;
	return mirrored ? mirror(moved) : moved;
}

/** Whether somebody near the edge of the screen would hold a thing outside it, and the other hand wouldn't. */
export function isOutside(node: Node, { x = 0, thing, thingSide, handL, handR }: Moment): boolean {
	if (!thing || x) return false;
	const isLeft = thingSide === "left";
	const [out] = (isLeft ? handL : handR) ?? REST.handR;
	const reach = (isLeft ? -1 : 1) * (out + thing.width * 0.42);
	const isSeenAt = (at: number) => {
		const across = node.toWorld({ x: at, y: 0 }).x;
		return across > SCREEN[0] && across < SCREEN[1];
	};
	return !isSeenAt(reach) && isSeenAt(-reach);
}

/** A moment of a fall that ends so far aside and farther up. */
export function movedBy({ x, y }: Point, moment: Moment): Moment {
	const share = Math.abs(fallen(moment));
	return { ...moment, x: (moment.x ?? 0) + x * share, up: (moment.up ?? 0) + y * share };
}

/** How far whoever lies like that must be moved to be seen whole: into the screen, and over the edge of a tray. */
export function intoSight(node: Node, { feet, hair }: Reach, end: Moment): Point {
	const { x = 0, tilt = 0 } = end;
	const side = tilt > 0 ? -1 : 1;
	const ends = [x + side * hair, x - side * feet].map((at) => node.toWorld({ x: at, y: 0 }));
	const [from, to] = ends.map((end) => end.x).sort((a, b) => a - b);
	const aside = Math.max(0, SCREEN[0] - from) + Math.min(0, SCREEN[1] - to);
	const beside = node.parent?.children.flatMap(({ children }) => children) ?? [];
	const trays = beside.filter((one) => one.name === "tray" && one.inPlay && one.opacity);
	const edges = trays.map((one) => one.ownWorldBox()).map(({ y, height }) => y + height);
	const up = Math.max(0, ...edges.map((edge) => edge - ends[0].y));
	return { x: aside / node.scaleX, y: Math.min(HIGHER, up / node.scaleY) };
}

/** The way to fall on which the figure's head is seen best, and the least of its neighbours is covered. */
export function freestWay(node: Node, { feet, hair }: Reach, end: Moment): number {
	const all = node.parent?.children ?? [];
	const others = all.filter((one) => one !== node && one.inPlay && one.opacity > 0 && isSeen(one));
	const across = (one: Node, ...ends: Span): Span => {
		const [a, b] = ends.map((x) => one.toWorld({ x, y: 0 }).x);
		return a < b ? [a, b] : [b, a];
	};
	const [low, high] = [0, HEAD].map((y) => node.toWorld({ x: 0, y }).y);
	const costs = WAYS.map((way) => {
		const { x = 0, tilt = 0 } = goneBy(way, end);
		const side = tilt > 0 ? -1 : 1;
		const head = across(node, x + side * hair, x + side * (hair - HEAD));
		const body = across(node, x + side * hair, x - side * feet);
		let cost = way.cost + HIDDEN * (HEAD * Math.abs(node.scaleX) - shared(head, SCREEN));
		for (const one of others) {
			const box = one.ownWorldBox();
			const room: Span = lives(one) ? across(one, -STANDS, STANDS) : [box.x, box.x + box.width];
			const isBefore = all.indexOf(one) > all.indexOf(node);
			const hidden = isBefore ? shared([box.y, box.y + box.height], [low, high]) / (high - low) : 0;
			if (hidden) cost += HIDDEN * hidden * shared(room, head);
			else if (lives(one) && Math.abs(box.y - low) < DEPTH) cost += COVERED * shared(room, body);
		}
		return cost;
	});
	return costs.indexOf(Math.min(...costs));
}

const isSeen = (node: Node) => !!node.get(Sprite)?.enabled || !!node.get(Skeleton);

/** People and animals throw a shadow of their own; doors and lamps, which move as well, don't. */
const lives = (node: Node) =>
	!!node
		.get(Skeleton)
		?.posed()
		.some(({ name }) => name === "shadow" || name === "head");
