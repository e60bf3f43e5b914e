import type { Label } from "../../engine";
import { GameApp } from "../scripts/app/GameApp";
import { Popup } from "../scripts/screens/Popup";
import { SignInType } from "../scripts/screens/signDays";

/** The hours of the large card. */
const WHOLE_DAY = 24;

/** Shows a reward that the player has just been given. */
export class AcquisitionUI extends Popup {
	/** The amount. */
	label!: Label;
	private isSeen = false;

	/** A second tap on the button that brought the reward must not take the popup away unseen. */
	override start(): void {
		this.after(0.5, () => {
			this.isSeen = true;
		});
	}

	override clickCloseBtn(): void {
		if (this.isSeen) super.clickCloseBtn();
	}

	init(type: SignInType, amount: number): void {
		GameApp.audioManager.playEffect("bianshen");
		const isCard = type === SignInType.EXPREIENCECARD;
		this.label.text = `*${amount}${isCard ? "小时" : ""}`;
		if (isCard) this.activateChild(amount === WHOLE_DAY ? "tickt_2" : "tickt_1");
		else this.activateChild(type === SignInType.TIP ? "hint" : "key");
	}

	activateChild(name: string): void {
		const child = this.node.find(`pop_bd/${name}`);
		if (child) child.active = true;
	}
}
