import type { Point } from "../core/geometry";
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
	/** Half the width of what is seen between them. What is empty would fold there, and tear the rest. */
	readonly half?: number;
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

/** A line that cuts a bent picture across: its ends, how far down it is, and how much of the width it takes, 0 to 1. */
export type Edge = readonly [left: Point, right: Point, down: number, wide: number];

const between = (from: number, to: number, share: number) => from + (to - from) * share;

/** Where a point of a picture that leans lies, by its place from the middle. */
function leaning(own: Matrix, { foot }: Bend, share: number, u: number, v: number): Point {
	const soft = share * share * (3 - 2 * share);
	return {
		x: between(foot.a * u + foot.c * v + foot.x, own.a * u + own.c * v + own.x, soft),
		y: between(foot.b * u + foot.d * v + foot.y, own.b * u + own.d * v + own.y, soft),
	};
}

/** Where a point lies that goes round a joint, on a curve that leaves both bones in their own direction. */
function round(own: Matrix, { foot, from, to }: Bend, share: number, u: number): Point {
	const [left, gone] = [(1 - share) ** 2, share ** 2];
	const middle = (from + to) / 2;
	const [before, behind] = [(from - middle) * left, (to - middle) * gone];
	const across = { x: between(foot.a, own.a, share), y: between(foot.b, own.b, share) };
	const wide = (u * Math.hypot(own.a, own.b)) / (Math.hypot(across.x, across.y) || 1);
	return {
		x: own.x + own.c * (middle + behind) + foot.c * before + across.x * wide,
		y: own.y + own.d * (middle + behind) + foot.d * before + across.y * wide,
	};
}

/** So many pieces make a soft line. */
const PIECES = 8;
/** With both ends, which don't bend. */
export const EDGES = PIECES + 5;

/** Shares of the way round a joint: the sharper it bends, the closer they are in the middle, so that each piece turns alike. */
function turning({ a, b, c, d }: Matrix, { foot }: Bend): (share: number) => number {
	const size = Math.sign(a * d - b * c) || 1;
	const whole = Math.atan2(foot.a * b - foot.b * a, foot.a * a + foot.b * b) * size;
	if (Math.abs(whole) < 0.01) return (share) => share;
	return (share) => {
		const [gone, left] = [Math.sin(whole * share), Math.sin(whole * (1 - share))];
		return gone / (gone + left);
	};
}

/** The lines that cut a bent picture into pieces, from its upper edge down. */
export const edgesOf = (slot: Bent): readonly Edge[] => (slot.bend.edges ??= cut(slot));

function cut(slot: Bent): readonly Edge[] {
	const { bend, picture } = slot;
	const { from, to, isJoint } = bend;
	const [all, top] = [picture.width / 2, picture.height / 2];
	const half = Math.min(all, bend.half ?? all);
	const edge = (v: number, half: number): Edge => {
		const share = Math.min(1, Math.max(0, (v - from) / (to - from)));
		const isRound = isJoint && share > 0 && share < 1;
		const end = (u: number) => (isRound ? round(slot, bend, share, u) : leaning(slot, bend, share, u, v));
		return [end(-half), end(half), 0.5 - v / picture.height, half / all];
	};
	const shareAt = isJoint ? turning(slot, bend) : (share: number) => share;
	const bent = Array.from({ length: PIECES + 1 }, (_, i) =>
		edge(Math.max(-top, Math.min(top, between(from, to, shareAt(i / PIECES)))), half),
	);
	if (from < to) bent.reverse();
	const [[, , above], [, , below]] = [bent[0], bent[PIECES]];
	const heightAt = (down: number) => (0.5 - down) * picture.height;
	return [edge(top, all), edge(heightAt(above), all), ...bent, edge(heightAt(below), all), edge(-top, all)];
}
