import type { Label, Node } from "../../../engine";
import { GameApp } from "../app/GameApp";
import type { LevelConfig } from "../data/tables";
import { HostRewardPopup } from "./HostRewardPopup";
import { openLevel } from "./openLevel";
import { reportVideo, watchVideo } from "./watchVideo";

/** Opens a locked level with a ticket or a video, or all levels for a day with three videos. */
export class UnLockPopup extends HostRewardPopup {
	adTagNode!: Node;
	/** Its parent is the ticket badge. */
	tiYanCountLabel!: Label;
	countLabel!: Label;
	/** "提前体验" */
	btn1!: Node;
	/** "全部解锁" */
	btn2!: Node;
	config: LevelConfig | null = null;

	init(config: LevelConfig | null): void {
		this.config = config;
		this.btn1.active = config !== null;
		this.btn2.active = true;
		this.showHostRewards();
	}

	override start(): void {
		GameApp.eventManager.emit("hidebanner");
		GameApp.eventManager.emit("showbanner");
		this.showUI();
	}

	showUI(): void {
		const data = GameApp.dataManager;
		const tickets = data.configVo.lockCount;
		this.adTagNode.active = tickets <= 0;
		const badge = this.tiYanCountLabel.node.parent;
		if (badge) badge.active = tickets > 0;
		this.tiYanCountLabel.text = `${tickets}`;
		this.countLabel.text = `(${data.getGroupData().num}/3)`;
	}

	clickTiQianBtn(): void {
		this.click();
		const { config } = this;
		const data = GameApp.dataManager;
		if (!config) return;
		if (data.configVo.lockCount > 0) {
			data.updateLockCount(-1);
			reportVideo(config, "免费体验");
			this.unlock(config);
			return;
		}
		watchVideo(() => {
			reportVideo(config, "视频体验");
			this.unlock(config);
		});
	}

	clickAllBtn(): void {
		this.click();
		watchVideo(() => {
			const data = GameApp.dataManager;
			reportVideo(`全部解锁${data.getGroupData().num}`, "解锁");
			data.updateGroupData();
			const isOpen = data.getGroupData().num === 0;
			if (isOpen) {
				GameApp.eventManager.emit("updateUnlockAll");
				GameApp.uiManager?.showToast("全部关卡都打开了，24小时内随便玩！");
			}
			if (!this.valid) return;
			this.showUI();
			if (!isOpen) return;
			if (this.config) this.enterLevel(this.config);
			else this.close();
		});
	}

	/** The level is open from now on, also when it can't be fetched. */
	private unlock(config: LevelConfig): void {
		GameApp.dataManager.upadteLevelData(config.configId, 1);
		GameApp.eventManager.emit("updateUnlockAll");
		if (this.valid) this.enterLevel(config);
	}

	private enterLevel(config: LevelConfig): void {
		GameApp.eventManager.emit("hidebanner");
		this.close();
		openLevel(config);
	}

	override clickCloseBtn(): void {
		super.clickCloseBtn();
		GameApp.eventManager.emit("hidebanner");
	}
}
