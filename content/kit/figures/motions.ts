import { box, picture } from "../shapes";
import { type Motion, motion, type MotionOptions as Options, swing, through } from "./motion";
import { LYING, type Place } from "./stance";

/** Places for a hand. */
const UP: Place = [134, 216];
const CHEEK: Place = [74, 190];
const MOUTH: Place = [22, 176];
const EYES: Place = [34, 214];
const WAIST: Place = [70, 40];
const BELLY: Place = [18, 66];
const FORWARD: Place = [128, 96];
const OUT: Place = [170, 130];

const shifted = ([x, y]: Place, dx: number, dy: number): Place => [x + dx, y + dy];

const telephone = picture(
	"mobile",
	34,
	84,
	() => box(0, 0, 34, 68, "#3a3340", 8) + box(4, 6, 26, 52, "#6cc4f5", 4),
);

// ---- Loops: they close seamlessly, whatever their length.

/** Stands and breathes, and blinks now and then. */
export const breathe = (options: Options = {}): Motion =>
	motion(3, options, (share, _, length) => {
		const breath = swing(share, length, 3);
		return {
			squash: -0.008 * breath,
			headUp: 1.5 * breath,
			// A chosen face keeps its own eyes.
			blink: !options.face && share > 0.9 && share < 0.95,
		};
	});

/** Speaks with one hand. */
export const talk = (options: Options = {}): Motion =>
	motion(1.6, options, (share, _, length) => {
		const beat = swing(share, length, 0.8);
		return {
			head: 2.5 * swing(share, length, 1.6),
			headUp: 2 * beat,
			squash: 0.006 * beat,
			handR: [130 + 5 * beat, 112 + 12 * beat],
			talking: swing(share, length, 0.32) > -0.1,
		};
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
			handL: [92 - 18 * step, 24 + 10 * Math.abs(step)],
			handR: [92 + 18 * step, 24 + 10 * Math.abs(step)],
		};
	});

export const run = (options: Options = {}): Motion =>
	motion(0.5, options, (share, _, length) => {
		const step = swing(share, length, 0.5);
		return {
			legL: 34 * step,
			legR: 34 * step,
			up: 16 * Math.abs(swing(share, length, 0.5, 0.25)),
			lean: -10,
			head: 5,
			handL: [86 - 26 * step, 70 - 24 * step],
			handR: [86 + 26 * step, 70 + 24 * step],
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

/** Both arms up and a hop. */
export const cheer = (options: Options = {}): Motion =>
	motion(
		1.2,
		options,
		(share, _, length) => {
			const hop = Math.abs(swing(share, length, 1.2));
			const wave = swing(share, length, 0.6);
			return {
				// Not up into the bubble over his head.
				up: 30 * hop,
				squash: 0.06 * (1 - hop) ** 4 - 0.03 * hop,
				legL: -10 * hop,
				legR: 10 * hop,
				handL: shifted(UP, 8 * wave, 0),
				handR: shifted(UP, -8 * wave, 0),
			};
		},
		{ face: "happy" },
	);

export const laugh = (options: Options = {}): Motion =>
	motion(
		1.2,
		options,
		(share, _, length) => {
			const shake = swing(share, length, 0.3);
			return {
				headUp: 3 * shake,
				head: 4 * swing(share, length, 1.2),
				squash: 0.015 * shake,
				handL: BELLY,
				handR: [76, 44],
			};
		},
		{ face: "laughing" },
	);

/** Weeps, with the hands at the eyes. */
export const cry = (options: Options = {}): Motion =>
	motion(1.2, options, (share, _, length) => {
		const sob = swing(share, length, 0.4);
		const rub = swing(share, length, 0.6);
		return {
			face: rub > 0 ? "crying" : "sobbing",
			headUp: 2.5 * sob - 3,
			head: 3 * swing(share, length, 1.2),
			squash: 0.01 * sob,
			handL: shifted([70, 188], 4 * rub, 4 * rub),
			handR: shifted([70, 188], -4 * rub, 4 * rub),
		};
	});

/** Stamps and shakes the fists. */
export const rage = (options: Options = {}): Motion =>
	motion(
		1,
		options,
		(share, _, length) => {
			const beat = swing(share, length, 0.25);
			const stamp = Math.max(0, swing(share, length, 0.5));
			return {
				lean: 1.5 * beat,
				up: 5 * stamp,
				squash: 0.03 * (1 - stamp) * 0.5,
				handL: [94, 66 + 14 * beat],
				handR: [94, 66 - 14 * beat],
			};
		},
		{ face: "angry" },
	);

/** Hands on the waist, offended. */
export const sulk = (options: Options = {}): Motion =>
	motion(
		2.4,
		options,
		(share, _, length) => {
			const breath = swing(share, length, 1.2);
			return { handL: WAIST, handR: WAIST, headUp: 2 * breath, squash: -0.01 * breath, head: 4 };
		},
		{ face: "cross" },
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

/** Sleeps as it stands, sits or lies. */
export const sleep = (options: Options = {}): Motion =>
	motion(
		3.2,
		options,
		(share, _, length) => {
			const breath = swing(share, length, 3.2);
			return { head: 7, headUp: -3 + 2 * breath, squash: -0.014 * breath };
		},
		{ face: "asleep" },
	);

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
		lean: -1,
		// A chosen face keeps its own mouth.
		talking: !options.face && swing(share, length, 0.6, 0.25) > 0.2,
	}));

/** Waves with a beaming face. */
export const greet = (options: Options = {}): Motion => wave({ face: "happy", ...options });

export const dance = (options: Options = {}): Motion =>
	motion(
		1.6,
		options,
		(share, _, length) => {
			const beat = swing(share, length, 1.6);
			const hop = Math.abs(swing(share, length, 1.6));
			return {
				x: 14 * beat,
				up: 12 * hop,
				lean: -7 * beat,
				head: 8 * beat,
				legL: -9 * beat,
				legR: -9 * beat,
				handL: [152, 126 - 76 * beat],
				handR: [152, 126 + 76 * beat],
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

/** Trembles with cold or fear. */
export const shiver = (options: Options = {}): Motion =>
	motion(
		0.8,
		options,
		(share, _, length) => ({
			x: 3 * swing(share, length, 0.1),
			head: 1.5 * swing(share, length, 0.2),
			handL: BELLY,
			handR: [26, 88],
		}),
		{ face: "scared" },
	);

/** Hot, tired or ashamed: wipes the brow. */
export const sweat = (options: Options = {}): Motion =>
	motion(
		1.6,
		options,
		(share, _, length) => ({
			handR: shifted(EYES, 24 + 14 * swing(share, length, 0.8), 12),
			headUp: 2 * swing(share, length, 0.8) - 2,
		}),
		{ face: "tired" },
	);

export const think = (options: Options = {}): Motion =>
	motion(
		2.4,
		options,
		(share, _, length) => ({
			handR: shifted([36, 144], 0, 3 * swing(share, length, 1.2)),
			handL: BELLY,
			head: 5 + 2 * swing(share, length, 2.4),
		}),
		{ face: "pondering" },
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
		{ face: "shocked" },
	);

/** Floats to and fro without weight, and turns slowly. */
export const drift = (options: Options = {}): Motion =>
	motion(8, { face: "asleep", ...options }, (share, _, length) => ({
		x: 200 * swing(share, length, 8),
		up: 60 + 40 * swing(share, length, 4),
		tilt: 24 * swing(share, length, 8, 0.25),
		handL: shifted(OUT, -10, 20),
		handR: shifted(OUT, -10, 20),
		legL: -16,
		legR: 12,
	}));

const strain = (options: Options, lean: number) =>
	motion(
		1.2,
		options,
		(share, _, length) => {
			const effort = swing(share, length, 0.6);
			return {
				lean: lean + 2.5 * effort,
				legL: lean * 1.2,
				legR: lean * 1.2,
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
			back: true,
			up: 5 * Math.abs(reach),
			handL: [78, 180 + 44 * reach],
			handR: [78, 180 - 44 * reach],
			legL: -6 - 6 * reach,
			legR: 6 - 6 * reach,
			lean: 2 * reach,
		};
	});

/** In love: hearts in the eyes, hands on the chest. */
export const adore = (options: Options = {}): Motion =>
	motion(
		1.6,
		options,
		(share, _, length) => ({
			handL: [14, 104],
			handR: [14, 104],
			lean: 4 * swing(share, length, 1.6),
			head: -5 * swing(share, length, 1.6),
			up: 3 * Math.abs(swing(share, length, 1.6)),
		}),
		{ face: "loving" },
	);

/** Unwell: holds the belly and sways. */
export const ail = (options: Options = {}): Motion =>
	motion(
		2,
		options,
		(share, _, length) => ({
			handL: BELLY,
			handR: [22, 52],
			lean: -4 + 3 * swing(share, length, 2),
			headUp: -4,
		}),
		{ face: "sick" },
	);

/** Works with the thing in the hand: sweeps, saws, rubs, stirs, cuts. */
export const work = (options: Options = {}): Motion =>
	motion(1, options, (share, _, length) => {
		const rub = swing(share, length, 0.5);
		return { handR: [136 + 18 * rub, 92], handL: [8, 70], lean: -4 - 3 * rub, swing: 10 * rub };
	});

// ---- Once: the last stance stays.

/** Starts back with the hands at the cheeks. */
export const shock = (options: Options = {}): Motion => {
	const hands = { handL: CHEEK, handR: CHEEK };
	return motion(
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
};

/** Sways and falls on its back: where there is room, or to `side`. */
export const faint = (options: Options = {}): Motion => {
	const lying = { tilt: 90, up: 4, x: 110 };
	const falls = motion(
		1.5,
		options,
		through(
			[0, {}],
			[0.2, { lean: -7, head: -8 }],
			[0.42, { lean: 8, head: 10, handR: [120, 90] }],
			[0.75, { ...lying, handR: [110, 120] }],
			[0.85, { ...lying, up: 14 }],
			[1, lying],
		),
		{ face: "dazed" },
		["thud", 0.68],
	);
	return { ...falls, seeksRoom: !options.side };
};

/** Lies down to rest. */
export const lie = (options: Options = {}): Motion =>
	motion(1.2, options, through([0, {}], [0.35, { crouch: 40 }], [1, LYING]), {
		face: "calm",
	});

export const sit = (options: Options = {}): Motion => {
	const down = { handL: [46, 12], handR: [46, 12], crouch: 42 } as const;
	return motion(0.6, options, through([0, {}], [0.7, { ...down, squash: 0.04 }], [1, down]));
};

export const kneel = (options: Options = {}): Motion => {
	const down = { handL: [22, 92], handR: [22, 92], crouch: 50 } as const;
	return motion(0.8, options, through([0, {}], [0.7, { ...down, squash: 0.04 }], [1, down]));
};

/** Comes back to its feet from lying, sitting or kneeling. */
export const rise = (options: Options = {}): Motion =>
	motion(0.9, options, through([0, LYING], [0.6, { crouch: 30 }], [0.85, { squash: -0.03 }], [1, {}]));

/** Holds out the thing in the hand. */
export const give = (options: Options = {}): Motion => {
	const out = { handR: shifted(FORWARD, 22, 14), lean: -4 };
	return motion(0.9, options, through([0, {}], [0.25, { handR: [60, 70] }], [0.65, out], [1, out]), {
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
	const out = { handR: OUT, lean: -2, head: -4 };
	return motion(0.7, options, through([0, {}], [0.4, { handR: [174, 140], lean: -4 }], [0.6, out], [1, out]));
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

/** Hops on stiff legs, both arms stretched out to the right. */
export const hop = (options: Options = {}): Motion =>
	motion(0.8, options, (share, _, length) => {
		const high = Math.abs(swing(share, length, 1.6));
		return { up: 46 * high, squash: 0.05 - 0.08 * high, handR: shifted(FORWARD, 30, 40), handL: [-96, 104] };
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

// ---- For things.

/** Rests without a move: a thing's idle, or one frame of a story. */
export const still = (options: Options = {}): Motion => motion(1, options, () => ({}));

export const shake = (options: Options = {}): Motion =>
	motion(0.6, options, (share, _, length) => ({
		tilt: 5 * swing(share, length, 0.2),
		up: 3 * Math.abs(swing(share, length, 0.2)),
	}));

/** Tips over to the right and stays there. */
export const topple = (options: Options = {}): Motion =>
	motion(
		0.8,
		options,
		through([0, {}], [0.2, { tilt: 6 }], [0.7, { tilt: -88 }], [0.82, { tilt: -80 }], [1, { tilt: -88 }]),
		{},
		["thud", 0.6],
	);

/** Gives a little jolt and shows another picture: a door that opens, a lamp that lights up, a vase that breaks. */
export const open = (options: Options = {}): Motion => {
	const { shows, ...rest } = options;
	return motion(0.5, rest, (share) => ({
		squash: 0.09 * Math.sin(share * 2 * Math.PI) * (1 - share),
		...(share >= 0.3 ? { shows } : {}),
	}));
};
