import type { Picture } from "../../../engine/assets/picture";
import type { EffectKind } from "../sounds/effects";
import type { Face } from "./faces";
import type { Spots } from "./handsOn";
import type { Look } from "./look";
import { type Act, blend, type Moment, mirror, type Place, type Stance } from "./stance";

/** A movement that any figure can make. */
export interface Motion {
	/** Seconds, exactly. */
	readonly length: number;
	readonly events?: readonly { readonly time: number; readonly name: string }[];
	/** Heard once when somebody begins it, quietly. */
	readonly sound?: { readonly time: number; readonly name: EffectKind };
	readonly at: (time: number) => Moment;
	/** At its end the figure stays as it is, though it is told to go on: the rule, if it ends elsewhere than it begins. */
	readonly stays?: boolean;
	/** What it shows in the hands stays there when something else begins. */
	readonly keeps?: boolean;
	/** The same with empty hands: for what has none, and for whoever wears the thing from then on, in the skin of that name. */
	readonly bare?: { readonly motion: Motion; readonly skin?: string };
	/** It moves so slowly that a new pose every so many seconds is enough. */
	readonly every?: number;
	/** It only passes the time: each figure does it in its own way. */
	readonly idles?: boolean;
	/** How somebody stands meanwhile who is on the left and turned to the others on the right; otherwise he stands as he likes. */
	readonly stands?: Stance;
	/** Other ways to do the same: neighbours have different ones. */
	readonly ways?: readonly Motion[];
	/** It falls to where there is room for it, if it can: see `room.ts`. */
	readonly seeksRoom?: boolean;
	/** What it shows in the hands is eaten up, or drunk. */
	readonly usesUp?: boolean;
	/** Its hands hold what lies beside the figure, and stay there whatever happens. */
	readonly carries?: boolean;
	/** Its hands stay at these places of the scene: see `handsOn`. */
	readonly touches?: Spots;
}

/** What a level may change about a motion. */
export interface MotionOptions {
	/** Seconds; wins over `speed`. */
	readonly length?: number;
	/** 2 is twice as fast. */
	readonly speed?: number;
	/** Where it goes, or which hand does it. */
	readonly side?: "left" | "right";
	readonly face?: Face;
	/** With the back to us. */
	readonly back?: boolean | "peeps";
	/** In the hand that does it; null empties the hand. */
	readonly thing?: Picture | null;
	/** Clothes worn during this motion. */
	readonly look?: Look;
	/** For things and animals: the picture that they turn into. */
	readonly shows?: Picture;
	/** Notices for the script: name and seconds from the start. */
	readonly events?: Readonly<Record<string, number>>;
	/** Heard instead of the sound that the motion has by itself; null is silence. */
	readonly sound?: EffectKind | null;
}

/** Whether somebody sleeps who does that. */
export const isAsleep = (idle: Motion): boolean => idle.at(0).face === "asleep";

/** From which share of a calm motion to which one the eyes are closed. */
export const BLINK = { from: 0.9, to: 0.95 } as const;

/** Whether somebody who passes the time blinks at this share of it: a chosen face keeps its own eyes. */
export const blinks = (share: number, { face }: MotionOptions): boolean =>
	!face && share > BLINK.from && share < BLINK.to;

type Draw = (share: number, seconds: number, length: number) => Moment;

/**
 * Makes a motion from a drawing that is asked for a share of its length, 0 to 1. `heard` is the sound that it has by
 * itself, and at which share.
 */
export function motion(
	seconds: number,
	options: MotionOptions,
	draw: Draw,
	act: Act = {},
	heard: readonly [sound: EffectKind | undefined, share: number] = [undefined, 0],
): Motion {
	const length = options.length ?? seconds / (options.speed ?? 1);
	const { face, back, thing, look, shows, side, events } = options;
	const sound = options.sound === undefined ? heard[0] : options.sound;
	const chosen: { -readonly [Key in keyof Act]: Act[Key] } = {};
	if (face !== undefined) chosen.face = face;
	if (back !== undefined) chosen.back = back;
	if (thing !== undefined) chosen.thing = thing;
	if (look !== undefined) chosen.look = look;
	if (shows !== undefined) chosen.shows = shows;
	return {
		length,
		events:
			events &&
			Object.entries(events)
				.map(([name, time]) => ({ name, time: Math.min(time, length) }))
				.sort((a, b) => a.time - b.time),
		sound: sound ? { name: sound, time: heard[1] * length } : undefined,
		at: (time) => {
			const share = length > 0 ? Math.min(1, Math.max(0, time / length)) : 1;
			const moment = { ...act, ...draw(share, share * length, length), ...chosen };
			return side === "left" ? mirror(moment) : moment;
		},
	};
}

/** The same movement with something in the hand. */
export const holding = (thing: Picture, motion: Motion): Motion => ({
	...motion,
	at: (time) => ({ thing, ...motion.at(time) }),
});

/** Whatever somebody does, this stays as it is: `keeping(sleep(), { seat: "sits" })`. */
export const keeping = (doing: Motion, kept: Moment): Motion => ({
	...doing,
	ways: doing.ways?.map((way) => keeping(way, kept)),
	at: (time) => ({ ...doing.at(time), ...kept }),
});

/** Whatever somebody does, the hand on our left holds on to what is there, `place` from his hip: a string, a chain. */
export const holdingOn = (doing: Motion, place: Place): Motion => ({
	...keeping(doing, { handL: place }),
	idles: false,
});

const soft = (share: number) => share * share * (3 - 2 * share);

/** A movement through stances, each at its share of the length. It eases in and out of each. */
export function through(
	...keys: readonly (readonly [share: number, stance: Stance])[]
): (share: number) => Stance {
	return (share) => {
		const next = keys.findIndex(([at]) => at >= share);
		if (next < 0) return keys[keys.length - 1][1];
		if (next === 0) return keys[0][1];
		const [from, start] = keys[next - 1];
		const [to, end] = keys[next];
		return blend(start, end, soft((share - from) / (to - from)));
	};
}

/** A swing from -1 to 1 that fits a whole number of times into the motion, so that it closes as a loop. */
export function swing(share: number, length: number, period: number, from = 0): number {
	const rounds = Math.max(1, Math.round(length / period));
	return Math.sin((share * rounds + from) * 2 * Math.PI);
}

/** The same movement by a figure that has grown stout (0.2) or lean (-0.1). */
export function wider(by: number, motion: Motion): Motion {
	return {
		...motion,
		at: (time) => {
			const moment = motion.at(time);
			return { ...moment, squash: (moment.squash ?? 0) + by };
		},
	};
}
