import type { Node } from "../../../engine";
import { GameApp } from "../app/GameApp";
import { type Cues, dress, loop, say } from "./cues";
import { StoryFrame } from "./StoryFrame";

/** A spot of the scene that something can be brought to. */
export interface SpotTableEntry {
	/** What is said when it has been done. */
	readonly speakId?: number;
	/** The answer that it counts as. */
	readonly answerId?: number;
	/** The figure that it changes, with what it does from then on, or with what it wears. */
	readonly spineName?: string;
	readonly anim?: string;
	readonly skin?: string;
	/** What else it changes at once. */
	readonly before?: Cues;
	/** So many others must have been done before it, or those with these names; too early, it loses. */
	readonly needs?: number | readonly string[];
	/** What is shown, with input closed, before it turns out whether it is too early; and what, if it is. */
	readonly opens?: Cues;
	readonly early?: Cues;
}

/** Things are brought to spots, in any order; but some spots, a door as a rule, must wait for the others. */
export abstract class SpotTableFrame extends StoryFrame {
	/** The spots, by their names. */
	abstract readonly config: Readonly<Record<string, SpotTableEntry>>;
	/** How many spots have been done. */
	count = 0;

	getAnswerId(name: string): SpotTableEntry | undefined {
		return this.config[name];
	}

	/** The scene reports that something has been brought to a spot. */
	locigCommon(brought: Node | null, spot: Node | null, _key: string): void {
		const name = spot?.name ?? "";
		const entry = this.getAnswerId(name);
		if (!entry || this.isDecided) return;
		GameApp.audioManager.playEffect("yes");
		if (!entry.needs) {
			this.done(name, entry);
			return;
		}
		this.showMask();
		this.perform(entry.opens ?? [], () => {
			if (this.isEarly(entry)) this.loseCall(entry.early, brought);
			else {
				this.hideMask();
				this.done(name, entry);
			}
		});
	}

	private isEarly({ needs = 0 }: SpotTableEntry): boolean {
		return typeof needs === "number" ? this.count < needs : needs.some((name) => !this.given.has(name));
	}

	/** A spot is done: what it changes, its answer, its line. */
	protected done(name: string, entry: SpotTableEntry): void {
		const { spineName = "", anim, skin, before = [], answerId, speakId } = entry;
		this.count++;
		this.given.add(name);
		if (answerId) this.updateTipsArray(answerId);
		this.performMove([
			...(anim ? [loop(spineName, anim)] : []),
			...(skin ? [dress(spineName, skin)] : []),
			...before,
			...(speakId ? [say(speakId)] : []),
		]);
	}
}
