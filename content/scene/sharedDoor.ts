import type { ComponentClass, Picture } from "../../engine";
import type { Level4183 } from "../../game/subLevelCode4/Level4183";
import { breathe, cheer, type HeadName, type Look, sulk, think } from "../kit/figures";
import { type IconName, icon } from "../kit/icons";
import { type DoorStage, doorStage } from "./doorScene";
import { person } from "./people";
import { areaOf, group, type Thing } from "./thing";
import { taps } from "./toolkit";

/** What the first one should get and what the second one, and where both put it. */
export type Share = readonly [first: IconName, second: IconName, place: "hat" | "wears" | "holds"];

type Somebody = readonly [head: HeadName, look: Look];

interface SharedDoor extends Pick<DoorStage, "voices" | "lines"> {
	readonly place: Picture;
	readonly first: Somebody;
	readonly second: Somebody;
	readonly things: readonly Share[];
	/** What else is to be found in the room. */
	readonly find: Thing;
	/** What the first one puts on when it has been found: his skin "found". */
	readonly found?: Look;
	/** What is shown at the end: "bj2". */
	readonly finale: Thing;
}

const SIZES = { hat: 130, wears: 80, holds: 130 };

/** The content of a level in which two people share what a door brings. */
export function sharedDoor(
	type: ComponentClass<Level4183>,
	{ place, first, second, things, find, found = {}, finale, voices, lines }: SharedDoor,
) {
	const somebody = (name: string, [head, look]: Somebody, own: 0 | 1) =>
		person(
			name,
			head,
			look,
			{ idle: breathe(), idle2: cheer(), idle3: sulk(), puzzled: think() },
			{
				found,
				...Object.fromEntries(
					things.flatMap((share, turn) => {
						const worn = (which: 0 | 1) => ({ [share[2]]: icon(share[which], SIZES[share[2]]) });
						return [
							[`own${turn}`, worn(own)],
							[`other${turn}`, worn(own ? 0 : 1)],
						];
					}),
				),
			},
		)
			.at(own ? 150 : -150, 0)
			.scaled(0.96);
	return doorStage(type, {
		place,
		hero: group("both", somebody("nv1", first, 0), somebody("nv2", second, 1)),
		seconds: 4.5,
		// The door passes before it; what is touched lies over the sides on which one steps.
		things: [find, finale],
		before: [taps(areaOf(find, "find"), type, "clickPai")],
		bubbles: Object.fromEntries(Object.keys(voices).map((role) => [role, "follows"] as const)),
		pairs: things.map(([one, other]) => [one, other]),
		speaker: "",
		voices,
		lines,
	});
}
