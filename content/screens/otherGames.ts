import { Button, call, Label, ref, Sprite } from "../../engine";
import { tryPlayBG } from "../../game/UIPrefabs/tryPlayBG";
import { tryPlayIcon } from "../../game/UIPrefabs/tryPlayIcon";
import { tray } from "../kit/ui";
import { Thing, thing } from "../scene/thing";
import { round, text } from "./parts";

/** Leads to another program; only WeChat shows it. */
export function otherGame(): Thing {
	const icon = new Thing("icon")
		.size(88, 88)
		.with(Sprite, { fixedSize: true })
		.with(Button, { handlers: [call("tryPlayIcon", tryPlayIcon, "clickBtn")] });
	const name = text("name", "", { width: 130, size: 24, outline: { color: 0xffffff, width: 5 } }).at(0, -56);
	return new Thing("tryPlayIcon")
		.size(100, 130)
		.with(tryPlayIcon, { iconSprite: ref(icon, Sprite), nameLabel: ref(name, Label) })
		.holding(icon, name);
}

/** The large picture that recommends one program. */
export const recommended: Thing = thing("tryPlayBG", tray(560, 150))
	.with(tryPlayBG)
	.with(Button, { handlers: [call("tryPlayBG", tryPlayBG, "clickBtn")], pressScale: 0.97 })
	.holding(
		text("words", "换个小游戏玩玩？", { width: 440, size: 40 }),
		round("close2", "close", call("tryPlayBG", tryPlayBG, "close"), 64).at(264, 60),
	);
