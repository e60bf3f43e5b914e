import { Button, type ComponentClass, call, Label, type Picture, Sprite } from "../../engine";
import type { SelectPanelFrame } from "../../game/scripts/frames/SelectPanelFrame";
import { slot, tray } from "../kit/ui";
import { group, Thing, thing } from "./thing";

const SIDE = 206;

/** The panel with three things to choose from; it waits below the screen. With `named`, each has its name under it. */
export function selectPanel(
	level: ComponentClass<SelectPanelFrame>,
	{ out = -906, named = false }: { out?: number; named?: boolean } = {},
): Thing {
	const buttons = [0, 1, 2].map((i) => {
		const picture = new Thing("img").size(150, 150).with(Sprite, { fixedSize: true });
		const button = thing(`slot${i}`, slot(SIDE, SIDE))
			.at((i - 1) * (SIDE + 14), 0)
			.with(Button, { handlers: [call("", level, "click", `${i}`)] });
		if (!named) return button.holding(picture);
		const name = new Thing("text")
			.size(SIDE - 16, 44)
			.at(0, -74)
			.tinted(0x7a4a21);
		return button.holding(picture.size(124, 124).at(0, 20), name.with(Label, { size: 34, shrink: true }));
	});
	return thing("select", tray(700, SIDE + 44))
		.at(0, out)
		.holding(group("layout", buttons))
		.hidden();
}

/** The pictures of things that a level asks for by number, from 1. */
export function numbered(path: string, pictures: readonly Picture[]): Record<string, Picture> {
	return Object.fromEntries(pictures.map((picture, i) => [`${path}${i + 1}`, picture]));
}
