import {
	distance,
	instantiate,
	Label,
	type Node,
	type NodeSpec,
	type Point,
	Skeleton,
	type TouchEvent,
} from "../../../../engine";
import { GameApp } from "../../app/GameApp";
import { liesAt, meantBy } from "../../toolkit/reach";
import { SLIP } from "../../toolkit/touchLike";
import { Tools } from "../../utils/Tools";
import { fitRing, showRing } from "../shared/ring";
import { FindSpotFrame } from "./FindSpotFrame";
import { lastWord } from "./lastWord";
import { MissedPress } from "./MissedPress";

/** Whoever takes so many right characters for wrong ones has lost. */
const ERRORS = 5;

/** A finger that goes so far draws something. */
const STROKE = 2 * SLIP;

/** Find the wrongly written characters of a text, in which every character is a spot. */
export abstract class WrongCharFrame extends FindSpotFrame {
	/** The wrong characters in the order of the hints: the spot, and what should stand there. */
	protected abstract readonly table: readonly (readonly [spot: number, right: string])[];
	/** The mark on a right character that was taken for a wrong one. */
	cha: NodeSpec | null = null;
	/** How many right characters were taken for wrong ones. */
	wrongCount = 0;

	override initTouchBoard(): void {
		super.initTouchBoard();
		this.point = this.table.length;
	}

	override onFindAnswer(spot: Node): void {
		const entry = this.table.find(([number]) => number === this.spotNumber(spot));
		if (!entry) {
			this.countError(spot);
			return;
		}
		const label = spot.get(Label);
		if (label) label.text = entry[1];
		super.onFindAnswer(spot);
		this.showQuan(spot);
	}

	/**
	 * An enlarged text moves with the finger, though nearly all of it can be tapped. Whoever draws a ring round a character hasn't
	 * chosen the neighbour on which he has begun.
	 */
	override onTouchMoveCallback(event: TouchEvent): void {
		super.onTouchMoveCallback(event);
		const far = (this.map?.scale ?? 1) > 1 ? SLIP : STROKE;
		const { start } = this.finger;
		if (!start || distance(start, event.location) < far) return;
		this.finger.letGo();
		this.node.get(MissedPress)?.forget();
	}

	/** Who presses beside a character has chosen none: it would cost him something. */
	protected override spotAt(at: Point): Node | null {
		return (
			meantBy(
				at,
				this.spots.filter((one) => liesAt(one, at)),
			) ?? null
		);
	}

	/** A right character that is crossed out is no find. */
	protected override isFound(spot: Node | null): boolean {
		return super.isFound(spot) && this.table.some(([number]) => spot && number === this.spotNumber(spot));
	}

	private countError(spot: Node): void {
		GameApp.audioManager.playEffect("lose");
		this.blackDict.set(spot.name, true);
		this.showCha(spot);
		this.wrongCount++;
		const label = this.nodeDict.get("wrongNum")?.get(Label);
		if (label) label.text = `错误次数：${this.wrongCount}/${ERRORS}次`;
		if (this.wrongCount === ERRORS) this.showFail();
	}

	protected override sayLastWord(): number {
		return lastWord(this, 1.2, "page");
	}

	/** Crosses a spot out. */
	showCha(spot: Node): void {
		if (!this.cha) return;
		const cross = instantiate(this.cha);
		spot.addChild(cross);
		fitRing(cross, spot);
		const skeleton = cross.get(Skeleton);
		if (skeleton) Tools.playAni(skeleton, "cha", () => skeleton.play("idle"));
	}

	/** Rings a spot: red for a find, green for a hint. */
	override showQuan(spot: Node, color = "red"): void {
		showRing(spot, color);
	}

	override ShowDTips(): void {
		const wrong = this.table.map(([number]) => this.nodeDict.get(`an${number}`));
		const next = wrong.find((spot) => spot && !this.blackDict.get(spot.name) && !spot.child("circle"));
		if (!next) return;
		this.showQuan(next, "green");
		this.showWhole();
		if (next === wrong.at(-1)) GameApp.eventManager.emit("updateTipsArray", -1);
	}
}
