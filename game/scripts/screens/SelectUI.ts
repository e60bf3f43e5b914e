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
import { ENUM_SELECT_TYPE } from "../app/AppConst";
import { GameApp } from "../app/GameApp";
import { PAGE } from "../data/levelPage";
import type { LevelConfig } from "../data/tables";
import { PlatformJudge } from "../platform/PlatformJudge";
import { SDKManager } from "../platform/SDKManager";
import { ArrayUtil } from "../utils/ArrayUtil";
import { TweenUtil } from "../utils/TweenUtil";
import { offerAdvertPlaces } from "./advertPlaces";
import type { CirculationPageView } from "./CirculationPageView";
import { loadCatalogueList } from "./catalogueLists";
import { HostEntries } from "./HostEntries";
import { pageItem } from "./pageItem";
import { fitting, SearchHits } from "./SearchHits";
import { UnLockPopup } from "./UnLockPopup";

/** Seconds from the pictures of the page in sight to those of its neighbours. */
const NEIGHBOURS = 0.4;

/** The home screen: the current list of levels, `PAGE` of them at a time, and the way to everything else. */
export class SelectUI extends HostEntries {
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
	/** Stand in the places of the two buttons, and name the list that is shown. */
	newTab: Label | null = null;
	moreTab: Label | null = null;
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

	override onLoad(): void {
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

	override onEnable(): void {
		this.showUI();
		GameApp.audioManager.playMusic("bgm");
		super.onEnable();
		offerAdvertPlaces(this, "msg_ad4", [this.signUI, 20], [this.moreBtnNode]);
	}

	override onDisable(): void {
		super.onDisable();
		this.pageView.swipes = false;
		this.stopShaking();
		this.clearSearch();
	}

	override update(): void {
		const tickets = GameApp.dataManager.configVo.lockCount;
		if (this.LevelExperienceNode.text !== `${tickets}`) this.LevelExperienceNode.text = `${tickets}`;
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
		this.dataCommonView(false);
		this.pageView.swipes = true;
		// The pictures that are seen first come first.
		this.after(NEIGHBOURS, () => this.showNeighbours());
	}

	/** Fetches the pictures of the pages beside the one in sight, unless the player waits for something else. */
	private showNeighbours(): void {
		if (GameApp.uiManager?.loadingMask.active) {
			this.after(NEIGHBOURS, () => this.showNeighbours());
			return;
		}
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

	/** Fills the page in sight and its two neighbours, whose pictures can be left for later. */
	dataCommonView(withAllPictures = true): void {
		const inSight = this.pageView.current;
		const at = SelectUI.selectPageIdx;
		this.updatePage(inSight, this.groupAt(at));
		this.updatePage((inSight + 1) % 3, this.groupAt(at + 1), withAllPictures);
		this.updatePage((inSight + 2) % 3, this.groupAt(at - 1), withAllPictures);
	}

	updatePage(page: number, group: LevelConfig[], withPictures = true): void {
		this.pageView.pages[page]?.get(pageItem)?.show(group, withPictures);
	}

	/** Says which page of the list is in sight. */
	showPageLabel(): void {
		const count = this.levelConfigArr.length;
		const at = ((SelectUI.selectPageIdx % count) + count) % count;
		this.pageLabel.node.active = true;
		this.pageLabel.text = count ? `${at + 1}/${count}` : "暂无关卡";
	}

	/** The list goes round. */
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

	/** An arrow leads on in the list, also from what a search has found. */
	private turn(step: 1 | -1): void {
		this.clearSearch();
		const page = (this.pageView.current + step + 3) % 3;
		this.pageView.turnTo(page, 0);
		this.showTurned(page, step);
	}

	/** A swipe has settled on another page of the ring. */
	private pageTurned(page: number): void {
		const step = page - this.currentPage;
		this.showTurned(page, step === -2 ? 1 : step === 2 ? -1 : step);
	}

	private showTurned(page: number, step: number): void {
		SelectUI.selectPageIdx += step;
		this.currentPage = page;
		GameApp.dataManager.updateSelectPageIndex(undefined, SelectUI.selectPageIdx);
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
		this.click();
		SelectUI.selectPageIdx = 0;
		loadCatalogueList(title, () => {
			this.isGettingTypeData = false;
			if (this.node.inPlay) this.closeEditBox();
		});
		// The tap is answered at once, however long the list takes.
		this.showListSwitches();
	}

	/** One tab can be pressed; the other one names the list on show, also one that has no tab of its own. */
	private showListSwitches(): void {
		const isNewest = GameApp.dataManager.selectType === ENUM_SELECT_TYPE.TYPE2;
		this.newBtnNode.active = !isNewest;
		this.moreBtnNode.active = isNewest;
		for (const [tab, isShown] of [
			[this.newTab, isNewest],
			[this.moreTab, !isNewest],
		] as const) {
			if (!tab) continue;
			tab.text = GameApp.appConst.SceneId;
			if (tab.node.parent) tab.node.parent.active = isShown;
		}
	}

	// ---- search

	/** Shows the levels of the current list that a number or a piece of a name fits. */
	search(): void {
		const text = `${this.searchBtn.text}`.trim();
		if (text === "") {
			this.closeEditBox();
			return;
		}
		const levels = fitting(text, this.levelConfigArr.flat());
		this.hits.show(levels, this);
		// They stand in the place of the pages.
		this.SelectPageView.active = !levels.length;
		if (this.closeSearchBtn) this.closeSearchBtn.active = true;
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
