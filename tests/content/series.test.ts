import { existsSync } from "node:fs";
import { expect, test } from "vitest";
import { levelIds } from "../../content/levelFiles";

test("the levels of every series are played", () => {
	const files = new Set(levelIds.map((id) => `tests/plays/series${Math.floor(id / 1000)}.test.ts`));
	const missing = [...files].filter((file) => !existsSync(file));
	expect(missing, "write it, like that of another series").toEqual([]);
});
