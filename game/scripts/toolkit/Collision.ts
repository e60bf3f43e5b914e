import { Component, distance, holds, meets, type Node, Skeleton } from "../../../engine";
import { Drag } from "./drags";
import { isBefore, liesAt, middleOf } from "./reach";
import { TriggerManager } from "./TriggerManager";
import { Triggers } from "./Triggers";

/** On an item: tests it against the level's drop targets when it is released. */
export class Collision extends Component {
	/** The item's key. */
	brushType = "";
	/** Only the nearest target that wants the item may accept it. */
	OnlyOneCollisionIsDetected = false;
	/** Hits when the boxes overlap; otherwise the item's anchor must lie inside the target. */
	BoundingBox = false;
	dragComponent: Drag | null = null;
	/** The nodes that carried a target when the item came into play. */
	triggersNode: Node[] = [];
	/** Set by the first accepted drop, and kept. */
	isTriggerSuccess = false;

	onLoad(): void {
		this.dragComponent = this.node.get(Drag);
	}

	onEnable(): void {
		this.triggersNode = (TriggerManager.Instance?.descendants ?? []).filter((node) => node.get(Triggers));
	}

	/**
	 * Tests every target; true when one was hit, whether or not it accepted. If none wants the item by now, the last one
	 * says so.
	 */
	IsCollision(): boolean {
		if (!this.node.inPlay) return false;
		const touched = this.triggersNode.filter(
			(target) => target !== this.node && target.valid && target.inPlay && this.hits(target),
		);
		const wanting = touched.filter((target) =>
			target.getAll(Triggers).some((trigger) => trigger.wants(this.brushType)),
		);
		const refuser = touched.find((target) => !wanting.includes(target) && this.isMeantFor(target, wanting));
		if (refuser) {
			TriggerManager.Instance?.refuse(this.brushType, refuser);
			return true;
		}
		const hit = touched.filter((target) => this.canBeHit(target));
		for (const target of this.OnlyOneCollisionIsDetected ? this.nearest(wanting, hit) : hit)
			this.drop(target);
		const last = touched.at(-1);
		if (last && !wanting.length) TriggerManager.Instance?.refuse(this.brushType, last);
		return hit.length > 0;
	}

	/** The nearest of those who want the item; or, if nobody does, of all. */
	private nearest(wanting: readonly Node[], hit: readonly Node[]): readonly Node[] {
		return [...(wanting.length ? wanting : hit)].sort((a, b) => this.away(a) - this.away(b)).slice(0, 1);
	}

	private away(target: Node): number {
		return distance(middleOf(this.node), middleOf(target));
	}

	/** Somebody is held out an item who has no use for it: nothing behind him takes it. */
	private isMeantFor(somebody: Node, wanting: readonly Node[]): boolean {
		if (!somebody.get(Skeleton) || !wanting.length || !liesAt(somebody, middleOf(this.node))) return false;
		return wanting.every((one) => isBefore(somebody, one) && this.away(somebody) < this.away(one));
	}

	private canBeHit(target: Node): boolean {
		const triggers = target.getAll(Triggers);
		if (triggers.length === 1) return !triggers[0].isDisenable && !triggers[0].isTriggered;
		return triggers.length > 1;
	}

	private hits(target: Node): boolean {
		const box = target.worldBox();
		return this.BoundingBox ? meets(this.node.worldBox(), box) : holds(box, this.node.toWorld());
	}

	private drop(target: Node): void {
		for (const trigger of target.getAll(Triggers)) {
			if (this.dragComponent?.valid && target.inPlay)
				this.dragComponent.universalCallback?.call(trigger.brushType, target, this.node, target);
			if (this.brushType === trigger.brushType) trigger.callback(this.node, target, this.brushType);
		}
	}
}
