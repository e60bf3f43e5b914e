import { Label, type Node, type Picture, type Sprite, Toggle } from "../../../engine";
import { GameApp } from "../app/GameApp";
import { hosts } from "../platform/hosts";
import { PlatformJudge } from "../platform/PlatformJudge";
import { SDKManager } from "../platform/SDKManager";
import { Popup } from "./Popup";

/** What each toggle of "结算调整" makes of every result. */
const SETTLEMENTS: Record<string, number> = { toggle1: -1, toggle2: 0, toggle3: 1 };

/** Music, effects, the player's account; and the developers' switches, hidden from players. */
export class SetPopup extends Popup {
	musicBd!: Sprite;
	soundBd!: Sprite;
	/** The switch, off and on. */
	bdSpriteFrames: Picture[] = [];
	openIdLabel!: Label;
	copyBtnNode!: Node;
	labelEmail!: Label;

	jumpBtnNode!: Node;
	aiBtnNode!: Node;
	rePlayBtnNode!: Node;
	levelPlaceBtn!: Node;
	sortBtn!: Node;
	Settlement!: Node;
	/** The level-ordering panel. */
	sortNode!: Node;

	override start(): void {
		this.showUI();
		this.showAiBtn();
		this.showJumpBtn();
		this.showRePlayBtn();
		this.showLevelPlaceBtn();
		this.sortBtn.active = GameApp.dataManager.isShowWebBtn || GameApp.dataManager.isOpenGM;
		this.showSettlement();
		this.showOpenId();
		this.showEmail();
	}

	showUI(): void {
		const { music, effect } = GameApp.dataManager.configVo;
		this.musicBd.picture = this.bdSpriteFrames[music ? 1 : 0];
		this.soundBd.picture = this.bdSpriteFrames[effect ? 1 : 0];
	}

	private showEmail(): void {
		const channel = SDKManager.getInstance().getChannel();
		const isShown = channel.includes("oppo") || channel.includes("vivo");
		this.labelEmail.text = isShown ? `邮箱：${SDKManager.getInstance().getEmail()}` : "";
	}

	showOpenId(): void {
		const { openId } = GameApp.dataManager;
		const isShown = openId !== "" && PlatformJudge.isWX;
		this.openIdLabel.node.active = isShown;
		this.copyBtnNode.active = isShown;
		this.openIdLabel.text = `账号:${openId}`;
	}

	clickMusicBtn(): void {
		this.click();
		GameApp.dataManager.toggleMusic();
		this.showUI();
	}

	clickSoundBtn(): void {
		this.click();
		GameApp.dataManager.toggleEffect();
		this.showUI();
	}

	clickCopyBtn(): void {
		this.click();
		hosts.copyText(GameApp.dataManager.openId, (isCopied) => {
			if (isCopied) GameApp.uiManager?.showToast("复制成功");
			else console.info("复制失败");
		});
	}

	// ---- developers' rows

	/** With the debug buttons on, a row names what a press does; in developer mode it keeps its first text. */
	private showRow(row: Node, what: string, isOn: boolean, isNamed = GameApp.dataManager.isShowWebBtn): void {
		row.active = isNamed || GameApp.dataManager.isOpenGM;
		const label = row.children[0]?.get(Label);
		if (label && isNamed) label.text = `${isOn ? "关闭" : "开启"}${what}`;
	}

	showJumpBtn(): void {
		this.showRow(this.jumpBtnNode, "自动跳关", GameApp.dataManager.configVo.isJumpLevel);
	}

	showAiBtn(isOffered = GameApp.dataManager.isEnableAI): void {
		const { isShowWebBtn, isAiPlay } = GameApp.dataManager;
		this.showRow(this.aiBtnNode, "AI自动玩游戏", isAiPlay, isShowWebBtn && isOffered);
	}

	showRePlayBtn(): void {
		this.showRow(this.rePlayBtnNode, "关卡内重玩", GameApp.dataManager.isShowRePlay);
	}

	showLevelPlaceBtn(): void {
		this.showRow(this.levelPlaceBtn, "展示关卡位置", GameApp.dataManager.isShowLevelPlaceBtn);
	}

	clickJumpBtn(): void {
		this.click();
		GameApp.dataManager.updateJumpState();
		this.showJumpBtn();
	}

	clickAiBtn(): void {
		this.flip("isAiPlay");
		this.showAiBtn();
	}

	clickRePlayBtn(): void {
		this.flip("isShowRePlay");
		this.showRePlayBtn();
	}

	clickLevelPlaceBtn(): void {
		this.flip("isShowLevelPlaceBtn");
		this.showLevelPlaceBtn();
	}

	private flip(name: "isAiPlay" | "isShowRePlay" | "isShowLevelPlaceBtn"): void {
		this.click();
		GameApp.dataManager[name] = !GameApp.dataManager[name];
	}

	private showSettlement(): void {
		const { isShowWebBtn, isOpenGM, isSettlement } = GameApp.dataManager;
		this.Settlement.active = isShowWebBtn || isOpenGM;
		if (!isShowWebBtn) return;
		for (const toggle of this.Settlement.descendants().flatMap((node) => node.getAll(Toggle)))
			toggle.checked = SETTLEMENTS[toggle.node.name] === isSettlement;
	}

	/** Who forces the results may have the game played by itself, too. */
	clickSettlement(toggle: Toggle): void {
		this.showAiBtn(true);
		if (toggle.checked) GameApp.dataManager.isSettlement = SETTLEMENTS[toggle.node.name];
	}

	showSort(): void {
		this.sortNode.active = GameApp.dataManager.isShowWebBtn;
	}
}
