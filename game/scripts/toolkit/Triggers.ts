import { Component, type Node } from "../../../engine";
import type { BaseCallBack } from "./BaseCallBack";

/** Who is brought to another one is no thing. */
export const SOMEBODY = "somebody";

/** What nobody takes. */
export interface Offered {
	/** Who, or what, is offered it. */
	readonly target: Node;
	/** The name of its picture, or `SOMEBODY`. */
	readonly thing: string;
	/** He will take it later. */
	readonly isEarly: boolean;
	/** He has had it already … */
	readonly isHad: boolean;
	/** … and takes nothing more. */
	readonly isDone: boolean;
	/**
	 * Nothing was offered: a finger only pressed him, or it. He may take a thing that is still to come; or he can be carried to
	 * somebody himself.
	 */
	readonly pressed?: "idle" | "wanting" | "loose";
	/** Nobody else in sight has anything to say about it. */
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
	/** What it accepts isn't used up: it goes back. */
	givesBack = false;
	/** Accepts one drop at most. */
	onlyOnce = true;
	isTriggered = false;
	/** Asked before each drop: the level may refuse it at this moment. */
	gate: (() => boolean) | null = null;
	/** What the player sees there, if the target itself shows nothing: it shakes for a refused drop. */
	seen: Node | null = null;
	/** What can be said when somebody, or a thing, doesn't take something: by himself, or by whoever is near. */
	refusals: ((somebody: Node, offer: Offered) => readonly string[]) | null = null;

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

/** Whom or what the player sees where he drops something. */
export const seenOf = (target: Node): Node => target.get(Triggers)?.seen ?? target;
