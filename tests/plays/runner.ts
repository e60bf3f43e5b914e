import { expect, test } from "vitest";
import { levelIds } from "../../content/bundles";
import { Play } from "../support/play";

/** How a level is won and, where a move can lose it, how it is lost: as a player would do it. */
export interface LevelPlay {
	won(play: Play): Promise<void>;
	lost?(play: Play): Promise<void>;
}

const scripts = import.meta.glob<LevelPlay>("./levels/*.ts", { eager: true });

/** Plays every level of a series, with sounds and without; `usual` plays those without a play of their own. */
export function playSeries(series: number, usual?: LevelPlay): void {
	for (const id of levelIds.filter((one) => Math.floor(one / 1000) === series)) {
		const script = scripts[`./levels/${id}.ts`] ?? usual;
		test(`level ${id} has a play`, () => {
			expect(script, `write tests/plays/levels/${id}.ts`).toBeDefined();
		});
		const endings = [
			["won", script?.won],
			["lost", script?.lost],
		] as const;
		for (const [ending, moves] of endings) {
			if (moves)
				test.each([true, false])(`level ${id} is ${ending}, sounds %s`, (effects) =>
					end(id, ending, moves, effects),
				);
		}
	}
}

async function end(id: number, ending: string, moves: LevelPlay["won"], effects: boolean): Promise<void> {
	const play = await Play.open(id, effects);
	try {
		await moves(play);
		expect(await play.outcome()).toMatchObject({ won: ending === "won" });
		await play.wait(3);
		expect(play.results, "results").toBe(1);
		expect(play.errors).toEqual([]);
	} finally {
		await play.close();
	}
}
