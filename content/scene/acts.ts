import type { Picture } from "../../engine";
import { actFor, BY, keyOf } from "../../game/scripts/frames/give/itemTable";
import type { Cues } from "../../game/scripts/frames/shared/cues";
import { cheer, holding, type Motion, type Motions, shock } from "../kit/figures";
import { icon } from "../kit/icons";
import { drawing, hang, like } from "../kit/shapes";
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
		? drawing(like(look, `${name} in the hand`), width * scale, height * scale, () =>
				hang(look, (width * scale) / 2, (height * scale) / 2, scale),
			)
		: look;
}

/** Nobody has the wind or the sun in his hand. */
const AIRY = /^(wind|cloud|sun-|fog|speech|dashing|footprints|musical|zzz|sound)/;

/** Something else than the hand shows what has become of it: the figure itself, or the scene. */
function isShown({ begins = [], before = [], after = [] }: Row, motion: Motion): boolean {
	const { look, shows } = motion.at(motion.length);
	return !!look || !!shows || begins.length + before.length + after.length > 0;
}

/** Whose a thing is that a figure does something for: his own, his to bring somewhere, or somebody else's. */
type Share = "keeps" | "brings" | "none";

/** What the figure does for an item. */
function motionOf({ look, plays, lands }: GivenItem, row: Row, share: Share): Motion {
	const thing = look && !lands && share !== "none" ? inHand(look) : undefined;
	const isMade = typeof plays === "object";
	const act = (held: { thing?: Picture }) => (isMade ? plays : (plays ?? (row.isLose ? shock : cheer))(held));
	const bare = act({});
	if (!thing) return bare;
	const motion = act({ thing });
	if (row.skin) return { ...motion, bare: { motion: bare, skin: row.skin } };
	if (isShown(row, motion) || AIRY.test(`${look}`)) return motion;
	const keeps = share === "keeps" && !row.isLose && !motion.usesUp;
	return isMade ? { ...holding(thing, motion), keeps, bare: { motion: bare } } : { ...motion, keeps };
}

/**
 * The motions that follow from a table and from what its items say of them. Whoever gets a thing has it in the hand, and
 * keeps it there unless it is used up, or `slots` show what has been given.
 */
export function actsOf(
	{ config, slots }: { readonly config: Readonly<Record<string, Row>>; readonly slots: string },
	items: Readonly<Record<string, GivenItem>>,
	{ onto: usual, voices }: Pick<StoryScene, "onto" | "voices">,
): Acts {
	const missing = Object.keys(config).find((key) => !items[key]);
	if (missing) throw new Error(`The table has a row "${missing}", but the scene has no such gift`);
	const shareOf = (key: string, figure: string): Share => {
		const takers = [items[key].onto ?? key.split(BY)[1] ?? usual ?? figure].flat();
		// Without a name it is whoever takes it.
		if (!figure || takers.includes(figure)) return slots ? "brings" : "keeps";
		return takers.some((one) => voices[one]) ? "none" : "brings";
	};
	const lookOf = (key: string) => items[key].look ?? items[keyOf(key)]?.look;
	return (figure) => {
		const acts = Object.entries(config)
			.filter(([, { spineName }]) => spineName === figure)
			.flatMap(([key, row]) =>
				[row.spineAnim ?? []]
					.flat()
					.filter((name) => name !== "idle")
					.map((name) => ({ name, key, row, item: items[key] })),
			);
		const isShared = (name: string) =>
			new Set(acts.flatMap((act) => (act.name === name ? (lookOf(act.key) ?? []) : []))).size > 1;
		// What is done for several things is done with each of them in the hand, and by itself with none.
		return Object.fromEntries(
			acts.flatMap(({ name, key, row, item }): [string, Motion][] => {
				const own = motionOf(item, row, shareOf(key, figure));
				return isShared(name)
					? [
							[name, motionOf(item, row, "none")],
							[actFor(name, key), own],
						]
					: [[name, own]];
			}),
		);
	};
}
