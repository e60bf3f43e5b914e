import { Component, distance, type Handler, type Node, type Point } from "../../../engine";
import { bringAloft } from "./aloft";
import type { BaseCallBack } from "./BaseCallBack";
import { type Carrier, Collision, carriers, type Grip, grips } from "./Collision";
import { feelsWhereSeen } from "./felt";
import { endGesture, returnRefused, showLoose } from "./gestures";
import { mayMove } from "./mayMove";
import { Panning } from "./Panning";
import { TriggerManager } from "./TriggerManager";
import { tellLevel } from "./tellLevel";
import { isPutBack, SLIP, type TouchLike, touchLocation } from "./touchLike";

/** The axis along which an item can be dragged. */
export enum DragDirection {
	None = 0,
	X = 1,
	Y = 2,
}

/** What the three drags share: the node follows the finger and goes back to where it was taken. */
export abstract class FingerDrag extends Component implements Grip {
	onTouchStartCallback: Handler | null = null;
	onTouchMoveCallback: Handler | null = null;
	onTouchEndCallback: Handler | null = null;
	/** Puts the node back where the touch began after each release. */
	isStartPos = true;
	dragDirection = DragDirection.None;
	/** How large it is in the hand, beside its size in the scene: what is large would hide where it is brought. */
	inHand = 1;
	/** It comes under the finger, wherever that has touched it. */
	comes = false;
	/** It stands on the finger, which hides nothing of it. */
	lifts = false;
	/** Where the node lay at the last touch start, in its parent's space. */
	startPos: Point | null = null;
	/** From the node's place to the finger at the last touch start. */
	offset: Point | null = null;
	/** The finger holds it. A touch that came while nothing may be moved takes nothing. */
	isHeld = false;
	/** The finger has moved more than a tap does. */
	hasMoved = false;
	/** Where the finger came down. */
	private pressed: Point | null = null;
	/** Puts it back among its siblings, under which it lies over the whole map while it is held. */
	private lower: (() => void) | null = null;

	override onLoad(): void {
		grips.set(this.node, this);
		feelsWhereSeen(this.node);
		this.node.on("touchstart", this.onTouchStart, this);
		this.node.on("touchmove", this.onTouchMove, this);
		this.node.on("touchend", this.onTouchEnd, this);
		this.node.on("touchcancel", this.onTouchEnd, this);
	}

	override onDestroy(): void {
		for (const type of ["touchstart", "touchmove", "touchend", "touchcancel"])
			this.node.off(type, undefined, this);
	}

	abstract onTouchStart(event: TouchLike): void;
	abstract onTouchEnd(event: TouchLike): void;

	onTouchMove(event: TouchLike): void {
		if (!this.isHeld) return;
		const at = touchLocation(event);
		this.hasMoved ||= !at || !this.pressed || distance(at, this.pressed) >= SLIP;
		const finger = this.fingerOf(event);
		if (finger && this.offset) {
			if (this.dragDirection !== DragDirection.Y) this.node.x = finger.x - this.offset.x;
			if (this.dragDirection !== DragDirection.X) this.node.y = finger.y - this.offset.y;
		}
		if (this.hasMoved) this.node.get(Collision)?.heldOver(at);
		tellLevel(this.onTouchMoveCallback, event);
	}

	/**
	 * Takes the node, if it may be moved now, and keeps its place; a move that the level plays itself has no finger and
	 * changes no place.
	 */
	protected take(event: TouchLike): boolean {
		this.isHeld = mayMove(event);
		this.hasMoved = false;
		const item = this.node.get(Collision);
		if (item) item.isRefused = false;
		this.pressed = touchLocation(event);
		const finger = this.fingerOf(event);
		if (!this.isHeld || !finger) return this.isHeld;
		if (Panning.of(this.node)?.hold(this.node) === false) {
			this.isHeld = false;
			return false;
		}
		// Amid a gesture it stays under the finger as it was seen, but goes back to where it belongs.
		const seen = this.node.position;
		endGesture(this.node);
		this.startPos = this.node.position;
		const { inHand, lifts, node } = this;
		const keeps = this.comes || lifts ? 0 : inHand;
		const above = lifts ? node.height * node.anchorY * Math.abs(node.scaleY) * inHand : 0;
		this.offset = {
			x: (finger.x - seen.x) * keeps,
			y: (finger.y - seen.y) * keeps - above,
		};
		this.node.position = { x: finger.x - this.offset.x, y: finger.y - this.offset.y };
		this.grow(inHand);
		return true;
	}

	/** Shows it over everything else while it is held. */
	protected raise(): void {
		this.lower = bringAloft(this.node, TriggerManager.Instance?.map);
	}

	private grow(by: number): void {
		this.node.scaleX *= by;
		this.node.scaleY *= by;
	}

	/** Lets the node go; false when no finger held it. A level that has moved it itself may let it go without taking it. */
	protected release(event: TouchLike): boolean {
		const wasHeld = this.isHeld;
		this.isHeld = false;
		this.lower?.();
		this.lower = null;
		if (!wasHeld) this.pressed = null;
		return wasHeld || !touchLocation(event);
	}

	/** Where the finger is in the space of the node, which may move with a map meanwhile. */
	private fingerOf(event: TouchLike): Point | null {
		const finger = touchLocation(event);
		return finger && (this.node.parent?.toLocal(finger) ?? finger);
	}

	/** Whether the item, or the finger that holds it, has come back to where it was taken, or so near to that. */
	isBack(finger: Point, near?: number): boolean {
		return isPutBack(this.node.position, this.startPos, near) || isPutBack(finger, this.pressed, near);
	}

	/** Where the node goes when it is let go. */
	private get home(): Point {
		return (this.isStartPos && this.startPos) || this.node.position;
	}

	/** Where the node lies and how large it is once it has gone back; what nobody has taken lies there already. */
	get atHome(): Pick<Node, "position" | "scaleX" | "scaleY"> {
		const { position, scaleX, scaleY } = this.node;
		// A move that the level plays itself has no finger, and changed no size.
		if (!this.pressed) return { position, scaleX, scaleY };
		const { home, inHand } = this;
		return { position: home, scaleX: scaleX / inHand, scaleY: scaleY / inHand };
	}

	/** Time has run out while the finger holds it: it lies where it was taken, and the finger has nothing more. */
	putDown(): void {
		if (!this.isHeld) return;
		this.isHeld = false;
		this.lower?.();
		this.lower = null;
		tellLevel(this.onTouchEndCallback, this.node);
		this.goBack();
	}

	protected goBack(): void {
		const { home } = this;
		const { scaleX, scaleY } = this.atHome;
		Object.assign(this.node, { scaleX, scaleY });
		this.pressed = null;
		const item = this.node.get(Collision);
		// A release while nothing may be moved is no drop, but nobody is in danger any more.
		if (item) item.loser = undefined;
		if (item?.isRefused) returnRefused(this.node, home);
		else this.node.position = home;
	}
}

/** An item that follows the finger, is tested against the drop targets when released, and goes back. */
export class Drag extends FingerDrag implements Carrier {
	onSuccessCallback: Handler | null = null;
	universalCallback: Handler | null = null;
	isSuccessHide = false;
	/**
	 * A press is enough to give the item to a target that wants it by then: for what has one use only, where all else is pressed.
	 */
	takesPress = false;

	override onLoad(): void {
		super.onLoad();
		carriers.set(this.node, this);
	}

	onTouchStart(event: TouchLike): void {
		if (!this.take(event)) return;
		tellLevel(this.onTouchStartCallback, event);
		this.raise();
	}

	onTouchEnd(event: TouchLike): void {
		if (!this.release(event)) return;
		// A level that plays a move itself has moved the node.
		this.hasMoved ||= !touchLocation(event);
		tellLevel(this.onTouchEndCallback, event);
		const item = mayMove(event) ? this.node.get(Collision) : null;
		// As a rule a tap gives nothing away, whatever the item lies on.
		if (this.hasMoved) item?.IsCollision(touchLocation(event));
		this.goBack();
		if (this.hasMoved || (this.takesPress && item?.goesToTarget())) return;
		showLoose(this.node);
		if (mayMove(event)) TriggerManager.Instance?.level.pressedLoose(this.node);
	}
}

/** An item that can be dragged like `Drag`, or tapped: a tap starts a chain. */
export class DragOrClick extends FingerDrag {
	/** The chain that a tap starts. */
	clickBack: BaseCallBack | null = null;
	/** The `zIndex` that the item had when it loaded. */
	zIndex = 0;

	override onLoad(): void {
		super.onLoad();
		this.zIndex = this.node.zIndex;
	}

	onTouchStart(event: TouchLike): void {
		if (!this.take(event)) return;
		tellLevel(this.onTouchStartCallback, event);
		this.raise();
	}

	onTouchEnd(event: TouchLike): void {
		if (!this.release(event)) return;
		this.node.zIndex = this.zIndex;
		if (this.hasMoved) {
			tellLevel(this.onTouchEndCallback, event);
			if (mayMove(event)) this.node.get(Collision)?.IsCollision(touchLocation(event));
		} else if (mayMove(event)) this.clickBack?.Receive(this.node, null, null);
		this.goBack();
	}
}

/** How far an item must have moved for its release to count, in design pixels. */
const MOVED = 5;

/** An item that the level can switch off, and that reports whether a drop was accepted. */
export class DragAndEnable extends FingerDrag {
	isEnable = true;
	/** Called after a drop test that accepted the item. */
	onSuccessCallback: Handler | null = null;
	/** Called after a drop test that did not. */
	onFailCallback: Handler | null = null;

	onTouchStart(event: TouchLike): void {
		if (!this.isEnable || !this.take(event)) return;
		tellLevel(this.onTouchStartCallback, event);
		this.raise();
	}

	override onTouchMove(event: TouchLike): void {
		if (this.isEnable) super.onTouchMove(event);
	}

	onTouchEnd(event: TouchLike): void {
		if ((!this.isEnable && !this.isHeld) || !this.release(event)) return;
		// Switched off while it was held, it only goes back.
		if (
			this.isEnable &&
			mayMove(event) &&
			this.startPos &&
			distance(this.node.position, this.startPos) > MOVED
		) {
			tellLevel(this.onTouchEndCallback, event);
			const collision = this.node.get(Collision);
			if (collision) {
				collision.IsCollision(touchLocation(event));
				tellLevel(collision.isTriggerSuccess ? this.onSuccessCallback : this.onFailCallback, event);
			}
		}
		this.goBack();
	}
}
