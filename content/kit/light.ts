import { mix } from "./shapes";

export type Time = "day" | "dusk" | "night";

/**
 * What gives light itself is written in capitals ("#FFE9A0") and keeps its colour at night; all else is written small
 * and turns darker with `atTime`.
 */
export const GLOW = "#FFE9A0";

/** Sky colours from the top down, with the light of the sun or moon. */
export const SKY: Readonly<Record<Time, { top: string; low: string; light: string; cloud: string }>> = {
	day: { top: "#9BDCFF", low: "#CFF0FF", light: "#FFD34F", cloud: "#FFFFFF" },
	dusk: { top: "#FFAE82", low: "#FFD7A3", light: "#FF7A4F", cloud: "#FFE9D6" },
	night: { top: "#27346F", low: "#44549B", light: "#FFF3C4", cloud: "#6574B8" },
};

const VEIL: Readonly<Record<Time, readonly [string, number]>> = {
	day: ["#ffffff", 0],
	dusk: ["#e0643c", 0.16],
	night: ["#1d2558", 0.42],
};

/** Gives the colours of a piece the light of the hour, or a part of it. */
export function atTime(time: Time, body: string, part = 1): string {
	const [veil, full] = VEIL[time];
	const share = full * part;
	return share === 0 ? body : body.replace(/#[0-9a-f]{6}/g, (color) => mix(color, veil, share));
}
