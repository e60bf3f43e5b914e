import { fadingFrom, glow, lit } from "../gradients";
import { dark, light, type Markup, shape } from "../shapes";
import { type Side, sewn } from "./cut";
import type { Physique } from "./physique";

/** The edge of an animal's body: a pear without a seam, from below the cheeks to between the legs. */
const edgeOf = ({ shoulders, chest, waist, belly, hips }: Physique): Side => [
	[10, -158],
	[shoulders * 0.62, -151],
	[shoulders * 0.98, -130],
	[chest + 4, -100],
	[waist + 1, -64],
	[belly, -30],
	[hips * 1.04, 0],
	[hips * 0.8, 17],
	[hips * 0.46, 27],
];

/** The light fur from the throat over the belly. */
function bib({ chest, belly }: Physique): string {
	const [above, below] = [chest * 0.56, belly * 0.7];
	return `M0 -140C${above} -138 ${above} -110 ${below * 0.86} -78C${below * 1.12} -36 ${below * 0.78} 12 0 12C${-below * 0.78} 12 ${-below * 1.12} -36 ${-below * 0.86} -78C${-above} -110 ${-above} -138 0 -140Z`;
}

/** So much of its width lies in the shade, on the side away from the light. */
const SHADED = 0.13;

/** An animal's body in its own fur. */
export function drawPelt(fur: string, form: Physique): Markup {
	const d = sewn(edgeOf(form));
	const [wide, aside] = [1 - SHADED, -Math.round(form.belly * SHADED)];
	return (
		shape(d, dark(fur, 0.2)) +
		lit(fur, (fill) => `<path transform="matrix(${wide} 0 0 1 ${aside} 0)" d="${d}" fill="${fill}"/>`)
	);
}

/** Where fur ends in tufts on the left of the belly, in shares of its width, from below; they point downwards. */
const TUFTS = [
	[0.86, -14],
	[1.06, -42],
	[0.98, -72],
] as const;

/** Tufts along both edges of the light fur. */
function fringe({ belly }: Physique): string {
	const half = belly * 0.7;
	const tuft = (side: number) =>
		TUFTS.map(([share, y]) => {
			const x = Math.round(side * half * share);
			return `M${x - side * 9} ${y - 17}Q${x + side * 7} ${y - 9} ${x + side * 6} ${y + 11}Q${x - side * 3} ${y + 7} ${x - side * 12} ${y + 8}Z`;
		}).join("");
	return tuft(-1) + tuft(1);
}

/** The same from the front, with a round belly that catches the light; `soft` fur ends in tufts. */
export const drawFront = (fur: string, belly: string, form: Physique, soft = false): Markup =>
	drawPelt(fur, form) +
	fadingFrom(
		-140,
		12,
		[
			[0, dark(belly, 0.1)],
			[0.3, belly],
			[0.7, belly],
			[1, dark(belly, 0.16)],
		],
		(fill) => shape(bib(form), fill) + (soft ? shape(fringe(form), fill) : ""),
	) +
	glow(-form.belly * 0.2, -48, form.belly * 0.4, 34, light(belly, 0.5), 0.6);

/** The long soft fur below the cheeks of foxes and wolves, in tufts. */
export const drawRuff = (fur: string, { shoulders }: Physique): Markup => {
	const at = (share: number) => Math.round(shoulders * share);
	const [a, b, c, d, e] = [1.02, 0.72, 0.6, 0.3, 0.2].map(at);
	return lit(light(fur, 0.35), (fill) =>
		shape(
			`M${-at(0.7)} -148Q${-a} -132 ${-a} -112Q${-at(0.86)} -117 ${-b} -116Q${-b} -104 ${-c} -94Q${-at(0.42)} -101 ${-d} -104Q${-e} -88 0 -78Q${e} -88 ${d} -104Q${at(0.42)} -101 ${c} -94Q${b} -104 ${b} -116Q${at(0.86)} -117 ${a} -112Q${a} -132 ${at(0.7)} -148Z`,
			fill,
		),
	);
};

/** The soft shade of a large head on the chest below it. */
export const underMuzzle = ({ shoulders }: Physique): Markup =>
	glow(0, -136, shoulders * 0.9, 32, "#4a1c20", 0.3, 0.3);
