import { line, type Markup, shape } from "../shapes";

/** A curl: a round lock of hair, in the 32 × 32 units of an icon. */
type Curl = readonly [x: number, y: number, radius: number];

/** Those on the back of a head. */
const BELOW: readonly Curl[] = [
	[9.6, 13.4, 3.2],
	[14, 12, 3.4],
	[18.6, 12, 3.4],
	[22.6, 13.4, 3.2],
	[8.4, 18.6, 3.4],
	[13.4, 17.8, 3.6],
	[18.8, 17.8, 3.6],
	[23.8, 18.6, 3.4],
	[10.4, 23.6, 3.4],
	[16, 23.4, 3.8],
	[21.6, 23.6, 3.4],
];

const round = (value: number) => Math.round(value * 100) / 100;
const discs = BELOW.map(([x, y, r]) => `M${round(x - r)} ${y}a${r} ${r} 0 1 1 0 .01z`).join("");
/** How each of them is wound, a little otherwise than the one beside it. */
const windings = BELOW.map(([x, y, r], i) => {
	const [side, half] = [i % 2 ? 1 : -1, round(r * 0.55)];
	return `M${round(x - side * half)} ${round(y + r * 0.3)}a${half} ${half} 0 1 ${side > 0 ? 1 : 0} ${round(side * half * 1.7)} ${round(-half * 0.2)}`;
}).join("");

/** Long curls from behind: neither ears nor a neck are seen. The hair of the front is the outline. */
export const curlsBehind = (front: Markup): Markup =>
	(front.match(/<path fill="#(ea9129|f1a11e)"[^>]*>/g) ?? []).join("").replaceAll("#ea9129", "#f1a11e") +
	shape(discs, "#f1a11e") +
	line(windings, "#ea9129", 0.45);
