import { fadingFrom } from "../gradients";
import { dark, light, line, type Markup, mix, shape } from "../shapes";
import { choice } from "../variety";
import { toned } from "./air";
import { lampsOf } from "./ceiling";
import { leaf } from "./foliage";
import { painted, type Site } from "./place";

// What hangs in an upper corner of a room, quite near, where only tall screens look: it frames the picture. All of it is
// drawn for the left corner.

/** The folds of a curtain: where each begins above, and where it ends in the cord that gathers them. */
const FOLDS = [
	[46, 8],
	[128, 28],
	[208, 50],
	[286, 72],
	[362, 94],
] as const;

/** A fold that is deepest half way down, from one edge to the other. */
const fold = (top: number, foot: number, deep: number) =>
	`M${top} -320C${top + 6} 20 ${foot + top * 0.42} 210 ${foot} 396C${foot + top * 0.42 + deep} 216 ${top + deep + 8} 30 ${top + deep * 0.5} -320z`;

/** A heavy curtain, gathered by a cord at the side. */
function drape(site: Site): Markup {
	const cloth = mix(painted(site), site.wall, 0.15);
	const [bright, plain, deep] = [toned(cloth, 0.15), toned(cloth, 0.5), toned(dark(cloth, 0.05), 0.8)];
	const cord = toned(choice(site.variety, 65, ["#d9b36a", "#c98f6b", "#e4d3b0"]), 0.3);
	return (
		// What hangs below the cord opens again.
		fadingFrom(
			396,
			540,
			[
				[0, deep],
				[0.4, plain],
				[1, toned(cloth, 0.8)],
			],
			(fill) => shape("M0 396H104Q112 450 158 520Q120 544 88 528Q50 548 0 532z", fill),
		) +
		shape(
			"M36 402Q40 470 66 534Q46 540 26 536Q34 470 28 402zM78 402Q92 470 120 534Q106 536 94 530Q84 470 70 402z",
			deep,
		) +
		fadingFrom(
			-320,
			400,
			[
				[0, plain],
				[0.6, bright],
				[1, plain],
			],
			(fill) => shape("M0 -320H440C440 30 262 190 118 400H0z", fill),
		) +
		shape(FOLDS.map(([top, foot]) => fold(top, foot, 34)).join(""), deep) +
		shape(FOLDS.map(([top, foot]) => fold(top + 38, foot + 6, 9)).join(""), light(bright, 0.16)) +
		shape("M440 -320C440 30 262 190 118 400H108C246 190 420 30 420 -320z", light(plain, 0.3)) +
		shape("M0 384Q60 404 118 380Q130 394 122 410Q62 432 0 414z", cord) +
		line("M0 400Q60 418 122 396", dark(cord, 0.2), 4)
	);
}

/** A plant in a hanging pot, whose shoots come down. */
function hangingPlant({ wall, variety }: Site): Markup {
	const green = mix(choice(variety, 61, ["#5ea07a", "#7fa565", "#55a096"]), wall, 0.12);
	const pot = choice(variety, 62, ["#c9765a", "#7c93a8", "#d8a95c"]);
	const shoot = (x: number, to: number, long: number) =>
		[0.35, 0.7, 1]
			.map((at, i) => leaf(x + (to - x) * at, 70 + long * at, 70 - i * 8, i % 2 ? 2.2 : 0.9))
			.join("");
	return (
		line("M140 50Q90 130 96 258M280 50Q330 110 330 218M206 60V178", toned(dark(green, 0.2), 0.7), 6) +
		line("M210 -320V-40M210 -40L140 44M210 -40L280 44", toned("#8b6a4c", 0.6), 5) +
		shape("M124 36H296L270 134Q210 156 150 134z", toned(pot, 0.5)) +
		line("M128 40H292", light(toned(pot, 0.1), 0.2), 12) +
		shape(shoot(140, 96, 190) + shoot(280, 330, 150), toned(green, 0.75)) +
		shape(shoot(206, 200, 110), toned(green, 0.3))
	);
}

const ALL = { drape, hangingPlant } as const;
/** What may hang in an upper corner. */
export type Above = keyof typeof ALL;
const AT_HOME: readonly Above[] = ["drape", "drape", "hangingPlant"];

/** So far in and down it reaches. */
const REACH = { in: 330, down: 420 } as const;
/** What is as narrow as a cord may hang there, too; what is wider than that lies behind. */
const [NARROW, WIDE] = [24, 700];

/** Where there is less room, it is smaller. */
const SIZES = [1.05, 0.78, 0.6] as const;

/** Something large in an upper corner in which neither a lamp hangs nor anything of the level. */
export function aboveRoom(site: Site, kinds = AT_HOME): Markup {
	const { width, variety, inFront, hiddenAbove } = site;
	const things = inFront.filter((one) => !one.comesLater && one.width > NARROW && one.width < WIDE);
	const isFree = (side: number, size: number) =>
		!lampsOf(site).some(([x]) => x * side > 0) &&
		!things.some(
			(one) =>
				width / 2 - (one.x - width / 2) * side - one.width / 2 < REACH.in * size &&
				one.y - one.height / 2 < hiddenAbove + REACH.down * size,
		);
	if (!kinds.length) return "";
	const first = choice(variety, 63, [-1, 1]);
	const found = SIZES.flatMap((size) => [first, -first].map((side) => ({ size, side }))).find(
		({ side, size }) => isFree(side, size),
	);
	if (!found) return "";
	const { side, size } = found;
	const body = ALL[choice(variety, 64, kinds)](site);
	return `<g transform="translate(${side < 0 ? 0 : width} 0) scale(${-side * size} ${size})">${body}</g>`;
}
