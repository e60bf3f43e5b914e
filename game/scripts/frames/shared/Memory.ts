import { Label, type Node, Skeleton, Sprite, stopTweens } from "../../../../engine";
import { FingerDrag } from "../../toolkit/drags";
import { Triggers } from "../../toolkit/Triggers";
import type { Stage } from "./cues";

/** How a node stands there: enough to put it back. */
function stateOf(node: Node): () => void {
	const { active, angle, opacity, color, zIndex } = node;
	// What the player drops just now hasn't gone back yet.
	const { position, scaleX, scaleY } = node.get(FingerDrag)?.atHome ?? node;
	const figure = node.get(Skeleton);
	const goOn = figure?.remember();
	const text = node.get(Label)?.text;
	const sprite = node.get(Sprite);
	const [picture, isSeen] = [sprite?.picture ?? null, sprite?.enabled ?? false];
	const closed = node.getAll(Triggers).map((trigger) => [trigger, trigger.isDisenable] as const);
	return () => {
		if (!node.valid) return;
		stopTweens(node);
		Object.assign(node, { position, scaleX, scaleY, angle, opacity, color, zIndex, active });
		if (figure?.valid) goOn?.();
		const label = node.get(Label);
		if (label && text !== undefined) label.text = text;
		if (sprite?.valid) {
			sprite.picture = picture;
			sprite.enabled = isSeen;
		}
		for (const [trigger, isClosed] of closed) trigger.isDisenable = isClosed;
	};
}

/**
 * Plays a scene that may be taken back: whatever its cues touch is remembered as it was before. A level needs no scene of
 * its own to undo a loss.
 */
export class Memory {
	private readonly before = new Map<Node, () => void>();
	/** The order of the nodes in their parents. */
	private readonly orders = new Map<Node, readonly Node[]>();

	/** The stage on which the scene is played. */
	readonly stage: Stage;

	constructor(players: Stage) {
		this.stage = {
			...players,
			thing: (path) => this.keep(players.thing(path)),
			figure: (name) => {
				const figure = players.figure(name);
				this.keep(figure?.node ?? null);
				return figure;
			},
		};
	}

	private keep(node: Node | null): Node | null {
		if (node && !this.before.has(node)) this.before.set(node, stateOf(node));
		const parent = node?.parent;
		if (parent && !this.orders.has(parent)) this.orders.set(parent, [...parent.children]);
		return node;
	}

	/** Puts everything back. */
	restore(): void {
		for (const back of this.before.values()) back();
		this.before.clear();
		for (const [parent, children] of this.orders) {
			const there = children.filter((one) => one.parent === parent);
			const now = [...parent.children];
			if (now.filter((one) => there.includes(one)).every((one, place) => one === there[place])) continue;
			// Whatever has come meanwhile stays where it is: among it is what lies behind all.
			const known = there.values();
			const order = now.map((one) => (there.includes(one) ? (known.next().value ?? one) : one));
			for (const [place, one] of order.entries()) one.siblingIndex = place;
		}
		this.orders.clear();
	}
}
