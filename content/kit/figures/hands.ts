import { dark, line, type Markup, nameOf } from "../shapes";

/**
 * How a hand is held: loosely closed, clenched, with spread fingers, laid flat on the body or on a cheek, with a finger that
 * points, or behind what it holds: a handle, or what lies in it.
 */
export type Grasp = "closed" | "fist" | "open" | "laid" | "flat" | "points" | "round" | "cups";
/** A finger from its joint on: where that is from the middle of the hand, its length, half its width, and how far it turns outwards. */
type Finger = readonly [x: number, y: number, long: number, half: number, turn: number];

interface Hand {
	/** From the wrist to the joints of the fingers: open there, where the arm goes on without an edge. */
	readonly palm: string;
	readonly fingers: readonly Finger[];
	/** Fingers that are bent over the palm, each with its own edge. */
	readonly bent?: readonly Finger[];
	/** What lies over the rest: from the wrist round its tip to where it leaves the palm. */
	readonly thumb?: string;
	/** What tells closed fingers from each other. */
	readonly lines?: string;
}

const FLAT: Hand = {
	palm: "M9 -15C12 -8 13 0 11.6 8Q0 13 -11.6 8C-13.6 1 -13 -8 -9 -15",
	fingers: [
		[-8.4, 5, 14, 4.2, 9],
		[-2.9, 6, 18.5, 4.5, 3],
		[2.8, 6, 18.5, 4.5, -2],
		[8, 5, 15, 4.2, -7],
	],
	thumb: "M10 -13C14 -10 17 -6 21 1C24 7 17 11 13.6 6C11 2 9 0 5 -1",
	lines: "M-5.8 9L-5 18M0 10V20M5.6 9L5.2 18",
};

/** Hands that hang down, with the thumb at the right; the wrist is 14 above their middle. */
const HANDS: Readonly<Record<Grasp, Hand>> = {
	closed: {
		palm: "M9 -15C12 -8 12.6 0 11 8Q0 13 -11.6 8C-13.6 1 -13 -8 -9 -15",
		fingers: [
			[-8.2, 5, 9.5, 4.3, 5],
			[-2.8, 6, 12.5, 4.6, 0],
			[2.8, 6, 12, 4.6, -5],
			[7.6, 5, 9, 4.3, -10],
		],
		thumb: "M10 -13C13.4 -9 15.5 -5 16.4 2C17.4 10 9.4 12 8 5C7.2 1 6 -2 3 -4",
		lines: "M-5.4 11V16M0.4 12.5L1 18M5.8 11L6.8 16",
	},
	fist: {
		palm: "M9 -15C14 -10 15.6 -3 14 6H-14C-15.6 -3 -14 -10 -9 -15",
		fingers: [],
		bent: [
			[-10, 0, 8.6, 4.5, 3],
			[10, 0, 8.4, 4.4, -3],
			[-3.4, 0, 10.6, 4.7, 1],
			[3.4, 0, 10.4, 4.7, -1],
		],
		thumb: "M10.6 -13C17 -10 18 -3 12 1.4L-1 4.6C-7 5.4 -7.6 -2.6 -2 -3.6L4 -5",
	},
	open: {
		palm: "M9 -16C12 -10 13 -2 11.4 5Q0 10 -11.4 5C-13 0 -12 -10 -9 -16",
		fingers: [
			[-8.6, 3, 15.5, 4, 22],
			[-3.2, 5, 20.5, 4.3, 8],
			[2.8, 5, 21, 4.3, -5],
			[8.2, 3, 18, 4.1, -18],
		],
		thumb: "M10 -14C14 -12 20 -9 25.4 -3.6C30 2 23.6 7.6 18.6 4.2C14 1 10.6 0.6 6 0.6",
	},
	laid: FLAT,
	flat: FLAT,
	points: {
		palm: "M9 -15C12.6 -8 12.6 0 11 8Q0 12 -11 8C-13.6 1 -13 -8 -9 -15",
		fingers: [[7.6, 3, 25, 4.3, -3]],
		bent: [
			[-8.4, 3, 7.4, 4.3, 5],
			[-2.8, 4, 8.4, 4.6, 2],
			[2.8, 4, 8, 4.5, -2],
		],
		thumb: "M10 -13C14 -10 15.4 -6 14 0C12.6 5 8 8.4 3.6 8.6C-1.4 8.4 -0.6 2.4 3 1.4C5 0.6 5.4 -2 5 -4",
	},
	round: {
		palm: "M9 -15C15 -10 16 0 12 7C8 13 -8 13 -12 7C-16 0 -15 -10 -9 -15",
		fingers: [],
	},
	cups: {
		palm: "M9 -16C13 -10 14 -2 12 5Q0 10 -12 5C-14 0 -13 -10 -9 -16",
		fingers: [
			[-8.8, 3, 15, 4, 14],
			[-3.2, 5, 19, 4.3, 5],
			[2.8, 5, 19, 4.3, -4],
			[8.4, 3, 15.5, 4.1, -13],
		],
	},
};

const round = (value: number) => Math.round(value * 10) / 10;

/** The outline of a finger, which grows a little thinner. */
function finger([x, y, long, half, turn]: Finger): string {
	const angle = (turn * Math.PI) / 180;
	const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
	const point = (u: number, v: number) => `${round(x + u * cos - v * sin)} ${round(y + u * sin + v * cos)}`;
	const tip = round(half * 0.88);
	return `M${point(-half, 0)}A${half} ${half} 0 0 1 ${point(half, 0)}L${point(tip, long)}A${tip} ${tip} 0 0 1 ${point(-tip, long)}Z`;
}

/** Skin with a thin edge: a hand is seen before a face, too. */
export function outlined(d: string, skin: string): Markup {
	const [id, edge] = [`v${nameOf(d)}`, dark(skin, 0.22)];
	return `<g fill="none" stroke="${edge}" stroke-width="2.6"><path id="${id}" d="${d}"/></g><use href="#${id}" fill="${skin}"/>`;
}

/** Hands speak as faces do: they are larger than they were drawn, from the wrist on. */
const [LARGE, WRIST] = [1.14, 14];
const enlarged = (y: number, side: number, hand: Markup): Markup =>
	`<g transform="translate(0 ${round(y + WRIST * (LARGE - 1))}) scale(${side < 0 ? -LARGE : LARGE} ${LARGE})">${hand}</g>`;

/** What grows out of a hand: its edge ends where it does. */
const grown = (d: string, skin: string): Markup =>
	`<path d="${d}" fill="${skin}" stroke="${dark(skin, 0.22)}" stroke-width="1.5" stroke-linecap="round"/>`;

/** A hand whose middle is at (0, y), and whose thumb lies on this side: 1 is right. */
export function drawHand(skin: string, thumb: number, grasp: Grasp, y: number): Markup {
	const { palm, fingers, bent = [], thumb: own, lines } = HANDS[grasp];
	const drawn =
		outlined(fingers.map(finger).join("") + palm, skin) +
		bent.map((one) => outlined(finger(one), skin)).join("") +
		(lines ? line(lines, dark(skin, 0.2), 1.5) : "") +
		(own ? grown(own, skin) : "");
	return enlarged(y, thumb, drawn);
}

/**
 * What is seen of a hand before the thing in it: fingers over what hangs from them, all of them round a handle, or the thumb
 * on what lies in the hand.
 */
export type Hold = "hangs" | "round" | "lies";

const HOLDS: Readonly<Record<Hold, readonly Finger[]>> = {
	hangs: [
		[-10.6, 3, 10.5, 4.5, 6],
		[10.6, 2, 9.5, 4.4, -8],
		[-3.7, 4, 13.5, 4.9, 2],
		[3.7, 4, 13, 4.9, -3],
	],
	// They come from the right, the forefinger above.
	round: [
		[9, 12, 17, 4, 90],
		[11, 5, 21, 4.3, 90],
		[11.6, -2.4, 22, 4.4, 90],
		[10.6, -9.6, 20.6, 4.3, 90],
	],
	lies: [],
};
const THUMBS: Readonly<Record<Hold, string>> = {
	hangs: "",
	round: "M14 -10C15 -17 9 -20 3 -18.6L-6 -16C-12 -14 -9 -6.4 -3.6 -7.6L5 -9.6",
	lies: "M9 -15C13 -13 16 -7 17 0L17.4 7C17 13.4 9.6 13.4 8.6 7L7 1C3 -3 -6 -1 -13.4 -4C-13.4 -9 -12 -12 -9 -15",
};

/** The part of a hand before what it holds, in a box whose middle is that of the hand; it begins on this side: 1 is right. */
export const GRIP_BOX = { width: 64, height: 64, x: 32, y: 32 };
export const drawGrip = (skin: string, hold: Hold = "hangs", side = 1): Markup =>
	enlarged(
		hold === "round" ? -WRIST * (LARGE - 1) : 0,
		side,
		HOLDS[hold].map((one) => outlined(finger(one), skin)).join("") +
			(THUMBS[hold] && grown(THUMBS[hold], skin)),
	);
