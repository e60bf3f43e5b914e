import type { Node, Point } from "../../../engine";
import { GameApp } from "../app/GameApp";

/** Answers a touch on a level: it clicks, unless the caller is silent, and the tap is seen; the panel starts its clock. */
export function answerTouch(level: Node, at: Point, isHeard = true): void {
	if (isHeard) GameApp.audioManager.playEffect("click");
	GameApp.uiManager?.showTapSpine(level, at);
	GameApp.eventManager.emit("isStartEvent");
}
