import { Component, engine, report, Skeleton, serviceTimer } from "../../../engine";
import { GameApp } from "../app/GameApp";
import { LevelState } from "../data/records";
import type { LevelConfig, layer } from "../index";
import { ResultPopup } from "../screens/ResultPopup";
import { MaskUtils } from "../utils/MaskUtils";
import { type Lines, parted } from "./lines";

/** What a figure loops while it speaks, and at rest; its name where it isn't the role's. */
export type Speaking = readonly [speaking: string, resting: string, figure?: string];

/** What every level is: it has its record and its panel, covers the screen, and ends once. */
export abstract class LevelBase extends Component {
	levelConfig!: LevelConfig;
	/** The in-level panel; absent until it has arrived. */
	layerScript: layer | null = null;
	/** Set by the first decision (won or lost); every later one is ignored until a revive has been taken. */
	isDecided = false;
	/** Who moves while he speaks in a bubble, by his role: what he loops then, and at rest. */
	protected speakers: Readonly<Record<string, Speaking>> = {};

	onLoad(): void {
		this.coverScreen();
		engine.scene.on("resize", this.coverScreen, this);
	}

	onDestroy(): void {
		engine.scene.off("resize", undefined, this);
	}

	/** Called by the opener, once, when the level stands in the scene. */
	init(levelConfig: LevelConfig): void {
		this.levelConfig = levelConfig;
	}

	/** Says lines in turn, and then does what follows. A level without speech does so at once. */
	protected say(...lines: Lines): void {
		parted(lines).after?.();
	}

	/** Decides the level: input stays closed from here on. False when it was decided before. */
	protected decide(): boolean {
		if (this.isDecided) return false;
		this.isDecided = true;
		MaskUtils.getInstance().keepClosed(true);
		return true;
	}

	/** A won level is won from this moment on, whatever the player does until he sees the result. */
	protected keepWin(): void {
		const { dataManager } = GameApp;
		const { configId, group } = this.levelConfig;
		if (group === dataManager.moreLevelGroup) return;
		dataManager.upadteLevelData(configId, LevelState.passed);
		const next = dataManager.getNextLevelConfig(configId);
		if (next) dataManager.upadteLevelData(next.configId, LevelState.unlocked);
	}

	/** Somebody begins or ends a line in a bubble. */
	talk(role: string, isTalking: boolean): void {
		if (!this.speakers[role]) return;
		const [speaking, resting, name = role] = this.speakers[role];
		const figure = this.node.descendants().find((one) => one.name === name && one.get(Skeleton));
		const skeleton = figure?.get(Skeleton);
		const motion = isTalking ? speaking : resting;
		if (!skeleton?.play(motion, true)) {
			report(`"${name}" of ${this.node.name} has no animation "${motion}"`);
			return;
		}
		// Whatever the figure has done before: its end has been cut.
		skeleton.onComplete = null;
	}

	/**
	 * Decides the level, says its last lines, and opens the result so many seconds later. With a function at the end
	 * the player may take the last move back: it puts the scene in order again.
	 */
	protected endLevel(won: boolean, seconds: number, ...lastLines: Lines): void {
		if (!this.decide()) return;
		if (won) this.keepWin();
		const { ids, after: takeBack } = parted(lastLines);
		this.say(...ids, () => this.showResult(won, seconds, takeBack));
	}

	/** Opens the result of a level that `decide` has closed: for one whose last scene takes its own time. */
	protected showResult(won: boolean, seconds: number, takeBack?: () => void): void {
		if (won) this.keepWin();
		const revive = () => {
			this.isDecided = false;
			MaskUtils.getInstance().keepClosed(false);
			takeBack?.();
		};
		serviceTimer(this, seconds, () => {
			GameApp.uiManager?.showPopup("ResultPopup", (popup) => {
				const result = popup.get(ResultPopup);
				if (takeBack) result?.init(this.levelConfig, won, true, revive);
				else result?.init(this.levelConfig, won);
			});
		});
	}

	/** The root takes touches itself, so it must reach to the edges of every screen. */
	private coverScreen(): void {
		this.node.setSize(engine.view.width, engine.view.height);
	}
}
