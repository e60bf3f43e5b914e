import { Component, type Node } from "../../../engine";
import type { BaseCallBack } from "./BaseCallBack";
import { Collision } from "./Collision";
import { Drag } from "./drags";

/** A drop target: accepts the items of its key and starts its chain. A node may carry several. */
export class Triggers extends Component {
	/** The key of the items that it accepts. */
	brushType = "";
	/** The first step of the chain that an accepted drop starts. */
	callBack: BaseCallBack | null = null;
	/** Refuses every drop while set. */
	isDisenable = false;
	/** Accepts one drop at most. */
	onlyOnce = true;
	isTriggered = false;

	/** One attempt to drop an item with the right key. */
	callback(dragged: Node, target: Node, key: string): void {
		if (!this.node.inPlay || this.isTriggered || this.isDisenable) return;
		if (this.onlyOnce) this.isTriggered = true;
		const collision = dragged.get(Collision);
		if (collision) collision.isTriggerSuccess = true;
		const drag = dragged.get(Drag);
		drag?.onSuccessCallback?.call(dragged, target, key);
		this.callBack?.Receive(dragged, target, key);
		if (drag?.isSuccessHide) dragged.active = false;
	}
}
