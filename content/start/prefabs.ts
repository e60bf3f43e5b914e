/*
 * Builds a subtitle strip and cells whose scripts reach the picture, and in one of them the name,
 * through references.
 */
import { Label, type NodeSpec, ref, Sprite } from "../../engine";
import { findItemS } from "../../game/UIPrefabs/findItemS";
import { viewItemS } from "../../game/UIPrefabs/viewItemS";
import { burst, subtitleStrip, ui } from "../kit/ui";
import { Thing, thing } from "../scene/thing";
import { text } from "../screens/parts";

/**
 * The cell with a name is 40 higher, so it reaches from 95 to -95; its icon, raised by 20, ends at
 * -55 and leaves the rest to the name.
 */
const SIZE = 150;
const icon = new Thing("icon").size(SIZE, SIZE).with(Sprite, { fixedSize: true });
const name = text("name", "", { width: SIZE, size: 28 });

/** Cells for levels that show what has been found, and a subtitle. */
export const prefabs: Record<string, NodeSpec> = {
	ZiMu: thing("ZiMu", subtitleStrip(710, 92)).holding(text("words", "", { width: 660, color: ui.text })),
	viewItem: new Thing("viewItem")
		.size(SIZE, SIZE + 40)
		.with(viewItemS, { nameL: ref(name, Label), icon: ref(icon, Sprite) })
		.holding(icon.at(0, 20), name.at(0, -75)),
	findItem: new Thing("findItem")
		.size(SIZE, SIZE)
		.with(findItemS, { icon: ref(icon, Sprite), ani: ref("ani") })
		.holding(thing("ani", burst(1.4 * SIZE)), icon),
};
