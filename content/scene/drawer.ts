import { TRAY_GROUND } from "../../game/scripts/toolkit/SceneLight";
import { bareTray, drawer, SHADE } from "../kit/ui";
import { type Thing, thing } from "./thing";

/** From a tray down to the lower edge of the screen, where the panel's buttons lie before its drawer. */
const BELOW = 170;

/** Puts a tray into a drawer as wide as the screen; `room` is how high the tray will be once all has come. */
export function inDrawer(tray: Thing, room = tray.height ?? 0): Thing {
	const { x = 0, height = 0 } = tray;
	return tray.holding(thing(TRAY_GROUND, drawer(room + BELOW)).at(-x, (height - room - BELOW + SHADE) / 2));
}

/** A tray of this size in its drawer. */
export const drawerTray = (name: string, width: number, height: number): Thing =>
	inDrawer(thing(name, bareTray(width, height)));
