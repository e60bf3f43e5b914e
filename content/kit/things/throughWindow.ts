import type { Picture } from "../../../engine";
import { combined } from "../combined";
import { windowFrame } from "./openings";

/** A window with what is seen outside, behind its frame and bars: each from the window's middle, y upwards. */
export const throughWindow = (
	window: Parameters<typeof windowFrame>[0],
	...outside: Parameters<typeof combined>[1][]
): Picture => combined(windowFrame(window), ...outside, [windowFrame({ ...window, pane: false }), 0, 0]);
