import { fadingFrom } from "../gradients";
import { at, dark, faint, light, type Markup, mix, shape } from "../shapes";
import { ARM } from "./arm";
import { type Cloth, type Clothes, type Clothing, clothing, sprinkled } from "./clothes";
import { awayFromLight, bodySkin } from "./colors";
import { drawHand, type Grasp } from "./hands";
import { deeper, drawForepaw, isLike } from "./paws";
import type { Physique } from "./physique";
import { edgeOn, edgeRound, type Limb, outlineOf, stripeRound } from "./tapering";

/** Upper and lower half of an arm hang down from the middle of a box of 84 × 164: what lies outside is cut off. */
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

/** Where an arm comes out of the shoulder it is narrower by so much: it has no corners there, however it is raised. */
const ROUND = 0.8;
/** From the shoulder to the elbow, which is as round as the arm is wide: the lower half turns about it in any direction. */
const upperOf = ([shoulder, above]: Widths): Limb => ({
	half: [shoulder * ROUND, shoulder * 1.1, above, above],
	down: [18, 34, ARM.upper],
});
/** From the elbow to a hem or a wrist. */
const lowerOf = ([, , below, wrist]: Widths, to: number): Limb => ({
	half: [below, below, wrist + 2, wrist],
	down: [to * 0.34, to * 0.62, to],
});
/** A sleeve that is wide at its hem: half of its width there, and how high the band is. */
const WIDE = { hem: 29, band: 5 };
const wideOf = ([, , below]: Widths, to: number): Limb => ({
	half: [below, below, WIDE.hem - 7, WIDE.hem],
	down: [to * 0.5, to * 0.55, to],
});

/** The colour of arms and hands. */
export const fleshOf = ({ skin, paws }: Cloth) => (paws ? deeper(skin) : bodySkin(skin));
/** The colour of hands alone. */
export const handOf = (cloth: Cloth) => cloth.gloves ?? fleshOf(cloth);
const armOf = ({ form, paws }: Cloth): Widths => (paws ? widths(FURRY, form) : fitting(BARE, form));

/** No part of it shines. */
const isDark = (color: string) => !/^#(..){0,2}[7-9a-f]/.test(color);

/** Light falls on the left arm, whose thumb lies at the right, and leaves the other one, as on both sides of the body. */
const sleeveOf = (top: string, thumb: number) =>
	thumb > 0 ? light(top, 0.06) : isDark(top) ? top : mix(top, awayFromLight(dark(top, 0.06)), 0.85);

/** What runs along both sides of an arm, as around its hand; on what is almost black only light is seen. */
export const edgeOf = (color: string) => (isDark(color) ? light(color, 0.18) : dark(color, 0.34));
export const EDGE = 2.6;

/** How an elbow bends: the forearm turns away from the body, or before it. */
export type Bend = "straight" | "out" | "in";

/** Where the stripes of a sleeve are, from the shoulder to the elbow and from there on, and its dots and flowers. */
const STRIPES = { upper: [4, 24, 43], lower: [3, 23, 43, 63, 83] } as const;
const SPRINKLED = { upper: [14, 36], lower: [9, 28, 47, 66, 85] } as const;

/** What a forearm is drawn with that lies before the body. */
export interface Arm {
	readonly half: Widths;
	/** Of the left arm and the right one. */
	readonly colors: readonly [string, string];
	/** Of the hand. */
	readonly skin: string;
	/** The colour of a cuff, if there is one. */
	readonly hem?: string;
	/** How high that is. */
	readonly cuff: number;
	/** What is printed on it, from the elbow down. */
	readonly print?: Markup;
}

/** How high the cuff of a long sleeve is, unless its clothes say otherwise, and its colour. */
const CUFF = 7;
const cuffOf = (color: string) => dark(color, 0.24);

/** From an elbow of folded arms to the wrist. */
const FOLDED_LONG = 92;
export function forearmOf(kind: Clothes, cloth: Cloth): Arm {
	const skin = fleshOf(cloth);
	const { sleeve, cuff = CUFF } = clothing(kind);
	if (sleeve === "short" || sleeve === "none")
		return { half: armOf(cloth), colors: [skin, skin], skin: handOf(cloth), cuff };
	const half = fitting(SLEEVE, cloth.form);
	const [shoulder, above, below] = half;
	return {
		half: sleeve === "wide" ? [shoulder, above, below + 3, WIDE.hem - 8.4] : half,
		colors: [sleeveOf(cloth.top, 1), sleeveOf(cloth.top, -1)],
		skin: handOf(cloth),
		cuff: sleeve === "wide" ? WIDE.band : cuff,
		hem: sleeve === "wide" ? cloth.trim : cuffOf(sleeveOf(cloth.top, -1)),
		print: printOn(cloth, lowerOf(half, FOLDED_LONG), "lower", FOLDED_LONG - 10),
	};
}

/** The pattern of a shirt on one half of its sleeve, down to a height. */
function printOn(
	{ pattern, trim, ink = trim }: Cloth,
	limb: Limb,
	half: "upper" | "lower",
	to: number = ARM.upper,
): Markup {
	if (!pattern) return "";
	if (pattern === "stripes" || pattern === "checks")
		return STRIPES[half].map((y) => (y < to - 8 ? stripeRound(limb, y, 7, ink) : "")).join("");
	return SPRINKLED[half]
		.map((y, row) => (y < to - 8 ? sprinkled(pattern, row % 2 ? 5 : -5, y, ink, trim) : ""))
		.join("");
}

/** A band round an arm that ends there, so wide on each side and so high. */
export const cuff = (half: number, to: number, high: number, deep: number, color: string) =>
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

/** Where a plain edge of an upper arm begins to be seen, and where all of it is: the shoulder has none. */
const FROM_SHOULDER = [14, 40] as const;
/** What is bare below a short sleeve begins there. */
const [BARE_FROM, SHORT_HEM] = [25, 32];

/** The upper half of a bare arm, or of one in fur. */
function drawBareUpper(cloth: Cloth): Markup {
	const { skin, top, paws } = cloth;
	const flesh = fleshOf(cloth);
	const limb = upperOf(armOf(cloth));
	// A panda's arms are black from the shoulder on.
	const shoulder = paws ? (isLike(skin, top) ? top : skin) : flesh;
	return (
		edgeRound(limb, edgeOf(flesh), EDGE, FROM_SHOULDER) +
		fromShoulder(shoulder, flesh, outlineOf(limb, 1, 1), paws ? 1 : 0)
	);
}

/** What is seen of it below a short sleeve, which throws its shade there. */
function drawBelowSleeve(cloth: Cloth): Markup {
	const flesh = fleshOf(cloth);
	const limb = upperOf(armOf(cloth));
	const half = limb.half[2];
	return (
		edgeRound(limb, edgeOf(flesh), EDGE, [BARE_FROM, BARE_FROM + 1]) +
		fadingFrom(
			BARE_FROM,
			BARE_FROM + 1,
			[
				[0, flesh, 0],
				[1, flesh],
			],
			(fill) => shape(outlineOf(limb, 1, 1), fill),
		) +
		faint(0.16, shape(`M${-half} 30H${half}V39Q0 46 ${-half} 39Z`, "#4a1c34"))
	);
}

/** The upper half of the arm whose thumb lies on this side when it hangs: 1 is right. */
export function drawUpperArm(kind: Clothes, cloth: Cloth, thumb: number): Markup {
	const { top, form, pattern } = cloth;
	const { sleeve } = clothing(kind);
	if (sleeve === "none") return drawBareUpper(cloth);
	const cover = sleeveOf(top, thumb);
	const half = widths(SLEEVE, form);
	const limb = upperOf(half);
	// Neither a pattern nor a strap is seen through it.
	const seam = pattern || kind === "overalls" ? 1 : 0;
	const covered = (outline: string) => fromShoulder(shoulderOf(top, thumb), cover, outline, seam);
	if (sleeve !== "short")
		return (
			edgeRound(limb, edgeOf(cover), EDGE, FROM_SHOULDER) +
			covered(outlineOf(limb, 1, 1)) +
			printOn(cloth, limb, "upper")
		);
	const [from, hem] = [Math.round(half[0] * ROUND), half[0] + 1.5];
	return (
		drawBelowSleeve(cloth) +
		covered(
			`M${-from} 0A${from} ${from} 0 0 1 ${from} 0Q${hem} 12 ${hem} ${SHORT_HEM}Q0 39 ${-hem} ${SHORT_HEM}Q${-hem} 12 ${-from} 0Z`,
		) +
		printOn(cloth, limb, "upper", SHORT_HEM - 4) +
		cuff(hem - 0.6, SHORT_HEM, 4, 7, dark(cover, 0.16))
	);
}

/** A forearm without its hand: its upper end lies on the other half, which has an edge of its own inside the elbow. */
function drawForearm(limb: Limb, color: string, thumb: number, bend: Bend): Markup {
	const edges = ([1, -1] as const).map((side) => {
		const isInside = (side === thumb) === (bend === "in");
		const joint = bend === "straight" ? undefined : isInside ? "inside" : "outside";
		return edgeOn(limb, side, edgeOf(color), EDGE, joint);
	});
	return edges.join("") + shape(outlineOf(limb, bend === "straight" ? 0.8 : 1, 0.2), color);
}

interface Reach {
	readonly grasp?: Grasp;
	readonly long?: number;
	readonly bend?: Bend;
}

/** A forearm with its hand. */
export function drawLowerArm(
	kind: Clothes,
	cloth: Cloth,
	thumb: number,
	{ grasp = "closed", long = ARM.lower, bend = "straight" }: Reach = {},
): Markup {
	const { sleeve, cuff: high = CUFF }: Clothing = clothing(kind);
	const { form, paws, top, trim } = cloth;
	const cover = sleeveOf(top, thumb);
	const skin = fleshOf(cloth);
	const hand = paws
		? drawForepaw(skin, form, thumb, long, grasp === "open" || grasp === "points")
		: drawHand(handOf(cloth), thumb, grasp, long);
	const half = paws ? widths(SLEEVE, form) : fitting(SLEEVE, form);
	const shade =
		grasp === "laid" ? shadeBelow(sleeve === "long" ? half : armOf(cloth), thumb, long - ARM.lower) : "";
	if (sleeve === "wide") {
		const hem = long - 13;
		return (
			hand +
			drawForearm(wideOf(half, hem), cover, thumb, bend) +
			cuff(WIDE.hem - 0.4, hem, WIDE.band, 15, trim)
		);
	}
	if (sleeve !== "long")
		return shade + drawForearm(lowerOf(armOf(cloth), long - 11), skin, thumb, bend) + hand;
	const hem = long - 14;
	const limb = lowerOf(half, hem);
	return (
		shade +
		hand +
		drawForearm(limb, cover, thumb, bend) +
		printOn(cloth, limb, "lower", hem - high) +
		cuff(half[3] + 0.4, hem, high, 5, cuffOf(cover))
	);
}
