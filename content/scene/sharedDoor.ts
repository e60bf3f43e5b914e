import type { ComponentClass, Picture } from "../../engine";
import type { Level4183 } from "../../game/subLevelCode4/Level4183";
import { cheer, type HeadName, type Look, posing, sulk, think } from "../kit/figures";
import { type IconName, icon } from "../kit/icons";
import { at, box, disc, hang, line, picture } from "../kit/shapes";
import { type DoorStage, doorStage } from "./doorScene";
import { fingersOver, wearing } from "./landing";
import { person } from "./people";
import { nearer } from "./tall";
import { areaOf, group, type Thing, thing } from "./thing";
import { taps } from "./toolkit";

/** What the first one should get, and what the second one. */
export type Share = readonly [first: IconName, second: IconName];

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
	/** Where it all leads: "bj2". */
	readonly finale: Thing;
	/** Who has been waiting for both: they come at the end, glad or not. */
	readonly waiting: readonly [Somebody, Somebody];
}

/** How large both are. */
const SIZE = 1.24;
const HELD = 130;
/** Where on them each thing stays when the hand takes the next one: on shoulders, chest, sleeves, belt and hem. */
const PLACES = [
	[-34, 176, 54],
	[34, 176, 54],
	[-74, 236, 74],
	[0, 126, 54],
	[-15, 24, 48],
	[-48, 124, 52],
	[48, 124, 52],
	[74, 236, 74],
	[80, 174, 56],
	[0, 72, 52],
	[-46, 74, 50],
	[46, 74, 50],
] as const;

/** What belongs to both, in one box: behind their arms its open lid, and a few of the things. */
const lid = (things: readonly Share[]) =>
	picture(
		`lid with ${things[0].join(" ")}`,
		340,
		330,
		() =>
			box(14, 10, 312, 200, "#7a4229", 24) +
			box(30, 26, 280, 180, "#d9a9a0", 14) +
			line("M34 76H306M34 126H306", "#c28e86", 4) +
			[things[2][0], things[5][1]]
				.map((what, i) => at([78, 264][i], [116, 110][i], hang(icon(what, 150), 0, 0), 1, [-20, 18][i]))
				.join(""),
	);
/** Before them its front, and the largest of all things, at which both tug. */
const front = (things: readonly Share[]) =>
	picture(
		`front with ${things[0].join(" ")}`,
		340,
		330,
		() =>
			hang(icon(things[4][0], 216), 170, 108) +
			box(0, 186, 340, 138, "#b9793f", 16) +
			box(0, 186, 340, 22, "#dca162", 10) +
			line("M20 262H320", "#a4662f", 5) +
			[46, 268].map((x) => box(x, 186, 26, 138, "#7a4229", 4) + disc(x + 13, 300, 5, "#e9c06b")).join("") +
			[0, 304].map((x) => box(x, 290, 36, 36, "#e0a93a", 8)).join("") +
			box(146, 194, 48, 46, "#f5b730", 8) +
			disc(170, 214, 6, "#7a4229"),
	);

/** Both have got hold of the trunk, and each holds up what belongs to the other. */
const QUARREL = [
	posing(
		{ x: 4, handL: [94, 178], handR: [98, 76], lean: 9, head: -9, legL: -16, legR: 4, crouch: 8 },
		{ face: "angry", looks: "right", carries: true },
	),
	posing(
		{ x: 18, handL: [82, 58], handR: [74, 52], lean: -11, head: 9, legR: 14 },
		{ face: "cross", looks: "left", carries: true },
	),
] as const;

/** The content of a level in which two people share what a door brings. */
export function sharedDoor(
	type: ComponentClass<Level4183>,
	{ place, first, second, things, find, found = {}, finale, waiting, way, voices, lines }: SharedDoor,
) {
	const kept = (which: string, own: 0 | 1) =>
		things.map((share, turn) => {
			const [x, y, size] = PLACES[turn];
			return thing(`${which}${turn}`, icon(share[own], size)).at(x, y).hidden();
		});
	const somebody = (name: string, [head, look]: Somebody, own: 0 | 1) =>
		wearing(
			person(
				name,
				head,
				look,
				{ idle: QUARREL[own], idle2: cheer(), idle3: sulk(), puzzled: think() },
				{
					found,
					// Out of the trunk each has taken what belongs to the other.
					mixed: { holds: icon(things[1][own ? 0 : 1], own ? 100 : 88), holdsIn: own ? "right" : "left" },
					...Object.fromEntries(
						things.flatMap((share, turn) => [
							[`own${turn}`, { holds: icon(share[own], HELD) }],
							[`other${turn}`, { holds: icon(share[own ? 0 : 1], HELD) }],
						]),
					),
				},
			),
			...kept("own", own),
			...kept("other", own ? 0 : 1),
		)
			.at(own ? 180 : -180, 0)
			.scaled(SIZE);
	const friends = waiting.map(([head, look], i) =>
		person(`n${i + 1}`, head, look, { idle: cheer(), sulks: sulk() })
			// Behind them, so that their words stay below his face.
			.at(i ? 272 : -272, -116)
			.scaled(1.06)
			.hidden(),
	);
	const [left, right] = [somebody("nv1", first, 0), somebody("nv2", second, 1)];
	// It stands before them, under their hands, until the door comes and brings its things.
	const chest = group(
		"trunk",
		thing("", front(things)).at(16, 112),
		fingersOver(left, "R"),
		fingersOver(right, "L"),
	);
	return doorStage(type, {
		place,
		hero: nearer(group("both", thing("lid", lid(things)).at(16, 112), left, right, chest), 1.04),
		indoors: true,
		colors: ["#ffd25e", "#ffd25e"],
		seconds: 4.5,
		way,
		// The door passes before all this.
		things: [find, finale, ...friends],
		// What is touched lies over the sides on which one steps.
		before: [taps(areaOf(find, "find"), type, "clickPai", "", { anyhow: true })],
		bubbles: Object.fromEntries(Object.keys(voices).map((role) => [role, "follows"] as const)),
		pairs: things.map(([one, other]) => [one, other]),
		speaker: "",
		voices,
		lines,
	});
}
