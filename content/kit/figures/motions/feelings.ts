import { type Motion, motion, type MotionOptions as Options, swing } from "../motion";
import { type Act, FOLDED_ARMS, type Stance } from "../stance";
import { BELLY, CHEEK, shifted, UP } from "./hands";

// How somebody feels, again and again: each closes seamlessly, whatever its length.

/** Neighbours who feel the same stand each in his own way, and not in step; their hands do nothing else. */
const feeling = (
	seconds: number,
	options: Options,
	draw: Parameters<typeof motion>[2],
	act?: Act,
	stands?: Stance,
): Motion => ({
	...motion(seconds, options, draw, { free: {}, ...act }),
	stands,
	idles: !options.side && !options.thing,
});

/** Where the hands of somebody who is glad go with each beat, -1 to 1. */
type Hands = (beat: number) => Pick<Stance, "handL" | "handR">;

/** One arm up, then the other. */
const PUMPS: Hands = (beat) => ({
	handL: shifted(UP, -12, 38 * beat - 36),
	handR: shifted(UP, -12, -38 * beat - 36),
});
const CLAPS: Hands = (beat) => ({ handL: [22 - 16 * beat, 112], handR: [22 - 16 * beat, 118] });
const PUNCHES_THE_AIR: Hands = (beat) => ({ handL: [14, 72], handR: shifted(UP, -16, 14 * beat - 8) });

const hopping = (options: Options, hands: Hands): Motion =>
	feeling(
		1.2,
		options,
		(share, _, length) => {
			const hop = Math.abs(swing(share, length, 1.2));
			const wave = swing(share, length, 0.6, 0.25);
			return {
				// Not up into the bubble over his head.
				up: 30 * hop,
				squash: 0.06 * (1 - hop) ** 4 - 0.03 * hop,
				legL: -10 * hop,
				legR: 10 * hop,
				...hands(wave),
			};
		},
		{ face: "happy" },
	);

/** A hop for joy: the arms go up in turn, and neighbours clap, or punch the air. */
export const cheer = (options: Options = {}): Motion => ({
	...hopping(options, PUMPS),
	ways: options.thing ? undefined : [CLAPS, PUNCHES_THE_AIR].map((hands) => hopping(options, hands)),
});

/** Holds the belly and slaps the thigh. */
export const laugh = (options: Options = {}): Motion =>
	feeling(
		1.2,
		options,
		(share, _, length) => {
			const shake = swing(share, length, 0.3);
			return {
				headUp: 3 * shake,
				head: 4 * swing(share, length, 1.2),
				squash: 0.015 * shake,
				handL: BELLY,
				handR: [64, 20 + 6 * shake],
			};
		},
		{ face: "laughing" },
		{ lean: 11, head: 4, sway: 8, crouch: 8, legL: -6, legR: 4 },
	);

/** Weeps, and wipes a cheek. */
export const cry = (options: Options = {}): Motion =>
	feeling(
		1.2,
		options,
		(share, _, length) => {
			const sob = swing(share, length, 0.4);
			const rub = swing(share, length, 0.6);
			return {
				face: rub > 0 ? "crying" : "sobbing",
				headUp: 2.5 * sob - 3,
				head: 3 * swing(share, length, 1.2),
				squash: 0.01 * sob,
				handR: shifted(CHEEK, 0, 14 * rub - 8),
			};
		},
		undefined,
		{ lean: -10, head: -2, sway: -6, crouch: 10, legL: 4, legR: -2 },
	);

/** Stamps and shakes the fists. */
export const rage = (options: Options = {}): Motion =>
	feeling(
		1,
		options,
		(share, _, length) => {
			const beat = swing(share, length, 0.25);
			const stamp = Math.max(0, swing(share, length, 0.5));
			return {
				lean: 1.5 * beat,
				up: 5 * stamp,
				squash: 0.03 * (1 - stamp) * 0.5,
				handL: [112, 134 + 14 * beat],
				handR: [112, 134 - 14 * beat],
			};
		},
		{ face: "angry" },
		{ lean: -11, head: 5, sway: -8, crouch: 6, legL: -10, legR: 8 },
	);

/** Offended, with folded arms and the chin up. */
export const sulk = (options: Options = {}): Motion =>
	feeling(
		2.4,
		options,
		(share, _, length) => {
			const breath = swing(share, length, 1.2);
			return {
				...FOLDED_ARMS,
				headUp: 1.5 * breath,
				squash: -0.01 * breath,
				head: 4,
			};
		},
		{ face: "cross" },
		{ lean: 9, head: -6, sway: 12, legL: -10 },
	);

/** Says no with the head. */
export const shakeHead = (options: Options = {}): Motion =>
	motion(
		1.2,
		options,
		(share, _, length) => ({ head: 9 * swing(share, length, 0.6), lean: -1.5 * swing(share, length, 0.6) }),
		{
			face: "cross",
		},
	);

/** Says yes. */
export const nod = (options: Options = {}): Motion =>
	motion(1, options, (share, _, length) => ({ headUp: -5 + 5 * swing(share, length, 0.5, 0.25) }), {
		face: "content",
	});

/** Trembles with cold or fear, the arms folded. */
export const shiver = (options: Options = {}): Motion =>
	feeling(
		0.8,
		options,
		(share, _, length) => ({
			x: 3 * swing(share, length, 0.1),
			head: 1.5 * swing(share, length, 0.2),
			...FOLDED_ARMS,
		}),
		{ face: "scared" },
		{ lean: 7, head: -5, crouch: 14, legL: 9, legR: -9 },
	);

/** Hot, tired or ashamed: the head hangs, and a hand loosens the collar. */
export const sweat = (options: Options = {}): Motion =>
	feeling(
		1.6,
		options,
		(share, _, length) => ({
			handR: [28 + 8 * swing(share, length, 0.8), 124],
			headUp: 2 * swing(share, length, 0.8) - 5,
		}),
		{ face: "tired" },
		{ lean: -8, head: 4, sway: -8, crouch: 8, legR: 9 },
	);

/** In trouble, and shows it in a way of its own: `worries.ts` has them. */
export const fret = (options: Options = {}): Motion => ({
	...motion(
		1.6,
		options,
		(share, _, length) => ({
			handL: [4, 84],
			handR: [12, 90],
			headUp: 2 * swing(share, length, 0.8) - 2,
			head: 2 * swing(share, length, 1.6),
		}),
		{ frets: true, face: "worried" },
	),
	idles: true,
});

/** A hand at the chin: the one with the thing that is thought about, or else the left one, since the right one may still hold a gift. */
export const think = (options: Options = {}): Motion =>
	feeling(
		2.4,
		options,
		(share, _, length) => {
			const chin = shifted([24, 148], 0, 3 * swing(share, length, 1.2));
			const head = 5 + 2 * swing(share, length, 2.4);
			return options.thing || options.side
				? { handR: chin, handL: BELLY, head }
				: { handL: chin, head: -head };
		},
		{ face: "pondering" },
		{ lean: 8, head: -4, sway: 12, legL: -9 },
	);

/** In love: hearts in the eyes, hands joined under the chin. */
export const adore = (options: Options = {}): Motion =>
	feeling(
		1.6,
		options,
		(share, _, length) => ({
			handL: [10, 132],
			handR: [10, 138],
			lean: 4 * swing(share, length, 1.6),
			head: -5 * swing(share, length, 1.6),
			up: 3 * Math.abs(swing(share, length, 1.6)),
		}),
		{ face: "loving" },
		{ lean: -8, head: 8, sway: -10, legR: 12 },
	);

/** Unwell: holds the belly and sways. */
export const ail = (options: Options = {}): Motion =>
	feeling(
		2,
		options,
		(share, _, length) => ({
			handL: BELLY,
			handR: [22, 52],
			lean: -4 + 3 * swing(share, length, 2),
			headUp: -4,
		}),
		{ face: "sick" },
		{ lean: -8, sway: -6, crouch: 12, legL: 6, legR: -6 },
	);
