import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { afterAll, expect, test } from "vitest";
import { firstLevels } from "../../tools/levelRows";

const root = mkdtempSync(join(tmpdir(), "levels-"));
mkdirSync(join(root, "content/levels"), { recursive: true });
afterAll(() => rmSync(root, { recursive: true }));

const row = `row: { configId: 4001, levelName: "{", title: "", time: 0, tipType: "E" }`;

test.each([
	[
		"all within its builder",
		`export default level(Level4001, () => {\n\tconst cup = 1;\n\treturn { ${row} };\n});`,
	],
	[
		"a picture outside",
		`const cup = 1;\nexport default level(Level4001, () => ({ ${row} }));`,
		'"cup" belongs',
	],
	["no row", "export default level(Level4001, () => ({}));", 'has no "row'],
])("a level's file with %s", (_, text, wrong = "") => {
	writeFileSync(join(root, "content/levels/Level4001.ts"), text);
	if (wrong) expect(() => firstLevels(root, 9)).toThrow(wrong);
	else expect(firstLevels(root, 9)).toEqual([4001]);
});
