import { Component, type Handler, type Point } from "../../../engine";
import type { Direction } from "../utils/Tools";
import type { BaseCallBack } from "./BaseCallBack";
import { feelsWhereSeen } from "./felt";
import { showLoose } from "./gestures";
import { mayMove } from "./mayMove";
import { TriggerManager } from "./TriggerManager";
import { Click } from "./taps";
import { tellLevel } from "./tellLevel";
import { HAND, type TouchLike, touchLocation } from "./touchLike";

/** What belongs to each way of a swipe, in the order in which their reactions are looked for. */
const WAYS = {
	up: { step: "upCallback", handler: "upCallbackOther", done: "isUpFinish" },
	down: { step: "downMoveCallback", handler: "downMoveCallbackOther", done: "isDownFinish" },
	right: { step: "rightEndCallback", handler: "rightEndCallbackOther", done: "isRightFinish" },
	left: { step: "leftEndCallback", handler: "leftEndCallbackOther", done: "isLeftFinish" },
} as const;
const DIRECTIONS = Object.keys(WAYS) as Direction[];

/** The ways in their order round a point. */
const ROUND = ["right", "up", "left", "down"] as const;

/** The way of a swipe; exactly between two of them it is the later one in that order. */
function wayOf(from: Point, to: Point): Direction {
	const angle = (Math.atan2(to.y - from.y, to.x - from.x) * 180) / Math.PI;
	return ROUND.at(Math.floor((angle + 45) / 90)) ?? "left";
}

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
	/** It has no other use: a tap is enough, and so is a swipe any other way. */
	anyhow = false;
	/** Where the finger came down. */
	private pressed: Point = { x: 0, y: 0 };

	override onLoad(): void {
		feelsWhereSeen(this.node);
		this.node.on("touchstart", this.onTouchStart, this);
		this.node.on("touchend", this.onTouchEnd, this);
		this.node.on("touchcancel", this.onTouchEnd, this);
	}

	onTouchStart(event: TouchLike): void {
		this.pressed = touchLocation(event) ?? this.pressed;
	}

	onTouchEnd(event: TouchLike): void {
		const finger = touchLocation(event);
		if (!finger || !mayMove(event)) return;
		const { pressed } = this;
		const goes = Math.max(Math.abs(finger.x - pressed.x), Math.abs(finger.y - pressed.y));
		if (goes >= this.least) this.swipe(this.meantBy(wayOf(pressed, finger)));
		else if (this.anyhow && this.open) this.swipe(this.open);
		else if (!this.node.get(Click)) showLoose(this.node, this.open);
	}

	/** Nobody loses by less than a hand's breadth, as with what is carried. */
	private get least(): number {
		const isLosing = TriggerManager.Instance?.level.outcomeOf(this.node.name, this.node) === "lost";
		return Math.max(this.minPosition, isLosing ? HAND : 0);
	}

	/** Whether a finger that goes so does what it waits for, and not only anything. */
	isMeantBy(from: Point, to: Point): boolean {
		const goes = Math.max(Math.abs(to.x - from.x), Math.abs(to.y - from.y));
		return goes >= this.minPosition && this.leads(wayOf(from, to));
	}

	private meantBy(way: Direction): Direction {
		return (this.anyhow && !this.leads(way) && this.open) || way;
	}

	private leads(way: Direction): boolean {
		return !!(this[WAYS[way].step] || this[WAYS[way].handler]);
	}

	/** The first way that leads to something. */
	private get open(): Direction | undefined {
		return DIRECTIONS.find((way) => this.leads(way));
	}

	/** Acts as a swipe in that direction does. */
	swipe(way: Direction): void {
		const step = this[WAYS[way].step];
		const handler = this[WAYS[way].handler];
		if (!step && !handler) showLoose(this.node, this.open);
		if (step) {
			step.Receive(this.node, this.node, "");
			this.chainDone(way);
		}
		if (handler) {
			tellLevel(handler, this.node);
			if (this.isSuccessHide) this.node.active = false;
		}
	}

	/** Called when the chain of a direction has run. */
	protected chainDone(_way: Direction): void {
		if (this.isSuccessHide) this.node.active = false;
	}

	override onDestroy(): void {
		for (const type of ["touchstart", "touchend", "touchcancel"]) this.node.off(type, undefined, this);
	}
}

/** Runs each direction's chain only once, and hides its node when all four are done. */
export class TouchInputHandler2 extends TouchInputHandler {
	isUpFinish = false;
	isDownFinish = false;
	isLeftFinish = false;
	isRightFinish = false;

	protected override chainDone(way: Direction): void {
		this[WAYS[way].done] = true;
		this[WAYS[way].step] = null;
		if (this.isSuccessHide && DIRECTIONS.every((one) => this[WAYS[one].done])) this.node.active = false;
	}
}
