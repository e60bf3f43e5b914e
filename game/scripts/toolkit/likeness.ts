import { Node, Sprite, tween } from "../../../engine";
import { middleOf } from "./reach";

/** Seconds in which a thing gets to whoever has been given it by a press. */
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

/** A thing that was only pressed is seen on its way to whoever has got it. */
export function fliesTo(thing: Node, taker: Node | null): void {
	const [seen, { parent }] = [likenessOf(thing), thing];
	if (!seen || !parent || !taker) return;
	parent.addChild(seen);
	seen.scaleX = thing.scaleX;
	seen.scaleY = thing.scaleY;
	tween(seen)
		.to(FLIES, { ...parent.toLocal(middleOf(taker)), opacity: 120 }, "quadIn")
		.call(() => seen.destroy())
		.start();
}
