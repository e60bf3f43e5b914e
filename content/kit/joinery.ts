import { fading } from "./gradients";
import { dark, doubled, light, line, type Markup, nameOf, shape } from "./shapes";

// What a joiner does to all large furniture: panels, legs, handles, and the shadow beneath an edge that juts out.

const whole = Math.round;

/** The outline of a board or a panel, as a part of a path. */
export function plate(x: number, y: number, width: number, height: number, round = 8): string {
	const r = whole(Math.max(0, Math.min(round, width / 2, height / 2)));
	const [w, h] = [whole(width) - 2 * r, whole(height) - 2 * r];
	return `M${whole(x) + r} ${whole(y)}h${w}q${r} 0 ${r} ${r}v${h}q0 ${r} ${-r} ${r}h${-w}q${-r} 0 ${-r} ${-r}v${-h}q0 ${-r} ${r} ${-r}z`;
}

/** The same with an arch instead of its upper edge. */
export function arched(x: number, y: number, width: number, height: number, rise = width / 5): string {
	const [w, up] = [whole(width), whole(Math.min(rise, height / 3))];
	const h = whole(height) - up;
	return `M${whole(x)} ${whole(y) + up}q${whole(w / 2)} ${-2 * up} ${w} 0v${h}h${-w}z`;
}

/** A thin dark line and a light one beside it, as where a panel is let in or boards meet. */
export const groove = (d: string, width = 3): Markup =>
	doubled(
		d,
		`stroke="#4a2412" stroke-opacity=".32" stroke-width="${width}"`,
		'x="2" y="3" stroke="#fffaf0" stroke-opacity=".5"',
	);

/** What an edge throws on the front below it. */
export const underEdge = (x: number, y: number, width: number, height = 18): Markup =>
	fading(
		[
			[0, "#4a2412", 0.36],
			[1, "#4a2412", 0],
		],
		(fill) => shape(`M${whole(x)} ${whole(y)}h${whole(width)}v${height}h${-whole(width)}z`, fill),
	);

/** Handles or knobs on a front: the path has a stroke for each. */
export const handles = (d: string, color: string, width = 9): Markup =>
	doubled(
		d,
		`stroke="${color}" stroke-width="${width}" stroke-linecap="round"`,
		`x="-1" y="-2" stroke="${light(color, 0.5)}" stroke-width="${whole(width / 3)}"`,
	);

/** Turned legs around these middles: a block, a ring, a shaft that tapers, and a small foot. */
export function turnedLegs(
	middles: readonly number[],
	top: number,
	bottom: number,
	width: number,
	color: string,
): Markup {
	const r = whole(width / 2);
	const slim = whole(width * 0.24);
	const block = whole(Math.min(58, (bottom - top) * 0.36));
	const ring = top + block;
	const foot = bottom - 14;
	const legs = middles.map(
		(x) =>
			`M${whole(x) - r} ${top}h${2 * r}v${block}l-4 4q7 5 0 10L${whole(x) + slim} ${foot}q${r} 7 0 14h${-2 * slim}q${-r} -7 0 -14L${whole(x) - r + 4} ${ring + 14}q-7 -5 0 -10l-4 -4z`,
	);
	const lights = middles.map((x) => `M${whole(x) - 5} ${ring + 20}L${whole(x) - 2} ${foot - 6}`);
	return (
		shape(legs.join(""), color) +
		line(lights.join(""), light(color, 0.28), 4) +
		line(middles.map((x) => `M${whole(x) - r + 4} ${ring + 4}h${2 * r - 8}`).join(""), dark(color, 0.3), 3)
	);
}

/** Many pieces as one path, each with its shade at the lower right. */
export function inRelief(d: string, color: string, shade: string, by = 3): Markup {
	const id = `v${nameOf(d)}`;
	return `<g fill="${shade}"><path id="${id}" d="${d}" transform="translate(${by} ${by})"/></g><use href="#${id}" x="-${by}" y="-${by}" fill="${color}"/>`;
}
