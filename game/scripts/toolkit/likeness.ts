import { Node, Sprite, tween } from "../../../engine";
import { middleOf } from "./reach";

/** Seconds in which an item gets to its target when it was only pressed. */
const FLIES = 0.3;

/** What one has seen of a thing that goes: its picture, where it lay. */
export function likenessOf(thing: Node): Node | null {
	const picture = thing.get(Sprite)?.picture;
	if (!picture) return null;
	const seen = new Node("gone");
	seen.add(Sprite).picture = picture;
	seen.setSize(thing.width, thing.height);
	seen.setPosition(thing.x, thing.y);
	seen.angle = thing.angle;
	return seen;
}

/** Shows an item on its way to the target that has got it by a press. */
export function fliesTo(item: Node, target: Node | null): void {
	const [seen, { parent }] = [likenessOf(item), item];
	if (!seen || !parent || !target) return;
	parent.addChild(seen);
	seen.scaleX = item.scaleX;
	seen.scaleY = item.scaleY;
	tween(seen)
		.to(FLIES, { ...parent.toLocal(middleOf(target)), opacity: 120 }, "quadIn")
		.call(() => seen.destroy())
		.start();
}
