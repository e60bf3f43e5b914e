import { aslant } from "../gradients";
import { again, box, boxes, channels, dark, light, line, type Markup, mix, shaded, shape } from "../shapes";
import { choice } from "../variety";
import { deepAbove, sunbeams, wallShade } from "./air";
import { ceiling } from "./ceiling";
import { FLOOR, type Site } from "./place";
import { sunlightOf } from "./sunlight";

/** Numbers from one up to another, so far apart. */
export const steps = (from: number, to: number, step: number) =>
	Array.from({ length: Math.max(0, Math.ceil((to - from) / step)) }, (_, i) => from + i * step);

export type WallStyle =
	| "plain"
	| "stripes"
	| "dots"
	| "tiles"
	| "diamonds"
	| "panels"
	| "bricks"
	| "planks"
	| "leaves"
	| "wood"
	| "linen"
	| "scallops";

/** Up to where a wall has tiles. */
const TILED = 430;

/** Tiles are deeper than the plaster above them, so that a white basin and whoever stands there are seen before them. */
function glazeOf(color: string): string {
	const [red = 0, green = 0, blue = 0] = channels(color);
	const pale = Math.max(0, Math.min(1, (red + green + blue) / 765 - 0.35)) * 2;
	return mix(color, shaded(color), pale);
}

/** The panelled lower part of a wall, below its rail: deeper than the wall, so that light and shade divide a room. */
function dado({ width, wall: color }: Site, top = 740): Markup {
	const wood = mix(color, shaded(shaded(color)), 0.8);
	const list = steps(18, width, 150).map((x) => [x, top + 38, 114, FLOOR - top - 92] as const);
	const shifted = (by: number) => list.map(([x, y, wide, high]) => [x + by, y + by, wide, high] as const);
	return (
		box(0, top, width, FLOOR - top, wood) +
		boxes(dark(wood, 0.26), shifted(-3)) +
		boxes(light(wood, 0.3), shifted(3)) +
		boxes(mix(wood, shaded(wood), 0.16), list) +
		box(0, top + 12, width, 9, dark(wood, 0.3)) +
		box(0, top - 6, width, 18, light(color, 0.3)) +
		box(0, top + 5, width, 3, dark(color, 0.1))
	);
}

/** Frames of plaster on the upper part of a wall. */
function mouldings({ width, wall: color }: Site): Markup {
	const d = steps(0, width, 300)
		.map((x) => `M${x + 36} 330h228v318h-228z`)
		.join("");
	return `<path d="${d}" transform="translate(3 3)" fill="none" stroke="${light(color, 0.5)}" stroke-width="8"/><path d="${d}" fill="none" stroke="${dark(color, 0.12)}" stroke-width="5"/>`;
}

/** A wall from the top of the picture down to the floor, with its skirting. Of several styles a place gets one. */
export function wall(
	site: Site,
	style: WallStyle | readonly [WallStyle, ...WallStyle[]],
	skirting = dark(site.floor, 0.35),
): Markup {
	const { width, wall: color } = site;
	const base = site.indoors
		? aslant(
				[
					[0, site.sunlit ? mix(light(color, 0.3), sunlightOf(site).sun, 0.35) : light(color, 0.2)],
					[0.4, mix(color, shaded(color), 0.25)],
					[1, mix(color, shaded(color), 0.85)],
				],
				(fill) => box(0, 0, width, FLOOR + 4, fill),
			)
		: box(0, 0, width, FLOOR + 4, color);
	const pale = light(color, 0.35);
	const deep = dark(color, 0.06);
	const patterns: Record<WallStyle, () => Markup> = {
		plain: () =>
			site.indoors
				? boxes(deep, [...steps(150, width, 300).map((x) => [x, 0, 4, FLOOR] as const), [0, 560, width, 4]])
				: "",
		stripes: () =>
			boxes(
				light(color, 0.22),
				steps(4, width, 61).map((x, i) => [x, 0, i % 2 ? 26 : 34, FLOOR]),
			) + (site.indoors ? dado(site) : ""),
		dots: () => {
			const rows = steps(60, FLOOR - 20, 90).map((y, r) => `M${r % 2 ? 70 : 25} ${y}H${width}`);
			const dotted = `<path d="${rows.join("")}" stroke="${light(color, 0.25)}" stroke-width="20" stroke-linecap="round" stroke-dasharray=".1 90"/>`;
			return dotted + (site.indoors ? dado(site) : "");
		},
		tiles: () => {
			const glaze = site.indoors ? glazeOf(color) : color;
			/** Some of them are glazed: short strokes as broad as they are long. */
			const glazed = (color: string, ...parts: number[]) => {
				const d = steps(TILED + 22, FLOOR, 75).flatMap((y, r) =>
					steps(0, width, 75)
						.filter((_, i) => parts.includes((i * 7 + r * 5 + ((i * r) % 4)) % 9))
						.map((x) => `M${x + 5} ${y + 40}h70`),
				);
				return `<path d="${d.join("")}" stroke="${color}" stroke-width="70"/>`;
			};
			return (
				(site.indoors
					? aslant(
							[
								[0, light(glaze, 0.16)],
								[0.5, glaze],
								[1, mix(glaze, shaded(glaze), 0.5)],
							],
							(fill) => box(0, TILED, width, FLOOR - TILED, fill),
						)
					: "") +
				glazed(mix(glaze, shaded(glaze), 0.22), 2) +
				glazed(light(glaze, 0.14), 5, 7) +
				// The joints are the dashes of one broad line each way.
				`<g stroke="${site.indoors ? light(glaze, 0.34) : pale}" stroke-dasharray="5 70"><path d="M0 ${(TILED + FLOOR) / 2}H${width}" stroke-width="${FLOOR - TILED}"/><path d="M${width / 2} ${TILED + 22}V${FLOOR}" stroke-width="${width}"/></g>` +
				box(0, TILED, width, 24, mix(glaze, shaded(glaze), 0.6)) +
				box(0, TILED, width, 6, light(glaze, 0.5))
			);
		},
		diamonds: () => {
			const [top = 0, ...others] = steps(site.indoors ? 190 : -30, site.indoors ? 740 : FLOOR - 60, 150);
			const row = steps(15, width, 130).map((x) => `M${x} ${top}l26 40l-26 40l-26 -40z`);
			return (
				again(
					shape(row.join(""), light(color, 0.22)),
					others.map((y) => [0, y - top]),
				) + (site.indoors ? dado(site) : "")
			);
		},
		panels: () => mouldings(site) + dado(site, 690),
		bricks: () => {
			if (site.indoors) {
				// Most of them are under the plaster.
				const rows = steps(207, FLOOR - 30, 46).map((y, r) => `M${((r * 5) % 7) * -60 - 57} ${y}H${width}`);
				return `<path d="${rows.join("")}" stroke="${deep}" stroke-width="40" stroke-dasharray="114 246 114 6 114 366"/>`;
			}
			return boxes(
				deep,
				steps(0, FLOOR, 46).flatMap((y, r) =>
					steps(r % 2 ? -60 : 0, width, 120)
						.filter((_, i) => (i + r * 2) % 5 < 3)
						.map((x) => [x + 3, y + 3, 114, 40] as const),
				),
			);
		},
		planks: () =>
			boxes(
				deep,
				steps(70, width, 76).map((x) => [x, 0, 6, FLOOR]),
			) +
			boxes(
				pale,
				steps(0, width, 152).map((x) => [x, 0, 70, FLOOR]),
			),
		leaves: () => {
			const sprigs = [190, 340].flatMap((y, r) =>
				steps(r % 2 ? 20 : 98, width, 156).map(
					(x) => `M${x} ${y}q26-6 34-34q-30 2-34 34q-2-32-32-38q2 30 32 38z`,
				),
			);
			return (
				again(shape(sprigs.join(""), mix(color, shaded(color), 0.55)), [[0, 300]]) +
				(site.indoors ? dado(site) : "")
			);
		},
		wood: () => {
			const wood = mix("#b98257", color, 0.22);
			const top = 600;
			return (
				box(0, top, width, FLOOR - top, wood) +
				boxes(
					light(wood, 0.12),
					steps(0, width, 180).map((x) => [x, top, 60, FLOOR - top]),
				) +
				boxes(
					dark(wood, 0.22),
					steps(58, width, 60).map((x) => [x, top, 4, FLOOR - top]),
				) +
				box(0, top - 14, width, 24, light(wood, 0.2)) +
				box(0, top + 10, width, 8, dark(wood, 0.34))
			);
		},
		linen: () => {
			const threads = (from: number, tint: string) =>
				`<path d="${steps(from, FLOOR, 36)
					.map((y, r) => `M${((r * 37) % 90) - 90} ${y}H${width}`)
					.join("")}" stroke="${tint}" stroke-width="5" stroke-dasharray="120 26 60 40"/>`;
			return threads(170, deep) + threads(188, light(color, 0.2));
		},
		scallops: () => {
			const rows = steps(180, 790, 66).map(
				(y, r) =>
					`M${r % 2 ? -66 : 0} ${y}${steps(0, width + 66, 132)
						.map(() => "q66 124 132 0")
						.join("")}`,
			);
			return line(rows.join(""), light(color, 0.26), 6) + (site.indoors ? dado(site) : "");
		},
	};
	return (
		base +
		patterns[typeof style === "string" ? style : choice(site.variety, 9, style)]() +
		wallShade(site) +
		(site.indoors ? deepAbove(site) + ceiling(site) : sunbeams(site)) +
		(site.indoors
			? box(0, FLOOR - 34, width, 38, skirting) +
				box(0, FLOOR - 34, width, 8, light(skirting, 0.35)) +
				box(0, FLOOR - 20, width, 3, dark(skirting, 0.2)) +
				box(0, FLOOR - 3, width, 7, dark(skirting, 0.35))
			: box(0, FLOOR - 20, width, 24, skirting) + box(0, FLOOR - 20, width, 5, light(skirting, 0.25)))
	);
}
