import type { Node } from "../../../../engine";
import { shakeHead } from "../../toolkit/gestures";
import { type Cues, now } from "../shared/cues";
import { ToolkitFrame } from "../shared/ToolkitFrame";

/**
 * Orders, one after the other: the player puts as many things together as an order is made of, and hands them over. It
 * doesn't matter in which order they came, but something else among them loses the level.
 */
export abstract class MixFrame extends ToolkitFrame {
	/** What each order is made of. */
	protected abstract readonly orders: readonly (readonly string[])[];
	protected override revive: Cues | null = [];
	/** What has been put together for the present order. */
	protected inside: readonly string[] = [];
	/** The order, from 0. */
	private order = 0;

	protected override get turn(): number {
		return this.order + 1;
	}

	/** What belongs to the present order; nothing when all have been served. */
	protected get recipe(): readonly string[] {
		return this.orders[this.order] ?? [];
	}

	/** Whether as many things lie there as the order is made of. */
	protected get isFull(): boolean {
		return this.inside.length >= this.recipe.length;
	}

	/** How an order is handed over, and what becomes of it. */
	protected abstract served(isRight: boolean): Cues;

	/** How the next order is asked for; meanwhile the player can begin with it. */
	protected abstract asks(): Cues;

	/** All that has been put together is taken away, for another try or for the next order. */
	protected empty(): void {
		this.inside = [];
	}

	/** Hands over what has been put together, from this button. An order that isn't complete stays where it is. */
	protected serve(button: Node | null): void {
		if (this.isDecided || !this.recipe.length) return;
		if (!this.isFull) {
			shakeHead(button);
			return;
		}
		const isRight = this.inside.every((thing) => this.recipe.includes(thing));
		this.showMask();
		if (!isRight) {
			this.loseCall(this.served(false));
			return;
		}
		this.updateTipsArray(this.turn);
		const next = now(() => {
			this.order++;
			this.empty();
			this.hideMask();
			return this.recipe.length ? this.asks() : [];
		});
		this.performMove([...this.served(true), next]);
	}

	/** The same order is made anew. */
	protected override takeBack(): void {
		this.empty();
		super.takeBack();
		this.hideMask();
	}
}
