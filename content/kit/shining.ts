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
	drawing({ name, shines: null, flies: true }, width, height, () =>
		glow(width / 2, height / 2, width / 2, height / 2, color, strength),
	);

/** Gold, then rose: on a dark blue wall it would turn grey otherwise. */
const WARM = spot(
	"warm light",
	[0, "#FFE2A0", 1],
	[0.12, "#FFBC64", 0.82],
	[0.34, "#FF8C50", 0.5],
	[0.64, "#EA5F68", 0.22],
	[1, "#C8468C", 0],
);
const COLD = spot(
	"cold light",
	[0, "#E6F8FF", 0.9],
	[0.3, "#A8DCFF", 0.5],
	[0.6, "#7CB0FF", 0.2],
	[1, "#6A8CF0", 0],
);

// What gives light, and how far it shines: `reach` is the one number for all such lights, in scenes and places.

/** Of lamps. */
export const LAMPLIGHT: Shine = { glow: WARM, reach: 680 };
/** Of lamps that a room has at its ceiling. */
export const ROOMLIGHT: Shine = { reach: 800 };
/** Of lamps in the street. */
export const STREETLIGHT: Shine = { glow: WARM, reach: 400, from: 0.89 };
/** Of a bare bulb. */
export const BULB: Shine = { glow: WARM, reach: 400, from: 0.7 };
/** Of a flame. */
export const CANDLELIGHT: Shine = { glow: WARM, reach: 290, from: 0.7 };
/** Of an open fire. */
export const FIRELIGHT: Shine = { glow: WARM, reach: 520, from: 0.5 };
/** Of a screen, or an open fridge. */
export const SCREEN: Shine = { glow: COLD, reach: 380 };

/** Lets a thing shine. */
export const shining = (picture: Picture, shines: Shine): Picture => ({
	...picture,
	is: { ...picture.is, shines },
});

/** Leaves a picture as it is drawn, whatever the light of the hour: what is white stays white in the evening. */
export const unlit = (picture: Picture): Picture => ({ ...picture, is: { ...picture.is, shines: null } });
