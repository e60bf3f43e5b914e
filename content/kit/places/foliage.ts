import type { Picture } from "../../../engine/assets/picture";
import { across, glow, heaped } from "../gradients";
import { at, dark, faint, light, line, type Markup, mix, randomFrom, shaded, shape, stand } from "../shapes";
import { choice } from "../variety";
import { freeSky } from "./freeSky";
import type { Site } from "./place";

/** Puts a tree or a house on the ground: its long shadow falls away from the sun, to the lower right. */
export function planted(thing: Picture, x: number, y: number, scale = 1): Markup {
	const [half, high] = [(thing.width * scale) / 2, thing.height * scale];
	const long = half + high * 0.2;
	return (
		at(x, y, glow(long * 0.75, 4, long, Math.min(40, 12 + high * 0.06), "#3a2a3a", 0.36, 0.2), 1, 6) +
		stand(thing, x, y, scale)
	);
}

/** The outline of a leaf from its stalk to its tip; its width is a share of its length. */
export function leaf(x: number, y: number, long: number, turn: number, wide = 0.34): Markup {
	const [dx, dy] = [Math.cos(turn) * long, Math.sin(turn) * long];
	const spot = (along: number, aside: number) =>
		`${Math.round(dx * along - dy * aside)} ${Math.round(dy * along + dx * aside)}`;
	return `M${Math.round(x)} ${Math.round(y)}q${spot(0.45, wide)} ${spot(1, 0)}q${spot(-0.55, -wide)} ${spot(-1, 0)}z`;
}

/** How many twigs reach in from the left and from the right. */
const TWIGS = [
	[3, 1],
	[0, 3],
	[2, 2],
	[3, 0],
	[1, 3],
] as const;

/** The crown of a tree that stands at the left edge: its heaps of leaves, back to front, those in the shade first. */
const CROWN = {
	low: [
		[372, 70, 50],
		[318, 176, 62],
		[-30, 372, 60],
		[64, 366, 58],
		[150, 350, 50],
		[214, 300, 64],
		[284, 244, 44],
		[120, 290, 84],
		[10, 296, 80],
		[330, 112, 66],
		[252, 212, 76],
	],
	high: [
		[70, 226, 84],
		[176, 214, 74],
		[-20, 196, 96],
		[272, 118, 76],
		[120, 128, 86],
		[214, 60, 92],
		[40, 84, 100],
		[300, 24, 70],
		[120, -10, 110],
		[-20, 0, 110],
	],
} as const;

/** A large tree at one side, whose crown fills the upper corner. People stand before it. */
function largeTree(site: Site, right: boolean, color: string, foot: number): Markup {
	const random = randomFrom(site.seed + 7);
	const size = choice(site.variety, 65, [0.95, 1.1, 1.25]);
	const foothold = site.middle + (right ? 388 : -388);
	const side = right ? -1 : 1;
	const deep = mix(color, shaded(color), 0.9);
	const bark = mix("#8a5f48", site.wall, 0.12);
	const x = (spot: number) => Math.round(foothold + side * spot * size);
	const y = (spot: number) => Math.round(site.hiddenAbove + 100 + spot * size);
	const trunk = `M${x(-6)} ${foot}Q${x(20)} ${foot - 90} ${x(14)} ${y(300)}L${x(-30)} ${y(100)}H${x(110)}Q${x(66)} ${y(330)} ${x(78)} ${foot - 130}Q${x(84)} ${foot - 30} ${x(124)} ${foot + 4}Q${x(50)} ${foot + 16} ${x(-6)} ${foot}z`;
	const bough = `M${x(60)} ${y(420)}Q${x(90)} ${y(330)} ${x(210)} ${y(230)}`;
	const heaps = (list: readonly (readonly [number, number, number])[]) =>
		list.map(([dx, dy, r]) => [x(dx), y(dy), r * size] as const);
	/** Leaves at the crown's edge, and light on some of the others. */
	const edge = CROWN.low.map(([dx, dy, r]) => {
		const turn = random() * 1.6;
		return leaf(
			x(dx + Math.cos(turn) * r * 0.9),
			y(dy + Math.sin(turn) * r * 0.9),
			40,
			side > 0 ? turn : 3.1 - turn,
		);
	});
	const glints = [...CROWN.high, ...CROWN.low.slice(7)].map(
		([dx, dy, r], i) =>
			`M${Math.round(x(dx) - r * (0.62 - (i % 2) * 0.4))} ${Math.round(y(dy) - r * (0.14 + (i % 2) * 0.36))}q13 -20 30 -5`,
	);
	return (
		across(
			[
				[0, light(bark, 0.14)],
				[1, dark(bark, 0.32)],
			],
			(fill) => shape(trunk, fill),
		) +
		line(bough, dark(bark, 0.2), 24) +
		shape(edge.join(""), deep) +
		heaped(
			[
				[0.1, mix(color, deep, 0.16)],
				[0.9, mix(deep, "#2a5a6a", 0.16)],
			],
			heaps(CROWN.low),
		) +
		heaped(
			[
				[0.1, light(color, 0.24)],
				[0.5, color],
				[1, mix(color, deep, 0.7)],
			],
			heaps(CROWN.high),
		) +
		faint(0.55, line(glints.join(""), light(color, 0.5), 7))
	);
}

/** How much of the level is where a crown would be, at the left or the right. */
function coveredBy({ inFront, middle, hiddenAbove }: Site, right: boolean): number {
	return inFront.reduce((sum, { x, y, width, height, comesLater }) => {
		// A backdrop of its own, or a way.
		if (comesLater || width > 700) return sum;
		const out = right ? x - middle : middle - x;
		const wide = Math.min(out + width / 2, 375) - Math.max(out - width / 2, 40);
		const high = Math.min(y + height / 2, hiddenAbove + 500) - Math.max(y - height / 2, 0);
		return sum + Math.max(0, wide) * Math.max(0, high);
	}, 0);
}

/** More of the level than that, in square units, doesn't stand before a crown. */
const CROWDED = 9000;

/** Some trees are in blossom, or golden. */
const FOLIAGE = [undefined, undefined, undefined, undefined, "#eba3b2", "#e0b04c"] as const;

/** Where a large tree stands: at the right, at the left, or nowhere. */
export function treeSide(site: Site): boolean | undefined {
	if (!choice(site.variety, 64, [true, true, true, false])) return undefined;
	const right = choice(site.variety, 14, [true, false]);
	const luminary = site.dark || site.sunny ? freeSky(site)[0] : undefined;
	return [right, !right].find(
		(side) => coveredBy(site, side) < CROWDED && (!luminary || luminary < site.middle === side),
	);
}

/** What leans in from above: a large tree where nothing of the level is, or some of its twigs. */
export function boughs(site: Site, color = mix(site.wall, "#4f9a6a", 0.45), foot = 985): Markup {
	const side = treeSide(site);
	if (side !== undefined) return largeTree(site, side, choice(site.variety, 72, FOLIAGE) ?? color, foot);
	return site.coveredAbove ? "" : twigs(site, color);
}

/** Boughs with leaves that reach in from above. */
function twigs(site: Site, color: string): Markup {
	const random = randomFrom(site.seed + 7);
	const bough = (from: number, reach: number, drop: number, count: number) => {
		const layers = ["", "", ""];
		let wood = "";
		for (let twig = 0; twig < count; twig++) {
			const [long, low] = [reach * (1 - twig * 0.24), drop * (0.36 + twig * 0.3)];
			wood += `M${from} ${-20 + twig * 30}q${Math.round(long * 0.5)} ${Math.round(low * 0.2)} ${Math.round(long)} ${Math.round(low)}`;
			for (let i = 1; i <= 5; i++) {
				const t = i / 5;
				const x = from + long * t;
				const y = -20 + twig * 30 + low * (0.4 * t * (1 - t) + t * t);
				for (const side of [-1, 1]) {
					const turn = Math.atan2(low, long) + side * (0.6 + random() * 0.5);
					layers[Math.floor(random() * 3)] += leaf(x, y, 62 + random() * 28, turn);
				}
			}
		}
		const deep = mix(color, shaded(color), 0.7);
		return (
			line(wood, mix(deep, "#7a5238", 0.6), 7) +
			shape(layers[0], deep) +
			shape(layers[1], color) +
			shape(layers[2], light(color, 0.2))
		);
	};
	const [left, right] = choice(site.variety, 14, TWIGS);
	const both =
		(left ? bough(-10, 330, 250, left) : "") + (right ? bough(site.width + 10, -290, 240, right) : "");
	return at(0, site.hiddenAbove, both);
}
