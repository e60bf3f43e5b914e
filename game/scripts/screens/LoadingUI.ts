import { bundles, Component, type Label, type Node, type ProgressBar } from "../../../engine";
import { GameApp } from "../app/GameApp";
import { PAGE } from "../data/levelPage";
import type { LevelConfig } from "../data/tables";
import { PlatformConfig } from "../platform/PlatformConfig";
import { PlatformManager } from "../platform/PlatformManager";
import { SDKManager } from "../platform/SDKManager";
import { loadCatalogueList } from "./catalogueLists";
import { watchStorage } from "./deviceStorage";
import { firstList, goOn } from "./newStart";

const OFFLINE = "网络开小差了，正在重新加载…";
/** Seconds. */
const RETRY = 5;
/** Seconds that the first list may take: without it the level select shows the whole table. */
const LIST = 3;
/** How fast the bar fills, in per cent a second: while something is on its way, at most, and when all is there. */
const SPEED = { waiting: 10, ready: 10_000 };

/** The first screen: starts the game's services, and leaves when the bar is full and everything is there. */
export class LoadingUI extends Component {
	noticeLabel: Label | null = null;
	progressLabel: Label | null = null;
	progressBar: ProgressBar | null = null;
	logoNode: Node | null = null;
	infoLabelNode: Node | null = null;
	/** Per cent. */
	progressValue = 0;
	/** Counts the loader's end and the bar's end. */
	assetCount = 0;
	/** Something has failed and is being asked for again; the label says so. */
	private isOffline = false;

	override onLoad(): void {
		GameApp.storage.init(GameApp.appConst.storage_key, GameApp.appConst.storage_iv);
		watchStorage();
		GameApp.dataManager.init();
		PlatformManager.getInstance().onUpdateReady();
		GameApp.pool.init();
		GameApp.assetsManager.onRetry = () => {
			this.isOffline = true;
			this.say(OFFLINE);
		};
		// What is needed last comes along with the first.
		bundles.load("Config", () => {});
		GameApp.assetsManager.loadUIPrefab("SelectUI", "SelectUI", () => {});
		GameApp.assetsManager.init(() => {
			this.isOffline = false;
			console.info("bundle加载完成 预加载其他资源配置");
			let isReady = false;
			const ready = () => {
				if (isReady) return;
				isReady = true;
				this.assetCount++;
				this.tryToLeave();
			};
			// The level select may stand there already: it shows the list when that comes.
			loadFirstList(() => (isReady ? GameApp.eventManager.emit("updateUnlockAll") : ready()));
			this.after(LIST, ready);
		});
		GameApp.appConst.SceneId = firstList();
		for (const node of [this.logoNode, this.infoLabelNode]) if (node) node.active = false;
		GameApp.uiManager?.publishScene();
		SDKManager.getInstance().initEvent();
		const notice = SDKManager.getInstance().getCopyRightStr();
		if (this.noticeLabel) this.noticeLabel.text = notice;
	}

	override update(dt: number): void {
		if (this.progressValue >= 100) return;
		this.progressValue += dt * (this.assetCount > 0 ? SPEED.ready : Math.random() * SPEED.waiting);
		if (this.progressValue >= 100) {
			this.progressValue = 100;
			if (!this.isOffline) this.say("资源加载中...");
			this.assetCount++;
			this.tryToLeave();
		} else if (!this.isOffline) this.say(`${Math.floor(this.progressValue)}%`);
		if (this.progressBar) this.progressBar.progress = Math.round(this.progressValue * 100) / 10000;
	}

	private say(text: string): void {
		if (this.progressLabel) this.progressLabel.text = text;
	}

	private tryToLeave(): void {
		if (this.assetCount < 2) return;
		this.say("加载关卡配置中...");
		GameApp.uiManager?.showMainUI(goOn);
		// It goes when the level select comes. As long as it is here, that has failed.
		this.every(RETRY, () => {
			this.say(OFFLINE);
			GameApp.uiManager?.showMainUI(goOn);
		});
	}
}

/** For developers the game begins with the whole table. */
function loadFirstList(done: () => void): void {
	const { SceneId } = GameApp.appConst;
	if (PlatformConfig.isDebug && SceneId === GameApp.dataManager.collection[0]) done();
	else
		loadCatalogueList(SceneId, () => {
			fetchThumbnails();
			done();
		});
}

/** Fetches the pictures of the page that the level select shows first, and then the next ones and the list's last ones. */
function fetchThumbnails(): void {
	const levels = GameApp.dataManager.currentLevels();
	const first = levels.slice(0, PAGE);
	const others = [...levels.slice(PAGE, 2 * PAGE), ...levels.slice(-PAGE)];
	let missing = first.length;
	const fetch = ({ configId }: LevelConfig, done = () => {}) =>
		GameApp.assetsManager.loadSpriteFrame(`stage/${configId}`, (picture) => {
			if (picture) console.info("preloaded:", picture.name);
			done();
		});
	for (const level of first)
		fetch(level, () => {
			if (--missing === 0) for (const other of others) fetch(other);
		});
}
