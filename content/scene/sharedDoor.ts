import type { ComponentClass, Picture } from "../../engine";
import type { Level4183 } from "../../game/subLevelCode4/Level4183";
import { cheer, type HeadName, type Look, posing, sulk, think } from "../kit/figures";
import { type IconName, icon } from "../kit/icons";
import { at, box, hang, picture } from "../kit/shapes";
import { type DoorStage, doorStage } from "./doorScene";
import { person } from "./people";
import { nearer } from "./tall";
import { areaOf, group, type Thing, thing } from "./thing";
import { taps } from "./toolkit";

/** What the first one should get and what the second one, and where both put it. */
export type Share = readonly [first: IconName, second: IconName, place: "hat" | "wears" | "holds"];

type Somebody = readonly [head: HeadName, look: Look];

interface SharedDoor extends Pick<DoorStage, "voices" | "lines" | "way"> {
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

/** What belongs to both, in one box: a few of the things look out of it, and both have got hold of the largest. */
const trunk = (things: readonly Share[]) =>
	picture(
		`trunk with ${things[0].join(" ")}`,
		300,
		240,
		() =>
			box(14, 24, 272, 130, "#8a4f30", 16) +
			box(28, 36, 244, 112, "#5f3524", 10) +
			[things[1][0], things[4][0], things[1][1]]
				.map((what, i) =>
					at(66 + i * 84, i % 2 ? 64 : 82, hang(icon(what, i % 2 ? 172 : 92), 0, 0), 1, (i - 1) * 24),
				)
				.join("") +
			box(0, 134, 300, 98, "#b9793f", 14) +
			box(0, 134, 300, 16, "#d99a5b", 8) +
			[48, 228].map((x) => box(x, 134, 24, 98, "#8a4f30", 4)).join("") +
			box(132, 126, 36, 34, "#f5b730", 8),
	);

/** Nose to nose: each pulls the trunk to his side. */
const QUARREL = [
	posing(
		{ handL: [66, 42], handR: [90, 62], lean: 9, head: -8, legL: -14 },
		{ face: "cross", looks: "right" },
	),
	posing({ handL: [90, 62], handR: [66, 42], lean: -9, head: 8, legR: 14 }, { face: "cross", looks: "left" }),
] as const;

/** The content of a level in which two people share what a door brings. */
export function sharedDoor(
	type: ComponentClass<Level4183>,
	{ place, first, second, things, find, found = {}, finale, way, voices, lines }: SharedDoor,
) {
	const somebody = (name: string, [head, look]: Somebody, own: 0 | 1) =>
		person(
			name,
			head,
			look,
			{ idle: QUARREL[own], idle2: cheer(), idle3: sulk(), puzzled: think() },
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
			.at(own ? 180 : -180, 0)
			.scaled(1.24);
	return doorStage(type, {
		place,
		hero: nearer(group("both", somebody("nv1", first, 0), somebody("nv2", second, 1)), 1.15),
		indoors: true,
		seconds: 4.5,
		way,
		// The door passes before all this. The trunk stands between them, under their hands, until it brings its things.
		things: [find, thing("trunk", trunk(things)).at(0, -330).scaled(1.25), finale],
		// What is touched lies over the sides on which one steps.
		before: [taps(areaOf(find, "find"), type, "clickPai")],
		bubbles: Object.fromEntries(Object.keys(voices).map((role) => [role, "follows"] as const)),
		pairs: things.map(([one, other]) => [one, other]),
		speaker: "",
		voices,
		lines,
	});
}
