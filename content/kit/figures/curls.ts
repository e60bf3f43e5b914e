import { line, type Markup, shape } from "../shapes";
import type { HeadName } from "./heads";

/** A curl: a round lock of hair. */
type Curl = readonly [x: number, y: number, radius: number];

interface Curly {
	/** What is seen of the hair behind the head, and what grows over the forehead. */
	readonly behind: readonly Curl[];
	readonly front: readonly Curl[];
	readonly face: string;
}

const ROUND =
	"M16 5.4C10 5.4 6.6 9.6 6.8 15.4L7.2 21.4C7.6 26 11.2 29 16 29S24.4 26 24.8 21.4L25.2 15.4C25.4 9.6 22 5.4 16 5.4Z";
const SQUARE =
	"M16 4.4c-5.6 0-9.9 4.4-9.7 9.6L7 24.4c.3 3.3 2.9 5.6 6 5.6h6c3.1 0 5.7-2.3 6-5.6l.7-10.4c.2-5.2-4.1-9.6-9.7-9.6z";

/** The heads with curls, in the 32 × 32 units of an icon. The set's own consist of hundreds of tiny hairs. */
const CURLY: { readonly [name in HeadName]?: Curly } = {
	"woman-curly-hair": {
		behind: [
			[16, 5.6, 5],
			[10, 7, 4.6],
			[22, 7, 4.6],
			[5.8, 11.4, 4.2],
			[26.2, 11.4, 4.2],
			[4.4, 16.6, 3.8],
			[27.6, 16.6, 3.8],
			[4.8, 21.8, 3.9],
			[27.2, 21.8, 3.9],
			[7.4, 25.8, 3.5],
			[24.6, 25.8, 3.5],
			[16, 14, 10],
		],
		front: [
			[7.4, 11.6, 2.7],
			[9.8, 8, 3.1],
			[13.8, 6.4, 3.3],
			[18.4, 6.3, 3.4],
			[22.4, 8, 3.1],
			[24.7, 11.6, 2.6],
			[11.8, 4.3, 2.9],
			[16.4, 3.5, 2.9],
			[20.8, 4.4, 2.9],
		],
		face: ROUND,
	},
	"man-curly-hair": {
		behind: [],
		front: [
			[6.7, 13, 1.6],
			[7.1, 10.2, 2.1],
			[9.3, 7.5, 2.4],
			[12.6, 6.5, 2.5],
			[16.1, 6.2, 2.5],
			[19.5, 6.5, 2.5],
			[22.7, 7.5, 2.4],
			[24.9, 10.2, 2.1],
			[25.3, 13, 1.6],
			[8.9, 4.9, 2.5],
			[12.5, 3.7, 2.6],
			[16.2, 3.2, 2.6],
			[19.8, 3.7, 2.6],
			[23.2, 4.9, 2.5],
		],
		face: SQUARE,
	},
	"person-curly-hair": {
		behind: [
			[5.6, 12.6, 2.4],
			[26.4, 12.6, 2.4],
		],
		front: [
			[6.3, 14.4, 1.7],
			[6.4, 10.6, 2.7],
			[9.2, 8.2, 3],
			[13.3, 7.6, 2.9],
			[17.3, 6.6, 3.2],
			[21.6, 7.4, 3.1],
			[25.4, 10.4, 2.7],
			[25.7, 14.4, 1.7],
			[8.4, 5, 3],
			[13, 3.9, 3.2],
			[18.2, 3.6, 3.1],
			[23.2, 5.2, 2.9],
		],
		face: SQUARE,
	},
};

const round = (value: number) => Math.round(value * 100) / 100;
const discs = (curls: readonly Curl[]) =>
	curls.map(([x, y, r]) => `M${round(x - r)} ${y}a${r} ${r} 0 1 1 0 .01z`).join("");
/** How each of them is wound, a little otherwise than the one beside it. */
const windings = (curls: readonly Curl[]) =>
	curls
		.map(([x, y, r], i) => {
			const [side, half] = [i % 2 ? 1 : -1, round(r * 0.55)];
			return `M${round(x - side * half)} ${round(y + r * 0.3)}a${half} ${half} 0 1 ${side > 0 ? 1 : 0} ${round(side * half * 1.7)} ${round(-half * 0.2)}`;
		})
		.join("");

/** A head without its face, in the icons' own colours: one with curls gets larger ones than the icon has. */
export function withCurls(name: HeadName, icon: Markup): Markup {
	const own = CURLY[name];
	if (!own) return icon;
	const { behind, front, face } = own;
	const [ears = ""] = icon.match(/<path fill="#fdbb11"[^>]*>/) ?? [];
	const [nose = ""] = icon.match(/<path fill="#ed9200"[^>]*>/) ?? [];
	return (
		(behind.length ? shape(discs(behind), "#ea9129") : "") +
		ears +
		`<path fill="#ffc83d" d="${face}"/>` +
		nose +
		shape(discs(front), "#f1a11e") +
		line(windings(front), "#ea9129", 0.45)
	);
}

/** A second row of curls, lower than the forehead's, as one sees them from behind. */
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

/** Long curls from behind: neither ears nor a neck are seen. */
export function curlsBehind(name: HeadName): Markup | undefined {
	const own = CURLY[name];
	if (!own || own.behind.length < 3) return undefined;
	const all = [...own.front, ...BELOW];
	return shape(discs([...own.behind, ...all]), "#f1a11e") + line(windings(all), "#ea9129", 0.45);
}
