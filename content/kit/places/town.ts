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
	bench,
	bridgePiece,
	bush,
	busStop,
	car,
	fence,
	haystack,
	heap,
	house,
	playTool,
	signboard,
	stallRoof,
	streetLamp,
	trafficLight,
	tree,
	windowFrame,
} from "../things";
import { FLOOR, HEIGHT, indoors, place, type Site } from "./place";
import { floor, land, road, sky, skyline, strewn, wall, water } from "./surfaces";

const lit = (s: Site) => ({ lit: s.dark });

export const street = place(
	"street",
	{ wall: "#b5cfe0", floor: "#d9cdbd" },
	(s) =>
		sky(s) +
		skyline(s, FLOOR, s.wall) +
		box(0, FLOOR, s.width, HEIGHT - FLOOR, s.floor) +
		times(Math.ceil(s.width / 110), (i) => box(i * 110, FLOOR + 30, 4, 190, dark(s.floor, 0.1))) +
		box(0, FLOOR + 126, s.width, 4, dark(s.floor, 0.1)) +
		road(s, 1230, 330),
	{
		shops: (s) =>
			[
				["#ffe0b8", "#ff8f6e", 0],
				["#d9efe2", "#5fb59c", 300],
				["#ffd8d2", "#f2a94a", 600],
			]
				.map(([front, awning, x]) =>
					at(
						Number(x),
						0,
						box(0, 520, 301, 480, String(front)) +
							box(0, 508, 300, 26, dark(String(front), 0.25), 8) +
							times(
								2,
								(i) =>
									box(46 + i * 130, 556, 78, 82, "#ffffff", 8) +
									box(54 + i * 130, 564, 62, 66, s.dark ? "#FFE9A0" : "#a9dcf2", 4),
							) +
							box(24, 664, 252, 52, dark(String(front), 0.42), 8) +
							box(32, 672, 236, 36, "#fff8e8", 5) +
							box(30, 800, 140, 150, s.dark ? "#FFE9A0" : "#c5ecfb", 6) +
							box(192, 790, 76, 210, String(awning), 6) +
							box(202, 802, 56, 90, s.dark ? "#FFE9A0" : "#c5ecfb", 5) +
							times(
								6,
								(i) =>
									box(12 + i * 46, 730, 46, 50, i % 2 ? "#ffffff" : String(awning)) +
									disc(35 + i * 46, 780, 23, i % 2 ? "#ffffff" : String(awning)),
							),
					),
				)
				.join(""),
		lamp: (s) => stand(streetLamp({ on: s.dark }), 306, FLOOR + 90),
		tree: () => stand(tree({ width: 220, height: 360 }), 760, FLOOR + 90),
	},
);

export const carRoad = place(
	"carRoad",
	{ wall: "#b5cfe0", floor: "#a9d58f" },
	(s) =>
		sky(s) +
		skyline(s, 860, s.wall) +
		land(s, 840, s.floor, 16) +
		road(s, 1010, 420) +
		strewn(s, 1490, dark(s.floor, 0.1)),
	{
		trees: () =>
			stand(tree({ height: 320, width: 220 }), 110, 950) +
			stand(tree({ height: 280, width: 200 }), 800, 940) +
			stand(bush(), 470, 950),
		light: () => stand(trafficLight(), 690, 996),
		sign: () => stand(signboard({ width: 190, height: 180 }), 280, 990),
	},
);

/** Two roads meet: one from left to right, one out of the town towards the viewer. */
export const crossroads = place(
	"crossroads",
	{ wall: "#b5cfe0", floor: "#d9cdbd" },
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
			box(0, 650, s.width, HEIGHT - 650, s.floor) +
			towards(650, 810, 50, 140) +
			box(0, 794, s.width, 400, kerb) +
			towards(1180, HEIGHT, 250, 420) +
			box(0, 806, s.width, 376, asphalt) +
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
					stand(house({ style: "block", width, height, floors, color, ...lit(s) }), x, y),
				)
				.join(""),
		light: () => stand(trafficLight(), 640, 800, 0.6),
		tree: () => stand(tree({ width: 130, height: 190 }), 96, 790),
	},
);

export const busStation = place(
	"busStation",
	{ wall: "#bcd3e0", floor: "#d9cfc2" },
	(s) =>
		sky(s) +
		skyline(s, FLOOR - 40, s.wall) +
		land(s, 900, "#a9d58f", 14) +
		box(0, FLOOR, s.width, 260, s.floor) +
		road(s, 1240, 340),
	{
		trees: () => stand(tree({ height: 330 }), 120, FLOOR + 10),
		stop: () => stand(busStop({ width: 480 }), 500, FLOOR + 60),
		lamp: (s) => stand(streetLamp({ on: s.dark }), 778, FLOOR + 60),
	},
);

export const park = place(
	"park",
	{ wall: "#9ccf8f", floor: "#aedb8e" },
	(s) =>
		sky(s) +
		skyline(s, 800, mix("#b5cfe0", s.wall, 0.25)) +
		land(s, 790, s.wall, 36) +
		land(s, 930, s.floor, 14) +
		strewn(s, 1040, light(s.floor, 0.4)),
	{
		path: () => shape("M560 926Q470 1010 570 1120T330 1700H780Q760 1400 800 1210T590 926z", "#f3dfb8"),
		trees: () =>
			stand(tree({ width: 300, height: 460 }), 120, 980) + stand(tree({ width: 250, height: 380 }), 790, 960),
		lamp: (s) => stand(streetLamp({ on: s.dark, height: 440 }), 640, 1000),
		bench: () => stand(bench(), 350, 1030),
		flowers: (s) => strewn(s, 1240, "#ff9fb0", "flowers"),
	},
);

export const playground = place(
	"playground",
	{ wall: "#9ccf8f", floor: "#f2d6a0" },
	(s) =>
		sky(s) +
		land(s, 820, s.wall, 30) +
		land(s, FLOOR, s.floor, 10) +
		strewn(s, 1060, dark(s.floor, 0.1), "pebbles"),
	{
		fence: () => stand(fence({ width: 900, height: 110 }), 450, FLOOR),
		trees: () => stand(tree({ height: 340 }), 450, 900),
		slide: () => stand(playTool({ style: "slide" }), 300, FLOOR + 50, 0.9),
		swing: () => stand(playTool({ style: "swing" }), 664, FLOOR + 40, 0.8),
		sand: () =>
			oval(640, 1190, 160, 46, "#c98752") +
			oval(640, 1184, 146, 36, "#f9e2ae") +
			hang(heap({ width: 130, height: 60, color: "#f0cf91" }), 650, 1156),
	},
);

/** Fields in rows, for a farm. */
export const farm = place(
	"farm",
	{ wall: "#a5d48a", floor: "#c99362" },
	(s) =>
		sky(s) +
		land(s, 780, mix(s.wall, "#7fb5a0", 0.4), 50) +
		land(s, 880, s.wall, 20) +
		box(0, 1060, s.width, 640, s.floor) +
		times(6, (i) => {
			const y = 1090 + i * 106;
			return (
				box(0, y + 34, s.width, 26 + i * 3, dark(s.floor, 0.16), 12) +
				line(
					times(
						Math.ceil(s.width / 90),
						(k) =>
							`M${k * 90 + (i % 2) * 45 + 14} ${y + 12}l14 22l14 -22M${k * 90 + (i % 2) * 45 + 28} ${y + 34}v-32`,
					),
					"#86c06e",
					8,
				)
			);
		}),
	{
		barn: () =>
			stand(house({ style: "farm", width: 360, height: 400, color: "#f0876a", roof: "#c9553f" }), 250, 1000),
		tree: () => stand(tree({ style: "fruit", height: 380 }), 780, 990),
		hay: () => stand(haystack(), 560, 1014),
		fence: () => stand(fence({ style: "rail", width: 900, height: 90 }), 450, 1056),
	},
);

export const villageRoad = place(
	"villageRoad",
	{ wall: "#9ccf8f", floor: "#b2db8c" },
	(s) =>
		sky(s) +
		land(s, 720, mix(s.wall, "#8fc0d0", 0.45), 70) +
		land(s, 820, s.wall, 40) +
		land(s, 930, s.floor, 14) +
		strewn(s, 1020, light(s.floor, 0.4)),
	{
		road: () => shape("M420 910Q380 1000 470 1080T200 1700H740Q640 1300 640 1120T490 910z", "#ecd2a0"),
		tree: () => stand(tree({ height: 400 }), 780, 950) + stand(tree({ height: 280, width: 190 }), 400, 910),
		houses: (s) =>
			stand(house({ ...lit(s), height: 320 }), 220, 1000) +
			stand(house({ ...lit(s), width: 240, height: 260, roof: "#5f9fc0" }), 690, 980),
		fence: () => stand(fence({ width: 250, height: 84 }), 150, 1046),
	},
);

/** Before a house with a garden. */
export const houseFront = place(
	"houseFront",
	{ wall: "#ffe6c4", floor: "#a9d58f" },
	(s) =>
		sky(s) + land(s, 840, "#9ccf8f", 40) + land(s, 960, s.floor, 8) + strewn(s, 1060, light(s.floor, 0.4)),
	{
		tree: () => stand(tree({ height: 420 }), 104, 990),
		house: (s) => stand(house({ ...lit(s), width: 620, height: 620, color: s.wall }), 490, 1000),
		path: () => shape("M440 1004h104l90 696H330z", "#f0dcb6"),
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
	{ wall: "#f4cfa6", floor: "#c9c0c6" },
	(s) =>
		box(0, 0, s.width, FLOOR, s.wall) +
		times(5, (i) => box(0, 150 + i * 200, s.width, 12, dark(s.wall, 0.1))) +
		floor(s, "slabs"),
	{
		windows: (s) =>
			times(12, (i) =>
				hang(
					windowFrame({ width: 130, height: 140, time: s.time }),
					180 + (i % 3) * 270,
					190 + Math.floor(i / 3) * 200,
				),
			),
	},
);

export const rooftop = place(
	"rooftop",
	{ wall: "#9fb8cf", floor: "#d0b8a4" },
	(s) =>
		sky(s) +
		skyline(s, FLOOR, s.wall) +
		box(0, FLOOR, s.width, 720, s.floor) +
		times(5, (i) => box(0, FLOOR + 90 + i * 130, s.width, 5, dark(s.floor, 0.12))),
	{
		hut: (s) =>
			box(40, 650, 250, 350, "#e9cdb0", 6) +
			box(26, 636, 278, 30, "#b98a6a", 8) +
			box(116, 760, 110, 240, "#8fa5b5", 8) +
			disc(206, 886, 8, "#f7c548") +
			(s.dark ? disc(170, 716, 15, "#FFE9A0") : ""),
		tank: () =>
			box(660, 720, 14, 280, "#7d8798") +
			box(796, 720, 14, 280, "#7d8798") +
			box(640, 560, 190, 190, "#7fb5c8", 26) +
			box(656, 572, 22, 160, "#b5dbe6", 10) +
			shape("M630 570L735 500L840 570z", "#5f8fa5"),
		rail: () => stand(fence({ style: "wire", width: 900, height: 130 }), 450, FLOOR + 20),
	},
);

/** A stone bridge over a stream; the deck is the ground to walk on. */
export const bridge = place(
	"bridge",
	{ wall: "#9ccf8f", floor: "#dccfbb" },
	(s) =>
		sky(s) +
		land(s, 760, s.wall, 50) +
		box(0, 880, s.width, 820, "#7cc8e4") +
		faint(
			0.6,
			line(
				times(12, (i) => `M${(i * 173) % s.width} ${1420 + (i % 4) * 60}q16 -11 32 0t32 0`),
				"#ffffff",
				7,
			),
		),
	{
		banks: () =>
			shape("M0 860Q130 860 150 1010T60 1700H0z", "#a9d58f") +
			shape("M900 860Q770 860 750 1010T840 1700H900z", "#a9d58f") +
			stand(tree({ style: "blossom", height: 360 }), 80, 900) +
			stand(tree({ height: 330 }), 830, 900),
		deck: (s) =>
			box(0, 1000, s.width, 250, s.floor) +
			box(0, 1000, s.width, 14, light(s.floor, 0.5)) +
			times(9, (i) => box(i * 110 + 40, 1014, 5, 220, dark(s.floor, 0.12))) +
			box(0, 1236, s.width, 60, dark(s.floor, 0.18)) +
			times(3, (i) =>
				shape(`M${i * 300 + 20} 1470V1420a130 130 0 0 1 260 0V1470h20V1290h-300v180z`, dark(s.floor, 0.1)),
			),
		rail: () => stand(fence({ style: "stone", width: 900, height: 130 }), 450, 1010),
	},
);

/** A hanging bridge of planks over a gorge. */
export const gorge = place(
	"gorge",
	{ wall: "#b99a86", floor: "#a9d58f" },
	(s) => sky(s, 1100) + land(s, 1160, "#b5d9d0", 60) + land(s, 1340, "#93c4bd", 70),
	{
		cliffs: (s) =>
			[0, 1]
				.map(
					(right) =>
						`<g${right ? ' transform="translate(900 0) scale(-1 1)"' : ""}>${shape("M0 1000H190L160 1180L200 1330L150 1700H0z", s.wall) + shape("M120 1000H190L160 1180L200 1330L150 1700H90L130 1330L100 1180z", dark(s.wall, 0.14)) + shape("M0 960H180q30 0 20 34t-44 18t-50 8t-50 -8t-56 4z", s.floor)}</g>`,
				)
				.join(""),
		bridge: () =>
			times(2, (i) =>
				at(188 + i * 262, 900, (bridgePiece({ style: "rope", width: 262 }).svg as () => string)()),
			),
		trees: () =>
			stand(tree({ style: "pine", height: 360 }), 66, 980) +
			stand(tree({ style: "pine", height: 300, width: 170 }), 850, 980),
	},
);

/** Stalls with striped roofs and goods in boxes. */
export const market = place(
	"market",
	{ wall: "#ffe0b8", floor: "#d9c8b0" },
	(s) => sky(s) + skyline(s, 900, "#c3d3d9") + land(s, 880, "#a9d58f", 14) + floor(s, "slabs"),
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
							box(-186, 872, 372, 150, "#c98752", 8) +
							times(3, (i) => box(-170 + i * 116, 892, 108, 108, "#dba067", 8)),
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
	{ wall: "#a59aa5", floor: "#b5a594", time: "dusk" },
	(s) =>
		sky(s) +
		skyline(s, FLOOR - 60, mix(s.wall, "#e5cfc0", 0.4)) +
		land(s, 930, s.floor, 16) +
		strewn(s, 1030, dark(s.floor, 0.2), "pebbles", 2),
	{
		houses: (s) =>
			shape("M30 1000V560L80 600L120 540L170 610L230 570L260 660L300 640V1000z", s.wall) +
			shape("M620 1000V700L660 640L700 690L740 520L790 560L840 500L880 560V1000z", dark(s.wall, 0.12)) +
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

export const stadium = place(
	"stadium",
	{ wall: "#7fa8cf", floor: "#8fcf7a" },
	(s) =>
		sky(s, 700) +
		times(
			4,
			(i) =>
				box(0, 600 + i * 76, s.width, 80, dark(s.wall, i * 0.06)) +
				times(3, (tint) =>
					dots(
						["#ffd98a", "#ff9e8a", "#ffffff"][tint] ?? s.wall,
						34,
						Array.from(
							{ length: Math.ceil(s.width / 150) },
							(_, k) => [k * 150 + tint * 50 + (i % 2) * 25 + 16, 642 + i * 76] as const,
						),
					),
				),
		) +
		box(0, 896, s.width, 90, "#fff3df") +
		times(Math.ceil(s.width / 300), (i) =>
			box(i * 300 + 10, 910, 280, 62, ["#ff8f5e", "#5f9fd0", "#ffcb5e"][i % 3] ?? s.wall, 6),
		) +
		times(6, (i) => box(0, 980 + i * 120, s.width, 120, i % 2 ? s.floor : light(s.floor, 0.14))),
	{
		lights: () =>
			[152, 748]
				.map(
					(x) =>
						box(x - 8, 420, 16, 190, "#7d8798") +
						box(x - 70, 350, 140, 84, "#5d6878", 10) +
						dots("#FFF6D0", 28, [
							[x - 40, 374],
							[x, 374],
							[x + 40, 374],
							[x - 40, 410],
							[x, 410],
							[x + 40, 410],
						]),
				)
				.join(""),
		goal: () =>
			faint(
				0.5,
				line(
					times(13, (i) => `M${290 + i * 27} 800V1030`) + times(8, (i) => `M280 ${816 + i * 28}H620`),
					"#ffffff",
					3,
				),
			) + line("M276 1040V796H624V1040", "#ffffff", 16),
		lines: () => faint(0.85, line("M0 1044H900M130 1044L60 1250H840L770 1044", "#ffffff", 9)),
	},
);

export const pool = indoors(
	"pool",
	{ wall: "#d5eef2", floor: "#f3e3c8" },
	(s) => wall(s, "tiles", "#7fc0d0") + floor(s, "slabs") + water(s, 1130, "#6fcbe3"),
	{
		windows: (s) =>
			[252, 648].map((x) => hang(windowFrame({ time: s.time, width: 330, height: 290 }), x, 530)).join(""),
		edge: () => box(0, 1106, 900, 34, "#ffffff", 6) + box(0, 1136, 900, 10, "#9fcbd6"),
		lanes: () =>
			[1290, 1480]
				.map((y) => times(12, (i) => box(i * 76, y, 68, 18, i % 2 ? "#ffffff" : "#ff7d5e", 9)))
				.join(""),
		ladder: () => line("M650 1230V1050q0 -50 50 -50t50 50V1230M650 1160H750M650 1205H750", "#b5c3cc", 14),
		chairs: () => stand(bench({ width: 260, height: 130, color: "#ffb45e" }), 240, FLOOR + 50),
	},
);
