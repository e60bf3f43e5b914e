import { Component, engine, serviceTimer } from "../../../engine";
import { GameApp } from "../app/GameApp";
import type { LevelConfig, layer } from "../index";
import { ResultPopup } from "../screens/ResultPopup";
import { MaskUtils } from "../utils/MaskUtils";
import { type Lines, parted } from "./lines";

/** What every level is: it has its record and its panel, covers the screen, and ends once. */
export abstract class LevelBase extends Component {
	levelConfig!: LevelConfig;
	/** The in-level panel; absent until it has arrived. */
	layerScript: layer | null = null;
	/** Set by the first decision (won or lost); every later one is ignored until a revive has been taken. */
	isDecided = false;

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

	/** Somebody begins or ends a line in a bubble: for levels whose people move while they speak. */
	talk(_role: string, _isTalking: boolean): void {}

	/**
	 * Decides the level, says its last lines, and opens the result so many seconds later. With a function at the end
	 * the player may take the last move back: it puts the scene in order again.
	 */
	protected endLevel(won: boolean, seconds: number, ...lastLines: Lines): void {
		if (!this.decide()) return;
		const { ids, after: takeBack } = parted(lastLines);
		this.say(...ids, () => this.showResult(won, seconds, takeBack));
	}

	/** Opens the result of a level that `decide` has closed: for one whose last scene takes its own time. */
	protected showResult(won: boolean, seconds: number, takeBack?: () => void): void {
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
