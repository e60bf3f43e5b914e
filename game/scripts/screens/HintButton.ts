import { Button, type Label, type Node, Sprite } from "../../../engine";
import { GameApp } from "../app/GameApp";
import type { FreeHints } from "./FreeHints";
import { TipPopupA, TipPopupB } from "./TipPopupAB";
import { TipPopupC } from "./TipPopupC";
import { TipPopupE } from "./TipPopupE";
import { TipPopupF } from "./TipPopupF";
import { pseudoRow, type TipData, TipRows } from "./TipRows";
import { reportVideo, watchVideo } from "./watchVideo";

/** What the panel's hint button sells and shows, by the hint style of the level. */
export abstract class HintButton extends TipRows {
	/** The video icon on the hint button; its parent is the button. */
	tipAdNode!: Node;
	/** The mark that counts the free hints. */
	red_bd!: Node;
	red_bdLabel!: Label;
	/** Hint styles "A" and "B": 0 nothing bought, 1 a hint, 2 the whole list. */
	isTipState: 0 | 1 | 2 = 0;
	protected freeHints!: FreeHints;

	/** Shows that the next press of the hint button costs something. */
	showTipAdNode(show = true): void {
		this.tipAdNode.active = show;
	}

	protected greyTips(grey: boolean): void {
		const node = this.tipAdNode.parent;
		const button = node?.get(Button);
		if (button) button.interactable = !grey;
		for (const sprite of [node?.get(Sprite), this.tipAdNode.get(Sprite)]) if (sprite) sprite.gray = grey;
	}

	clickTipBtn(): void {
		if (this.uiScript.isDecided) return;
		GameApp.eventManager.emit("puaseLevel");
		this.click();
		const { config } = this;
		if (config.tipType === "A")
			this.openHint("TipPopupA", (popup) => popup.get(TipPopupA)?.init(config, this));
		else if (config.tipType === "B")
			this.openHint("TipPopupB", (popup) => popup.get(TipPopupB)?.init(config, this));
		else if (config.tipType === "C") this.clickTipCLogic();
		else if (config.tipType === "D") this.clickTipDLogic();
		else if (config.tipType === "E") this.clickTipELogic();
		else if (config.tipType === "F") this.clickTipFLogic();
	}

	/** Opens a popup for which the level has paused. If it can't be fetched, the level goes on. */
	private openHint(name: string, show: (popup: Node) => void): void {
		GameApp.uiManager?.showPopup(name, show, true, () => this.resume());
	}

	/** A hint is paid with a free one where there is one, else with a video; what was paid for is shown again for nothing. */
	private sell(give: () => void, again: () => void): void {
		if (!this.tipAdNode.active) again();
		else if (this.freeHints.spend()) give();
		else
			watchVideo(
				() => {
					reportVideo(this.config, "提示");
					if (this.valid && !this.uiScript.isDecided) give();
				},
				() => this.resume(),
			);
	}

	clickTipCLogic(): void {
		const stepwise = this.uiScript.isStepAnswer;
		const show = (row: TipData | null) => {
			// What is on show is on offer until it is done, also when it was shown for nothing, or its popup can't be fetched now.
			if (row && row.link !== "worng") this.curTipId = row.id;
			this.openHint("TipPopupC", (popup) => popup.get(TipPopupC)?.init(row));
		};
		this.sell(
			() => {
				this.showTipAdNode(false);
				show(stepwise ? this.getStepTip() : this.getNewTip());
			},
			() => {
				if (this.isCheckWrong()) show(pseudoRow(GameApp.appConst.ERROR_CONTENT));
				else show(stepwise ? this.getStepTip() : this.getTipDataByLink());
			},
		);
	}

	clickTipDLogic(): void {
		const show = () => {
			GameApp.eventManager.emit("ShowDTips");
			this.resume();
		};
		this.sell(() => {
			this.greyTips(true);
			show();
		}, show);
	}

	clickTipELogic(): void {
		const show = () => this.openHint("TipPopupE", (popup) => popup.get(TipPopupE)?.init(this.tipArray, this));
		this.sell(() => {
			this.showTipAdNode(false);
			this.openTypeENewTipsState();
			show();
		}, show);
	}

	clickTipFLogic(): void {
		const show = () => this.openHint("TipPopupF", (popup) => popup.get(TipPopupF)?.init(this));
		GameApp.assetsManager.preSpriteFrame(
			this.uiScript.node.name,
			`answer/daan${this.uiScript.stepIndex ?? 0}`,
		);
		this.sell(() => {
			this.showTipAdNode(false);
			show();
		}, show);
	}

	/** A level that paused for a hint goes on. */
	protected resume(): void {
		GameApp.eventManager.emit("resumeLevel");
	}

	protected click(): void {
		GameApp.audioManager.playEffect("click");
	}
}
