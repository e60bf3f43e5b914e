import { byHandle } from "../../byHandle";
import { box, drawing, line, picture } from "../../shapes";
import {
	blinks,
	keeping,
	type Motion,
	motion,
	type MotionOptions as Options,
	swing,
	through,
} from "../motion";
import { FORWARD, MOUTH, OUT, shifted, UP } from "./hands";

// What is done again and again: each closes seamlessly, whatever its length.

const telephone = drawing(
	"mobile",
	34,
	84,
	() => box(0, 0, 34, 68, "#3a3340", 8) + box(4, 6, 26, 52, "#6cc4f5", 4),
);

/** Stands and breathes, and blinks now and then. */
export const breathe = (options: Options = {}): Motion => ({
	...motion(3, options, (share, _, length) => {
		const breath = swing(share, length, 3);
		return {
			squash: -0.008 * breath,
			headUp: 1.5 * breath,
			blink: blinks(share, options),
		};
	}),
	every: 1 / 15,
	idles: true,
});

/** Stands there with full hands: for whoever holds what lies beside him, as `carrying` puts it. */
export const carry = (options: Options = {}): Motion => {
	const calm = breathe(options);
	return { ...keeping(calm, { handL: [103, 20], handR: [103, 20] }), carries: true };
};

/** What one sees of a knock; a fist is round its end. */
const blows = byHandle(
	picture({ name: "knocks", flies: true }, 70, 90, () =>
		line("M52 16L40 4M42 38L24 32M40 60L22 66M50 80L40 90", "#ffffff", 7),
	),
	0.8,
	0,
);

/** Knocks at a door, from one leg to the other. */
export const knock = (options: Options = {}): Motion =>
	motion(1.2, { thing: blows, ...options }, (share, _, length) => {
		const beat = Math.abs(swing(share, length, 0.6));
		return {
			handR: [82 + 12 * beat, 178],
			handL: [30, 40],
			lean: -2 * beat,
			crouch: 8,
			legR: -8 * swing(share, length, 1.2),
		};
	});

/** Speaks with one hand. */
export const talk = (options: Options = {}): Motion => ({
	...motion(1.6, options, (share, _, length) => {
		const beat = swing(share, length, 0.8);
		return {
			head: 2.5 * swing(share, length, 1.6),
			headUp: 2 * beat,
			squash: 0.006 * beat,
			handR: [126 + 5 * beat, 90 + 12 * beat],
			talking: swing(share, length, 0.32) > -0.1,
		};
	}),
	idles: !options.side,
});

/** Steps on the spot; the scene moves the figure. */
export const walk = (options: Options = {}): Motion =>
	motion(0.8, options, (share, _, length) => {
		const step = swing(share, length, 0.8);
		return {
			legL: 20 * step,
			legR: 20 * step,
			up: 7 * Math.abs(swing(share, length, 0.8, 0.25)),
			lean: -3 + 1.5 * step,
			handL: [92 - 12 * step, 18 + 8 * Math.abs(step)],
			handR: [92 + 12 * step, 18 + 8 * Math.abs(step)],
		};
	});

export const run = (options: Options = {}): Motion =>
	motion(0.5, options, (share, _, length) => {
		// It begins in mid-stride.
		const step = swing(share, length, 0.5, 0.2);
		return {
			legL: 40 * step,
			legR: 40 * step,
			up: 16 * Math.abs(swing(share, length, 0.5, 0.45)),
			lean: -14,
			head: 8,
			// One fist before the chest, the other one behind.
			handL: [101 - 9 * step, 74 - 54 * step],
			handR: [101 + 9 * step, 74 + 54 * step],
		};
	});

/** Creeps along on bent knees. */
export const sneak = (options: Options = {}): Motion =>
	motion(
		1.4,
		options,
		(share, _, length) => {
			const step = swing(share, length, 1.4);
			return {
				legL: 14 * step,
				legR: 14 * step,
				crouch: 18 + 6 * swing(share, length, 0.7),
				lean: -9,
				handL: shifted([104, 138], 5 * step, 8 * step),
				handR: shifted([104, 138], 5 * step, -8 * step),
			};
		},
		{ face: "sly" },
	);

/** Sleeps as it stands, sits or lies. */
export const sleep = (options: Options = {}): Motion => ({
	...motion(
		3.2,
		options,
		(share, _, length) => {
			const breath = swing(share, length, 3.2);
			return { head: 7, headUp: -3 + 2 * breath, squash: -0.014 * breath };
		},
		{ face: "asleep", free: {} },
	),
	idles: !options.side,
});

/** Brings the thing in the hand to the mouth and chews. */
export const eat = (options: Options = {}): Motion => ({
	...motion(
		1.6,
		options,
		(share, _, length) => {
			const bite = swing(share, length, 0.8, -0.25);
			return {
				handR: shifted(MOUTH, 17 - 13 * bite, -26 + 20 * bite),
				headUp: 1.5 * swing(share, length, 0.4),
				talking: bite > 0.2,
			};
		},
		{ face: "content" },
		["eat", 0.1],
	),
	usesUp: true,
});

export const drink = (options: Options = {}): Motion => ({
	...motion(
		1.8,
		options,
		through(
			[0, { handR: [54, 130] }],
			[0.3, { handR: MOUTH, head: -6, swing: 35 }],
			[0.75, { handR: MOUTH, head: -9, swing: 55 }],
			[1, { handR: [54, 130] }],
		),
		{ face: "calm" },
		["drink", 0.1],
	),
	usesUp: true,
});

/** Waves and calls, with whatever face the figure has: for help, for somebody, goodbye. */
export const wave = (options: Options = {}): Motion =>
	motion(1.2, options, (share, _, length) => ({
		handR: shifted(UP, 16 * swing(share, length, 0.6), 0),
		head: -3,
		// A chosen face keeps its own mouth.
		talking: !options.face && swing(share, length, 0.6, 0.25) > 0.2,
	}));

/** Waves with a beaming face. */
export const greet = (options: Options = {}): Motion => wave({ face: "happy", ...options });

/** Dances with both arms flung out, or `close` to somebody, with the elbows in. */
export const dance = ({ close, ...options }: Options & { readonly close?: boolean } = {}): Motion =>
	motion(
		1.6,
		options,
		(share, _, length) => {
			const beat = swing(share, length, 1.6);
			const [out, high, far] = close ? [100, 160, 60] : [152, 126, 76];
			const hop = Math.abs(swing(share, length, 1.6));
			return {
				x: 14 * beat,
				up: 12 * hop,
				lean: -7 * beat,
				head: 8 * beat,
				legL: -9 * beat,
				legR: -9 * beat,
				handL: [out, high - far * beat],
				handR: [out, high + far * beat],
			};
		},
		{ face: "happy" },
	);

/** Face down in the water, arm over arm; the scene's water covers the rest. */
export const swim = (options: Options = {}): Motion =>
	motion(
		1.4,
		options,
		(share, _, length) => {
			const stroke = swing(share, length, 1.4);
			const lift = swing(share, length, 1.4, 0.25);
			return {
				up: 8 * swing(share, length, 0.7),
				lean: -5 * stroke,
				handL: [112 + 14 * lift, 130 + 80 * stroke],
				handR: [112 - 14 * lift, 130 - 80 * stroke],
				legL: 10 * stroke,
				legR: 10 * stroke,
			};
		},
		{},
		["splash", 0],
	);

/** Hovers with spread arms. */
export const fly = (options: Options = {}): Motion =>
	motion(1.6, options, (share, _, length) => {
		const beat = swing(share, length, 0.8);
		return {
			up: 90 + 14 * swing(share, length, 1.6),
			lean: -6,
			legL: -8,
			legR: -14,
			handL: shifted(OUT, -8, 34 * beat),
			handR: shifted(OUT, -8, 34 * beat),
		};
	});

/** Hangs by both hands from something above the head; the scene shows what it is. */
export const dangle = (options: Options = {}): Motion =>
	motion(
		1.6,
		options,
		(share, _, length) => {
			const sway = swing(share, length, 1.6);
			return { up: 30, legL: -8 + 7 * sway, legR: 8 + 7 * sway, handL: [112, 222], handR: [112, 222] };
		},
		{ face: "shocked", clings: true },
	);

/** Hangs by one hand from a rope at his side, the right one as we see it; the scene shows the rope. */
export const cling = (options: Options = {}): Motion =>
	motion(
		1.6,
		options,
		(share, _, length) => {
			const sway = swing(share, length, 1.6);
			return { legL: -8 + 7 * sway, legR: 8 + 7 * sway, handR: UP, lean: 2 * sway };
		},
		{ face: "scared", clings: true },
	);

const strain = (options: Options, lean: number) =>
	motion(
		1.2,
		options,
		(share, _, length) => {
			const effort = swing(share, length, 0.6);
			return {
				lean: lean + 2.5 * effort,
				// The feet are braced against it.
				legL: lean * 1.2 - 8,
				legR: lean * 1.2 + 8,
				crouch: 9,
				handR: shifted(FORWARD, 18 + 4 * effort, 16),
				handL: [-20, 100],
				x: 3 * effort,
			};
		},
		{ face: "straining" },
	);

/** Pushes something on the right. */
export const push = (options: Options = {}): Motion => strain(options, -13);
/** Pulls at something on the right. */
export const pull = (options: Options = {}): Motion => strain(options, 13);

/** On the telephone. */
export const phone = (options: Options = {}): Motion =>
	motion(
		1.6,
		options,
		(share, _, length) => ({
			handR: [96, 192],
			head: -4 + 2 * swing(share, length, 1.6),
			talking: swing(share, length, 0.32) > 0,
		}),
		{ thing: telephone },
	);

export const climb = (options: Options = {}): Motion =>
	motion(1, options, (share, _, length) => {
		const reach = swing(share, length, 1);
		return {
			head: 6,
			clings: true,
			up: 5 * Math.abs(reach),
			handL: [78, 180 + 44 * reach],
			handR: [78, 180 - 44 * reach],
			// Both feet on the rungs.
			legL: 8 - 6 * reach,
			legR: -8 - 6 * reach,
			lean: 2 * reach,
		};
	});

/** Works with the thing in the hand: sweeps, saws, rubs, stirs, cuts. */
export const work = (options: Options = {}): Motion =>
	motion(1, options, (share, _, length) => {
		const rub = swing(share, length, 0.5);
		return { handR: [136 + 18 * rub, 92], handL: [8, 70], lean: -4 - 3 * rub, swing: 10 * rub };
	});
