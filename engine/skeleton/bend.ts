import { type Point, partWay } from "../core/geometry";
import type { Matrix } from "./rig";

/** How a picture is bent: at one height it still lies as on another bone, at the other one it follows its own. */
export interface Bend {
	/** Where the picture would lie on the other bone. */
	readonly foot: Matrix;
	/** Both heights, from the middle of the picture. */
	readonly from: number;
	readonly to: number;
	/** It goes round a joint that lies half-way. */
	readonly isJoint?: boolean;
	/** Where it is cut: worked out once, since many poses are seen again and again. */
	edges?: readonly Edge[];
}

/** A picture of a pose, as far as it matters where its points lie. */
interface Bent extends Matrix {
	readonly picture: { readonly width: number; readonly height: number };
	readonly bend: Bend;
}

/** Whether the picture of a slot is bent at all. */
export const isBent = <Slot extends { readonly bend?: Bend }>(
	slot: Slot,
): slot is Slot & { readonly bend: Bend } => slot.bend !== undefined;

/** A line that cuts a bent picture across: its ends, and how far down it is, 0 to 1. */
export type Edge = readonly [left: Point, right: Point, down: number];

/** Where a point of a picture that leans lies, by its place from the middle. */
function leaning(own: Matrix, { foot }: Bend, share: number, u: number, v: number): Point {
	const soft = share * share * (3 - 2 * share);
	return {
		x: partWay(foot.a * u + foot.c * v + foot.x, own.a * u + own.c * v + own.x, soft),
		y: partWay(foot.b * u + foot.d * v + foot.y, own.b * u + own.d * v + own.y, soft),
	};
}

/** Where a point lies that goes round a joint, on a curve that leaves both bones in their own direction. */
function round(own: Matrix, { foot, from, to }: Bend, share: number, u: number): Point {
	const [left, gone] = [(1 - share) ** 2, share ** 2];
	const middle = (from + to) / 2;
	const [before, behind] = [(from - middle) * left, (to - middle) * gone];
	const across = { x: partWay(foot.a, own.a, share), y: partWay(foot.b, own.b, share) };
	const wide = (u * Math.hypot(own.a, own.b)) / (Math.hypot(across.x, across.y) || 1);
	return {
		x: own.x + own.c * (middle + behind) + foot.c * before + across.x * wide,
		y: own.y + own.d * (middle + behind) + foot.d * before + across.y * wide,
	};
}

/** So many pieces make a soft line, however sharply it bends; one that hardly bends needs fewer. */
const [LEAST, MOST] = [3, 8];
/** What a piece may turn, in radians. */
const TURN = 0.3;
/** How far the picture turns on its way from the other bone to its own. */
const turnOf = ({ a, b, c, d }: Matrix, { foot }: Bend): number =>
	Math.atan2(foot.a * b - foot.b * a, foot.a * a + foot.b * b) * (Math.sign(a * d - b * c) || 1);

/** A share of the way round a joint: pieces of one height lie the closer together in the middle the sharper it bends, so that each turns alike. */
function evenly(turn: number, share: number): number {
	if (Math.abs(turn) < 0.01) return share;
	const [gone, left] = [Math.sin(turn * share), Math.sin(turn * (1 - share))];
	return gone / (gone + left);
}

/** The lines that cut a bent picture into pieces, from its upper edge down. */
export const edgesOf = (slot: Bent): readonly Edge[] => (slot.bend.edges ??= cut(slot));

function cut(slot: Bent): readonly Edge[] {
	const { bend, picture } = slot;
	const { from, to, isJoint } = bend;
	const turn = turnOf(slot, bend);
	const [half, top] = [picture.width / 2, picture.height / 2];
	const edge = (v: number): Edge => {
		const gone = Math.min(1, Math.max(0, (v - from) / (to - from)));
		const share = isJoint ? evenly(turn, gone) : gone;
		const isRound = isJoint && share > 0 && share < 1;
		const end = (u: number) => (isRound ? round(slot, bend, share, u) : leaning(slot, bend, share, u, v));
		return [end(-half), end(half), 0.5 - v / picture.height];
	};
	const pieces = Math.min(MOST, LEAST + Math.floor(Math.abs(turn) / TURN));
	const heights = Array.from({ length: pieces + 1 }, (_, i) =>
		Math.max(-top, Math.min(top, partWay(from, to, i / pieces))),
	);
	if (from < to) heights.reverse();
	return [top, ...heights, -top].map(edge);
}
