import { at, dark, disc, drawing, light, line, type Markup, shape, times } from "../shapes";

const SHADE = "#3a1d2a40";

/** A tube of cloth that hangs as it fell, with its cuff or hem at the end. */
const limp = (
	color: string,
	way: string,
	[x, y, turn]: readonly [number, number, number],
	wide = 58,
): Markup =>
	at(4, 10, line(way, SHADE, wide)) +
	line(way, color, wide) +
	at(
		x,
		y,
		line(`M${-wide / 2 + 9} 0H${wide / 2 - 9}`, light(color, 0.5), 18) +
			line(`M${-wide / 2 + 6} -14H${wide / 2 - 6}`, dark(color, 0.22), 4),
		1,
		turn,
	);

/** A shirt on its back, some 300 wide, about its own middle: one sleeve is flung up, the other one hangs. */
const shirt = (color: string, isStriped = false): Markup => {
	const body =
		"M-96 -86Q-60 -108 -34 -104Q0 -74 34 -104Q66 -106 98 -82Q78 -30 92 10Q106 62 84 96Q50 78 16 98Q-20 84 -54 100Q-90 92 -84 50Q-70 -10 -96 -86z";
	return (
		limp(color, "M-78 -62Q-130 -40 -138 30", [-139, 40, 6]) +
		limp(color, "M80 -58Q136 -62 160 -8", [165, 2, -24]) +
		at(4, 12, shape(body, SHADE)) +
		shape(body, color) +
		(isStriped
			? line("M-78 -34Q0 -8 84 -34M-76 8Q4 34 90 6M-84 50Q6 76 98 48", light(color, 0.6), 15)
			: line("M0 -76Q8 0 -4 88", dark(color, 0.2), 4) +
				times(3, (i) => disc(14, -34 + i * 42, 6, light(color, 0.7)))) +
		line(
			"M-64 -78Q-34 -40 -56 6M66 -76Q34 -30 62 14M-44 40Q-28 66 -42 94M50 44Q34 66 46 88",
			dark(color, 0.2),
			6,
		) +
		line("M-84 -76Q-62 -92 -42 -92M44 -92Q66 -94 84 -78", light(color, 0.42), 7) +
		line("M-36 -102Q0 -68 36 -102", dark(color, 0.3), 13) +
		line("M-36 -105Q0 -72 36 -105", light(color, 0.5), 7)
	);
};

/** Months of clothes in one crumpled mound, 760 wide and 460 high, with sleeves and legs that hang out of it. */
export const laundry = drawing("mound of laundry", 760, 460, () =>
	[
		shape(
			"M14 452Q0 380 64 336Q88 250 180 214Q214 96 306 66Q380 14 462 62Q556 92 584 206Q676 240 696 332Q760 380 746 452z",
			"#5f93b5",
		),
		line(
			"M110 330Q170 350 160 420M640 320Q590 350 610 430M250 170Q300 190 290 240M520 150Q480 180 500 240",
			"#467796",
			8,
		),
		// Trousers over the top, a leg to either side.
		limp("#b99be0", "M352 84Q250 96 196 226", [189, 242, 20], 76),
		limp("#b99be0", "M420 84Q520 92 580 214", [587, 230, -24], 76),
		shape("M306 52Q384 26 462 54L478 122Q384 150 292 120z", "#b99be0"),
		line("M308 60Q384 36 460 62", "#8d6cba", 18),
		line("M384 58V116M330 84Q320 104 300 106M440 84Q452 104 470 106", "#8d6cba", 5),
		at(158, 316, shirt("#f0c04e", true), 0.98, 30),
		at(610, 322, shirt("#84b866"), 0.98, -34),
		at(386, 268, shirt("#e56f5c"), 1.14, -7),
		at(250, 410, limp("#f6efe2", "M-50 -16Q0 -24 10 26", [-54, -15, 84], 34)),
		at(512, 420, limp("#67b3b0", "M-70 12Q-10 -30 60 14", [68, 20, -60], 54)),
	].join(""),
);
