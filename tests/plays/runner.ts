import { expect, test } from "vitest";
import { levelIds } from "../../content/levelFiles";
import "./allIcons";
import { endingsOf, playTo } from "./endings";
import { fumble } from "./fumbling";

/** The files that share the levels among themselves, so that all cores play. Another file there takes its part by itself. */
const shares = Object.keys(import.meta.glob("./all/*.test.ts"));

/** Plays the levels that fall to one of the files in `all`: to each of their endings, with sounds and without, and at random. */
export async function playShare(file: string): Promise<void> {
	const share = shares.findIndex((one) => file.endsWith(one.slice(1)));
	if (share < 0) throw new Error(`${file} is none of the files in "all"`);
	// Neighbours are alike, and some take longer than others: they go to different files.
	for (const id of levelIds.filter((_, i) => i % shares.length === share)) await playLevel(id);
}

async function playLevel(id: number): Promise<void> {
	const endings = await endingsOf(id);
	test(`level ${id} has a play`, () => {
		expect(endings[0]?.name, `write tests/plays/levels/${id}.ts`).toBe("won");
	});
	for (const ending of endings)
		test.each([true, false])(`level ${id} is ${ending.name}, sounds %s`, (effects) =>
			playTo(ending, id, effects),
		);
	test(`level ${id} stands two minutes of fumbling`, () => fumble(id));
}
