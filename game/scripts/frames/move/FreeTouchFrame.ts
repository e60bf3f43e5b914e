import { distance, type Node, type Point, Skeleton, type TouchEvent } from "../../../../engine";
import { GameApp } from "../../app/GameApp";
import { Panning } from "../../toolkit/Panning";
import { isBefore, liesAt, touch } from "../../toolkit/reach";
import { Triggers } from "../../toolkit/Triggers";
import { SLIP } from "../../toolkit/touchLike";
import { PointConvert } from "../../utils/PointConvert";
import { type Direction, Tools } from "../../utils/Tools";
import { TweenUtil } from "../../utils/TweenUtil";
import { type Cues, playCues } from "../shared/cues";
import { idle } from "../shared/idle";
import { type Refusals, refusalFor, refusersIn } from "../shared/refusals";
import { StoryFrame } from "../shared/StoryFrame";
import { type Hand, type Touchable, takeFirst } from "../shared/touchables";

/**
 * A scene whose root hears every touch: on things, and on hidden areas over them. A level says in `touchables` what a
 * press can take and what a release does.
 */
export abstract class FreeTouchFrame extends StoryFrame implements Hand {
	/** How a held thing follows the finger: it keeps its distance to it, or is carried above, where nothing hides it. */
	protected follows: "apart" | "above" = "apart";
	/** Who says what when a thing comes back from him unused. He takes what is held out to him, whatever is behind him. */
	protected refusals: Refusals = {};

	/** Input is open: from the end of the opening on, except while a scene plays. */
	canTouch = false;
	startTouchPos: Point | null = null;
	endTouchPos: Point = { x: 0, y: 0 };
	private touched: Touchable | null = null;
	/** The places in the drawing order of what was raised with it. */
	private raised: readonly (readonly [node: Node, place: number])[] = [];

	/** What a press can take, in the order of the tests: the first that it lies on is taken. */
	protected abstract touchables(): readonly Touchable[];

	showUI(): void {
		this.registerEvent();
		super.showUI();
	}

	protected opening(): void {
		if (!this.introWaits) this.initTouchEvent();
		playCues(this.intro, this.untilNextMove(), () => {
			if (this.introWaits) this.initTouchEvent();
		});
	}

	/** Lists the scene's nodes, places and figures by name, and lets the figures idle. */
	registerEvent(): void {
		for (const node of this.node.descendants()) {
			// A bubble is called like its speaker.
			if (node.parent === this.duihua) continue;
			this.kidList.set(node.name, node);
			this.posMap.set(node.name, node.position);
			const skeleton = node.get(Skeleton);
			if (!skeleton) continue;
			this.spineList.set(node.name, skeleton);
			idle(skeleton);
		}
	}

	/** From here on touches count. */
	initTouchEvent(): void {
		this.node.on("touchstart", this.onTouchStartCallback, this);
		this.node.on("touchmove", this.onTouchMoveCallback, this);
		this.node.on("touchend", this.onTouchEndCallback, this);
		this.node.on("touchcancel", this.onTouchEndCallback, this);
		this.canTouch = true;
	}

	get isInputOpen(): boolean {
		return this.canTouch && !this.isDecided;
	}

	/** Whether a touch counts now. */
	protected get isOpen(): boolean {
		return this.canTouch && !this.isOutOfPlay;
	}

	onTouchStartCallback(event: TouchEvent): void {
		if (!this.isOpen) return;
		GameApp.audioManager.playEffect("click");
		GameApp.uiManager?.showTapSpine(this.node, event.location);
		GameApp.eventManager.emit("isStartEvent");
		this.startTouchPos = event.location;
		this.endTouchPos = event.location;
		this.letGo();
		this.touched = takeFirst(this.touchables(), this);
		if (!this.touched) return;
		this.map?.stop();
		if (this.moveItem && this.map?.hold(this.moveItem) === false) {
			this.lower();
			this.letGo();
			return;
		}
		this.touched.taken?.();
	}

	/** The map, if it is larger than the screen. */
	private get map(): Panning | null {
		return this.mapNode.get(Panning);
	}

	private hold(item: Node): void {
		this.moveItem = item;
		const lifted: Node[] = [];
		for (let up: Node | null = item; up && up !== this.mapNode && up !== this.node; up = up.parent)
			lifted.push(up);
		this.raised = lifted.map((node) => [node, node.siblingIndex]);
		for (const node of lifted) this.toFront(node);
	}

	/** What was raised lies where it lay again. */
	private lower(): void {
		for (const [node, place] of this.raised) node.siblingIndex = place;
		this.raised = [];
	}

	/** Draws a thing above its equals. */
	protected toFront(node: Node): void {
		node.siblingIndex = Number.POSITIVE_INFINITY;
	}

	onTouchMoveCallback(event: TouchEvent): void {
		const item = this.moveItem;
		if (!item?.parent || !this.isOpen) return;
		if (this.follows === "apart") {
			const { x, y } = item.toWorld();
			item.position = item.parent.toLocal({ x: x + event.delta.x, y: y + event.delta.y });
			return;
		}
		const { x, y } = PointConvert.worldConvertLocalPointAR(item.parent, event.location);
		const grip = item.child("rect");
		item.setPosition(x - (grip?.x ?? 0) * item.scaleX, y - (grip?.y ?? 0) * item.scaleY + item.height / 2);
	}

	onTouchEndCallback(event: TouchEvent): void {
		const { touched, moveItem, isOpen } = this;
		if (!touched) return;
		this.endTouchPos = event.location;
		this.lower();
		// A release that comes while input is closed puts the thing back.
		const ending = isOpen ? touched.endings.find((one) => one.fits(this)) : undefined;
		if (ending) {
			if (moveItem) moveItem.active = false;
			ending.act(event);
		} else {
			if (moveItem) this.putBack(moveItem.name);
			touched.missed?.(this);
			const meant = moveItem && isOpen && this.hasMoved ? this.meant(moveItem) : null;
			if (meant) this.refuse("", meant);
		}
		this.letGo();
	}

	/** Shows a thing in the place where the scene has put it. */
	protected putBack(name: string): void {
		const item = this.thing(name);
		if (!item) return;
		item.position = this.posMap.get(name) ?? item.position;
		item.active = true;
	}

	private letGo(): void {
		this.touched = null;
		this.moveItem = null;
		this.touchNodeName = "";
	}

	// ---- what the finger does

	/** Takes a thing when the point lies on it, that of the press unless told otherwise. */
	isTouch(target: string | Node, drag = false, point = this.startTouchPos): boolean {
		const node = typeof target === "string" ? this.thing(target) : target;
		if (!node || !point || !liesAt(node, point)) return false;
		if (drag) this.hold(node);
		else this.moveItem = null;
		this.touchNodeName = typeof target === "string" ? target : node.name;
		return true;
	}

	get hasMoved(): boolean {
		return !!this.startTouchPos && distance(this.startTouchPos, this.endTouchPos) >= SLIP;
	}

	isClick(name: string): boolean {
		return this.touchNodeName === name && (!this.hasMoved || this.isUnderFinger(name));
	}

	isUnderFinger(name: string): boolean {
		const node = this.thing(name);
		return !!node && liesAt(node, this.endTouchPos);
	}

	isDrog(name: string): boolean {
		const { moveItem } = this;
		const target = this.thing(name);
		if (!moveItem || !target || target === moveItem || !this.hasMoved) return false;
		return this.catiatinsLogic(moveItem, target) && !this.isMeantForAnother(target);
	}

	/** Whether two things touch each other, as they are seen. */
	catiatinsLogic(a: Node, b: Node): boolean {
		return touch(a, b);
	}

	protected refuse(_key: string, target: Node | null): void {
		const { moveItem, refusals } = this;
		const lines = refusalFor(refusals, moveItem?.name ?? "", target?.name ?? "");
		this.refuser.refuse(target, "wrong", lines, moveItem);
	}

	/** Who is held out a thing that he has no use for. */
	private meant(given: Node): Node | undefined {
		const isMeant = (node: Node) => node !== given && node.get(Triggers) && liesAt(node, this.endTouchPos);
		return this.speaking ?? this.mapNode.descendants().findLast(isMeant);
	}

	/** The same if the level has a line for it. */
	private get speaking(): Node | null {
		const { moveItem } = this;
		const isOffered = (name: string) => name !== moveItem?.name && this.isUnderFinger(name);
		const name = refusersIn(this.refusals).find(isOffered);
		return name ? this.thing(name) : null;
	}

	/** The finger is over somebody who stands before the target. */
	private isMeantForAnother(target: Node): boolean {
		const { speaking } = this;
		return !!speaking && speaking !== target && !speaking.holdsNode(target) && isBefore(speaking, target);
	}

	checkDir(direction: Direction): boolean {
		return !!this.startTouchPos && Tools.checkDir(this.startTouchPos, this.endTouchPos, direction);
	}

	// ---- the scene

	/** A node of the scene, by its name or path. */
	protected thing(path: string): Node | null {
		return this.kidList.get(path) ?? super.thing(path);
	}

	protected figure(name: string): Skeleton | null {
		return this.thing(name)?.get(Skeleton) ?? null;
	}

	isShown(name: string): boolean {
		return this.thing(name)?.active ?? false;
	}

	/** Shows a figure and plays an animation; `done` comes at its first end, unless another one takes its place. */
	playSpineAnim(name: string, animation: string, done?: () => void, loop = false): void {
		const node = this.thing(name);
		if (!node) return;
		node.active = true;
		this.playSpine(this.spineList.get(name), animation, loop, done);
	}

	setAni(name: string, animation: string, loop = false): void {
		this.playSpineAnim(name, animation, undefined, loop);
	}

	getSpineAnim(name: string): string {
		return this.figure(name)?.animation ?? "";
	}

	nudge(name: string, way?: Direction): void {
		TweenUtil.nudge(this.thing(name), way);
	}

	/** Changes a figure's clothes. */
	setSkin(name: string, skin: string): void {
		const skeleton = this.figure(name);
		if (skeleton) skeleton.skin = skin;
	}

	// ---- the end

	loseCall(cues: Cues = [], given = this.moveItem): void {
		super.loseCall(cues, given);
	}

	/** What has lost lies where it was taken from. */
	protected takeBack(): void {
		if (this._otherNode) this.putBack(this._otherNode.name);
		super.takeBack();
	}
}
