import type { Picture } from "../../engine";
import { at, box, dark, disc, drawing, faint, line, type Markup, oval, shape, times } from "../kit/shapes";
import { DROP, raised } from "../kit/ui/raised";

/** The items of the line-matching levels are drawn in this size, and shown lower: they leave a picture room below them. */
const DRAWN = { width: 300, height: 84 };
/** The size of an item. */
export const PLATE = { width: 252, height: 60 };
const W = DRAWN.width;
/** What stands out from the ground; its shadow lies below. */
const H = DRAWN.height - DROP;
const INK = "#4a2412";

type Side = "left" | "right";

/** An outline three times: its shadow, its rim, and its face, which the line's colour will tint. */
const cut = (d: string, rim: string, face = "#ffffff", edge = 5) =>
	at(0, DROP, faint(0.3, shape(d, INK))) +
	shape(d, rim) +
	`<svg x="${edge}" y="${edge}" width="${W - 2 * edge}" height="${H - 2 * edge}" viewBox="0 0 ${W} ${H}" preserveAspectRatio="none">${shape(d, face)}</svg>`;

const card = (rim: string, round: number, edge = 5, face = "#ffffff") =>
	raised(W, DRAWN.height, { face, rim, edge, round });
const heart = (x: number, y: number, size: number, color: string) =>
	at(x, y, shape("M0 9C-16 -2 -9 -12 0 -5C9 -12 16 -2 0 9z", color), size);

/** A speech bubble: its tail hangs at the outer edge. */
const speech = (rim: string) =>
	cut("M32 0H268Q300 0 300 36Q300 72 268 72H46Q24 76 2 77Q15 68 11 58Q0 50 0 36Q0 0 32 0z", rim);
const cloud = (fill: string, grow: number) =>
	box(24 - grow, 8 - grow, 252 + 2 * grow, 58 + 2 * grow, fill, 28) +
	times(6, (i) => oval(40 + i * 44, 14, 28 + grow, 10 + grow, fill)) +
	times(6, (i) => oval(40 + i * 44, 62, 28 + grow, 8 + grow, fill)) +
	oval(22, 38, 17 + grow, 24 + grow, fill) +
	oval(278, 38, 17 + grow, 24 + grow, fill);
/** The edge of whoever is frightened. */
const jagged = () => {
	const steps = 20;
	const step = (W - 20) / steps;
	const teeth = (y: number, way: number) =>
		times(steps, (i) => `L${10 + (way > 0 ? i + 0.5 : steps - i - 0.5) * step} ${y + (i % 2 ? 9 : 0) * way}`);
	return `M4 10${teeth(0, 1)}L296 10L300 38L296 67${teeth(77, -1)}L4 67L0 38z`;
};

const looks = {
	/** A wedding card. */
	hearts: () => card("#f2789b", 24) + heart(14, 14, 0.9, "#ffffff") + heart(W - 14, H - 14, 0.9, "#ffffff"),
	/** A concert ticket, with the stub at the outer edge. */
	ticket: (side) => {
		const x = side === "left" ? 80 : W - 84;
		return (
			cut(
				"M12 0H288Q300 0 300 12V28a11 11 0 0 0 0 22V65Q300 77 288 77H12Q0 77 0 65V50a11 11 0 0 0 0 -22V12Q0 0 12 0z",
				"#d63a45",
				"#fffdf5",
			) + times(5, (i) => box(x, 11 + i * 12, 3, 7, "#e9b9a8"))
		);
	},
	/** A piece of film. */
	film: () =>
		card("#2f2b46", 8, 13) +
		times(17, (i) => box(10 + i * 17, 4, 9, 6, "#c9c6e0", 2) + box(10 + i * 17, H - 10, 9, 6, "#c9c6e0", 2)),
	/** A page of an exercise book. */
	page: (side) =>
		card("#7aa9dd", 6, 4) +
		times(3, (i) => box(5, 21 + i * 17, W - 10, 2, "#dce9f7")) +
		box(side === "left" ? 84 : W - 86, 5, 2, H - 10, "#f4a3a0"),
	/** A love letter by air mail. */
	letter: () =>
		card("#fff3ea", 8, 10) +
		times(12, (i) => {
			const color = i % 2 ? "#4f8fd8" : "#ee5f6c";
			const x = 8 + i * 24;
			return shape(`M${x + 5} 1h13l-5 8h-13z`, color) + shape(`M${x + 5} ${H - 9}h13l-5 8h-13z`, color);
		}),
	/** Foam at the inner edge, away from speakers and pictures. */
	foam: (side) =>
		card("#63c0df", 38) +
		[
			[12, 16, 12],
			[30, 7, 7],
			[13, H - 17, 13],
			[34, H - 7, 7],
		]
			.map(([far, y, size]) => {
				const x = side === "left" ? W - far : far;
				return disc(x, y, size, "#63c0df") + disc(x, y, size - 3, "#e9f9ff");
			})
			.join(""),
	/** What is said on the left, and thought on the right. */
	thought: (side) =>
		side === "left"
			? speech("#58a37c")
			: at(0, DROP, faint(0.25, cloud(INK, 0))) + cloud("#8d7cc9", 4) + cloud("#ffffff", 0),
	/** What makes one shudder. */
	fright: () => cut(jagged(), "#6b4a9e", "#ffffff", 6),
	/** A riddle as it hangs from a lantern. */
	riddle: () =>
		card("#d2342f", 10, 9, "#fffaf0") +
		line(`M14 14H${W - 14}V${H - 14}H14z`, "#f0c04e", 2) +
		[12, W - 12].map((x) => disc(x, H / 2, 7, "#f0c04e") + disc(x, H / 2, 3, "#d2342f")).join(""),
	/** What somebody shouts on the left; his name on a price tag on the right. */
	shout: (side) =>
		side === "left"
			? speech("#ef8a2c")
			: cut("M0 10Q0 0 10 0H268L300 24V53L268 77H10Q0 77 0 67z", "#3f9d6b", "#fffdf2"),
	/** An old photograph in its corners. */
	photo: (side) => {
		const corner = (x: number, y: number, turn: number) =>
			at(x, y, shape("M0 0H24L0 24z", dark(side === "left" ? "#c98f4e" : "#8a6a4a", 0.1)), 1, turn);
		return (
			card(side === "left" ? "#e8c48e" : "#c7ab86", 4, 7, side === "left" ? "#ffffff" : "#fbf3e2") +
			corner(0, 0, 0) +
			corner(W, 0, 90) +
			corner(W, H, 180) +
			corner(0, H, 270)
		);
	},
	/** A telephone on the left, and what its owner has searched for on the right. */
	phone: (side) =>
		side === "left"
			? card("#3a3f58", 18, 8) + box(W - 6, H / 2 - 9, 3, 18, "#9aa3c4", 1)
			: card("#4d86e8", 38),
} satisfies Record<string, (side: Side) => Markup>;

/** The kinds of cards. */
export type PlateName = keyof typeof looks;

/** What the words of an item stand on: the level's own kind of card. */
export const matchPlate = (name: PlateName, side: Side): Picture => ({
	...drawing(
		`${name} ${side}`,
		PLATE.width,
		PLATE.height,
		() =>
			`<g transform="scale(${PLATE.width / DRAWN.width} ${PLATE.height / DRAWN.height})">${looks[name](side)}</g>`,
	),
	isSoon: true,
});
