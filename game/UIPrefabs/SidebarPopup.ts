import type { Node } from "../../engine";
import { GameApp } from "../scripts/app/GameApp";
import { hosts } from "../scripts/platform/hosts";
import { PlatformJudge } from "../scripts/platform/PlatformJudge";
import { Popup } from "../scripts/screens/Popup";

/** Today's reward is taken. */
const TAKEN = 2;

/** A ticket a day for those who come in by the host's side bar, or keep the game in the host's own list. */
export class SidebarPopup extends Popup {
	/** "进入侧边栏" */
	jumpBtn!: Node;
	/** "领取奖励" */
	getBtn!: Node;
	/** The same on WeChat. */
	wxGetBtn!: Node;
	private stopListening: (() => void) | null = null;

	override start(): void {
		this.showUI();
		const { isWX } = PlatformJudge;
		const [panel, guide] = [this.node.child("pop_bd"), this.node.child("zhuo_mian3")];
		if (panel) panel.active = !isWX;
		if (guide) guide.active = isWX;
		if (isWX) {
			this.stopListening = hosts.onReturn(() => this.iniTed());
			this.iniTed();
			this.every(1, () => this.iniTed());
		} else GameApp.eventManager.on("showSidebar", this.showUI, this);
	}

	override onDisable(): void {
		GameApp.eventManager.forget(this);
	}

	override onDestroy(): void {
		this.stopListening?.();
	}

	private get isTaken(): boolean {
		return GameApp.dataManager.configVo.isRewardState === TAKEN;
	}

	showUI(): void {
		const isFromSidebar = GameApp.dataManager.launch_from === "homepage";
		this.getBtn.active = isFromSidebar && !this.isTaken;
		this.jumpBtn.active = !isFromSidebar;
	}

	/** Asks WeChat whether the player keeps the game in the list; then there is something to take. */
	iniTed(): void {
		if (this.isTaken || this.wxGetBtn.active) return;
		hosts.isInPlayersList((isThere) => {
			if (isThere && !this.isTaken && this.valid) this.wxGetBtn.active = true;
		});
	}

	onClickJump(): void {
		this.click();
		if (!PlatformJudge.isTT) return;
		hosts.openSidebar((isOpen) => {
			if (!isOpen) GameApp.uiManager?.showToast("进入侧边栏失败");
		});
	}

	onClickGet(): void {
		this.click();
		if (!this.isTaken) {
			GameApp.dataManager.updateisRewardState(TAKEN);
			GameApp.dataManager.updateLockCount(1);
			GameApp.eventManager.emit("hideRewardBtnNode");
			GameApp.uiManager?.showToast("恭喜获得提前体验次数+1");
		}
		this.close();
	}
}
