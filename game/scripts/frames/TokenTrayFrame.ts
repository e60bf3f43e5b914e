import type { Node } from "../../../engine";
import { MapStepFrame } from "./MapStepFrame";
import { drag, onto, type Touchable } from "./touchables";

/** A thing that takes a token. */
export interface PropTarget {
	/** The line that answers it. */
	sid: number;
	/** The answer that it counts as. */
	aid: number;
	/** What happens to it. */
	found?(): void;
	/** Whether it takes a token now. */
	when?(): boolean;
}

/**
 * Drag tokens out of the tray "zx" onto the things of a scene: each takes one. The last thing of the table is the
 * door. It must be found after all the others: earlier it loses the level.
 */
export abstract class TokenTrayFrame extends MapStepFrame {
	/** The things by their names; where a token lies on two, the earlier one takes it. */
	protected abstract readonly propDict: Readonly<Record<string, PropTarget>>;

	/** The door has taken a token, as the last thing or too early; input is closed, the result is still to be shown. */
	protected abstract openDoor(isLast: boolean): void;

	protected initData(): void {
		super.initData();
		this.point = Object.keys(this.propDict).length;
	}

	protected touchables(): Touchable[] {
		const tokens: readonly Node[] = this.named("zx")?.children ?? [];
		const things = Object.entries(this.propDict).map(([name, { when }]) =>
			onto(name, () => this.onDorp(name), when),
		);
		return [...tokens].reverse().map(({ name }) => drag(name, ...things));
	}

	/** A thing has taken a token. */
	onDorp(name: string): void {
		const { sid, aid, found } = this.propDict[name];
		this.point--;
		this.updateTipsArray(aid);
		this.blackDict.set(name, true);
		found?.();
		if (name !== Object.keys(this.propDict).at(-1)) this.showSpeak(sid);
		else if (this.decide()) this.openDoor(this.point === 0);
	}
}
