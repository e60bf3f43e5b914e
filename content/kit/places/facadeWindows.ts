import {
	at,
	box,
	boxes,
	dark,
	disc,
	dots,
	faint,
	light,
	line,
	type Markup,
	mix,
	shape,
	times,
} from "../shapes";
import { choice } from "../variety";
import type { Site } from "./place";

/** Where the windows of a tall house are, by their middles. */
const SPOTS = Array.from(
	{ length: 12 },
	(_, i) => [180 + (i % 3) * 270, 190 + Math.floor(i / 3) * 200] as const,
);

/** The same boxes at each of some windows. */
const each = (
	color: string,
	list: readonly (readonly [x: number, y: number, width: number, height: number])[],
	spots: readonly (readonly [number, number])[] = SPOTS,
) =>
	boxes(
		color,
		spots.flatMap(([x, y]) => list.map(([dx, dy, wide, high]) => [x + dx, y + dy, wide, high] as const)),
	);

/** The windows of a tall house, from outside: behind each lives somebody else. */
export function livedIn({ wall, variety, dark: night, sky }: Site): Markup {
	const shutters = mix(wall, choice(variety, 73, ["#5f9f98", "#7f8fc0", "#b8705a"]), 0.62);
	/** Closed shutters, flowers, washing, curtains, a cooler, nothing. */
	const lives = [
		boxes(shutters, [
			[-58, -64, 56, 128],
			[2, -64, 56, 128],
		]) +
			line(
				times(6, (i) => `M-50 ${i * 20 - 50}H-10M10 ${i * 20 - 50}H50`),
				dark(shutters, 0.16),
				4,
			),
		dots(
			"#5f9f68",
			34,
			[-48, -18, 14, 46].map((x) => [x, 58]),
		) +
			dots(
				"#f0788a",
				16,
				[-56, -26, 4, 34, 54].map((x, i) => [x, 44 + (i % 2) * 14]),
			) +
			box(-68, 62, 136, 26, "#b8704a", 4),
		line("M-74 92H74", "#7a6a60", 4) +
			boxes("#f7efe4", [[-60, 92, 40, 54]]) +
			boxes("#6fa8dc", [[-10, 92, 30, 40]]) +
			boxes("#f2c45a", [[30, 92, 34, 48]]),
		shape("M-58 -64H-8Q-14 20 -58 44zM58 -64H8Q14 20 58 44z", "#f6d9c0"),
		box(-48, 84, 96, 56, "#dfe4e6", 6) +
			disc(-16, 112, 21, "#a9b4ba") +
			line("M24 98h14M24 110h14M24 122h14", "#a9b4ba", 4),
		"",
	];
	const isLit = (i: number) => night && (i + variety) % 3 === 0;
	return (
		each(dark(wall, 0.2), [
			[-70, 80, 146, 9],
			[-60, -60, 140, 140],
		]) +
		each(shutters, [
			[-106, -68, 34, 136],
			[72, -68, 34, 136],
		]) +
		each(dark(shutters, 0.2), [
			[-91, -58, 4, 116],
			[87, -58, 4, 116],
		]) +
		each("#fffaf0", [[-68, -74, 136, 148]]) +
		each(mix("#7fb0cc", sky.low.toLowerCase(), 0.3), [[-58, -64, 116, 128]]) +
		each(
			"#FFE08A",
			[[-58, -64, 116, 128]],
			SPOTS.filter((_, i) => isLit(i)),
		) +
		// The sky in the panes.
		faint(
			night ? 0.1 : 0.4,
			shape(SPOTS.map(([x, y]) => `M${x - 58} ${y + 10}l74 -74h34l-108 108z`).join(""), "#ffffff"),
		) +
		each("#fffaf0", [
			[-4, -64, 8, 128],
			[-58, -16, 116, 7],
		]) +
		each(light(wall, 0.5), [[-76, 68, 152, 12]]) +
		SPOTS.map(([x, y], i) => at(x, y, lives[(i * 5 + (i >> 2) + variety) % 6] ?? "")).join("")
	);
}
