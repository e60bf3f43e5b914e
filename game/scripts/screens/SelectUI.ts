import {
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
import { GameApp } from "../app/GameApp";
import type { LevelConfig } from "../data/tables";
import { PlatformJudge } from "../platform/PlatformJudge";
import { SDKManager } from "../platform/SDKManager";
import { ArrayUtil } from "../utils/ArrayUtil";
import { TweenUtil } from "../utils/TweenUtil";
import type { CirculationPageView } from "./CirculationPageView";
import { loadCatalogueList } from "./catalogueLists";
import { HostEntries } from "./HostEntries";
import { PAGE, pageItem } from "./pageItem";
import { fitting, SearchHits } from "./SearchHits";
import { UnLockPopup } from "./UnLockPopup";

/** The title, as long as the tabs say which list is shown. */
const TITLE = "选择关卡";
/** Seconds from the first page to its neighbours. */
const NEIGHBOURS = 0.4;

/** The home screen: the current list of levels, six to a page, and the way to everything else. */
export class SelectUI extends HostEntries {
	/** The page on show, of any sign; kept while the screen is hidden. */
	static selectPageIdx = 0;

	pageView!: CirculationPageView;
	pageItem!: NodeSpec;
	selectItem!: NodeSpec;
	leftBtnNode!: Node;
	rightBtnNode!: Node;
	pageLabel!: Label;
	titleLabel: Label | null = null;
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

	/** The current list, cut into pages. */
	levelConfigArr: LevelConfig[][] = [];
	/** Every level is open for a day. */
	isAllLock = false;
	/** The first level of the list is always open. */
	isFirstLevelId = 0;
	isGettingTypeData = false;
	/** The page of the ring that is in sight. */
	currentPage = 0;
	private hits!: SearchHits;
	private readonly shaking: Node[] = [];

	onLoad(): void {
		const { dataManager, eventManager } = GameApp;
		this.hits = new SearchHits(this.TempItem);
		for (let i = 0; i < 3; i++) {
			const page = instantiate(this.pageItem);
			this.pageView.addPage(page);
			page.get(pageItem)?.init(this);
		}
		dataManager.getTipRoll();
		this.pageView.onTurned = (page) => this.pageTurned(page);
		eventManager.on("updateUnlockAll", this.showUI, this);
		this.showListSwitches();
		super.onLoad();
		dataManager.collection_on_off = true;
		SDKManager.getInstance().regTjEvent();
		SDKManager.getInstance().openAd("level_win");
	}

	onEnable(): void {
		this.showUI();
		GameApp.audioManager.playMusic("bgm");
		super.onEnable();
	}

	onDisable(): void {
		super.onDisable();
		this.pageView.swipes = false;
		this.stopShaking();
		this.clearSearch();
	}

	onDestroy(): void {
		super.onDestroy();
		GameApp.eventManager.remove("updateUnlockAll");
	}

	update(): void {
		const tickets = GameApp.dataManager.configVo.lockCount;
		if (this.LevelExperienceNode.text !== `x${tickets}`) this.LevelExperienceNode.text = `x${tickets}`;
		// The finger scrolls what has been found.
		if (this.hits.pages) this.showPageLabel();
		super.update();
	}

	/** Draws everything anew from the current list. */
	showUI(): void {
		this.showListSwitches();
		this.after(0.1, () => this.startShaking());
		this.readUnlockAll();
		GameApp.eventManager.emit("updateSelectItem");
		this.showHostButtons();
		const browser = engine.host === "desktop-browser" || engine.host === "mobile-browser";
		const badge = this.LevelExperienceNode.node.parent;
		if (badge) badge.active = PlatformJudge.isTT || PlatformJudge.isKS || browser;
		this.groupLevels();
		this.showArrowBtn();
		this.showPageLabel();
		this.updatePage(this.pageView.current, this.groupAt(SelectUI.selectPageIdx));
		// What is seen first comes first. The finger turns pages when there is something on them.
		this.pageView.swipes = false;
		this.after(NEIGHBOURS, () => this.showNeighbours());
	}

	/** Fills the pages beside the one in sight, unless the player waits for something else. */
	private showNeighbours(): void {
		if (GameApp.uiManager?.loadingMask.active) {
			this.after(NEIGHBOURS, () => this.showNeighbours());
			return;
		}
		this.dataCommonView();
		this.pageView.swipes = true;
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
		const levels = GameApp.dataManager.currentLevels();
		this.levelConfigArr = ArrayUtil.group(levels, PAGE);
		this.isFirstLevelId = levels[0]?.configId ?? 0;
		const extra = GameApp.dataManager.currentLevels(GameApp.dataManager.moreLevelGroup);
		for (const button of [this.moreGameWXUI, this.bytedanceMoreGameBtn])
			if (button) button.active = extra.length > 0;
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

	/** Says which page is in sight: of the list, or of what a search has found. */
	showPageLabel(): void {
		const { hits } = this;
		const count = hits.pages || this.levelConfigArr.length;
		const at = hits.pages ? hits.page : (SelectUI.selectPageIdx % count) + count;
		const text = count ? `${(at % count) + 1}/${count}` : "暂无关卡";
		this.pageLabel.node.active = true;
		if (this.pageLabel.text !== text) this.pageLabel.text = text;
	}

	/** The list goes round; a single page of hits leads nowhere. */
	showArrowBtn(): void {
		this.leftBtnNode.active = this.hits.pages !== 1;
		this.rightBtnNode.active = this.hits.pages !== 1;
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
		if (this.hits.pages) {
			this.hits.turn(step);
			return;
		}
		this.clearSearch();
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
		this.switchList("最新关卡");
	}

	clickMoreBtn(): void {
		this.switchList("主编推荐");
	}

	private switchList(title: string): void {
		if (this.isGettingTypeData) return;
		this.isGettingTypeData = true;
		this.showListSwitches();
		this.click();
		SelectUI.selectPageIdx = 0;
		loadCatalogueList(title, () => {
			this.isGettingTypeData = false;
			this.showListSwitches();
			if (this.node.inPlay) this.closeEditBox();
		});
	}

	/** Marks the tab of the list on show; the other one can be pressed. A list without a tab is named in the title. */
	private showListSwitches(): void {
		const { collection } = GameApp.dataManager;
		const [isNewest, isBest] = [0, 1].map((i) => GameApp.appConst.SceneId === collection[i]);
		this.newBtnNode.active = !isNewest;
		this.moreBtnNode.active = !isBest;
		if (this.newTab) this.newTab.active = isNewest;
		if (this.moreTab) this.moreTab.active = isBest;
		const hasNoTab = collection.slice(2).some((title) => title === GameApp.appConst.SceneId);
		if (this.titleLabel) this.titleLabel.text = hasNoTab ? GameApp.appConst.SceneId : TITLE;
	}

	// ---- search

	/** Shows the levels of the current list that a number or a piece of a name fits. */
	search(): void {
		const text = `${this.searchBtn.text}`.trim();
		if (text === "") {
			this.closeEditBox();
			return;
		}
		this.hits.show(fitting(text, this.levelConfigArr.flat()), this);
		// They stand in the place of the pages.
		this.SelectPageView.active = !this.hits.pages;
		if (this.closeSearchBtn) this.closeSearchBtn.active = true;
		if (!this.hits.pages) GameApp.uiManager?.showToast("没有找到这个关卡，换个词试试");
		this.showArrowBtn();
		this.showPageLabel();
	}

	closeEditBox(): void {
		this.clearSearch();
		this.showUI();
	}

	private clearSearch(): void {
		this.hits.clear();
		this.SelectPageView.active = true;
		if (this.closeSearchBtn) this.closeSearchBtn.active = false;
		this.searchBtn.text = "";
	}

	// ---- ways out

	clickUnLockBtn(): void {
		this.click();
		GameApp.uiManager?.showPopup("UnLockPopup", (popup) => popup.get(UnLockPopup)?.init(null));
	}

	clickZhuxiaoBtnNode(): void {
		this.clickBackBtn();
	}

	clickBackBtn(): void {
		this.click();
		GameApp.uiManager?.showUI(GameApp.dataManager.collection_on_off ? "CollectUI" : "MainUI");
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
