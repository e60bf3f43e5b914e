import { Component, engine, serviceTimer } from "../../../engine";
import { GameApp } from "../app/GameApp";
import type { LevelConfig, layer } from "../index";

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

	/** Opens the result after so many seconds. A revive, where one is given, lets the level go on. */
	protected endLevel(won: boolean, seconds: number, revive?: () => void): void {
		if (this.isDecided) return;
		this.isDecided = true;
		serviceTimer(this, seconds, () => {
			GameApp.uiManager?.showPopup("ResultPopup", (popup) => {
				const result = popup.get("ResultPopup") as unknown as ResultView | null;
				if (!revive) result?.init(this.levelConfig, won);
				else
					result?.init(this.levelConfig, won, true, () => {
						this.isDecided = false;
						revive();
					});
			});
		});
	}

	/** The root takes touches itself, so it must reach to the edges of every screen. */
	private coverScreen(): void {
		this.node.setSize(engine.view.width, engine.view.height);
	}
}

interface ResultView {
	init(levelConfig: LevelConfig, won: boolean, canRevive?: boolean, revive?: () => void): void;
}
