import type { Node } from "../../../engine";
import { GameApp } from "../app/GameApp";
import { type Cues, hear, hearOut, loop, once, say, wait } from "./cues";
import type { ItemTableEntry } from "./itemTable";
import { StoryFrame } from "./StoryFrame";

/** Seconds between a sound and the line that belongs to it. */
const BREATH = 0.5;

/**
 * Items are given to somebody, one after the other, and each is answered with a scene. A table says how; what a row
 * doesn't say is the same for all of them. A wrong item loses, and can be taken back.
 */
export abstract class ItemTableFrame extends StoryFrame {
	/** What can be given, by the items' keys. */
	abstract readonly config: Readonly<Record<string, ItemTableEntry>>;
	/** Things that come into play when everything else has been given. */
	protected last: readonly string[] = [];
	/** The player waits until an item's scene has ended. */
	protected waits = true;
	/** The sound of an item is heard at once, while its scene begins. */
	protected soundsFirst = false;

	/** One more than there are items given. */
	count = 1;

	/** The scene reports an item. */
	locigCommon(given: Node | null, _target: Node | null, key: string): void {
		const entry = this.config[key];
		if (!entry || this.isDecided) return;
		if (this.soundsFirst && entry.effID) this.showSpeakNokuang(entry.effID);
		if (entry.isLose) this.loseCall(this.sceneOf(entry), given);
		else this.take(key, entry);
	}

	private take(key: string, entry: ItemTableEntry): void {
		this.count++;
		this.given.add(key);
		this.updateTipsArray(entry.answerId ?? 0);
		GameApp.audioManager.playEffect("yes");
		if (this.count === this.total) this.show(this.last);
		if (this.waits) this.showMask();
		this.performMove([...this.sceneOf(entry), ...this.restOf(entry)], () => this.isFinish());
	}

	/** What an item leads to, up to the end of its line. */
	protected sceneOf(entry: ItemTableEntry): Cues {
		return [...this.actOf(entry), ...(entry.before ?? []), say(...[entry.speakId ?? []].flat())];
	}

	/** What the figure does with an item before it speaks. */
	protected actOf({ spineName, spineAnim, effID }: ItemTableEntry): Cues {
		const sound = this.soundsFirst ? undefined : effID;
		if (typeof spineAnim === "object") {
			const [first, then] = spineAnim;
			return [...(sound ? [hear(sound)] : []), once(spineName, first), loop(spineName, then)];
		}
		return [
			...(spineAnim ? [loop(spineName, spineAnim)] : []),
			...(sound ? [hearOut(sound), wait(BREATH)] : []),
		];
	}

	/** How the scene comes to rest after a right item. */
	protected restOf({ spineName, spineAnim, rest = "idle", after = [] }: ItemTableEntry): Cues {
		return [...(spineAnim ? [loop(spineName, rest)] : []), ...after];
	}

	/** An item's scene has ended: the player goes on. */
	protected isFinish(): void {
		this.hideMask();
	}
}
