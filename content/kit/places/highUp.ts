import { box, boxes, dark, dots, faint, light, type Markup, mix, shape } from "../shapes";
import { CEILING, shade } from "./air";
import type { Site } from "./place";

// What halls and houses have high up on their walls, where only tall screens look. All of it ends above 303, where ordinary
// screens begin.

const UPPER = CEILING + 26;

/** A row of windows right under the ceiling, through which one sees only light. */
export function transoms(site: Site): Markup {
	const { width, wall, sky } = site;
	const frame = mix(wall, light(wall, 0.7), 0.7);
	const list = Array.from({ length: Math.ceil(width / 225) }, (_, i) => i * 225 + 16);
	const pane = mix(wall, (site.dark ? sky.top : sky.low).toLowerCase(), 0.65);
	return (
		boxes(
			dark(wall, 0.14),
			list.map((x) => [x + 6, UPPER + 24, 193, 92]),
		) +
		boxes(
			frame,
			list.map((x) => [x, UPPER + 16, 193, 92]),
		) +
		boxes(
			pane,
			list.flatMap((x) => [
				[x + 10, UPPER + 26, 82, 72],
				[x + 101, UPPER + 26, 82, 72],
			]),
		) +
		faint(
			site.dark ? 0.1 : 0.5,
			shape(
				list
					.map((x) => `M${x + 40} ${UPPER + 26}h26l-40 72h-16v-18zM${x + 140} ${UPPER + 26}h14l-40 72h-13z`)
					.join(""),
				"#ffffff",
			),
		)
	);
}

/** The floor above, from outside: the lower part of its windows, their flowers, and the moulding below. */
export function upstairs(site: Site): Markup {
	const { width, wall, dark: night } = site;
	const stone = mix(wall, "#f3e6d6", 0.5);
	const list = Array.from({ length: Math.ceil(width / 300) }, (_, i) => i * 300 + 70);
	const leaves = mix(wall, "#5f8f62", 0.6);
	return (
		boxes(
			dark(wall, 0.2),
			list.map((x) => [x + 8, 0, 168, 178]),
		) +
		boxes(
			stone,
			list.map((x) => [x, 0, 168, 168]),
		) +
		boxes(
			night ? "#E8C77A" : mix(wall, "#a9cfe0", 0.65),
			list.flatMap((x) => [
				[x + 14, 0, 64, 150],
				[x + 90, 0, 64, 150],
			]),
		) +
		boxes(
			dark(stone, 0.1),
			list.map((x) => [x - 14, 164, 196, 16]),
		) +
		dots(
			leaves,
			44,
			list.flatMap((x) => [0, 1, 2, 3, 4].map((i) => [x + 12 + i * 36, 146 + (i % 2) * 8] as const)),
		) +
		dots(
			mix(wall, "#f08f8a", 0.6),
			15,
			list.flatMap((x) => [0, 1, 2, 3].map((i) => [x + 26 + i * 38, 138 + (i % 2) * 14] as const)),
		) +
		boxes(
			mix(wall, "#9a5a40", 0.6),
			list.map((x) => [x - 4, 158, 176, 30]),
		) +
		box(0, 236, width, 24, stone) +
		box(0, 236, width, 6, light(stone, 0.4)) +
		shade(width, "#4a2412", 260, 46, [0, 0.28], [1, 0])
	);
}
