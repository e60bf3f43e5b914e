import { Component, type Node } from "../../../engine";
import type { BaseCallBack } from "./BaseCallBack";

/** Stands for the picture of an item that is a person or an animal. */
export const SOMEBODY = "somebody";

/** An item that is refused. */
export interface Offered {
	/** The figure, or thing, that refuses it. */
	readonly target: Node;
	/** The name of the item's picture, or `SOMEBODY`. */
	readonly item: string;
	/** The target takes it later. */
	readonly isEarly: boolean;
	/** The target has had it already … */
	readonly isHad: boolean;
	/** … and takes nothing more. */
	readonly isDone: boolean;
	/**
	 * There was no item, only a press: on a target that takes nothing, that still wants something from the tray, or from the scene
	 * since the tray is empty, or that is an item itself.
	 */
	readonly pressed?: "idle" | "wanting" | "searching" | "loose";
	/** No other speaker in sight has anything to say about it. */
	readonly isAlone: boolean;
}

/** A drop target: accepts the items of its key and starts its chain. A node may carry several. */
export class Triggers extends Component {
	/** The key of the items that it accepts. */
	brushType = "";
	/** The first step of the chain that an accepted drop starts. */
	callBack: BaseCallBack | null = null;
	/** Refuses every drop while set. */
	isDisenable = false;
	/** An accepted item isn't used up: it goes back. */
	givesBack = false;
	/** Accepts one drop at most. */
	onlyOnce = true;
	isTriggered = false;
	/** Asked before each drop: the level may refuse it at this moment. */
	gate: (() => boolean) | null = null;
	/** The figure, or thing, that is seen there, if the target itself shows nothing. */
	seen: Node | null = null;
	/** A place where people stand in turn tells who does now: whoever is dropped on him is dropped there. */
	holder: (() => Node | null) | null = null;
	/** What `speaker`, on whose node this is, can say of a refused item: as the target, or as a figure near it. */
	refusals: ((speaker: Node, offer: Offered) => readonly string[]) | null = null;

	/** Whether an item of this key would be accepted now. */
	wants(key: string): boolean {
		return key === this.brushType && !this.isDisenable && !this.isTriggered && (this.gate?.() ?? true);
	}

	/** Takes an item of this key, if it wants it now. */
	takes(key: string): boolean {
		if (!this.node.inPlay || !this.wants(key)) return false;
		if (this.onlyOnce) this.isTriggered = true;
		return true;
	}
}

/** The figure, or thing, that is seen at a target. */
export const seenOf = (target: Node): Node => {
	const trigger = target.get(Triggers);
	return trigger?.holder?.() ?? trigger?.seen ?? target;
};
