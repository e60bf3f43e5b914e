import type { Picture } from "../../../engine/assets/picture";
import { glow } from "../gradients";
import { disc, drawing } from "../shapes";
import type { Changes } from "./figure";
import { type Moment, REST } from "./stance";

/** What a person, an animal and a chair have in common: they lean, hop, fall and vanish as a whole. */
export function solveWhole(
	moment: Moment,
	hip: number,
	size: number,
	isMirrored = false,
	sway: number = moment.sway ?? REST.sway,
): Changes {
	// Picked one by one, here and in `doll`: a copy of the whole moment would take half the time of a pose.
	const { x = REST.x, up = REST.up, tilt = REST.tilt, squash = REST.squash, turn = REST.turn } = moment;
	const { size: grown = REST.size, crouch = REST.crouch, puff = REST.puff } = moment;
	const flat = 1 - squash;
	const fallen = Math.sin((tilt * Math.PI) / 180);
	const high = Math.max(0, up) * size;
	const near = Math.max(0.45, 1 - Math.max(0, up) / 500);
	// Whoever turns round, or is mirrored, stays in the same light.
	const side = turn < 0 !== isMirrored ? -1 : 1;
	return {
		root: { x, scaleX: turn * grown, scaleY: grown },
		shadow: {
			x: -1.35 * hip * fallen + side * high * AWAY.x,
			y: high * AWAY.y,
			scaleX: side * size * near * (1 + Math.abs(fallen)),
			scaleY: size * near,
		},
		hip: {
			x: sway * size,
			y: up * size - crouch * size + hip * (flat - 1),
			angle: tilt,
			scaleX: 1 + squash * 0.6,
			scaleY: flat,
		},
		puff: { scaleX: 0.2 + puff * size, scaleY: 0.2 + puff * size },
	};
}

/** How far the shadow of somebody in the air lies from where he would stand, for each unit of his height. */
const AWAY = { x: 0.3, y: -0.08 } as const;

/** What lies in the shade of a figure keeps the warm colour of its ground; right under the feet no light comes at all. */
const [SHADE, DARK] = ["#361a26", "#1a0d1c"];

/** Where the picture of a shadow has its middle, seen from the foot that throws it. */
export const SHADOW_AT = { x: 50, y: -13 } as const;

const [FOOT_X, FOOT_Y] = [150 - SHADOW_AT.x, 33 + SHADOW_AT.y];

/** What falls beside a foot, so strongly. */
const cast = (strength: number) => glow(FOOT_X + 26, FOOT_Y + 2, 112, 17, SHADE, strength, 0.2);

const shadow = (name: string, draw: () => string) => drawing({ name, shines: null }, 300, 66, draw);

/** The shadow on the ground: narrow and dark right under the feet, and soft beside them, away from the light. */
export const shadowPicture = shadow(
	"shadow",
	() => cast(0.4) + glow(FOOT_X + 2, FOOT_Y, 64, 7, DARK, 0.68, 0.5),
);

/** The same of a thing, which is seen to press on the ground along its whole lower edge. */
export const thingShadow = shadow(
	"shadow of a thing",
	() => cast(0.4) + glow(FOOT_X + 2, FOOT_Y, 80, 7, DARK, 0.56, 0.5),
);

/** The same of what stands on legs: light comes in below it. */
export const paleShadow = shadow("shadow on legs", () => cast(0.5));

/** The same on a board, too narrow for more than what is dark. */
export const nearShadow = shadow("shadow on a board", () => glow(FOOT_X, FOOT_Y, 86, 9, DARK, 0.6, 0.45));

/** The shadow that somebody throws: none for whoever swims or flies, "near" on a ledge, too narrow for a long one. */
export type Shadow = boolean | "near";
export const shadowOf = (shadow: Shadow = true): Picture | null =>
	shadow === "near" ? nearShadow : shadow ? shadowPicture : null;

/** A cloud that hides a figure while it changes. */
export const puffPicture = drawing("puff", 420, 460, () => {
	const clouds = [
		[210, 90, 84],
		[110, 150, 84],
		[310, 150, 84],
		[80, 260, 78],
		[340, 260, 78],
		[120, 365, 80],
		[300, 365, 80],
		[210, 390, 66],
	];
	return (
		clouds.map(([x, y, radius]) => disc(x, y + 8, radius, "#e9ddd2")).join("") +
		disc(210, 240, 140, "#fffaf2") +
		clouds.map(([x, y, radius]) => disc(x, y, radius - 8, "#fffaf2")).join("")
	);
});
