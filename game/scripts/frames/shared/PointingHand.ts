import { type Node, type Point, tween } from "../../../../engine";
import { GameApp } from "../../app/GameApp";
import { TouchInputHandler } from "../../toolkit/swipes";
import { Triggers } from "../../toolkit/Triggers";
import type { LevelBase } from "./LevelBase";

/** Seconds between two looks whether there is still something to show. */
const TICK = 0.2;
/** How far the hand goes to show a swipe, and how little for a tap. */
const [SWIPE, TAP] = [150, 24];
/** It lies over the words that are said. */
const OVER = 30;

const middleOf = ({ width, height, anchorX, anchorY }: Node): Point => ({
	x: (0.5 - anchorX) * width,
	y: (0.5 - anchorY) * height,
});

/** Shows what the player had better do now, at once: a hand that taps or swipes a thing, or takes it to where it belongs. */
export class PointingHand {
	private hand: Node | null = null;
	/** It has been taken away, perhaps before it came. */
	private isOver = false;

	constructor(
		private readonly level: LevelBase,
		private readonly map: Node,
		private readonly thing: Node,
		to: string | Node,
	) {
		GameApp.pool.getPool("hand", (hand) => {
			// What was wanted may be done by now.
			if (!map.valid || !thing.valid || this.isOver) {
				GameApp.pool.putNode(hand);
				return;
			}
			this.hand = hand;
			map.addChild(hand, OVER);
			this.move(hand, this.way(to));
			this.look();
			level.every(TICK, this.look);
		});
	}

	/** Takes the hand away. */
	stop(): void {
		this.isOver = true;
		this.level.cancel(this.look);
		if (this.hand?.valid) GameApp.pool.putNode(this.hand);
		this.hand = null;
	}

	private readonly look = () => {
		if (this.hand) this.hand.active = !this.level.isDecided && this.thing.inPlay;
	};

	/** From where to where the finger goes: to another thing, or to what takes a thing of that key. */
	private way(to: string | Node): readonly [from: Point, to: Point] {
		const { thing, map } = this;
		const from = map.toLocal(thing.toWorld(middleOf(thing)));
		const target =
			typeof to === "string"
				? map
						.descendants()
						.find((one) => one.inPlay && one.getAll(Triggers).some(({ brushType }) => brushType === to))
				: to;
		if (target) return [from, map.toLocal(target.toWorld(middleOf(target)))];
		const swipe = thing.get(TouchInputHandler);
		if (!swipe) return [{ x: from.x, y: from.y - TAP }, from];
		const way = { x: 0, y: 0 };
		if (swipe.upCallbackOther) way.y = 1;
		else if (swipe.downMoveCallbackOther) way.y = -1;
		else way.x = swipe.leftEndCallbackOther ? -1 : 1;
		return [
			{ x: from.x - (way.x * SWIPE) / 2, y: from.y - (way.y * SWIPE) / 2 },
			{ x: from.x + (way.x * SWIPE) / 2, y: from.y + (way.y * SWIPE) / 2 },
		];
	}

	private move(hand: Node, [from, to]: readonly [Point, Point]): void {
		const again = tween(hand)
			.set({ position: from, opacity: 255 })
			.wait(0.15)
			.to(0.6, to)
			.wait(0.15)
			.to(0.15, { opacity: 0 });
		tween(hand).forever(again).start();
	}
}
