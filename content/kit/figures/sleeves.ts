import { fadingFrom } from "../gradients";
import { dark, disc, light, line, type Markup, mix, shaded, shape } from "../shapes";
import { ARM, SHOULDER } from "./arm";
import { type Cloth, type Clothes, type Clothing, clothing } from "./clothes";
import { drawHand, type Grasp } from "./hands";
import { deeper, drawForepaw, isLike } from "./paws";
import type { Physique } from "./physique";

/** Upper and lower half of an arm hang down from the middle of a box of 84 × 164. */
export const ARM_BOX = { width: 84, height: 164, x: 42, y: 82 };
/** Spread fingers reach farther. */
export const REACHING_BOX = { ...ARM_BOX, height: 200, y: 100 };

/** The lower half begins so far above the elbow, round which it bends. */
export const ELBOW = 20;

/** Half widths of sleeves and bare arms: at the shoulder, above the elbow, below it, at the wrist. */
type Widths = readonly [shoulder: number, above: number, below: number, wrist: number];
const SLEEVE: Widths = [17, 14.8, 14.6, 12.6];
const BARE: Widths = [15, 12.4, 12.8, 8.4];
/** An animal's arm grows hardly thinner. */
const FURRY: Widths = [17.5, 15, 15.4, 13.8];
const widths = (plain: Widths, { limbs }: Physique): Widths =>
	plain.map((half) => Math.round(half * limbs * 10) / 10) as unknown as Widths;

/** Bare arms are darker than the face: they are seen before pale walls, too. */
const bare = (skin: string) => mix(skin, shaded(skin), 0.5);
/** The colour of arms and hands. */
export const fleshOf = ({ skin, paws }: Cloth) => (paws ? deeper(skin) : bare(skin));
const armOf = ({ form, paws }: Cloth) => widths(paws ? FURRY : BARE, form);

/** No part of it shines. */
const isDark = (color: string) => !/^#(..){0,2}[7-9a-f]/.test(color);

/** A sleeve must be seen before the body: it is darker, or lighter if nothing can be darker. */
const sleeveOf = (top: string) => (isDark(top) ? light(top, 0.11) : dark(top, 0.14));

/** Down to where the lower half takes over, which has the same width there. */
const upperHalf = ([shoulder, above]: Widths, to: number) =>
	`M${-shoulder} 0A${shoulder} ${shoulder} 0 0 1 ${shoulder} 0L${above} ${to}H${-above}Z`;

/** From above the elbow to a height; the muscle below it makes it a little wider. */
const lowerHalf = ([, above, below, wrist]: Widths, to: number) =>
	`M${-above} ${-ELBOW}H${above}C${above} -8 ${below} -4 ${below} 8C${below} 22 ${wrist + 1} ${to - 14} ${wrist} ${to}Q0 ${to + 5} ${-wrist} ${to}C${-wrist - 1} ${to - 14} ${-below} 22 ${-below} 8C${-below} -4 ${-above} -8 ${-above} ${-ELBOW}Z`;

/** An arm grows out of the shoulder in the colour of the body, of a sleeve without a seam, and turns into the shade. */
const fromShoulder = (color: string, shade: string, outline: string, seam = 0) =>
	fadingFrom(
		-16,
		36,
		[
			[0.1, color, seam],
			[0.48, mix(color, shade, 0.3)],
			[1, shade],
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
	return [-1, 1]
		.map((side) => disc(side * form.shoulders, -SHOULDER.y, radius, isBare ? skin : top))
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
		const shoulder = paws && isLike(skin, top) ? top : skin;
		return fromShoulder(shoulder, fleshOf(worn), upperHalf(arm, to), 1);
	}
	const cloth = widths(SLEEVE, form);
	if (sleeve === "short") {
		const [shoulder] = cloth;
		const hem = shoulder + 2.5;
		return (
			shape(`M${-arm[1]} 24H${arm[1]}V${to}H${-arm[1]}Z`, fleshOf(worn)) +
			fromShoulder(
				top,
				cover,
				`M${-shoulder} 0A${shoulder} ${shoulder} 0 0 1 ${shoulder} 0L${hem} 30Q0 38 ${-hem} 30Z`,
				pattern ? 1 : 0,
			) +
			line(`M${-hem} 29Q0 37 ${hem} 29`, dark(top, 0.28), 4)
		);
	}
	return fromShoulder(top, cover, upperHalf(cloth, to), pattern || COVERED.has(kind) ? 1 : 0);
}

export function drawLowerArm(kind: Clothes, cloth: Cloth, thumb: number, grasp: Grasp = "closed"): Markup {
	const { sleeve }: Clothing = clothing(kind);
	const { form, paws, top } = cloth;
	const cover = sleeveOf(top);
	const skin = fleshOf(cloth);
	const hand = paws
		? drawForepaw(skin, form, thumb, ARM.lower, grasp === "open" || grasp === "points")
		: drawHand(skin, thumb, grasp, ARM.lower);
	const [, above, below, wrist] = widths(SLEEVE, form);
	if (sleeve === "wide") {
		const hem = ARM.lower - 13;
		return (
			hand +
			shape(
				`M${-above} ${-ELBOW}H${above}L${above + 1} ${ELBOW}Q26 30 32 ${hem}Q0 ${hem + 18} -32 ${hem}Q-26 30 ${-above - 1} ${ELBOW}L${-above} ${-ELBOW}Z`,
				cover,
			) +
			line(`M-29 ${hem - 1}Q0 ${hem + 15} 29 ${hem - 1}`, cloth.trim, 6)
		);
	}
	if (sleeve === "long") {
		const hem = ARM.lower - 15;
		return (
			hand +
			shape(lowerHalf([0, above, below, wrist], hem), cover) +
			line(`M${-wrist + 1} ${hem - 3}Q0 ${hem + 2} ${wrist - 1} ${hem - 3}`, dark(top, 0.28), 7)
		);
	}
	return shape(lowerHalf(armOf(cloth), ARM.lower - 12), skin) + hand;
}
