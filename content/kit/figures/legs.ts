import { fadingFrom, lit } from "../gradients";
import { at, dark, dim, faint, light, line, type Markup, shape } from "../shapes";
import { type Knees, shinAside, turnedTo, type Which } from "./aside";
import { type Cloth, type Clothes, type Clothing, clothing } from "./clothes";
import { bareLegColor, bareLegInShade } from "./colors";
import { bareFoot, drawFoot, drawShoe, sockAbove } from "./foot";
import { type Halves, joined, KNEE } from "./knee";
import { drawHindLeg, drawHindPaw } from "./paws";
import { kneeAt, legAt, type Physique } from "./physique";

/** The leg on the left with its shoe, in a box of 90 × 112 with the hip at (45, 10) and the ground at 98. */
export const LEG_BOX = { width: 90, height: 112, x: 45, y: 10 };
/** The same of a thigh, which is as wide as half of the hips, and begins behind them. */
export const THIGH_BOX = { width: 104, height: 70, x: 52, y: 20 };
/** How far the ankle is below the hip: the foot lies flat on the ground there, however the leg stands. */
export const ANKLE = 52;
/** It is wider with the knee drawn up. */
export const BENT_BOX = { ...LEG_BOX, width: 200, x: 100 };
/** So is that of somebody who sits, whose knee is farther out. */
export const SHIN_BOX = { ...LEG_BOX, width: 150, x: 75 };
/** So is that of somebody whose knees point to one side. */
export const ASIDE_BOX = { ...LEG_BOX, width: 340, x: 170 };

/** The shade of a fold. */
const FOLD = "#2a1424";

/** A leg from the knee down. */
export function drawLowerLeg(kind: Clothes, cloth: Cloth): Markup {
	const { legs, lap }: Clothing = clothing(kind);
	const { form, skin, bottom, paws } = cloth;
	const foot = drawFoot(cloth);
	if (legs === "trousers")
		return (
			foot +
			towardsFeet(bottom, typeof lap === "object", (fill) => shape(trouser(form).below, fill)) +
			faint(0.2, line("M-17 66q8 5 17 3", FOLD, 3))
		);
	return (
		(paws ? drawHindLeg(skin, form).below : shape(bareLeg(form).below, bareLegColor(cloth))) +
		(cloth.socks ? sockAbove(cloth.socks, 14.5 * form.limbs, 9.5 * form.limbs) : "") +
		foot
	);
}

/** A thigh, down to the knee. */
export function drawThigh(kind: Clothes, cloth: Cloth): Markup {
	const { legs, lap }: Clothing = clothing(kind);
	const { form, skin, bottom, paws } = cloth;
	const isCovered = typeof lap === "object";
	if (legs === "trousers")
		return (
			towardsFeet(bottom, isCovered, (fill) => shape(trouser(form).above, fill)) +
			faint(0.2, line("M13 30q-7 6 -15 5", FOLD, 3))
		);
	const leg = bareLegColor(cloth);
	return (
		(paws
			? drawHindLeg(skin, form).above
			: skinBelow(leg, isCovered || legs === "short" ? bareLegInShade(cloth) : leg, (fill) =>
					shape(bareLeg(form).above, fill),
				) + line("M-6 37q5 4 10 1", dark(leg, 0.14), 3)) +
		(legs === "short" ? inShade(bottom, (fill) => shape(short(form), fill)) : "")
	);
}

/** The same leg of somebody who sits, from the knee down: the toes point towards us. */
export function drawShin(kind: Clothes, cloth: Cloth): Markup {
	const { form, skin, bottom, shoes, paws } = cloth;
	const isCovered = clothing(kind).legs === "trousers";
	const color = isCovered ? bottom : paws ? skin : bareLegColor(cloth);
	const [above, below] = (isCovered || paws ? [20, 15] : [15, 10]).map((half) => half * form.limbs);
	const knee = legAt(form) - kneeAt(form);
	const ankle = knee * 0.7;
	// An animal's is thicker than the knee that lies over it.
	const [top, roof] = paws ? [24, -4] : [10, 10];
	const shin = fadingFrom(
		24,
		76,
		[
			[0, dark(dim(color), 0.36)],
			[0.5, dark(color, 0.12)],
			[1, color],
		],
		(fill) =>
			shape(
				`M${knee - above} ${top}L${ankle - below} 74Q${ankle} 80 ${ankle + below} 74L${knee + above} ${top}Q${knee} ${roof} ${knee - above} ${top}Z`,
				fill,
			),
	);
	const bare = paws ? drawHindPaw(skin, form) : at(4, 0, bareFoot(skin));
	const foot = at(ankle, 0, shoes === skin ? bare : drawShoeAhead(shoes));
	return isCovered ? foot + shin : shin + foot;
}

/** A limb that hangs down and grows thinner: half widths at its round ends. */
const limb = (fill: string, to: number, above: number, below: number) =>
	shape(
		`M${-above} 0A${above} ${above} 0 0 1 ${above} 0L${below} ${to}A${below} ${below} 0 0 1 ${-below} ${to}Z`,
		fill,
	);

/** A thigh and a shin that meet in a drawn-up knee, outwards; the sole is on the ground of somebody who lies. */
const BENT = { knee: [-50, 38], ankle: [2, 66] } as const;

/** The same leg of somebody who lies on his back with this knee drawn up; nothing where long cloth covers it. */
export function drawBentLeg(kind: Clothes, cloth: Cloth): Markup | undefined {
	const { form, skin, bottom, shoes, paws } = cloth;
	const { legs, lap }: Clothing = clothing(kind);
	if (paws || typeof lap === "object") return undefined;
	const { knee, ankle } = BENT;
	const isCovered = legs === "trousers";
	const cover = isCovered ? bottom : bareLegColor(cloth);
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
	const foot = shoes === skin ? bareFoot(skin) : drawShoe(shoes);
	const short = legs === "short" ? part([0, 0], [-32, 24], [above + 3, above + 3], bottom) : "";
	return (
		`<g transform="translate(${ankle[0]} ${ankle[1]}) rotate(-90) translate(4 -70)">${foot}</g>` +
		part(knee, ankle, [above * 0.9, below], dark(cover, 0.1)) +
		part([0, 0], knee, [above * 1.1, above * 0.9], cover) +
		short
	);
}

/** From the outer edge of the hip to the middle of the body, and down to a hem that lies on the shoe. */
function trouser(form: Physique): Halves {
	const [out, inside] = [form.hips - legAt(form), legAt(form)];
	const knee = 17.5 * form.limbs;
	return joined(
		[
			`M${-out} -3C${-out - 1} 10 ${-knee - 3} 20 ${-knee - 1} ${KNEE}`,
			`C${knee} 20 ${inside - 3} 14 ${inside} 5V-18`,
		],
		[knee + 1, knee - 2],
		`Q${-knee} 54 -20 74Q-2 81 16 74Q${knee - 2} 54 ${knee - 2} ${KNEE}`,
	);
}

/** A thigh, a knee, a calf. */
function bareLeg({ hips, limbs }: Physique): Halves {
	const thigh = Math.min(hips * 0.46, 21 * limbs);
	const [knee, calf, ankle] = [13 * limbs, 14.5 * limbs, 9.5 * limbs];
	return joined(
		[`M${-thigh} -3C${-thigh} 14 ${-knee} 22 ${-knee} ${KNEE}`, `C${knee} 22 ${thigh} 14 ${thigh} -3`],
		[knee, knee],
		`C${-calf - 2} 48 ${-calf} 60 ${-ankle} 77H${ankle}C${calf - 2} 60 ${calf - 1} 48 ${knee} ${KNEE}`,
	);
}

/** A short trouser leg, wider than the knee. */
function short(form: Physique): string {
	const [out, inside] = [form.hips - legAt(form), legAt(form)];
	return `M${-out} -9L${-out - 2.4} 24Q${-out - 3} 30 ${4 - out} 31.6Q-2 37 ${inside - 3} 33L${inside} 4V-18Z`;
}

/** What comes out from under a shirt is in its shade at first. */
const inShade = (color: string, draw: (fill: string) => Markup) =>
	fadingFrom(
		-10,
		36,
		[
			[0.1, dark(color, 0.1)],
			[0.7, color],
		],
		draw,
	);

/** The same of skin, which has the colour of the body as soon as it is out of the shade. */
const skinBelow = (leg: string, shade: string, draw: (fill: string) => Markup) =>
	fadingFrom(
		8,
		42,
		[
			[0, shade],
			[1, leg],
		],
		draw,
	);

/** Trousers come out of the shade of what is worn over them, and are light enough below to stand out from a dark floor. */
const towardsFeet = (color: string, isCovered: boolean, draw: (fill: string) => Markup) =>
	fadingFrom(
		-10,
		78,
		[
			[0.1, dark(dim(color), isCovered ? 0.2 : 0.08)],
			[0.5, color],
			[0.95, light(color, 0.13)],
		],
		draw,
	);

/** A shoe whose round toe points towards us, and a little outwards. */
const drawShoeAhead = (color: string) =>
	lit(color, (fill) => shape("M-27 84Q-30 64 -4 63Q18 64 18 84Z", fill)) +
	line("M-21 76Q-7 69 10 75", light(color, 0.3), 2.5) +
	shape("M-28 81H19V86Q19 88 16 88H-25Q-28 88 -28 81Z", dark(color, 0.35));

/** The same with the knees to one side. The left leg is the far one: what is drawn last is nearer. */
export function drawShinAside(kind: Clothes, cloth: Cloth, knees: Knees, which: Which): Markup {
	const shin = shinAside(cloth, which, clothing(kind).legs === "trousers", drawFoot(cloth));
	// Both pictures hang from a hip, and that of the right leg is mirrored.
	const hip = which === "far" ? legAt(cloth.form) : -legAt(cloth.form);
	const leg = at(hip, 0, turnedTo(knees, shin));
	return which === "far" ? leg : turnedTo("left", leg);
}
