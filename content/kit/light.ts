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

/** Not every day has the same sky. */
export const DAYS = [
	{},
	{ top: "#8FD3FF", low: "#FFEFD9" },
	{ top: "#9ADFF2", low: "#E4F7E8" },
	{ top: "#A3D4FF", low: "#F4E6FA" },
] as const;

/** How much of red, green and blue is left at night, what of green goes elsewhere, and what is there anyway. */
interface Dimming {
	readonly red: readonly [own: number, more: number];
	readonly green: readonly [own: number, more: number];
	readonly blue: readonly [own: number, more: number];
}

/** At night all that gives no light turns deep blue, and people stand out from it; in a room a lamp keeps it warmer. */
const NIGHT: Record<"outdoors" | "indoors", Dimming> = {
	outdoors: { red: [0.3, 14], green: [0.3, 18], blue: [0.5, 50] },
	indoors: { red: [0.42, 12], green: [0.28, 12], blue: [0.42, 54] },
};

function nightly({ red, green, blue }: Dimming): (color: string) => string {
	return (color) => {
		const parts = [red, green, blue].map(([own, more], i) => {
			const part = Number.parseInt(color.slice(1 + 2 * i, 3 + 2 * i), 16);
			return Math.round(part * own + more)
				.toString(16)
				.padStart(2, "0");
		});
		return `#${parts.join("")}`;
	};
}

/** Gives the colours of a place the light of the hour; a room takes on less of the evening. */
export function atTime(time: Time, body: string, indoors: boolean): string {
	if (time === "day") return body;
	const evening = (color: string) => mix(color, "#e0643c", indoors ? 0.08 : 0.16);
	const night = nightly(NIGHT[indoors ? "indoors" : "outdoors"]);
	return body.replace(/#[0-9a-f]{6}/g, time === "night" ? night : evening);
}
