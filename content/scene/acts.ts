import type { Picture } from "../../engine";
import { cheer, type Motion, type Motions, shock } from "../kit/figures";
import { icon } from "../kit/icons";
import { hang, picture } from "../kit/shapes";
import type { Gift } from "./story";

/** An item that is given to a figure. */
export interface GivenItem extends Gift {
	/** What the figure does with it. A motion without its brackets has the item in the hand. */
	readonly plays?: Motion | typeof cheer;
}

/** Gives the motions that a level's table asks of a figure. */
export type Acts = (figure: string) => Motions;

interface Row {
	readonly spineName?: string | null;
	readonly spineAnim?: string | readonly string[];
	readonly isLose?: boolean;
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

/** What the figure does for an item. */
function motionOf({ look, plays, lands }: GivenItem, isLose = false): Motion {
	if (typeof plays === "object") return plays;
	return (plays ?? (isLose ? shock : cheer))(look && !lands ? { thing: inHand(look) } : {});
}

/** The motions that follow from a table and from what its items say of them. */
export function actsOf(
	config: Readonly<Record<string, Row>>,
	items: Readonly<Record<string, GivenItem>>,
): Acts {
	return (figure) => {
		const acts = Object.entries(config)
			.filter(([, { spineName }]) => spineName === figure)
			.flatMap(([key, { spineAnim = [], isLose }]) =>
				[spineAnim]
					.flat()
					.filter((name) => name !== "idle")
					.map((name) => ({ name, isLose, item: items[key] })),
			);
		// What is done for several things is done with empty hands: any of them would be wrong for the others.
		const isShared = (name: string) =>
			new Set(acts.flatMap((act) => (act.name === name ? (act.item.look ?? []) : []))).size > 1;
		return Object.fromEntries(
			acts.map(({ name, isLose, item }) => [
				name,
				motionOf(isShared(name) ? { plays: item.plays } : item, isLose),
			]),
		);
	};
}
