import { expect, test } from "vitest";
import { levelIds } from "../../content/levelFiles";
import { bringIcons } from "../../tools/bringIcons";
import { iconNames } from "../../tools/icons";
import { endingsOf, playTo } from "./endings";

// A scene that comes near in the end draws its place, and with it what hangs on its wall.
bringIcons(iconNames());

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
