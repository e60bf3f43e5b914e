import { fadingFrom, heaped } from "../gradients";
import { box, dark, light, line, type Markup, mix, nameOf, shaded, shape, times } from "../shapes";
import { choice } from "../variety";
import { litAbove, toned } from "./air";
import { leaf } from "./foliage";
import type { Spot } from "./inFront";
import type { Site } from "./place";
import { blade, leaves, palm, swords } from "./potted";
import { armchair, chair, cloth, seats } from "./seats";
import { HEIGHT } from "./sizes";

// What is nearest to the eye, in the lower corners: it frames the picture, and gives it depth. All of it grows up from below
// the edge at y = 0, counted from the side of the screen, and is darker and plainer than whatever the level shows. At the end
// a tray goes, and the ground below the edge is seen: what stands there has a foot.

/** Half of what every phone shows of a place's width. */
const HALF = 375;
/** How far it reaches into the picture, and up. */
const REACH = { in: 170, up: 215 } as const;
/** It grows smaller where something stands, but no smaller than that. */
const SIZES = [1.35, 1.15, 0.95, 0.75, 0.6] as const;

/** Tall grass. */
function grass({ floor }: Site): Markup {
	const green = mix(floor, "#6ba567", 0.6);
	const tuft = (shift: number, size: number) =>
		times(5, (i) => blade(-70 + i * 42 + shift, size * (1 - i * 0.15), (i % 3) * 24 - 12 + i * 4, 26));
	return (
		shape(`M-200 66Q-190 -44 -90 -46Q40 -46 150 40Q70 84 -200 66z${tuft(0, 190)}`, toned(green, 0.95)) +
		shape(tuft(14, 120), toned(green, 0.4))
	);
}

/** A shrub; at the end of a level one may see where it stands. */
function shrub({ wall }: Site): Markup {
	const green = mix("#5fa56e", wall, 0.12);
	/** Leaves all round a heap, and those on it that the light falls on. */
	const round = (x: number, y: number, radius: number, from: number, count: number) =>
		times(count, (i) => {
			const turn = from + i * 0.46;
			return leaf(x + Math.cos(turn) * radius, y + Math.sin(turn) * radius, 46, turn + 0.3, 0.36);
		});
	return (
		shape(
			round(-60, -50, 84, -2, 5) + round(40, -10, 62, -1.7, 5) + round(110, 40, 30, -1.6, 2),
			toned(green, 0.9),
		) +
		heaped(
			[
				[0, toned(light(green, 0.1), 0.1)],
				[1, toned(dark(green, 0.14), 1)],
			],
			[
				[104, 46, 42],
				[40, -4, 70],
				[-60, -44, 92],
				[-20, 50, 90],
			],
		) +
		shape(round(-64, -60, 30, -2.6, 5) + round(34, -10, 20, -2.4, 4), toned(light(green, 0.26), 0.2))
	);
}

/** A crate of fruit, as markets have them. */
function crate({ variety }: Site): Markup {
	const fruit = choice(variety, 45, ["#e8804a", "#d9584a", "#e0b04c"]);
	return (
		heaped(
			[
				[0, toned(light(fruit, 0.1), 0.2)],
				[1, toned(dark(fruit, 0.2), 0.9)],
			],
			[
				[-96, -84, 36],
				[-30, -92, 36],
				[36, -82, 36],
				[-64, -62, 36],
				[4, -64, 36],
			],
		) +
		litAbove("M-150 240V-62H78L70 240z", "#b98257", -70) +
		box(-150, -16, 226, 7, "#5f3a26") +
		box(-150, 36, 226, 7, "#5f3a26")
	);
}

/** Boulders. */
const rocks = ({ floor }: Site): Markup =>
	shape(
		"M-140 240V-110L-70 -150L10 -120L70 -30L150 20L160 62Q30 92 -140 74z",
		toned(dark(floor, 0.12), 0.9),
	) + shape("M-140 -110L-70 -150L10 -120L-24 -60L-140 -30zM70 -30L150 20L96 44L30 20z", toned(floor, 0.5));

/** A bank of snow, out of which a twig looks. */
const snow = ({ floor }: Site): Markup =>
	line("M-30 0L20 -150M4 -90L60 -130M-4 -70L-50 -124M14 -126L44 -166", "#7f7f9c", 9) +
	fadingFrom(
		-90,
		200,
		[
			[0, light(floor, 0.5)],
			[0.5, mix(floor, "#9dbce0", 0.7)],
			[1, "#86a8d4"],
		],
		(fill) => shape("M-240 92Q-220 -60 -110 -84Q-30 -100 40 -40T190 60Q60 110 -240 92z", fill),
	);

/** A dune with some blades on it. */
const dune = ({ floor }: Site): Markup =>
	shape(
		blade(-60, 180, -10, 16) + blade(-40, 210, 40, 16) + blade(-20, 150, 70, 16) + blade(6, 110, 84, 14),
		mix("#8fa06a", floor, 0.2),
	) + litAbove("M-250 96Q-220 -46 -110 -64Q-30 -78 50 -20T210 70Q60 116 -250 96z", floor, -80);

const ALL = {
	leaves,
	swords,
	palm,
	armchair,
	chair,
	seats,
	cloth,
	grass,
	shrub,
	crate,
	rocks,
	snow,
	dune,
} as const;
export type Near = keyof typeof ALL;

/** Plants stand higher, so that their pots are seen: leaves alone would make a jungle of a room. */
const POTTED: readonly Near[] = ["leaves", "swords", "palm"];
const RAISED = { by: 58, size: 0.82 } as const;

/** The ground grows darker towards the lower edge, so that the eye goes up to where it is bright. */
function dusk({ width, floor }: Site, lowEdge: number): Markup {
	const from = lowEdge - 230;
	const color = shaded(dark(floor, 0.25));
	return fadingFrom(
		from,
		lowEdge,
		[
			[0, color, 0],
			[1, color, 0.42],
		],
		(fill) => box(0, from, width, HEIGHT - from, fill),
	);
}

/** Somebody's legs take so much of his width: something near may look out behind them. */
const LEGS = 0.35;

/** What is so near stands in the shade, against the light in which people are: it grows deeper, but never grey. */
const inShade = ({ dark }: Site, drawn: Markup): Markup =>
	drawn.replace(/#[0-9a-f]{6}/g, (color) =>
		mix(mix(color, shaded(color), dark ? 0.85 : 0.5), "#1d1a40", dark ? 0.4 : 0.08),
	);

/** What is wider isn't in a corner. */
const WIDE = 700;

/** Whether it is a long table, under which only scraps would be seen. A way or another ground goes on below the edge. */
const isTable = ({ y, width, height, comesLater }: Spot, lowEdge: number) =>
	!comesLater && width >= WIDE && height > 200 && Math.abs(y + height / 2 - lowEdge) < 60;

/** Something near in each lower corner in which nothing of the level is. */
export function nearest(site: Site, kinds: readonly Near[]): Markup {
	const { lowEdge, inFront, middle, variety } = site;
	if (!lowEdge || !kinds.length || inFront.some((one) => isTable(one, lowEdge))) return "";
	const first = choice(variety, 43, [0, 1]);
	const corners = [-1, 1].flatMap((side, i) => {
		const edge = middle + side * HALF;
		const isFree = (size: number) =>
			!inFront.some(
				(one) =>
					!one.comesLater &&
					one.width < WIDE &&
					(edge - one.x) * side - (one.width / 2) * (one.lives ? LEGS : 1) < REACH.in * size &&
					one.y + one.height / 2 > lowEdge - REACH.up * size &&
					one.y - one.height / 2 < lowEdge,
			);
		// One corner is fuller than the other.
		const size = SIZES.slice(i === first ? 0 : 1).find(isFree);
		const kind = kinds[(variety + i) % kinds.length];
		if (!size || !kind) return [];
		const [up, scale] = POTTED.includes(kind)
			? [Math.round(RAISED.by * size), Math.round(RAISED.size * size * 100) / 100]
			: [0, size];
		const transform = `translate(${edge} ${lowEdge - up}) scale(${-side * scale} ${scale})`;
		return [{ transform, body: inShade(site, ALL[kind](site)) }];
	});
	const [left, right] = corners;
	const isTwice = left && left.body === right?.body;
	const id = isTwice ? ` id="v${nameOf(left.body)}"` : "";
	return (
		(site.indoors ? "" : dusk(site, lowEdge)) +
		corners
			.map(({ transform, body }, i) =>
				// The same in both corners is drawn once.
				isTwice && i
					? `<use href="#v${nameOf(body)}" transform="${transform}"/>`
					: `<g transform="${transform}"><g${id}>${body}</g></g>`,
			)
			.join("")
	);
}
