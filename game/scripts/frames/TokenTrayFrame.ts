import { MapStepFrame } from "./MapStepFrame";
import type { TalkForms } from "./TalkTouchFrame";

/** A thing that takes a token. */
export interface PropTarget {
	/** The line that answers it. */
	sid: number;
	/** The answer that it counts as. */
	aid: number;
	/** What happens to it. */
	found?: () => void;
}

/** The tray of tokens: its children are named by numbers, in their drawing order. */
const TRAY = "zx";

/**
 * Drag tokens out of a tray onto the things of a scene: each takes one. The last thing of the table is the door,
 * which has to be the last one found, too.
 */
export abstract class TokenTrayFrame extends MapStepFrame {
	protected forms: Partial<TalkForms> = { hides: "own" };
	/** The things by their names; where a token lies on two, the earlier one takes it. */
	protected abstract readonly propDict: Readonly<Record<string, PropTarget>>;

	protected initData(): void {
		super.initData();
		this.point = Object.keys(this.propDict).length;
	}
}
