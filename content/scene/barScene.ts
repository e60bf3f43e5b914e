import { type ComponentClass, Mask, type NodeSpec, PageView, ref } from "../../engine";
import type { PropBarFrame, PropTableEntry } from "../../game/scripts/frames/give/PropBarFrame";
import { PageDots } from "../../game/scripts/toolkit/PageDots";
import { disc, drawing } from "../kit/shapes";
import { type Acts, actsOf, type GivenItem } from "./acts";
import { missPill } from "./missPill";
import { propStrip } from "./propStrip";
import { type Story, type StoryScene, storyScene } from "./story";
import { underTitle } from "./tall";
import { areaOf, group, Thing, thing } from "./thing";

/** How far beside somebody an item may be dropped: the finger hides where it is. */
const NEAR = 44;

/** Where misses are counted, clear of the subtitles: close below the title on any phone. */
const UNDER_TITLE = 508;

const dot = drawing("page dot", 30, 30, () => disc(15, 15, 14, "#ffffff") + disc(15, 15, 10, "#7a4a21"));

type Things = readonly (NodeSpec | readonly NodeSpec[])[];

/** What a prop-bar level shows. */
export interface BarScene<K extends string | number> extends StoryScene {
	readonly things: Things | ((acts: Acts) => Things);
	/** Those who stand on pages, before the other things, which the player turns. */
	readonly pages?: readonly (readonly NodeSpec[])[];
	/** How high the dots are that tell which page is in sight. */
	readonly dotsAt?: number;
	/** What the items look like; the table says who takes them. */
	readonly items: Readonly<Record<K, GivenItem>>;
}

/** The scene of a level whose items are pulled out of a bar. Spread it into the level's content. */
export function barScene<L extends PropBarFrame>(
	type: ComponentClass<L>,
	parts: BarScene<keyof L["config"] & (string | number)>,
): Story {
	const { pages = [], beside = [], dotsAt = 505 } = parts;
	const level = new type();
	const things = (
		typeof parts.things === "function" ? parts.things(actsOf(level, parts.items, parts)) : parts.things
	).flat();
	const areas = new Map<NodeSpec, Thing>();
	const takerOf = (_key: string, figure: NodeSpec) => {
		const area = areas.get(figure) ?? areaOf(figure, `at ${figure.name}`, NEAR);
		areas.set(figure, area);
		return area;
	};
	const areasOf = (figures: readonly NodeSpec[]) => figures.flatMap((one) => areas.get(one) ?? []);
	const isDouble = Object.values<PropTableEntry>(level.config).some(({ bar }) => bar);
	return storyScene(
		type,
		{ ...parts, beside: [...beside, ...propStrip(isDouble ? 2 : 1)] },
		[...things, ...pages.flat()],
		parts.items,
		takerOf,
		() => [
			...things,
			...(pages.length
				? [
						pageView(
							pages.map((page) => [...page, ...areasOf(page)]),
							dotsAt,
						),
					]
				: []),
			group("Trigger", areasOf(things)),
			...(typeof level.misses === "number"
				? [underTitle(missPill("errLabel").at(0, UNDER_TITLE)).hidden()]
				: []),
		],
	);
}

/** Pages that the player turns; the level turns on when everybody on one has what he needs. */
function pageView(pages: readonly (readonly NodeSpec[])[], dotsAt: number): Thing {
	const sized = (name: string) => new Thing(name).fillsScreen();
	const ring = sized("content").holding(pages.map((page, i) => sized(`page${i + 1}`).holding(page)));
	const view = sized("PageView")
		.with(PageView, { content: ref(ring) })
		.with(Mask)
		.holding(ring);
	const dots = pages.map((_, i) => thing("dot", dot).at((i - (pages.length - 1) / 2) * 40, 0));
	return view.holding(
		group("dots", dots)
			.at(0, dotsAt)
			.with(PageDots, { view: ref(view, PageView) }),
	);
}
