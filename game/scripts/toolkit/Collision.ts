import { Component, distance, holds, meets, type Node } from "../../../engine";
import { TweenUtil } from "../utils/TweenUtil";
import { Drag } from "./drags";
import { TriggerManager } from "./TriggerManager";
import { Triggers } from "./Triggers";

/** On an item: tests it against the level's drop targets when it is released. */
export class Collision extends Component {
	/** The item's key. */
	brushType = "";
	/** Only the target nearest to the item may accept it. */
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

	/** Tests every target; true when one was hit, whether or not it accepted. If none wants the item, the last one shakes. */
	IsCollision(): boolean {
		if (!this.node.inPlay) return false;
		let hit = false;
		let isWanted = false;
		let last: Node | null = null;
		let nearest: Node | null = null;
		let least = Number.POSITIVE_INFINITY;
		for (const target of this.triggersNode) {
			if (!this.canBeHit(target) || !this.hits(target)) continue;
			hit = true;
			isWanted ||= target.getAll(Triggers).some(({ brushType }) => brushType === this.brushType);
			last = target;
			if (!this.OnlyOneCollisionIsDetected) {
				this.drop(target);
				continue;
			}
			const away = distance(this.node.toWorld(), target.toWorld());
			if (away < least) {
				least = away;
				nearest = target;
			}
		}
		if (nearest) this.drop(nearest);
		if (!isWanted) TweenUtil.nudge(last);
		return hit;
	}

	private canBeHit(target: Node): boolean {
		if (!target.active || !target.valid || target === this.node) return false;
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
