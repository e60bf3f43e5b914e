import { Component, clock, distance, type Handler, type Point } from "../../../engine";
import { Drag, FingerDrag } from "./drags";
import { feelsWhereDrawn, feelsWhereSeen } from "./felt";
import { shakeHead } from "./gestures";
import { mayMove } from "./mayMove";
import { Panning } from "./Panning";
import { TriggerManager } from "./TriggerManager";
import { seenOf } from "./Triggers";
import { tellLevel } from "./tellLevel";
import { SLIP, type TouchLike, touchLocation } from "./touchLike";

/** Reports the press and the release of a tap. A finger lifted elsewhere is no tap, as a rule. */
export class Click extends Component {
	onTouchStartCallback: Handler | null = null;
	onTouchEndCallback: Handler | null = null;
	/** Hides the node at the release, before the handler runs. */
	isSuccessHide = false;
	/** It has no other use: a pull or a wipe counts as a tap, unless that would lose the level. */
	anyhow = false;
	/** A tap loses the level. */
	loses = false;
	/** Where the finger came down. */
	private pressed: Point | null = null;
	private isOff = false;
	private isLoaded = false;

	/** Set by the level to stop further taps: then what lies beneath can be tapped. */
	get isDisable(): boolean {
		return this.isOff;
	}
	set isDisable(off: boolean) {
		if (off === this.isOff) return;
		this.isOff = off;
		if (!this.isLoaded) return;
		if (off) this.onDestroy();
		else this.listen();
	}

	override onLoad(): void {
		if (this.loses) feelsWhereDrawn(this.node);
		else feelsWhereSeen(this.node);
		this.isLoaded = true;
		if (!this.isOff) this.listen();
	}

	private listen(): void {
		this.node.on("touchstart", this.onTouchStart, this);
		this.node.on("touchend", this.onTouchEnd, this);
		if (this.anyhow) this.node.on("touchcancel", this.onPulled, this);
	}

	onTouchStart(event: TouchLike): void {
		this.pressed = touchLocation(event);
		// A pull at what only takes taps moves the scene.
		if (!this.anyhow && !this.node.get(FingerDrag)) Panning.of(this.node)?.letThrough();
		if (!this.isDisable && mayMove(event)) tellLevel(this.onTouchStartCallback, event);
	}

	onTouchEnd(event: TouchLike): void {
		// What was carried somewhere hasn't been tapped, though it comes back under the finger.
		if (!this.onTouchEndCallback || this.isDisable || !mayMove(event) || this.node.get(Drag)?.hasMoved)
			return;
		const isPulled = Panning.of(this.node)?.hasMoved || this.isPulled(event);
		if (isPulled && !this.anyhow) return;
		if (isPulled && this.isLosing) {
			shakeHead(seenOf(this.node));
			return;
		}
		if (this.isSuccessHide) this.node.active = false;
		tellLevel(this.onTouchEndCallback, event);
	}

	private onPulled(event: TouchLike): void {
		if (this.node.inPlay) this.onTouchEnd(event);
	}

	/** A tap would lose the level just now. */
	private get isLosing(): boolean {
		const key = this.onTouchEndCallback?.data || this.node.name;
		return this.loses || TriggerManager.Instance?.level.outcomeOf(key, this.node) === "lost";
	}

	/** The finger has gone farther than one slips: whoever pulls at a thing hasn't pressed it. */
	private isPulled(event: TouchLike): boolean {
		const at = touchLocation(event);
		return !!at && !!this.pressed && distance(at, this.pressed) >= SLIP;
	}

	override onDestroy(): void {
		for (const type of ["touchstart", "touchend", "touchcancel"]) this.node.off(type, undefined, this);
	}
}

/** Reports the second tap of a quick series. */
export class DoubleClick extends Component {
	onDoubleClickCallback: Handler | null = null;
	/** A release that comes sooner than this many milliseconds after the last one continues the series. */
	interval = 300;
	lastClickTime = Number.NEGATIVE_INFINITY;
	clickCount = 0;

	override onLoad(): void {
		this.node.on("touchend", this.onTouchEnd, this);
	}

	onTouchEnd(event: TouchLike): void {
		if (!mayMove(event)) return;
		const gap = clock.now - this.lastClickTime;
		this.lastClickTime = clock.now;
		this.clickCount = gap < this.interval ? this.clickCount + 1 : 1;
		if (this.clickCount === 2) tellLevel(this.onDoubleClickCallback, event);
	}

	override onDestroy(): void {
		this.node.off("touchend", undefined, this);
	}
}

/** Reports a finger held on the node for `time` seconds, and every release. */
export class LongPressClick extends Component {
	onTouchStartCallback: Handler | null = null;
	onTouchEndCallback: Handler | null = null;
	time = 3;
	pressTime = 0;
	/** A finger is down, and hasn't been held long enough. */
	private isPressed = false;
	/** A finger has come down while input was open: its release is told, whatever has closed the input meanwhile. */
	private isTaken = false;

	override onLoad(): void {
		feelsWhereSeen(this.node);
		this.node.on("touchstart", this.onTouchStart, this);
		this.node.on("touchend", this.onTouchEnd, this);
		this.node.on("touchcancel", this.onPulled, this);
	}

	onTouchStart(event: TouchLike): void {
		this.cancel(this.updatePressTime);
		this.isTaken = mayMove(event);
		if (!this.isTaken) return;
		this.isPressed = true;
		this.every(1, this.updatePressTime);
	}

	updatePressTime(): void {
		this.pressTime++;
		if (this.pressTime < this.time) return;
		this.onTouchCancel();
		tellLevel(this.onTouchStartCallback, null);
	}

	onTouchEnd(event: TouchLike): void {
		const isShort = this.isPressed;
		this.onTouchCancel();
		if (!this.isTaken) return;
		// It does something, but a tap isn't enough.
		if (isShort && mayMove(event)) TriggerManager.Instance?.level.refuse("", this.node);
		tellLevel(this.onTouchEndCallback, event);
	}

	/** Whoever pulls at it learns as well that it wants something else. */
	private onPulled(event: TouchLike): void {
		const isShort = this.isPressed;
		this.onTouchCancel();
		if (isShort && this.node.inPlay && mayMove(event) && !Panning.of(this.node)?.hasMoved)
			TriggerManager.Instance?.level.refuse("", this.node);
	}

	onTouchCancel(): void {
		this.cancel(this.updatePressTime);
		this.pressTime = 0;
		this.isPressed = false;
	}

	override onDestroy(): void {
		for (const type of ["touchstart", "touchend", "touchcancel"]) this.node.off(type, undefined, this);
	}
}
