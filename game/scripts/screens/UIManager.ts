import {
	bundles,
	Component,
	clock,
	engine,
	instantiate,
	type Node,
	type NodeSpec,
	type Point,
	physics,
	type Skeleton,
	touches,
} from "../../../engine";
import { GameApp } from "../app/GameApp";
import type { LevelConfig } from "../data/tables";
import type { LevelBase } from "../frames/shared/LevelBase";
import { type Answer, OFFLINE } from "../managers/AssetsManager";
import { PointConvert } from "../utils/PointConvert";
import { errorTime } from "./errorTime";
import { layer } from "./layer";
import { beginAnew, hasBegunFor, hasCome } from "./newStart";
import { TipsManager } from "./TipsManager";
import { Toast } from "./Toast";
import { tap } from "./tap";

/** What a player soon needs. Fetched ahead, it opens at once, and without a network, too. */
const SOON = [
	"UnLockPopup",
	"PausePopup",
	"AddTimePopup",
	"ResultPopup",
	"TipPopupA",
	"TipPopupB",
	"TipPopupC",
	"TipPopupE",
	"TipPopupF",
	"CollectUI",
];

/**
 * Milliseconds until something that was asked for counts as out of reach. The program has begun anew for it once: then it
 * is the network that is slow, and gets longer.
 */
const PATIENCE = { first: 12_000, again: 40_000 };

const RESULT = "ResultPopup";
const isLevel = (name: string) => name.startsWith("Level");

/** Marks lie above everything of their level. */
const MARK_Z = 999;

/** Owns the roots on which everything that the player sees is placed; the only way to open screens and levels. */
export class UIManager extends Component {
	/** Holds the current screen or level. */
	uiRoot!: Node;
	/** Holds the open popups, in the order in which they came. */
	popupRoot!: Node;
	toastRoot!: Node;
	/** While it is shown no touch reaches anything beneath it. */
	loadingMask!: Node;
	/** For whoever looks into the running game; the game itself puts nothing there. */
	debugRoot: Node | null = null;
	/** The loading screen, which comes with the page. */
	LoadingUI!: NodeSpec;
	/** The name of the last level that was opened. */
	beforeLevelName = "";
	/** Grows with everything that is asked for. */
	private turn = 0;
	/** The turn in which the latest result was asked for. */
	private resultAsked = 0;

	override onLoad(): void {
		GameApp.uiManager = this;
		this.uiRoot.destroyAllChildren();
		this.uiRoot.addChild(instantiate(this.LoadingUI));
	}

	/** Opens a full screen in place of the current one. */
	showUI(name: string, onShown?: (screen: Node) => void): void {
		const show: Answer<NodeSpec> = (prefab) => {
			if (!prefab) return;
			const screen = this.replaceScreen(prefab);
			onShown?.(screen);
		};
		this.bring(name, show, { comesLate: true });
	}

	/**
	 * Fetches something behind the loading mask, and answers with nothing when it fails or takes too long. What arrives after
	 * that is answered only if it `comesLate`, and the player isn't busy with something else by then.
	 */
	private bring(name: string, done: Answer<NodeSpec>, { folder = name, comesLate = false } = {}): void {
		const { assetsManager } = GameApp;
		const turn = ++this.turn;
		let missed: Promise<void> | undefined;
		this.showLoadingMask();
		let isOpen = true;
		const close = (prefab?: NodeSpec) => {
			isOpen = false;
			this.hideLoadingMask();
			done(prefab);
		};
		const stop = clock.after(hasBegunFor(name) ? PATIENCE.again : PATIENCE.first, () => {
			close();
			// Who asked again would wait for the same request.
			missed = this.miss(name);
		});
		const answer: Answer<NodeSpec> = (prefab) => {
			if (!isOpen) {
				const open = () => {
					if (turn === this.turn && !this.isPlaying()) done(prefab);
					// Otherwise it would stay in memory, and open some day without its sounds.
					else if (isLevel(name) && name !== this.beforeLevelName) assetsManager.removeBundle(name);
				};
				if (prefab && comesLate) missed?.then(() => clock.answer(open));
				return;
			}
			stop();
			close(prefab);
			if (prefab) hasCome(name);
			else this.miss(name);
		};
		if (isLevel(name)) assetsManager.loadLevelPrefab(name, name, answer);
		else assetsManager.loadUIPrefab(folder, name, answer);
	}

	/** Something can't be fetched: the program begins anew, if that helps, or the player is told. */
	private async miss(name: string): Promise<void> {
		if (isLevel(name) && !GameApp.assetsManager.hasLevel(name)) return;
		// Who has asked for another level gives this one up. For a popup nobody does.
		if (!this.isPlaying() || isLevel(name)) {
			this.showLoadingMask();
			if (await beginAnew(name)) return;
			this.hideLoadingMask();
		}
		this.showToast(OFFLINE);
	}

	/** Whether a level is on the screen that isn't won or lost. */
	private isPlaying(): boolean {
		const current = this.getCurUI();
		return (current?.get(current.name) as LevelBase | null)?.isDecided === false;
	}

	/** Shows the level select, which is made once and kept. */
	showMainUI(onCreated?: (select: Node) => void): void {
		this.turn++;
		this.showLoadingMask();
		const kept = this.keptSelect();
		if (kept) {
			this.uiRoot.destroyAllChildren();
			kept.active = true;
			this.hideLoadingMask();
			return;
		}
		GameApp.assetsManager.loadUIPrefab("SelectUI", "SelectUI", (prefab) => {
			// A second request may have made it while this one was on its way.
			if (prefab && !this.keptSelect()) {
				this.uiRoot.destroyAllChildren();
				const select = instantiate(prefab);
				this.uiRoot.parent?.insertChild(select, 0);
				onCreated?.(select);
				this.after(1, fetchAhead);
			}
			this.hideLoadingMask();
		});
	}

	/** Opens a level in place of the current screen; `onOpened` hands it its record. */
	showLevelUI(name: string, onOpened: (level: Node) => void): void {
		// What still falls or flows in the present level would keep the new one waiting.
		const flows = physics.enabled;
		physics.enabled = false;
		const open: Answer<NodeSpec> = (prefab) => {
			physics.enabled = flows;
			if (!prefab) return;
			const level = this.replaceScreen(prefab);
			if (this.beforeLevelName && this.beforeLevelName !== name)
				GameApp.assetsManager.removeBundle(this.beforeLevelName);
			this.beforeLevelName = name;
			onOpened(level);
			// Its panel comes a moment later.
			engine.opening = () => !level.valid || !!(level.get(name) as LevelBase | null)?.layerScript;
		};
		this.bring(name, open, { comesLate: true });
	}

	private replaceScreen(prefab: NodeSpec): Node {
		const select = this.keptSelect();
		if (select) select.active = false;
		this.uiRoot.destroyAllChildren();
		const screen = instantiate(prefab);
		this.uiRoot.addChild(screen);
		return screen;
	}

	private keptSelect(): Node | null {
		return this.uiRoot.parent?.child("SelectUI") ?? null;
	}

	/**
	 * Opens a popup; when it arrives it replaces all open ones, unless it is to lie on top of them. Only the result of a level
	 * stays, if the popup was asked for before it: the level would never end.
	 */
	showPopup(
		name: string,
		onShown?: (popup: Node) => void,
		replaceOthers = true,
		onFailed?: () => void,
		folder = name,
	): void {
		const { turn } = this;
		if (name === RESULT) this.resultAsked = turn;
		const show: Answer<NodeSpec> = (prefab) => {
			if (!prefab || (replaceOthers && turn < this.resultAsked && this.getPopup(RESULT))) {
				onFailed?.();
				return;
			}
			const popup = instantiate(prefab);
			if (replaceOthers) this.clearAllPopups();
			this.popupRoot.addChild(popup);
			// What is held or pressed beneath it comes to nothing.
			touches.cancelAll();
			onShown?.(popup);
		};
		this.bring(name, show, { folder });
	}

	/** Opens a popup of any folder, as a rule on top of the others; it shows a text for so many seconds. */
	showPopup2(
		seconds: number,
		folder: string,
		name: string,
		text: string,
		onShown?: (popup: Node) => void,
		replaceOthers = false,
	): void {
		const show = (popup: Node) => {
			if (text) popup.get(TipsManager)?.init(text, seconds);
			onShown?.(popup);
		};
		this.showPopup(name, show, replaceOthers, undefined, folder);
	}

	/** The first open popup of that name, or none. */
	getPopup(name: string): Node | null {
		return this.popupRoot.child(name);
	}

	/** Removes the popup that was added last. */
	popPopup(): void {
		this.popupRoot.children[this.popupRoot.children.length - 1]?.destroy();
	}

	/** Removes the first open popup of that name, then calls on in any case. */
	clearPopup(name: string, then?: () => void): void {
		this.getPopup(name)?.destroy();
		then?.();
	}

	clearAllPopups(): void {
		this.popupRoot.destroyAllChildren();
	}

	/** While a popup is open the clock of a level stands still. */
	hasPopup(): boolean {
		return this.popupRoot.children.length > 0;
	}

	/** The current screen or level. */
	getCurUI(): Node | null {
		return this.uiRoot.children[0] ?? null;
	}

	getUI(name: string): Node | null {
		return this.uiRoot.child(name);
	}

	/** Shows a short message; those that are still there move up. */
	showToast(text: string, onFaded?: () => void, y = 300): void {
		for (const older of this.toastRoot.children) older.get(Toast)?.moveUp();
		GameApp.assetsManager.loadUIPrefab("Toast", "Toast", (prefab) => {
			if (!prefab) return;
			const node = instantiate(prefab);
			this.toastRoot.addChild(node);
			node.setPosition(0, y);
			node.get(Toast)?.show(text, () => {
				node.destroy();
				onFaded?.();
			});
		});
	}

	/** Adds the in-level panel to a level; it calls `onStart` when it is ready for play. */
	addLayer(
		levelConfig: LevelConfig,
		level: LevelBase,
		totalCount = 0,
		oneCount = 1,
		onStart: (() => void) | null = null,
		showTipButton = true,
	): void {
		this.bring("layer", (prefab) => {
			if (!level.node.valid) return;
			if (!prefab) {
				// Nobody could leave a level without its panel.
				this.showMainUI();
				return;
			}
			const node = instantiate(prefab);
			level.node.addChild(node);
			const panel = node.get(layer);
			panel?.init(levelConfig, level, totalCount, oneCount, onStart);
			const button = panel?.tipAdNode.parent;
			if (button) button.active = showTipButton;
		});
	}

	/** Marks a touch. */
	showTapSpine(parent: Node | null, worldPoint: Point | null): void {
		if (parent && worldPoint) this.mark("tap", parent, worldPoint, (node) => node.get(tap)?.showUI());
	}

	/** Shows how much time a mistake has cost. */
	showErrorTime(parent: Node | null, worldPoint?: Point): void {
		if (parent) this.mark("errorTime", parent, worldPoint ?? null, (node) => node.get(errorTime)?.init());
	}

	private mark(pool: string, parent: Node, worldPoint: Point | null, show: (node: Node) => void): void {
		const place = worldPoint ? PointConvert.worldConvertLocalPointAR(parent, worldPoint) : { x: 0, y: 0 };
		GameApp.pool.getPool(pool, (node) => {
			if (!parent.valid) {
				GameApp.pool.putNode(node);
				return;
			}
			node.position = place;
			parent.addChild(node, MARK_Z);
			show(node);
		});
	}

	/** Whether a point of the parent's space lies within a node's turned, unscaled rectangle; edges don't count. */
	isPointInRotationRect(point: Point, node: Node): boolean {
		const turn = (-node.angle * Math.PI) / 180;
		const dx = point.x - node.x;
		const dy = point.y - node.y;
		const u = dx * Math.cos(turn) - dy * Math.sin(turn);
		const v = dx * Math.sin(turn) + dy * Math.cos(turn);
		return Math.abs(u) < node.width / 2 && Math.abs(v) < node.height / 2;
	}

	/** Gives a figure its sounds: each event of its animations is the name of one. */
	addEventListener(skeleton: Skeleton): void {
		skeleton.onEvent = (name) => {
			console.info("soundName:", name);
			GameApp.audioManager.playEffect(name);
		};
	}

	/** Spreads many calls over frames, a few in each. */
	loadByFrames(
		component: Component,
		count: number,
		perItem: (index: number) => void,
		onDone: () => void,
		perFrame = 4,
	): void {
		let next = 0;
		const batch = () => {
			for (let i = 0; i < perFrame && next < count; i++) perItem(next++);
			if (next < count) component.after(0, batch);
			else onDone();
		};
		batch();
	}

	showLoadingMask(): void {
		this.loadingMask.active = true;
	}

	hideLoadingMask(): void {
		this.loadingMask.active = false;
	}

	/** The running scene, for hosts that look at it. */
	publishScene(): void {
		(globalThis as { GAME_UIRoot?: Node }).GAME_UIRoot = engine.scene;
	}
}

function fetchAhead(): void {
	const ready = () => {};
	// Drawn already, too: a level shows itself with its panel.
	GameApp.assetsManager.loadUIPrefab("layer", "layer", ready);
	bundles.load("UIPrefabs", (_error, bundle) => {
		if (bundle) for (const name of SOON) bundles.ask(bundle, "prefabs", `${name}/${name}`, ready);
	});
}
