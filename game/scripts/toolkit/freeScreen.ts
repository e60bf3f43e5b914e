import { engine, type Rect } from "../../../engine";

/** What the panel covers of the screen, from its upper and lower edge. */
export const PANEL = { top: 120, bottom: 130 } as const;
/** Places reach so far above what every phone shows, and the title covers the rest. */
export const ABOVE = 183 + PANEL.top;

/** The part of the world that the screen shows under the panel's title and over its buttons, with so much air round it. */
export function freeScreen(air: number): Rect {
	const { x, y, width, height } = engine.view;
	return {
		x: x + air,
		y: y + PANEL.bottom + air,
		width: width - 2 * air,
		height: height - PANEL.bottom - PANEL.top - 2 * air,
	};
}
