import { fadingFrom, lit } from "../gradients";
import { at, channels, dark, dim, disc, light, line, type Markup, mix, oval, shape } from "../shapes";
import type { Hold } from "./hands";
import { type Halves, joined, KNEE } from "./knee";
import type { Physique } from "./physique";

/** How far the ground is below the hip. */
const GROUND = 88;

/** Arms and legs of an animal are seen before its body of the same colour: they are a little deeper. */
export const deeper = (fur: string) => mix(fur, dim(fur), 0.34);
/** Bare skin on a paw. */
const pad = (fur: string) => mix(fur, "#ffb3a0", 0.62);

/** The handles of a curve that is cut in two at a share of it, with the point between them in the middle. */
const parted = ([a, b, c, d]: readonly number[], at: number) => {
	const way = (from: number, to: number) => from + (to - from) * at;
	const [one, two, three] = [way(a, b), way(b, c), way(c, d)];
	const [before, behind] = [way(one, two), way(two, three)];
	return [one, before, way(before, behind), behind, three].map((value) => Math.round(value * 10) / 10);
};

/** A round thigh that ends in an ankle, on the left, in two halves; it turns out of the body. */
export function drawHindLeg(fur: string, { hips, limbs }: Physique): Readonly<Record<keyof Halves, Markup>> {
	const [out, inside, ankle] = [hips * 0.46, hips * 0.4, 20 * limbs];
	// Where both edges pass the knee.
	const [x, y] = [
		[-out, -out - 5, -ankle - 5, -ankle],
		[-16, 16, 40, 76],
	].map((edge) => parted(edge, 0.5855));
	const [u, v] = [
		[ankle - 4, ankle, inside, inside],
		[76, 44, 30, 2],
	].map((edge) => parted(edge, 0.523));
	const { above, below } = joined(
		[
			`M${-out} -16C${x[0]} ${y[0]} ${x[1]} ${y[1]} ${x[2]} ${KNEE}`,
			`C${u[3]} ${v[3]} ${u[4]} ${v[4]} ${inside} 2V-16`,
		],
		[-x[2], u[2]],
		`C${x[3]} ${y[3]} ${x[4]} ${y[4]} ${-ankle} 76H${ankle - 4}C${u[0]} ${v[0]} ${u[1]} ${v[1]} ${u[2]} ${KNEE}`,
	);
	const shaded = (outline: string) =>
		fadingFrom(
			0,
			GROUND - 10,
			[
				[0, dark(fur, 0.2)],
				[0.5, fur],
			],
			(fill) => shape(outline, fill),
		);
	return { above: shaded(above), below: shaded(below) };
}

/** A foot with three round toes, which point outwards. */
export function drawHindPaw(fur: string, { limbs }: Physique): Markup {
	const size = Math.min(1.2, limbs);
	const toes = [-25, -7, 10]
		.map((x, i) => oval(x * size - 2, GROUND - 9, 11 * size, [8.5, 9.5, 8.5][i], light(fur, 0.1)))
		.join("");
	return (
		lit(fur, (fill) => oval(-6, GROUND - 15, 31 * size, 15.5, fill)) +
		toes +
		line(`M${-16 * size - 2} ${GROUND - 12}v9M${1.5 * size - 2} ${GROUND - 12}v9`, dark(fur, 0.3), 2.5)
	);
}

/** Whether two colours are about the same. */
export const isLike = (one: string, other: string) => {
	const all = channels(other);
	return channels(one).every((value, i) => Math.abs(value - all[i]) < 60);
};

/** A paw with three fingers and a thumb on this side (1 is right): closed, or held out so that one sees its pads. */
export function drawForepaw(
	color: string,
	{ limbs }: Physique,
	thumb: number,
	y: number,
	isOpen: boolean,
): Markup {
	const shade = dark(color, 0.24);
	const size = Math.min(1.2, limbs) / 1.2;
	if (!isOpen)
		return at(
			0,
			y,
			line(`M${thumb * 11} -8L${thumb * 18} 4`, shade, 16) +
				fadingFrom(
					-8,
					18,
					[
						[0, color],
						[1, dark(color, 0.12)],
					],
					(fill) => shape("M-20 -6C-22 26 22 26 20 -6C18 -20 -18 -20 -20 -6", fill),
				) +
				line(`M${thumb * 11} -9L${thumb * 18} 3`, color, 13) +
				line("M-7 9v8M5 9v8", shade, 2.8),
			size,
		);
	const fingers = [
		[-14, 12],
		[0, 18],
		[14, 12],
	];
	// With an edge: it is seen before the same animal's face, too.
	const outline = (fill: string, more: number) =>
		line(`M${thumb * 10} -6L${thumb * 23} 1`, fill, 15 + 2 * more) +
		fingers.map(([x, y]) => disc(x, y, 9.5 + more, fill)).join("") +
		disc(0, 0, 21 + more * 0.5, fill);
	return at(
		0,
		y,
		outline(shade, 1.3) +
			outline(color, 0) +
			fingers.map(([x, y]) => disc(x, y, 4.6, pad(color))).join("") +
			oval(0, -1, 10.5, 8, pad(color)),
		size,
	);
}

/** Three toes before what a paw holds: over its upper edge, across a handle that stands upright, or over its lower edge. */
const TOES: Readonly<Record<Hold, string>> = {
	hangs: "M-12 -6V8M12 -6V8M0 -6V12",
	round: "M10 -11H-6M10 11H-6M12 0H-9",
	lies: "M-10 -8V5M10 -8V5M0 -8V8",
};

/** What is seen of a paw before the thing in it; its thumb lies on this side. */
export const drawPawOn = (color: string, hold: Hold, thumb: number): Markup =>
	TOES[hold]
		.split(/(?=M)/)
		.map((toe) => line(toe, dark(color, 0.24), 15.5) + line(toe, color, 12.5))
		.map((toes) => (thumb < 0 ? `<g transform="scale(-1 1)">${toes}</g>` : toes))
		.join("");
