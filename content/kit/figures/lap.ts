import { fading } from "../gradients";
import { box, dark, light, line, type Markup, mix, shape } from "../shapes";
import type { Cloth } from "./clothes";
import { legAt } from "./legs";

/** How somebody sits or kneels, seen from the front: his thighs come towards us, or end at the ground. */
export type Seat = "sits" | "kneels";

/**
 * What covers the thighs: cloth that lies over both of them, of which colour, how far it hangs down and half of its width, or
 * each by itself.
 */
export type Lap =
	readonly [of: "top" | "bottom" | "trim", to: number, half: number] | "trousers" | "short" | "bare";

/** The middle of a knee, and how low it is seen, counted from the hip. */
const KNEE = { x: 34, sits: 30, kneels: 38 } as const;

/** A thigh from the hip to its round knee. */
const thigh = (color: string, side: number, x: number, to: number) =>
	fading(
		[
			[0, dark(color, 0.16)],
			[0.6, light(color, 0.14)],
			[1, dark(color, 0.2)],
		],
		(fill) =>
			shape(
				`M${side * 3} -30Q${side * 30} -42 ${side * (x + 18)} -28Q${side * (x + 26)} -14 ${side * (x + 25)} ${to - 22}Q${side * (x + 24)} ${to} ${side * x} ${to}Q${side * (x - 25)} ${to} ${side * (x - 26)} ${to - 20}Z`,
				fill,
			),
	);

/** The shade of a knee on the shin below it, which hangs from the hip. */
const underKnee = (x: number, half: number) =>
	fading(
		[
			[0.3, "#2a1420", 0.36],
			[1, "#2a1420", 0],
		],
		(fill) => box(x - half, 20, 2 * half, 32, fill, half),
	);

/** Cloth that lies on the thighs, in which one sees both knees, and hangs down from them. */
function drape(color: string, half: number, to: number, hem: number): Markup {
	const [knee, low] = [half * 0.62, 24];
	return (
		fading(
			[
				[0, dark(color, 0.3)],
				[1, dark(color, 0.14)],
			],
			(fill) =>
				shape(
					`M${12 - half} -4H${half - 12}Q${half + 2} 6 ${hem} ${to - 9}Q${hem} ${to} ${hem - 10} ${to + 1}Q0 ${to + 7} ${10 - hem} ${to + 1}Q${-hem} ${to} ${-hem} ${to - 9}Q${-half - 2} 6 ${12 - half} -4Z`,
					fill,
				),
		) +
		(to > 44
			? line(
					`M0 20Q3 ${to / 2 + 8} -2 ${to}M${-half * 0.7} 24L${-hem * 0.66} ${to - 4}M${half * 0.7} 24L${hem * 0.66} ${to - 4}`,
					dark(color, 0.34),
					3.5,
				)
			: "") +
		box(-knee, -38, 2 * knee, 44, dark(color, 0.12), 12) +
		[-1, 1].map((side) => thigh(color, side, knee, low)).join("")
	);
}

/** What lies before the body of somebody who sits or kneels. */
export function drawLap(cloth: Cloth, lap: Lap, seat: Seat): Markup {
	const { form, skin, bottom } = cloth;
	const girth = Math.max(0.86, Math.min(1.34, (form.belly + form.hips) / 108));
	const isSitting = seat === "sits";
	if (typeof lap === "object") {
		const [of, to, wide] = lap;
		const half = wide * girth;
		return isSitting ? drape(cloth[of], half, to - 11, half) : drape(cloth[of], half, 34, half + 12);
	}
	const color = lap === "bare" ? mix(skin, dark(skin), 0.2) : bottom;
	const x = KNEE.x * girth;
	const between = box(-x, -26, 2 * x, 38, dark(color, 0.34), 8);
	const both = [-1, 1]
		.map(
			(side) =>
				(isSitting ? underKnee(side * legAt(form), 9 * form.limbs) : "") +
				thigh(color, side, isSitting ? x : x - 6, KNEE[seat]),
		)
		.join("");
	return between + both;
}
