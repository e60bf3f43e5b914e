import { fadingFrom } from "../gradients";
import { at, dark, disc, faint, light, type Markup, mix, shape } from "../shapes";
import { ARM, SHOULDER } from "./arm";
import { type Cloth, type Clothes, type Clothing, clothing, printOnSleeve } from "./clothes";
import { awayFromLight, bodySkin } from "./colors";
import { drawHand, type Grasp } from "./hands";
import { deeper, drawForepaw, isLike } from "./paws";
import type { Physique } from "./physique";

/** Upper and lower half of an arm hang down from the middle of a box of 84 × 164. */
export const ARM_BOX = { width: 84, height: 164, x: 42, y: 82 };
/** Hands reach farther, and spread fingers farther still. */
export const HAND_BOX = { ...ARM_BOX, height: 184, y: 92 };
export const reachingBox = (forearm: number) => ({ ...ARM_BOX, height: 2 * (forearm + 40), y: forearm + 40 });

/** Half widths of sleeves and bare arms: at the shoulder, at the elbow on both sides of it, at the wrist. */
type Widths = readonly [shoulder: number, above: number, below: number, wrist: number];
const SLEEVE: Widths = [17.5, 14.8, 14.8, 11.6];
const BARE: Widths = [15, 12.4, 12.4, 9.4];
/** An animal's arm grows hardly thinner. */
const FURRY: Widths = [17.5, 15.4, 15.4, 13.8];
const widths = (plain: Widths, { limbs }: Physique): Widths =>
	plain.map((half) => Math.round(half * limbs * 10) / 10) as unknown as Widths;
/** All hands are alike: the wrist fits them. */
const fitting = (plain: Widths, form: Physique): Widths => {
	const [shoulder, above, below] = widths(plain, form);
	return [shoulder, above, below, plain[3]];
};

/** The colour of arms and hands. */
export const fleshOf = ({ skin, paws }: Cloth) => (paws ? deeper(skin) : bodySkin(skin));
const armOf = ({ form, paws }: Cloth): Widths => (paws ? widths(FURRY, form) : fitting(BARE, form));

/** No part of it shines. */
const isDark = (color: string) => !/^#(..){0,2}[7-9a-f]/.test(color);

/** Light falls on the left arm, whose thumb lies at the right, and leaves the other one, as on both sides of the body. */
const sleeveOf = (top: string, thumb: number) =>
	thumb > 0 ? light(top, 0.06) : isDark(top) ? top : mix(top, awayFromLight(dark(top, 0.06)), 0.85);

/** What runs along both sides of an arm, as around its hand; on what is almost black only light is seen. */
export const edgeOf = (color: string) => (isDark(color) ? light(color, 0.18) : dark(color, 0.34));
export const EDGE = 2.6;
const edge = (d: string, color: string) =>
	`<path d="${d}" fill="none" stroke="${color}" stroke-width="${EDGE}"/>`;

/** Where the pattern of a sleeve is below the elbow. */
const ROWS = [6, 29, 52, 75];

/** What a forearm is drawn with that lies before the body. */
export interface Arm {
	readonly half: Widths;
	/** Of the left arm and the right one. */
	readonly colors: readonly [string, string];
	/** Of the hand. */
	readonly skin: string;
	/** The colour of a cuff, if there is one. */
	readonly hem?: string;
	/** What is printed on it, from the elbow down. */
	readonly print?: Markup;
}

export function forearmOf(kind: Clothes, cloth: Cloth): Arm {
	const skin = fleshOf(cloth);
	const { sleeve } = clothing(kind);
	if (sleeve === "short" || sleeve === "none") return { half: armOf(cloth), colors: [skin, skin], skin };
	const [shoulder, above, below, wrist] = fitting(SLEEVE, cloth.form);
	return {
		half: sleeve === "wide" ? [shoulder, above, below + 3, wrist + 9] : [shoulder, above, below, wrist],
		colors: [sleeveOf(cloth.top, 1), sleeveOf(cloth.top, -1)],
		skin,
		hem: sleeve === "wide" ? cloth.trim : dark(cloth.top, 0.28),
		print: printOnSleeve(cloth, below, ROWS),
	};
}

const round = (value: number) => Math.round(value * 10) / 10;

/** Where an arm comes out of the shoulder it is narrower by so much: it has no corners there, however it is raised. */
const ROUND = 0.8;
/** A side of the upper half, from the shoulder to the elbow: -1 is left. */
const upperSide = ([shoulder, above]: Widths, side: number) =>
	`C${round(side * shoulder * 1.1)} 18 ${round(side * above)} 34 ${round(side * above)} ${ARM.upper}`;
const upperSideBack = ([shoulder, above]: Widths, side: number) =>
	`C${round(side * above)} 34 ${round(side * shoulder * 1.1)} 18 ${round(side * shoulder * ROUND)} 0`;

/** From the shoulder to the elbow, which is as round as the arm is wide: the lower half turns about it in any direction. */
const upperHalf = (half: Widths) => {
	const [shoulder, above] = half;
	const top = shoulder * ROUND;
	return `M${-top} 0A${top} ${top} 0 0 1 ${top} 0${upperSide(half, 1)}A${above} ${above} 0 0 1 ${-above} ${ARM.upper}${upperSideBack(half, -1)}Z`;
};

/** The edge round it begins softly: the shoulder belongs to the body. */
const upperEdge = (half: Widths, color: string) => {
	const [shoulder, above] = half;
	return fadingFrom(
		14,
		40,
		[
			[0, color, 0],
			[1, color],
		],
		(fill) =>
			edge(
				`M${round(shoulder * ROUND)} 0${upperSide(half, 1)}A${above} ${above} 0 0 1 ${-above} ${ARM.upper}${upperSideBack(half, -1)}`,
				fill,
			),
	);
};

/** A side of the lower half, from the elbow to a height. */
const lowerSide = ([, , below, wrist]: Widths, to: number, side: number) =>
	`C${round(side * below)} ${round(to * 0.34)} ${round(side * (wrist + 2))} ${round(to * 0.62)} ${round(side * wrist)} ${to}`;

/** From the elbow to a height, with an edge along both sides. Above the elbow it lies on the other half. */
const lowerHalf = (half: Widths, to: number, color: string) => {
	const [, , below, wrist] = half;
	const [right, left] = [lowerSide(half, to, 1), lowerSide(half, to, -1)];
	return (
		edge(`M${below} 0${right}M${-below} 0${left}`, edgeOf(color)) +
		shape(
			`M${below} 0${right}Q0 ${to + 5} ${-wrist} ${to}C${-wrist - 2} ${round(to * 0.62)} ${-below} ${round(to * 0.34)} ${-below} 0A${below} ${round(below * 0.8)} 0 0 1 ${below} 0Z`,
			color,
		)
	);
};

/** What is round has shade along one side, which ends at the joints: there both halves have the same colour. */
const SHADE = "#4a1c34";
const upperShade = (half: Widths, side: number) =>
	faint(
		0.13,
		shape(
			`M${round(side * half[0] * ROUND)} 0${upperSide(half, side)}Q${round(side * (half[1] - 10))} 34 ${round(side * half[0] * ROUND)} 0Z`,
			SHADE,
		),
	);
const lowerShade = (half: Widths, to: number, side: number) =>
	faint(
		0.13,
		shape(
			`M${round(side * half[2])} 0${lowerSide(half, to, side)}H${round(side * (half[3] - 6))}Q${round(side * (half[2] - 9))} ${round(to * 0.5)} ${round(side * half[2])} 0Z`,
			SHADE,
		),
	);

/** On which side the lower half is shaded: below, when it comes up before the body or is held out. */
const shadedSide = (thumb: number, grasp: Grasp, long: number) => {
	if (thumb > 0) return grasp === "laid" || long > ARM.lower ? -1 : 1;
	return grasp === "open" || grasp === "points" ? -1 : 1;
};

/** A band round an arm that ends there, so wide on each side and so high. */
const cuff = (half: number, to: number, high: number, deep: number, color: string) =>
	`<path d="M${-half} ${to - high}Q0 ${to - high + deep} ${half} ${to - high}L${half + 0.4} ${to}Q0 ${to + deep} ${-half - 0.4} ${to}Z" fill="${color}" stroke="${color}" stroke-width="2" stroke-linejoin="round"/>`;

/** An arm that lies on the body throws its shade there, away from the light: none at the elbow, which is beside it. */
const shadeBelow = ([, , below, wrist]: Widths, thumb: number, more: number) =>
	fadingFrom(
		8,
		34,
		[
			[0, "#4a2412", 0],
			[1, "#4a2412", 0.26],
		],
		(fill) =>
			at(
				-9 * thumb,
				0,
				shape(
					`M${-below} 8H${below}L${wrist + 1} ${44 + more}Q16 ${56 + more} 14 ${76 + more}Q0 ${90 + more} -14 ${76 + more}Q-16 ${56 + more} ${-wrist - 1} ${44 + more}Z`,
					fill,
				),
			),
	);

/** An arm grows out of the shoulder in the colour of the body, of a sleeve without a seam. */
const fromShoulder = (color: string, own: string, outline: string, seam = 0) =>
	fadingFrom(
		-10,
		38,
		[
			[0, color, seam],
			[0.25, color],
			[1, own],
		],
		(fill) => shape(outline, fill),
	);

/** The colour of a body at the same shoulder. */
const shoulderOf = (top: string, thumb: number) => (thumb > 0 ? light(top, 0.13) : dark(top, 0.02));

/** Round shoulders below both arms: no sleeve may end in the air that fades into the body. */
export const drawShoulders = (kind: Clothes, { top, skin, form, paws }: Cloth): Markup => {
	const isBare = clothing(kind).sleeve === "none";
	if (isBare && paws) return "";
	const [radius] = widths(isBare ? BARE : SLEEVE, form);
	return (isBare ? [bodySkin(skin), bodySkin(skin)] : [shoulderOf(top, 1), shoulderOf(top, -1)])
		.map((fill, i) => disc((i ? 1 : -1) * form.shoulders, -SHOULDER.y, round(ROUND * radius), fill))
		.join("");
};

/** The upper half of the arm whose thumb lies on this side when it hangs: 1 is right. */
export function drawUpperArm(kind: Clothes, worn: Cloth, thumb: number): Markup {
	const { top, skin, form, pattern, paws } = worn;
	const { sleeve } = clothing(kind);
	const cover = sleeveOf(top, thumb);
	const flesh = fleshOf(worn);
	const arm = armOf(worn);
	if (sleeve === "none") {
		// A panda's arms are black from the shoulder on.
		const shoulder = paws ? (isLike(skin, top) ? top : skin) : flesh;
		return (
			upperEdge(arm, edgeOf(flesh)) +
			fromShoulder(shoulder, flesh, upperHalf(arm), paws ? 1 : 0) +
			upperShade(arm, 1)
		);
	}
	const cloth = widths(SLEEVE, form);
	// Neither a pattern nor a strap is seen through it.
	const seam = pattern || kind === "overalls" ? 1 : 0;
	const atShoulder = shoulderOf(top, thumb);
	if (sleeve === "short") {
		const [shoulder] = cloth;
		const hem = shoulder + 1.5;
		const below = `V${ARM.upper}A${arm[1]} ${arm[1]} 0 0 1 ${-arm[1]} ${ARM.upper}V26`;
		return (
			edge(`M${arm[1]} 26${below}`, edgeOf(flesh)) +
			shape(`M${arm[1]} 26${below}Z`, flesh) +
			// The sleeve throws its shade on the arm.
			faint(0.16, shape(`M${-arm[1]} 30H${arm[1]}V39Q0 46 ${-arm[1]} 39Z`, SHADE)) +
			fromShoulder(
				atShoulder,
				cover,
				`M${round(-shoulder * ROUND)} 0A${round(shoulder * ROUND)} ${round(shoulder * ROUND)} 0 0 1 ${round(shoulder * ROUND)} 0Q${hem} 12 ${hem} 32Q0 39 ${-hem} 32Q${-hem} 12 ${round(-shoulder * ROUND)} 0Z`,
				seam,
			) +
			printOnSleeve(worn, shoulder, [-4, 14]) +
			cuff(hem - 0.6, 32, 4, 7, dark(cover, 0.16))
		);
	}
	return (
		upperEdge(cloth, edgeOf(cover)) +
		fromShoulder(atShoulder, cover, upperHalf(cloth), seam) +
		printOnSleeve(worn, cloth[0] - 1, [-2, 20, 43]) +
		upperShade(cloth, 1)
	);
}

export function drawLowerArm(
	kind: Clothes,
	cloth: Cloth,
	thumb: number,
	grasp: Grasp = "closed",
	long: number = ARM.lower,
): Markup {
	const { sleeve }: Clothing = clothing(kind);
	const { form, paws, top } = cloth;
	const cover = sleeveOf(top, thumb);
	const skin = fleshOf(cloth);
	const hand = paws
		? drawForepaw(skin, form, thumb, long, grasp === "open" || grasp === "points")
		: drawHand(skin, thumb, grasp, long);
	const half = paws ? widths(SLEEVE, form) : fitting(SLEEVE, form);
	const [, , below, wrist] = half;
	const side = shadedSide(thumb, grasp, long);
	const shade =
		grasp === "laid" ? shadeBelow(sleeve === "long" ? half : armOf(cloth), thumb, long - ARM.lower) : "";
	if (sleeve === "wide") {
		const hem = long - 13;
		const d = `C${below} ${round(hem * 0.5)} 22 ${round(hem * 0.55)} 29 ${hem}Q0 ${hem + 15} -29 ${hem}C-22 ${round(hem * 0.55)} ${-below} ${round(hem * 0.5)} ${-below} 0`;
		return (
			hand +
			edge(`M${below} 0${d}`, edgeOf(cover)) +
			shape(`M${below} 0${d}A${below} ${round(below * 0.8)} 0 0 1 ${below} 0Z`, cover) +
			faint(
				0.13,
				shape(
					`M${round(side * below)} 0C${round(side * below)} ${round(hem * 0.5)} ${round(side * 22)} ${round(hem * 0.55)} ${round(side * 29)} ${hem}L${round(side * 14)} ${hem + 5}Q${round(side * 8)} ${round(hem * 0.5)} ${round(side * below)} 0Z`,
					SHADE,
				),
			) +
			cuff(28.6, hem, 5, 15, cloth.trim)
		);
	}
	if (sleeve === "long") {
		const hem = long - 14;
		return (
			shade +
			hand +
			lowerHalf(half, hem, cover) +
			printOnSleeve(
				cloth,
				below,
				ROWS.filter((y) => y < hem - 8),
			) +
			lowerShade(half, hem, side) +
			cuff(wrist + 0.4, hem, 7, 5, dark(cover, 0.2))
		);
	}
	const arm = armOf(cloth);
	return shade + lowerHalf(arm, long - 11, skin) + lowerShade(arm, long - 11, side) + hand;
}
