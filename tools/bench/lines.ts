import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import type { Bench } from "../bench.mjs";
import { median } from "../yardstick.ts";

/** What one more level costs: the lines of its class, and those of its scene with all its texts. */
const lines: Bench = async () => [
	{ name: "lines of a level's script, median", value: median([...scripts().values()]) },
	{ name: "lines of a level's scene, median", value: median(scenes()) },
];
export default lines;

/** The lines of every level's class; a file may hold several. */
function scripts(): Map<string, number> {
	const found = new Map<string, number>();
	for (const folder of readdirSync("game").filter((name) => name.startsWith("subLevelCode")))
		for (const file of readdirSync(join("game", folder))) {
			const text = readFileSync(join("game", folder, file), "utf8");
			for (const [whole, level] of text.matchAll(/^export class (Level\d+) (?:.*\{\}|[\s\S]*?^\})$/gm))
				found.set(level, whole.split("\n").length);
		}
	return found;
}

function scenes(): number[] {
	const folder = "content/levels";
	return readdirSync(folder).map(
		(file) => readFileSync(join(folder, file), "utf8").trimEnd().split("\n").length,
	);
}
