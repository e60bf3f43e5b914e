import { at, box, dark, faint, light, line, mix, shape, stand, times } from "../shapes";
import { bridgePiece, fence, haystack, house, tree } from "../things";
import { floorLight } from "./air";
import { boughs } from "./foliage";
import { lit, place } from "./place";
import { sky } from "./sky";
import { land, strewn } from "./terrain";

/** Fields in rows, for a farm. */
export const farm = place(
	"farm",
	{ wall: "#a5d48a", floor: "#c99362" },
	(s) =>
		sky(s) +
		boughs(s) +
		land(s, 780, mix(s.wall, "#7fb5a0", 0.4), 50) +
		land(s, 880, s.wall, 20) +
		box(0, 1060, s.width, 640, s.floor) +
		floorLight(s) +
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
		boughs(s) +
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
