import { Button, type ComponentClass, call, Label, type Picture, Sprite } from "../../engine";
import type { SelectPanelFrame } from "../../game/scripts/frames/SelectPanelFrame";
import { slot, tray } from "../kit/ui";
import { group, Thing, thing } from "./thing";

const SIDE = 206;

/**
 * The panel with three things to choose from, or four in two rows; it waits below the screen. With `named`, each has its
 * name under it.
 */
export function selectPanel(
	level: ComponentClass<SelectPanelFrame>,
	{ out = -906, named = false, things = 3 }: { out?: number; named?: boolean; things?: 3 | 4 } = {},
): Thing {
	const columns = things === 4 ? 2 : things;
	const rows = things / columns;
	const step = SIDE + 14;
	const buttons = Array.from({ length: things }, (_, i) => {
		const picture = new Thing("img").size(150, 150).with(Sprite, { fixedSize: true });
		const button = thing(`slot${i}`, slot(SIDE, SIDE))
			.at(((i % columns) - (columns - 1) / 2) * step, ((rows - 1) / 2 - Math.floor(i / columns)) * step)
			.with(Button, { handlers: [call("", level, "click", `${i}`)] });
		if (!named) return button.holding(picture);
		const name = new Thing("text")
			.size(SIDE - 16, 44)
			.at(0, -74)
			.tinted(0x7a4a21);
		return button.holding(picture.size(124, 124).at(0, 20), name.with(Label, { size: 34, shrink: true }));
	});
	return thing("select", tray(columns * step + 40, rows * step + 30))
		.at(0, out)
		.holding(group("layout", buttons))
		.hidden();
}

/** The pictures of things that a level asks for by number, from 1. */
export function numbered(path: string, pictures: readonly Picture[]): Record<string, Picture> {
	return Object.fromEntries(pictures.map((picture, i) => [`${path}${i + 1}`, picture]));
}
