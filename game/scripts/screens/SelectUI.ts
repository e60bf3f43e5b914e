import {
	Component,
	clock,
	type EditBox,
	engine,
	instantiate,
	type Label,
	type Node,
	type NodeSpec,
	type Picture,
	stopTweens,
	tween,
} from "../../../engine";
import { ENUM_SELECT_TYPE } from "../app/AppConst";
import { GameApp } from "../app/GameApp";
import type { LevelConfig } from "../index";
import { hosts } from "../platform/hosts";
import { PlatformJudge } from "../platform/PlatformJudge";
import { PlatformManager } from "../platform/PlatformManager";
import { SDKManager } from "../platform/SDKManager";
import { ArrayUtil } from "../utils/ArrayUtil";
import { TweenUtil } from "../utils/TweenUtil";
import type { CirculationPageView } from "./CirculationPageView";
import { loadCatalogueList } from "./catalogueLists";
import { pageItem } from "./pageItem";
import { selectItem } from "./selectItem";
import { signMarkerShown } from "./signDays";
import { UnLockPopup } from "./UnLockPopup";

/** Levels on a page. */
const PAGE = 6;
/** The game runs at least this long before the first interstitial, in milliseconds. */
const NO_ADVERT_BEFORE = 300_000;

/** The home screen: the current list of levels, six to a page, and the way to everything else. */
export class SelectUI extends Component {
	/** The page on show, of any sign; kept while the screen is hidden. */
	static selectPageIdx = 0;

	pageView!: CirculationPageView;
	pageItem!: NodeSpec;
	selectItem!: NodeSpec;
	leftBtnNode!: Node;
	rightBtnNode!: Node;
	pageLabel!: Label;
	allLockBtnNode!: Node;
	newBtnNode!: Node;
	moreBtnNode!: Node;
	/** Stand in the places of the two buttons while their lists are shown. */
	newTab: Node | null = null;
	moreTab: Node | null = null;
	SelectPageView!: Node;
	TempItem!: Node;
	searchBtn!: EditBox;
	/** Ends a search. */
	closeSearchBtn: Node | null = null;
	LevelExperienceNode!: Label;
	/** The tags of levels, by their `state`. */
	tagSpriteFrames: (Picture | null)[] = [];
	menu: Node | null = null;
	menuBg: Node | null = null;
	guanzhuBtnNode: Node | null = null;
	/** The side-bar reward button: of all hosts but WeChat, and of WeChat. */
	rewardBtnNode: Node[] = [];
	dingYueBtnNode: Node | null = null;
	addShortcutBtnNode: Node | null = null;
	clubButton: Node | null = null;
	shiwanBtnNode: Node | null = null;
	WXUI: Node | null = null;
	bytedanceUI: Node | null = null;
	redeemBtnNode: Node | null = null;
	signUI: Node | null = null;
	signWXUI: Node | null = null;
	moreGameWXUI: Node | null = null;
	bytedanceMoreGameBtn: Node | null = null;
	btnGdjc: Node | null = null;

	/** The current list, cut into pages. */
	levelConfigArr: LevelConfig[][] = [];
	/** Every level is open for a day. */
	isAllLock = false;
	/** The first level of the list is always open. */
	isFirstLevelId = 0;
	isGettingTypeData = false;
	isShowMenu = false;
	/** The page of the ring that is in sight. */
	currentPage = 0;
	private gameClub: { show(): void; hide(): void } | null = null;
	private readonly shaking: Node[] = [];

	onLoad(): void {
		const { dataManager, eventManager } = GameApp;
		this.groupLevels();
		for (let i = 0; i < 3; i++) {
			const page = instantiate(this.pageItem);
			this.pageView.addPage(page);
			page.get(pageItem)?.init(this.groupAt(i), this);
		}
		dataManager.getTipRoll();
		this.pageView.onTurned = (page) => this.pageTurned(page);
		eventManager.on("hideRewardBtnNode", this.hideRewardBtn, this);
		eventManager.on("updateUnlockAll", this.showUI, this);
		eventManager.on("showbanner", this.showBanner, this);
		eventManager.on("hidebanner", this.hideBanner, this);
		eventManager.on("showInterstitialAd", this.showInterstitialAd, this);
		this.showListSwitches();
		this.showRewardBtn();
		if (this.redeemBtnNode) this.redeemBtnNode.active = false;
		dataManager.collection_on_off = true;
		if (this.menu) this.menu.active = PlatformJudge.isWX;
		SDKManager.getInstance().regTjEvent();
		SDKManager.getInstance().openAd("level_win");
	}

	onEnable(): void {
		this.showUI();
		GameApp.audioManager.playMusic("bgm");
		if (this.btnGdjc) this.btnGdjc.active = SDKManager.getInstance().isMoreGameBtn();
	}

	onDisable(): void {
		this.pageView.swipes = false;
		this.gameClub?.hide();
		this.stopShaking();
		this.clearSearch();
	}

	onDestroy(): void {
		for (const name of [
			"hideRewardBtnNode",
			"updateUnlockAll",
			"showbanner",
			"hidebanner",
			"showInterstitialAd",
		])
			GameApp.eventManager.remove(name);
	}

	update(): void {
		const tickets = GameApp.dataManager.configVo.lockCount;
		if (this.LevelExperienceNode.text !== `x${tickets}`) this.LevelExperienceNode.text = `x${tickets}`;
		const marked = signMarkerShown();
		for (const button of [this.signUI, this.signWXUI]) {
			const marker = button?.child("marker");
			if (marker && marker.active !== marked) marker.active = marked;
		}
	}

	/** Draws everything anew from the current list. */
	showUI(): void {
		this.after(0.1, () => this.startShaking());
		this.pageView.swipes = true;
		this.readUnlockAll();
		GameApp.eventManager.emit("updateSelectItem");
		for (const node of [this.dingYueBtnNode, this.shiwanBtnNode]) if (node) node.active = PlatformJudge.isWX;
		const browser = engine.host === "desktop-browser" || engine.host === "mobile-browser";
		const badge = this.LevelExperienceNode.node.parent;
		if (badge) badge.active = PlatformJudge.isTT || PlatformJudge.isKS || browser;
		if (PlatformJudge.isWX) this.after(0, () => this.showGameClub());
		this.groupLevels();
		this.showArrowBtn();
		this.showPageLabel();
		this.dataCommonView();
	}

	/** Whether the day on which every level is open is running; a day that has ended is closed. */
	private readUnlockAll(): void {
		const { dataManager, appConst } = GameApp;
		const group = dataManager.getGroupData();
		this.isAllLock = Math.floor(clock.date() / 1000) - group.date < appConst.unlockTime;
		this.allLockBtnNode.active = !this.isAllLock;
		if (!this.isAllLock && group.date !== 0) dataManager.reSetGroupData(group.id);
	}

	private groupLevels(): void {
		const levels = currentLevels();
		this.levelConfigArr = ArrayUtil.group(levels, PAGE);
		this.isFirstLevelId = levels[0]?.configId ?? 0;
		if (this.bytedanceMoreGameBtn)
			this.bytedanceMoreGameBtn.active = currentLevels(GameApp.dataManager.moreLevelGroup).length > 0;
	}

	// ---- pages

	private groupAt(index: number): LevelConfig[] {
		const count = this.levelConfigArr.length;
		return count ? this.levelConfigArr[((index % count) + count) % count] : [];
	}

	/** Fills the page in sight and its two neighbours. */
	dataCommonView(): void {
		const inSight = this.pageView.current;
		const at = SelectUI.selectPageIdx;
		this.updatePage(inSight, this.groupAt(at));
		this.updatePage((inSight + 1) % 3, this.groupAt(at + 1));
		this.updatePage((inSight + 2) % 3, this.groupAt(at - 1));
	}

	updatePage(page: number, group: LevelConfig[]): void {
		this.pageView.pages[page]?.get(pageItem)?.show(group);
	}

	showPageLabel(): void {
		const count = this.levelConfigArr.length;
		const at = count ? ((SelectUI.selectPageIdx % count) + count) % count : 0;
		this.pageLabel.node.active = true;
		this.pageLabel.text = count ? `${at + 1}/${count}` : "暂无关卡";
	}

	showArrowBtn(): void {
		this.leftBtnNode.active = true;
		this.rightBtnNode.active = true;
	}

	clickRightBtn(): void {
		this.click();
		this.turn(1);
	}

	clickLeftBtn(): void {
		this.click();
		this.turn(-1);
	}

	private turn(step: 1 | -1): void {
		SelectUI.selectPageIdx += step;
		this.currentPage = (this.pageView.current + step + 3) % 3;
		this.pageView.turnTo(this.currentPage, 0);
		this.showArrowBtn();
		this.showPageLabel();
		this.dataCommonView();
	}

	/** A swipe has settled on another page of the ring. */
	private pageTurned(page: number): void {
		const step = page - this.currentPage;
		SelectUI.selectPageIdx += step === -2 ? 1 : step === 2 ? -1 : step;
		this.currentPage = page;
		this.dataCommonView();
		this.showArrowBtn();
		this.showPageLabel();
	}

	// ---- lists

	clickNewBtn(): void {
		this.switchList(ENUM_SELECT_TYPE.TYPE2, 0);
	}

	clickMoreBtn(): void {
		this.switchList(ENUM_SELECT_TYPE.TYPE1, 1);
	}

	private switchList(type: ENUM_SELECT_TYPE, title: number): void {
		if (this.isGettingTypeData) return;
		this.isGettingTypeData = true;
		GameApp.dataManager.selectType = type;
		this.showListSwitches();
		this.click();
		SelectUI.selectPageIdx = 0;
		loadCatalogueList(GameApp.dataManager.collection[title], () => {
			this.isGettingTypeData = false;
			this.showListSwitches();
			if (this.node.inPlay) this.showUI();
		});
	}

	/** Marks the tab of the list on show; the other one can be pressed. */
	private showListSwitches(): void {
		const newest = GameApp.dataManager.selectType === ENUM_SELECT_TYPE.TYPE2;
		this.newBtnNode.active = !newest;
		this.moreBtnNode.active = newest;
		if (this.newTab) this.newTab.active = newest;
		if (this.moreTab) this.moreTab.active = !newest;
	}

	// ---- search

	/** Shows the levels of the current list that a number or a piece of a name fits. */
	search(): void {
		const text = `${this.searchBtn.text}`.trim();
		if (text === "") {
			this.closeEditBox();
			return;
		}
		const levels = this.levelConfigArr.flat();
		const hits = /^\d+$/.test(text)
			? levels.filter((level) => level.configId === Number(text))
			: /^[一-龥]+$/.test(text)
				? levels.filter((level) => level.levelName.includes(text))
				: [];
		const list = this.TempItem.find("view/content");
		list?.destroyAllChildren();
		this.showHits(hits.length > 0);
		if (this.closeSearchBtn) this.closeSearchBtn.active = true;
		if (!hits.length) GameApp.uiManager?.showToast("没有找到这个关卡，换个词试试");
		for (const level of hits) {
			const item = instantiate(this.selectItem);
			list?.addChild(item);
			item.get(selectItem)?.init(level, this);
		}
	}

	closeEditBox(): void {
		this.clearSearch();
		this.showUI();
	}

	private clearSearch(): void {
		this.showHits(false);
		if (this.closeSearchBtn) this.closeSearchBtn.active = false;
		this.searchBtn.text = "";
		this.TempItem.find("view/content")?.destroyAllChildren();
	}

	/** The hits stand in the place of the pages. */
	private showHits(shown: boolean): void {
		this.TempItem.active = shown;
		this.SelectPageView.active = !shown;
	}

	// ---- buttons that lead elsewhere

	clickUnLockBtn(): void {
		this.click();
		GameApp.uiManager?.showPopup("UnLockPopup", (popup) => popup.get(UnLockPopup)?.init(null));
	}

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

	clickZhuxiaoBtnNode(): void {
		this.clickBackBtn();
	}

	clickBackBtn(): void {
		this.click();
		GameApp.uiManager?.showUI(GameApp.dataManager.collection_on_off ? "CollectUI" : "MainUI");
	}

	private open(popup: string, replaceOthers: boolean): void {
		this.click();
		GameApp.uiManager?.showPopup(popup, undefined, replaceOthers);
	}

	private click(): void {
		GameApp.audioManager.playEffect("click");
	}

	// ---- menu and follow panel of one host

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
		const taken = GameApp.dataManager.configVo.isRewardState === 2;
		const show = () => {
			const button = this.rewardBtn();
			if (!button) return;
			button.active = true;
			TweenUtil.shakeAction(0, 10, 0.5).on(button).start();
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

	// ---- buttons that draw the eye

	private startShaking(): void {
		this.stopShaking();
		for (const node of [this.moreBtnNode, this.newBtnNode, this.menu, this.redeemBtnNode, this.signUI]) {
			if (!node?.inPlay) continue;
			this.shaking.push(node);
			tween(node).forever(tween().then(TweenUtil.SHAKING_SLOW()).then(TweenUtil.SHAKING_SLOW2())).start();
		}
	}

	private stopShaking(): void {
		for (const node of this.shaking) {
			stopTweens(node);
			node.scale = 1;
		}
		this.shaking.length = 0;
	}
}

/** The levels of a group that the current list shows, in its order. */
export function currentLevels(group?: string): LevelConfig[] {
	const { dataManager } = GameApp;
	return dataManager.levelList.length
		? dataManager.getLevelConfigByType2(dataManager.levelList, group)
		: dataManager.getLevelConfigByType(group);
}
