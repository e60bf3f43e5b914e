/*
 * Takes the running game to the screen, popup or level that a name stands for. `open` deals with
 * the special names first, each with an early return, then with plain screens, and last with what
 * may need a level. A popup of a level gets a real one beneath it: `play` opens that level and
 * returns its panel, which the functions in `OF_LEVELS` pass on where `init` takes it.
 */
import type { Node } from "../../engine";
import { engine, instantiate } from "../../engine";
import { GameApp, type LevelConfig } from "../../game/scripts";
import { AddTimePopup } from "../../game/scripts/screens/AddTimePopup";
import type { layer } from "../../game/scripts/screens/layer";
import { openLevel } from "../../game/scripts/screens/openLevel";
import { PausePopup } from "../../game/scripts/screens/PausePopup";
import { ResultPopup } from "../../game/scripts/screens/ResultPopup";
import { SignInType } from "../../game/scripts/screens/signDays";
import { TipPopupA, TipPopupB } from "../../game/scripts/screens/TipPopupAB";
import { TipPopupC } from "../../game/scripts/screens/TipPopupC";
import { TipPopupE } from "../../game/scripts/screens/TipPopupE";
import { TipPopupF } from "../../game/scripts/screens/TipPopupF";
import { pseudoRow } from "../../game/scripts/screens/TipRows";
import { UnLockPopup } from "../../game/scripts/screens/UnLockPopup";
import { AcquisitionUI } from "../../game/UIPrefabs/AcquisitionUI";
import { firstScreen, seconds, until } from "./firstScreen";

const SCREENS = ["MainUI", "CollectUI"];

/** How the popups of a level begin. */
const OF_LEVELS: Record<string, (popup: Node, config: LevelConfig, panel: layer) => void> = {
	AddTimePopup: (popup, config, panel) => popup.get(AddTimePopup)?.init(config, panel),
	PausePopup: (popup, config) => popup.get(PausePopup)?.init(config),
	ResultPopup: (popup, config) => popup.get(ResultPopup)?.init(config, true),
	// Uses the same component as the entry above with other flags; `open` swaps the file name to
	// match.
	RevivePopup: (popup, config) => popup.get(ResultPopup)?.init(config, false, true),
	TipPopupA: (popup, config, panel) => popup.get(TipPopupA)?.init(config, panel),
	TipPopupB: (popup, config, panel) => popup.get(TipPopupB)?.init(config, panel),
	// Gets a row made from a fixed sentence, so nothing of the opened level goes into it.
	TipPopupC: (popup) => popup.get(TipPopupC)?.init(pseudoRow("先把桌子擦干净，再请客人坐下。")),
	TipPopupE: (popup, _config, panel) => popup.get(TipPopupE)?.init(panel.tipArray, panel),
	TipPopupF: (popup, _config, panel) => popup.get(TipPopupF)?.init(panel),
	UnLockPopup: (popup, config) => popup.get(UnLockPopup)?.init(config),
};

/** Goes straight to a screen, a popup or a level, as pictures and tests need it; done when it stands. */
export async function open(name: string): Promise<void> {
	if (name === "LoadingUI") {
		// It would be gone before anybody has seen it.
		engine.pause("scene");
		return;
	}
	await firstScreen();
	const canvas = engine.scene.children[0];
	const ui = GameApp.uiManager;
	// The level select already stands after the wait above, so there is nothing left to do for it.
	if (!ui || name === "SelectUI") return;
	// "tour12" opens 12 levels; "tour" alone gives 0 and opens none.
	if (name.startsWith("tour")) {
		const { tour } = await import("./tour");
		return tour(Number(name.slice(4)));
	}
	if (name === "Demo") {
		const { demo } = await import("../demo");
		canvas.addChild(instantiate(demo));
		return;
	}
	if (SCREENS.includes(name)) {
		ui.showUI(name);
		await until(() => ui.getUI(name));
		return;
	}
	const isLevel = name.startsWith("Level");
	const start = OF_LEVELS[name];
	const levels = GameApp.dataManager.getLevelConfigByType();
	// "Level7001" looks up 7001. "TipPopupB" takes the first level whose `tipType` is "B", and a
	// popup that matches no level takes the first in the list.
	const config = isLevel
		? GameApp.dataManager.getLevelConfigById(Number(name.slice(5)))
		: (levels.find(({ tipType }) => name === `TipPopup${tipType}`) ?? levels[0]);
	if ((isLevel || start) && config) {
		const panel = await play(config);
		if (isLevel) return;
		const file = name === "RevivePopup" ? "ResultPopup" : name;
		// The panel must be there by now, since `start` hands it to the popup.
		ui.showPopup(file, (popup) => start(popup, config, panel));
	} else ui.showPopup(name, (popup) => popup.get(AcquisitionUI)?.init(SignInType.UNLOCKLEVEITES, 3));
	await until(() => ui.hasPopup());
	await seconds(0.4);
}

/** Opens a level and waits until its title has slid in. */
async function play(config: LevelConfig): Promise<layer> {
	openLevel(config);
	const name = `Level${config.configId}`;
	// Looks everything up again at each call, as the level and its script may appear later; a
	// missing link gives undefined, and the wait goes on.
	const panel = () =>
		(GameApp.uiManager?.getUI(name)?.get(name) as { layerScript?: layer } | null)?.layerScript;
	await until(panel);
	await seconds(0.7);
	return panel() as layer;
}
