import type { Node, Point } from "../../../engine";
import { GameApp } from "../app/GameApp";

/** Answers a touch on a level: one hears it, if it counts, and sees the tap; the panel starts its clock. */
export function answerTouch(level: Node, at: Point, isHeard = true): void {
	if (isHeard) GameApp.audioManager.playEffect("click");
	GameApp.uiManager?.showTapSpine(level, at);
	GameApp.eventManager.emit("isStartEvent");
}
