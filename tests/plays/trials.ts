import { expect } from "vitest";
import { onPhone, PHONES, type Phone } from "../support/phones";
import { findsAll } from "./asking";
import { type Ending, endingsOf, playTo, TIMES } from "./endings";
import { fumble } from "./fumbling";
import { loseTwice } from "./takenBack";

/** One of the things that a level has to stand; it fails with what was wrong. */
export interface Trial {
	readonly name: string;
	readonly run: () => Promise<void>;
}

/** How it is played to an ending: on a small phone and on a tall one, or with sounds and without on a phone of one's own. */
const timesOn = (phone?: Phone): readonly (readonly [how: string, effects: boolean, phone: Phone])[] =>
	phone ? [true, false].map((on) => [`with sounds ${on ? "on" : "off"}`, on, phone] as const) : TIMES;

/** All that a level has to stand: each of its endings, second chances, and play at random. */
export async function trialsOf(id: number, phone?: Phone): Promise<Trial[]> {
	const endings = await endingsOf(id);
	const ends = (ending: Ending): Trial[] =>
		timesOn(phone).map(([how, effects, size]) => ({
			name: `is ${ending.name} ${how}`,
			run: () => onPhone(size, () => playTo(ending, id, effects)),
		}));
	const isTakenBack = (ending: Ending): Trial => ({
		name: `is as it was before, ${ending.name} and taken back twice`,
		run: () => onPhone(PHONES.small, async () => expect(await loseTwice(id, ending)).toEqual([])),
	});
	return [
		{
			name: "has a play",
			run: async () => expect(endings[0]?.name, `write tests/plays/levels/${id}.ts`).toBe("won"),
		},
		{ name: "has all that its script asks for", run: () => findsAll(id) },
		...endings.flatMap(ends),
		...endings.slice(1).map(isTakenBack),
		{ name: "stands two minutes of fumbling", run: () => fumble(id) },
	];
}
