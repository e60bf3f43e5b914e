import { Label, type Node } from "../../../engine";
import { GameApp } from "../app/GameApp";
import { Triggers } from "../toolkit/Triggers";
import { ArrayUtil } from "../utils/ArrayUtil";
import { type Cues, dress, hear, loop, say } from "./cues";
import { StoryFrame } from "./StoryFrame";
import { ThingTray, type TrayThing } from "./ThingTray";

/** An item of a level's bar. */
export interface PropTableEntry {
	/** What stands under it. */
	readonly iconName: string;
	/** The answer that it counts as; several items can make one answer together. */
	readonly answerId: number;
	/** What is said when the answer is complete. */
	readonly speakId?: number;
	/** A line that is only heard. */
	readonly effID?: number;
	/** The figure that reacts, with what it does from then on, and what it wears. */
	readonly spine: string;
	readonly anim?: string;
	readonly skin?: string;
	/** What else happens when the answer is complete. */
	readonly before?: Cues;
}

/** So many misses lose a level whose items have an order. */
const MISSES = 8;
/** Seconds between an answer and the question for the next item of such a level. */
const PAUSE = 2.5;

/**
 * Items are pulled out of a bar and brought to those who need them, in any order. Whoever needs several reacts to each,
 * and his answer counts with the last one. With `inOrder` they must come as the table has them.
 */
export abstract class PropBarFrame extends StoryFrame {
	/** The items, by their keys. The picture of each is "img/<key>". */
	abstract readonly config: Readonly<Record<string, PropTableEntry>>;
	/** Only the item that comes next in the table is taken; everything else is a miss, and too many of them lose. */
	readonly inOrder: boolean = false;
	/** The lines that ask for the items of such a level, in their order. */
	protected prompts: readonly number[] = [];
	/** How many answers have been completed. */
	count = 0;
	errCount = 0;
	protected tray!: ThingTray;

	protected initData(): void {
		this.tray = new ThingTray(this, (thing) => this.missed(thing));
		this.creterPro();
		if (this.inOrder) this.acceptNext();
	}

	/** Lays the items out, in an order that is drawn anew each time. */
	creterPro(): void {
		const items = Object.entries(this.config).map(([key, entry]) => this.inBar(key, entry));
		this.tray.fill(ArrayUtil.randomDaLuan(items));
	}

	protected inBar(key: string, { iconName }: PropTableEntry): TrayThing {
		return { key, icon: `img/${key}`, caption: iconName };
	}

	getAnswerId(key: string): PropTableEntry | undefined {
		return this.config[key];
	}

	/** Lets the first item that hasn't been given be taken, and no other one. */
	private acceptNext(): void {
		const next = Object.keys(this.config).find((key) => !this.given.has(key));
		for (const node of this.node.descendants())
			for (const trigger of node.getAll(Triggers))
				if (trigger.brushType in this.config) trigger.isDisenable = trigger.brushType !== next;
	}

	/** Asks for the next item. */
	protected next(): void {
		const line = this.prompts[this.given.size];
		if (line) this.showSpeak(line);
	}

	/** Nobody has taken an item: it goes back into the bar. */
	protected missed(_item: TrayThing): void {
		if (!this.inOrder || this.isDecided) return;
		GameApp.audioManager.playEffect("ao");
		this.updateErrorLabel();
	}

	/** Counts a miss. */
	updateErrorLabel(): void {
		this.errCount++;
		const label = this.thing("errLabel")?.get(Label);
		if (label) label.text = `错误次数${this.errCount}/${MISSES}`;
		if (this.errCount >= MISSES) this.loseCall();
	}

	/** One miss is forgiven. */
	protected takeBack(): void {
		if (this.errCount >= MISSES) {
			this.errCount -= 2;
			this.updateErrorLabel();
			this.next();
		}
		super.takeBack();
	}

	/** Somebody has taken an item. */
	locigCommon(_item: Node | null, _taker: Node | null, key: string): void {
		const entry = this.getAnswerId(key);
		if (!entry || this.isDecided) return;
		this.given.add(key);
		if (this.inOrder) this.acceptNext();
		const look = this.lookOf(entry);
		const isWhole = Object.entries(this.config).every(
			([other, { answerId }]) => answerId !== entry.answerId || this.given.has(other),
		);
		if (isWhole) this.complete(entry, look);
		else this.perform(look);
	}

	/** How a figure looks with an item; with more than one of its set, a level may know better. */
	protected lookOf({ spine, anim, skin }: PropTableEntry): Cues {
		return [...(anim ? [loop(spine, anim)] : []), ...(skin ? [dress(spine, skin)] : [])];
	}

	private complete({ answerId, speakId, effID, before = [] }: PropTableEntry, look: Cues): void {
		this.showMask();
		this.count++;
		GameApp.audioManager.playEffect("yes");
		this.updateTipsArray(answerId);
		const sound = effID ? [hear(effID)] : [];
		const line = speakId ? [say(speakId)] : [];
		this.performMove([...sound, ...look, ...before, ...line], () => this.operateSuccess());
	}

	/** An answer has been shown: the player goes on. */
	operateSuccess(): void {
		if (!this.inOrder) {
			this.hideMask();
			return;
		}
		this.after(PAUSE, () => {
			if (this.isDecided) return;
			this.next();
			this.hideMask();
		});
	}

	winCall(): void {
		this.tray.hide();
		super.winCall();
	}
}
