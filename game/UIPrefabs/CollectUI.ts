import { Component, type Label } from "../../engine";
import { GameApp } from "../scripts/app/GameApp";
import { PlatformJudge } from "../scripts/platform/PlatformJudge";
import { offerAdvertPlaces } from "../scripts/screens/advertPlaces";
import { loadCatalogueList } from "../scripts/screens/catalogueLists";
import { SelectUI } from "../scripts/screens/SelectUI";

/** Offers the lists of levels by their titles. */
export class CollectUI extends Component {
	/** The number of tickets; its parent is shown on WeChat alone. */
	LevelExperienceNode!: Label;
	private isLoading = false;

	override start(): void {
		GameApp.eventManager.emit("showInterstitialAd");
		const badge = this.LevelExperienceNode.node.parent;
		if (badge) badge.active = PlatformJudge.isWX;
		this.showRedeemRoll();
		offerAdvertPlaces(this, "msg_ad3", [this.node.find("top/btn_back"), 5]);
	}

	showRedeemRoll(): void {
		this.LevelExperienceNode.text = GameApp.dataManager.configVo.lockCount;
	}

	getNewLevelList(): void {
		this.openList("最新关卡");
	}
	getAnchorLevelList(): void {
		this.openList("主编推荐");
	}
	get80LevelList(): void {
		this.openList("八十年代");
	}
	getLigatureLevelList(): void {
		this.openList("音乐连线");
	}
	getDialogueLevelList(): void {
		this.openList("对话选择");
	}
	getMorphLevelList(): void {
		this.openList("变身改造");
	}
	getVASTLevelList(): void {
		this.openList("绝处逢生");
	}

	private openList(title: string): void {
		if (this.isLoading) return;
		this.isLoading = true;
		GameApp.audioManager.playEffect("click");
		SelectUI.selectPageIdx = 0;
		loadCatalogueList(title, () => {
			this.isLoading = false;
			if (this.node.inPlay) GameApp.uiManager?.showMainUI();
		});
	}

	clickBackBtn(): void {
		GameApp.audioManager.playEffect("click");
		GameApp.uiManager?.showUI("MainUI");
	}
}
