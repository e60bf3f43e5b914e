import { centred, fading, fadingFrom, glow } from "../gradients";
import { at, box, dark, light, line, type Markup, mix, shape } from "../shapes";
import { choice } from "../variety";
import { FLOOR, HEIGHT, type Site, WIDTH } from "./place";
import { screensOf } from "./sizes";

// The inside of a rock: vaults one behind the other, the nearest the darkest, and a gap in the roof through which the day falls.

const DEEP = "#241a3c";

/** Outlines of the rock around each vault, far to near. */
const VAULTS = [
	"M-20 -20H920V980H770Q730 860 760 720T730 500L712 560L694 450Q640 400 590 420L572 520L552 400Q470 350 400 390L384 470L366 396Q270 400 214 500L200 590L184 530Q120 640 150 780T110 980H-20z",
	"M-20 -20H920V980H846Q800 840 826 690T800 430L782 500L760 360Q700 290 640 300L618 430L596 280Q520 240 470 262L456 330L440 256Q330 240 250 320L232 450L210 350Q110 420 84 560Q60 700 84 820T40 980H-20z",
	"M-20 -20H920V980H890Q850 860 872 740T868 420Q850 300 780 250L758 350L736 220Q660 170 560 190L544 240L526 180Q400 140 290 190L268 320L246 210Q130 230 70 360Q20 480 34 640T0 980H-20z",
] as const;

/** Where the roof is open, and how far to the right the light falls. */
const GAPS = [
	[330, 150],
	[560, -40],
	[250, 260],
] as const;

/** Edges of the rock that the light catches. */
const LEDGES =
	"M190 700q40 -16 84 -4t70 -10M640 640q40 18 86 4M250 820q50 12 96 -6M560 800q60 -18 120 0M420 560q36 12 80 -2M700 860q30 10 60 0";

const rock = (wall: string, far: number) => mix(wall, DEEP, far);
const dayIn = (wall: string) => mix("#fff4cc", wall, 0.12);
/** What is seen through the gap. */
const skyIn = (wall: string) => light(mix(dayIn(wall), "#a9d4ec", 0.5), 0.3);

export function vault(site: Site): Markup {
	const { wall, width, variety } = site;
	const [gap, aside] = choice(variety, 74, GAPS);
	const screens = screensOf(width).map((screen) => (width - WIDTH) / 2 + screen * WIDTH);
	const each = (draw: (x: number) => string) => screens.map((x) => at(x, 0, draw(x))).join("");
	const tone = (far: number) => rock(wall, far);
	const day = dayIn(wall);
	return (
		centred(
			(width - WIDTH) / 2 + gap + aside / 2,
			640,
			640,
			[
				[0, light(wall, 0.62)],
				[0.5, light(wall, 0.16)],
				[1, tone(0.3)],
			],
			(fill) => box(0, 0, width, HEIGHT, fill),
		) +
		each(() => line(LEDGES, dark(wall, 0.06), 6)) +
		VAULTS.map((outline, i) =>
			fadingFrom(
				140,
				FLOOR,
				[
					[0, tone(0.34 + i * 0.2)],
					[1, tone(0.06 + i * 0.2)],
				],
				(fill) =>
					each(
						() =>
							// Its edge towards the light is brighter.
							`<path d="${outline}" fill="${fill}" stroke="${light(tone(0.1 + i * 0.2), 0.14)}" stroke-width="7"/>`,
					),
			),
		).join("") +
		at(
			(width - WIDTH) / 2,
			0,
			glow(gap, 150, 190, 120, day, 0.8) +
				fading(
					[
						[0, day, 0.5],
						[1, day, 0.06],
					],
					(fill) =>
						shape(
							`M${gap - 60} 90H${gap + 70}L${gap + aside + 250} ${FLOOR + 90}H${gap + aside - 170}z`,
							fill,
						),
				) +
				// The rock is thick there, and roots hang in.
				shape(
					`M${gap - 112} 84L${gap - 58} 132L${gap - 4} 114L${gap + 64} 144L${gap + 122} 74L${gap + 96} -20H${gap - 86}z`,
					tone(0.5),
				) +
				shape(
					`M${gap - 84} 70L${gap - 40} 108L${gap + 6} 92L${gap + 60} 118L${gap + 96} 60L${gap + 70} -20H${gap - 60}z`,
					skyIn(wall),
				) +
				line(
					`M${gap - 60} 96q-8 40 6 70M${gap + 30} 106q10 30 0 62M${gap + 84} 84q14 44 4 78M${gap - 20} 98q-6 20 2 36`,
					mix("#5f8a5a", wall, 0.3),
					6,
				),
		)
	);
}

/** The rock above, and how the gap in it ends. */
export function aboveVault({ wall, width, variety }: Site, height: number): Markup {
	const [gap] = choice(variety, 74, GAPS);
	return (
		box(0, 0, width, height, rock(wall, 0.74)) +
		at(
			(width - WIDTH) / 2 + gap,
			height,
			shape("M-94 9L-84 -62L-30 -108L44 -96L92 -50L104 9z", rock(wall, 0.5)) +
				shape("M-67 9L-56 -40L-12 -74L36 -62L66 -34L79 9z", skyIn(wall)),
		)
	);
}

/** Where that light lies on the ground. */
export function lightOnGround({ width, variety, floor }: Site): Markup {
	const [gap, aside] = choice(variety, 74, GAPS);
	return glow(
		(width - WIDTH) / 2 + gap + aside + 40,
		FLOOR + 100,
		300,
		74,
		mix(light(floor, 0.5), "#fff4cc", 0.5),
		0.7,
		0.3,
	);
}
