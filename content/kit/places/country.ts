import { fading } from "../gradients";
import { box, dark, light, line, mix, stand, times } from "../shapes";
import { fence, haystack, house, tree } from "../things";
import { floorLight } from "./air";
import { countryside } from "./distance";
import { boughs, planted } from "./foliage";
import { GRASS, HILLS, lit, place } from "./place";
import { sky } from "./sky";
import { land, path, strewn, swathes } from "./terrain";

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
