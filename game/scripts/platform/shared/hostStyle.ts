import { engine } from "../../../../engine";
import type { HostStyle, SystemInfo } from "../hosts/common";
import { attempt } from "./attempt";

/** The screen in the host's units; a host that doesn't tell gets the game's own. */
export function screenOf(host: { getSystemInfoSync(): SystemInfo }): SystemInfo {
	return (
		attempt("its screen", () => host.getSystemInfoSync()) ?? {
			screenWidth: engine.view.width,
			screenHeight: engine.view.height,
		}
	);
}

/** How many design units one unit of the host's screen is long. */
export function designUnits(screen: SystemInfo): number {
	return engine.view.height / screen.screenHeight;
}

/** The host's place for a rectangle in design units: its centre, from the bottom left of the view, and its size. */
export function hostStyle(screen: SystemInfo, x: number, y: number, w: number, h: number): HostStyle {
	const unit = designUnits(screen);
	const [width, height] = [w / unit, h / unit];
	return { left: x / unit - width / 2, top: screen.screenHeight - y / unit - height / 2, width, height };
}

/** The same on the screen of a host, for code that a host adds to its package: its adapter has it under a name of its own. */
export const styleOn =
	(host: () => { getSystemInfoSync(): SystemInfo }) =>
	(x: number, y: number, w: number, h: number): HostStyle =>
		hostStyle(screenOf(host()), x, y, w, h);
