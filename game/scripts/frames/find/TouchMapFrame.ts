import {
	holds,
	meets,
	type Node,
	type Point,
	type Rect,
	report,
	Skeleton,
	type TouchEvent,
} from "../../../../engine";
import { GameApp } from "../../app/GameApp";
import { DictionaryUtil } from "../../utils/DictionaryUtil";
import { PointConvert } from "../../utils/PointConvert";
import { Tools } from "../../utils/Tools";
import { idle } from "../shared/idle";
import { LevelBase } from "../shared/LevelBase";
import { showRing } from "../shared/ring";
import { everybodyCheers } from "./onlookers";

/** Where a movable thing belongs. */
export interface NodeOrigin {
	oriIndex: number;
	origPos: Point;
	oriParent: Node | null;
	/** The kind of a thing that can be dragged, where a level tells kinds apart. */
	type?: string;
}

/** A dragged thing lies above everything on the picture. */
const DRAGGED_Z = 99;

/**
 * The touch skeleton of levels that handle every touch on their own root: named nodes that can be taken, tapped,
 * dragged or swiped, on a picture that pans inside a viewport. A level says in `onTouchStart` what a press can
 * take and in `onTouchEnd` what a release does.
 */
export abstract class TouchMapFrame extends LevelBase {
	/** Every node of the scene by its name. */
	nodeDict = new DictionaryUtil<Node>();
	/** The places of the nodes that can move. */
	dataDict = new DictionaryUtil<NodeOrigin>();
	/** Names that every hit test refuses: found, used up or switched off. */
	blackDict = new DictionaryUtil<boolean>();
	private touchState = -1;
	/** Name of the node that the current press has taken. */
	targetName = "";
	/** That node. */
	touchIcon: Node | null = null;
	/** The taken node while it is dragged. */
	moveIcon: Node | null = null;
	/** The taken node is a hidden spot. */
	touchAnswer = false;
	/** Where the press began, and where it is now or has ended. */
	startTouchPos: Point | null = null;
	endTouchPos: Point = { x: 0, y: 0 };
	/** The picture may be panned: no node is held. */
	canMove = true;

	/** 0 ignores touches. A level that is decided, or lies beneath a popup, does so whatever is set. */
	get state(): number {
		return this.isOutOfPlay ? 0 : this.touchState;
	}
	set state(value: number) {
		this.touchState = value;
	}

	/** Says what a press can take, by `isTouch`; the last hit wins. */
	onTouchStart(_event: TouchEvent): void {}
	/** Called after a dragged node has followed the finger. */
	onTouchMove(_event: TouchEvent): void {}
	/** Says what a release does, by `isClick`, `isDrog` and `checkDir`. */
	onTouchEnd(_event: TouchEvent): void {}

	start(): void {
		this.node.on("touchstart", this.onTouchStartCallback, this);
		this.node.on("touchmove", this.onTouchMoveCallback, this);
		this.node.on("touchend", this.onTouchEndCallback, this);
		this.node.on("touchcancel", this.onTouchEndCallback, this);
		this.nodeDict.get("map")?.on("touchmove", this.onMaskTouchMoveCallback, this);
	}

	/** Lists the scene's nodes by name; figures idle, and their animation events sound. */
	registerEvent(): void {
		for (const node of this.node.descendants()) {
			// A bubble is called like its speaker.
			if (node.parent?.name === "duihua" || node.parent?.name === "talk") continue;
			this.nodeDict.set(node.name, node);
			const skeleton = node.get(Skeleton);
			if (!skeleton) continue;
			idle(skeleton);
			skeleton.onEvent = (event) => {
				if (event) GameApp.audioManager.playEffect(event);
			};
		}
	}

	/** Numbers the things on the picture and remembers where they belong. */
	protected rememberMap(): void {
		const map = this.nodeDict.get("map");
		for (const [i, child] of (map?.children ?? []).entries()) {
			child.zIndex = i;
			this.dataDict.set(child.name, { oriIndex: i, origPos: child.position, oriParent: map ?? null });
		}
	}

	onTouchStartCallback(event: TouchEvent): void {
		if (this.beginPress(event)) this.onTouchStart(event);
	}

	/** The part of a press that all levels share; true when it may take something. */
	protected beginPress(event: TouchEvent): boolean {
		GameApp.eventManager.emit("isStartEvent");
		GameApp.uiManager?.showTapSpine(this.node, event.location);
		if (this.state === 0 || this.targetName !== "") return false;
		this.touchIcon = null;
		this.startTouchPos = event.location;
		return true;
	}

	onTouchMoveCallback(event: TouchEvent): void {
		const icon = this.moveIcon;
		if (this.state === 0 || !this.startTouchPos || !icon?.parent) return;
		const place = PointConvert.worldConvertLocalPointAR(icon.parent, event.location);
		const rect = icon.child("rect");
		// Above the finger, which would hide it.
		const y = place.y + icon.height / 2 - (rect?.y ?? 0) * icon.scaleY;
		icon.setPosition(place.x - (rect?.x ?? 0) * icon.scaleX, y);
		this.onTouchMove(event);
	}

	onTouchEndCallback(event: TouchEvent): void {
		if (this.targetName === "" || !this.touchIcon) return;
		if (this.state !== 0) {
			this.endTouchPos = event.location;
			this.release(event);
		}
		// A level that has cleared the name leaves the node where it has put it.
		if (this.moveIcon && this.targetName) this.sendHome(this.moveIcon);
		this.touchIcon = null;
		this.moveIcon = null;
		this.touchAnswer = false;
		this.targetName = "";
		this.canMove = true;
	}

	/** What a release does before a dragged node goes home. */
	protected release(event: TouchEvent): void {
		this.onTouchEnd(event);
	}

	/** Takes hold of a node. */
	setTouch(node: Node, drag = false): void {
		this.targetName = node.name;
		this.touchIcon = node;
		if (drag) {
			if (!this.dataDict.has(node.name))
				this.dataDict.set(node.name, {
					oriIndex: node.zIndex,
					origPos: node.position,
					oriParent: node.parent,
				});
			if (this.moveIcon) this.sendHome(this.moveIcon);
			this.moveIcon = node;
			this.lift(node);
		} else {
			if (this.moveIcon) this.sendHome(this.moveIcon);
			this.moveIcon = null;
		}
		this.canMove = false;
	}

	/** Brings a dragged node to the front. */
	protected lift(node: Node): void {
		node.zIndex = DRAGGED_Z;
	}

	/** Puts a dragged node back where it belongs. */
	private sendHome(node: Node): void {
		const origin = this.dataDict.get(node.name);
		if (!origin) return;
		node.zIndex = origin.oriIndex;
		node.position = origin.origPos;
	}

	/** In `onTouchStart`: takes the named node when the press lies on it. */
	isTouch(name: string, drag = false): boolean {
		const node = this.nodeDict.get(name);
		if (!node || this.blackDict.get(name) || !this.checkTouch(node, this.startTouchPos)) return false;
		this.setTouch(node, drag);
		return true;
	}

	/** In `onTouchEnd`: the press took this node and the finger was lifted on it. */
	isClick(name: string): boolean {
		const node = this.nodeDict.get(name);
		return (
			!!node &&
			!this.blackDict.get(name) &&
			this.targetName === name &&
			this.checkTouch(node, this.endTouchPos)
		);
	}

	/** In `onTouchEnd`: the dragged node lies on the named one. */
	isDrog(name: string): boolean {
		const node = this.nodeDict.get(name);
		return (
			!!this.moveIcon && !!node && !this.blackDict.get(name) && this.checkIntersects(this.moveIcon, node)
		);
	}

	/** In `onTouchEnd`: the finger was swiped this way. */
	checkDir(direction: "left" | "right" | "up" | "down"): boolean {
		return !!this.startTouchPos && Tools.checkDir(this.startTouchPos, this.endTouchPos, direction);
	}

	/** Whether a node and all its ancestors up to the level are shown. */
	checkNodeTree(node: Node | null | undefined): boolean {
		if (!node?.active) return false;
		for (let up = node.parent; up && up.name !== this.node.name; up = up.parent) if (!up.active) return false;
		return true;
	}

	checkTouch(node: Node | null | undefined, point: Point | null): boolean {
		if (!node?.valid || !point || !this.checkNodeTree(node)) return false;
		return holds(this.boxOf(node), point);
	}

	checkIntersects(a: Node | null, b: Node | null): boolean {
		if (!a || !b) return false;
		const target = b.child("rect") ?? b;
		if (!this.checkNodeTree(a) || !this.checkNodeTree(target)) return false;
		return meets(this.boxOf(a), this.boxOf(target));
	}

	/** Where a node can be hit; its child "rect" stands in for it. */
	protected boxOf(node: Node): Rect {
		return Tools.getBoundingBoxToWorld(node.child("rect") ?? node);
	}

	/** The finger moves the picture. */
	onMaskTouchMoveCallback(event: TouchEvent): void {
		const map = this.nodeDict.get("map");
		const mask = this.nodeDict.get("mask");
		if (this.state === 0 || !this.canMove || !map || !mask) return;
		map.setPosition(
			map.width * map.scaleX < mask.width ? 0 : map.x + event.delta.x,
			map.height * map.scaleY < mask.height ? 0 : map.y + event.delta.y,
		);
		this.checkBorder();
	}

	/** Keeps the picture over the whole viewport where it is larger, and in the middle where it is not. */
	checkBorder(): void {
		const map = this.nodeDict.get("map");
		const mask = this.nodeDict.get("mask");
		if (this.state === 0 || !map || !mask) return;
		map.setPosition(
			within(map.x, map.width * map.scaleX - mask.width),
			within(map.y, map.height * map.scaleY - mask.height),
		);
	}

	/** Rings a node, once: red for a hint, green otherwise. */
	showQuan(node: Node | null | undefined, color = "red"): void {
		if (node && !node.child("circle")) showRing(node, color, (circle) => this.fitRing(circle, node));
	}

	/** How large a ring is on its node. */
	protected fitRing(_circle: Node, _node: Node): void {}

	/** Shows a node and plays an animation once, then loops another. False when there is no such node. */
	showAni(name: string, animation: string, thenLoop = "", done?: () => void): boolean {
		const node = this.named(name);
		if (!node) return false;
		node.active = true;
		const skeleton = node.get(Skeleton);
		if (!skeleton?.has(animation)) {
			report(`"${name}" of ${this.node.name} has no animation "${animation}"`);
			return false;
		}
		Tools.playAni(skeleton, animation, () => {
			if (thenLoop) skeleton.play(thenLoop, true);
			done?.();
		});
		return true;
	}

	/** Shows a node and sets its animation. */
	setAni(name: string, animation: string, loop = false): boolean {
		const node = this.named(name);
		if (!node) return false;
		node.active = true;
		const skeleton = node.get(Skeleton);
		if (skeleton) {
			skeleton.enabled = true;
			skeleton.play(animation, loop);
		}
		return true;
	}

	/** Shows a node and changes its skin. */
	setSkin(name: string, skin: string): boolean {
		const node = this.named(name);
		if (!node) return false;
		node.active = true;
		const skeleton = node.get(Skeleton);
		if (skeleton) skeleton.skin = skin;
		return true;
	}

	/** A node of the scene by its name; a missing one is reported. */
	protected named(name: string): Node | undefined {
		const node = this.nodeDict.get(name);
		if (!node) report(`${this.node.name} has no node "${name}"`);
		return node;
	}

	/** Shows a thing, or hides it, by its name. */
	show(name: string, shown = true): void {
		const node = this.named(name);
		if (node) node.active = shown;
	}

	/** Seconds from the last find to the result. */
	protected winDelay = 1.5;

	showWin(): void {
		everybodyCheers(this.node);
		this.endLevel(true, this.winDelay);
	}

	showFail(): void {
		this.endLevel(false, 1);
	}
}

/** A coordinate held so that a picture larger than its viewport by `spare` leaves no gap; under 3 it is centred. */
function within(value: number, spare: number): number {
	if (spare < 3) return 0;
	return Math.max(-spare / 2, Math.min(spare / 2, value));
}
