import type { Mouth } from "./faces";
import { blinks, type Motion, type MotionOptions, motion, swing } from "./motion";
import { type Leisure, mirror, type Stance } from "./stance";
import { onOneLeg } from "./weight";

interface PosingOptions extends MotionOptions {
	/** Which hand has the thing: the stance tells where both are, and stays as it is. */
	readonly side?: MotionOptions["side"];
	/** Where somebody looks while nobody speaks, whatever face he makes. */
	readonly looks?: Leisure["glance"];
	/** Where he looks whoever speaks, since something happens there. */
	readonly watches?: Leisure["glance"];
	/** What his own face does with its mouth. */
	readonly mouth?: Mouth;
	/** He speaks all the time. */
	readonly talks?: boolean;
	/** His hands hold what lies beside him: they stay there when he marvels or is glad. */
	readonly carries?: boolean;
}

/** Stays in a stance that the level chooses, and breathes: `posing({ handR: [168, 132], lean: 6 }, { face: "scared" })`. */
export const posing = (
	stance: Stance,
	{ looks, watches, mouth, talks = false, carries, side, ...options }: PosingOptions = {},
): Motion => {
	const stands = carries ? stance : onOneLeg(stance, watches ?? looks);
	const poses = motion(3, options, (share, _, length) => {
		const breath = swing(share, length, talks ? 0.75 : 3);
		return {
			...stands,
			squash: (stance.squash ?? 0) - 0.008 * breath,
			headUp: (stance.headUp ?? 0) + 1.5 * breath,
			blink: blinks(share, options),
			free: { glance: watches ?? looks, fixed: !!watches, mouth },
			clings: carries,
			thingSide: side,
			...(talks ? { talking: swing(share, length, 0.3) > -0.1 } : {}),
		};
	});
	return { ...poses, every: talks ? undefined : 1 / 15, carries };
};

/** The same movement so far to the side: there is somebody else where one figure is meant to stand. */
export const aside = (x: number, doing: Motion): Motion => ({
	...doing,
	ways: doing.ways?.map((way) => aside(x, way)),
	at: (time) => {
		const moment = doing.at(time);
		return { ...moment, x: (moment.x ?? 0) + x };
	},
});

/** The same movement with the eyes on what happens there, whoever speaks. */
export const watching = (glance: Leisure["glance"], doing: Motion): Motion => ({
	...doing,
	at: (time) => {
		const moment = doing.at(time);
		return { ...moment, free: { ...moment.free, glance, fixed: true } };
	},
});

/** The same feeling bent away from the others instead of towards them, where it would hide a neighbour's face. */
export const turnedAway = (doing: Motion): Motion => ({ ...doing, stands: mirror(doing.stands ?? {}) });
