import type { Node } from "../../../engine";
import { GameApp } from "../app/GameApp";
import { PlatformJudge } from "../platform/PlatformJudge";
import { SDKManager } from "../platform/SDKManager";
import { Popup } from "./Popup";

/** Popups that also offer the host's side-bar reward and the desktop shortcut. */
export abstract class HostRewardPopup extends Popup {
	icn_reward: Node | null = null;
	icn_rewardBy: Node | null = null;
	tianjia: Node | null = null;

	protected showHostRewards(): void {
		if (this.icn_reward) this.icn_reward.active = PlatformJudge.isWX;
		if (this.icn_rewardBy) this.icn_rewardBy.active = PlatformJudge.isTT;
		if (this.tianjia) this.tianjia.active = PlatformJudge.isOppo || PlatformJudge.isVivo;
		for (const node of [this.tianjia, this.icn_reward, this.icn_rewardBy]) this.shakeForever(node);
	}

	clickRewardBtn(): void {
		this.click();
		GameApp.uiManager?.showPopup("SidebarPopup", undefined, false);
	}

	showAddShortcutBtnNode(): void {
		SDKManager.getInstance().addShortcut();
	}
}
