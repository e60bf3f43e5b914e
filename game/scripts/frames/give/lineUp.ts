import { type Node, Skeleton, tween } from "../../../../engine";
import type { Cue, Values } from "../shared/cues";

/** How the people of a line move. */
export interface LineUp {
	/** Where the first figure goes, and in how many seconds. */
	readonly to: Values;
	readonly seconds?: number;
	/** What they do: who goes away, who steps up, and who stands. */
	readonly goes?: string;
	readonly comes?: string;
	readonly stands?: string;
	/** It doesn't leave the scene, but does this where it has gone. */
	readonly stays?: string;
	/** It goes away behind those that still wait, not past them. */
	readonly behind?: boolean;
	/** There it stands before those that still wait, not behind them. */
	readonly inFront?: boolean;
}

/** Seconds that the others need for a step. */
const STEP = 0.5;

type Place = Pick<Node, "x" | "y" | "scaleX" | "scaleY">;
/** Where those go who are on their way: the next one may leave before they have arrived. */
const goals = new WeakMap<Node, Place>();
/** How far in front they will be there. */
const layersAhead = new WeakMap<Node, number>();
const placeOf = (one: Node): Place => {
	const { x, y, scaleX, scaleY } = goals.get(one) ?? one;
	return { x, y, scaleX, scaleY };
};

/** Gives siblings each other's layers: the first one is at the back then. What stands between them stays there. */
function arrange(figures: readonly Node[]): void {
	const order = [...(figures[0].parent?.children ?? [])];
	const layers = figures.map(({ siblingIndex }) => siblingIndex).sort((a, b) => a - b);
	for (const [i, one] of figures.entries()) order[layers[i]] = one;
	for (const [i, one] of order.entries()) one.siblingIndex = i;
}

/** Whether figures stand in two rows by turns: then each keeps to its own, or all would run through each other. */
const inTwoRows = (people: readonly Place[]) =>
	people.some(({ y }, i) => y === people[i + 2]?.y && y !== people[i + 1].y);

/**
 * People wait in a line, named from the first one on. The first who is still there goes away, and each of the others
 * takes the place before its own, and is as large as one looks there. The scene waits until they stand.
 */
export const nextInLine =
	(
		people: readonly string[],
		{ to, seconds = 0.8, goes, comes, stands = "idle", stays, behind, inFront }: LineUp,
	): Cue =>
	(stage, next) => {
		const does = (one: Node, animation?: string) => {
			const skeleton = one.get(Skeleton);
			if (skeleton && animation) stage.playSpine(skeleton, animation, true);
		};
		const waiting = people.map((name) => stage.thing(name)).filter((one): one is Node => !!one?.active);
		const [first, ...others] = waiting;
		if (!first) {
			next();
			return;
		}
		const places = waiting.map(placeOf);
		const rows = inTwoRows(places);
		// The first one stands alone in front: the next one in its row keeps its distance.
		const closer = rows && places[1].y === places[0].y ? places[0].x - places[1].x : 0;
		does(first, goes);
		tween(first).to(seconds, to).start();
		for (const [i, one] of others.entries()) {
			does(one, comes);
			const goal = rows && i ? { ...places[i + 1], x: places[i + 1].x + closer } : places[i];
			goals.set(one, goal);
			tween(one)
				.to(STEP, goal)
				.call(() => goals.get(one) === goal && goals.delete(one))
				.start();
		}
		const layers = waiting.map((one) => layersAhead.get(one) ?? one.siblingIndex);
		// A figure that has come to the front also covers those behind it; what stands between them stays there.
		const moved = others.map((one, i) => ({ one, layer: layers[i] })).sort((a, b) => a.layer - b.layer);
		if (behind && rows) first.siblingIndex = Math.min(...layers);
		else if (behind) arrange([first, ...moved.map(({ one }) => one)]);
		else if (!rows) for (const { one, layer } of moved) layersAhead.set(one, layer);
		stage.after(Math.max(seconds, STEP), () => {
			if (rows) others[0].siblingIndex = Math.max(...layers);
			else if (!behind) {
				first.siblingIndex = layers[others.length];
				for (const { one, layer } of moved) one.siblingIndex = layer;
			}
			if (inFront) first.siblingIndex = Math.max(...layers);
			first.active = !!stays;
			does(first, stays);
			for (const [i, one] of others.entries()) {
				does(one, stands);
				if (layersAhead.get(one) === layers[i]) layersAhead.delete(one);
			}
			next();
		});
	};
