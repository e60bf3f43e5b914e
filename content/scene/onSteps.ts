import type { HeadName, Look, Motion, Motions } from "../kit/figures";
import { fading } from "../kit/gradients";
import { box, dark, drawing, light, shape, times } from "../kit/shapes";
import { person } from "./people";
import { area, type Thing, thing } from "./thing";

/** Somebody who stands there; `later` is a look that the script may give him. */
export type OnStep = readonly [head: HeadName, look: Look, later?: Look];

/** What people do about a thing: those who stay, and those who go home. */
type Reaction = readonly [staying: Motion, going: Motion];

/** What twelve people stand on: their feet, row by row, and how large they are there. */
interface Stand {
	readonly rows: readonly number[];
	readonly columns: readonly number[];
	/** How far every second row is moved aside, so that it looks out between the others. */
	readonly staggered?: number;
	readonly scale: number;
	/** How much larger each row is than the one behind it. */
	readonly nearer?: number;
	/** Its left edge and its width. */
	readonly from: number;
	readonly width: number;
	readonly bottom: number;
	/** How deep a step is seen to be; people stand in its middle. */
	readonly tread?: number;
	/** Both ends are seen: it stands free on the floor. */
	readonly hasEnds?: boolean;
}

/** Three steps at the right: who examines them stands on the left. */
export const risers: Stand = {
	rows: [236, 56, -206],
	columns: [-80, 42, 164, 292],
	scale: 0.46,
	nearer: 1.32,
	from: -166,
	width: 546,
	bottom: -290,
	hasEnds: true,
};
/** Two long steps from edge to edge: what happens before them has the whole width. */
export const terrace: Stand = {
	rows: [258, 56],
	columns: [-310, -186, -62, 62, 186, 310],
	scale: 0.53,
	from: -550,
	width: 1100,
	bottom: -60,
	tread: 46,
};

/** Where the one who examines them stands, and how large he is. */
export const HOST = { x: -246, y: -352, scale: 1.16 } as const;

/** How high somebody is, and how far he reaches to each side, in his own measure. */
const HEIGHT = 520;
const ASIDE = 130;
/** What is seen of a step from above, where they stand. */
const EDGE = 26;
/** About how wide the boards are of which the front of a step is made. */
const PANEL = 120;
/** Nobody stands exactly in line: how far each is beside his place and behind it. */
const LOOSE = [
	[-4, 4],
	[10, 20],
	[-8, 0],
	[6, 14],
	[-8, 22],
] as const;

/** Steps that rise towards the back, one for each row. */
export function steps(
	{
		rows,
		from,
		width,
		bottom,
		tread = EDGE,
		hasEnds,
	}: Pick<Stand, "rows" | "from" | "width" | "bottom" | "tread" | "hasEnds">,
	color: string,
): Thing {
	const top = rows[0] + tread;
	// Its ends are boards of their own, and it throws a shadow on the floor.
	const ends = (y: number) =>
		[0, width - 16]
			.map((x) => box(x, y, 16, top - bottom - y, dark(color, 0.34)) + box(x, y, 16, 10, light(color, 0.1)))
			.join("");
	const shadow = () =>
		fading(
			[
				[0, "#2a1830", 0.5],
				[1, "#2a1830", 0],
			],
			(fill) => shape(`M-14 ${top - bottom - 6}H${width + 14}L${width + 40} ${top - bottom + 44}H-40z`, fill),
		);
	const drawn = drawing("steps", width, top - bottom, () =>
		(hasEnds ? [shadow()] : [])
			.concat(
				rows.map((foot, i) => {
					const y = rows[0] - foot;
					const front = dark(color, i * 0.05);
					const rise = (rows[i + 1] === undefined ? top - bottom : rows[0] - rows[i + 1]) - y - tread;
					const panels = Math.round(width / PANEL);
					return (
						box(0, y, width, top - bottom - y, front) +
						times(panels, (n) =>
							box(
								(n * width) / panels + 9,
								y + tread + 18,
								width / panels - 18,
								rise - 30,
								light(front, 0.12),
								8,
							),
						) +
						box(0, y + tread, width, 9, dark(front, 0.22)) +
						// Boards, seen from above, with their joints.
						box(0, y, width, tread, light(color, 0.42)) +
						box(0, y, width, 7, light(color, 0.2)) +
						times(panels, (n) => box(((n + 0.5) * width) / panels, y, 3, tread, light(color, 0.2))) +
						(hasEnds ? ends(y) : "")
					);
				}),
			)
			.join(""),
	);
	return thing("steps", drawn).at(from + width / 2, (top + bottom) / 2);
}

/**
 * Twelve people on steps, beside or behind the one who examines them: they are called `crowd` and a number, and their motions
 * `motions`, the number of the thing and "1" or "2". Things are shown to all of them at once: "dui"; whoever touches one of
 * them touches "people". Until then they do what
 * `idle` says, by turns.
 */
export function onSteps(
	crowd: string,
	motions: string,
	color: string,
	people: readonly OnStep[],
	reactions: readonly Reaction[],
	stand: Stand,
	idle?: readonly Motion[],
): Thing[] {
	const reacts: Motions = Object.fromEntries(
		reactions.flatMap(([staying, going], i) => [
			[`${motions}_${i + 2}_1`, staying],
			[`${motions}_${i + 2}_2`, going],
		]),
	);
	const does = (i: number): Motions => (idle ? { ...reacts, idle: idle[i % idle.length] } : reacts);
	const { rows, columns, scale, nearer = 1, staggered = 0 } = stand;
	const last = rows[rows.length - 1];
	const [left, right] = [
		columns[0] + Math.min(0, staggered),
		columns[columns.length - 1] + Math.max(0, staggered),
	];
	const top = rows[0] + HEIGHT * scale;
	const aside = ASIDE * scale * nearer ** (rows.length - 1);
	const over = (name: string) =>
		area(name, (left + right) / 2, (top + last) / 2, right - left + 2 * aside, top - last);
	return [
		// Beneath them: what somebody has is touched before it.
		over("people"),
		steps(stand, color),
		...people.map(([head, look, later = look], i) =>
			person(`${crowd}${i + 1}`, head, look, does(i), { later })
				.at(
					columns[i % columns.length] +
						LOOSE[i % LOOSE.length][0] +
						(Math.floor(i / columns.length) % 2) * staggered,
					rows[Math.floor(i / columns.length)] + LOOSE[i % LOOSE.length][1],
				)
				.scaled(scale * nearer ** Math.floor(i / columns.length) * (look.build === "small" ? 1.27 : 1)),
		),
		// Before them: nobody refuses what is meant for all.
		over("dui"),
	];
}
