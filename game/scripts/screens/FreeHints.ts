import type { Label, Node } from "../../../engine";
import { GameApp } from "../app/GameApp";

/** The badge with the player's free hints. */
export class FreeHints {
	constructor(
		private readonly badge: Node,
		private readonly label: Label,
	) {}

	/** Shows how many there are, and nothing when there are none. */
	show(): void {
		const count = GameApp.dataManager.isTipRoll;
		if (this.badge.active !== count > 0) this.badge.active = count > 0;
		if (this.label.text !== `${count}`) this.label.text = `${count}`;
	}

	/** Spends one; false when there is none. */
	spend(): boolean {
		const data = GameApp.dataManager;
		// One may have been earned or spent in another tab.
		data.getTipRoll();
		if (data.isTipRoll <= 0) return false;
		data.setTipRoll(data.isTipRoll - 1);
		this.show();
		return true;
	}
}
