/*
 * Builds the card of one level as a node spec. The parts are made first as constants, because each
 * is needed twice: as a child of the card, and in a `ref` through which the script reaches it. The
 * lock and the badge for a passed level are referred to by name instead, so those names must
 * match.
 */
import { Button, call, Label, type NodeSpec, ref, Sprite } from "../../engine";
import { selectItem } from "../../game/scripts/screens/selectItem";
import { box } from "../kit/shapes";
import { card, cardWindow, doneBadge, lockBadge, newRibbon, ui } from "../kit/ui";
import { drawing } from "../kit/ui/drawing";
import { Thing, thing } from "../scene/thing";
import { text } from "./parts";

export const ITEM = { width: 328, height: 272 };
/** How far above the middle of a card its window and its name are. */
export const WINDOW_AT = 31;
/**
 * Negative, so below the middle: the 56 high name reaches from -64 to -120, while the card ends at
 * -136.
 */
export const NAME_AT = -92;

const { width, height, round } = cardWindow;
/**
 * Takes the window's size and rounding, and later the icon's place, so that it covers the picture
 * exactly.
 */
const shade = thing(
	"shade",
	drawing("closed", width, height, () => box(0, 0, width, height, ui.closed, round)),
).faded(45);
const icon = new Thing("icon").size(width, height).with(Sprite, { fixedSize: true });
const name = text("name", "", { width: 296, height: 56, size: 36 }).at(0, NAME_AT);
const tagName = text("word", "", { width: 60, height: 40, size: 30, color: "#ffffff" }).at(-8, 0);
const tag = new Thing("tag").size(104, 42).with(Sprite).holding(tagName);

/** The tags of levels, by their `state`. */
export const tags = [null, newRibbon(), newRibbon()];

/** A card of the level select. */
export const selectItemScene: NodeSpec = thing("selectItem", card(ITEM.width, ITEM.height))
	.with(selectItem, {
		iconSprite: ref(icon, Sprite),
		nameLabel: ref(name, Label),
		tagSprite: ref(tag, Sprite),
		tagLabel: ref(tagName, Label),
		passNode: ref("pass"),
		lockNode: ref("lock"),
		shadeNode: ref(shade),
	})
	.with(Button, { handlers: [call("", selectItem, "clickBtn")], pressScale: 0.96 })
	.holding(
		icon.at(0, WINDOW_AT),
		shade.at(0, WINDOW_AT),
		thing("lock", lockBadge(60)).at(116, -24),
		name,
		tag.at(-118, 100),
		thing("pass", doneBadge(50)).at(118, 92),
	);
