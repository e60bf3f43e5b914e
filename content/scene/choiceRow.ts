import { Button, Label, Layout, Sprite } from "../../engine";
import { slot, tray } from "../kit/ui";
import { Thing, thing } from "./thing";

/**
 * The row from which the player takes one of three pictures; it waits hidden, above the panel's lower bar. With `named`,
 * each picture has its name under it.
 */
export function choiceRow(y = -430, { named = false } = {}): Thing {
	const picture = new Thing("sp").size(150, 150).with(Sprite, { fixedSize: true });
	const button = thing("sp_btn", slot(200, 200)).with(Button).holding(picture).hidden();
	if (named) {
		const name = new Thing("text").size(184, 44).at(0, -72).tinted(0x7a4a21);
		picture.size(124, 124).at(0, 20);
		button.holding(name.with(Label, { size: 32, shrink: true }));
	}
	return thing("choose", tray(680, 230))
		.at(0, y)
		.with(Layout, { kind: "row", spacingX: 16, paddingLeft: 24, paddingRight: 24 })
		.holding(button)
		.hidden();
}
