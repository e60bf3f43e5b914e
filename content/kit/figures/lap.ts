import { fading, fadingFrom, glow, lit, type Stop } from "../gradients";
import { box, dark, dim, light, line, type Markup, shape } from "../shapes";
import type { Cloth } from "./clothes";
import { bareLegColor } from "./colors";
import { kneeAt } from "./physique";

/** How somebody sits or kneels, seen from the front: his thighs come towards us, or end at the ground. */
export type Seat = "sits" | "kneels";

/** What covers the thighs: cloth that lies over both of them, of which colour and how far it hangs down, or each by itself. */
export type Lap = readonly [of: "top" | "bottom" | "trim", to: number] | "trousers" | "short" | "bare";

/** Half the width of a knee that comes towards us. */
const KNEE_HALF = 26;
/** How low a knee is seen, counted from the hip; whoever kneels has them closer together, on the ground. */
const LOW = { sits: 22, kneels: 38 } as const;
const CLOSER = 7;

/** Light lies on the thighs, which come towards us out of the shade of the body, and leaves the knees. */
const onThighs = (color: string): readonly Stop[] => [
	[0, dark(color, 0.3)],
	[0.4, color],
	[0.7, light(color, 0.16)],
	[0.88, light(color, 0.04)],
	[1, dark(dim(color), 0.14)],
];

/** The same of a single leg, whose round knee has a light of its own. */
const ofThigh = (color: string): readonly Stop[] => [
	[0, dark(color, 0.32)],
	[0.5, color],
	[1, dark(dim(color), 0.2)],
];

/** A thigh from the hip to its round knee. */
const thigh = (color: string, side: number, x: number, half: number, to: number) =>
	fading(ofThigh(color), (fill) => {
		const at = (across: number, y: number) => `${(side * across).toFixed(1)} ${y}`;
		return shape(
			`M${at(-1, -40)}Q${at(x * 0.7, -50)} ${at(x + half - 14, -34)}Q${at(x + half + 3, -12)} ${at(x + half, to - 20)}Q${at(x + half - 2, to)} ${at(x, to)}Q${at(x - half + 1, to)} ${at(x - half, to - 20)}Q${at(x - half - 2, -6)} ${at(-1, -14)}Z`,
			fill,
		);
	}) + glow(side * x - 5, to - 28, half * 0.85, 17, light(color, 0.2), 0.5);

/** Whoever kneels has his feet behind him: they come out beside the knees, which lie before them. */
const feetBehind = (cover: string, shoes: string, out: number) =>
	[-1, 1]
		.map((side) => {
			const to = (across: number, y: number) => `${side * (out + across)} ${y}`;
			return (
				line(`M${to(-24, 22)}L${to(4, 25)}`, dark(dim(cover), 0.3), 20) +
				lit(shoes, (fill) =>
					shape(
						`M${to(0, 16)}Q${to(6, 9)} ${to(16, 13)}Q${to(32, 19)} ${to(33, 31)}Q${to(32, 37)} ${to(24, 37)}H${side * out}Z`,
						fill,
					),
				)
			);
		})
		.join("");

/** Cloth that lies on both thighs, and hangs down from them in folds; its hem is wider than that, or less. */
function drape(color: string, waist: number, x: number, half: number, to: number, wider: number): Markup {
	const out = Math.max(x + half + 3, waist + 4);
	const hem = out + wider;
	const low = 18;
	const hanging = fadingFrom(
		low - 12,
		to,
		[
			[0, dark(dim(color), 0.36)],
			[1, dark(color, 0.1)],
		],
		(fill) =>
			shape(
				`M${-out} 0L${-hem} ${to - 5}Q${-hem} ${to} ${6 - hem} ${to + 1}Q0 ${to + 8} ${hem - 6} ${to + 1}Q${hem} ${to} ${hem} ${to - 5}L${out} 0Z`,
				fill,
			),
	);
	const folds = line(
		`M${-x * 0.4} 22L${-x * 0.46} ${to + 2}M${x * 0.4} 22L${x * 0.46} ${to + 2}M${-x - 10} 19L${-x - 9} ${to - 2}M${x + 10} 19L${x + 9} ${to - 2}`,
		dark(dim(color), 0.3),
		3.5,
	);
	const lying = fadingFrom(-56, low, onThighs(color), (fill) =>
		shape(
			`M${-waist} -56Q${-out} -42 ${-out - 1} -2Q${-out + 2} ${low} ${-x} ${low}C${-x * 0.5} ${low} ${-x * 0.4} ${low - 11} 0 ${low - 11}S${x * 0.5} ${low} ${x} ${low}Q${out - 2} ${low} ${out + 1} -2Q${out} -42 ${waist} -56Q0 -40 ${-waist} -56Z`,
			fill,
		),
	);
	// Between the knees it sags.
	const sags = line(`M${14 - x} -10Q0 9 ${x - 14} -10`, dark(color, 0.13), 3.5);
	return hanging + folds + lying + sags;
}

/** What lies before the body of somebody who sits or kneels. */
export function drawLap(cloth: Cloth, lap: Lap, seat: Seat): Markup {
	const { form } = cloth;
	const isSitting = seat === "sits";
	const half = KNEE_HALF * Math.min(1.14, Math.max(0.92, form.limbs));
	const x = kneeAt(form) - (isSitting ? 0 : CLOSER);
	if (typeof lap === "object") {
		const [of, to] = lap;
		const [low, wider] = isSitting ? [to - 6, -4] : [34, 12];
		const lying = drape(cloth[of], form.waist + 2, x, half, low, wider);
		return isSitting ? lying : feetBehind(cloth[of], cloth.shoes, Math.max(x + half, form.waist) + 8) + lying;
	}
	const color = lap === "bare" ? bareLegColor(cloth) : cloth.bottom;
	const between = box(-x * 0.6, -32, x * 1.2, isSitting ? 20 : 54, dark(color, 0.4), 9);
	const behind = isSitting ? "" : feetBehind(color, cloth.shoes, x + half - 2);
	return behind + between + [-1, 1].map((side) => thigh(color, side, x, half, LOW[seat])).join("");
}

/** The same from behind: he sits on what he wears, and whoever kneels on his heels too, whose soles look out. */
export function drawSeat(cloth: Cloth, lap: Lap, seat: Seat): Markup {
	const { form } = cloth;
	const isLong = typeof lap === "object";
	const color = isLong ? cloth[lap[0]] : lap === "bare" ? bareLegColor(cloth) : cloth.bottom;
	const isKneeling = seat === "kneels";
	const half = form.hips + (isLong ? 14 : 8);
	const [low, hem] = isLong && isKneeling ? [32, half + 16] : [isKneeling ? 22 : 16, half];
	const soles = isKneeling
		? [-25, 25]
				.map(
					(x) =>
						box(x - 17, 8, 34, 32, dark(cloth.shoes, 0.2), 15) +
						box(x - 12, 14, 24, 22, light(cloth.shoes, 0.16), 11),
				)
				.join("")
		: "";
	const covers = fadingFrom(
		-44,
		low,
		[
			[0, dark(color, 0.12)],
			[0.4, light(color, 0.06)],
			[1, dark(dim(color), 0.2)],
		],
		(fill) =>
			shape(
				`M${-form.waist - 2} -56Q${-half - 6} -22 ${-hem} ${low - 12}Q${-hem + 2} ${low} ${-hem * 0.6} ${low}Q0 ${low + (isLong ? 5 : -5)} ${hem * 0.6} ${low}Q${hem - 2} ${low} ${hem} ${low - 12}Q${half + 6} -22 ${form.waist + 2} -56Q0 -40 ${-form.waist - 2} -56Z`,
				fill,
			),
	);
	const folds = isLong
		? `M-20 -26Q-34 0 -36 ${low - 4}M20 -26Q34 0 36 ${low - 4}M0 -20V${low - 2}`
		: `M0 ${low - 5}V-14`;
	return soles + covers + line(folds, dark(color, 0.2), 3.5);
}
