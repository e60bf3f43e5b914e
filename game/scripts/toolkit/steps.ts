import type { Handler, Node, Skeleton } from "../../../engine";
import { BaseCallBack } from "./BaseCallBack";
import { tellLevel } from "./tellLevel";

/** Shows or hides nodes, then hands on. */
export class ActiveNodeCallBack extends BaseCallBack {
	targetNodes: Node[] = [];
	activateNode = true;

	Receive(acting: Node | null, target: Node | null, key: string | null): void {
		for (const node of this.targetNodes) if (node) node.active = this.activateNode;
		this.finishCallback?.Receive(acting, target, key);
	}
}

/** Hands on only while `isCorrect` is set: a level can cut the chain behind it. */
export class ConditionalJudgmentCallBack extends BaseCallBack {
	isCorrect = true;
	successCallback: BaseCallBack | null = null;

	Receive(acting: Node | null, target: Node | null, key: string | null): void {
		if (this.isCorrect) this.successCallback?.Receive(acting, target, key);
	}
}

/** Hands on while the level isn't lost. */
export class UnlessLostCallBack extends BaseCallBack {
	level: { readonly isDecided: boolean; readonly isWon: boolean } | null = null;

	Receive(acting: Node | null, target: Node | null, key: string | null): void {
		if (!this.level?.isDecided || this.level.isWon) this.finishCallback?.Receive(acting, target, key);
	}
}

/** Hands on at once, and a second time after `delayTime` seconds. Hiding its node drops what is pending. */
export class DelayCallBack extends BaseCallBack {
	delayTime = 0;
	completionCallback: BaseCallBack | null = null;

	Receive(acting: Node | null, target: Node | null, key: string | null): void {
		this.after(this.delayTime, () => this.completionCallback?.Receive(acting, target, key));
		this.finishCallback?.Receive(acting, target, key);
	}
}

/** Calls a method of the level with the three values, then hands on. */
export class EventHandlerCallBack extends BaseCallBack {
	universalCallback: Handler | null = null;

	Receive(acting: Node | null, target: Node | null, key: string | null): void {
		tellLevel(this.universalCallback, acting, target, key);
		this.finishCallback?.Receive(acting, target, key);
	}
}

/** Hands on to several steps, one after the other, then to its own next one. */
export class ParallelCallBack extends BaseCallBack {
	otherCallBack: BaseCallBack[] = [];

	Receive(acting: Node | null, target: Node | null, key: string | null): void {
		for (const step of this.otherCallBack) step?.Receive(acting, target, key);
		this.finishCallback?.Receive(acting, target, key);
	}
}

/** Changes a figure's skin, then hands on. */
export class SetSpineSkinCallBack extends BaseCallBack {
	spineAnimation: Skeleton | null = null;
	skinName = "";

	Receive(acting: Node | null, target: Node | null, key: string | null): void {
		if (this.spineAnimation && this.skinName) this.spineAnimation.skin = this.skinName;
		this.finishCallback?.Receive(acting, target, key);
	}
}
