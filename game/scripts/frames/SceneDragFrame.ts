import { holds, meets, type Node, type Point, report, Skeleton, type TouchEvent } from "../../../engine";
import { GameApp } from "../app/GameApp";
import { PointConvert } from "../utils/PointConvert";
import { type Direction, Tools } from "../utils/Tools";
import { TweenUtil } from "../utils/TweenUtil";
import { type Cue, type Cues, hide, once, run, say, show } from "./cues";
import { idle } from "./idle";
import { type StageForms, StageFrame } from "./StageFrame";
import { type Hand, type Refusals, refusalOf, type Touchable, takeFirst } from "./touchables";

/**
 * A scene whose root hears every touch: on things, and on hidden areas over them. A level says in `touchables` what a
 * press can take and what a release does: as a rule an act with its scene, `right` or `act`. It is won when all rows of
 * its hint list are found.
 */
export abstract class SceneDragFrame extends StageFrame implements Hand {
	/** How the level begins; from then on touches count. */
	protected intro: Cues = [say(1)];
	/** What is shown when every row has been found. */
	protected closing: Cues = [];
	/** Seconds from then to the result. */
	protected winDelay = 0.8;
	/**
	 * How a held thing follows the finger: it keeps its distance to it, hangs at it by its grip (its child "rect", or its
	 * middle), or is carried half its height above, where the finger doesn't hide it.
	 */
	protected follows: "apart" | "grip" | "above" = "apart";

	/** Who says what when a thing comes back from him unused. */
	protected refusals: Refusals = {};

	/** Input stays open while the scene of an act is played. */
	protected staysOpen = false;
	/** Acts whose scenes are not over. */
	private acts = 0;

	/** Input is open: from the end of the opening lines, except while a scene plays. */
	canTouch = false;
	startTouchPos: Point | null = null;
	endTouchPos: Point = { x: 0, y: 0 };
	private touched: Touchable | null = null;
	/** The place of the held thing in the drawing order, and whether it was shown before it was taken. */
	private heldZ = 0;
	private wasShown = true;

	/** What a press can take, in the order of the tests: the first that it lies on is taken. */
	protected abstract touchables(): readonly Touchable[];

	protected get usual(): Partial<StageForms> {
		// The win test comes after a line here, not with the report.
		return { winOnReport: false };
	}

	showUI(): void {
		this.registerEvent();
		super.showUI();
	}

	protected opening(): void {
		this.perform(this.intro, () => this.initTouchEvent());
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

	// ---- touches

	onTouchStartCallback(event: TouchEvent): void {
		if (!this.canTouch || this.isDecided) return;
		GameApp.audioManager.playEffect("click");
		GameApp.uiManager?.showTapSpine(this.node, event.location);
		GameApp.eventManager.emit("isStartEvent");
		this.startTouchPos = event.location;
		this.letGo();
		this.touched = takeFirst(this.touchables(), this);
		if (!this.touched) return;
		const { held, name } = this.touched;
		if (held && held !== name) this.takeOut(held, event.location);
		this.touched.taken?.(this);
	}

	private takeOut(name: string, finger: Point): void {
		const item = this.thing(name);
		if (!item?.parent) return;
		this.hold(item);
		item.active = true;
		item.position = PointConvert.worldConvertLocalPointAR(item.parent, finger);
	}

	private hold(item: Node): void {
		this.moveItem = item;
		this.heldZ = item.zIndex;
		this.wasShown = item.active;
		this.toFront(item);
	}

	onTouchMoveCallback(event: TouchEvent): void {
		const item = this.moveItem;
		if (!item?.parent || !this.canTouch || this.isDecided) return;
		if (this.follows === "apart") {
			item.setPosition(item.x + event.delta.x, item.y + event.delta.y);
			return;
		}
		const { x, y } = PointConvert.worldConvertLocalPointAR(item.parent, event.location);
		const grip = item.child(this.touchNodeName) ?? item.child("rect");
		const above = this.follows === "above" ? item.height / 2 : 0;
		item.setPosition(x - (grip?.x ?? 0), y - (grip?.y ?? 0) + above);
	}

	onTouchEndCallback(event: TouchEvent): void {
		const { touched, moveItem } = this;
		if (!touched) return;
		this.endTouchPos = event.location;
		// A release that comes while input is closed puts the thing back.
		const isOpen = this.canTouch && !this.isDecided;
		const ending = isOpen ? touched.endings.find((one) => one.fits(this)) : undefined;
		if (!ending) {
			this.sendBack(touched);
			const line = moveItem && isOpen ? refusalOf(this.refusals, moveItem.name, this) : 0;
			if (line) this.say(line);
		} else {
			if (moveItem && !ending.stays) moveItem.active = false;
			ending.act(event);
		}
		touched.letGo?.();
		this.letGo();
	}

	private sendBack(touched: Touchable): void {
		const item = this.moveItem;
		if (item) {
			this.putBack(item.name);
			item.zIndex = this.heldZ;
			item.active = this.wasShown;
		}
		touched.missed?.(this);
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

	/** Takes a thing when the point lies on it, that of the press unless told otherwise. */
	isTouch(target: string | Node, drag = false, point = this.startTouchPos): boolean {
		const node = typeof target === "string" ? this.kidList.get(target) : target;
		if (!node || !isAt(node, point)) return false;
		if (drag) this.hold(node);
		else this.moveItem = null;
		this.touchNodeName = typeof target === "string" ? target : node.name;
		return true;
	}

	isClick(name: string): boolean {
		return this.touchNodeName === name && this.isUnderFinger(name);
	}

	isUnderFinger(name: string): boolean {
		const node = this.kidList.get(name);
		return !!node && isAt(node, this.endTouchPos);
	}

	/** The held thing lies on the named one; a hidden one takes nothing. */
	isDrog(name: string): boolean {
		const target = this.kidList.get(name);
		return !!this.moveItem && !!target?.active && this.catiatinsLogic(this.moveItem, target);
	}

	checkDir(direction: Direction): boolean {
		return !!this.startTouchPos && Tools.checkDir(this.startTouchPos, this.endTouchPos, direction);
	}

	/** Whether two things meet, by their own sizes round their anchors. */
	catiatinsLogic(a: Node, b: Node): boolean {
		return meets(Tools.getBoundingBoxToWorld(a), Tools.getBoundingBoxToWorld(b));
	}

	/** Draws a thing above all that have been raised before it. */
	protected toFront(node: Node): void {
		this.zIndex++;
		node.zIndex = this.zIndex;
	}

	// ---- the scene

	/** A node of the scene, by its name. */
	protected thing(name: string): Node | null {
		const node = this.kidList.get(name);
		if (!node) report(`${this.node.name} has no node "${name}"`);
		return node ?? null;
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

	/** Shows a figure and lets it do something, again and again if told so. */
	setAni(name: string, animation: string, loop = false): void {
		this.playSpineAnim(name, animation, undefined, loop);
	}

	/** The animation that a figure has begun last: what it shows. */
	getSpineAnim(name: string): string {
		return this.spineList.get(name)?.animation ?? "";
	}

	nudge(name: string): void {
		TweenUtil.nudge(this.thing(name));
	}

	/** Changes a figure's clothes. */
	setSkin(name: string, skin: string): void {
		const skeleton = this.spineList.get(name);
		if (skeleton) skeleton.skin = skin;
	}

	// ---- acts

	/** Ticks a row and plays the scene of a right act. */
	protected right(row: number, ...scene: readonly Cue[]): void {
		this.updateTipsArray(row);
		this.act(...scene);
	}

	/** Plays the scene of an act. When no other one is played any more, input is open again, or the level is won. */
	protected act(...scene: readonly Cue[]): void {
		this.acts++;
		this.canTouch = this.staysOpen;
		this.perform(scene, () => {
			this.acts--;
			if (this.acts > 0) return;
			this.canTouch = true;
			this.checkWin();
		});
	}

	/** A tool does its work: a figure shows it in the place of a thing. Then the tool lies where it lay, for the next use. */
	protected atWork(tool: string, figure: string, animation: string, place: string): Cues {
		const begin = () => {
			const [work, at] = [this.thing(figure), this.thing(place)];
			if (!work || !at) return;
			this.toFront(work);
			work.position = at.position;
		};
		return [run(begin), show(figure), once(figure, animation), hide(figure), run(() => this.putBack(tool))];
	}

	// ---- the end

	/** Wins the level when every row has been found. */
	checkWin(): void {
		if (this.allRight() && this.decide())
			this.perform(this.closing, () => this.showResult(true, this.winDelay));
	}
}

function isAt(node: Node, point: Point | null): boolean {
	return !!point && !!node.parent && node.active && holds(node.worldBox(), point);
}
