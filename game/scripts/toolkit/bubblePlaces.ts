import type { Point, Rect } from "../../../engine";
import { TAIL } from "./tail";
import { overlap, type Seen } from "./worthSeeing";

/** Between the speaker and the tip of the tail. */
const AIR = 6;
/** From the corner of a bubble to the middle of its tail. */
const CORNER = 46;

interface Size {
	readonly width: number;
	readonly height: number;
}

/** Where a bubble stands from its speaker's face, how far it is moved along that side, and how far away it is. */
export interface BubblePlace {
	readonly side: "over" | "left" | "right" | "under";
	readonly along: number;
	readonly away: number;
	/** How much worse this is than to stand right over the speaker. */
	readonly cost: number;
}

/** A speaker: the top of the head or hat, the face, and the head with hair and hat. */
export interface Speaking {
	readonly top: Point;
	readonly face: Rect;
	readonly head: Rect;
}

/** A bubble as it stands: its middle, and its tail, from that middle. */
export interface Standing extends Point {
	readonly tail: Point & { readonly angle: number; readonly length: number };
}

const along = (...ways: readonly number[]) => ways.flatMap((way) => (way ? [way, -way] : [0]));

/** Every place that comes into question, the usual one first. */
export const PLACES: readonly BubblePlace[] = [
	...[0, 50, 100, 150].flatMap((away) =>
		along(0, 60, 120, 180).map((way) => ({
			side: "over" as const,
			along: way,
			away,
			cost: Math.abs(way) / 1500 + away / 800,
		})),
	),
	...(["left", "right"] as const).flatMap((side) =>
		[0, 60].flatMap((away) =>
			along(0, 50, 100, 170, 240).map((way) => ({
				side,
				along: way,
				away,
				cost: 0.08 + (Math.abs(way) + away) / 1500,
			})),
		),
	),
	...along(0, 60, 120).map((way) => ({
		side: "under" as const,
		along: way,
		away: 0,
		cost: 0.2 + Math.abs(way) / 1500,
	})),
];

/**
 * A speaker off the screen is only pointed at: the words stand at that edge, and as much higher as it takes to hide no figure
 * who is in sight. Farther down there would be a tray, or small people. Beside them is room for the arrow that leads there.
 */
export const PLACES_AT_EDGE: readonly BubblePlace[] = (["left", "right"] as const).flatMap((side) =>
	[0, 50].flatMap((away) =>
		[...along(0, 30, 60, 120), 180, 240, 300, 360, 420, 480].map((way) => ({
			side,
			along: way,
			away,
			// Nearer to the edge it is clearer that somebody speaks from there.
			cost: 0.08 + Math.abs(way) / 3000 + away / 330,
		})),
	),
);

const within = (least: number, value: number, most: number) => Math.max(least, Math.min(most, value));

/** Where a bubble of a size stands at a place, as far within the screen as it needs to be. */
export function standAt(
	{ side, along, away }: BubblePlace,
	{ top, face, head }: Speaking,
	{ width, height }: Size,
	screen: Rect,
): Standing {
	const [wide, high] = [width / 2, height / 2];
	const [left, right] = [screen.x + wide, screen.x + screen.width - wide];
	const [low, up] = [screen.y + high, screen.y + screen.height - high];
	const reach = AIR + TAIL + away;
	if (side === "over" || side === "under") {
		const way = side === "over" ? 1 : -1;
		const tip = way > 0 ? top.y + AIR : face.y - AIR;
		const x = within(left, (way > 0 ? top.x : face.x + face.width / 2) + along, right);
		const y = within(low, tip + way * (reach - AIR + high), up);
		const length = Math.max(TAIL, way * (y - tip) - high);
		// The tail stays on the straight part of the edge.
		const aside = Math.max(0, wide - CORNER);
		return {
			x,
			y,
			tail: { x: within(-aside, top.x - x, aside), y: -way * high, angle: way > 0 ? 0 : 180, length },
		};
	}
	const way = side === "right" ? 1 : -1;
	const middle = face.y + face.height / 2;
	const tip = within(screen.x, head.x + (way > 0 ? head.width : 0), screen.x + screen.width) + way * AIR;
	const x = within(left, tip + way * (reach - AIR + wide), right);
	const y = within(low, middle + along, up);
	const beside = Math.max(0, high - CORNER / 2 - 8);
	const isOff = way > 0 ? head.x + head.width < screen.x : head.x > screen.x + screen.width;
	return {
		x,
		y,
		tail: {
			x: -way * wide,
			y: within(-beside, middle - y, beside),
			angle: way > 0 ? -90 : 90,
			length: isOff ? TAIL : Math.max(TAIL, way * (x - tip) - wide),
		},
	};
}

/** The way in which a tail points. */
const towards = (angle: number): readonly [x: number, y: number] =>
	angle === 0 ? [0, -1] : angle === 180 ? [0, 1] : [angle > 0 ? 1 : -1, 0];

/** So far beside the speaker's face a tail would seem to be a neighbour's. */
const STRAY = 150;

/** Between a bubble and its speaker's head. */
const FINGER = 12;

/** Of a thing a corner may be hidden; of what is worth that, as faces, portraits and words are, any piece counts like so much. */
const ANY = { worth: 0.8, share: 0.6 } as const;

/** So much of the hair a tail may cover. */
const SLACK = 12;

/** How much worse a bubble is whose tail doesn't reach its speaker: 1 where it may point at another figure. */
export function strays({ x, y, tail }: Standing, { top, face }: Speaking): number {
	const [right, up] = towards(tail.angle);
	const tip = { x: x + tail.x + right * tail.length, y: y + tail.y + up * tail.length };
	// A hat may be wider than the face below it, and is a speaker's as well.
	const aside = Math.max(face.x - tip.x, tip.x - face.x - face.width, 0);
	const away = Math.max(face.y - tip.y, tip.y - Math.max(top.y, face.y + face.height), 0);
	// Beside the speaker without room for it, the bubble lies over him, and its tail comes from the wrong side.
	const past = right > 0 ? tip.x - face.x : face.x + face.width - tip.x;
	// Under the upper edge of the screen there may be no room over the speaker: it would cover the hat.
	const covers = up < 0 ? Math.max(0, top.y - tip.y - SLACK) / 2 : 0;
	return (up ? aside + covers : away + Math.max(0, past)) / STRAY;
}

/** How much worse a bubble is that lies on its speaker's hair or hat: there is a finger's width of air between them. */
export function presses({ x, y }: Point, { width, height }: Size, { head }: Speaking): number {
	const around = { x: x - width / 2 - FINGER, y: y - height / 2 - FINGER };
	return 3 * overlap(head, { ...around, width: width + 2 * FINGER, height: height + 2 * FINGER });
}

/** How much of the scene a bubble would hide there; once it is `enough`, the rest isn't counted. */
export function hides(
	{ x, y, tail }: Standing,
	{ width, height }: Size,
	seen: readonly Seen[],
	enough = Number.POSITIVE_INFINITY,
): number {
	const body = { x: x - width / 2, y: y - height / 2, width, height };
	const way = towards(tail.angle);
	const [wide, high] = way[0] ? [tail.length, TAIL] : [TAIL, tail.length];
	const middle = { x: x + tail.x + (way[0] * wide) / 2, y: y + tail.y + (way[1] * high) / 2 };
	const point = { x: middle.x - wide / 2, y: middle.y - high / 2, width: wide, height: high };
	let sum = 0;
	for (const [box, worth] of seen) {
		const share = overlap(box, body) + overlap(box, point);
		if (!share) continue;
		sum += worth * share * (worth < ANY.worth ? share : Math.max(share, ANY.share));
		if (sum >= enough) break;
	}
	return sum;
}
