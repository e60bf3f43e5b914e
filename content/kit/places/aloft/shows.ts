/*
 * Draws a row of studio lamps on a truss, and a chandelier, as markup for a site. In both, what
 * holds them up is drawn straight, while the lamps or the whole chandelier sit in turned groups.
 * Colours written in capitals shine: solid gives them a light of their own instead of one from the
 * upper left.
 */
import { fading } from "../../gradients";
import { boxes, dark, dots, light, line, type Markup, shape } from "../../shapes";
import type { Site } from "../place";
import { aloft, cords, glowing, hanging, ring, shadow, solid } from "./parts";

// What hangs over guests and cameras.

/** Lamps of a studio, and the microphone that must not be in the picture. */
export function spotlights(site: Site): Markup {
	const metal = aloft(site, "#3f4560", 0.7);
	// The lamp is drawn round its own middle, then turned and moved to (x, 118). A negative turn
	// swings the beam to the right: with -24 at -190 its end, 300 below, moves by about 122,
	// towards the middle of the room. The beam comes first, so that the housing covers its start.
	const one = (x: number, turn: number, tint: string) =>
		line(`M${x} 44V70`, dark(metal, 0.2), 12) +
		`<g transform="translate(${x} 118) rotate(${turn})">${fading(
			[
				[0, tint, 0.5],
				[1, tint, 0],
			],
			(fill) => shape("M-46 50H46L120 300H-120z", fill),
		)}${solid("M-40 -56H40L50 34H-50z", metal)}${shape("M-52 30H52L78 72H-78z", dark(metal, 0.3))}<ellipse cy="50" rx="56" ry="17" fill="${tint}"/>${line("M-26 -36h52M-28 -20h56", light(metal, 0.3), 5)}</g>`;
	// The foot of 210 in PIECES leaves out the beams: that of the middle lamp fades out near 118 +
	// 300 = 418.
	return (
		cords(
			site,
			[
				[-230, 10],
				[230, 10],
			],
			7,
		) +
		line("M-290 12H290M-290 46H290", light(metal, 0.14), 10) +
		line(
			"M-280 46L-246 12L-212 46L-178 12L-144 46L-110 12L-76 46L-42 12L-8 46L26 12L60 46L94 12L128 46L162 12L196 46L230 12L264 46",
			metal,
			6,
		) +
		one(-190, -24, "#FFE6A8") +
		one(0, 6, "#FFF6DC") +
		one(184, 26, "#FFD0B0")
	);
}

/** A chandelier with candles, which hangs a little askew. */
export function chandelier(site: Site): Markup {
	const gold = aloft(site, "#d2a04c", 0.72);
	const glass = light(site.wall, 0.74);
	// Where the outer candles stand. The middle one is added as 0 below, and the tests on x lift
	// it by 40, so no arm may be at 0.
	const arms = [-206, -112, 112, 206];
	// glowing has to come last: unless it is day it returns capitals, by which solid knows that
	// the flame shines.
	const flame = glowing(site, aloft(site, "#f6c65c", 0.85));
	return (
		cords(site, [[0, -50]], 8) +
		`<g transform="rotate(-4)">${
			shadow("M-210 70Q-100 190 0 190T210 70z") +
			line(arms.map((x) => `M0 150Q${x * 0.5} 214 ${x * 0.86} 150T${x} 66`).join(""), gold, 12) +
			line("M-206 70Q-110 168 0 60Q110 168 206 70", glass, 6) +
			dots(glass, 17, [
				[-170, 102],
				[-130, 118],
				[-86, 110],
				[-44, 84],
				[44, 84],
				[86, 110],
				[130, 118],
				[170, 102],
				[-206, 132],
				[206, 132],
				[-112, 152],
				[112, 152],
			]) +
			boxes(
				light(site.wall, 0.8),
				[...arms, 0].map((x) => [x - 11, x ? 4 : -36, 22, 56] as const),
			) +
			solid([...arms, 0].map((x) => ring(x, x ? -14 : -54, 10, 18)).join(""), flame) +
			solid(arms.map((x) => `M${x - 28} 56h56q-4 22 -28 22t-28 -22z`).join(""), gold) +
			hanging(
				"M-20 -60H20L12 10Q60 40 50 90Q40 128 16 140L26 200Q0 232 -26 200L-16 140Q-40 128 -50 90Q-60 40 -12 10z",
				gold,
			) +
			shape("M0 214l18 30l-18 38l-18 -38z", glass) +
			line("M-28 60q-4 30 10 52", light(gold, 0.5), 8)
		}</g>`
	);
}
