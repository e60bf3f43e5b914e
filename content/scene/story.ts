import {
	type Clip,
	type ComponentClass,
	type ComponentSpec,
	type NodeSpec,
	type Picture,
	type Point,
	ref,
	Skeleton,
	type SkeletonData,
} from "../../engine";
import type { ItemTableFrame } from "../../game/scripts/frames/give/ItemTableFrame";
import { BY } from "../../game/scripts/frames/give/itemTable";
import type { Owner } from "../../game/scripts/frames/give/owner";
import type { PropTableEntry } from "../../game/scripts/frames/give/PropBarFrame";
import { refusersIn } from "../../game/scripts/frames/shared/refusals";
import { CarriedThing } from "../../game/scripts/toolkit/CarriedThing";
import { Triggers } from "../../game/scripts/toolkit/Triggers";
import type { Direction } from "../../game/scripts/utils/Tools";
import { HAND, LEFT_HAND } from "../kit/figures";
import { type IconName, icon } from "../kit/icons";
import type { voice } from "../kit/sounds";
import { heard, inTheirVoices, line, type SpokenLine, subtitle } from "../level";
import { type Landing, land } from "./landing";
import { isLarge } from "./panning";
import { type Bubbles, bubblesOver, items, type Stage, stage, type TrayOptions } from "./stage";
import { type Step, tell, unlessLost } from "./steps";
import { deepFind, group, hittable, Thing, thing } from "./thing";
import { accepts, draggable, held, isTouched, item, swiped, taps, tells } from "./toolkit";

/** Who says what, by "" as a subtitle; or a sound that is only heard. */
export type Said = readonly [role: string, text: string] | Clip;

/** What the player sees, reads and hears of a row of the level's table; the table tells the rest. */
export interface Gift {
	/** The thing that is given: an icon, or any picture. Without one the scene has it already. */
	readonly look?: IconName | Picture;
	/** How it looks in the hand, if it looks different there. */
	readonly held?: IconName | Picture;
	/** How it looks in the slot that shows what has been given, if it looks different there. */
	readonly worn?: Picture;
	/** Where it lies, if not in the tray; over its owner, if he wears it. What somebody holds needs none. */
	readonly at?: readonly [x: number, y: number];
	/** Nothing is given: the thing of that name, or `onto`, is tapped, held for a second, or swiped this way, or one of these. */
	readonly by?: "tap" | "hold" | Direction | readonly Direction[];
	/** Where it stays once it has been given: on somebody, or in the scene. Nobody has it in the hand then. */
	readonly lands?: Landing;
	/** The thing that takes it, if it isn't the figure that the table names; or several that would. */
	readonly onto?: string | readonly string[];
	/** What else happens when it is taken. */
	readonly steps?: readonly Step[];
	readonly hint?: string;
	/** Its line, by whoever speaks as a rule; or who says what, in turn. */
	readonly says?: string | readonly Said[];
}

/** What every level shows that is told in scenes. */
export interface StoryScene {
	readonly place: Picture;
	readonly opensAt?: Stage["opensAt"];
	/** Lays what can be given into a tray, but for what has a place of its own. */
	readonly tray?: TrayOptions;
	/** Equal things, of `tokens`: any of them goes to any thing that has a row in the table. */
	readonly tokens?: Thing;
	/** Who says the lines of the gifts, if not the figures that the table names. */
	readonly speaker?: string;
	/** The thing that takes everything, if not those figures or the people in line; or several that would. */
	readonly onto?: string | readonly string[];
	/** With which voice each role speaks. */
	readonly voices: Readonly<Record<string, Parameters<typeof voice>[2]>>;
	/** The voices of several people who speak in one role, by their names: the script's `speaksAs` tells who does. */
	readonly cast?: Readonly<Record<string, StoryScene["voices"]>>;
	/** The lines that belong to no gift, by their numbers. */
	readonly lines: Readonly<Record<number, Said>>;
	/** Bubbles of their own place; everybody else who speaks has one above his head. */
	readonly bubbles?: Bubbles;
	readonly beside?: readonly NodeSpec[];
}

/** What a story gives a level: spread it into the level's content. */
export interface Story {
	readonly scene: readonly NodeSpec[];
	readonly components: readonly ComponentSpec[];
	readonly hints: readonly string[];
	readonly speech: readonly SpokenLine[];
	readonly pictures: Readonly<Record<string, Picture>>;
}

/** The picture of a gift. */
export const giftPicture = (look: IconName | Picture) => (typeof look === "string" ? icon(look, 92) : look);

/** Finds out who takes a gift: it lies on a thing of the scene. */
export type TakerOf = (key: string, thing: NodeSpec) => Thing;

const isToken = (one: NodeSpec): one is Thing => one instanceof Thing && one.name !== "tray";
/** What equal things have in common: their name without the number. */
const kindOf = ({ name }: NodeSpec) => name.replace(/\d+$/, "");

/** The rows for the second token of somebody, and for those after it. */
const LATER = / \d+$/;

type Rows = readonly (readonly [string, PropTableEntry])[];

/**
 * Puts the gifts of a level into its scene, with their targets, hints and lines, as the level's table has them. `things`
 * are all that a gift or a line may belong to; `shown` is how they stand in the scene, if not just so.
 */
export function storyScene(
	type: ComponentClass<ItemTableFrame>,
	parts: StoryScene,
	things: readonly NodeSpec[],
	gifts: Readonly<Record<string, Gift>>,
	takerOf: TakerOf,
	shown: () => readonly NodeSpec[] = () => things,
): Story {
	const { config, slots, refusals, line: people } = new type();
	/** Without another taker the people in line take it, or there is an error. */
	const waiting = people.length ? people : "";
	const rows: Rows = Object.entries(config);
	const find = (name: string, key: string) => {
		const found = deepFind(things, name);
		if (!found) throw new Error(`"${key}" looks for "${name}", but the scene has nothing of that name`);
		return found;
	};
	const kinds = [...new Set(parts.tokens?.children.filter(isToken).map(kindOf))];
	const lives = (name: string) =>
		deepFind(things, name)?.components?.some(({ type }) => type === Triggers) ?? false;
	/** Where one thing takes everything, whoever uses it there takes it as well. */
	const usersOf = ({ spineName = "" }: PropTableEntry) =>
		typeof parts.onto === "string" ? [spineName, parts.speaker ?? ""].filter(lives) : [];
	const wire = (key: string, { by, look, steps = [], onto, lands }: Gift, row: PropTableEntry) => {
		const told = [tell(type, "TriggerCall"), ...(steps.length ? [unlessLost(type), ...steps] : [])];
		const [name, taker] = key.split(BY);
		if (by) {
			const touched = find(typeof onto === "string" ? onto : name, key);
			if (!(touched instanceof Thing)) throw new Error(`"${name}" can't be touched`);
			hittable(touched);
			if (row.appears) touched.hidden();
			if (by !== "tap" && by !== "hold" && onto)
				throw new Error(`a swipe is known by the thing's own name: call it "${name}"`);
			// What has one use needs no other touch for it, unless a slip of the finger could lose the level.
			const anyhow = !isTouched(touched) && !row.isLose && !row.safeAfter && !row.safeWhile;
			if (by === "tap") taps(touched, type, "clickCall", key, { anyhow });
			else if (by === "hold") held(touched, type, "clickCall", key);
			else swiped(touched, by, type, "TouchInputHandlerCall", { anyhow });
			return;
		}
		const isPlace = !look && !taker && kinds.length > 0;
		const keys = isPlace ? kinds.filter((kind) => !config[`${kind}${BY}${name}`]) : [name];
		const usual = [parts.onto ?? (row.spineName || waiting), usersOf(row)].flat();
		// It can also be brought where it ends up.
		const ends = lands?.on && look && !taker ? [lands.on] : [];
		for (const place of new Set([onto ?? taker ?? (isPlace ? name : usual), ends].flat())) {
			const seen = find(place, key);
			const target = takerOf(name, seen);
			for (const one of keys)
				accepts(target, one, told, { onlyOnce: false, seen: ref(place), givesBack: !!row.stays });
		}
	};
	for (const [key, row] of rows) {
		const gift = gifts[key];
		// Whoever takes several tokens is wired with the first one.
		if (LATER.test(key)) continue;
		if (gift.by || gift.look || gift.onto || key.includes(BY) || kinds.length) wire(key, gift, row);
	}
	const landings = rows.flatMap(([key]) => {
		const { look, lands } = gifts[key];
		return lands ? land(key, look, lands, things) : [];
	});
	const { place, opensAt, tokens, beside = [], bubbles = [] } = parts;
	for (const token of tokens?.children.filter(isToken) ?? [])
		draggable(token, kindOf(token), { drag: { isSuccessHide: true } });
	const speech = spoken(parts.voices, linesOf(parts, rows, gifts), parts.cast);
	const placed = bubbles.map((one) => (typeof one === "string" ? one : one.name));
	const refusers = refusersIn(refusals);
	const speakers = new Set(speech.filter(({ duihua }) => duihua !== "").map(({ role }) => role));
	// Whoever can talk can also say no.
	for (const one of things)
		if (
			(speakers.has(one.name) || refusers.includes(one.name)) &&
			one instanceof Thing &&
			!one.components.some(({ type }) => type === Triggers)
		)
			one.with(Triggers);
	return {
		...stage({
			place,
			opensAt,
			things: [
				...shown(),
				...landings,
				...touchOf(type, rows, gifts, parts, things),
				...(tokens ? [tokens] : []),
			],
			bubbles: bubblesOver(things, [...bubbles, ...[...speakers].filter((role) => !placed.includes(role))]),
			beside,
		}),
		hints: hintsOf(rows, gifts),
		speech,
		pictures: Object.fromEntries(
			rows.flatMap(([key, { iconName, slots: own = slots }]) => {
				const { look, worn = look && giftPicture(look) } = gifts[key];
				return worn && (iconName || own) ? [[`img/${key}`, worn]] : [];
			}),
		),
	};
}

/**
 * The things that can be taken, but for those in a bar: the group "Touch". On a map that moves, what lies there is a group
 * of its own, "Lying": the tray stays.
 */
function touchOf(
	type: ComponentClass<ItemTableFrame>,
	rows: Rows,
	gifts: Readonly<Record<string, Gift>>,
	{ place, tray }: StoryScene,
	things: readonly NodeSpec[],
): Thing[] {
	const lying: Thing[] = [];
	const inTray: Thing[] = [];
	for (const [key, { iconName, stays, from, appears }] of rows) {
		const { look, at, held } = gifts[key];
		if (!look || iconName) continue;
		const name = key.split(BY)[0];
		const picture = giftPicture(look);
		const one =
			from || held
				? changing(type, name, held ? giftPicture(held) : picture, from ? undefined : picture)
				: item(name, look, { isSuccessHide: !stays });
		if (appears) one.hidden();
		const owner = from && things.find(({ name }) => name === from.figure);
		const hand = owner && handOf(owner, from);
		if (from && !at && !hand) throw new Error(`"${key}" can be seen on "${from.figure}": say where`);
		if (tray && !at && !hand) inTray.push(one);
		else lying.push(one.at(...(at ?? [0, 0])));
		if (hand) one.with(CarriedThing, { owner: ref(owner), slot: hand });
		else if (owner && at) one.with(CarriedThing, { owner: ref(owner), place: placeOn(owner, at) });
	}
	if (!inTray.length) return [group("Touch", lying)];
	const touch = items(mixed(inTray, tray?.mix), tray);
	touch.name = "Touch";
	return isLarge(place) ? [group("Lying", lying), touch] : [touch.holding(lying)];
}

/** Things out of their order, by a rule of their names. The last one, mostly a wrong one, comes near the middle. */
function mixed(things: readonly Thing[], by = 0): Thing[] {
	const seed = things.map(({ name }) => name).join("").length + by;
	const place = (i: number) => ((i + 1) * (i + seed) * 23) % 79;
	const order = [...things.keys()].slice(0, -1).sort((a, b) => place(a) - place(b));
	order.splice(order.length / 2, 0, things.length - 1);
	return order.map((i) => things[i]);
}

/** The hand in which somebody has his thing: there it is taken, too. */
function handOf({ components = [] }: NodeSpec, from: Owner): string | undefined {
	const figure = components.find(({ type }) => type === Skeleton)?.settings.data as SkeletonData | undefined;
	return "wears" in from ? [HAND, LEFT_HAND].find((hand) => figure?.skins?.[from.wears]?.[hand]) : undefined;
}

/** A place of the scene, as somebody has it who stands there. */
function placeOn({ x = 0, y = 0, scaleX = 1, scaleY = 1 }: NodeSpec, at: readonly [number, number]): Point {
	return { x: (at[0] - x) / scaleX, y: (at[1] - y) / scaleY };
}

/** An item that looks different in the hand. What somebody has can be seen only there. */
function changing(type: ComponentClass<ItemTableFrame>, key: string, held: Picture, atRest?: Picture): Thing {
	const { width, height } = atRest ?? held;
	const one = new Thing(key).size(width, height).holding(thing("", held).hidden());
	if (atRest) one.holding(thing("", atRest));
	return draggable(one, key, { drag: { isSuccessHide: true, ...tells(type, "holdCall") } });
}

/** The lines of a level: its own, and those of the gifts, by the numbers that the table gives them. */
function linesOf(parts: StoryScene, rows: Rows, gifts: Readonly<Record<string, Gift>>): Map<number, Said> {
	const lines = new Map(Object.entries(parts.lines).map(([id, said]) => [Number(id), said]));
	for (const [key, { spineName = "", speakId = [], reply = [] }] of rows) {
		const { says = [] } = gifts[key];
		const said = typeof says === "string" ? [[parts.speaker ?? spineName, says] as const] : says;
		const ids = [speakId, reply].flat();
		if (said.length > ids.length) throw new Error(`"${key}" says more than its row has lines for`);
		for (const [i, one] of said.entries()) {
			// Rows of which either comes about may share a line, but not with another text.
			if (`${lines.get(ids[i]) ?? one}` !== `${one}`)
				throw new Error(`"${key}" says line ${ids[i]}, which is another one already: give it a new number`);
			lines.set(ids[i], one);
		}
	}
	return lines;
}

/** The hints, in the order of the answers. */
function hintsOf(rows: Rows, gifts: Readonly<Record<string, Gift>>): string[] {
	const hints: string[] = [];
	for (const [key, { answerId }] of rows) {
		const { hint } = gifts[key];
		if (answerId && hint) hints[answerId - 1] = hint;
	}
	return hints;
}

/** Gives lines their bubbles and voices. */
export function spoken(
	voices: StoryScene["voices"],
	lines: ReadonlyMap<number, Said>,
	cast: StoryScene["cast"] = {},
): SpokenLine[] {
	return [...lines].map(([id, said]) => {
		if ("name" in said) return heard(id, said);
		const [role, text] = said;
		if (role === "") return subtitle(id, text);
		if (!voices[role]) throw new Error(`line ${id} is said by "${role}", who has no voice`);
		const one = line(id, role, text, voices[role]);
		return cast[role] ? inTheirVoices(one, cast[role]) : one;
	});
}
