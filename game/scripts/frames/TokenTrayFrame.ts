import type { Node } from "../../../engine";
import { type Cues, say, sound } from "./cues";
import { MapStepFrame } from "./MapStepFrame";
import { drag, onto, type Touchable, topOf } from "./touchables";

/** What a thing does with a token. */
export interface PropTarget {
	/** The answer that it counts as. */
	aid: number;
	/** The line that answers it. */
	sid?: number;
	/** What is shown before that. */
	found?: Cues;
	/** Whether it takes a token now. */
	when?(): boolean;
}

/**
 * Drag tokens onto the things of a scene: each takes one, or as many as it has rows. When nothing is left to find, the
 * `finale` comes. With `openDoor` the last thing of the table is a door that must be found after all the others: earlier
 * it loses the level.
 */
export abstract class TokenTrayFrame extends MapStepFrame {
	protected staysOpen = true;
	/** The things by their names; where a token lies on two, the earlier one takes it. */
	protected abstract readonly propDict: Readonly<Record<string, PropTarget | readonly PropTarget[]>>;
	/** What holds the tokens. */
	protected tray = "zx";
	/** The tokens lie on each other: wherever the pile is pressed, the topmost one is taken. */
	protected piled = false;
	/** The effect that each find has. */
	protected foundSound = "";
	/** How many tokens each thing has taken. */
	private readonly taken = new Map<string, number>();

	/** The door has taken a token, as the last thing or too early; input is closed, the result is still to be shown. */
	protected openDoor?(isLast: boolean): void;

	protected initData(): void {
		super.initData();
		this.point = Object.values(this.propDict).flat().length;
	}

	private rowsOf(name: string): readonly PropTarget[] {
		return [this.propDict[name]].flat();
	}

	/** What a thing does with the next token. */
	private nextOf(name: string): PropTarget | undefined {
		return this.rowsOf(name)[this.taken.get(name) ?? 0];
	}

	protected touchables(): Touchable[] {
		const things = Object.keys(this.propDict).map((name) =>
			onto(
				name,
				() => this.onDorp(name),
				() => this.nextOf(name)?.when?.() ?? true,
			),
		);
		const tray = this.named(this.tray);
		if (this.piled) return [topOf(tray, ...things)];
		const tokens: readonly Node[] = tray?.children ?? [];
		return [...tokens].reverse().map(({ name }) => drag(name, ...things));
	}

	/** A thing has taken a token. */
	onDorp(name: string): void {
		const row = this.nextOf(name);
		if (!row) return;
		const count = (this.taken.get(name) ?? 0) + 1;
		this.taken.set(name, count);
		if (count === this.rowsOf(name).length) this.blackDict.set(name, true);
		const { aid, sid, found = [] } = row;
		const scene = [...(this.foundSound ? [sound(this.foundSound)] : []), ...found];
		if (!this.openDoor || name !== Object.keys(this.propDict).at(-1)) {
			this.right(aid, ...scene, ...(sid ? [say(sid)] : []));
			return;
		}
		this.point--;
		this.updateTipsArray(aid);
		this.perform(scene);
		if (this.decide()) this.openDoor(this.point === 0);
	}
}
