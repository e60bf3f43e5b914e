import { GameApp } from "../app/GameApp";
import { MaskUtils } from "../utils/MaskUtils";
import { type TouchLike, touchLocation } from "./touchLike";

/**
 * Whether a finger may move things in the level now: no scene has closed the input, nothing is decided, no popup lies over
 * it. A move that the level makes itself always may.
 */
export function mayMove(event: TouchLike | null): boolean {
	return !touchLocation(event) || !(MaskUtils.getInstance().isShown || GameApp.uiManager?.hasPopup());
}
