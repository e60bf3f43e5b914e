import type { Label } from "../../../engine";
import { GameApp } from "../app/GameApp";
import type { layer } from "./layer";
import { Popup } from "./Popup";
import type { TipData } from "./TipRows";

/** Shows one step. */
export class TipPopupC extends Popup {
	tipLabel!: Label;

	init(row: TipData | null, panel: layer): void {
		if (row && row.link !== "worng") panel.curTipId = row.id;
		this.tipLabel.text = row?.content ?? "暂无提示";
	}

	clickCloseBtn(): void {
		GameApp.eventManager.emit("resumeLevel");
		super.clickCloseBtn();
	}
}
