import type { HeadName, Look, Motion, Motions } from "../kit/figures";
import { box, dark, picture, times } from "../kit/shapes";
import { person } from "./people";
import { bubble } from "./stage";
import { area, type Thing, thing } from "./thing";

/** Somebody in the line; `later` is a look that the script may give him. */
export type InLine = readonly [head: HeadName, look: Look, later?: Look];

/** What people do about a thing: those who stay, and those who go home. */
export type Reaction = readonly [staying: Motion, going: Motion];

const ROWS = [190, 5, -180];
const COLUMNS = [8, 111, 214, 317];

/** Where the one who examines them stands, and how large he is. */
export const HOST = { x: -270, y: -255, scale: 0.86 } as const;
/** His bubble is narrow: nobody in the line is hidden. */
export const hostBubble = (name: string) => bubble(name, HOST.x, 115, { width: 330 });

const steps = (color: string) =>
	picture("steps", 470, 480, () =>
		times(
			3,
			(i) => box(0, i * 185, 470, 480 - i * 185, dark(color, i * 0.05)) + box(0, i * 185, 470, 26, "#fff6e6"),
		),
	);

/**
 * Twelve people on three steps, beside the one who examines them: they are called `crowd` and a number, and their motions
 * `motions`, the number of the thing and "1" or "2". Things are shown to all of them at once: "dui".
 */
export function lineup(
	crowd: string,
	motions: string,
	color: string,
	people: readonly InLine[],
	reactions: readonly Reaction[],
): Thing[] {
	const does: Motions = Object.fromEntries(
		reactions.flatMap(([staying, going], i) => [
			[`${motions}_${i + 2}_1`, staying],
			[`${motions}_${i + 2}_2`, going],
		]),
	);
	return [
		thing("steps", steps(color)).at(195, -25),
		...people.map(([head, look, later = look], i) =>
			person(`${crowd}${i + 1}`, head, look, does, { later })
				.at(COLUMNS[i % 4], ROWS[Math.floor(i / 4)])
				.scaled(look.build === "small" ? 0.62 : 0.49),
		),
		area("dui", 173, 100, 400, 560),
	];
}
