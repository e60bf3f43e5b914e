import { fading, lit as rounded } from "../gradients";
import { at, box, dark, light, line, mix, shape, stand, times } from "../shapes";
import { bridgePiece, fence, haystack, house, tree } from "../things";
import { floorLight } from "./air";
import { countryside } from "./distance";
import { boughs, planted } from "./foliage";
import { GRASS, HILLS, lit, place } from "./place";
import { sky } from "./sky";
import { land, path, paving, peaks, strewn, swathes, water, woods } from "./terrain";

/** Fields in rows, for a farm. */
export const farm = place(
	"farm",
	{ near: ["grass"], wall: "#a5d48a", floor: "#c99362" },
	(s) =>
		sky(s) +
		countryside(s, 800, s.wall) +
		land(s, 820, s.wall, 20) +
		swathes(s, 850, s.wall) +
		boughs(s) +
		box(0, 1060, s.width, 640, s.floor) +
		floorLight(s) +
		times(6, (i) => {
			const y = 1090 + i * 106;
			return (
				box(0, y + 34, s.width, 26 + i * 3, dark(s.floor, 0.2), 12) +
				box(0, y + 20, s.width, 14 + i * 2, light(s.floor, 0.14), 8) +
				line(
					`M${(i % 2) * 45 + 14} ${y + 12}${times(Math.ceil(s.width / 90), () => "l14 22l14 -22m-14 22v-32m76 10")}`,
					mix("#86c06e", "#4f8f4f", i / 9),
					7 + i,
				)
			);
		}),
	{
		barn: () =>
			planted(
				house({ style: "farm", width: 360, height: 400, color: "#f0876a", roof: "#c9553f" }),
				250,
				1000,
			),
		tree: () => planted(tree({ style: "fruit", height: 380 }), 780, 990),
		hay: () => stand(haystack(), 560, 1014),
		fence: () => stand(fence({ style: "rail", width: 900, height: 90 }), 450, 1056),
	},
);

export const villageRoad = place(
	"villageRoad",
	{ near: ["grass"], wall: HILLS, floor: GRASS },
	(s) =>
		sky(s) +
		countryside(s, 800, s.wall) +
		land(s, 815, s.wall, 30) +
		land(s, 930, s.floor, 14) +
		swathes(s, 980, s.floor) +
		strewn(s, 1020, light(s.floor, 0.3), "grass", 0.5) +
		boughs(s),
	{
		road: () => path("M420 910Q380 1000 470 1080T200 1700H740Q640 1300 640 1120T490 910z", "#ecd2a0"),
		tree: () =>
			planted(tree({ height: 400 }), 780, 950) + planted(tree({ height: 280, width: 190 }), 400, 910),
		houses: (s) =>
			planted(house({ ...lit(s), height: 320 }), 220, 1000) +
			planted(house({ ...lit(s), width: 240, height: 260, roof: "#5f9fc0" }), 690, 980),
		fence: () => stand(fence({ width: 250, height: 84 }), 150, 1046),
	},
);

/** A road through open country, seen from its side. */
export const countryRoad = place(
	"countryRoad",
	{ wall: HILLS, floor: GRASS },
	(s) =>
		sky(s) +
		countryside(s, 860, s.wall) +
		land(s, 880, s.wall, 34) +
		land(s, 980, s.floor, 10) +
		swathes(s, 1000, s.floor) +
		box(0, 1108, s.width, 284, "#f4efe2") +
		fading(
			[
				[0, "#6f7386"],
				[0.1, "#7d8190"],
				[1, "#8b8f9c"],
			],
			(fill) => box(0, 1120, s.width, 256, fill),
		),
	{},
);

/** A stone bridge over a stream; the deck is the ground to walk on. */
export const bridge = place(
	"bridge",
	{ wall: HILLS, floor: "#dccfbb" },
	(s) => sky(s) + countryside(s, 800, s.wall) + land(s, 815, s.wall, 24) + water(s, 880, "#7cc8e4"),
	{
		banks: () =>
			rounded("#a9d58f", (fill) => shape("M0 860Q130 860 150 1010T60 1700H0z", fill)) +
			rounded("#a9d58f", (fill) => shape("M900 860Q770 860 750 1010T840 1700H900z", fill)) +
			planted(tree({ style: "blossom", height: 360 }), 80, 900) +
			planted(tree({ height: 330 }), 830, 900),
		deck: (s) =>
			paving(s, 1000, 250, s.floor, 3) +
			box(0, 1000, s.width, 14, light(s.floor, 0.5)) +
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
	{ wall: "#b99a86", floor: GRASS },
	(s) =>
		sky(s, 1100) +
		peaks(s, 1190, 390, "#a8c6cf") +
		land(s, 1130, "#b5d9d0", 60) +
		woods(s, 1330, "#8fc4b4", 1.5) +
		land(s, 1340, "#93c4bd", 70) +
		// Mist in the depth.
		fading(
			[
				[0, "#ffffff", 0],
				[0.5, "#ffffff", 0.5],
				[1, "#ffffff", 0],
			],
			(fill) => box(0, 1040, s.width, 330, fill),
		),
	{
		cliffs: (s) =>
			[0, 1]
				.map(
					(right) =>
						`<g${right ? ' transform="translate(900 0) scale(-1 1)"' : ""}>${rounded(s.wall, (fill) => shape("M0 1000H190L160 1180L200 1330L150 1700H0z", fill)) + line("M20 1100l60 20l20 60M30 1290l70 -16M50 1420l50 30l-10 60", dark(s.wall, 0.2), 7) + shape("M120 1000H190L160 1180L200 1330L150 1700H90L130 1330L100 1180z", dark(s.wall, 0.14)) + shape("M0 960H180q30 0 20 34t-44 18t-50 8t-50 -8t-56 4z", s.floor)}</g>`,
				)
				.join(""),
		bridge: () =>
			times(2, (i) =>
				at(188 + i * 262, 900, (bridgePiece({ style: "rope", width: 262 }).svg as () => string)()),
			),
		trees: () =>
			planted(tree({ style: "pine", height: 360 }), 66, 980) +
			planted(tree({ style: "pine", height: 300, width: 170 }), 850, 980),
	},
);
