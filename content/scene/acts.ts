import type { Picture } from "../../engine";
import { actFor, BY } from "../../game/scripts/frames/give/itemTable";
import type { Cues } from "../../game/scripts/frames/shared/cues";
import { cheer, holding, type Motion, type Motions, shock } from "../kit/figures";
import { icon } from "../kit/icons";
import { hang, picture } from "../kit/shapes";
import type { Gift, StoryScene } from "./story";

/** An item that is given to a figure. */
export interface GivenItem extends Gift {
	/** What the figure does with it. The item is in the hand, unless the motion or the row shows it elsewhere, or `thing: null` says no. */
	readonly plays?: Motion | typeof cheer;
}

/** Gives the motions that a level's table asks of a figure. */
export type Acts = (figure: string) => Motions;

interface Row {
	readonly spineName?: string | null;
	readonly spineAnim?: string | readonly string[];
	readonly isLose?: boolean;
	readonly skin?: string;
	readonly begins?: Cues;
	readonly before?: Cues;
	readonly after?: Cues;
}

/** The least side of a thing in somebody's hand: smaller ones can't be read on a phone. */
const LEGIBLE = 140;

/** The picture of a gift, as large as it must be in a hand. */
export function inHand(look: NonNullable<Gift["look"]>): Picture {
	if (typeof look === "string") return icon(look, LEGIBLE);
	const { name, width, height } = look;
	const scale = LEGIBLE / Math.max(width, height);
	return scale > 1
		? picture(`${name} in the hand`, width * scale, height * scale, () =>
				hang(look, (width * scale) / 2, (height * scale) / 2, scale),
			)
		: look;
}

/** Nobody has the wind or the sun in his hand. */
const AIRY = /^(wind|cloud|sun-|fog|speech|dashing|footprints|musical|zzz|sound)/;

/** Something else than the hand shows what has become of it: clothes, or the scene. */
function isShown({ skin, begins = [], before = [], after = [] }: Row, motion: Motion): boolean {
	const { look, shows } = motion.at(motion.length);
	return !!skin || !!look || !!shows || begins.length + before.length + after.length > 0;
}

/** What the figure does for an item. Whoever gets it has it in the hand, and keeps it unless it is used up. */
function motionOf({ look, plays, lands }: GivenItem, row: Row, isHis = false): Motion {
	const hasIt = isHis && !lands;
	const thing = look && hasIt ? { thing: inHand(look) } : {};
	const motion = typeof plays === "object" ? plays : (plays ?? (row.isLose ? shock : cheer))(thing);
	const isElsewhere = isShown(row, motion) || AIRY.test(`${look}`);
	const held =
		thing.thing && typeof plays === "object" && !isElsewhere ? holding(thing.thing, motion) : motion;
	return hasIt && look && !row.isLose && !isElsewhere && !motion.usesUp ? { ...held, keeps: true } : held;
}

/**
 * The motions that follow from a table and from what its items say of them. Where slots show what has been given, nobody
 * keeps it in his hand.
 */
export function actsOf(
	config: Readonly<Record<string, Row>>,
	items: Readonly<Record<string, GivenItem>>,
	{ onto: usual, voices }: Pick<StoryScene, "onto" | "voices">,
	hasSlots = false,
): Acts {
	/** Not if somebody else gets it, and this one only looks on. */
	const isHis = (key: string, figure: string) => {
		const takers = [items[key].onto ?? key.split(BY)[1] ?? usual ?? figure].flat();
		return takers.includes(figure) || !takers.some((one) => voices[one]);
	};
	return (figure) => {
		const acts = Object.entries(config)
			.filter(([, { spineName }]) => spineName === figure)
			.flatMap(([key, row]) =>
				[row.spineAnim ?? []]
					.flat()
					.filter((name) => name !== "idle")
					.map((name) => ({ name, key, row, item: items[key], hasIt: isHis(key, figure) })),
			);
		const isShared = (name: string) =>
			new Set(acts.flatMap((act) => (act.name === name ? (act.item.look ?? []) : []))).size > 1;
		const actOf = (item: GivenItem, row: Row, hasIt = false): Motion => {
			const motion = motionOf(item, row, hasIt);
			return hasSlots ? { ...motion, keeps: false } : motion;
		};
		// What is done for several things is done with each of them in the hand, and by itself with none.
		return Object.fromEntries(
			acts.flatMap(({ name, key, row, item, hasIt }): [string, Motion][] =>
				isShared(name)
					? [
							[name, actOf({ plays: item.plays }, row)],
							[actFor(name, key), actOf(item, row, hasIt)],
						]
					: [[name, actOf(item, row, hasIt)]],
			),
		);
	};
}
