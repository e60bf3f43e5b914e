import { glow } from "../gradients";
import { disc, drawing } from "../shapes";
import type { Changes } from "./figure";
import { type Moment, REST } from "./stance";

/** What a person, an animal and a chair have in common: they lean, hop, fall and vanish as a whole. */
export function solveWhole(moment: Moment, hip: number, size: number): Changes {
	// Picked one by one, here and in `doll`: a copy of the whole moment would take half the time of a pose.
	const { x = REST.x, up = REST.up, tilt = REST.tilt, squash = REST.squash, turn = REST.turn } = moment;
	const { size: grown = REST.size, crouch = REST.crouch, puff = REST.puff } = moment;
	const flat = 1 - squash;
	const fallen = Math.sin((tilt * Math.PI) / 180);
	const near = Math.max(0.45, 1 - Math.max(0, up) / 500);
	return {
		root: { x, scaleX: turn * grown, scaleY: grown },
		shadow: { x: -1.35 * hip * fallen, scaleX: size * near * (1 + Math.abs(fallen)), scaleY: size * near },
		hip: {
			y: up * size - crouch * size + hip * (flat - 1),
			angle: tilt,
			scaleX: 1 + squash * 0.6,
			scaleY: flat,
		},
		puff: { scaleX: 0.2 + puff * size, scaleY: 0.2 + puff * size },
	};
}

/** The soft shadow on the ground. */
export const shadowPicture = drawing("shadow", 200, 30, () => glow(100, 15, 100, 15, "#4a2412", 0.36, 0.4));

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
