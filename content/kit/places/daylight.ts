import { centred, fadingFrom, glow } from "../gradients";
import { type Markup, shaded, shape, times } from "../shapes";
import { choice, lot } from "../variety";
import { skylightOf } from "./ceiling";
import type { Spot } from "./inFront";
import type { Site } from "./place";
import { FLOOR, screensOf, UP, WIDTH } from "./sizes";
import { sunlightOf, sunOn } from "./sunlight";

// How the day comes into a room: through the window that one sees there, through the one in its ceiling, or from the side where
// the eye is, through a window, blinds, leaves or an open door. On some days no ray of sun falls in.

/** The light of a window on the wall: where it begins, its panes, and the bars between them. */
interface Panes {
	readonly left: number;
	readonly top: number;
	readonly columns: number;
	readonly rows: number;
	readonly wide: number;
	readonly high: number;
	readonly bar: number;
	/** A twig before it throws its shadow, too. */
	readonly twig?: boolean;
}

const panes = (
	left: number,
	top: number,
	columns: number,
	rows: number,
	wide: number,
	high: number,
	bar = 14,
): Panes => ({
	left,
	top,
	columns,
	rows,
	wide,
	high,
	bar,
});

/** What falls in from the side: panes, or something else. */
const FALLS = [
	panes(420, 330, 2, 2, 134, 180),
	{ ...panes(130, 330, 2, 2, 150, 170), twig: true },
	panes(110, 350, 1, 11, 300, 17, 15),
	"nothing",
	"door",
	panes(100, 330, 3, 1, 108, 330, 16),
	{ ...panes(440, 340, 2, 1, 150, 330), twig: true },
	panes(470, 340, 5, 5, 46, 52, 10),
	"nothing",
	panes(430, 350, 1, 12, 270, 14, 17),
	"door",
	panes(130, 340, 3, 3, 88, 104, 12),
] as const;

/** The shadow of a twig with its leaves: it comes from the right. */
const TWIG = [
	[300, 30, 200],
	[262, 44, 150],
	[222, 62, 215],
	[190, 82, 130],
	[150, 104, 205],
	[128, 128, 120],
	[92, 146, 190],
	[66, 176, 150],
]
	.map(([x = 0, y = 0, turn = 0], i) => {
		const [far, wide] = [78 - (i % 3) * 10, 21];
		const [cos, sin] = [Math.cos((turn * Math.PI) / 180), Math.sin((turn * Math.PI) / 180)];
		const at = (along: number, aside: number) =>
			`${Math.round(along * cos - aside * sin)} ${Math.round(along * sin + aside * cos)}`;
		return `M${x} ${y}q${at(far / 2, wide)} ${at(far, 0)}q${at(-far / 2, -wide)} ${at(-far, 0)}z`;
	})
	.join("");

/** What the sun does in a room that has no window in sight. */
const fallOf = ({ variety }: Site) => choice(variety, 61, FALLS);

/** Where such a light lies on the wall, or that of the day at all. */
function fromSide(site: Site): number {
	const fall = fallOf(site);
	if (fall === "nothing") return 190;
	return fall === "door" ? doorAt(site) : fall.left + (fall.columns * (fall.wide + fall.bar)) / 2;
}

/** Where the light of an open door falls. */
const doorAt = ({ variety }: Site) => (lot(variety, 62) < 0.5 ? 330 : 500);

/** Where the wall of a room is brightest. */
export function brightest(site: Site): number {
	const { width, windows } = site;
	const middle = width / 2;
	const [first] = [...windows].sort((a, b) => Math.abs(a.x - middle) - Math.abs(b.x - middle));
	return first?.x ?? middle + (skylightOf(site) ?? fromSide(site) - WIDTH / 2);
}

const slanted = ({ left, top, columns, rows, wide, high, bar }: Panes, slope: number) =>
	times(columns * rows, (i) => {
		const x = (i % columns) * (wide + bar);
		const y = Math.round(top + x * slope) + Math.floor(i / columns) * (high + bar);
		const down = Math.round(wide * slope);
		return `M${left + x} ${y}l${wide} ${down}v${high}l${-wide} ${-down}z`;
	});

/** The wall of a room by day: it is brightest beside where the light comes in. */
export function litWall(site: Site): Markup {
	const sun = sunOn(site, site.wall);
	const bright = brightest(site);
	return centred(
		bright,
		520,
		480,
		[
			[0, sun, 0.66],
			[0.5, sun, 0.2],
			[1, sun, 0],
		],
		(fill) => shape(`M${bright - 480} 180h960V${FLOOR - 34}h-960z`, fill),
	);
}

/** What of the sun falls on the wall, or on what hangs there: on that it is fainter, so that one sees what it is. */
export function sunOnWall(site: Site, onThings = false): Markup {
	const { width, windows } = site;
	const fall = fallOf(site);
	if (windows.length || fall === "nothing" || skylightOf(site) !== undefined) return "";
	const sun = sunOn(site, site.wall);
	const { slope } = sunlightOf(site);
	const strength = onThings ? 0.22 : 0.66;
	return screensOf(width)
		.map((screen) => {
			const from = width / 2 + (screen - 0.5) * WIDTH;
			const door = from + doorAt(site) - 90;
			const [top, low, d] =
				fall === "door"
					? [540, FLOOR, `M${door} ${FLOOR - 34}V560l180 ${Math.round(180 * slope)}V${FLOOR - 34}z`]
					: [fall.top, fall.top + 520, slanted({ ...fall, left: from + fall.left }, slope)];
			return fadingFrom(
				top,
				low,
				[
					[0, sun, strength],
					[1, sun, strength * 0.6],
				],
				(fill) =>
					shape(d, fill) + (fall !== "door" && fall.twig && !onThings ? twig(site, fall, from, slope) : ""),
			);
		})
		.join("");
}

/** It lies as aslant as the light. */
const twig = (
	{ wall }: Site,
	{ left, top, columns, rows, wide, high }: Panes,
	from: number,
	slope: number,
): Markup =>
	`<g transform="matrix(${(columns * wide) / 350} ${slope * 0.85} 0 ${(rows * high) / 300} ${from + left} ${top + 14})" fill="${shaded(wall)}" fill-opacity=".5"><path d="${TWIG}"/><path d="M350 6Q180 60 40 220l6 4Q190 70 352 12z"/></g>`;

/** The sun that has come through a window in sight: on the floor before it, pane by pane, and in the air on its way there. */
function through(site: Site, { x, y, width, height }: Spot, panes: number): Markup {
	const { strength, deep } = sunlightOf(site);
	const sun = sunOn(site, site.floor);
	// It keeps to the middle of the picture, where people stand.
	const aside = x - site.width / 2;
	const slant = choice(site.variety, 44, [0.25, 0.5, 0.75]) * (aside > 60 ? -0.8 : 1);
	const top = FLOOR + 52;
	const low = top + Math.round(deep * 2.3);
	const glass = Math.min(width, 330) - 36;
	const at = (share: number, down: number) =>
		Math.round(x + (down - top) * slant + (share - 0.5) * (glass + (down - top) * 0.5));
	const middle = top + deep;
	const d = times(panes * 2, (i) => {
		const column = i % panes;
		const [from, to] = i < panes ? [top, middle - 5] : [middle + 5, low];
		const [left, right] = [column / panes + 0.02, (column + 1) / panes - 0.02];
		return `M${at(left, from)} ${from}H${at(right, from)}L${at(right, to)} ${to}H${at(left, to)}z`;
	});
	const [upper, sill] = [y - height / 2 + 14, y + height / 2 - 24];
	/** The light in the air, so much narrower on both sides: several of them have soft edges. */
	const shaft = (edge: number) => {
		const [left, right] = [x - glass / 2 + edge, x + glass / 2 - edge];
		const [from, to] = [at(0, low) + edge * 1.6, at(1, low) - edge * 1.6];
		return slant > 0
			? `M${left} ${upper}H${right}L${to} ${low}H${from}L${left} ${sill}z`
			: `M${right} ${upper}H${left}L${from} ${low}H${to}L${right} ${sill}z`;
	};
	return (
		fadingFrom(
			upper,
			low,
			[
				// It has no edge in the window itself.
				[0, sun, 0],
				[0.3, sun, 0.07],
			],
			(fill) => [0, 14, 28].map((edge) => shape(shaft(edge), fill)).join(""),
		) +
		fadingFrom(
			top,
			low,
			[
				[0, sun, strength * 0.85],
				[1, sun, strength * 0.5],
			],
			(fill) => shape(d, fill),
		)
	);
}

/** The day on the floor of a room, over its furniture. */
export function dayOnFloor(site: Site): Markup {
	const { width, windows, variety } = site;
	const { strength } = sunlightOf(site);
	const sun = sunOn(site, site.floor);
	if (windows.length)
		return windows
			.slice(0, 3)
			.map((one) =>
				one.window === "dim"
					? glow(one.x, FLOOR + 150, 300, 100, sun, 0.4)
					: through(site, one, choice(variety, 63, [2, 2, 3, 1])),
			)
			.join("");
	const above = skylightOf(site);
	const fall = fallOf(site);
	return screensOf(width)
		.map((screen) => {
			const middle = width / 2 + screen * WIDTH;
			if (above !== undefined)
				return through(site, { x: middle + above, y: 20, width: 250, height: 2 * (20 - UP) }, 2);
			if (fall !== "door") return glow(middle - 60, FLOOR + 170, 380, 120, sun, 0.5);
			const x = middle - WIDTH / 2 + doorAt(site);
			return fadingFrom(
				FLOOR,
				FLOOR + 520,
				[
					[0, sun, strength],
					[1, sun, strength * 0.4],
				],
				(fill) => shape(`M${x - 90} ${FLOOR + 4}h180L${x + 40} ${FLOOR + 520}h-320z`, fill),
			);
		})
		.join("");
}
