import { type Node, type Point, report, Skeleton, type TouchEvent } from "../../../../engine";
import { answerTouch } from "../../toolkit/answerTouch";
import { stirAt } from "../../toolkit/stir";
import { DictionaryUtil } from "../../utils/DictionaryUtil";
import { Tools } from "../../utils/Tools";
import { Finger } from "../shared/Finger";
import { LevelBase } from "../shared/LevelBase";
import { named } from "../shared/named";
import type { Touchable } from "../shared/touchables";
import { everybodyCheers } from "./onlookers";

/**
 * A picture that is searched. Its root hears every touch: what a press can take stands in `touchables`, and a finger that holds
 * nothing moves the picture inside its viewport.
 */
export abstract class TouchMapFrame extends LevelBase {
	/** Every node of the scene by its name. */
	nodeDict = new DictionaryUtil<Node>();
	/** The names of what takes no touch any more: found, used up or switched off. */
	blackDict = new DictionaryUtil<boolean>();
	protected finger!: Finger;
	private touchState = -1;

	/** 0 ignores touches. A level that is decided, or lies beneath a popup, does so whatever is set. */
	get state(): number {
		return this.isOutOfPlay ? 0 : this.touchState;
	}
	set state(value: number) {
		this.touchState = value;
	}

	/** The picture, in its viewport "mask": things in it may have the same names. */
	protected get map(): Node | null {
		return this.node.find("mask/map");
	}

	/** What a press can take there, in the order of the tests: the first that it lies on is taken. */
	protected touchables(_at: Point): readonly Touchable[] {
		return [];
	}

	override start(): void {
		this.node.on("touchstart", this.onTouchStartCallback, this);
		this.node.on("touchmove", this.onTouchMoveCallback, this);
		this.node.on("touchend", this.onTouchEndCallback, this);
		this.node.on("touchcancel", this.onTouchEndCallback, this);
		this.map?.on("touchmove", this.onMaskTouchMoveCallback, this);
	}

	/** Lists the scene's nodes by name; its figures idle. */
	registerEvent(): void {
		this.nodeDict = named(this.node);
		this.finger = new Finger({
			map: this.map ?? this.node,
			grip: "above",
			vainMoves: this.vainMoves,
			dropped: (drop) => this.dropped(drop),
			thing: (name) => (this.blackDict.get(name) ? null : (this.nodeDict.get(name) ?? null)),
		});
	}

	onTouchStartCallback(event: TouchEvent): void {
		answerTouch(this.node, event.location, false);
		if (this.state === 0) return;
		const things = this.touchables(event.location);
		this.finger.press(event, things);
		const { map } = this;
		if (!map || this.finger.isBusy) return;
		stirAt(this.node, map, event.location);
		if (!this.vainMoves.isStuck) return;
		// Who wants something looks at it.
		for (const { name, endings } of things) {
			const who = endings.find(({ to }) => to && this.finger.isOver(to))?.to;
			if (who && !this.blackDict.get(name)) for (const one of [who, name]) this.finger.showLoose(one);
		}
	}

	onTouchMoveCallback(event: TouchEvent): void {
		if (this.state !== 0) this.finger.move(event);
	}

	onTouchEndCallback(event: TouchEvent): void {
		this.finger.lift(event, this.state !== 0);
	}

	/** The finger moves the picture. */
	onMaskTouchMoveCallback(event: TouchEvent): void {
		const { map } = this;
		const mask = map?.parent;
		if (this.state === 0 || this.finger.isBusy || !map || !mask) return;
		map.setPosition(
			map.width * map.scaleX < mask.width ? 0 : map.x + event.delta.x,
			map.height * map.scaleY < mask.height ? 0 : map.y + event.delta.y,
		);
		this.checkBorder();
	}

	/** Keeps the picture over the whole viewport where it is larger, and in the middle where it is not. */
	checkBorder(): void {
		const { map } = this;
		const mask = map?.parent;
		if (this.state === 0 || !map || !mask) return;
		map.setPosition(
			within(map.x, map.width * map.scaleX - mask.width),
			within(map.y, map.height * map.scaleY - mask.height),
		);
	}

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

	/** All has been found, and everybody in the picture is glad. */
	showWin(): void {
		everybodyCheers(this.node);
		this.endLevel(true, this.winDelay);
	}

	/** The level is lost. */
	showFail(): void {
		this.endLevel(false, 1);
	}
}

/** A coordinate held so that a picture larger than its viewport by `spare` leaves no gap; under 3 it is centred. */
function within(value: number, spare: number): number {
	if (spare < 3) return 0;
	return Math.max(-spare / 2, Math.min(spare / 2, value));
}
