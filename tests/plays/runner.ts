import { expect, test } from "vitest";
import { levelIds } from "../../content/levelFiles";
import "./allIcons";
import { endingsOf, playTo } from "./endings";

/** Plays every level of a series to each of its endings, with sounds and without. */
export async function playSeries(series: number): Promise<void> {
	for (const id of levelIds.filter((one) => Math.floor(one / 1000) === series)) {
		const endings = await endingsOf(id);
		test(`level ${id} has a play`, () => {
			expect(endings[0]?.name, `write tests/plays/levels/${id}.ts`).toBe("won");
		});
		for (const ending of endings)
			test.each([true, false])(`level ${id} is ${ending.name}, sounds %s`, (effects) =>
				playTo(ending, id, effects),
			);
	}
}
