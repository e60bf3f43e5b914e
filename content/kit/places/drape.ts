import { fadingFrom } from "../gradients";
import { dark, light, line, type Markup, mix, shape } from "../shapes";
import { choice } from "../variety";
import { toned } from "./air";
import { isFreeAbove } from "./aloft/free";
import { painted } from "./painted";
import type { Site } from "./place";

// What hangs in an upper corner of some rooms, quite near, where only tall screens look: it frames the picture. It is drawn
// for the left corner.

/** The folds of a curtain: where each begins above, and where it ends in the cord that gathers them. */
const FOLDS = [
	[46, 8],
	[128, 28],
	[208, 50],
	[286, 72],
	[362, 94],
] as const;

/** A fold that is deepest half way down, from one edge to the other. */
const fold = (top: number, foot: number, deep: number) =>
	`M${top} -440C${top + 6} 20 ${foot + top * 0.42} 210 ${foot} 396C${foot + top * 0.42 + deep} 216 ${top + deep + 8} 30 ${top + deep * 0.5} -440z`;

/** A heavy curtain, gathered by a cord at the side. */
function cloth(site: Site): Markup {
	const dyed = mix(painted(site), site.wall, 0.15);
	const [bright, plain, deep] = [toned(dyed, 0.15), toned(dyed, 0.5), toned(dark(dyed, 0.05), 0.8)];
	const cord = toned(choice(site.variety, 65, ["#d9b36a", "#c98f6b", "#e4d3b0"]), 0.3);
	return (
		// What hangs below the cord opens again.
		fadingFrom(
			396,
			540,
			[
				[0, deep],
				[0.4, plain],
				[1, toned(dyed, 0.8)],
			],
			(fill) => shape("M0 396H104Q112 450 158 520Q120 544 88 528Q50 548 0 532z", fill),
		) +
		shape(
			"M36 402Q40 470 66 534Q46 540 26 536Q34 470 28 402zM78 402Q92 470 120 534Q106 536 94 530Q84 470 70 402z",
			deep,
		) +
		fadingFrom(
			-440,
			400,
			[
				[0, plain],
				[0.6, bright],
				[1, plain],
			],
			(fill) => shape("M0 -440H440C440 30 262 190 118 400H0z", fill),
		) +
		shape(FOLDS.map(([top, foot]) => fold(top, foot, 34)).join(""), deep) +
		shape(FOLDS.map(([top, foot]) => fold(top + 38, foot + 6, 9)).join(""), light(bright, 0.16)) +
		shape("M440 -440C440 30 262 190 118 400H108C246 190 420 30 420 -440z", light(plain, 0.3)) +
		shape("M0 384Q60 404 118 380Q130 394 122 410Q62 432 0 414z", cord) +
		line("M0 400Q60 418 122 396", dark(cord, 0.2), 4)
	);
}

/** So far in and down it reaches. */
const REACH = { in: 330, down: 420 } as const;

/** Where there is less room, it is smaller. */
const SIZES = [1.05, 0.78] as const;

/** The corner in which it hangs, and how large it is. */
export interface DrapeAt {
	readonly side: -1 | 1;
	readonly size: number;
}

/** Finds an upper corner in which nothing of the level is. */
export function drapeAt(site: Site): DrapeAt | undefined {
	const { width, variety, hiddenAbove } = site;
	const first = choice(variety, 63, [-1, 1] as const);
	return SIZES.flatMap((size) =>
		[first, first === 1 ? -1 : 1].map((side) => ({ side, size }) as DrapeAt),
	).find(({ side, size }) => {
		const half = (REACH.in * size) / 2;
		return isFreeAbove(site, side < 0 ? half : width - half, half, hiddenAbove + REACH.down * size);
	});
}

/** So high that on small phones its tail doesn't look out by itself. */
const RAISED = -115;

/** Draws it there. */
export const drape = (site: Site, { side, size }: DrapeAt): Markup =>
	`<g transform="translate(${side < 0 ? 0 : site.width} ${RAISED}) scale(${-side * size} ${size})">${cloth(site)}</g>`;
