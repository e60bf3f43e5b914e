import type { Picture } from "../../engine";
import { TallScreen } from "../../game/scripts/toolkit/TallScreen";
import {
	breathe,
	cheer,
	type HeadName,
	isAsleep,
	type Look,
	type Motion,
	type Motions,
} from "../kit/figures";
import type { IconName } from "../kit/icons";
import { box, picture } from "../kit/shapes";
import { board, shelf } from "../kit/things";
import { type Placed, pictureOf, placedThing, put } from "./findScene";
import { shadowUnder } from "./groundShadows";
import { bodySizeOf, fingersOf } from "./landing";
import { animal, GROWN_UP, gladly, inPlace, marvelling, person } from "./people";
import { Thing, thing } from "./thing";

/** What stands in a picture: alone, or with what it carries. */
type Part = Placed | Thing | readonly (Placed | Thing)[];

/** Above it nothing throws a shadow on the ground: it flies, or sits on a roof. */
const HORIZON = -100;

/** People are the larger the nearer they stand; this is how high they are drawn. */
export function nearness(foot: number): number {
	return Math.max(0.36, Math.min(0.84, 0.56 - (foot + 130) * 0.0007));
}

/**
 * Somebody in a crowd, as large as one is at that place. The motion never stops but to marvel at a find nearby; without any,
 * they only breathe. When all has been found they cheer, or do what the `ending` says; who stands still may have his hands
 * full, and beams.
 */
export function folk(
	head: HeadName,
	x: number,
	foot: number,
	look: Look = {},
	motion?: Motion,
	ending: Motion = motion ? gladly(motion) : breathe({ face: "happy" }),
): Thing {
	const marvels = motion && !isAsleep(motion) && { marvels: marvelling(motion) };
	// Whoever has his hands full until then drops nothing.
	const cheers = motion?.carries && !ending.carries ? inPlace(motion, ending.at(0).face ?? "happy") : ending;
	const motions: Motions = motion ? { idle: motion, ...marvels, cheers } : { cheers };
	const made = person(`${head} ${x} ${foot}`, head, look, motions);
	return made.at(x, foot).scaled(nearness(foot));
}

/** An animal, or whatever else has a will of its own, that moves where it stands, and cheers with the others or has its own `ending`. */
export function beast(
	what: IconName | Picture,
	x: number,
	foot: number,
	size: number,
	motion: Motion,
	legs?: `#${string}`,
	ending: Motion = cheer(),
): Thing {
	const options = { size, legs, shadow: foot < HORIZON };
	const name = typeof what === "string" ? what : what.name;
	return animal(`${name} ${x} ${foot}`, what, options, { idle: motion, cheers: ending }).at(x, foot);
}

/**
 * Gives somebody things into the hands and onto the head; their own places move them a little from there. What he `wears`
 * elsewhere on his head has its place in the picture.
 */
export function carrying(
	who: Thing,
	things: { left?: Placed; right?: Placed; head?: Placed; wears?: readonly Placed[] },
): readonly (Placed | Thing)[] {
	const { x = 0, y = 0, height = GROWN_UP, scaleY = 1 } = who;
	const size = (height * scaleY) / GROWN_UP;
	// Grown-ups have longer arms than their height tells.
	const arm = Math.max(1, (bodySizeOf(who) * GROWN_UP) / height);
	const at = (placed: Placed | undefined, aside: number, up: number, hand?: "L" | "R") =>
		placed
			? [
					{
						...placed,
						x: x + aside * size + placed.x,
						y: y + up * size + placed.y,
						held: true,
						on: who,
						hand,
					},
				]
			: [];
	return [
		who,
		...at(things.left, -108 * arm, 122 * arm, "L"),
		...fingers(who, "L", things.left, size),
		...at(things.right, 108 * arm, 122 * arm, "R"),
		...fingers(who, "R", things.right, size),
		...at(things.head, 0, 405 + ((things.head?.size ?? 0) * 0.36) / size),
		...wearer(who, ...(things.wears ?? [])).slice(1),
	];
}

/** His fingers lie around what he carries, or what somebody else pulls at, before it also where it is to be found. */
export function fingers(who: Thing, hand: "L" | "R", held: Placed | undefined, size: number): Placed[] {
	const { picture } = fingersOf(who, hand) ?? {};
	if (!held || !picture) return [];
	const { x = 0, y = 0 } = who;
	const before = held.before || held.spot !== undefined;
	return [{ ...put(picture, x, y, picture.width * size), held: true, on: who, hand, grips: true, before }];
}

/** Somebody with things on his head, each at its place in the picture as he stands: they go along with it. */
export const wearer = (who: Thing, ...things: Placed[]): readonly (Placed | Thing)[] => [
	who,
	...things.map((one) => ({ ...one, held: true, on: who })),
];

/** From the middle of a thing in a row to that of another one that leans over it, as a share of their size. */
const LEANS = 0.56;

/** How much larger or smaller than its row says a thing is, and how far it has moved up to its neighbour, in steps. */
const UNLIKE = [
	[1.24, 0.1],
	[0.94, -0.1],
	[1.08, 0.08],
	[0.88, -0.12],
	[1.2, 0],
] as const;

/** Things side by side on a shelf, a table, a wall or a roof, whose upper edge is at `y`. They are about that large, in small groups. */
export function row(
	left: number,
	right: number,
	y: number,
	size: number,
	...things: (IconName | Placed)[]
): Placed[] {
	const step = (right - left) / things.length;
	const first = Math.abs(Math.round(left + y)) % UNLIKE.length;
	return things.map((one, i) => {
		const placed = typeof one === "string" ? put(one, 0, 0) : one;
		const leans = placed.before || (typeof things[i + 1] === "object" && (things[i + 1] as Placed).before);
		const [times, moved] = leans ? [1, 0] : (UNLIKE[(first + i) % UNLIKE.length] ?? [1, 0]);
		const large = Math.round(size * times);
		const x = left + step * (i + 0.5 + moved) - (placed.before ? step - LEANS * size : 0);
		return { ...placed, x: Math.round(x), y: Math.round(y + large * halfHigh(placed)), size: large };
	});
}

/** From the middle of a thing to its foot, as a share of its width: an icon has some air around it. */
function halfHigh(one: Placed): number {
	if (typeof one.what === "string") return 0.47;
	return one.what.height / one.what.width / 2;
}

/** A board on the wall, with its upper edge at `y`, and the things that stand on it. */
export function onBoard(...[left, right, y, size, ...things]: Parameters<typeof row>): (Placed | Thing)[] {
	const plank = board({ width: right - left });
	return [
		thing(`board ${left} ${y}`, plank).at((left + right) / 2, y - plank.height / 2),
		...row(left + 6, right - 6, y, size, ...things),
	];
}

/** A board on the wall, with its upper edge at `y`, and the things that hang from its hooks. */
export function onHooks(...[left, right, y, size, ...things]: Parameters<typeof row>): (Placed | Thing)[] {
	const rail = board({ width: right - left, hooks: things.length });
	return [
		thing(`hooks ${left} ${y}`, rail).at((left + right) / 2, y - rail.height / 2),
		...row(left, right, y - 20, size, ...things).map((one) => ({
			...one,
			y: Math.round(one.y - 2 * one.size * halfHigh(one)),
		})),
	];
}

/** How far things hang down from a beam, as a share of their size: no two neighbours alike. */
const DROPS = [0.1, 0.55, 0.25, 0.7, 0.4];

/** A beam with its upper edge at `y`, and the things that hang from it on strings, so close that they touch. */
export function onStrings(...[left, right, y, size, ...things]: Parameters<typeof row>): (Placed | Thing)[] {
	const beam = board({ width: right - left });
	const hung = row(left, right, y - 14, size, ...things).map((one, i) => {
		const drop = Math.round(DROPS[i % DROPS.length]! * size);
		return { ...one, y: Math.round(one.y - 2 * one.size * halfHigh(one) - drop), drop };
	});
	return [
		...hung.map(({ x, drop }, i) => {
			const long = drop + 24;
			const string = picture(`string ${long}`, 5, long, () => box(0, 0, 5, long, "#a07a50"));
			return thing(`string ${i} ${y}`, string).at(x, y - 10 - long / 2);
		}),
		thing(`beam ${left} ${y}`, beam).at((left + right) / 2, y - beam.height / 2),
		...hung.map(({ drop: _, ...one }) => one),
	];
}

/** What has a top, standing at `x` with its foot there, and things on it; their places count from the top's middle. */
export function laid(
	what: Picture,
	x: number,
	foot: number,
	...things: Placed[]
): readonly (Placed | Thing)[] {
	const top = foot + what.height;
	return [
		thing(`${what.name} ${x} ${foot}`, what).at(x, foot + what.height / 2),
		...things.map((one) => {
			return { ...one, x: x + one.x, y: Math.round(top - 6 + one.size * halfHigh(one) + one.y) };
		}),
	];
}

/** Where things lie that are quite near: x, the foot, and how large. The largest are at the sides, and partly out of the picture. */
type Heap = readonly (readonly [x: number, foot: number, size: number])[];

/** In front of a picture that goes down to the panel. */
const BY_THE_PANEL: Heap = [
	[-314, -696, 166],
	[-224, -706, 108],
	[158, -698, 80],
	[232, -708, 116],
	[320, -700, 156],
];

/** In front of a picture that ends at a strip. */
const BY_THE_STRIP: Heap = [
	[-314, -542, 150],
	[320, -544, 144],
	[-230, -546, 88],
	[238, -548, 84],
	[-172, -544, 64],
];

/** In the shade of whatever frames the picture. */
const SHADY = 0xf0e4dc;

/** Things in heaps in the lower corners, the larger ones behind the smaller ones: the middle stays free. */
function heaped(places: Heap, things: readonly (IconName | Placed | Thing)[]): Thing[] {
	return things
		.map((one, i) => {
			const [x, foot, size] = places[i % places.length] ?? places[0]!;
			if (one instanceof Thing) return { size: 0, made: [one] };
			if (typeof one !== "string") return { size: one.size, made: [placedThing(one, `near ${i}`)] };
			const icon = placedThing(put(one, x, foot + 0.44 * size, size), `near ${i}`).tinted(SHADY);
			return { size, made: [shadowUnder(x, foot, size * 0.8), icon] };
		})
		.sort((a, b) => b.size - a.size)
		.flatMap(({ made }) => made.map((it) => it.with(TallScreen)));
}

/**
 * Large things quite near, below everything else, for the ground that only tall screens show over the panel's buttons: from
 * the left to the right.
 */
export const foreground = (...things: IconName[]): Thing[] => heaped(BY_THE_PANEL, things);

/** What is nearest, on the ground that only tall screens show below a picture with a strip: icons find their places in the corners. */
export const nearest = (...things: (IconName | Placed | Thing)[]): Thing[] => heaped(BY_THE_STRIP, things);

/** Shelves that stand on the ground, with things on every board, the highest one first. */
export function stocked(
	x: number,
	foot: number,
	width: number,
	size: number,
	...boards: (IconName | Placed)[][]
): readonly (Placed | Thing)[] {
	const high = size * 1.6;
	const picture = shelf({ goods: "none", rows: boards.length, width, height: high * boards.length + 14 });
	const top = foot + picture.height;
	return [
		thing(`shelf ${x}`, picture).at(x, foot + picture.height / 2),
		...boards.flatMap((things, i) =>
			row(x - width / 2 + 14, x + width / 2 - 14, top - 4 - high * (i + 1), size, ...things),
		),
	];
}

/** The same where nothing is searched: afterwards, say. */
export const filled = (...shelves: Parameters<typeof stocked>): Thing[] =>
	stocked(...shelves).map((one) => (one instanceof Thing ? one : placedThing(one, "")));

function footOf(part: Part): number {
	if ("what" in part) {
		const { width, height } = pictureOf(part);
		return part.y - (part.size * height) / width / 2;
	}
	if (Symbol.iterator in part) return footOf(part[0]);
	const { y = 0, height = 0, anchorY = 0.5, scaleY = 1 } = part;
	return y - height * anchorY * Math.abs(scaleY);
}

/** Puts what stands on the ground in order: the lower its foot, the nearer it is, and it covers what is behind. */
export function inDepth(...parts: Part[]): (Placed | Thing)[] {
	return parts
		.map((part) => ({ part, foot: footOf(part) }))
		.sort((a, b) => b.foot - a.foot)
		.flatMap(({ part }) => part as Placed | Thing);
}
