import {
	type Clip,
	type ComponentClass,
	type ComponentSpec,
	type NodeSpec,
	type Picture,
	Skeleton,
	Sprite,
} from "../../engine";
import type { ItemTableFrame } from "../../game/scripts/frames/give/ItemTableFrame";
import { BY } from "../../game/scripts/frames/give/itemTable";
import type { PropTableEntry } from "../../game/scripts/frames/give/PropBarFrame";
import { refusersIn } from "../../game/scripts/frames/shared/refusals";
import { Triggers } from "../../game/scripts/toolkit/Triggers";
import type { Direction } from "../../game/scripts/utils/Tools";
import type { IconName } from "../kit/icons";
import type { voice } from "../kit/sounds";
import { heard, inTheirVoices, line, type SpokenLine, subtitle } from "../level";
import { type Landing, land } from "./landing";
import { talkingThing } from "./refusals";
import { type Bubbles, bubblesOver, type Stage, stage, type TrayOptions } from "./stage";
import type { Step } from "./steps";
import { giftPicture, touchOf } from "./takeable";
import { Thing } from "./thing";
import { draggable } from "./toolkit";
import { Wiring } from "./wiring";

/** Who says what, by "" as a subtitle; or a sound that is only heard. */
export type Said = readonly [role: string, text: string, sungFor?: number] | Clip;

/** What the player sees, reads and hears of a row of the level's table; the table tells the rest. */
export interface Gift {
	/** The thing that is given: an icon, or any picture. Without one the scene has it already. */
	readonly look?: IconName | Picture;
	/** How it looks in the hand, if it looks different there. */
	readonly held?: IconName | Picture;
	/** How it looks in the slot that shows what has been given, if it looks different there. */
	readonly worn?: Picture;
	/** Where it lies, if not in the tray. What somebody wears or holds is taken where his figure shows it. */
	readonly at?: readonly [x: number, y: number];
	/** Nothing is given: the thing of that name, or `onto`, is tapped, held for a second, or swiped this way, or one of these. */
	readonly by?: "tap" | "hold" | Direction | readonly Direction[];
	/** Whether whoever pulls at it means the same as a tap. As a rule he does, unless that could lose the level. */
	readonly anyhow?: boolean;
	/** Where it stays once it has been given: on somebody, or in the scene. Nobody has it in the hand then. */
	readonly lands?: Landing;
	/** The thing that takes it, if it isn't the figure that the table names; or several that would. */
	readonly onto?: string | readonly string[];
	/** What else happens when it is taken. */
	readonly steps?: readonly Step[];
	/** It has one use only: a press is enough to give it to whoever wants it by then. */
	readonly takesPress?: boolean;
	readonly hint?: string;
	/** Its line, by whoever speaks as a rule; or who says what, in turn. */
	readonly says?: string | readonly Said[];
}

/** What every level shows that is told in scenes. */
export interface StoryScene {
	readonly place: Picture;
	readonly opensAt?: Stage["opensAt"];
	readonly isCrowd?: Stage["isCrowd"];
	readonly isFixed?: Stage["isFixed"];
	/** Lays what can be given into a tray, but for what has a place of its own. */
	readonly tray?: TrayOptions;
	/** Equal things, of `tokens`: any of them goes to any thing that has a row in the table. */
	readonly tokens?: Thing;
	/** What is taken is carried above the finger, which hides nothing of it. */
	readonly lifts?: boolean;
	/** Who says the lines of the gifts, if not the figures that the table names. */
	readonly speaker?: string;
	/**
	 * The thing that takes everything, if not those figures or the people in line; or several that would. What a figure loses by
	 * goes to the first of them alone.
	 */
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

/** Finds out who takes a gift: it lies on a thing of the scene. */
export type TakerOf = (key: string, thing: NodeSpec) => Thing;

const isToken = (one: NodeSpec): one is Thing => one instanceof Thing && one.name !== "tray";
/** Whoever is higher is brought along in this size: where he goes has to be seen. */
const HANDY = 260;
const inHand = ({ height = 0, scaleY = 1 }: Thing) => Math.min(1, HANDY / (height * scaleY));
/** What equal things have in common: their name without the number. */
const kindOf = ({ name }: NodeSpec) => name.replace(/\d+$/, "");

/** The rows for the second token of somebody, and for those after it. */
const LATER = / \d+$/;

/** The rows of a level's table, by their keys. */
export type Rows = readonly (readonly [string, PropTableEntry])[];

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
	const kinds = [...new Set(parts.tokens?.children.filter(isToken).map(kindOf))];
	const wiring = new Wiring(type, parts, things, takerOf, kinds, waiting, config);
	for (const [key, row] of rows) {
		const gift = gifts[key];
		// Whoever takes several tokens is wired with the first one.
		if (LATER.test(key)) continue;
		if (gift.by || gift.look || gift.onto || key.includes(BY) || kinds.length) wiring.wire(key, gift, row);
	}
	const landings = rows.flatMap(([key]) => {
		const { look, lands } = gifts[key];
		return lands ? land(key, look, lands, things) : [];
	});
	const { place, opensAt, isCrowd, isFixed, tokens, lifts = false, beside = [], bubbles = [] } = parts;
	for (const token of tokens?.children.filter(isToken) ?? [])
		draggable(token, kindOf(token), { drag: { isSuccessHide: true, inHand: inHand(token), lifts } });
	const speech = spoken(parts.voices, linesOf(parts, rows, gifts), parts.cast);
	const placed = bubbles.map((one) => (typeof one === "string" ? one : one.name));
	const refusers = refusersIn(refusals);
	const speakers = new Set(speech.filter(({ duihua }) => duihua !== "").map(({ role }) => role));
	// Whoever can talk can also say no; an empty place from which people in line speak is nobody.
	for (const one of things) {
		const talks = speakers.has(one.name) && !(people.length && isEmpty(one));
		if (!(one instanceof Thing) || !(talks || refusers.includes(one.name)) || answers(one)) continue;
		one.with(Triggers, talks ? { refusals: talkingThing } : {});
	}
	return {
		...stage({
			place,
			opensAt,
			isCrowd,
			isFixed,
			things: [
				...shown(),
				...landings,
				...touchOf(type, rows, gifts, parts, things),
				...(tokens ? [tokens] : []),
			],
			bubbles: bubblesOver(tokens ? [...things, tokens] : things, [
				...bubbles,
				...[...speakers].filter((role) => !placed.includes(role)),
			]),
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

/** Whether nothing is seen there. */
const isEmpty = ({ components = [], children = [] }: NodeSpec): boolean =>
	!children.length && !components.some(({ type }) => type === Sprite || type === Skeleton);

/** Whether somebody says no by himself: people and animals do. */
const answers = ({ components }: Thing): boolean =>
	components.some(({ type, settings }) => type === Triggers && !(settings as Partial<Triggers>).brushType);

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
		const [role, text, seconds] = said;
		if (role === "") return subtitle(id, text);
		if (!voices[role]) throw new Error(`line ${id} is said by "${role}", who has no voice`);
		const one = line(id, role, text, voices[role], seconds);
		return cast[role] ? inTheirVoices(one, cast[role]) : one;
	});
}
