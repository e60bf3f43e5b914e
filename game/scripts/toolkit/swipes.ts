import { Component, type Handler } from "../../../engine";
import { TweenUtil } from "../utils/TweenUtil";
import type { BaseCallBack } from "./BaseCallBack";
import { mayMove } from "./mayMove";
import { Click } from "./taps";
import { type TouchLike, touchLocation } from "./touchLike";

/** The four ways of a swipe, in the order in which their reactions are looked for. */
const WAYS = [
	{ way: "up", step: "upCallback", handler: "upCallbackOther", done: "isUpFinish" },
	{ way: "down", step: "downMoveCallback", handler: "downMoveCallbackOther", done: "isDownFinish" },
	{ way: "right", step: "rightEndCallback", handler: "rightEndCallbackOther", done: "isRightFinish" },
	{ way: "left", step: "leftEndCallback", handler: "leftEndCallbackOther", done: "isLeftFinish" },
] as const;

type Way = (typeof WAYS)[number];

/** Turns a swipe on its node into one of four directions: starts that direction's chain and calls its handler. */
export class TouchInputHandler extends Component {
	/** The least movement along x or along y that makes a release a swipe. */
	minPosition = 20;
	upCallback: BaseCallBack | null = null;
	downMoveCallback: BaseCallBack | null = null;
	leftEndCallback: BaseCallBack | null = null;
	rightEndCallback: BaseCallBack | null = null;
	upCallbackOther: Handler | null = null;
	downMoveCallbackOther: Handler | null = null;
	leftEndCallbackOther: Handler | null = null;
	rightEndCallbackOther: Handler | null = null;
	/** Hides the node after a swipe that was acted on. */
	isSuccessHide = false;
	/** It has no other use: a tap is enough. */
	anyhow = false;
	firstX = 0;
	firstY = 0;

	onLoad(): void {
		this.node.on("touchstart", this.onTouchStart, this);
		this.node.on("touchend", this.onTouchEnd, this);
		this.node.on("touchcancel", this.onTouchEnd, this);
	}

	onTouchStart(event: TouchLike): void {
		const finger = touchLocation(event);
		if (!finger) return;
		this.firstX = finger.x;
		this.firstY = finger.y;
	}

	onTouchEnd(event?: TouchLike): void {
		if (event && !mayMove(event)) return;
		const finger = touchLocation(event) ?? { x: 0, y: 0 };
		const dx = this.firstX - finger.x;
		const dy = this.firstY - finger.y;
		if (Math.abs(dx) < this.minPosition && Math.abs(dy) < this.minPosition) {
			if (this.anyhow && this.open) this.react(this.open);
			else if (!this.node.get(Click)) this.beckon();
			return;
		}
		this.react(this.handleSwipe((Math.atan2(dy, dx) * 180) / Math.PI));
	}

	/** Acts as after a swipe in that direction: for levels that play by themselves. */
	swipe(direction: Way["way"]): void {
		const way = WAYS.find((one) => one.way === direction);
		if (way) this.react(way);
	}

	/** The first way that leads to something. */
	private get open(): Way | undefined {
		return WAYS.find((one) => this[one.step] || this[one.handler]);
	}

	/** It is loose, and shows where it can go. */
	private beckon(): void {
		TweenUtil.nudge(this.node, this.open?.way);
	}

	private react(way: Way): void {
		const step = this[way.step];
		if (!step && !this[way.handler]) this.beckon();
		if (step) {
			step.Receive(this.node, this.node, "");
			this.chainDone(way);
		}
		const handler = this[way.handler];
		if (handler) {
			handler.call(this.node);
			if (this.isSuccessHide) this.node.active = false;
		}
	}

	/** The way of a movement whose angle from end to start is given in degrees. */
	handleSwipe(angle: number): Way {
		const [up, down, right, left] = WAYS;
		if (angle >= -45 && angle < 45) return left;
		if (angle >= 45 && angle < 135) return down;
		if (angle >= -135 && angle < -45) return up;
		return right;
	}

	/** Called when the chain of a direction has run. */
	protected chainDone(_way: Way): void {
		if (this.isSuccessHide) this.node.active = false;
	}

	onDestroy(): void {
		for (const type of ["touchstart", "touchend", "touchcancel"]) this.node.off(type, undefined, this);
	}
}

/** Runs each direction's chain only once, and hides its node when all four are done. */
export class TouchInputHandler2 extends TouchInputHandler {
	isUpFinish = false;
	isDownFinish = false;
	isLeftFinish = false;
	isRightFinish = false;

	protected chainDone(way: Way): void {
		this[way.done] = true;
		this[way.step] = null;
		if (this.isSuccessHide && WAYS.every(({ done }) => this[done])) this.node.active = false;
	}
}
