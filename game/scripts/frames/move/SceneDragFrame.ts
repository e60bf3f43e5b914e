import { distance, type Node, type Point, Skeleton, type TouchEvent } from "../../../../engine";
import { answerTouch } from "../../toolkit/answerTouch";
import { isBefore, liesAt } from "../../toolkit/reach";
import { stirAt } from "../../toolkit/stir";
import { Triggers } from "../../toolkit/Triggers";
import { SLIP } from "../../toolkit/touchLike";
import { DictionaryUtil } from "../../utils/DictionaryUtil";
import { type Cues, hide, once, playCues, run, show } from "../shared/cues";
import { Finger, type Grip } from "../shared/Finger";
import { named } from "../shared/named";
import type { Refusal } from "../shared/Refuser";
import { type Refusals, refusalFor, refusersIn } from "../shared/refusals";
import { ToolkitFrame } from "../shared/ToolkitFrame";
import type { Touchable } from "../shared/touchables";

/**
 * A scene in which things are taken, moved, tapped and swiped, each in its own way: its root hears every touch, on things and
 * on hidden areas over them. What `touchables` do is as a rule a `rightAct` with its scene. It is won when all rows of its hint
 * list are found.
 */
export abstract class SceneDragFrame extends ToolkitFrame {
	protected override closing: Cues = [];
	/** How a held thing follows the finger. */
	protected readonly grip: Grip = "apart";
	/** The lines for refused items. A target with a line refuses an item before any target behind it takes that. */
	protected refusals: Refusals = {};

	/** Input is open: from the end of the opening on, except while a scene plays. */
	canTouch = false;
	private finger!: Finger;
	/** What the finger has come down on, if that can't be touched. */
	private pressed: Node | null = null;
	/** The scene by the names of its nodes. */
	protected nodes = new DictionaryUtil<Node>();

	/** What a press can take there, in the order of the tests: the first that it lies on is taken. */
	protected abstract touchables(at: Point): readonly Touchable[];

	override showUI(): void {
		this.registerEvent();
		super.showUI();
	}

	/** Lists the scene's nodes by name, and lets its figures idle. */
	registerEvent(): void {
		this.nodes = named(this.node);
	}

	protected override opening(): void {
		if (!this.introWaits) this.initTouchEvent();
		else if (this.noticesEarly) this.node.on("touchstart", this.notice, this);
		playCues(this.intro, this.untilNextMove(), () => {
			if (this.introWaits) this.initTouchEvent();
		});
	}

	/** A touch during the opening is seen, though it does nothing. */
	private notice({ location }: TouchEvent): void {
		answerTouch(this.node, location, false);
	}

	/** From here on touches count: those of the whole level, or of a part of it. */
	initTouchEvent(part = this.node): void {
		this.finger = new Finger({
			map: this.mapNode,
			grip: this.grip,
			vainMoves: this.vainMoves,
			thing: (name) => this.thing(name),
			isMeantForAnother: (target) => this.isMeantForAnother(target),
			warns: (target, line) => this.warnOf(target, line),
			heldSafely: () => this.heldSafely(),
			refuserOf: (item) => this.refuserOf(item),
			dropped: (drop) => this.dropped(drop),
		});
		this.node.off("touchstart", this.notice, this);
		part.on("touchstart", this.onTouchStartCallback, this);
		part.on("touchmove", this.onTouchMoveCallback, this);
		part.on("touchend", this.onTouchEndCallback, this);
		part.on("touchcancel", this.onTouchEndCallback, this);
		this.canTouch = true;
	}

	override get isInputOpen(): boolean {
		return this.canTouch && !this.isDecided;
	}

	/** Whether a touch counts now. */
	private get isOpen(): boolean {
		return this.canTouch && !this.isOutOfPlay;
	}

	onTouchStartCallback(event: TouchEvent): void {
		this.pressed = null;
		if (!this.isOutOfPlay && (this.canTouch || this.noticesEarly))
			answerTouch(this.node, event.location, !this.noticesEarly);
		if (!this.isOpen) return;
		this.finger.press(event, this.touchables(event.location));
		if (this.finger.isBusy) return;
		this.pressed = stirAt(this.node, this.mapNode, event.location);
	}

	onTouchMoveCallback(event: TouchEvent): void {
		if (this.isOpen) this.finger.move(event);
	}

	onTouchEndCallback(event: TouchEvent): void {
		const { pressed, finger } = this;
		this.pressed = null;
		finger.lift(event, this.isOpen);
		if (pressed && finger.start && distance(finger.start, event.location) < SLIP) this.pressedInVain(pressed);
	}

	// ---- acts

	/** Ticks a row and plays the scene of a right act, for which the player waits. Then input is open again, or the level won. */
	protected rightAct(row: number, ...scene: Cues): void {
		this.updateTipsArray(row);
		this.canTouch = false;
		this.performMove(scene, () => {
			if (!this.playing) this.canTouch = true;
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
		const end = () => {
			const item = this.thing(tool);
			if (item) this.finger.putBack(item);
		};
		return [run(begin), show(figure), once(figure, animation), hide(figure), run(end)];
	}

	override loseCall(cues: Cues = [], item = this.finger.item): void {
		super.loseCall(cues, item);
	}

	/** What has lost lies where it was taken from. */
	protected override takeBack(): void {
		if (this._otherNode) this.finger.putBack(this._otherNode);
		super.takeBack();
	}

	// ---- who is meant

	protected override whyNot(key: string, target: Node | null): Refusal {
		return {
			reason: "wrong",
			lines: refusalFor(this.refusals, key, target?.name ?? ""),
			item: this.finger.item,
		};
	}

	/** The target under the finger refuses the item. */
	private refuserOf(item: Node): Node | undefined {
		const isMeant = (node: Node) => node !== item && node.get(Triggers) && liesAt(node, this.finger.at);
		return this.speaking ?? this.mapNode.descendants().findLast(isMeant);
	}

	/** The same if the level has a line for it. */
	private get speaking(): Node | null {
		const { finger } = this;
		const isOffered = (name: string) => name !== finger.item?.name && finger.isOver(name);
		const name = refusersIn(this.refusals).find(isOffered);
		return name ? this.thing(name) : null;
	}

	/** Whether the finger is over a refusing target that stands before this one. */
	private isMeantForAnother(target: Node): boolean {
		const { speaking } = this;
		return !!speaking && speaking !== target && !speaking.holdsNode(target) && isBefore(speaking, target);
	}

	// ---- the scene

	/** A node of the scene, by its name or path. */
	protected override thing(path: string): Node | null {
		return this.nodes.get(path) ?? super.thing(path);
	}

	protected override figure(name: string): Skeleton | null {
		return this.thing(name)?.get(Skeleton) ?? null;
	}

	/** Draws a thing above its equals. */
	protected toFront(node: Node): void {
		node.siblingIndex = Number.POSITIVE_INFINITY;
	}

	/** Shows a figure and plays an animation; `done` comes at its first end, unless another one takes its place. */
	playSpineAnim(name: string, animation: string, done?: () => void, loop = false): void {
		const node = this.thing(name);
		if (!node) return;
		node.active = true;
		this.playSpine(node.get(Skeleton), animation, loop, done);
	}

	/** Lets a figure play an animation, once as a rule. */
	setAni(name: string, animation: string, loop = false): void {
		this.playSpineAnim(name, animation, undefined, loop);
	}
}
