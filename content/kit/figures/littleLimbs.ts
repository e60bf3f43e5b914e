import { lit } from "../gradients";
import { at, dark, line, type Markup, shape } from "../shapes";
import { drawShoe } from "./foot";
import { drawHand, type Grasp } from "./hands";

type Point = readonly [x: number, y: number];
/** Where a limb begins, the point towards which it bends, and where it ends. */
export type Bow = readonly [from: Point, bend: Point, to: Point];

const GLOVE = "#fff7ea";
const STEPS = 10;
const round = (value: number) => Math.round(value * 10) / 10;

/** The outline of a round limb along a bow, whose half width goes from one to the other. */
function tapered([from, bend, to]: Bow, thick: number, thin: number): string {
	const sides: [string[], string[]] = [[], []];
	for (let i = 0; i <= STEPS; i++) {
		const t = i / STEPS;
		const along = (axis: 0 | 1) =>
			(1 - t) ** 2 * from[axis] + 2 * t * (1 - t) * bend[axis] + t ** 2 * to[axis];
		const way = (axis: 0 | 1) => (1 - t) * (bend[axis] - from[axis]) + t * (to[axis] - bend[axis]);
		const half = (thick + (thin - thick) * t) / (Math.hypot(way(0), way(1)) || 1);
		sides[0].push(`${round(along(0) - way(1) * half)} ${round(along(1) + way(0) * half)}`);
		sides[1].unshift(`${round(along(0) + way(1) * half)} ${round(along(1) - way(0) * half)}`);
	}
	return `M${sides[0].join("L")}A${thin} ${thin} 0 0 0 ${sides[1].join("L")}A${thick} ${thick} 0 0 0 ${sides[0][0]}Z`;
}

/** How it is painted, and half of its width where it begins. */
interface Little {
	readonly color: string;
	readonly thick?: number;
}

/** It has light of its own: in a group, it leaves the rest of its picture that of the room. */
const limb = (bow: Bow, { color, thick = 11 }: Little, thin: number) =>
	`<g>${lit(color, (fill) => shape(tapered(bow, thick, thin), fill))}</g>`;

/**
 * The arm of a thing that has come alive. Its hand has the thumb on this side (1 is right if it hangs), and wears a glove
 * unless it has a colour of its own.
 */
export function littleArm(
	bow: Bow,
	look: Little & { readonly hand?: string; readonly grasp?: Grasp; readonly thumb?: 1 | -1 },
): Markup {
	const { thick = 11, hand, grasp = "closed", thumb = 1 } = look;
	const [, bend, [x, y]] = bow;
	const turn = round((Math.atan2(bend[0] - x, y - bend[1]) * 180) / Math.PI);
	const cuff = hand
		? ""
		: line("M-10 -13Q0 -9 10 -13", dark(GLOVE, 0.16), 8) + line("M-10 -14Q0 -10 10 -14", GLOVE, 6);
	const held = at(0, 14, drawHand(hand ?? GLOVE, thumb, grasp, 0) + cuff);
	const drawn = at(x, y, held, thick / 11, turn);
	const arm = limb(bow, look, thick * 0.72);
	return hand ? drawn + arm : arm + drawn;
}

/** Its leg, with a shoe whose toe points to this side: 1 is right. The bow ends at the ankle, some 20 above the ground. */
export function littleLeg(bow: Bow, look: Little & { readonly shoe: string; readonly toe?: 1 | -1 }): Markup {
	const { thick = 11, shoe, toe = -1 } = look;
	const [, , [x, y]] = bow;
	const size = thick / 12;
	return (
		limb(bow, look, thick * 0.8) +
		`<g transform="translate(${x} ${y}) scale(${round(-toe * size * 10) / 10} ${round(size * 10) / 10})">${at(0, -66, drawShoe(shoe))}</g>`
	);
}
