import type { Clip, ComponentClass, ComponentSpec, NodeSpec, Picture } from "../../engine";
import type { StoryFrame } from "../../game/scripts/frames/StoryFrame";
import { type IconName, icon } from "../kit/icons";
import type { voice } from "../kit/sounds";
import { heard, line, type SpokenLine, subtitle } from "../level";
import { propStrip } from "./propStrip";
import { type Bubbles, items, stage, type TrayOptions } from "./stage";
import { type Step, tell } from "./steps";
import { group, type Thing } from "./thing";
import { accepts, item } from "./toolkit";

/** Who says what, by "" as a subtitle; or a sound that is only heard. */
export type Said = readonly [role: string, text: string] | Clip;

/** What the player sees, reads and hears of something that can be given; the level's table tells the rest. */
export interface Gift {
	/** An icon, or any picture. Without one the scene brings the item itself. */
	readonly look?: IconName | Picture;
	/** Where it lies, if not in a tray. */
	readonly at?: readonly [x: number, y: number];
	/** It is shown later. */
	readonly hidden?: boolean;
	/** The thing that takes it, if it isn't the figure that the table names. */
	readonly onto?: string;
	/** What else happens when it is taken. */
	readonly steps?: readonly Step[];
	readonly hint?: string;
	/** Its line, by whoever speaks as a rule; or who says what, in turn. */
	readonly says?: string | readonly Said[];
}

/** A gift's place in the level's table. */
export interface GiftRow {
	readonly key: string;
	readonly lines: readonly number[];
	/** Who speaks as a rule. */
	readonly speaker: string;
	readonly answerId?: number;
	/** It is given once and for all; otherwise the player may get it back. */
	readonly once: boolean;
	readonly taker: Thing;
}

/** What every level shows that is told in scenes. */
export interface StoryScene {
	readonly place: Picture;
	/** Lays what can be given into a tray; "bar": into the bar that the level's script fills. */
	readonly tray?: TrayOptions | "bar";
	/** With which voice each role speaks. */
	readonly voices: Readonly<Record<string, Parameters<typeof voice>[2]>>;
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

/** Puts the gifts of a level into its scene, with their targets, hints and lines. */
export function storyScene(
	type: ComponentClass<StoryFrame>,
	parts: StoryScene,
	things: readonly NodeSpec[],
	gifts: Readonly<Record<string, Gift>>,
	table: readonly GiftRow[],
): Story {
	const lines = new Map(Object.entries(parts.lines).map(([id, said]) => [Number(id), said]));
	const hints: string[] = [];
	const touch: Thing[] = [];
	const pictures: Record<string, Picture> = {};
	const { place, tray, beside = [], bubbles = [] } = parts;
	for (const { key, lines: ids, speaker, answerId, once, taker } of table) {
		const { look, at = [0, 0], hidden, says = [], hint, steps = [] } = gifts[key];
		const own = typeof says === "string" ? [[speaker, says] as const] : says;
		for (const [i, said] of own.entries()) lines.set(ids[i], said);
		if (answerId && hint) hints[answerId - 1] = hint;
		if (!look) continue;
		if (tray === "bar") pictures[`img/${key}`] = giftPicture(look);
		else {
			const one = item(key, look).at(...at);
			touch.push(hidden ? one.hidden() : one);
		}
		accepts(taker, key, [tell(type, "TriggerCall"), ...steps], { onlyOnce: once });
	}
	const lying = typeof tray === "object" ? items(touch, tray) : group("", touch);
	lying.name = "Touch";
	const speech = spoken(parts.voices, lines);
	const placed = bubbles.map((one) => (typeof one === "string" ? one : one.name));
	const speakers = new Set(speech.filter(({ duihua }) => duihua !== "").map(({ role }) => role));
	return {
		...stage({
			place,
			things: [...things, lying],
			bubbles: [...bubbles, ...[...speakers].filter((role) => !placed.includes(role))],
			beside: tray === "bar" ? [...beside, ...propStrip()] : beside,
		}),
		hints,
		speech,
		pictures,
	};
}

/** Gives lines their bubbles and voices. */
export function spoken(voices: StoryScene["voices"], lines: ReadonlyMap<number, Said>): SpokenLine[] {
	return [...lines].map(([id, said]) => {
		if ("name" in said) return heard(id, said);
		const [role, text] = said;
		if (role === "") return subtitle(id, text);
		if (!voices[role]) throw new Error(`line ${id} is said by "${role}", who has no voice`);
		return line(id, role, text, voices[role]);
	});
}
