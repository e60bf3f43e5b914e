import { type ComponentClass, type NodeSpec, type Picture, Sprite } from "../../engine";
import type { SelectPanelFrame } from "../../game/scripts/frames/choose/SelectPanelFrame";
import { cheer, type Motion, type Motions, shock } from "../kit/figures";
import type { IconName } from "../kit/icons";
import { panel as plate } from "../kit/ui";
import { inHand } from "./acts";
import { glints } from "./glints";
import { type PanelSize, selectPanel } from "./selectPanel";
import { bubblesOver, stage } from "./stage";
import { tell } from "./steps";
import { type Said, type Story, type StoryScene, spoken } from "./story";
import { giftPicture } from "./takeable";
import { deepFind, Thing, thing } from "./thing";
import { accepts, draggable, taps } from "./toolkit";

/** A thing to choose: how it looks on the panel, or which thing of the scene it is, and how it is answered. */
export interface Choice {
	readonly look?: IconName | Picture;
	readonly onto?: string;
	/** Its line, by the one whom the table names; or who says what, in turn. */
	readonly says?: string | readonly Said[];
	/** What that figure does. A motion without its brackets has the thing in the hand. */
	readonly plays?: Motion | typeof cheer;
}

/** A question: how it is asked, and what can be chosen. */
export interface Asked {
	/** Its lines, by whoever asks, or who says what in turn. */
	readonly asks?: string | readonly Said[];
	/** What stands over the panel, if not the last of those lines. */
	readonly caption?: string;
	readonly hint?: string;
	/**
	 * The thing that the scene has for it, as the table names it: how it looks, where it lies, and who takes it. Without a
	 * taker it is tapped; there can be several who would take it. Without a look the scene has it by its name.
	 */
	readonly found?: {
		readonly look?: IconName | Picture;
		readonly at?: readonly [x: number, y: number];
		readonly onto?: string | readonly string[];
		/** Whoever takes it may be pressed instead, or who of them: he is asked for, not the thing. */
		readonly isAlsoPressed?: boolean | string;
	};
	/** In the order of the panel. */
	readonly choices?: readonly Choice[];
}

/** What a select-panel level shows. */
export interface SelectScene extends Omit<StoryScene, "tray" | "tokens" | "onto"> {
	/** What stands there, back to front. `acts` gives the motions that the table asks of a figure. */
	readonly things: (acts: (figure: string) => Motions) => readonly (NodeSpec | readonly NodeSpec[])[];
	readonly questions: readonly Asked[];
	/** Four things lie in one row, without the question: whoever asks has it in his bubble all the while. */
	readonly low?: boolean;
	/** The hints, where there are others than those of the questions. */
	readonly hints?: readonly string[];
}

/** Holds up what the player has taken from the panel. */
const chosen = () =>
	thing("chosen", plate(260, 260))
		.at(0, 60)
		.above(17)
		.holding(new Thing("img").size(190, 190).with(Sprite, { fixedSize: true }))
		.hidden();

/** The scene of a level with questions on a panel: lines, hints, pictures and motions follow from its table. */
export function selectScene(
	type: ComponentClass<SelectPanelFrame>,
	parts: SelectScene,
): Story & { settings: { tips: string[] } } {
	const lines = new Map(Object.entries(parts.lines).map(([id, said]) => [Number(id), said]));
	const say = (ids: readonly number[], says: string | readonly Said[], speaker: string) => {
		const said = typeof says === "string" ? [[speaker, says] as const] : says;
		if (said.length > ids.length) throw new Error(`"${said.at(-1)}" has no line in the table`);
		for (const [i, one] of said.entries()) if (!lines.has(ids[i])) lines.set(ids[i], one);
	};
	const pictures: Record<string, Picture> = {};
	const motions: Record<string, Record<string, Motion>> = {};
	const level = new type();
	for (const [i, { qes, spineName = "", choices }] of level.json.entries()) {
		const { asks = [], choices: looks = [] } = parts.questions[i];
		say(qes, asks, parts.speaker ?? spineName);
		for (const [place, choice] of choices.entries()) {
			const { look, says = [], plays = choice.correct ? cheer : shock } = looks[place];
			const figure = choice.spineName ?? spineName;
			say(choice.speak ?? [], says, figure);
			const picture = look && giftPicture(look);
			if (picture) pictures[level.picturePath + choice.icon] = picture;
			if (!choice.animation) continue;
			motions[figure] ??= {};
			motions[figure][choice.animation] =
				typeof plays === "function" ? plays({ thing: look && inHand(look) }) : plays;
		}
	}
	const things = parts.things((figure) => motions[figure] ?? {}).flat();
	const rows = level.json.map(({ choices }) => choices);
	const inScene = new Map(
		parts.questions.flatMap(({ choices = [] }) =>
			choices.flatMap(({ onto }, i) => (onto ? [[onto, i]] : [])),
		),
	);
	for (const [name, place] of inScene) {
		const one = deepFind(things, name);
		if (!(one instanceof Thing)) throw new Error(`"${name}" can't be chosen`);
		taps(one, type, "click", `${place}`);
	}
	if (level.presents) things.push(chosen());
	for (const [i, { found }] of parts.questions.entries()) {
		const key = level.json[i].found?.thing;
		if (!found || !key) continue;
		const { look, at = [0, 0] } = found;
		const one = look ? thing(key, giftPicture(look)).at(...at) : deepFind(things, key);
		if (!(one instanceof Thing)) throw new Error(`"${key}" isn't there`);
		if (look) things.push(one);
		one.hidden();
		if (!found.onto) {
			taps(one, type, "clickCall", key, { anyhow: true });
			continue;
		}
		for (const name of [found.onto].flat()) {
			const taker = deepFind(things, name);
			if (!(taker instanceof Thing)) throw new Error(`"${name}" can't take "${key}"`);
			accepts(taker, key, [tell(type, "TriggerCall")], { onlyOnce: false });
			if ([true, name].includes(found.isAlsoPressed ?? false))
				taps(taker, type, "clickCall", key, { anyhow: true });
		}
		draggable(one, key, { drag: { isSuccessHide: true, takesPress: true } });
	}
	things.push(glints());
	if (!inScene.size)
		things.push(
			selectPanel(type, {
				named: rows.flat().some(({ iconName }) => iconName),
				things: Math.max(2, ...rows.map(({ length }) => length)) as PanelSize,
				caption: !parts.low && level.json.some(({ qes }) => qes.length),
				inRow: parts.low,
			}),
		);
	const speech = spoken(parts.voices, lines);
	const bubbles = parts.bubbles ?? [];
	const placed = bubbles.map((one) => (typeof one === "string" ? one : one.name));
	const speakers = new Set(speech.filter(({ duihua }) => duihua !== "").map(({ role }) => role));
	return {
		...stage({
			place: parts.place,
			opensAt: parts.opensAt,
			isFixed: parts.isFixed,
			things,
			bubbles: bubblesOver(things, [...bubbles, ...[...speakers].filter((role) => !placed.includes(role))]),
			beside: parts.beside,
		}),
		hints: parts.hints ?? parts.questions.flatMap(({ hint }) => hint ?? []),
		speech,
		pictures,
		settings: { tips: parts.questions.map(({ caption = "" }) => caption) },
	};
}
