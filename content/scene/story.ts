import type { Clip, ComponentClass, ComponentSpec, NodeSpec, Picture } from "../../engine";
import type { ItemTableFrame } from "../../game/scripts/frames/ItemTableFrame";
import type { PropTableEntry } from "../../game/scripts/frames/PropBarFrame";
import { type IconName, icon } from "../kit/icons";
import type { voice } from "../kit/sounds";
import { heard, line, type SpokenLine, subtitle } from "../level";
import { type Bubbles, bubblesOver, items, stage, type TrayOptions } from "./stage";
import { type Step, tell } from "./steps";
import { group, type Thing } from "./thing";
import { accepts, item } from "./toolkit";

/** Who says what, by "" as a subtitle; or a sound that is only heard. */
export type Said = readonly [role: string, text: string] | Clip;

/** What the player sees, reads and hears of something that can be given; the level's table tells the rest. */
export interface Gift {
	/** An icon, or any picture. Without one the scene brings the item itself. */
	readonly look?: IconName | Picture;
	/** How it looks in the slot that shows what has been given, if it looks different there. */
	readonly worn?: Picture;
	/** Where it lies, if not in a tray. */
	readonly at?: readonly [x: number, y: number];
	/** It is shown later. */
	readonly hidden?: boolean;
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
	/** Lays what can be given into a tray; what the level's script has in a bar lies there. */
	readonly tray?: TrayOptions;
	/** Who says the lines of the gifts, if not the figures that the table names. */
	readonly speaker?: string;
	/** The thing that takes everything, if not those figures. */
	readonly onto?: string;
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

/** Finds out who takes a gift: it lies on a thing of the scene. */
export type TakerOf = (key: string, thing: NodeSpec) => Thing;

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
	const lines = new Map(Object.entries(parts.lines).map(([id, said]) => [Number(id), said]));
	const hints: string[] = [];
	const touch: Thing[] = [];
	const pictures: Record<string, Picture> = {};
	const { place, tray, beside = [], bubbles = [] } = parts;
	const { config, slots } = new type();
	const rows: readonly (readonly [string, PropTableEntry])[] = Object.entries(config);
	for (const [key, row] of rows) {
		const { look, worn, at = [0, 0], hidden, says = [], hint, steps = [] } = gifts[key];
		const { spineName = "", speakId = [], reply = [], answerId, isLose, safeAfter, iconName, stays } = row;
		const said = typeof says === "string" ? [[parts.speaker ?? spineName, says] as const] : says;
		const ids = [speakId, reply].flat();
		for (const [i, one] of said.entries()) lines.set(ids[i], one);
		if (answerId && hint) hints[answerId - 1] = hint;
		if (!look) continue;
		if (iconName || slots) pictures[`img/${key}`] = worn ?? giftPicture(look);
		if (!iconName) {
			const one = item(key, look).at(...at);
			touch.push(hidden ? one.hidden() : one);
		}
		const onlyOnce = !isLose && !safeAfter && !stays;
		for (const onto of [gifts[key].onto ?? parts.onto ?? spineName].flat()) {
			const thing = things.find(({ name }) => name === onto);
			if (!thing) throw new Error(`nothing called "${onto}" takes "${key}"`);
			accepts(takerOf(key, thing), key, [tell(type, "TriggerCall"), ...steps], { onlyOnce });
		}
	}
	const lying = tray ? items(touch, tray) : group("", touch);
	lying.name = "Touch";
	const speech = spoken(parts.voices, lines);
	const placed = bubbles.map((one) => (typeof one === "string" ? one : one.name));
	const speakers = new Set(speech.filter(({ duihua }) => duihua !== "").map(({ role }) => role));
	return {
		...stage({
			place,
			things: [...shown(), lying],
			bubbles: bubblesOver(things, [...bubbles, ...[...speakers].filter((role) => !placed.includes(role))]),
			beside,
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
