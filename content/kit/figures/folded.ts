import { faint, line, type Markup, shape } from "../shapes";
import { ARM, SHOULDER } from "./arm";
import { drawHand } from "./hands";
import { type Arm, cuff, EDGE, edgeOf } from "./sleeves";

/** How far the upper arms of folded ones stand out from the body, in degrees. */
export const FOLDED = 13;

/** Its middle lies on the hip. */
export const FOLDED_BOX = { width: 220, height: 150, x: 110, y: 150 };

type Point = readonly [x: number, y: number];
const round = (value: number) => Math.round(value * 10) / 10;
const written = ([x, y]: Point) => `${round(x)} ${round(y)}`;

/** A point that lies so far on from another one, and so far to its right. */
const on = ([x, y]: Point, [dx, dy]: Point, far: number, right = 0): Point => [
	x + dx * far - dy * right,
	y + dy * far + dx * right,
];

const direction = (from: Point, to: Point): Point => {
	const [x, y] = [to[0] - from[0], to[1] - from[1]];
	const long = Math.hypot(x, y);
	return [x / long, y / long];
};

/** From the elbow, which is round like that of the upper arm, to the wrist, where it is cut along `end`. */
function forearm(elbow: Point, wrist: Point, [, , below, thin]: Arm["half"], end: Point) {
	const across = direction(elbow, wrist);
	const side = (half: number) => [
		on(elbow, across, 26, half),
		on(wrist, across, -24, Math.sign(half) * (thin + 2)),
	];
	const [right, left] = [side(below), side(-below).reverse()];
	return `M${written(on(elbow, across, 0, below))}C${right.map(written).join(" ")} ${written(on(wrist, end, thin))}L${written(on(wrist, end, -thin))}C${left.map(written).join(" ")} ${written(on(elbow, across, 0, -below))}`;
}

/** Both forearms of folded arms, counted from the hip: the right one lies before the other, its hand on the left arm. */
export function drawFolded({ half, colors, skin, hem, cuff: high, print }: Arm, shoulders: number): Markup {
	const turn = (FOLDED * Math.PI) / 180;
	const out = shoulders + ARM.upper * Math.sin(turn);
	const down = -SHOULDER.y + ARM.upper * Math.cos(turn);
	const arm = (side: number, wrist: Point, end: Point) => forearm([side * out, down], wrist, half, end);
	const hand: Point = [-shoulders + 28, down - 20];
	const way = direction([out, down], hand);
	// The other hand is between the right arm and the body.
	const behind = arm(-1, [shoulders - 14, down - 7], [Math.sin(turn), Math.cos(turn)]);
	const before = arm(1, hand, [-way[1], way[0]]);
	const drawn = (d: string, color: string) =>
		`<path d="${d}" fill="none" stroke="${edgeOf(color)}" stroke-width="${EDGE}"/>${shape(d, color)}`;
	const angle = (Math.atan2(way[1], way[0]) * 180) / Math.PI - 90;
	/** The pattern of both sleeves; the left one is the same from the other side. */
	const printed = (side: number) =>
		print
			? `<g transform="translate(${round(side * out)} ${round(down)}) rotate(${round(side * angle)})">${print}</g>`
			: "";
	const end = hem ? cuff(half[3] + 0.4, 0.5, high, 5, hem) : "";
	return (
		drawn(behind, colors[0]) +
		printed(-1) +
		faint(
			0.2,
			line(
				`M${written(on([out - 3, down + 9], way, 34))}L${written(on([hand[0], hand[1] + 8], way, 8))}`,
				"#4a2412",
				2 * half[2],
			),
		) +
		`<g transform="translate(${written(hand)}) rotate(${round(angle)})">${drawHand(skin, -1, "laid", 12)}</g>` +
		drawn(before, colors[1]) +
		printed(1) +
		`<g transform="translate(${written(hand)}) rotate(${round(angle)})">${end}</g>`
	);
}
