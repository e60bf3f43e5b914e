import { Button, type ComponentClass, call, Label, Sprite } from "../../engine";
import { PANEL_AWAY, type SelectPanelFrame } from "../../game/scripts/frames/choose/SelectPanelFrame";
import { slot, ui } from "../kit/ui";
import { drawerTray } from "./drawer";
import { group, Thing, thing } from "./thing";

/** How many things a panel shows at most. */
export type PanelSize = 2 | 3 | 4 | 5;

/** The side of a thing's place, and how many lie in a row. */
const PLACES: Readonly<Record<PanelSize, readonly [side: number, columns: number]>> = {
	2: [206, 2],
	3: [206, 3],
	4: [206, 2],
	5: [124, 5],
};

/** Four in a row leave the people behind them in sight. */
const FOUR_IN_ROW = [158, 4] as const;

/** Room for the question, which nobody remembers otherwise. */
const CAPTION = 76;

/**
 * The panel with the things to choose from, under the question; it waits below the screen. With `named`, each has its
 * name under it.
 */
export function selectPanel(
	level: ComponentClass<SelectPanelFrame>,
	{
		named = false,
		things = 3,
		caption = false,
		inRow = false,
	}: { named?: boolean; things?: PanelSize; caption?: boolean; inRow?: boolean } = {},
): Thing {
	const [side, columns] = inRow && things === 4 ? FOUR_IN_ROW : PLACES[things];
	const rows = Math.ceil(things / columns);
	const step = side + 14;
	const fill = inRow ? 0.88 : 0.73;
	const buttons = Array.from({ length: things }, (_, i) => {
		const look = new Thing("img").size(side * fill, side * fill).with(Sprite, { fixedSize: true });
		const button = thing(`slot${i}`, slot(side, side))
			.at(((i % columns) - (columns - 1) / 2) * step, ((rows - 1) / 2 - Math.floor(i / columns)) * step)
			.with(Button, { handlers: [call("", level, "click", `${i}`)] });
		if (!named) return button.holding(look);
		const name = new Thing("text")
			.size(side - 16, 44)
			.at(0, -74)
			.tinted(ui.text);
		return button.holding(look.size(124, 124).at(0, 20), name.with(Label, { size: 34, shrink: true }));
	});
	const [width, height] = [Math.max(columns * step + 40, 600), rows * step + 30];
	const panel = drawerTray("select", width, height + (caption ? CAPTION : 0))
		.at(0, PANEL_AWAY)
		.holding(group("layout", buttons).at(0, caption ? -CAPTION / 2 : 0))
		.hidden();
	if (!caption) return panel;
	const words = new Thing("caption").size(width - 80, CAPTION - 12).at(0, height / 2 - 10);
	return panel.holding(
		thing("paper", slot(width - 40, CAPTION - 6, false, ui.cream)).at(0, height / 2 - 10),
		words.tinted(ui.text).with(Label, { size: 34, wrap: true, shrink: true }),
	);
}
