import { type Label, type Node, type ScrollView, Sprite } from "../../../engine";
import { GameApp } from "../app/GameApp";
import type { LevelConfig } from "../data/tables";
import type { HintButton } from "./HintButton";
import { Popup } from "./Popup";
import { pseudoRow, type TipData } from "./TipRows";
import { reportVideo, watchVideo } from "./watchVideo";

/** Sells a hint, then the whole list of steps; the panel remembers how far the player has bought. */
export abstract class SellingTipPopup extends Popup {
	tipBtnNode!: Node;
	answerBtnNode!: Node;
	noTipNode!: Node;
	tipNode!: Node;
	tipLabel!: Label;
	/** Its parent is the answer view. */
	answerScrollView!: ScrollView;
	answerLabel!: Label;
	config!: LevelConfig;
	uiScript!: HintButton;

	init(config: LevelConfig, panel: HintButton): void {
		this.config = config;
		this.uiScript = panel;
		this.showUI();
	}

	showUI(): void {
		const stage = this.uiScript.isTipState;
		this.tipBtnNode.active = stage !== 2;
		this.answerBtnNode.active = stage !== 2;
		const view = this.answerScrollView.node.parent;
		if (view) view.active = stage === 2;
		this.showHint(null);
		grey(this.tipBtnNode, false);
		grey(this.answerBtnNode, stage === 0);
		if (stage === 1) this.showBought();
		if (stage === 2) {
			this.noTipNode.active = false;
			this.answerLabel.text = this.uiScript.getAllTipContent();
		}
	}

	/** What is to be seen when a hint has been bought. */
	protected abstract showBought(): void;

	/** Shows a hint, or the note that one can be had. */
	protected showHint(row: TipData | null): void {
		this.noTipNode.active = !row;
		this.tipNode.active = !!row;
		if (row) this.tipLabel.text = row.content;
	}

	abstract clickTipBtn(): void;

	protected buyHint(bought: () => void): void {
		watchVideo(() => {
			this.uiScript.isTipState = 1;
			bought();
			if (this.valid) this.showUI();
			reportVideo(this.config, "提示");
		});
	}

	clickAnswerBtn(): void {
		this.click();
		if (this.uiScript.isTipState === 0) {
			GameApp.uiManager?.showToast("请先查看提示");
			return;
		}
		watchVideo(() => {
			this.uiScript.isTipState = 2;
			if (this.valid) this.showUI();
			reportVideo(this.config, "答案");
		});
	}

	override clickCloseBtn(): void {
		GameApp.eventManager.emit("resumeLevel");
		super.clickCloseBtn();
	}
}

/** Shows the first step that is still open. */
export class TipPopupA extends SellingTipPopup {
	protected showBought(): void {
		this.tipBtnNode.active = false;
		this.showHint(this.uiScript.getNewTip() ?? pseudoRow("暂无提示"));
	}

	clickTipBtn(): void {
		this.click();
		this.buyHint(() => {});
	}
}

/** Sells one step at a time: the next only when the current one is done. */
export class TipPopupB extends SellingTipPopup {
	protected showBought(): void {
		const row = this.uiScript.getTipDataByLink();
		console.info("curTipData:", row);
		const open = row && row.state !== 2;
		this.showHint(open ? row : null);
		grey(this.tipBtnNode, !!open);
	}

	clickTipBtn(): void {
		this.click();
		const panel = this.uiScript;
		const current = panel.getTipDataByLink();
		if (current && current.state !== 2) {
			GameApp.uiManager?.showToast(FIRST_THE_STEP);
			return;
		}
		this.buyHint(() => {
			const next = panel.getNewTip();
			if (next) panel.curTipId = next.id;
			else GameApp.uiManager?.showToast(FIRST_THE_STEP);
		});
	}
}

const FIRST_THE_STEP = "请先完成当前步骤或者直接获取答案";

/** A greyed button still takes presses, to say why it is grey. */
function grey(button: Node, on: boolean): void {
	for (const node of [button, button.child("ad")]) {
		const sprite = node?.get(Sprite);
		if (sprite) sprite.gray = on;
	}
}
