import { fadingFrom, type Stop } from "../gradients";
import { dark, dim, light, line, type Markup, shape } from "../shapes";
import type { Cloth } from "./clothes";
import { bareLegColor, bodySkin } from "./colors";
import type { Lap, Seat } from "./lap";

/** To which side the knees of somebody point who sits or kneels: so one sees his thighs. */
export type Knees = "left" | "right";

/** Everything here is drawn with the knees to the right. */
export const turnedTo = (knees: Knees, body: Markup): Markup =>
	knees === "left" ? `<g transform="scale(-1 1)">${body}</g>` : body;

type Point = readonly [x: number, y: number];

const round = (value: number) => Math.round(value * 10) / 10;

/** The outline of a limb between two joints, which are so thick. */
function limb([x, y]: Point, from: number, [toX, toY]: Point, to: number): string {
	const along = Math.atan2(toY - y, toX - x);
	const off = Math.acos((from - to) / Math.hypot(toX - x, toY - y));
	const on = (x: number, y: number, r: number, turn: number) =>
		`${round(x + r * Math.cos(along + turn))} ${round(y + r * Math.sin(along + turn))}`;
	return `M${on(x, y, from, off)}A${from} ${from} 0 1 1 ${on(x, y, from, -off)}L${on(toX, toY, to, -off)}A${to} ${to} 0 0 1 ${on(toX, toY, to, off)}Z`;
}

/** Light lies on top of a thigh, and its lower side is in the shade. */
const onTop = (color: string): readonly Stop[] => [
	[0, dark(color, 0.08)],
	[0.4, light(color, 0.14)],
	[0.66, color],
	[1, dark(dim(color), 0.24)],
];

/** The leg that is farther away is in the shade of the other one. */
const beyond = (color: string) => dark(dim(color), 0.14);

/** A foot whose toes point to the right, or whose sole is up behind somebody who kneels. */
const footAt = (x: number, ground: number, foot: Markup, isUp = false) =>
	`<g transform="translate(${round(x)} ${ground}) scale(${isUp ? "1 -1" : "-1 1"}) translate(0 ${isUp ? -59 : -88})">${foot}</g>`;

const thick = ({ form }: Cloth, half: number) => round(half * Math.min(1.2, Math.max(0.86, form.limbs)));

/** Where the knees of somebody who sits are, from his hip, and where the ankles are, from that of somebody who stands. */
const LEGS = {
	near: { knee: [62, 0], ankle: [58, 66], ground: 88 },
	far: { knee: [94, -9], ankle: [94, 58], ground: 80 },
} as const satisfies Record<string, { knee: Point; ankle: Point; ground: number }>;
export type Which = keyof typeof LEGS;

/** One of the legs of somebody who sits, from the knee down. */
export function shinAside(cloth: Cloth, which: Which, isCovered: boolean, foot: Markup): Markup {
	const { knee, ankle, ground } = LEGS[which];
	const color = isCovered ? cloth.bottom : bareLegColor(cloth);
	const shown = which === "far" ? beyond(color) : color;
	const [above, below] = isCovered ? [20, 15] : [15, 10];
	const shin = fadingFrom(
		10,
		70,
		[
			// Its thigh is in the shade already.
			[0, which === "far" ? shown : dark(dim(shown), 0.26)],
			[1, shown],
		],
		(fill) => shape(limb([knee[0], knee[1] + 6], thick(cloth, above), ankle, thick(cloth, below)), fill),
	);
	const on = footAt(ankle[0], ground, foot);
	return isCovered ? on + shin : shin + on;
}

/** From the back of the hips to the near knee; whoever sits is flat below. */
const thigh = ({ form: { waist, hips } }: Cloth, [x, y]: Point, half: number, low: number) =>
	`M${-waist - 3} -42C${-hips - 9} -26 ${-hips - 12} ${low} ${20 - hips} ${low}L${x} ${y + half}A${half} ${half} 0 0 0 ${x + 3} ${y - half}Q${waist + 4} -30 ${waist - 3} -38Q0 -18 ${-waist - 3} -42Z`;

/** A skirt that lies on the thighs, and falls from the knees. */
function skirt({ form: { waist, hips } }: Cloth, color: string, to: number, isSitting: boolean): Markup {
	const [x, y] = isSitting ? [98, -10] : [86, 12];
	const back = isSitting
		? `C${-hips - 14} -30 ${-hips - 12} 22 ${20 - hips} 23L28 25L30 ${to}`
		: `C${-hips - 12} -30 ${-hips - 20} 10 ${-hips - 30} ${to - 6}Q${-hips - 24} ${to} ${-hips} ${to}`;
	return (
		fadingFrom(
			-56,
			to,
			[
				[0, dark(color, 0.12)],
				[0.4, light(color, 0.12)],
				[0.64, color],
				[1, dark(dim(color), 0.28)],
			],
			(fill) =>
				shape(
					`M${-waist - 2} -56${back}Q${x * 0.7} ${to + 6} ${x + 16} ${to - 5}Q${x + 24} ${y + 4} ${x + 12} ${y - 14}Q${x - 6} ${y - 30} ${waist + 2} -46V-56Q0 -42 ${-waist - 2} -56Z`,
					fill,
				),
		) +
		line(
			`M${x - 38} ${y + 12}Q${x - 30} ${y + 24} ${x - 34} ${to - 2}M${x - 4} ${y + 6}Q${x + 4} ${y + 20} ${x} ${to - 4}M${-hips * 0.4} -20Q10 -6 ${x - 44} -4`,
			dark(color, 0.2),
			3.5,
		)
	);
}

/** What lies before the body of somebody who sits or kneels; a `foot` comes out behind whoever kneels. */
export function drawLapAside(cloth: Cloth, lap: Lap, seat: Seat, foot: Markup): Markup {
	const isSitting = seat === "sits";
	const { hips } = cloth.form;
	const behind = isSitting ? "" : footAt(-hips - 16, 38, foot, true);
	if (typeof lap === "object") {
		const [of, to] = lap;
		return behind + skirt(cloth, cloth[of], isSitting ? to - 8 : 38, isSitting);
	}
	const flesh = bodySkin(cloth.skin);
	const color = lap === "bare" ? flesh : cloth.bottom;
	const bare = lap === "trousers" ? undefined : flesh;
	const half = thick(cloth, 23);
	const [near, far]: readonly Point[] = isSitting
		? [LEGS.near.knee, LEGS.far.knee]
		: [
				[66, 14],
				[92, 8],
			];
	const hip = [36, -12] as const;
	const cut: Point = lap === "short" ? [near[0] * 0.6, near[1] - 3] : near;
	return (
		shape(limb(hip, half, far, thick(cloth, 20)), beyond(bare ?? color)) +
		(isSitting
			? ""
			: shape(
					limb([near[0], 25], thick(cloth, 13), [-hips - 8, 27], thick(cloth, 10)),
					beyond(bare ?? color),
				)) +
		behind +
		(lap === "short" ? shape(limb([10, -6], half - 2, near, thick(cloth, 18)), flesh) : "") +
		fadingFrom(-40, isSitting ? 24 : 34, onTop(color), (fill) => shape(thigh(cloth, cut, half, 22), fill))
	);
}
