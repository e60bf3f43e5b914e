import type { Seat } from "../lap";
import { type Motion, motion, type MotionOptions as Options, swing, through } from "../motion";
import { KNEELING, LYING, SITTING, type Stance } from "../stance";
import { run, walk } from "./doings";
import { CHEEK, FORWARD, OUT, shifted, UP } from "./hands";

// What happens once: the last stance stays.

const startle = (options: Options, hands: Stance): Motion =>
	motion(
		0.9,
		options,
		through(
			[0, {}],
			[0.25, { ...hands, up: 34, squash: -0.07 }],
			[0.5, { ...hands, squash: 0.05 }],
			[0.7, hands],
			[1, hands],
		),
		{ face: "shocked" },
	);

/** What neighbours do who start as well: a hand over the mouth, both before the chin, one on the heart. */
const STARTLED: readonly Stance[] = [
	{ handL: [-14, 76], handR: [8, 156], lean: 6, sway: 10, legL: -9 },
	{ handL: [18, 134], handR: [18, 140], lean: -6, sway: -10, legR: 9 },
	{ handL: [100, 58], handR: [12, 102], lean: 8, sway: 10, legL: -9 },
];

/** Starts back, with the hands at the cheeks or in another way than whoever is beside him. */
export const shock = (options: Options = {}): Motion => ({
	...startle(options, { handL: CHEEK, handR: CHEEK, lean: 9, sway: 8, legL: -9 }),
	ways: options.thing ? undefined : STARTLED.map((hands) => startle(options, hands)),
});

/** Sways and falls on its back: where there is room, or to `side`. */
export const faint = (options: Options = {}): Motion => {
	const lying = { ...LYING, up: -24, legL: -9, legR: 9 };
	const falls = motion(
		1.5,
		options,
		through(
			[0, {}],
			[0.2, { lean: -7, head: -8 }],
			[0.42, { lean: 8, head: 10, handR: [120, 90] }],
			[0.75, { ...lying, handR: [110, 120] }],
			[0.85, { ...lying, up: -14 }],
			[1, lying],
		),
		{ face: "dazed" },
		["thud", 0.68],
	);
	return { ...falls, seeksRoom: !options.side };
};

/** Lies down to rest: where there is room, or to `side`. */
export const lie = (options: Options = {}): Motion => ({
	...motion(1.2, options, through([0, {}], [0.35, { crouch: 40 }], [1, LYING]), { face: "calm" }),
	seeksRoom: !options.side,
});

/** Goes down on its seat or its knees, and stays there. */
const down = (options: Options, seconds: number, seat: Seat, stance: Stance) => {
	const goes = through([0, {}], [0.7, { ...stance, squash: 0.04 }], [1, stance]);
	return motion(seconds, options, (share) => (share > 0.35 ? { ...goes(share), seat } : goes(share)));
};

export const sit = (options: Options = {}): Motion => down(options, 0.6, "sits", SITTING);

/** On the knees, with joined hands. */
export const kneel = (options: Options = {}): Motion =>
	down(options, 0.8, "kneels", { ...KNEELING, handL: [12, 92], handR: [12, 92] });

/** Comes back to its feet from lying, sitting or kneeling. */
export const rise = (options: Options = {}): Motion =>
	motion(0.9, options, through([0, LYING], [0.6, { crouch: 30 }], [0.85, { squash: -0.03 }], [1, {}]));

/** Holds out the thing in the hand. */
export const give = (options: Options = {}): Motion => {
	const out = { handR: shifted(FORWARD, 22, 14), lean: -8, legR: 8 };
	return motion(0.9, options, through([0, {}], [0.25, { handR: [98, 40] }], [0.65, out], [1, out]), {
		face: "content",
	});
};

/** Reaches out and brings something to the chest. */
export const take = (options: Options = {}): Motion =>
	motion(
		1,
		options,
		through(
			[0, {}],
			[0.35, { handR: shifted(FORWARD, 22, 14), lean: -5 }],
			[0.8, { handR: [40, 84] }],
			[1, { handR: [44, 80] }],
		),
		{ face: "happy" },
	);

export const point = (options: Options = {}): Motion => {
	const out = { handR: OUT, lean: -8, head: 2, legR: 10 };
	return motion(
		0.7,
		options,
		through([0, {}], [0.4, { handR: [174, 140], lean: -11, legR: 10 }], [0.6, out], [1, out]),
	);
};

/** Turns away, and back with `turnBack`. */
export const turnAround = (options: Options = {}): Motion =>
	motion(0.6, options, (share) => ({
		turn: Math.max(0.06, Math.abs(Math.cos(share * Math.PI))),
		back: share > 0.5,
	}));

export const turnBack = (options: Options = {}): Motion =>
	motion(0.6, options, (share) => ({
		turn: Math.max(0.06, Math.abs(Math.cos(share * Math.PI))),
		back: share < 0.5,
	}));

/** Far enough to leave the play area from its middle. */
const AWAY = 760;

const travel = (
	options: Options,
	seconds: number,
	stride: number,
	path: (share: number) => number,
	face: Options["face"],
) => {
	const gait = stride < 0.7 ? run() : walk();
	return motion(
		seconds,
		options,
		(share, time) => ({ ...gait.at(time % gait.length), x: AWAY * path(share) }),
		face ? { face } : {},
	);
};

/** Runs out of the scene: to the right, or to `side`. */
export const runOff = (options: Options = {}): Motion =>
	travel(options, 1.4, 0.5, (share) => share * share * (2 - share), "scared");
export const walkOff = (options: Options = {}): Motion =>
	travel(options, 2.4, 0.8, (share) => share, undefined);

/** Walks in from the right, or from `side`, to where it stands. */
export const comeIn = (options: Options = {}): Motion =>
	motion(2, options, (share, time, length) => {
		const gait = walk();
		const left = Math.min(1, (length - time) / 0.25);
		const step = gait.at(time % gait.length);
		return {
			x: AWAY * (1 - share),
			up: (step.up ?? 0) * left,
			legL: (step.legL ?? 0) * left,
			legR: (step.legR ?? 0) * left,
			lean: 3 * left,
		};
	});

/** Drops out of the picture. */
export const fall = (options: Options = {}): Motion =>
	motion(
		1.2,
		options,
		(share) => ({
			up: 40 * Math.sin(Math.min(1, share * 4) * Math.PI) - 1500 * Math.max(0, share - 0.2) ** 2,
			tilt: -50 * share,
			handL: UP,
			handR: UP,
		}),
		{ face: "shocked" },
		["whoosh", 0.1],
	);

/** Drops in from above and lands. */
export const land = (options: Options = {}): Motion =>
	motion(
		0.9,
		options,
		(share) =>
			share < 0.5
				? { up: 900 * (1 - (share * 2) ** 2), handL: UP, handR: UP }
				: through([0.5, { squash: 0.16 }], [0.75, { squash: -0.05 }], [1, {}])(share),
		{},
		["thud", 0.45],
	);

export const jump = (options: Options = {}): Motion =>
	motion(
		0.9,
		options,
		through(
			[0, {}],
			[0.2, { crouch: 24, handL: [100, 30], handR: [100, 30] }],
			[0.5, { up: 120, squash: -0.06, handL: UP, handR: UP, legL: -12, legR: 12 }],
			[0.8, { crouch: 16, squash: 0.06 }],
			[1, {}],
		),
	);

/** Hops on stiff legs, an arm stretched out to the right and the other hand on the hip. */
export const hop = (options: Options = {}): Motion =>
	motion(0.8, options, (share, _, length) => {
		const high = Math.abs(swing(share, length, 1.6));
		return { up: 46 * high, squash: 0.05 - 0.08 * high, handR: shifted(FORWARD, 30, 40), handL: [72, 42] };
	});

/** Opens the arms and closes them around someone on the right. */
export const hug = (options: Options = {}): Motion => {
	const around = { handL: [-48, 96], handR: [112, 112], lean: -6, head: -6 } as const;
	return motion(
		1.1,
		options,
		through([0, {}], [0.4, { handL: OUT, handR: OUT }], [0.8, around], [1, around]),
		{ face: "content" },
	);
};

/** Strikes to the right with the hand or with what it holds. */
export const hit = (options: Options = {}): Motion =>
	motion(
		0.7,
		options,
		through(
			[0, {}],
			[0.35, { handR: UP, lean: 9, swing: 30 }],
			[0.55, { handR: shifted(FORWARD, 34, 6), lean: -12, swing: -70 }],
			[0.7, { handR: shifted(FORWARD, 30, 0), lean: -10, swing: -66 }],
			[1, {}],
		),
		{ face: "cross" },
		["hit", 0.45],
	);

/** Is struck from the right. */
export const beHit = (options: Options = {}): Motion =>
	motion(
		0.8,
		options,
		through(
			[0, {}],
			[0.15, { x: -26, lean: 15, head: 12, handR: [130, 130] }],
			[0.4, { x: -20, lean: 8, head: 6 }],
			[0.6, { x: -8, lean: -5 }],
			[1, {}],
		),
		{ face: "dazed" },
	);

/** A cloud, and it wears `look` (a thing or animal: `shows`). Idle motions after it need the same option. */
export const change = (options: Options = {}): Motion => {
	const { look, shows, ...rest } = options;
	return motion(
		1,
		rest,
		(share) => ({
			puff: Math.sin(share * Math.PI) ** 0.5 * (share < 1 ? 1 : 0),
			squash: 0.04 * Math.sin(share * 4 * Math.PI),
			...(share > 0.45 ? { look, shows } : {}),
		}),
		{},
		["bianshen", 0],
	);
};

export const appear = (options: Options = {}): Motion =>
	motion(0.5, options, through([0, { size: 0.01 }], [0.65, { size: 1.1 }], [1, {}]));

export const vanish = (options: Options = {}): Motion =>
	motion(
		0.5,
		options,
		through([0, {}], [0.3, { size: 1.08 }], [0.98, { size: 0.01 }], [1, { size: 0.01, seen: 0 }]),
	);

/** Rests without a move: a thing's idle, or one frame of a story. */
export const still = (options: Options = {}): Motion => motion(1, options, () => ({}));

export const shake = (options: Options = {}): Motion =>
	motion(0.6, options, (share, _, length) => ({
		tilt: 5 * swing(share, length, 0.2),
		up: 3 * Math.abs(swing(share, length, 0.2)),
	}));

/** Gives a little jolt and shows another picture: a door that opens, a lamp that lights up, a vase that breaks. */
export const open = (options: Options = {}): Motion => {
	const { shows, ...rest } = options;
	return motion(0.5, rest, (share) => ({
		squash: 0.09 * Math.sin(share * 2 * Math.PI) * (1 - share),
		...(share >= 0.3 ? { shows } : {}),
	}));
};
