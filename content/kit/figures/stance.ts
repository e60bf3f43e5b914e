import type { Picture } from "../../../engine/assets/picture";
import { partWay } from "../../../engine/core/geometry";
import { swingHand } from "./arm";
import type { Face, Mouth } from "./faces";
import type { Touched } from "./handsOn";
import type { Seat } from "./lap";
import type { Look } from "./look";
import type { Worry } from "./worries";

/**
 * Where a hand is, counted from the hip: outwards from the middle of the body, and up. It can also be behind the body, with
 * what it holds.
 */
export type Place = readonly [outwards: number, up: number, hidden?: "behind"];

/**
 * How a figure stands at a moment, in words that fit a person as well as a cat or a chair. What is left out rests.
 * Lengths are those of a grown-up; angles count in degrees, counter-clockwise.
 */
export interface Stance {
	/** The whole figure to the side, with its shadow. */
	readonly x?: number;
	/** Off the ground. */
	readonly up?: number;
	/** Turns the whole figure about its hip: 90 lies on its back. */
	readonly tilt?: number;
	/** The hip to one side while the feet stay: the weight is on one leg. */
	readonly sway?: number;
	/** Bends the upper body. */
	readonly lean?: number;
	readonly head?: number;
	readonly headUp?: number;
	/** Flatter and wider above 0, longer and thinner below. */
	readonly squash?: number;
	/** Width of the whole figure: 0 is seen from the side, -1 mirrored. */
	readonly turn?: number;
	readonly size?: number;
	/** 1 can be seen, 0 cannot. */
	readonly seen?: number;
	/** How far the knees give way. */
	readonly crouch?: number;
	readonly legL?: number;
	readonly legR?: number;
	readonly handL?: Place;
	readonly handR?: Place;
	/** Turns the thing in the hand. */
	readonly swing?: number;
	/** How much of a cloud hides the figure. */
	readonly puff?: number;
}

/** What can't be half one thing and half another. */
export interface Act {
	readonly face?: Face;
	/** That face is only the usual one: a mood that he has got since beats it. */
	readonly yields?: boolean;
	/** The mouth moves: it is open now. */
	readonly talking?: boolean;
	readonly blink?: boolean;
	/** What hands and face do that have nothing else to do. */
	readonly free?: Leisure;
	/** The thighs come towards us, or the knees are on the ground. */
	readonly seat?: Seat;
	/** In trouble, each in his own way. */
	readonly frets?: boolean;
	/** Empty hands hold on to something of the scene: they stay closed wherever they are. */
	readonly clings?: boolean;
	/** What the hands hold or press, wherever they would be otherwise. */
	readonly touched?: Touched;
	/** Seen from behind; who "peeps" looks back over his shoulder. */
	readonly back?: boolean | "peeps";
	readonly thing?: Picture | null;
	readonly thingSide?: "left" | "right";
	/** Other clothes for this moment. */
	readonly look?: Look;
	/** Another picture of an animal or a thing. */
	readonly shows?: Picture;
}

type Side = "left" | "right";
type Height = "up" | "down";

/** Where empty hands are, and what a plain face does. */
export interface Leisure extends Pick<Stance, "handL" | "handR"> {
	/** Where it looks. */
	readonly glance?: Side | Height | `${Height} ${Side}`;
	/** It looks there whoever speaks. */
	readonly fixed?: boolean;
	readonly mouth?: Mouth;
	/** How it is with those who are in trouble. */
	readonly worry?: Worry;
}

export type Moment = Stance & Act;

/** The arms hang down, a little bowed. */
export const REST = {
	x: 0,
	up: 0,
	tilt: 0,
	sway: 0,
	lean: 0,
	head: 0,
	headUp: 0,
	squash: 0,
	turn: 1,
	size: 1,
	seen: 1,
	crouch: 0,
	legL: 0,
	legR: 0,
	handL: [77, 3],
	handR: [77, 3],
	swing: 0,
	puff: 0,
} as const satisfies Required<Stance>;

/** On its back at ease, a hand on the belly. */
export const LYING = {
	tilt: 90,
	x: 110,
	up: 4,
	handL: [68, 9],
	handR: [18, 58],
	head: -20,
	legL: -3,
	legR: -7,
} as const satisfies Stance;

/** On a seat, or on the ground with the hands on the knees. */
export const SITTING = {
	crouch: 4,
	handL: [35, 24],
	handR: [35, 24],
} as const satisfies Stance;

/** On the knees, the hands on the thighs. */
export const KNEELING = { crouch: 50, handL: [50, 8], handR: [50, 8] } as const satisfies Stance;

/** A hand behind the back; farther out, what it holds there peeps out. */
export const BEHIND: Place = [24, 52, "behind"];

/** Each hand lies on the other arm. */
export const FOLDED_ARMS = { handL: [-14, 92], handR: [-20, 64] } as const satisfies Stance;

/** The stance that lies `share` of the way from one to the other. */
export function blend(from: Stance, to: Stance, share: number): Stance {
	const mixed: Record<string, number | Place> = {};
	for (const key of new Set([...Object.keys(from), ...Object.keys(to)]) as Set<keyof Stance>) {
		const a = from[key] ?? REST[key];
		const b = to[key] ?? REST[key];
		if (typeof a === "number" && typeof b === "number") mixed[key] = partWay(a, b, share);
		else if (typeof a === "object" && typeof b === "object") mixed[key] = swingHand(a, b, share);
	}
	return mixed;
}

/** The same to the other side. */
export function mirror(moment: Moment): Moment {
	const { handL, handR, legL, legR, thingSide, ...rest } = moment;
	const turned: Record<string, unknown> = { ...rest };
	for (const key of ["x", "tilt", "sway", "lean", "head"] as const) {
		if (moment[key] !== undefined) turned[key] = -moment[key];
	}
	if (handR) turned.handL = handR;
	if (handL) turned.handR = handL;
	if (legR !== undefined) turned.legL = -legR;
	if (legL !== undefined) turned.legR = -legL;
	turned.thingSide = thingSide === "left" ? "right" : "left";
	return turned;
}

/** The same with the arms exchanged, and with them what they hold. */
export const otherHanded = ({ handL, handR, thingSide, ...moment }: Moment): Moment => ({
	...moment,
	...(handR && { handL: handR }),
	...(handL && { handR: handL }),
	thingSide: thingSide === "left" ? "right" : "left",
});

/** What happens to a bone: its place, its angle and its scale. */
export interface Change {
	readonly x?: number;
	readonly y?: number;
	readonly angle?: number;
	readonly scaleX?: number;
	readonly scaleY?: number;
	/** How far the middle of what is round on it is turned aside. */
	readonly aside?: number;
	/** By how many degrees what stands upright on it leans over. */
	readonly skew?: number;
}

/** From behind one sees arms that end beside the thighs, wherever the hands are before them. */
const besideLap = (hand: Place | undefined): Place | undefined =>
	hand && hand[0] < 62 && hand[1] < 110 ? [74, 16] : hand;

/** The same moment of somebody who sits or kneels: his weight is on neither leg. */
export const seatedAt = (seat: Seat, moment: Moment): Moment => ({
	...moment,
	seat: moment.seat ?? seat,
	...(moment.sway ? { sway: 0, legL: 0, legR: 0 } : {}),
	...(moment.back ? { handL: besideLap(moment.handL), handR: besideLap(moment.handR) } : {}),
});
