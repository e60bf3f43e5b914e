import type { Label } from "../../../engine";
import { GameApp } from "../app/GameApp";
import { Popup } from "./Popup";
import type { TipData } from "./TipRows";

/** Shows one step. */
export class TipPopupC extends Popup {
	tipLabel!: Label;

	init(row: TipData | null): void {
		this.tipLabel.text = row?.content ?? "暂无提示";
	}

	override clickCloseBtn(): void {
		GameApp.eventManager.emit("resumeLevel");
		super.clickCloseBtn();
	}
}
