import type { Node } from "../../../engine";
import type { Meant } from "./meant";

/** An item has been let go after a drag. */
export interface Drop extends Meant {
	readonly item: Node;
	readonly key: string;
	/** All targets beneath it, the nearest first. */
	readonly beneath: readonly Node[];
	/** How far it has been carried. */
	readonly carried: number;
}

/** What the toolkit asks of a level, and tells it of what the player does. */
export interface LevelAnswers {
	/** What comes of it if a target gets an item of that key now, as far as that is known. */
	outcomeOf(key: string, target: Node): "safe" | "lost" | "unknown";
	/** An item is held over a target that would lose the level by it. */
	heldOver(key: string, target: Node): void;
	/** An item is held over a target that may have it. */
	heldSafely(): void;
	/** An item has been let go: takers start their chains after this. */
	dropped(drop: Drop): void;
	/** A target doesn't want an item, or, where the key is empty, wants more than a tap. */
	refuse(key: string, target: Node): void;
	/** A finger has pressed or pulled at something that only shows the scene, and hasn't only moved that. */
	pressedInVain(thing: Node): void;
	/** An item was only pressed. */
	pressedLoose(item: Node): void;
}
