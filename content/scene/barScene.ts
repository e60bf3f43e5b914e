import { type ComponentClass, Label, type NodeSpec } from "../../engine";
import type { PropBarFrame } from "../../game/scripts/frames/PropBarFrame";
import { type Gift, type Story, type StoryScene, storyScene } from "./story";
import { areaOf, group, Thing } from "./thing";

/** How far beside somebody an item may be dropped: the finger hides where it is. */
const NEAR = 44;

/** Counts the misses of a level whose items have an order, above its bar. */
const misses = () =>
	new Thing("errLabel")
		.size(400, 44)
		.at(0, -348)
		.tinted(0xffffff)
		.with(Label, { size: 34, outline: { color: 0x7a4a21, width: 4 } });

/** What a prop-bar level shows. */
export interface BarScene<K extends string | number> extends Omit<StoryScene, "tray"> {
	readonly things: readonly (NodeSpec | readonly NodeSpec[])[];
	/** What the items of the bar look like; the table says who takes them. */
	readonly items: Readonly<Record<K, Gift>>;
}

/** The scene of a level whose items are pulled out of a bar. Spread it into the level's content. */
export function barScene<L extends PropBarFrame>(
	type: ComponentClass<L>,
	parts: BarScene<keyof L["config"] & (string | number)>,
): Story {
	const items: Readonly<Record<string, Gift>> = parts.items;
	const things = parts.things.flat();
	const takers = new Map<string, Thing>();
	const { config, inOrder } = new type();
	const table = Object.entries(config).map(([key, { speakId, spine, answerId }]) => {
		const name = items[key].onto ?? spine;
		const figure = things.find((one) => one.name === name);
		if (!figure) throw new Error(`nobody takes "${key}"`);
		const taker = takers.get(name) ?? areaOf(figure, `at ${name}`, NEAR);
		takers.set(name, taker);
		return { key, lines: speakId ? [speakId] : [], speaker: spine, answerId, once: true, taker };
	});
	const areas = group("Trigger", [...takers.values()]);
	const counter = inOrder ? [misses()] : [];
	return storyScene(type, { ...parts, tray: "bar" }, [...things, areas, ...counter], items, table);
}
