import type { ComponentClass, NodeSpec, Picture } from "../../engine";
import type { SpotTableFrame } from "../../game/scripts/frames/give/SpotTableFrame";
import { still } from "../kit/figures";
import { type IconName, icon } from "../kit/icons";
import { drawing, hang, like } from "../kit/shapes";
import { moving } from "./people";
import { type Gift, type Story, type StoryScene, storyScene } from "./story";
import { areaOf, group, type Thing } from "./thing";

/** What a spot level shows. */
export interface SpotScene<K extends string | number> extends StoryScene {
	readonly things: readonly (NodeSpec | readonly NodeSpec[])[];
	/** What is brought to each spot; the spot lies over the thing that it changes. */
	readonly spots: Readonly<Record<K, Gift>>;
	/** Who says the lines of the spots, unless they say otherwise. */
	readonly speaker: string;
}

/** A thing that looks different when its spot has been done: "idle2"; and again, if there is more to do: "idle3". */
export function improves(name: string, before: Picture, ...after: readonly Picture[]): Thing {
	const highest = Math.max(before.height, ...after.map(({ height }) => height));
	// All of them stand on the same ground.
	const onGround = (one: Picture) =>
		one.height === highest
			? one
			: drawing(like(one, `${one.name}.`), one.width, highest, () =>
					hang(one, one.width / 2, highest - one.height / 2),
				);
	return moving(
		name,
		onGround(before),
		Object.fromEntries(after.map((one, i) => [`idle${i + 2}`, still({ shows: onGround(one) })])),
	).size(before.width, before.height);
}

/** The same for icons of one size. */
export const exchanged = (
	name: string,
	before: IconName,
	after: IconName,
	x: number,
	y: number,
	size = 110,
): Thing => improves(name, icon(before, size), icon(after, size)).at(x, y);

/** The scene of a level whose table says what can be done at which spot. Spread it into the level's content. */
export function spotScene<L extends SpotTableFrame>(
	type: ComponentClass<L>,
	parts: SpotScene<keyof L["config"] & (string | number)>,
): Story {
	const things = parts.things.flat();
	const spots = group("Trigger");
	const takerOf = (key: string, changed: NodeSpec) => {
		const spot = areaOf(changed, key);
		spots.holding(spot);
		return spot;
	};
	return storyScene(type, parts, things, parts.spots, takerOf, () => [...things, spots]);
}
