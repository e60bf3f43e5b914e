import { type Node, Sprite } from "../../../engine";
import { GameApp } from "../app/GameApp";
import { Triggers } from "../toolkit/Triggers";
import { type Cues, dress, hear, hearOut, loop, now, once, say, wait } from "./cues";
import type { ItemTableEntry, Needs } from "./itemTable";
import { StoryFrame } from "./StoryFrame";

/** Seconds between a sound and the line that belongs to it. */
const BREATH = 0.5;

/**
 * Items are given to somebody, and each is answered with a scene. A table says how; what a row doesn't say is the same
 * for all of them. A wrong item loses, and can be taken back. Taps and swipes can have rows like items.
 */
export abstract class ItemTableFrame extends StoryFrame {
	/** What can be given, by the items' keys; what can be tapped or swiped, by its name. */
	abstract readonly config: Readonly<Record<string, ItemTableEntry>>;
	/** Things that come into play when everything else has been given. */
	protected last: readonly string[] = [];
	/** The player waits until an item's scene has ended. */
	protected waits = true;
	/** The sound of an item is heard at once, while its scene begins. */
	protected soundsFirst = false;
	/** Figures go on doing what they do for an item, instead of idling again. */
	protected keeps = false;
	/** The thing whose children show what has been given, one after the other. */
	readonly slots: string = "";
	private readonly found = new Set<number>();

	/** Whether an answer has been found. */
	protected isFound(answerId: number): boolean {
		return this.found.has(answerId);
	}

	/** How many answers have been found. */
	get count(): number {
		return this.found.size;
	}

	protected initData(): void {
		this.openTakers();
	}

	// ---- what the table says

	/** The row of something that has been given: the text of the scene's wiring, if it has one, goes before the key. */
	protected rowOf(key: string, _taker: Node | null, data: string): string {
		return data || key;
	}

	/**
	 * What a row says at this moment. A level overrides it where that depends on who takes the item, on whose turn it is,
	 * or on what has happened. An item without a row is gone for nothing: one that must wait has `needs`.
	 */
	getAnswerId(row: string, _taker: Node | null = null): ItemTableEntry | undefined {
		return this.config[row];
	}

	/** What must have happened before anybody takes the item of a row. */
	protected needsOf(row: string): Needs | undefined {
		return this.config[row]?.needs;
	}

	/** Whether that has happened. */
	protected has(needs: Needs = 0): boolean {
		return typeof needs === "number" ? this.count >= needs : needs.every((name) => this.given.has(name));
	}

	/** Something has happened that items may need. */
	protected happened(what: string): void {
		this.given.add(what);
		this.openTakers();
	}

	/** Lets those items be taken whose time has come, and no other one of those that must wait. */
	private openTakers(): void {
		const triggers = this.node.descendants().flatMap((node) => node.getAll(Triggers));
		for (const row of Object.keys(this.config)) {
			const needs = this.needsOf(row);
			if (!needs) continue;
			for (const trigger of triggers) if (trigger.brushType === row) trigger.isDisenable = !this.has(needs);
		}
	}

	// ---- a move

	/** The scene reports that something has been given, tapped or swiped. */
	locigCommon(given: Node | null, taker: Node | null, key: string, data = ""): void {
		const row = this.rowOf(key, taker, data);
		const entry = this.getAnswerId(row, taker);
		if (!entry || this.isDecided || this.isFound(entry.answerId ?? 0) || !this.has(this.needsOf(row))) return;
		const { first, early, safeAfter, effID, isLose } = entry;
		if (this.soundsFirst && effID) this.showSpeakNokuang(effID);
		const lose = (cues: Cues) => {
			this.picture(row, this.count);
			this.loseCall(cues, given);
		};
		const isEarly = !this.has(safeAfter);
		if (first) {
			GameApp.audioManager.playEffect("yes");
			this.showMask();
			this.perform(first, () => {
				if (isEarly) lose(early ?? []);
				else {
					this.hideMask();
					this.take(row, entry);
				}
			});
		} else if (isLose || isEarly) {
			lose((isEarly && early) || [...this.sceneOf(entry), ...this.afterOf(entry)]);
		} else this.take(row, entry);
	}

	private take(row: string, entry: ItemTableEntry): void {
		const { answerId } = entry;
		this.given.add(row);
		const isAnswer = answerId && this.isWhole(answerId);
		if (isAnswer) this.answer(row, answerId, !entry.first);
		else this.openTakers();
		if (answerId && !isAnswer) {
			this.perform(this.actOf(entry));
			return;
		}
		if (this.waits) this.showMask();
		const between = now(() => (this.allRight() ? [] : this.between()));
		const scene = [...this.sceneOf(entry), ...this.restOf(entry), ...this.afterOf(entry), between];
		this.performMove(scene, () => this.isFinish());
	}

	/** Whether an answer is found: as a rule when everything that belongs to it has been given. */
	protected isWhole(answerId: number): boolean {
		return Object.entries(this.config).every(
			([row, entry]) => entry.answerId !== answerId || this.given.has(row),
		);
	}

	private answer(row: string, answerId: number, isHeard: boolean): void {
		this.picture(row, this.count);
		this.updateTipsArray(answerId);
		if (isHeard) GameApp.audioManager.playEffect("yes");
	}

	/** An answer has been found: by a row of the table, or by something else that the level lets the player do. */
	updateTipsArray(id: number): void {
		this.found.add(id);
		this.openTakers();
		if (this.count === this.total - 1) this.show(this.last);
		super.updateTipsArray(id);
	}

	/** Shows something that has been given in its slot. */
	private picture(row: string, place: number): void {
		const slot = this.slots ? this.thing(this.slots)?.children[place] : null;
		if (!slot) return;
		slot.active = true;
		GameApp.assetsManager.loadSpriteFrame2(this.node.name, `img/${row}`, (picture) => {
			const sprite = slot.get(Sprite);
			if (sprite?.valid && picture) sprite.picture = picture;
		});
	}

	// ---- its scene

	/** What an item leads to, up to the end of its line. */
	protected sceneOf(entry: ItemTableEntry): Cues {
		return [...this.actOf(entry), ...(entry.before ?? []), say(...[entry.speakId ?? []].flat())];
	}

	/** What the figure does with an item before it speaks. */
	protected actOf({ spineName = "", spineAnim, skin, effID }: ItemTableEntry): Cues {
		const sound = this.soundsFirst ? undefined : effID;
		const look = skin ? [dress(spineName, skin)] : [];
		if (typeof spineAnim === "object") {
			const [first, then] = spineAnim;
			return [...(sound ? [hear(sound)] : []), ...look, once(spineName, first), loop(spineName, then)];
		}
		return [
			...(spineAnim ? [loop(spineName, spineAnim)] : []),
			...look,
			...(sound ? [hearOut(sound), wait(BREATH)] : []),
		];
	}

	/** How the figure comes to rest after a right item. */
	protected restOf({ spineName = "", spineAnim, rest }: ItemTableEntry): Cues {
		const idles = spineAnim && !this.keeps ? [this.rest(spineName)] : [];
		return rest ? [loop(spineName, rest)] : idles;
	}

	/** What follows at the end, also when the item has lost. */
	protected afterOf({ reply = [], after = [] }: ItemTableEntry): Cues {
		return [say(...[reply].flat()), ...after];
	}

	/** What is shown after each right item but the last one: how a queue moves up, who asks for more. */
	protected between(): Cues {
		return [];
	}

	/** An item's scene has ended: the player goes on. */
	protected isFinish(): void {
		if (this.waits) this.hideMask();
	}

	/** A panel without rows of answers leaves it to the table. */
	protected allRight(): boolean {
		const answers = Object.values(this.config).map(({ answerId }) => answerId);
		return super.allRight() && answers.every((answerId) => !answerId || this.isFound(answerId));
	}

	protected takeBack(): void {
		const slot = this.slots ? this.thing(this.slots)?.children[this.count] : null;
		if (slot) slot.active = false;
		super.takeBack();
	}
}
