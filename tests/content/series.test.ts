import { existsSync } from "node:fs";
import { expect, test } from "vitest";
import { levelIds } from "../../content/bundles";

test.each([...new Set(levelIds.map((id) => Math.floor(id / 1000)))])("series %i is complete", (series) => {
	const needed = [`game/subLevelCode${series}/index.ts`, `tests/plays/series${series}.test.ts`];
	expect(
		needed.filter((file) => !existsSync(file)),
		"write these, like those of another series",
	).toEqual([]);
});
