import { Component, distance, type Node, type Point, type TouchEvent, topmost } from "../../../engine";
import { MaskUtils } from "../utils/MaskUtils";
import { answerTouch } from "./answerTouch";
import { shakeHead } from "./gestures";
import type { LevelAnswers } from "./LevelAnswers";
import { Panning } from "./Panning";
import { stirAt } from "./stir";
import { seenOf } from "./Triggers";

/** A scene that a finger has moved so little hasn't been moved on. */
const STILL = 12;

/** For a level that says nothing: a refusing target shakes its head. */
const SILENT: LevelAnswers = {
	outcomeOf: () => "unknown",
	heldOver: () => {},
	heldSafely: () => {},
	dropped: ({ refuser }) => shakeHead(refuser && seenOf(refuser)),
	refuse: (_key, target) => shakeHead(seenOf(target)),
	pressedInVain: () => {},
	pressedLoose: () => {},
};

/** On the root of a level: knows the level's nodes for the drop test, and answers every touch of the level. */
export class TriggerManager extends Component {
	/** The one of the level that is open, or none. */
	static Instance: TriggerManager | null = null;

	/** Every node beneath the root, each followed by its own, as the tree stood when the level opened. */
	descendants: Node[] = [];
	/** The level, as far as it has something to say. */
	level: LevelAnswers = SILENT;
	/** Touches are seen, and start the clock, while input is closed, too; none of them is heard. */
	noticesEarly = false;
	private pressed: { readonly there: Node; readonly scene: Node; readonly from: Point } | null = null;

	/** What holds the scene, below the panels. */
	get map(): Node | null {
		return this.node.find("mask/map");
	}

	override onEnable(): void {
		this.descendants = this.node.descendants();
		TriggerManager.Instance = this;
		this.node.on("touchstart", this.onTouchStartCallback, this);
		this.node.on("touchend", this.onTouchEnd, this);
		MaskUtils.getInstance().CreateMask(this.node).on("touchstart", this.early, this);
	}

	override onDisable(): void {
		this.descendants = [];
		if (TriggerManager.Instance === this) TriggerManager.Instance = null;
		this.node.off("touchstart", undefined, this);
		this.node.off("touchend", undefined, this);
	}

	/** Sounds the click, shows the tap and lets the panel start its clock. What waits for no touch stirs. */
	onTouchStartCallback(event: TouchEvent): void {
		// The sheet leaves the panel's buttons free, and with them the foot of the scene.
		if (MaskUtils.getInstance().isShown) {
			this.early(event);
			return;
		}
		const scene = this.map;
		const there = scene && stirAt(this.node, scene, event.location);
		const touched = topmost(this.node, event.location);
		const isInVain = !touched || !scene || touched === scene || touched.holdsNode(scene);
		const isSign = (scene?.get(Panning)?.signAt(event.location) ?? -1) >= 0;
		this.pressed = there && isInVain && !isSign ? { there, scene, from: { x: scene.x, y: scene.y } } : null;
		answerTouch(this.node, event.location, !this.noticesEarly);
	}

	private early({ location }: TouchEvent): void {
		if (this.noticesEarly) answerTouch(this.node, location, false);
	}

	private onTouchEnd(): void {
		const { pressed } = this;
		this.pressed = null;
		if (pressed && distance(pressed.from, pressed.scene) < STILL) this.level.pressedInVain(pressed.there);
	}
}
