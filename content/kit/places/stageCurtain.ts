import { inFolds } from "../folds";
import { fading, lit } from "../gradients";
import { box, dark, disc, dots, light, line, type Markup, mix, shape, times } from "../shapes";
import { choice } from "../variety";
import { shade } from "./air";
import type { Site } from "./place";
import { UP } from "./sizes";

// What hangs over a stage: the arch of the theatre, and what is seen of the curtain when it is up.

const GOLD = "#f2c45a";

/** In even scallops. */
const scallops = (cloth: string): Markup =>
	inFolds(0, 37, cloth, (fill) => box(0, 0, 900, 350, fill)) +
	fading(
		[
			[0.5, light(cloth, 0.14)],
			[1, dark(cloth, 0.12)],
		],
		(fill) =>
			times(
				6,
				(i) =>
					disc(75 + i * 150, 340, 77, fill) +
					`<path d="M${i * 150} 340a75 77 0 0 0 150 0" fill="none" stroke="${GOLD}" stroke-width="12"/>`,
			),
	);

/** In three deep swags, with tassels between them. */
function swags(cloth: string): Markup {
	const swag = (x: number, wide: number, low: number) => {
		const bow = (at: number) =>
			`M${x + 10} ${90 + at * 20}Q${x + wide / 2} ${90 + (low - 90) * 2 * at} ${x + wide - 10} ${90 + at * 20}`;
		return (
			fading(
				[
					[0, dark(cloth, 0.36)],
					[1, light(cloth, 0.16)],
				],
				(fill) =>
					shape(`M${x - 20} 60H${x + wide + 20}V90Q${x + wide / 2} ${low * 2 - 90} ${x - 20} 90z`, fill),
			) +
			line([0.3, 0.5, 0.7, 0.88].map(bow).join(""), dark(cloth, 0.3), 9) +
			line([0.4, 0.6, 0.79].map(bow).join(""), light(cloth, 0.26), 6) +
			line(`M${x - 14} 92Q${x + wide / 2} ${low * 2 - 90} ${x + wide + 14} 92`, GOLD, 13)
		);
	};
	const tassel = (x: number) =>
		line(`M${x} 90V250`, GOLD, 9) +
		disc(x, 250, 17, GOLD) +
		line(`M${x - 12} 268v56M${x} 268v62M${x + 12} 268v56`, "#d99a3c", 10);
	return swag(560, 360, 330) + swag(-20, 360, 330) + swag(230, 440, 380) + tassel(262) + tassel(638);
}

/** Drawn up to one side, where a cord holds it. */
function drawnUp(cloth: string): Markup {
	const tops = [90, 200, 310, 420, 530, 640, 750, 860];
	const fold = (x: number, wide: number) =>
		`M${x} 60Q${x * 0.66} 240 ${20 + x * 0.06} 500L${20 + x * 0.06 + wide * 0.2} 500Q${x * 0.66 + wide * 1.2} 260 ${x + wide} 60z`;
	return (
		lit(light(cloth, 0.06), (fill) => shape("M0 60H900V190Q420 230 110 510H0z", fill)) +
		shape(
			tops
				.map((x) => fold(x, 34))
				.join("")
				.replace(/(\.\d)\d+/g, "$1"),
			dark(cloth, 0.24),
		) +
		shape(
			tops
				.map((x) => fold(x + 46, 10))
				.join("")
				.replace(/(\.\d)\d+/g, "$1"),
			light(cloth, 0.26),
		) +
		line("M900 190Q420 230 110 510", GOLD, 15) +
		line("M-10 500Q60 530 122 494", "#d99a3c", 22) +
		line("M60 520v70M42 520v60M78 520v60", GOLD, 11)
	);
}

/** The arch with its bulbs, and two masks in the middle. */
function arch(site: Site): Markup {
	const wood = mix("#7a3a34", site.wall, 0.12);
	const bulbs = Array.from({ length: 15 }, (_, i) => {
		const x = 30 + i * 60;
		return [x, Math.round(170 - 104 * (1 - ((x - 450) / 450) ** 2))] as const;
	});
	const mask = (x: number, mouth: string, color: string, turn: number) =>
		`<g transform="translate(${x} 88) rotate(${turn})">${lit(color, (fill) => shape("M-38 -40Q0 -54 38 -40Q46 34 0 54Q-46 34 -38 -40z", fill))}${line(`M-22 -12q8 -9 16 0M6 -12q8 -9 16 0${mouth}`, "#7a3a34", 7)}</g>`;
	return (
		fading(
			[
				[0.4, dark(wood, 0.3)],
				[1, wood],
			],
			(fill) => shape(`M0 ${UP}H900V196Q450 -20 0 196z`, fill),
		) +
		line("M0 190Q450 -26 900 190", "#c9973f", 26) +
		line("M0 180Q450 -36 900 180", "#e3bd6a", 5) +
		dots("#FFE9A0", 14, bulbs) +
		shape("M326 108Q350 12 450 4T574 108Q524 154 450 158T326 108z", "#c9973f") +
		mask(416, "M-18 16q18 22 36 0", "#f3dca0", -9) +
		mask(486, "M-16 28q16 -20 32 0", "#e8a88a", 9)
	);
}

/** All of it, 900 wide. */
export const stageCurtain = (site: Site): Markup =>
	choice(site.variety, 79, [scallops, swags, drawnUp])(light(site.wall, 0.08)) +
	shade(900, dark(site.wall, 0.56), 60, 240, [0, 0.75], [1, 0]) +
	arch(site);
