import { type Component, type ComponentClass, type Node, tween } from "../../../../engine";
import { Drag, DragOrClick } from "../../toolkit/drags";
import { TouchInputHandler } from "../../toolkit/swipes";
import { Click } from "../../toolkit/taps";
import type { Direction } from "../../utils/Tools";
import type { Cue, Cues, Stage } from "./cues";

/** How a level plays by itself, when that is switched on. */
export interface AutoPlay {
	/** Its moves; each is made once. */
	readonly moves: readonly Cues[];
	/** They don't come by chance. */
	readonly inOrder?: boolean;
	/** What it may do instead of a move, with this chance: it loses. */
	readonly slips?: { readonly move: Cues; readonly chance: number };
	/** From the beginning of one move to that of the next one: the least and the most seconds. */
	readonly every: readonly [least: number, most: number];
	/** The same from the end of the opening to the first move; without it the level doesn't wait for that end. */
	readonly first?: readonly [least: number, most: number];
}

/** Takes an item to a thing of the scene and lets it go there, as a finger would. */
export const dragged =
	(item: string, onto: string): Cue =>
	(stage, next) => {
		const [node, target] = [stage.thing(item), stage.thing(onto)];
		const drag = node?.get(Drag) ?? node?.get(DragOrClick);
		if (!node?.parent || !target || !drag) {
			next();
			return;
		}
		const { parent } = node;
		const { width, height, anchorX, anchorY } = target;
		const there = () =>
			parent.toLocal(target.toWorld({ x: (0.5 - anchorX) * width, y: (0.5 - anchorY) * height }));
		const seconds = 1 + Math.random();
		drag.onTouchStart(node);
		tween(node).to(seconds, there()).start();
		stage.after(seconds, () => {
			// A target that steps up in a queue has gone on meanwhile.
			node.position = there();
			drag.hasMoved = true;
			drag.onTouchEnd(node);
			next();
		});
	};

/** Taps a thing. */
export const tapped = (path: string): Cue =>
	touch(path, Click, (click, node) => {
		click.onTouchStart(node);
		click.onTouchEnd(node);
	});

/** Swipes over a thing. */
export const swiped = (path: string, direction: Direction): Cue =>
	touch(path, TouchInputHandler, (handler) => handler.swipe(direction));

function touch<C extends Component>(
	path: string,
	type: ComponentClass<C>,
	act: (component: C, node: Node) => void,
): Cue {
	return (stage: Stage, next) => {
		const node = stage.thing(path);
		const component = node?.get(type);
		if (node && component) act(component, node);
		next();
	};
}
