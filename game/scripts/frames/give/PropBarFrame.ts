import { Label, PageView } from "../../../../engine";
import { GameApp } from "../../app/GameApp";
import { ArrayUtil } from "../../utils/ArrayUtil";
import { type Cues, run, wait } from "../shared/cues";
import { ItemTableFrame } from "./ItemTableFrame";
import { ItemTray, type TrayItem } from "./ItemTray";
import { type ItemTableEntry, keyOf, type Needs } from "./itemTable";

/** An item of a level's bar, or one that lies in the scene: that has no name to stand under it. */
export interface PropTableEntry extends ItemTableEntry {
	/** What stands under it. */
	readonly iconName?: string;
	/** It lies in the second bar. */
	readonly bar?: 2;
	/** It can be used again: it stays in the bar. */
	readonly stays?: boolean;
}

/** Seconds between an answer and the question for the next item of a level with an order. */
const PAUSE = 0.5;

/**
 * Items are pulled out of a bar and brought to their targets. A figure that needs several reacts to each, and its answer counts
 * with the last one. With `inOrder` they must come as the table has them.
 */
export abstract class PropBarFrame extends ItemTableFrame {
	/** The items, by their keys. The picture of each is "img/<key>". */
	abstract override readonly config: Readonly<Record<string, PropTableEntry>>;
	protected override keeps = true;
	/** Only the item that comes next in the table is taken. */
	readonly inOrder: boolean = false;
	/** The lines that ask for the items of such a level, in their order. */
	protected prompts: readonly number[] = [];
	/** The bar shows the items in an order that is drawn anew each time. */
	protected shuffled = true;
	/** The items from left to right, if their keys are numbers: those come first in any table. */
	protected laidOut?: readonly string[];
	/** The bar isn't there at first: the level lays it out when its time has come. */
	protected barWaits = false;
	/** The bar shows its first items again whenever one has been used. */
	protected barScrollsBack = false;
	/** What a refused item does: it goes back, which may be heard; a number says how many of them lose the level. */
	readonly misses: "free" | "heard" | number = "free";
	/** How often that has happened. */
	errCount = 0;
	/** How many of them a revive forgives. */
	protected forgiven = 1;
	/** The bars: one as a rule. */
	protected trays: readonly ItemTray[] = [];

	override init(levelConfig: Parameters<ItemTableFrame["init"]>[0]): void {
		super.init(levelConfig);
		if (levelConfig.tipType === "D") GameApp.eventManager.on("ShowDTips", this.ShowDTips, this);
	}

	protected override initData(): void {
		super.initData();
		if (!this.barWaits) this.creterPro();
	}

	protected override opening(): void {
		this.raiseSubtitles();
		super.opening();
	}

	// ---- the bar

	/** Lays the items out. */
	creterPro(): void {
		const rows = (this.laidOut ?? Object.keys(this.config))
			.map((key) => [key, this.config[key]] as const)
			.filter(([, { iconName }]) => iconName);
		const isDouble = rows.some(([, { bar }]) => bar);
		this.trays = (isDouble ? ([undefined, 2] as const) : [undefined]).map((number) => {
			const tray = new ItemTray(this, (item, hit) => this.missed(item, hit), number);
			const items = rows.filter(([, { bar }]) => bar === number).map(([key, row]) => this.inBar(key, row));
			tray.scrollsBack = this.barScrollsBack;
			tray.fill(this.shuffled ? ArrayUtil.randomDaLuan(items) : items);
			return tray;
		});
		this.raiseSubtitles();
	}

	/** They stand above the bars. */
	private raiseSubtitles(): void {
		this.layerScript?.raiseZiMu(this.trays.length);
	}

	private inBar(key: string, { iconName = "", stays }: PropTableEntry): TrayItem {
		return { key: keyOf(key), icon: `img/${key}`, caption: iconName, stays };
	}

	protected override needsOf(row: string): Needs | undefined {
		const rows = Object.keys(this.config);
		const place = rows.indexOf(row);
		return this.inOrder && place > 0 ? [rows[place - 1]] : super.needsOf(row);
	}

	/** Rings the next item that a target would take: the hint of the style "D". */
	ShowDTips(): void {
		const next = Object.keys(this.config).find((row) => !this.given.has(row) && this.has(this.needsOf(row)));
		for (const tray of this.trays) if (next) tray.ring(keyOf(next));
	}

	// ---- what comes of an item

	/** Asks for the next item. */
	protected next(): void {
		const line = this.prompts[this.count];
		if (line) this.showSpeak(line);
	}

	protected override between(): Cues {
		if (!this.inOrder) return [run(() => this.updateCurrentPageIndex())];
		return this.prompts.length ? [wait(PAUSE), run(() => this.next())] : [];
	}

	/** No target has taken an item: it goes back into the bar. `hit` tells whether there was one. */
	protected missed(_item: TrayItem, _hit: boolean): void {
		if (this.misses === "free" || this.isDecided || this.isHasty) return;
		GameApp.audioManager.playEffect("ao");
		if (this.misses !== "heard") this.updateErrorLabel();
	}

	/** Counts a miss. */
	updateErrorLabel(): void {
		this.showMisses(this.errCount + 1);
		if (this.errCount >= Number(this.misses)) this.loseCall();
	}

	private showMisses(count: number): void {
		this.errCount = count;
		this.show("errorPill");
		const label = this.thing("errLabel")?.get(Label);
		if (label) label.text = `错误次数${count}/${this.misses}`;
	}

	/** Misses are forgiven. What has lost from the bar lies there again. */
	protected override takeBack(): void {
		this._otherNode = null;
		for (const tray of this.trays) tray.takeBack();
		if (this.errCount >= Number(this.misses)) {
			this.showMisses(this.errCount - this.forgiven);
			this.next();
		}
		super.takeBack();
	}

	/** Where figures stand on pages: turns to the next page with one that still needs something. */
	updateCurrentPageIndex(): void {
		const view = this.mapNode.child("PageView")?.get(PageView);
		if (!view) return;
		const open = new Set(
			Object.values<PropTableEntry>(this.config)
				.filter(({ answerId }) => answerId && !this.isFound(answerId))
				.map(({ spineName }) => spineName),
		);
		const { pages, current } = view;
		const next = [...pages.slice(current), ...pages.slice(0, current)].find((page) =>
			page.descendants().some(({ name }) => open.has(name)),
		);
		if (next) view.turnTo(pages.indexOf(next));
	}

	override winCall(): void {
		for (const tray of this.trays) tray.hide();
		// Misses count no more.
		if (typeof this.misses === "number") this.show("errorPill", false);
		super.winCall();
	}
}
