import type { Picture } from "../../engine/assets/picture";
import type { Shine } from "../../game/scripts/toolkit/SceneLight";
import { centred, glow, type Stop } from "./gradients";
import { disc, drawing } from "./shapes";

/** A soft round spot of light. */
const spot = (name: string, ...stops: readonly Stop[]): Picture =>
	drawing(name, 256, 256, () => centred(128, 128, 128, stops, (fill) => disc(128, 128, 128, fill)));

/** Light of that colour which fades towards the edges of its box: the sun on somebody, the shine of a fire on a wall. */
export const softLight = (
	name: string,
	width: number,
	height: number,
	color: string,
	strength: number,
): Picture =>
	drawing(name, width, height, () => glow(width / 2, height / 2, width / 2, height / 2, color, strength));

/** Gold, then rose: on a dark blue wall it would turn grey otherwise. */
const WARM = spot(
	"warm light",
	[0, "#ffe2a0", 1],
	[0.12, "#ffbc64", 0.82],
	[0.34, "#ff8c50", 0.5],
	[0.64, "#ea5f68", 0.22],
	[1, "#c8468c", 0],
);
const COLD = spot(
	"cold light",
	[0, "#e6f8ff", 0.9],
	[0.3, "#a8dcff", 0.5],
	[0.6, "#7cb0ff", 0.2],
	[1, "#6a8cf0", 0],
);

/** The light of a lamp; and of a screen, or an open fridge. */
export const LAMPLIGHT: Shine = { glow: WARM, reach: 680 };
export const SCREEN: Shine = { glow: COLD, reach: 380 };

/** What gives light, by the names of pictures. */
const SHINING: readonly (readonly [names: RegExp, Shine])[] = [
	[/^(hearth|fire|brazier)$/, { glow: WARM, reach: 520, from: 0.5 }],
	[
		/^(.*candle|diya-lamp|jack-o-lantern|sparkler|lantern|red-paper-lantern)$/,
		{ glow: WARM, reach: 290, from: 0.7 },
	],
	[/^phone that talks$/, SCREEN],
	[/^(light-bulb|hanging bulb)$/, { glow: WARM, reach: 400, from: 0.7 }],
	[/^streetLamp$/, { glow: WARM, reach: 400, from: 0.89 }],
];

/** What shines a little, or has been found, and lights nothing up. */
const BRIGHT =
	/^(cut out|found) |\b(moon|sun|star|stars|sparkle|sparkles|comet|phone|television|laptop|computer|ghost|voltage|spark|firefly|fireworks|flashlight|light|heart|zzz|note|notes|bubble|thought|badge|progress|thermometer|label|tick|sticker|rim|bar|shadow|more|pillButton|roundButton)\b/;

const known = new WeakMap<Picture, Shine | null | undefined>();

/** Lets a thing shine. */
export function shining(picture: Picture, shine: Shine): Picture {
	known.set(picture, shine);
	return picture;
}

/** Leaves a picture as it is drawn, whatever the light of the hour: what is white stays white in the evening. */
export function unlit(picture: Picture): Picture {
	known.set(picture, null);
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
