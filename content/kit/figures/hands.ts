import { dark, disc, line, type Markup, nameOf } from "../shapes";

/** How a hand is held: closed, with spread fingers, laid flat on something, or with a finger that points. */
export type Grasp = "closed" | "open" | "laid" | "points";
/** A finger from its joint on: where that is from the middle of the hand, its length, half its width, and how far it turns outwards. */
type Finger = readonly [x: number, y: number, long: number, half: number, turn: number];

interface Hand {
	/** From the wrist to the joints of the fingers: open there, where the arm goes on without an edge. */
	readonly palm: string;
	readonly fingers: readonly Finger[];
	/** What lies over the rest. */
	readonly thumb: Finger;
	/** What tells closed fingers from each other. */
	readonly lines?: string;
}

/** Hands that hang down, with the thumb at the right; the wrist is 14 above their middle. */
const HANDS: Readonly<Record<Grasp, Hand>> = {
	closed: {
		palm: "M9 -15C13 -8 14 0 12 9Q0 15 -13 10C-16 2 -15 -8 -9 -15",
		fingers: [
			[-9, 6, 9, 5.4, 10],
			[-3, 7, 11.5, 5.8, 3],
			[3.4, 7, 11, 5.8, -4],
			[8.6, 5, 8.5, 5.2, -10],
		],
		thumb: [8, -7, 15, 4.9, -22],
		lines: "M-6.6 9L-5.6 17M0 10V18M6.3 9L5.6 17",
	},
	open: {
		palm: "M9 -16C13 -10 14 -2 12 6Q0 11 -12 6C-14 0 -13 -10 -9 -16",
		fingers: [
			[-9, 4, 15, 4.5, 21],
			[-3.4, 6, 20, 4.9, 7],
			[3, 6, 20.5, 4.9, -6],
			[8.6, 4, 17.5, 4.6, -19],
		],
		thumb: [7, -8, 19, 5, -54],
	},
	laid: {
		palm: "M9 -15C13 -8 14 0 12 9Q0 15 -13 9C-16 2 -15 -8 -9 -15",
		fingers: [
			[-9, 5, 13, 5, 9],
			[-3, 7, 17, 5.4, 3],
			[3.2, 7, 17, 5.4, -3],
			[8.6, 5, 13, 5, -9],
		],
		thumb: [8, -7, 17, 4.9, -40],
		lines: "M-6.6 10L-6 21M0 11V24M6.4 10L6 21",
	},
	points: {
		palm: "M9 -15C13 -8 13 0 11 10Q0 15 -11 10C-14 2 -14 -8 -9 -15",
		fingers: [
			[-8, 5, 8, 5.2, 6],
			[-2, 7, 8, 5.6, 2],
			[3.4, 7, 8, 5.4, -3],
			[7.6, 4, 25, 5.2, -3],
		],
		thumb: [8, -6, 14, 4.9, 14],
		lines: "M-5 9v7M1 10v7",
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

/** A hand whose middle is at (0, y), and whose thumb lies on this side: 1 is right. */
export function drawHand(skin: string, thumb: number, grasp: Grasp, y: number): Markup {
	const { palm, fingers, thumb: own, lines } = HANDS[grasp];
	const drawn =
		outlined(fingers.map(finger).join("") + palm, skin) +
		(lines ? line(lines, dark(skin, 0.22), 1.8) : "") +
		outlined(finger(own), skin) +
		// The ball of the thumb belongs to the palm.
		disc(own[0] - 3, own[1] - 1, own[3] + 1.5, skin);
	return enlarged(y, thumb, drawn);
}

const GRIP: readonly Finger[] = [
	[-11.4, 3, 11, 4.9, 6],
	[11.2, 2, 10, 4.7, -8],
	[-3.9, 4, 14, 5.3, 2],
	[4, 4, 13.6, 5.3, -3],
];

/** The fingers around what it holds, in a box whose middle is that of the hand. */
export const GRIP_BOX = { width: 50, height: 36, x: 25, y: 6 };
export const drawGrip = (skin: string): Markup =>
	enlarged(0, 1, GRIP.map((one) => outlined(finger(one), skin)).join(""));
