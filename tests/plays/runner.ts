import { describe, expect, test } from "vitest";
import { levelIds } from "../../content/bundles";
import { Play } from "../support/play";

/** How a level is won and, where a move can lose it, how it is lost: as a player would do it. */
export interface LevelPlay {
	won(play: Play): Promise<void>;
	lost?(play: Play): Promise<void>;
}

const scripts = import.meta.glob<LevelPlay>("./levels/*.ts");

/** Plays every level of a series, with sounds and without. */
export function playSeries(series: number): void {
	for (const id of levelIds.filter((one) => Math.floor(one / 1000) === series)) {
		describe(`level ${id}`, () => {
			test.each([
				["won", true],
				["won", false],
				["lost", true],
				["lost", false],
			] as const)("%s, sounds %s", async (ending, effects) => {
				const script = await scripts[`./levels/${id}.ts`]?.();
				if (!script) throw new Error(`nobody plays level ${id}: write tests/plays/levels/${id}.ts`);
				const moves = script[ending];
				if (!moves) return;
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
			});
		});
	}
}
