import { Mask, type Picture, ref } from "../../engine";
import { MergedDrops } from "../../game/scripts/liquid/MergedDrops";
import { Level9011 } from "../../game/subLevelCode9/Level9011";
import { faced } from "../kit/faced";
import { drink, posing, sulk } from "../kit/figures";
import { across, fading } from "../kit/gradients";
import { type IconName, icon } from "../kit/icons";
import { desert } from "../kit/places";
import { at, box, drawing, faint, hang, light, line, oval, picture, shape, times } from "../kit/shapes";
import { toned } from "../kit/toned";
import { level, line as says } from "../level";
import { person } from "../scene/people";
import { plank, solid, wall } from "../scene/physics";
import { tally } from "../scene/pour";
import { bubble, stage } from "../scene/stage";
import { group, Thing, thing } from "../scene/thing";

export default level(Level9011, () => {
	/** What one sees of the water wherever its drops are: light near its surface, deep blue below, with light playing in it. */
	const water = drawing(
		"water",
		560,
		1120,
		() =>
			fading(
				[
					[0, "#6fd0f8"],
					[0.2, "#3fa9ec"],
					[0.34, "#2b86d3"],
					[1, "#4fb4ee"],
				],
				(fill) => box(0, 0, 560, 1120, fill),
			) +
			faint(
				0.4,
				line(
					times(
						26,
						(i) => `M${20 + ((i * 137) % 470)} ${134 + i * 36}q18 -9 34 0t34 0${i % 2 ? "t34 0" : ""}`,
					),
					"#e2f8ff",
					5,
				),
			) +
			// Light falls in aslant.
			faint(0.13, shape("M60 0h70L10 1120H-80zM230 0h34L130 1120H90zM380 0h90L350 1120H230z", "#ffffff")),
	);
	const glint = drawing("light on the water", 560, 1120, () => box(0, 0, 560, 1120, "#d9f6ff"));
	/** What has lain in it for ages, and has nearly its colour. */
	const BURIED: readonly (readonly [what: IconName, x: number, y: number, size: number, turn: number])[] = [
		["bone", 92, 330, 96, 15],
		["bone", 262, 256, 56, 60],
		["coin", 436, 452, 50, 0],
	];
	/** The upper edges of its layers, from the youngest to the oldest. */
	const LAYERS = [
		[128, "#edbf74"],
		[262, "#e0aa5c"],
		[392, "#d4994c"],
		[520, "#c4873e"],
	] as const;
	const layer = (y: number) => `M0 ${y}q65 -30 130 -6t130 4t130 -8t130 6`;
	const sand = picture(
		"sand",
		520,
		640,
		() =>
			box(0, 0, 520, 640, "#f6cf88") +
			LAYERS.map(
				([y, color]) => shape(`${layer(y)}V640H0z`, color) + line(layer(y), light(color, 0.5), 7),
			).join("") +
			faint(
				0.35,
				times(46, (i) => {
					const [x, y] = [(i * 157) % 510, 30 + ((i * 211) % 600)];
					return oval(x, y, 5 + (i % 3) * 3, 3 + (i % 2) * 2, i % 4 ? "#9c6a2e" : "#fff0c8");
				}),
			) +
			BURIED.map(([what, x, y, size, turn]) =>
				at(
					x,
					y,
					oval(0, size * 0.1, size * 0.56, size * 0.46, "#a8702f30") +
						hang(toned(icon(what, size), "#d9a45c", 0.3), 0, 0),
					1,
					turn,
				),
			).join("") +
			// Wind has blown its upper edge into ripples; at both sides it lies in the shade of the boards.
			shape("M0 0H520V16q-32 14 -65 0t-65 0t-65 0t-65 0t-65 0t-65 0t-65 0t-65 0z", "#ffe6ae") +
			// Where the water stands on it, it is wet and dark.
			shape("M0 0H520V26q-24 20 -58 6t-62 4t-70 8t-56 -10t-66 6t-70 -8t-64 10t-74 -8z", "#c99350") +
			shape("M0 0H520V11q-32 14 -65 2t-65 4t-65 -2t-65 6t-65 -6t-65 4t-65 -2t-65 2z", "#8f5f30") +
			across(
				[
					[0, "#6b3d12", 0.42],
					[0.09, "#6b3d12", 0],
					[0.93, "#6b3d12", 0],
					[1, "#6b3d12", 0.3],
				],
				(fill) => box(0, 0, 520, 640, fill),
			),
	);

	/** What is behind the sand: still wet, and nothing else is seen through the holes. */
	const wet = picture("wet sand", 520, 700, () =>
		fading(
			[
				[0, "#a8743f"],
				[1, "#7d4f27"],
			],
			(fill) => box(0, 0, 520, 700, fill),
		),
	);
	/** What she stands on. */
	const soil = picture("soil", 800, 300, () =>
		shape("M0 16Q100 0 200 12T400 10T600 12T800 14V300H0z", "#6b452c"),
	);
	const sign = picture(
		"sign",
		230,
		76,
		() => box(0, 0, 230, 76, "#c98d4e", 14) + box(6, 6, 218, 64, "#ffe9bd", 10),
	);
	const gate = picture(
		"gate",
		260,
		30,
		() =>
			box(0, 0, 260, 30, "#ffffff", 8) +
			times(4, (i) => shape(`M${14 + i * 64} 0h32l-14 30h-32z`, "#e5484d")) +
			box(0, 24, 260, 6, "#b9c0cc", 3),
	);
	const rocks = picture(
		"rocks",
		346,
		54,
		() =>
			shape(
				"M4 34L14 12L60 6L84 14L120 4L172 8L196 16L240 6L300 8L338 18L342 38L318 48L250 46L226 50L150 46L118 52L50 48L16 46z",
				"#7d8698",
			) +
			shape(
				"M14 12L60 6L84 14L76 26L24 28zM92 14L120 4L172 8L190 18L176 28L104 28zM204 16L240 6L300 8L330 18L316 28L214 28z",
				"#a9b2c3",
			),
	);
	/** Stones that nobody digs through, as high as a plank. */
	const stones = (number: number, x: number, y: number, angle: number) =>
		solid(thing(`box${number}`, rocks).at(x, y).turned(angle), { shapes: [{ width: 330, height: 30 }] });

	const bottle = (what: "empty" | "full") =>
		picture(
			`${what} bottle`,
			60,
			130,
			() =>
				faint(0.75, box(6, 34, 48, 94, "#dff4fb", 14)) +
				(what === "full" ? box(10, 44, 40, 80, "#4fb4ee", 11) : "") +
				box(19, 12, 22, 28, "#dff4fb", 5) +
				box(15, 0, 30, 18, "#2f7fd1", 6) +
				box(6, 66, 48, 30, "#ff9a3d") +
				line("M14 46V116", "#ffffff", 5),
		);

	const drops = group("box", new Thing("nothing")).at(-10, 510);
	const merged = (look: Picture, lower: number) =>
		group("", thing("", look).at(-10, -190))
			.with(Mask, { circles: [] })
			.with(MergedDrops, { drops: ref(drops), lower, reach: 34 });

	return {
		row: {
			configId: 9011,
			orderId: 9917,
			levelName: "挖沙引水",
			title: "姐姐渴坏了！挖沙引水进门缝\n60秒后，闸门就关上",
			time: 0,
			tipType: "D",
		},
		card: { at: [40, -430], width: 640 },
		settings: {
			vacancy: solid(new Thing("drop").size(40, 40), {
				free: true,
				shapes: [{ circle: 9 }],
				friction: 0,
				bounce: 0.25,
			}),
			shazi: solid(new Thing("shazi").size(40, 40)),
		},
		...stage({
			place: desert({ without: ["rocks"], sunny: true }),
			things: [
				// What the finger has dug away is seen through.
				thing("", wet).at(-10, -280),
				// The sand lies before it, so that its holes are full to the brim.
				merged(glint, 0),
				merged(water, 7),
				group("sand", thing("", sand).at(-10, -250)).with(Mask, { inverted: true, circles: [] }),
				plank(1, -300, 0, 60, 1300),
				plank(2, 280, 0, 60, 1300),
				wall(3, 0, 620, 700, 40),
				plank(5, -205, 190, 190, 24, -24),
				plank(6, 185, 190, 190, 24, 24),
				// Rocks that nobody digs through: the way goes round them.
				stones(8, -105, -95, -9),
				stones(9, 85, -265, 9),
				stones(10, -105, -435, -9),
				// It has all the time in the world.
				thing("", faced(icon("cloud", 500), "worried", 6, -84, 12.6, 1, -2.2)).at(-10, 410),
				thing("relieved", faced(icon("cloud", 500), "happy", 6, -44, 12))
					.at(-10, 410)
					.hidden(),
				drops,
				thing("soil", soil).at(0, -760),
				// So many drops she wants.
				thing("", sign).at(-142, -528).scaled(0.86),
				tally(100, -528, -142).scaled(0.54),
				// They close behind her.
				solid(thing("box4", gate).at(265, -596), { shapes: [{ width: 260, height: 24 }] }),
				solid(thing("box7", gate).at(-285, -596), { shapes: [{ width: 260, height: 24 }] }),
				person(
					"nv",
					"woman",
					{ clothes: "shirt", top: "yellow", bottom: "navy", build: "small" },
					{
						idle: posing(
							{ handL: [86, 214], handR: [30, 60], lean: -4, head: -6 },
							{ face: "tired", watches: "up", thing: bottle("empty"), side: "left" },
						),
						idle2: drink({ thing: bottle("full") }),
						idle3: sulk({ thing: icon("cactus", 90) }),
					},
				)
					.at(246, -655)
					.scaled(0.94),
			],
			bubbles: [bubble("nv", 70, -440)],
		}),
		speech: [
			says(1, "nv", "咕嘟咕嘟……有冰的吗？", "girl"),
			says(2, "nv", "等你挖通，我都成葡萄干了。", "girl"),
		],
	};
});
