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

/** What gives light, and how far: of a lamp, a screen or an open fridge, an open fire, a bulb, a flame. */
export const LAMPLIGHT: Shine = { glow: WARM, reach: 680 };
export const SCREEN: Shine = { glow: COLD, reach: 380 };
export const FIRELIGHT: Shine = { glow: WARM, reach: 520, from: 0.5 };
export const BULB: Shine = { glow: WARM, reach: 400, from: 0.7 };
/** Of lamps that stand in the street; those of a place are only painted. */
export const STREETLIGHT: Shine = { ...BULB, from: 0.89 };
export const CANDLELIGHT: Shine = { glow: WARM, reach: 290, from: 0.7 };

/** Lets a thing shine. */
export const shining = (picture: Picture, shines: Shine): Picture => ({
	...picture,
	is: { ...picture.is, shines },
});

/** Leaves a picture as it is drawn, whatever the light of the hour: what is white stays white in the evening. */
export const unlit = (picture: Picture): Picture => ({ ...picture, is: { ...picture.is, shines: null } });
