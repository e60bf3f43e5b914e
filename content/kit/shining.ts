import type { Picture } from "../../engine/assets/picture";
import type { Shine } from "../../game/scripts/toolkit/SceneLight";
import { centred } from "./gradients";
import { disc, drawing } from "./shapes";

/** A soft round spot of light, to be tinted. */
export const glowPicture = drawing("glow", 256, 256, () =>
	centred(
		128,
		128,
		128,
		[
			[0, "#ffffff", 1],
			[0.25, "#ffffff", 0.68],
			[0.5, "#ffffff", 0.32],
			[0.75, "#ffffff", 0.09],
			[1, "#ffffff", 0],
		],
		(fill) => disc(128, 128, 128, fill),
	),
);

/** The light of a screen. */
export const SCREEN: Shine = { color: 0xa8dcff, reach: 330, strength: 0.55 };

const WARM = 0xffb050;

/** What gives light, by the names of pictures. */
const SHINING: readonly (readonly [names: RegExp, Shine])[] = [
	[/^(hearth|fire|brazier)$/, { color: 0xffb84a, reach: 430, from: 0.4, strength: 0.9 }],
	[
		/^(.*candle|diya-lamp|jack-o-lantern|sparkler|lantern|red-paper-lantern)$/,
		{ color: WARM, reach: 260, from: 0.7 },
	],
	[/^telephone$/, SCREEN],
	[/^(light-bulb|hanging bulb|streetLamp)$/, { color: WARM, reach: 360, from: 0.7 }],
];

/** What shines a little, and lights nothing up; and what goes on above a place, which is drawn in its light. */
const BRIGHT =
	/^above |\b(moon|sun|star|stars|sparkle|sparkles|comet|phone|television|laptop|computer|ghost|voltage|spark|firefly|fireworks|flashlight|light|heart|zzz|note|notes|bubble|thought|badge|progress|label|tick|sticker|rim|bar|shadow|more)\b/;

const known = new WeakMap<Picture, Shine | null | undefined>();

/** Lets a thing shine. */
export function shining(picture: Picture, shine: Shine): Picture {
	known.set(picture, shine);
	return picture;
}

/** Which light a thing gives: null for what is only bright itself; nothing for what takes light. */
export function shineOf(picture: Picture): Shine | null | undefined {
	if (!known.has(picture)) {
		const own = SHINING.find(([names]) => names.test(picture.name))?.[1];
		known.set(picture, own ?? (BRIGHT.test(picture.name) ? null : undefined));
	}
	return known.get(picture);
}
