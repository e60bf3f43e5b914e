import { fadingFrom } from "../gradients";
import { at, dark, disc, light, line, type Markup, mix, shape } from "../shapes";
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

/** The lower half begins so far above the elbow, round which it bends. */
const ELBOW = 20;

/** Half widths of sleeves and bare arms: at the shoulder, above the elbow, below it, at the wrist. */
type Widths = readonly [shoulder: number, above: number, below: number, wrist: number];
const SLEEVE: Widths = [17, 14.8, 14, 11.2];
const BARE: Widths = [15, 12.4, 12.8, 9];
/** An animal's arm grows hardly thinner. */
const FURRY: Widths = [17.5, 15, 15.4, 13.8];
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

/** A sleeve has almost the colour of the body: an edge tells them apart. */
const sleeveOf = (top: string) => (isDark(top) ? light(top, 0.06) : dark(top, 0.05));

/** What runs along both sides of an arm, as around its hand; on what is almost black only light is seen. */
const edgeOf = (color: string) => (isDark(color) ? light(color, 0.18) : dark(color, 0.34));
export const EDGE = 2.6;
const edge = (d: string, color: string) =>
	`<path d="${d}" fill="none" stroke="${color}" stroke-width="${EDGE}"/>`;

/** Where the pattern of a sleeve is below the elbow. */
const ROWS = [6, 29, 52, 75];

/** What a forearm is drawn with that lies before the body. */
export interface Arm {
	readonly half: Widths;
	readonly color: string;
	readonly edge: string;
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
	if (sleeve === "short" || sleeve === "none")
		return { half: armOf(cloth), color: skin, edge: edgeOf(skin), skin };
	const color = sleeveOf(cloth.top);
	const [shoulder, above, below, wrist] = fitting(SLEEVE, cloth.form);
	return {
		half: sleeve === "wide" ? [shoulder, above, below + 3, wrist + 9] : [shoulder, above, below, wrist],
		color,
		edge: edgeOf(color),
		skin,
		hem: sleeve === "wide" ? cloth.trim : dark(cloth.top, 0.28),
		print: printOnSleeve(cloth, below, ROWS),
	};
}

/** Down to where the lower half takes over, which has the same width there. */
const upperHalf = ([shoulder, above]: Widths, to: number) =>
	`M${-shoulder} 0A${shoulder} ${shoulder} 0 0 1 ${shoulder} 0L${above} ${to}H${-above}Z`;

/** Its sides, whose edge begins softly: the shoulder belongs to the body. */
const upperSides = ([shoulder, above]: Widths, from: number, to: number, color: string) => {
	const first = shoulder + ((above - shoulder) * from) / to;
	return fadingFrom(
		from,
		from + 24,
		[
			[0, color, 0],
			[1, color],
		],
		(fill) => edge(`M${-first} ${from}L${-above} ${to}M${first} ${from}L${above} ${to}`, fill),
	);
};

/**
 * From above the elbow to a height; the muscle below it makes it a little wider. It is open above, where it goes on without
 * an edge.
 */
const lowerHalf = ([, above, below, wrist]: Widths, to: number) =>
	`M${above} ${-ELBOW}C${above} -8 ${below} -4 ${below} 8C${below} 22 ${wrist + 1} ${to - 14} ${wrist} ${to}Q0 ${to + 5} ${-wrist} ${to}C${-wrist - 1} ${to - 14} ${-below} 22 ${-below} 8C${-below} -4 ${-above} -8 ${-above} ${-ELBOW}`;

/** The same with its edge. */
const edgedHalf = (half: Widths, to: number, color: string) => {
	const d = lowerHalf(half, to);
	return edge(d, edgeOf(color)) + shape(d, color);
};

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
		-8,
		14,
		[
			[0, color, seam],
			[0.45, mix(color, own, 0.45)],
			[1, own],
		],
		(fill) => shape(outline, fill),
	);

/** The chest has another colour than the shoulders: no sleeve may fade into it. */
const COVERED: ReadonlySet<Clothes> = new Set(["apron", "overalls"]);

/** Round shoulders below both arms: no sleeve may end in the air that fades into the body. */
export const drawShoulders = (kind: Clothes, { top, skin, form, paws }: Cloth): Markup => {
	const isBare = clothing(kind).sleeve === "none";
	if (isBare && paws) return "";
	const [radius] = widths(isBare ? BARE : SLEEVE, form);
	return (isBare ? [bodySkin(skin), bodySkin(skin)] : [top, awayFromLight(top)])
		.map((fill, i) => disc((i ? 1 : -1) * form.shoulders, -SHOULDER.y, radius, fill))
		.join("");
};

export function drawUpperArm(kind: Clothes, worn: Cloth): Markup {
	const { top, skin, form, pattern, paws } = worn;
	const { sleeve } = clothing(kind);
	const cover = sleeveOf(top);
	const arm = armOf(worn);
	const to = ARM.upper - ELBOW + 2;
	if (sleeve === "none") {
		// A panda's arms are black from the shoulder on.
		const shoulder = paws ? (isLike(skin, top) ? top : skin) : fleshOf(worn);
		return (
			upperSides(arm, 12, to, edgeOf(fleshOf(worn))) +
			fromShoulder(shoulder, fleshOf(worn), upperHalf(arm, to), paws ? 1 : 0)
		);
	}
	const cloth = widths(SLEEVE, form);
	if (sleeve === "short") {
		const [shoulder] = cloth;
		const hem = shoulder + 2.5;
		return (
			edge(`M${-arm[1]} 24V${to}M${arm[1]} 24V${to}`, edgeOf(fleshOf(worn))) +
			shape(`M${-arm[1]} 24H${arm[1]}V${to}H${-arm[1]}Z`, fleshOf(worn)) +
			fromShoulder(
				top,
				cover,
				`M${-shoulder} 0A${shoulder} ${shoulder} 0 0 1 ${shoulder} 0L${hem} 30Q0 38 ${-hem} 30Z`,
				pattern ? 1 : 0,
			) +
			printOnSleeve(worn, shoulder, [-4, 14]) +
			line(`M${-hem} 29Q0 37 ${hem} 29`, dark(top, 0.28), 4)
		);
	}
	return (
		upperSides(cloth, 12, to, edgeOf(cover)) +
		fromShoulder(top, cover, upperHalf(cloth, to), pattern || COVERED.has(kind) ? 1 : 0) +
		printOnSleeve(worn, cloth[0] - 1, [-2, 20])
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
	const cover = sleeveOf(top);
	const skin = fleshOf(cloth);
	const hand = paws
		? drawForepaw(skin, form, thumb, long, grasp === "open" || grasp === "points")
		: drawHand(skin, thumb, grasp, long);
	const half = paws ? widths(SLEEVE, form) : fitting(SLEEVE, form);
	const [, above, below, wrist] = half;
	const shade =
		grasp === "laid" ? shadeBelow(sleeve === "long" ? half : armOf(cloth), thumb, long - ARM.lower) : "";
	if (sleeve === "wide") {
		const hem = long - 13;
		const d = `M${above} ${-ELBOW}L${above + 1} ${ELBOW}Q26 30 32 ${hem}Q0 ${hem + 18} -32 ${hem}Q-26 30 ${-above - 1} ${ELBOW}L${-above} ${-ELBOW}`;
		return (
			hand +
			edge(d, edgeOf(cover)) +
			shape(d, cover) +
			line(`M-29 ${hem - 1}Q0 ${hem + 15} 29 ${hem - 1}`, cloth.trim, 6)
		);
	}
	if (sleeve === "long") {
		const hem = long - 15;
		// The sleeve creases inside the elbow, which points down once a hand is held out.
		const inside = grasp === "open" || grasp === "points" ? -thumb : thumb;
		return (
			shade +
			hand +
			edgedHalf(half, hem, cover) +
			printOnSleeve(
				cloth,
				below,
				ROWS.filter((y) => y < hem - 8),
			) +
			line(`M${inside * (below - 1)} 13q${-inside * 6} 3 ${-inside * 12} 1`, edgeOf(cover), 2.6) +
			line(`M${-wrist + 1} ${hem - 3}Q0 ${hem + 2} ${wrist - 1} ${hem - 3}`, dark(top, 0.28), 7)
		);
	}
	return shade + edgedHalf(armOf(cloth), long - 12, skin) + hand;
}
