import { Button, Layout, Sprite } from "../../engine";
import { slot, tray } from "../kit/ui";
import { Thing, thing } from "./thing";

/** The row from which the player takes one of three pictures; it waits hidden, above the panel's lower bar. */
export function choiceRow(y = -430): Thing {
	const button = thing("sp_btn", slot(200, 200))
		.with(Button)
		.holding(new Thing("sp").size(150, 150).with(Sprite, { fixedSize: true }))
		.hidden();
	return thing("choose", tray(680, 230))
		.at(0, y)
		.with(Layout, { kind: "row", spacingX: 16, paddingLeft: 24, paddingRight: 24 })
		.holding(button)
		.hidden();
}
