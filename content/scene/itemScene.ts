import { type ComponentClass, type NodeSpec, Sprite } from "../../engine";
import type { ItemTableFrame } from "../../game/scripts/frames/ItemTableFrame";
import { cheer, type Motion, type Motions, shock } from "../kit/figures";
import { type Gift, giftPicture, type Story, type StoryScene, storyScene } from "./story";
import { Thing } from "./thing";

/** An item that is given to a figure. */
export interface GivenItem extends Gift {
	/** What the figure does with it. A motion without its brackets has the item in the hand. */
	readonly plays?: Motion | typeof cheer;
}

/** What an item-table level shows. */
export interface ItemScene<K extends string> extends StoryScene {
	/** What stands there, back to front. `acts` gives the motions that the table asks of a figure. */
	readonly things: (acts: (figure: string) => Motions) => readonly (NodeSpec | readonly NodeSpec[])[];
	readonly items: Readonly<Record<K, GivenItem>>;
}

/** What the figure does for an item. */
function motionOf({ look, plays }: GivenItem, isLose = false): Motion {
	if (typeof plays === "object") return plays;
	return (plays ?? (isLose ? shock : cheer))(look ? { thing: giftPicture(look) } : {});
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
	const config = Object.entries(new type().config);
	const acts = (figure: string) =>
		Object.fromEntries(
			config
				.filter(([, { spineName }]) => spineName === figure)
				.flatMap(([key, { spineAnim = [], isLose }]) =>
					[spineAnim]
						.flat()
						.filter((name) => name !== "idle")
						.map((name) => [name, motionOf(items[key], isLose)]),
				),
		);
	return storyScene(type, parts, parts.things(acts).flat(), items, (key, thing) => {
		if (thing instanceof Thing) return thing;
		throw new Error(`"${thing.name}" can't take "${key}"`);
	});
}

/** A place that shows something which has been given: children of the thing that the level's `slots` names. */
export function slotAt(x: number, y: number, size = 90): Thing {
	return new Thing("slot").at(x, y).size(size, size).with(Sprite, { fixedSize: true }).hidden();
}
