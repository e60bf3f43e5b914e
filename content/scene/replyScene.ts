import type { ComponentClass, ComponentSpec, NodeSpec, Picture } from "../../engine";
import type { ReplyButtonFrame } from "../../game/scripts/frames/talk/ReplyButtonFrame";
import type { Direction } from "../../game/scripts/utils/Tools";
import type { IconName } from "../kit/icons";
import type { SpokenLine } from "../level";
import { conversation, largeBubbles, replyButtons, type Talk } from "./replies";
import { type Stage, stage } from "./stage";
import { tell } from "./steps";
import { deepFind, Thing } from "./thing";
import { accepts, isTouched, item, swiped, taps } from "./toolkit";

/** A thing that answers a question, as the level's `found` names it. */
export interface Use {
	/** How it looks and where it lies; without a look the scene has it already. */
	readonly look?: IconName | Picture;
	readonly at?: readonly [x: number, y: number];
	/** Who takes it, one or several. Without anybody it is tapped, or swiped this way. */
	readonly onto?: string | readonly string[];
	readonly swipe?: Direction;
	/** It waits for its question; or else it has been there all the time. */
	readonly hidden?: boolean;
}

/** What a level with reply buttons shows. */
export interface ReplyScene
	extends Talk,
		Pick<Stage, "place" | "opensAt" | "bubbles" | "bubbleLook" | "beside"> {
	/** What stands there, back to front. Everybody who speaks has a bubble above his head. */
	readonly things: readonly (NodeSpec | readonly NodeSpec[])[];
	readonly uses?: Readonly<Record<string, Use>>;
}

/** The scene of a level with reply buttons: people, buttons, words, and what in the scene answers a question. */
export function replyScene(
	type: ComponentClass<ReplyButtonFrame>,
	parts: ReplyScene,
): {
	scene: NodeSpec[];
	components: ComponentSpec[];
	settings: { btnOpt: string[][] };
	hints: string[];
	speech: SpokenLine[];
} {
	const things = parts.things.flat();
	const find = (name: string) => {
		const one = deepFind(things, name);
		if (one instanceof Thing) return one;
		throw new Error(`the scene has no "${name}"`);
	};
	for (const [key, { look, at: [x, y] = [0, 0], onto, swipe, hidden }] of Object.entries(parts.uses ?? {})) {
		if (look) {
			const one = item(key, look).at(x, y);
			things.push(hidden ? one.hidden() : one);
		} else if (hidden) find(key).hidden();
		if (onto)
			for (const taker of [onto].flat())
				accepts(find(taker), key, [tell(type, "TriggerCall")], { onlyOnce: false });
		else if (swipe) swiped(find(key), swipe, type, "TouchInputHandlerCall", { anyhow: true });
		else taps(find(key), type, "clickCall", "", { anyhow: !isTouched(find(key)) });
	}
	const talk = conversation(new type().jsonArr, parts);
	const { place, opensAt, bubbles = [], bubbleLook = largeBubbles, beside = [] } = parts;
	const placed = bubbles.map((one) => (typeof one === "string" ? one : one.name));
	const speakers = new Set(talk.speech.filter(({ duihua }) => duihua !== "").map(({ role }) => role));
	return {
		...stage({
			place,
			opensAt,
			things,
			bubbles: [...bubbles, ...[...speakers].filter((role) => !placed.includes(role))],
			bubbleLook,
			beside: [replyButtons(type), ...beside],
		}),
		...talk,
	};
}
