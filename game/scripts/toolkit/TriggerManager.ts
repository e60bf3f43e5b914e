import { Component, distance, type Node, type Point, type TouchEvent, topmost } from "../../../engine";
import { GameApp } from "../app/GameApp";
import { MaskUtils } from "../utils/MaskUtils";
import { TweenUtil } from "../utils/TweenUtil";
import { Panning } from "./Panning";
import { stirAt, stirBeneath } from "./stir";
import { seenOf } from "./Triggers";

/** A scene that a finger has moved so little hasn't been moved on. */
const STILL = 12;

/** On the root of a level: knows the level's nodes for the drop test, and answers every touch of the level. */
export class TriggerManager extends Component {
	/** The one of the level that is open, or none. */
	static Instance: TriggerManager | null = null;

	/** Every node beneath the root, each followed by its own, as the tree stood when the level opened. */
	descendants: Node[] = [];
	/**
	 * Answers an item that its target doesn't want: the target shakes, unless the level knows better. `beneath` are all targets
	 * that lie under the item, the nearest first.
	 */
	refuse = (_key: string, target: Node, _beneath: readonly Node[] = []): void =>
		TweenUtil.nudge(seenOf(target));
	/** What comes of it if a target gets an item now, as far as that is known. */
	outcomeOf = (_key: string, _target: Node): "safe" | "lost" | "unknown" => "unknown";
	/** An item is held out to whoever would take it. */
	heldOut = (_key: string, _target: Node): void => {};
	/** What is said of an item that was dropped on something that only shows the scene. */
	inVain = (_item: Node, _there: Node): void => {};
	/** What is said of something that only shows the scene, and was touched. */
	touchedInVain = (_there: Node): void => {};
	/** What is said when a finger has pressed or pulled at it, and hasn't only moved the scene. */
	pressedInVain = (_there: Node): void => {};
	/** What is said when a thing that can be carried was only pressed. */
	pressedLoose = (_thing: Node): void => {};
	/** Touches are noticed while input is closed: the clock starts, and nothing else happens. */
	noticesEarly = false;
	private pressed: { readonly there: Node; readonly scene: Node; readonly from: Point } | null = null;

	onEnable(): void {
		this.descendants = this.node.descendants();
		TriggerManager.Instance = this;
		this.node.on("touchstart", this.onTouchStartCallback, this);
		this.node.on("touchend", this.onTouchEnd, this);
		MaskUtils.getInstance().CreateMask(this.node).on("touchstart", this.early, this);
	}

	onDisable(): void {
		this.descendants = [];
		if (TriggerManager.Instance === this) TriggerManager.Instance = null;
		this.node.off("touchstart", undefined, this);
		this.node.off("touchend", undefined, this);
	}

	/** An item was dropped where nobody takes or refuses anything: what lies there stirs. */
	dropped(item: Node, at: Point): void {
		const scene = this.node.find("mask/map");
		const there = scene && stirBeneath(scene, at, item);
		if (there) this.inVain(item, there);
	}

	/** Sounds the click, shows the tap and lets the panel start its clock. What waits for no touch stirs. */
	onTouchStartCallback(event: TouchEvent): void {
		// The sheet leaves the panel's buttons free, and with them the foot of the scene.
		if (MaskUtils.getInstance().isShown) {
			this.early(event);
			return;
		}
		const scene = this.node.find("mask/map");
		const there = scene && stirAt(this.node, scene, event.location);
		const touched = topmost(this.node, event.location);
		const isInVain = !touched || !scene || touched === scene || touched.holdsNode(scene);
		const isSign = (scene?.get(Panning)?.signAt(event.location) ?? -1) >= 0;
		this.pressed = there && isInVain && !isSign ? { there, scene, from: { x: scene.x, y: scene.y } } : null;
		if (there) this.touchedInVain(there);
		GameApp.audioManager.playEffect("click");
		this.notice(event);
	}

	private early(event: TouchEvent): void {
		if (this.noticesEarly) this.notice(event);
	}

	private notice({ location }: TouchEvent): void {
		GameApp.uiManager?.showTapSpine(this.node, location);
		GameApp.eventManager.emit("isStartEvent");
	}

	private onTouchEnd(): void {
		const { pressed } = this;
		this.pressed = null;
		if (pressed && distance(pressed.from, pressed.scene) < STILL) this.pressedInVain(pressed.there);
	}
}
