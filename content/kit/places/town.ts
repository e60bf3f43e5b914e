import { aslant, fading, lit as rounded } from "../gradients";
import {
	at,
	box,
	boxes,
	dark,
	disc,
	dots,
	faint,
	hang,
	light,
	line,
	mix,
	oval,
	shape,
	stand,
	times,
} from "../shapes";
import {
	bush,
	busStop,
	car,
	counter,
	fence,
	heap,
	house,
	signboard,
	stallRoof,
	streetLamp,
	trafficLight,
	tree,
} from "../things";
import { floorLight, sunbeams, wallShade } from "./air";
import { countryside } from "./distance";
import { livedIn } from "./facadeWindows";
import { floor } from "./floors";
import { boughs, planted } from "./foliage";
import { wires } from "./leaning";
import { ownLamp } from "./ownLamp";
import { FLOOR, GRASS, HEIGHT, lit, place } from "./place";
import { sky } from "./sky";
import { skyline } from "./skyline";
import { land, path, paving, road, strewn, swathes } from "./terrain";
import { woodside } from "./woodside";

/** What a house of the street has above the others' roofs: a gable, another floor, or a terrace with its chimney. */
function atticOf(house: number, front: string): string {
	const tiles = ["#b8604a", "#6f8794", "#9a6a58"][house] ?? front;
	return [
		shape("M-8 510L70 420H236L308 510z", tiles) +
			shape("M236 420L308 510H210z", dark(tiles, 0.2)) +
			boxes(dark(tiles, 0.3), [[96, 388, 34, 60]]),
		box(12, 396, 276, 120, front) +
			box(204, 396, 84, 120, dark(front, 0.14)) +
			box(0, 380, 300, 22, tiles, 6) +
			boxes(dark(front, 0.4), [
				[52, 424, 52, 62],
				[134, 424, 52, 62],
			]),
		boxes(dark(front, 0.3), [
			[0, 470, 300, 8],
			[8, 474, 7, 40],
			[96, 474, 7, 40],
			[190, 474, 7, 40],
			[285, 474, 7, 40],
		]) + boxes(tiles, [[220, 430, 40, 84]]),
	][house] as string;
}

export const street = place(
	"street",
	{ above: wires, near: ["shrub"], wall: "#b5cfe0", floor: "#d9cdbd" },
	(s) =>
		sky(s) +
		skyline(s, FLOOR, s.wall, 170) +
		paving(s, FLOOR, 240, s.floor, 3) +
		road(s, 1230, 330) +
		paving(s, 1580, HEIGHT - 1580, s.floor, 1),
	{
		shops: (s) =>
			[
				["#f6c58c", "#e8704f", 0],
				["#a9d2bd", "#3f9c86", 300],
				["#f0ab9c", "#e0922f", 600],
			]
				.map(([front, awning, x]) =>
					at(
						Number(x),
						0,
						atticOf(Number(x) / 300, String(front)) +
							box(0, 520, 301, 480, String(front)) +
							box(0, 534, 300, 12, dark(String(front), 0.16)) +
							box(0, 508, 300, 26, dark(String(front), 0.25), 8) +
							boxes(dark(String(front), 0.18), [
								[50, 562, 80, 84],
								[180, 562, 80, 84],
							]) +
							boxes("#ffffff", [
								[46, 556, 78, 82],
								[176, 556, 78, 82],
							]) +
							boxes(s.dark ? "#FFE9A0" : "#a9dcf2", [
								[54, 564, 62, 66],
								[184, 564, 62, 66],
							]) +
							box(24, 664, 252, 52, dark(String(front), 0.42), 8) +
							box(32, 672, 236, 36, "#fff8e8", 5) +
							box(22, 792, 156, 168, dark(String(front), 0.34), 6) +
							box(30, 800, 140, 150, s.dark ? "#FFE9A0" : "#c5ecfb", 6) +
							// What lies in the window, and the sky in its pane.
							faint(
								0.5,
								boxes(mix(String(awning), "#8fb5c5", 0.5), [
									[44, 908, 30, 42],
									[82, 890, 24, 60],
									[116, 916, 40, 34],
								]),
							) +
							(s.dark ? "" : faint(0.6, shape("M30 900L130 800H164L30 934z", "#ffffff"))) +
							box(192, 790, 76, 210, String(awning), 4) +
							box(202, 802, 56, 90, s.dark ? "#FFE9A0" : "#c5ecfb", 5) +
							box(202, 910, 56, 40, dark(String(awning), 0.2), 4) +
							box(0, 960, 300, 40, dark(String(front), 0.22)) +
							box(188, 990, 84, 12, "#cfc4b8", 3) +
							fading(
								[
									[0, "#4a2412", 0.4],
									[1, "#4a2412", 0],
								],
								(fill) => box(12, 776, 288, 90, fill),
							) +
							[String(awning), "#ffffff"]
								.map((color, k) =>
									shape(
										[0, 2, 4].map((i) => `M${12 + (i + k) * 46} 730h46v50a23 23 0 0 1 -46 0z`).join(""),
										color,
									),
								)
								.join("") +
							faint(0.22, box(12, 766, 276, 16, "#4a2412") + box(12, 730, 276, 10, "#ffffff")) +
							aslant(
								[
									[0, "#ffffff", 0.2],
									[0.5, "#ffffff", 0],
									[0.6, "#4a2412", 0],
									[1, "#4a2412", 0.18],
								],
								(fill) => box(0, 508, 300, 492, fill),
							),
					),
				)
				.join(""),
		lamp: ownLamp((on) => streetLamp({ on }), 306, FLOOR + 90),
		tree: () => planted(tree({ width: 220, height: 360 }), 760, FLOOR + 90),
	},
);

export const carRoad = place(
	"carRoad",
	{ above: wires, near: ["shrub"], wall: "#b5cfe0", floor: GRASS },
	(s) =>
		sky(s) +
		skyline(s, 860, s.wall) +
		woodside(s, 850, s.floor) +
		land(s, 840, s.floor, 16) +
		swathes(s, 870, s.floor) +
		road(s, 1010, 420) +
		strewn(s, 1490, dark(s.floor, 0.1)),
	{
		trees: () =>
			planted(tree({ height: 320, width: 220 }), 110, 950) +
			planted(tree({ height: 280, width: 200 }), 800, 940) +
			stand(bush(), 470, 950),
		light: () => stand(trafficLight(), 690, 996),
		sign: () => stand(signboard({ width: 190, height: 180 }), 280, 990),
	},
);

/** Two roads meet: one from left to right, one out of the town towards the viewer. */
export const crossroads = place(
	"crossroads",
	{ above: wires, near: ["shrub"], wall: "#b5cfe0", floor: "#d9cdbd" },
	(s) => {
		const [asphalt, kerb] = ["#8b8fa0", "#f0e9df"];
		const middle = s.width / 2;
		/** The road towards the viewer, with its kerbs: half as wide as it is, at its upper and its lower end. */
		const towards = (top: number, bottom: number, far: number, near: number) =>
			[
				[12, kerb],
				[0, asphalt],
			]
				.map(([more, color]) => {
					const [up, down] = [far + Number(more), near + Number(more)];
					return shape(
						`M${middle - up} ${top}H${middle + up}L${middle + down} ${bottom}H${middle - down}z`,
						String(color),
					);
				})
				.join("");
		const stripes = (y: number, step: number, high: number, count: number) =>
			boxes(
				"#ffffff",
				Array.from({ length: count }, (_, i) => [middle + (i - count / 2 + 0.2) * step, y, step * 0.6, high]),
			);
		return (
			sky(s) +
			skyline(s, 740, s.wall) +
			box(0, 650, s.width, 200, s.floor) +
			paving(s, 1180, HEIGHT - 1180, s.floor, 3) +
			towards(650, 810, 50, 140) +
			box(0, 794, s.width, 400, kerb) +
			towards(1180, HEIGHT, 250, 420) +
			box(0, 806, s.width, 376, asphalt) +
			fading(
				[
					[0, "#4a4a68", 0.3],
					[0.3, "#4a4a68", 0],
				],
				(fill) => box(0, 806, s.width, 376, fill),
			) +
			// Where wheels have turned, and a lid.
			faint(
				0.16,
				line(
					`M0 880H${middle - 240}Q${middle - 80} 890 ${middle - 20} 1180M0 930H${middle - 260}Q${middle - 120} 940 ${middle - 80} 1180M${middle + 120} 1180Q${middle + 160} 1100 ${s.width} 1090`,
					"#2a2a44",
					13,
				),
			) +
			oval(middle + 190, 930, 44, 15, "#777b8d") +
			oval(middle + 190, 928, 36, 11, "#9a9eae") +
			stripes(776, 36, 24, 6) +
			stripes(1196, 60, 62, 8) +
			boxes(
				"#fff6dc",
				[10, 120, s.width - 200, s.width - 90].map((x) => [x, 988, 74, 10]),
			)
		);
	},
	{
		houses: (s) =>
			(
				[
					[170, 740, 170, 300, 3, "#ffd8d2"],
					[318, 720, 150, 250, 3, "#d9efe2"],
					[592, 720, 150, 170, 2, "#ffe0b8"],
					[740, 740, 170, 210, 2, "#d8e2f4"],
				] as const
			)
				.map(([x, y, width, height, floors, color]) =>
					planted(house({ style: "block", width, height, floors, color, ...lit(s) }), x, y),
				)
				.join(""),
		light: () => stand(trafficLight(), 640, 800, 0.6),
		tree: () => planted(tree({ width: 130, height: 190 }), 96, 790),
	},
);

export const busStation = place(
	"busStation",
	{ above: wires, near: ["shrub"], wall: "#bcd3e0", floor: "#d9cfc2" },
	(s) =>
		sky(s) +
		skyline(s, FLOOR - 40, s.wall) +
		woodside(s, 905, "#9cc9a8") +
		land(s, 900, "#a9d58f", 14) +
		paving(s, FLOOR, 260, s.floor, 3) +
		road(s, 1240, 340),
	{
		trees: () => planted(tree({ height: 330 }), 120, FLOOR + 10),
		stop: () => stand(busStop({ width: 480 }), 500, FLOOR + 60),
		lamp: ownLamp((on) => streetLamp({ on }), 778, FLOOR + 60),
	},
);

/** Before a house with a garden. */
export const houseFront = place(
	"houseFront",
	{ near: ["shrub"], wall: ["#ffe6c4", "#f8d8cb", "#e1ebe6"], floor: GRASS },
	(s) =>
		sky(s) +
		countryside(s, 820, "#9ccf8f") +
		land(s, 840, "#9ccf8f", 40) +
		land(s, 960, s.floor, 8) +
		swathes(s, 1000, s.floor) +
		strewn(s, 1060, light(s.floor, 0.3), "grass", 0.6) +
		boughs(s, "#74b584"),
	{
		tree: () => planted(tree({ height: 420 }), 104, 990),
		house: (s) => planted(house({ ...lit(s), width: 620, height: 620, color: s.wall }), 490, 1000),
		path: () => path("M440 1004h104l90 696H330z", "#f0dcb6"),
		fence: () =>
			stand(fence({ width: 315, height: 100 }), 158, 1110) +
			stand(fence({ width: 270, height: 100 }), 765, 1110),
		flowers: () =>
			stand(bush({ flowers: "#ff8f9c", width: 170, height: 90 }), 270, 1014) +
			stand(bush({ flowers: "#ffd45e", width: 170, height: 90 }), 720, 1014),
	},
);

/** A tall house from below: people climb up and down on it. */
export const facade = place(
	"facade",
	{ near: ["shrub"], wall: ["#e9b07e", "#dd9c84", "#d9b98c"], floor: "#b9aeb8" },
	(s) =>
		box(0, 0, s.width, FLOOR, s.wall) +
		// Courses of brick here and there, and a moulding below each floor.
		boxes(
			dark(s.wall, 0.06),
			Array.from({ length: Math.round(s.width / 16) }, (_, i) => [
				(i * 211) % s.width,
				20 + ((i * 7) % 38) * 25,
				44 + (i % 3) * 8,
				18,
			]),
		) +
		times(
			5,
			(i) =>
				box(0, 150 + i * 200, s.width, 14, light(s.wall, 0.34)) +
				box(0, 164 + i * 200, s.width, 10, dark(s.wall, 0.2)),
		) +
		wallShade(s) +
		sunbeams(s) +
		floor(s, "slabs"),
	{
		windows: livedIn,
	},
);

export const rooftop = place(
	"rooftop",
	{ above: wires, wall: "#9fb8cf", floor: "#d0b8a4" },
	(s) => sky(s) + skyline(s, FLOOR, s.wall) + paving(s, FLOOR, 720, s.floor, 7) + floorLight(s),
	{
		hut: (s) =>
			box(40, 650, 250, 350, "#e9cdb0", 6) +
			box(250, 664, 40, 336, "#c9a88c") +
			box(40, 664, 250, 16, "#c9a88c") +
			shape("M290 990L420 1044H170L40 1000z", "#a88f80") +
			box(26, 636, 278, 30, "#b98a6a", 8) +
			box(116, 760, 110, 240, "#8fa5b5", 8) +
			disc(206, 886, 8, "#f7c548") +
			(s.dark ? disc(170, 716, 15, "#FFE9A0") : ""),
		tank: () =>
			box(660, 720, 14, 280, "#7d8798") +
			box(796, 720, 14, 280, "#7d8798") +
			box(640, 560, 190, 190, "#7fb5c8", 26) +
			box(790, 570, 40, 172, "#5f97ac", 20) +
			box(656, 572, 22, 160, "#b5dbe6", 10) +
			line("M640 640h190M640 700h190", "#6ba3b8", 5) +
			shape("M630 570L735 500L840 570z", "#5f8fa5"),
		rail: () => stand(fence({ style: "wire", width: 900, height: 130 }), 450, FLOOR + 20),
	},
);

/** Stalls with striped roofs and goods in boxes. */
export const market = place(
	"market",
	{ near: ["crate"], wall: ["#ffe0b8", "#f6d6c6", "#e4ead2"], floor: "#d0b896" },
	(s) =>
		sky(s) +
		skyline(s, 900, "#c3d3d9") +
		woodside(s, 885, "#9cc9a8") +
		land(s, 880, "#a9d58f", 14) +
		paving(s, FLOOR, HEIGHT - FLOOR, s.floor, 7) +
		floorLight(s),
	{
		stalls: () =>
			[
				["#f0685a", 230, ["#ff9a4a", "#8fcf7a", "#ff7a6a"]],
				["#5fb59c", 665, ["#ffd45e", "#c49be0", "#ff9fb0"]],
			]
				.map(([roof, x, fruit]) =>
					at(
						Number(x),
						0,
						stand(stallRoof({ color: String(roof) }), 0, 1030) +
							(fruit as string[])
								.map(
									(color, i) =>
										dots(
											color,
											42,
											Array.from(
												{ length: 7 },
												(_, k) =>
													[-134 + i * 116 + (k % 4) * 23 + (k > 3 ? 12 : 0), 826 - (k > 3 ? 24 : 0)] as const,
											),
										) + box(-162 + i * 116, 826, 104, 54, "#dba067", 6),
								)
								.join("") +
							hang(counter({ width: 372, height: 160, color: "#cf8f58", panels: 3 }), 0, 944),
					),
				)
				.join(""),
		lights: (s) =>
			line("M0 400Q450 520 900 400", "#8b5a3c", 5) +
			dots(
				s.dark ? "#FFE08A" : "#ffc95e",
				26,
				[90, 210, 330, 450, 570, 690, 810].map((x) => [x, 412 + 56 * (1 - ((x - 450) / 450) ** 2)]),
			),
	},
);

/** What is left of a town after the worst. */
export const ruins = place(
	"ruins",
	{ near: ["rocks"], wall: "#a59aa5", floor: "#b5a594", time: "dusk" },
	(s) =>
		sky(s) +
		skyline(s, FLOOR - 60, mix(s.wall, "#e5cfc0", 0.4)) +
		land(s, 930, s.floor, 16) +
		swathes(s, 980, s.floor) +
		line("M90 1180l80 30l30 60l110 20M620 1240l-60 50l20 70M760 1140l60 40", dark(s.floor, 0.26), 6) +
		strewn(s, 1030, dark(s.floor, 0.2), "pebbles", 2),
	{
		houses: (s) =>
			rounded(s.wall, (fill) =>
				shape("M30 1000V560L80 600L120 540L170 610L230 570L260 660L300 640V1000z", fill),
			) +
			rounded(dark(s.wall, 0.1), (fill) =>
				shape("M620 1000V700L660 640L700 690L740 520L790 560L840 500L880 560V1000z", fill),
			) +
			boxes(dark(s.wall, 0.24), [
				[140, 900, 40, 16],
				[164, 922, 40, 16],
				[50, 620, 34, 14],
				[240, 740, 34, 14],
				[640, 900, 40, 16],
				[830, 860, 40, 16],
				[806, 882, 40, 16],
			]) +
			boxes("#5a4d58", [
				[80, 660, 46, 60],
				[190, 680, 46, 60],
				[80, 790, 46, 60],
				[190, 800, 46, 60],
				[690, 760, 44, 56],
				[790, 640, 44, 56],
				[790, 770, 44, 56],
			]),
		car: () => `<g transform="rotate(4 450 1000)">${stand(car({ color: "#8f7f86" }), 440, 1030, 0.8)}</g>`,
		rubble: () =>
			stand(heap({ width: 260, height: 90, color: "#a8958a" }), 190, 1040) +
			stand(heap({ width: 300, height: 110, color: "#a8958a" }), 740, 1050),
		barrier: () =>
			`<g transform="rotate(-5 660 1100)">${box(560, 1060, 230, 34, "#ffffff", 6)}${boxes("#f0685a", [
				[580, 1060, 34, 34],
				[650, 1060, 34, 34],
				[720, 1060, 34, 34],
			])}${box(590, 1094, 14, 50, "#7d8798")}${box(744, 1094, 14, 50, "#7d8798")}</g>`,
	},
);
