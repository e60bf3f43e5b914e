import { Component, engine, type Node, stopTweens, tween } from "../../../engine";
import { GameApp } from "../app/GameApp";
import { hasServices } from "../platform/hostServices";
import { hosts } from "../platform/hosts";
import { PlatformJudge } from "../platform/PlatformJudge";
import { PlatformManager } from "../platform/PlatformManager";
import { SDKManager } from "../platform/SDKManager";
import { TweenUtil } from "../utils/TweenUtil";
import { signMarkerShown } from "./signDays";

/** The game runs at least this long before the first interstitial, in milliseconds. */
const NO_ADVERT_BEFORE = 300_000;

/** What the home screen offers besides levels: rewards, adverts, pages. Most of it depends on the host. */
export abstract class HostEntries extends Component {
	menu: Node | null = null;
	menuBg: Node | null = null;
	guanzhuBtnNode: Node | null = null;
	/** The side-bar reward button: of all hosts but WeChat, and of WeChat. */
	rewardBtnNode: Node[] = [];
	dingYueBtnNode: Node | null = null;
	/** The way to a shortcut on the desktop, for the hosts that make one. WeChat's menu has its own. */
	addShortcutBtnNode: Node | null = null;
	clubButton: Node | null = null;
	shiwanBtnNode: Node | null = null;
	WXUI: Node | null = null;
	bytedanceUI: Node | null = null;
	redeemBtnNode: Node | null = null;
	signUI: Node | null = null;
	signWXUI: Node | null = null;
	/** The ways to the extra levels, of WeChat and of Douyin. */
	moreGameWXUI: Node | null = null;
	bytedanceMoreGameBtn: Node | null = null;
	/** The ways to the host's privacy policy and user agreement: of all hosts but WeChat, and in WeChat's menu. */
	hostPages: Node | null = null;
	menuHostPages: Node[] = [];
	btnGdjc: Node | null = null;

	isShowMenu = false;
	private gameClub: { show(): void; hide(): void } | null = null;

	override onLoad(): void {
		const { eventManager } = GameApp;
		eventManager.on("hideRewardBtnNode", this.hideRewardBtn, this);
		eventManager.on("showbanner", this.showBanner, this);
		eventManager.on("hidebanner", this.hideBanner, this);
		eventManager.on("showInterstitialAd", this.showInterstitialAd, this);
		this.showRewardBtn();
		if (this.redeemBtnNode) this.redeemBtnNode.active = false;
		if (this.menu) this.menu.active = PlatformJudge.isWX;
		this.showAddShortcut();
	}

	override onEnable(): void {
		if (this.btnGdjc) this.btnGdjc.active = SDKManager.getInstance().isMoreGameBtn();
		for (const node of this.menuHostPages) node.active = hasServices();
		if (this.hostPages) this.hostPages.active = hasServices() && !PlatformJudge.isWX;
	}

	override onDisable(): void {
		this.gameClub?.hide();
	}

	override onDestroy(): void {
		GameApp.eventManager.forget(this);
	}

	override update(): void {
		const marked = signMarkerShown();
		for (const button of [this.signUI, this.signWXUI]) {
			const marker = button?.child("marker");
			if (marker && marker.active !== marked) marker.active = marked;
		}
	}

	protected showHostButtons(): void {
		for (const node of [this.dingYueBtnNode, this.shiwanBtnNode]) if (node) node.active = PlatformJudge.isWX;
		if (PlatformJudge.isWX) this.after(0, () => this.showGameClub());
	}

	// ---- buttons that lead elsewhere

	showSignInBtnNode(): void {
		this.open("SignInView", false);
	}

	clickRewardBtn(): void {
		this.open("SidebarPopup", true);
	}

	showBytedanceMoreGameBtnNode(): void {
		this.open("MoreGamePopup", false);
	}

	showWXAddShortcutBtnNode(): void {
		this.open("WXShortcut", false);
	}

	showRedeemView(): void {
		this.open("RedeemUI", false);
	}

	clickDingYueBtn(): void {
		this.open("DingYuePopup", true);
	}

	clickShiWanBtn(): void {
		this.click();
		if (!PlatformJudge.isWX) return;
		if (GameApp.dataManager.wonderfulGameArray.length) GameApp.uiManager?.showPopup("TryPlayPopup");
		else GameApp.uiManager?.showToast("更多精彩未配置");
	}

	clickAddShortcutBtnNode(): void {
		SDKManager.getInstance().addShortcut();
	}

	clickGdjcBtnNode(): void {
		SDKManager.getInstance().openMoreGame();
	}

	clickYszcBtnNode(): void {
		SDKManager.getInstance().openYszc();
	}

	clickYhxyBtnNode(): void {
		SDKManager.getInstance().openYhxy();
	}

	private open(popup: string, replaceOthers: boolean): void {
		this.click();
		GameApp.uiManager?.showPopup(popup, undefined, replaceOthers);
	}

	protected click(): void {
		GameApp.audioManager.playEffect("click");
	}

	// ---- menu and follow panel

	showMenu(): void {
		const { menuBg } = this;
		const fold = menuBg?.children[0];
		if (!menuBg || !fold) return;
		stopTweens(fold);
		if (this.isShowMenu) {
			this.isShowMenu = false;
			tween(fold)
				.to(0.15, { scaleY: 0 })
				.call(() => {
					menuBg.active = false;
				})
				.start();
			return;
		}
		this.isShowMenu = true;
		this.click();
		menuBg.active = true;
		fold.scaleY = 0;
		tween(fold).to(0.15, { scaleY: 1 }).start();
	}

	showWXQRCode(): void {
		const marker = this.guanzhuBtnNode?.child("marker");
		if (marker) marker.active = false;
		if (!this.rewardBtn()?.inPlay) this.markMenu(false);
		this.click();
		const mask = this.menuBg?.child("QRCodeMask");
		const panel = mask?.child("WXQRCode");
		if (!mask || !panel) return;
		mask.active = true;
		panel.scaleY = 0;
		tween(panel).to(0.25, { scaleY: 1 }).start();
	}

	hideWXQRCode(): void {
		this.click();
		const mask = this.menuBg?.child("QRCodeMask");
		const panel = mask?.child("WXQRCode");
		if (!mask || !panel) return;
		tween(panel)
			.to(0.25, { scaleY: 0 })
			.call(() => {
				mask.active = false;
			})
			.start();
	}

	private markMenu(shown: boolean): void {
		const marker = this.menu?.child("marker");
		if (marker) marker.active = shown;
	}

	// ---- reward button and host groups

	showAddShortcut(): void {
		const { isOppo, isVivo } = PlatformJudge;
		if (this.addShortcutBtnNode) this.addShortcutBtnNode.active = isOppo || isVivo;
	}

	private rewardBtn(): Node | null {
		return this.rewardBtnNode[PlatformJudge.isWX ? 1 : 0] ?? null;
	}

	private showRewardBtn(): void {
		const { isTT, isWX } = PlatformJudge;
		if (isTT || isWX) {
			if (this.bytedanceUI) this.bytedanceUI.active = isTT;
			if (this.WXUI) this.WXUI.active = isWX;
		}
		for (const node of this.rewardBtnNode) if (node) node.active = false;
		for (const more of [this.moreGameWXUI, this.bytedanceMoreGameBtn]) if (more) shake(more);
		const taken = GameApp.dataManager.configVo.isRewardState === 2;
		const show = () => {
			const button = this.rewardBtn();
			if (!button) return;
			button.active = true;
			shake(button);
		};
		if (isTT && !taken) hosts.hasSidebar((there) => there && show());
		else if (isWX && !taken) show();
		else if (isWX) this.markMenu(!this.guanzhuBtnNode?.child("marker")?.active);
	}

	private hideRewardBtn(): void {
		const button = this.rewardBtn();
		if (button) button.active = false;
	}

	private showGameClub(): void {
		if (!this.clubButton) return;
		this.gameClub ??= hosts.createGameClub(this.clubButton);
		this.gameClub?.show();
	}

	private showBanner(): void {
		if (PlatformJudge.isWX) PlatformManager.getInstance().showBanner();
	}

	private hideBanner(): void {
		if (PlatformJudge.isWX) PlatformManager.getInstance().hideBanner({ tryDestroy: true });
	}

	private showInterstitialAd(): void {
		const { isWX, isTT, isKS } = PlatformJudge;
		if (engine.runningTime > NO_ADVERT_BEFORE && (isWX || isTT || isKS))
			PlatformManager.getInstance().showInterstitialAd();
	}
}

/** Draws the eye to a button for as long as it is there. */
function shake(button: Node): void {
	TweenUtil.shakeAction(0, 10, 0.5).on(button).start();
}
