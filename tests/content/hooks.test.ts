import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import { expect, test } from "vitest";

/** What a script declares by itself: a table, a hook, a method. */
const MEMBER =
	/^\t(?!private |override |protected override |static |constructor)(?:(?:protected|public|readonly|async|get|set) )*(\w+)[!?]?(?:[:(<]| =)/gm;

/** The texts of all scripts in a folder. */
const textsIn = (folder: string): string[] =>
	readdirSync(folder, { recursive: true, encoding: "utf8" })
		.filter((file) => file.endsWith(".ts"))
		.map((file) => readFileSync(join(folder, file), "utf8"));

test("whatever a level's script declares is asked for: a hook with a slip in its name would do nothing", () => {
	const folders = readdirSync("game").filter((name) => name.startsWith("subLevelCode"));
	const declared = folders
		.flatMap((folder) => textsIn(join("game", folder)))
		.flatMap((text) => [...text.matchAll(MEMBER)].map(([, name]) => name));
	const count = (names: readonly string[]) => {
		const counts = new Map<string, number>();
		for (const name of names) counts.set(name, (counts.get(name) ?? 0) + 1);
		return counts;
	};
	const named = count(
		[...textsIn("game"), ...textsIn("content")].flatMap((text) => text.match(/\w+/g) ?? []),
	);
	const unread = [...count(declared)].filter(([name, times]) => named.get(name) === times);
	expect(declared.length).toBeGreaterThan(500);
	expect(unread.map(([name]) => name)).toEqual([]);
});
