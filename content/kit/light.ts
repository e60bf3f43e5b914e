import { mix } from "./shapes";

export type Time = "day" | "dusk" | "night";

/**
 * What gives light itself is written in capitals ("#FFE9A0") and keeps its colour at night; all else is written small
 * and turns darker with `atTime`.
 */
export const GLOW = "#FFE9A0";

/** Sky colours from the top down, with the light of the sun or moon. */
export interface Sky {
	readonly top: string;
	readonly low: string;
	readonly light: string;
	readonly cloud: string;
	readonly weather?: Weather;
}

/** What the clouds are like. */
export type Weather = "tower" | "fair" | "bands" | "haze" | "clear" | "cover";

export const SKY: Readonly<Record<Time, Sky>> = {
	day: { top: "#9BDCFF", low: "#CFF0FF", light: "#FFD34F", cloud: "#FFFFFF" },
	dusk: { top: "#FFAE82", low: "#FFD7A3", light: "#FF7A4F", cloud: "#FFE9D6" },
	night: { top: "#27346F", low: "#44549B", light: "#FFF3C4", cloud: "#6574B8" },
};

/** No two days have the same sky, nor evenings, nor nights. */
export const SKIES: Readonly<Record<Time, readonly (Partial<Sky> & { weather: Weather })[]>> = {
	day: [
		{ weather: "tower", top: "#7CCBF8", low: "#DDF3FF" },
		{ weather: "fair", top: "#86D0F6", low: "#E6F6EC" },
		{ weather: "haze", top: "#A4DAEE", low: "#FFEFC8" },
		{ weather: "clear", top: "#74C4F4", low: "#E4F4F4" },
		{ weather: "cover", top: "#94CBEE", low: "#FFF3E2" },
		{ weather: "bands", top: "#8CC8F6", low: "#FBE6E4" },
	],
	dusk: [
		{ weather: "bands" },
		{ weather: "tower", top: "#E79AA4", low: "#FFD9A6" },
		{ weather: "bands", top: "#A89AD0", low: "#FFCBA0" },
		{ weather: "haze", top: "#F8A884", low: "#FFE3A8" },
	],
	night: [{ weather: "bands" }, { weather: "tower", top: "#243A70", low: "#4A66A0" }, { weather: "clear" }],
};

/** What is left of how bright a colour is, in its red, green and blue, and what is there anyway; and how much of its hue. */
interface Dimming {
	readonly bright: readonly [red: number, green: number, blue: number];
	readonly least: readonly [red: number, green: number, blue: number];
	readonly hue: number;
}

/** At night all that gives no light turns deep blue, and people stand out from it; in a room a lamp keeps it warmer. */
const OUTDOORS: Dimming = { bright: [0.3, 0.32, 0.58], least: [14, 18, 42], hue: 0.3 };
const INDOORS = {
	plum: { bright: [0.46, 0.38, 0.6], least: [20, 16, 56], hue: 0.5 },
	blue: { bright: [0.32, 0.42, 0.66], least: [14, 20, 60], hue: 0.5 },
	ink: { bright: [0.24, 0.44, 0.64], least: [10, 24, 62], hue: 0.5 },
	wine: { bright: [0.58, 0.38, 0.58], least: [26, 14, 54], hue: 0.5 },
	pine: { bright: [0.24, 0.48, 0.54], least: [10, 30, 46], hue: 0.5 },
	umber: { bright: [0.66, 0.48, 0.42], least: [28, 16, 40], hue: 0.56 },
} satisfies Record<string, Dimming>;

/** Rooms have nights of different colours. */
export type Night = keyof typeof INDOORS;
export const NIGHTS = Object.keys(INDOORS) as readonly Night[];

function dimmedBy({ bright, least, hue }: Dimming): (color: string) => string {
	return (color) => {
		const parts = [1, 3, 5].map((i) => Number.parseInt(color.slice(i, i + 2), 16));
		const mean = parts.reduce((sum, part) => sum + part, 0) / 3;
		const dimmed = parts.map((part, i) => (bright[i] ?? 0) * mean + (least[i] ?? 0) + (part - mean) * hue);
		return `#${dimmed
			.map((part) =>
				Math.round(Math.max(0, Math.min(255, part)))
					.toString(16)
					.padStart(2, "0"),
			)
			.join("")}`;
	};
}

/** The low sun takes green and blue away from all that it falls on. */
const EVENING: Dimming = { bright: [1, 0.87, 0.84], least: [8, 5, 24], hue: 1 };

/** Snow in the evening is golden where the sun still falls on it, and blue elsewhere. */
function overSnow(color: string): string {
	const bright = [1, 3, 5].reduce((sum, i) => sum + Number.parseInt(color.slice(i, i + 2), 16), 0) / 765;
	const sunny = Math.max(0, Math.min(1, (bright - 0.82) * 7));
	return mix(mix(color, "#5f78c4", 0.36 * (1 - sunny)), "#ffc79a", 0.42 * sunny);
}

/** Gives the colours of a place the light of the hour; a room takes on less of the evening. */
export function atTime(
	time: Time,
	body: string,
	indoors: boolean,
	kind: Night = "plum",
	snowy = false,
): string {
	if (time === "day") return body;
	const evening = indoors
		? (color: string) => mix(color, "#e0643c", 0.08)
		: snowy
			? overSnow
			: dimmedBy(EVENING);
	const night = dimmedBy(indoors ? INDOORS[kind] : OUTDOORS);
	return body.replace(/#[0-9a-f]{6}/g, time === "night" ? night : evening);
}
