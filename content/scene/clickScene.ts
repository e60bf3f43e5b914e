import {
	type ComponentClass,
	type MotionData,
	type Picture,
	ref,
	type Settings,
	Skeleton,
} from "../../engine";
import type { ClickFindFrame } from "../../game/scripts/frames/find/ClickFindFrame";
import { type ClickSceneFrame, FIRST_FIND } from "../../game/scripts/frames/find/ClickSceneFrame";
import { SeenPlaces } from "../../game/scripts/frames/find/SeenPlaces";
import { StandsFor } from "../../game/scripts/frames/find/StandsFor";
import { effect } from "../kit/effect";
import { animalFace } from "../kit/figures/animalFaces";
import { icon } from "../kit/icons";
import { drawing, hang, like } from "../kit/shapes";
import { finger } from "../kit/ui";
import { line, type SpokenLine } from "../level";
import { paleBehind } from "./atTheBack";
import { LEAST_TARGET } from "./differences";
import { type Placed, placedThing, put, type Things } from "./findScene";
import { ridesOn } from "./landing";
import type { LastWord } from "./lastWord";
import { collected, propStrip } from "./propStrip";
import { type Bubbles, stage } from "./stage";
import { hide, show, tell } from "./steps";
import { group, Thing, thing } from "./thing";
import { accepts, draggable, swipes, tapRuns, taps } from "./toolkit";

/** How a cover is taken away: by a tap, by a swipe in a direction, or with a thing that has to be dragged there. */
type Means = "tap" | "up" | "down" | "left" | "right" | Placed;

/** What lies over something, its place counted from there, and how it is taken away. */
interface Cover {
	readonly what: Placed;
	readonly means: Means;
}

/** Something that the player has to find. */
interface Sought extends Placed {
	readonly name: string;
	/** What lies over it, the innermost first: each comes out when the one over it has gone. */
	readonly covers: readonly Cover[];
	/** Whoever presses the arm that holds it means it, too. */
	readonly byArm?: boolean;
	/** How it looks in the strip, if not as it stands there. */
	readonly item?: Placed["what"];
	/** What a hint rings of it, if its middle can't be seen. */
	readonly rung?: Pick<Placed, "x" | "y" | "size">;
	/** Whoever presses that means it as well. */
	readonly also?: Thing;
}

/**
 * Something to find among the things of a click scene; `name` stands in the strip when it has been found. A row or a
 * hand gives it its place.
 */
export function sought(
	name: string,
	what: Placed["what"],
	x = 0,
	y = 0,
	size?: number,
	turn?: number,
): Sought {
	return { ...put(what, x, y, size, turn), name, covers: [] };
}

/** The same, with what else is to be said of it. */
export const refined = (one: Sought, more: Pick<Sought, "byArm" | "item" | "rung" | "also">): Sought => ({
	...one,
	...more,
});

/** The same, but it lies under something that has to be taken away first; one thing may lie under several. */
export function under(what: Placed, hidden: Sought, means: Means = "tap"): Sought {
	const cover = { what: { ...what, x: what.x - hidden.x, y: what.y - hidden.y }, means };
	return { ...hidden, covers: [...hidden.covers, cover] };
}

/** Where a cover lies. */
const over = ({ x, y }: Sought, { what }: Cover): Placed => ({ ...what, x: x + what.x, y: y + what.y });

/** What can be tapped at the place of a thing, as the click levels know it. */
export function target(number: number, place: Placed, level: ComponentClass<ClickFindFrame>): Thing {
	return taps(spotOver(`${number}`, place), level, "clickCall", "", { anyhow: true });
}

/** As large as the thing is seen, but no smaller than a finger needs. */
function spotOver(name: string, { x, y, size, what, on, hand }: Placed): Thing {
	const high = typeof what === "string" ? size : (size * what.height) / what.width;
	const spot = new Thing(name).size(Math.max(LEAST_TARGET, size), Math.max(LEAST_TARGET, high)).at(x, y);
	return on ? ridesOn(spot, on, hand && `hand${hand}`) : spot;
}

/** How a thing looks in the strip, whose places are square. */
export function itemOf({ what }: Pick<Placed, "what">): Picture {
	const side = 80;
	if (typeof what === "string") return icon(what, side);
	const scale = side / Math.max(what.width, what.height);
	return drawing(like(what, `${what.name} item`), side, side, () => hang(what, side / 2, side / 2, scale));
}

/** One picture in which things have to be found by tapping them. */
export interface ClickScene {
	/** The backdrop. */
	place: Picture;
	things: Things;
	/** A hand points at what the newest hint has ringed. */
	marker?: boolean;
	/** The hint for each find, and what is said when it has been found, by the name of the find: they are numbered in this order. */
	tells?: Readonly<Record<string, readonly [hint: string, says: string]>>;
	/** Who says that, and with which voice; none: the find itself. */
	teller?: readonly [role: string, voice: Voice];
	/** Who says what when all has been found. */
	lastWord?: LastWord;
	/** False where all who are there belong to the last picture, and not only who stands next to the one who speaks. */
	isCrowd?: boolean;
	/** All other lines. */
	speech?: readonly SpokenLine[];
	/** Who else speaks. */
	bubbles?: Bubbles;
	/** What fades in over a find, in levels without a strip. */
	fadesIn?: (find: Placed) => Picture;
}

type Voice = Parameters<typeof line>[3];

/** The scene, the table and the pictures of a level in which things have to be tapped. */
export function clickScene(
	level: ComponentClass<ClickSceneFrame>,
	{
		place,
		things: parts,
		marker,
		tells,
		teller,
		lastWord,
		isCrowd = !!lastWord,
		speech = [],
		bubbles = [],
		fadesIn,
	}: ClickScene,
) {
	const things = parts.flat() as (Placed | Thing)[];
	const wanted = things.filter((one): one is Sought => !(one instanceof Thing) && "name" in one);
	if (tells) {
		const order = Object.keys(tells);
		wanted.sort((a, b) => order.indexOf(a.name) - order.indexOf(b.name));
	}
	const drawn = things.flatMap((one, i) => {
		if (one instanceof Thing) return [one];
		const number = wanted.indexOf(one as Sought);
		if (number < 0) return [placedThing(one, `thing${i}`)];
		return [placedThing(one, `found${number}`), ...coversOf(level, one as Sought, number)];
	});
	paleBehind(place, drawn);
	const targets = wanted.map((one, i) => {
		const seen = drawn.find(({ name }) => name === `found${i}`);
		const made = target(i, one, level);
		const also = one.byArm ? one.on : one.also;
		const more = also && { also: ref(also), arm: one.byArm ? `lower${one.hand}` : "" };
		if (seen) made.with(StandsFor, { thing: ref(seen), ...more });
		if (fadesIn) made.holding(thing("act", fadesIn(one)).turned(one.turn).faded(0));
		return one.covers.length ? made.hidden() : made;
	});
	const tips = wanted.flatMap((one, i) => hintsFor(one, `${i}`, marker));
	const layers = [
		group("click", targets).with(SeenPlaces),
		group("Tips", tips),
		marker ? [pointer()] : [],
	].flat();
	const living = wanted.flatMap(({ covers }, i) =>
		covers.flatMap(({ what: { what } }, place) =>
			typeof what === "string" && animalFace(what) ? [coverName(i, place)] : [],
		),
	);
	const settings: Pick<Settings<ClickSceneFrame>, "clickSpine" | "living"> = {
		...(marker && { clickSpine: ref("marker") }),
		living,
	};
	const texts = tells ? wanted.map(({ name }) => textsOf(name, tells)) : [];
	const said = texts.map(([, text], i) => {
		const [role, voice] = teller ?? [`${i}`, "animal"];
		return line(FIRST_FIND + i, role, text, voice);
	});
	const { props } = new level();
	const talkers = [
		...new Set([...bubbles, ...said.map(({ role }) => role), ...(lastWord ? [lastWord[0]] : [])]),
	];
	return {
		...stage({
			place,
			things: [...drawn, ...layers],
			bubbles: talkers,
			beside: props ? propStrip() : [],
			isCrowd,
			isFixed: true,
		}),
		...(props &&
			collected(
				wanted.map((one, i) => ({
					name: one.name,
					picture: itemOf({ what: one.item ?? one.what }),
					line: said[i]?.id,
				})),
				props.icons,
			)),
		hints: texts.map(([hint]) => hint),
		speech: [...speech, ...said, ...(lastWord ? [line(1, ...lastWord)] : [])],
		settings,
	};
}

function textsOf(name: string, tells: NonNullable<ClickScene["tells"]>): readonly [string, string] {
	if (!tells[name]) throw new Error(`nothing is said about "${name}"`);
	return tells[name];
}

/** How what lies over a thing is called: the innermost like the thing itself. */
const coverName = (number: number, place: number) => `${number}${"+".repeat(place)}`;

/** What lies over a thing, and what takes it away; a hint that has pointed to it moves on to what comes out. */
function coversOf(level: ComponentClass<ClickSceneFrame>, hidden: Sought, number: number): Thing[] {
	const found = [hide(`Tips/${number}`), show(`Tips/${number}_1`, `click/${number}`)];
	return hidden.covers.flatMap((cover, place) => {
		const name = coverName(number, place);
		const made = placedThing(over(hidden, cover), name);
		if (place < hidden.covers.length - 1) made.hidden();
		const next = place ? [show(`map/${coverName(number, place - 1)}`)] : found;
		const steps = [hide(`map/${name}`), ...next, tell(level, "showQuan3")];
		const { means } = cover;
		// It has no other use: it may be pulled away as well, and a tap is enough for a swipe.
		if (means === "tap") return [tapRuns(made, steps, { anyhow: true })];
		if (typeof means === "string") return [swipes(made, { [means]: steps }, { anyhow: true })];
		const tool = draggable(placedThing(means, `tool${name}`), `tool${name}`, {
			drag: { isSuccessHide: true, takesPress: true },
		});
		// It shakes when it is only touched.
		return [swipes(accepts(made, tool.name, steps), {}), tool];
	});
}

/** The places of a hint: the thing's own, or first its cover, with what is needed there and where to touch. */
function hintsFor(one: Sought, name: string, marker = false): Thing[] {
	const cover = one.covers.at(-1);
	if (!cover) return [spotOver(name, { ...one, ...one.rung })];
	const { means } = cover;
	// Above the ring.
	const tool = typeof means === "string" ? [] : placedThing({ ...means, x: 0, y: 92, size: 70 }, "tool");
	const hand = marker ? [] : thing("finger", finger(80)).at(24, -40);
	const shown = group(typeof means === "string" ? means : "how", tool, hand).hidden();
	return [spotOver(name, over(one, cover)).holding(shown), spotOver(`${name}_1`, one).hidden()];
}

/** A hand that taps the place under its finger, or shows how to swipe there. */
function pointer(): Thing {
	const tapping = (time: number) => 1 - 0.12 * Math.sin(time * 2 * Math.PI) ** 2;
	const swiping = (x: number, y: number): MotionData => ({
		length: 1,
		pose: (time, pose) => {
			const way = 120 * Math.min(1, time / 0.7) - 60;
			pose.bone("root", { x: x * way, y: y * way });
		},
	});
	const data = effect(
		"marker",
		{ hand: finger(90) },
		{
			idle: {
				length: 1,
				pose: (time, pose) => pose.bone("root", { scaleX: tapping(time), scaleY: tapping(time) }),
			},
			up: swiping(0, 1),
			down: swiping(0, -1),
			left: swiping(-1, 0),
			right: swiping(1, 0),
		},
	);
	const hand = new Thing("hand").at(26, -46).with(Skeleton, { data, animation: "idle", loop: true });
	return group("marker", hand).hidden();
}
