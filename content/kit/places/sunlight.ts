import { mix } from "../shapes";
import { choice } from "../variety";
import type { Site } from "./place";

/** What the sun of an hour does to a room. */
export interface Sunlight {
	/** The colour of what it falls on, and how much of that is seen. */
	readonly sun: string;
	readonly strength: number;
	/** The colour of where it doesn't reach. */
	readonly shade: string;
	/** How its light slants: down along a wall for each unit to the right. */
	readonly slope: number;
	/** How far it comes into the room: the height of a pane on the floor. */
	readonly deep: number;
}

/** Morning, noon, afternoon. Each is warm, and leaves the rest of the room a little cooler. */
const HOURS: readonly [Sunlight, ...Sunlight[]] = [
	{ sun: "#fff0b4", strength: 0.78, shade: "#3c5a8c", slope: 0.3, deep: 108 },
	{ sun: "#fff8d6", strength: 0.8, shade: "#4a5484", slope: 0.5, deep: 84 },
	{ sun: "#ffdf94", strength: 0.74, shade: "#6a3f80", slope: 0.2, deep: 128 },
];

/** The hour of a room: each level has its own. */
export const sunlightOf = ({ variety, time }: Site): Sunlight =>
	time === "dusk" ? HOURS[2]! : choice(variety, 46, HOURS);

/** The sun on a wall or floor of that colour: paler on a blue one, which would turn green otherwise. */
export function sunOn(site: Site, color: string): string {
	const [red = 0, , blue = 0] = [1, 3, 5].map((from) => Number.parseInt(color.slice(from, from + 2), 16));
	return mix(sunlightOf(site).sun, "#ffffff", blue > red ? 0.5 : 0.2);
}
