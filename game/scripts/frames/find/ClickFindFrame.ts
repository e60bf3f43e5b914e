import type { Node } from "../../../../engine";
import { GameApp } from "../../app/GameApp";
import { liesAt } from "../../toolkit/reach";
import { TallPictures } from "../../toolkit/TallPictures";
import { Click } from "../../toolkit/taps";
import { type TouchLike, touchedNode } from "../../toolkit/touchLike";
import { type Cues, say } from "../shared/cues";
import { fadeRings, fitRing, showRing } from "../shared/ring";
import { StageFrame } from "../shared/StageFrame";
import { MissedPress } from "./MissedPress";
import { everybodyCheers, nearestMarvels } from "./onlookers";
import { type PropConfigRow, type PropForm, PropStrip } from "./PropStrip";

/** Seconds until the strip has gone, once all has been found. */
const CLEARED = 0.6;

/**
 * Find the differences between two pictures: every target stands once on each of them, first all those of the first
 * picture, then all those of the second one. A tap on either finds it and sends its item into the strip. Targets are
 * called by their rows in the level's table of items, from "0".
 */
export abstract class ClickFindFrame extends StageFrame {
	/** A tall screen has more to see below what is searched, too. */
	protected override standsLow = false;
	/** How the items in the strip are pictured; null: there is no strip. */
	readonly props: Partial<PropForm> | null = {};
	/** What is said and shown at the beginning; then the search begins. */
	protected readonly intro: Cues = [];
	/** What follows a find, by the item's name in the strip. Then the item's line is said, if it has one. */
	protected readonly finds: Readonly<Record<string, Cues>> = {};
	/** What is shown when everything has been found. */
	protected readonly closing: Cues = [];
	/** The targets still to find. */
	isAnswer = 0;
	protected strip: PropStrip | null = null;

	override onLoad(): void {
		super.onLoad();
		this.isAnswer = this.countTargets();
		if (this.props) this.strip = new PropStrip(this.node, this.props);
		GameApp.eventManager.on("ShowDTips", this.ShowDTips, this);
		const missed = this.node.add(MissedPress);
		missed.isOpen = () => !this.isOutOfPlay;
		missed.inVain = () => this.vainMoves.add();
		missed.isFoundAt = (at) => this.targets.some((one) => one.active && !this.isOpen(one) && liesAt(one, at));
	}

	/** What can be tapped. */
	get targets(): readonly Node[] {
		return this.node.find("mask/map/click")?.children ?? [];
	}

	/** Whether a target is still to be found. */
	protected isOpen(target: Node): boolean {
		return target.get(Click)?.isDisable === false;
	}

	protected countTargets(): number {
		return this.targets.length / 2;
	}

	override showUI(): void {
		GameApp.uiManager?.addLayer(this.levelConfig, this, this.isAnswer, 1, () => {
			if (this.strip) this.layerScript?.raiseZiMu();
			this.opening();
		});
	}

	/** Play begins when the strip is there, and the lines of a level that has some. */
	protected override opening(): void {
		const open = () => this.perform(this.intro, () => this.hideMask());
		const start = () => {
			const speaks =
				this.intro.length + this.closing.length > 0 || this.strip?.propConfig.some(({ taici }) => taici);
			if (speaks) this.speaker.load(open);
			else open();
		};
		if (this.strip) this.strip.load(start);
		else start();
	}

	/** A target has been tapped. */
	clickCall(event: TouchLike): void {
		const target = touchedNode(event);
		if (!target || this.isDecided) return;
		for (const one of this.targetsNamed(target.name)) {
			this.markFound(one);
			nearestMarvels(this.node, one);
			// What lies beneath it can be tapped from now on.
			const click = one.get(Click);
			if (click) click.isDisable = true;
		}
		this.showGetProp(target);
		this.isAnswer--;
		GameApp.audioManager.playEffect("yes");
		this.checkWin(this.answerTo(target));
	}

	/** What follows the find of a target. */
	protected answerTo(target: Node): Cues {
		const { name = "", taici } = this.itemOf(target) ?? {};
		return [...(this.finds[name] ?? []), ...(taici ? [say(Number(taici))] : [])];
	}

	/** The item of a target, as the strip has it. */
	protected itemOf(target: Node): PropConfigRow | undefined {
		return this.strip?.propConfig[Number.parseInt(target.name, 10)];
	}

	/** What a tap on a target of that name finds: each picture's own. */
	protected targetsNamed(name: string): readonly Node[] {
		return this.targets.filter((one) => one.name === name);
	}

	/** Shows that a target has been found. */
	protected markFound(target: Node): void {
		this.showQuan(target);
	}

	/** Reports a found target and sends its item into the strip. */
	showGetProp(target: Node): void {
		const row = Number.parseInt(target.name, 10);
		this.updateTipsArray(row + 1);
		this.strip?.collect(target, row);
	}

	override updateTipsArray(id: number): void {
		this.vainMoves.clear();
		// A list of hints counts what it ticks off by itself.
		if (this.levelConfig.tipType === "D") GameApp.eventManager.emit("showProgress");
		GameApp.eventManager.emit("updateTipsArray", id);
	}

	/** Plays what follows a find. After the last one the level is won, however long that takes. */
	override checkWin(found: Cues = []): void {
		if (this.isAnswer > 0) {
			this.perform(found);
			return;
		}
		GameApp.eventManager.emit("stopTime");
		GameApp.eventManager.emit("updateTipsArray", -1);
		everybodyCheers(this.node);
		if (this.closing.length) fadeRings(this);
		const pictures = this.node.descendants().find((one) => one.get(TallPictures));
		// Its tray goes first.
		this.after(CLEARED, () => pictures?.get(TallPictures)?.comeNear());
		this.end(true, ...found, ...this.closing);
	}

	/** Rings a node: red for a find, green for a hint. */
	showQuan(node: Node | null | undefined, color = "red"): void {
		const holder = node && this.ringHolder(node);
		if (holder) showRing(holder, color, (circle) => fitRing(circle, holder));
	}

	/** Which node carries the ring of another one: its child "ringed", if only a part of it is what one has found. */
	protected ringHolder(node: Node): Node {
		return node.child("ringed") ?? node;
	}

	protected isRinged(node: Node): boolean {
		return !!this.ringHolder(node).child("circle");
	}

	/** Rings the next target; tells the panel when it was the last one. */
	ShowDTips(): void {
		const first = this.targets.slice(0, this.targets.length / 2);
		const next = first.find((target) => !this.isRinged(target));
		if (!next) return;
		this.showQuan(next, "green");
		if (next === first.at(-1)) GameApp.eventManager.emit("updateTipsArray", -1);
	}
}
