import {
	Component,
	instantiate,
	type Label,
	type Node,
	type NodeSpec,
	type ScrollView,
} from "../../../engine";
import { GameApp } from "../app/GameApp";
import { FreeHints } from "./FreeHints";
import type { HintButton } from "./HintButton";
import { Popup } from "./Popup";
import type { TipData } from "./TipRows";
import { watchVideo } from "./watchVideo";

/** Shows the list of steps with those that are done or were shown as hints, and sells more. */
export class TipPopupE extends Popup {
	red_bd!: Node;
	red_bdLabel!: Label;
	tipLabel!: Label;
	typeEItem!: NodeSpec;
	scrollView!: ScrollView;
	moreTipsBtn!: Node;

	tipArray: TipData[] = [];
	uiScript!: HintButton;
	/** The row on show is a wrong step that was chosen. */
	isWorng = false;
	private freeHints!: FreeHints;

	init(rows: TipData[], panel: HintButton): void {
		this.freeHints = new FreeHints(this.red_bd, this.red_bdLabel);
		this.freeHints.show();
		this.tipArray = rows;
		this.uiScript = panel;
		const wrong = panel.getWorngTipState2();
		this.isWorng = wrong !== null;
		this.showRow(wrong ?? panel.getTypeENewTipsState1());
		this.fillList();
		this.moreTipsBtn.active = !panel.allOpenTypeE();
	}

	private showRow(row: TipData | null): void {
		const warning = this.isWorng ? `\n${GameApp.appConst.ERROR_CONTENT}` : "";
		this.tipLabel.text = row ? row.content + warning : "点「更多提示」看看下一步";
	}

	/** One row a frame, so that a long list doesn't hold the popup up. */
	private fillList(): void {
		let next = 0;
		if (!this.tipArray.length) return;
		this.every(
			0.01,
			() => {
				const row = this.tipArray[next++];
				if (!row || Number(row.isRight) !== 1) return;
				const item = instantiate(this.typeEItem);
				this.scrollView.content?.addChild(item);
				item.get(typeEItem)?.init(row);
			},
			this.tipArray.length - 1,
		);
	}

	clickMoreTipsBtn(): void {
		this.click();
		if (this.isWorng) GameApp.uiManager?.showToast(GameApp.appConst.ERROR_CONTENT);
		else if (this.freeHints.spend()) this.revealNext();
		else watchVideo(() => this.revealNext());
	}

	private revealNext(): void {
		const row = this.uiScript.openTypeENewTipsState();
		if (!this.valid) return;
		this.moreTipsBtn.active = !this.uiScript.allOpenTypeE();
		if (!row) return;
		this.showRow(row);
		GameApp.eventManager.emit("updateTipsTypeE", row);
	}

	override clickCloseBtn(): void {
		super.clickCloseBtn();
		GameApp.eventManager.emit("resumeLevel");
	}
}

/** A step in the list. */
export class typeEItem extends Component {
	label!: Label;
	tipData!: TipData;

	init(row: TipData): void {
		this.tipData = row;
		const { id, content, state } = row;
		this.label.text = `${id}.${state === 0 ? "(未获得)" : state === 1 ? `${content}(未完成)` : content}`;
	}

	override start(): void {
		GameApp.eventManager.on("updateTipsTypeE", this.updateTipsTypeE, this);
	}

	override onDisable(): void {
		GameApp.eventManager.forget(this);
	}

	updateTipsTypeE(row: TipData): void {
		if (row.id === this.tipData.id) this.init(row);
	}
}
