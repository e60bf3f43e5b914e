import { fading, fadingFrom, lit } from "../gradients";
import { at, box, dark, dim, disc, light, line, type Markup, mix, oval, shaded, shape } from "../shapes";
import { type Cloth, type Clothes, type Clothing, clothing } from "./clothes";
import type { Physique } from "./physique";

/** How far a leg's joint is from the middle. */
export const legAt = ({ hips }: Physique): number => hips * 0.5;

/** The leg on the left with its shoe, in a box of 90 × 112 with the hip at (45, 10) and the ground at 98. */
export const LEG_BOX = { width: 90, height: 112, x: 45, y: 10 };
/** It is wider with the knee drawn up. */
export const BENT_BOX = { ...LEG_BOX, width: 200, x: 100 };
export function drawLeg(kind: Clothes, cloth: Cloth): Markup {
	const { legs, lap }: Clothing = clothing(kind);
	const { form, skin, bottom, shoes, paws } = cloth;
	const isCovered = typeof lap === "object";
	const foot = shoes !== skin ? shoe(shoes) : paws ? paw(skin, form) : bareFoot(skin);
	if (legs === "trousers") {
		const folds = line("M-13 33q8 6 17 3M-18 64q8 5 15 4M14 58q-6 5 -12 5", dark(bottom, 0.2), 3);
		return foot + inShade(bottom, isCovered, (fill) => shape(trouser(form), fill)) + folds;
	}
	const leg = dark(skin, 0.04);
	const drawn = paws ? animalLeg(form) : bareLeg(form);
	return (
		inShade(leg, isCovered || legs === "short", (fill) => shape(drawn, fill)) +
		(paws ? "" : line("M-6 37q5 4 10 1", dark(skin, 0.16), 3)) +
		(legs === "short" ? inShade(bottom, false, (fill) => shape(short(form), fill)) : "") +
		foot
	);
}

/** A thigh and a shin that meet in a drawn-up knee, outwards; the sole is on the ground of somebody who lies. */
const BENT = { knee: [-50, 38], ankle: [2, 66] } as const;

/** The same leg of somebody who lies on his back with this knee drawn up; nothing where long cloth covers it. */
export function drawBentLeg(kind: Clothes, { form, skin, bottom, shoes, paws }: Cloth): Markup | undefined {
	const { legs, lap }: Clothing = clothing(kind);
	if (paws || typeof lap === "object") return undefined;
	const { knee, ankle } = BENT;
	const isCovered = legs === "trousers";
	const cover = isCovered ? bottom : dark(skin, 0.04);
	const [above, below] = (isCovered ? [21, 17] : [18, 12.5]).map((half) => half * form.limbs);
	const part = (
		[fromX, fromY]: readonly [number, number],
		[toX, toY]: readonly [number, number],
		[from, to]: readonly [number, number],
		fill: string,
	) => {
		const long = Math.hypot(toX - fromX, toY - fromY);
		const turn = (Math.atan2(fromX - toX, toY - fromY) * 180) / Math.PI;
		return `<g transform="translate(${fromX} ${fromY}) rotate(${turn.toFixed(1)})">${limb(fill, long, from, to)}</g>`;
	};
	const foot = shoes === skin ? bareFoot(skin) : shoe(shoes);
	const short = legs === "short" ? part([0, 0], [-32, 24], [above + 3, above + 3], bottom) : "";
	return (
		`<g transform="translate(${ankle[0]} ${ankle[1]}) rotate(-90) translate(4 -70)">${foot}</g>` +
		part(knee, ankle, [above * 0.9, below], dark(cover, 0.1)) +
		part([0, 0], knee, [above * 1.1, above * 0.9], cover) +
		short
	);
}

/** From the outer edge of the hip to the middle of the body, and down to a hem that lies on the shoe. */
function trouser(form: Physique): string {
	const [out, inside] = [form.hips - legAt(form), legAt(form)];
	const knee = 17.5 * form.limbs;
	return `M${-out} -10C${-out - 1} 10 ${-knee - 3} 20 ${-knee - 1} 36Q${-knee} 54 -20 74Q-2 81 16 74Q${knee - 2} 54 ${knee - 2} 36C${knee} 20 ${inside - 3} 14 ${inside} 5V-10Z`;
}

/** A thigh, a knee, a calf. */
function bareLeg({ hips, limbs }: Physique): string {
	const thigh = Math.min(hips * 0.46, 21 * limbs);
	const [knee, calf, ankle] = [13 * limbs, 14.5 * limbs, 9.5 * limbs];
	return `M${-thigh} -10C${-thigh} 14 ${-knee} 22 ${-knee} 36C${-calf - 2} 48 ${-calf} 60 ${-ankle} 77H${ankle}C${calf - 2} 60 ${calf - 1} 48 ${knee} 36C${knee} 22 ${thigh} 14 ${thigh} -10Z`;
}

/** A short thick leg without a knee. */
function animalLeg({ limbs }: Physique): string {
	const [above, below] = [27 * limbs, 19 * limbs];
	return `M${-above} -10C${-above} 24 ${-below} 40 ${-below} 76H${below}C${below} 40 ${above} 24 ${above} -10Z`;
}

/** A short trouser leg, wider than the knee. */
function short(form: Physique): string {
	const [out, inside] = [form.hips - legAt(form), legAt(form)];
	return `M${-out} -10L${-out - 3} 30Q-4 40 ${inside - 3} 33L${inside} 4V-10Z`;
}

/** What comes out from under long cloth is in its shade at first. */
const inShade = (color: string, isCovered: boolean, draw: (fill: string) => Markup) =>
	fading(
		[
			[0.1, isCovered ? dark(dim(color), 0.16) : dark(color, 0.1)],
			[0.7, color],
		],
		draw,
	);

/** Five toes. */
const bareFoot = (skin: string) =>
	box(-27, 65, 52, 23, skin, 11.5) + line("M-16 79v7M-7 80v7M2 80v7M11 79v7", dark(skin, 0.3), 2.5);

/** Three round toes. */
const paw = (skin: string, { limbs }: Physique) =>
	lit(skin, (fill) => oval(-5, 73, 31 * Math.min(1.2, limbs), 15.5, fill)) +
	line("M-15 77q-2 5 -1 10M-3 78v10", dark(skin, 0.28), 3);

/** A heel, a sole and a round toe that points outwards. */
const shoe = (color: string) =>
	lit(color, (fill) => shape("M-34 84Q-37 70 -20 67Q-13 60 0 59Q17 59 19 70Q21 78 20 84Z", fill)) +
	line("M-19 70q4 1 6 4M-13 66q4 1 6 4", light(color, 0.4), 2) +
	shape("M-35 81H21V87Q21 88 19 88H6L3 86H-2Q-3 88 -6 88H-32Q-35 88 -35 81Z", dark(color, 0.35));

/** Upper and lower half of an arm hang down from the middle of a box of 84 × 164. */
export const ARM_BOX = { width: 84, height: 164, x: 42, y: 82 };
export const ARM = { upper: 60, lower: 60 };
/** Spread fingers reach farther. */
export const REACHING_BOX = { ...ARM_BOX, height: 200, y: 100 };

/** A limb that hangs down and grows thinner: half widths at its round ends. */
const limb = (fill: string, to: number, above: number, below: number) =>
	shape(
		`M${-above} 0A${above} ${above} 0 0 1 ${above} 0L${below} ${to}A${below} ${below} 0 0 1 ${-below} ${to}Z`,
		fill,
	);

/** Half widths of sleeves and bare arms at shoulder, elbow and wrist. */
const SLEEVE = [16.5, 14.5, 12.5] as const;
const BARE = [14.5, 12.5, 10] as const;
const widths = (plain: readonly number[], { limbs }: Physique) =>
	plain.map((half) => Math.round(half * limbs * 10) / 10);

/** Bare arms are darker than the face: they are seen before pale walls, too. */
const bare = (skin: string) => mix(skin, shaded(skin), 0.5);

/** No part of it shines. */
const isDark = (color: string) => !/^#(..){0,2}[7-9a-f]/.test(color);

/** A sleeve must be seen before the body: it is darker, or lighter if nothing can be darker. */
const sleeveOf = (top: string) => (isDark(top) ? light(top, 0.11) : dark(top, 0.14));

/** An arm grows out of the shoulder in the colour of the body, of a sleeve without a seam, and turns into the shade. */
const fromShoulder = (color: string, shade: string, to: number, above: number, below: number, seam = 0) =>
	fadingFrom(
		-16,
		40,
		[
			[0.06, color, seam],
			[0.42, mix(color, shade, 0.2)],
			[1, shade],
		],
		(fill) => limb(fill, to, above, below),
	);

/** The chest has another colour than the shoulders: no sleeve may fade into it. */
const COVERED: ReadonlySet<Clothes> = new Set(["apron", "overalls"]);

export function drawUpperArm(kind: Clothes, { top, skin, form, pattern }: Cloth): Markup {
	const { sleeve } = clothing(kind);
	const cover = sleeveOf(top);
	const [shoulder, elbowAt] = widths(BARE, form);
	if (sleeve === "none") return fromShoulder(skin, bare(skin), ARM.upper, shoulder, elbowAt, 1);
	const [above, below] = widths(SLEEVE, form);
	if (sleeve === "short")
		return (
			at(0, 20, limb(bare(skin), ARM.upper - 20, shoulder, elbowAt)) +
			fromShoulder(top, cover, 21, above + 0.5, above + 2, pattern ? 1 : 0) +
			line(`M${-above} 32Q0 43 ${above} 32`, dark(top, 0.28), 4)
		);
	return fromShoulder(top, cover, ARM.upper, above, below, pattern || COVERED.has(kind) ? 1 : 0);
}

/** A closed hand whose thumb lies on this side: 1 is right. */
const hand = (skin: string, thumb: number) =>
	fadingFrom(
		ARM.lower - 8,
		ARM.lower + 18,
		[
			[0, skin],
			[1, dark(skin, 0.12)],
		],
		(fill) => box(-15, ARM.lower - 15, 30, 33, fill, 14),
	) +
	line(`M${-thumb * 7} ${ARM.lower + 7}v7M${-thumb * 0.5} ${ARM.lower + 8}v7`, dark(skin, 0.2), 2.5) +
	line(`M${thumb * 10} ${ARM.lower - 6}L${thumb * 14} ${ARM.lower + 6}`, dark(skin, 0.2), 13) +
	line(`M${thumb * 10} ${ARM.lower - 7}L${thumb * 14.5} ${ARM.lower + 5}`, skin, 10);

/** How a hand is held: closed, with spread fingers, or with one that points. */
export type Grasp = "closed" | "open" | "points";

/** A finger from the palm on: where it begins, how long and wide it is, and how far it is spread. */
type Finger = readonly [x: number, y: number, long: number, wide: number, turn: number];
const FINGERS = {
	open: [
		[-10, 4, 19, 9.5, 16],
		[-3.5, 6, 22, 10, 5],
		[3.5, 6, 21.5, 10, -6],
		[10, 4, 17, 9, -18],
	],
	points: [[-7, 5, 27, 10.5, 0]],
} as const satisfies Record<string, readonly Finger[]>;

/** A hand that is held out or up, whose thumb lies on this side: 1 is right. */
function heldOut(skin: string, thumb: number, grasp: "open" | "points"): Markup {
	const shade = dark(skin, 0.2);
	const finger = ([x, y, long, wide, turn]: Finger) =>
		`<g transform="translate(${x * -thumb} ${ARM.lower + y}) rotate(${turn * -thumb})">${
			box(-wide / 2 - 1, -6, wide + 2, long + 7, shade, wide / 2 + 1) +
			box(-wide / 2, -6, wide, long + 6, skin, wide / 2)
		}</g>`;
	const palm = box(-14, ARM.lower - 16, 28, 28, skin, 12);
	const folded =
		grasp === "points"
			? line(`M${thumb * 2} ${ARM.lower + 4}v8M${thumb * 8} ${ARM.lower + 3}v7`, shade, 2.5)
			: "";
	return (
		FINGERS[grasp].map(finger).join("") +
		palm +
		folded +
		line(`M${thumb * -9} ${ARM.lower - 6}L${thumb * -21} ${ARM.lower + 6}`, shade, 12) +
		line(`M${thumb * -9} ${ARM.lower - 6}L${thumb * -20.5} ${ARM.lower + 5.5}`, skin, 10)
	);
}

/** The round paw of an animal. */
const forepaw = (skin: string, { limbs }: Physique) =>
	disc(0, ARM.lower, 17 * Math.min(1.25, limbs), dark(skin, 0.05)) +
	line(`M-6 ${ARM.lower + 7}v9M5 ${ARM.lower + 7}v9`, dark(skin, 0.3), 3);

/** The fingers around what it holds, in a box of 40 × 26 whose middle is that of the hand. */
export const GRIP_BOX = { width: 40, height: 26, x: 20, y: 4 };
export const drawGrip = (skin: string): Markup =>
	[-10.5, 0, 10.5]
		.map((x) => {
			const long = x ? 16 : 18;
			return box(x - 6, -1, 12, long + 1.5, dark(skin, 0.22), 6) + box(x - 5, -1, 10, long, bare(skin), 5);
		})
		.join("");

/** Cloth or skin that lies in folds where the arm bends. */
const elbow = (color: string) => line("M-10 3Q-3 9 6 5", dark(color, 0.14), 3);

export function drawLowerArm(kind: Clothes, cloth: Cloth, thumb: number, grasp: Grasp = "closed"): Markup {
	const { sleeve } = clothing(kind);
	const { form, paws, top } = cloth;
	const cover = sleeveOf(top);
	const skin = bare(cloth.skin);
	const held = paws
		? forepaw(skin, form)
		: grasp === "closed"
			? hand(skin, thumb)
			: heldOut(skin, thumb, grasp);
	if (sleeve === "wide") {
		return (
			held +
			shape(`M-15 0A15 15 0 0 1 15 0L32 ${ARM.lower - 13}Q0 ${ARM.lower + 5} -32 ${ARM.lower - 13}Z`, cover) +
			line(`M-29 ${ARM.lower - 14}Q0 ${ARM.lower + 2} 29 ${ARM.lower - 14}`, cloth.trim, 6)
		);
	}
	if (sleeve === "long") {
		const [, above, below] = widths(SLEEVE, form);
		return (
			held +
			limb(cover, ARM.lower - 26, above, below) +
			elbow(cover) +
			box(-below - 2, ARM.lower - 23, 2 * below + 4, 10, dark(top, 0.28), 5)
		);
	}
	const [, above, below] = widths(BARE, form);
	return limb(skin, ARM.lower - 12, above, below) + elbow(skin) + held;
}
