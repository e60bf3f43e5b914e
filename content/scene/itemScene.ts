import { type ComponentClass, type NodeSpec, Sprite } from "../../engine";
import type { ItemTableFrame } from "../../game/scripts/frames/give/ItemTableFrame";
import { type Acts, actsOf, type GivenItem } from "./acts";
import { type Story, type StoryScene, storyScene } from "./story";
import { Thing } from "./thing";

/** What an item-table level shows. */
export interface ItemScene<K extends string> extends StoryScene {
	/** What stands there, back to front. `acts` gives the motions that the table asks of a figure. */
	readonly things: (acts: Acts) => readonly (NodeSpec | readonly NodeSpec[])[];
	readonly items: Readonly<Record<K, GivenItem>>;
}

/**
 * The scene of a level whose table says what can be given: the items with their targets, the hints, the lines and the
 * motions follow from the table. Spread it into the level's content.
 */
export function itemScene<L extends ItemTableFrame>(
	type: ComponentClass<L>,
	parts: ItemScene<keyof L["config"] & string>,
): Story {
	const items: Readonly<Record<string, GivenItem>> = parts.items;
	return storyScene(
		type,
		parts,
		parts.things(actsOf(new type(), items, parts)).flat(),
		items,
		(key, thing) => {
			if (thing instanceof Thing) return thing;
			throw new Error(`"${thing.name}" can't take "${key}"`);
		},
	);
}

/** A place that shows something which has been given: children of the thing that the level's `slots` names. */
export function slotAt(x: number, y: number, size = 90): Thing {
	return new Thing("slot").at(x, y).size(size, size).with(Sprite, { fixedSize: true }).hidden();
}
