import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import type { Plugin } from "vite";

const MODULE = "virtual:level-rows";
const FOLDER = "content/levels";

/** Gathers the `row: { … }` of every level into one small module, so that the level table comes without the levels. */
export function levelRows(): Plugin {
	let root = ".";
	return {
		name: "level-rows",
		configResolved(config) {
			root = config.root;
		},
		resolveId: (id) => (id === MODULE ? `\0${MODULE}` : undefined),
		load(id) {
			if (id !== `\0${MODULE}`) return undefined;
			const files = readdirSync(join(root, FOLDER)).filter((name) => /^Level\d+\.ts$/.test(name));
			const rows = files.map((name) => rowOf(readFileSync(join(root, FOLDER, name), "utf8"), name));
			return `export default [\n${rows.join(",\n")}\n];`;
		},
		handleHotUpdate({ file, server }) {
			const table = server.moduleGraph.getModuleById(`\0${MODULE}`);
			if (table && file.includes(FOLDER)) server.moduleGraph.invalidateModule(table);
		},
	};
}

/** The text of the object that stands behind `row:`. */
function rowOf(source: string, name: string): string {
	const start = source.search(/\brow:\s*\{/);
	if (start < 0) throw new Error(`${name} has no "row: { … }"`);
	const open = source.indexOf("{", start);
	let quote = "";
	let depth = 0;
	for (let i = open; i < source.length; i++) {
		const letter = source[i];
		if (quote) {
			if (letter === "\\") i++;
			else if (letter === quote) quote = "";
		} else if (letter === '"' || letter === "'" || letter === "`") quote = letter;
		else if (letter === "{") depth++;
		else if (letter === "}" && --depth === 0) return source.slice(open, i + 1);
	}
	throw new Error(`${name}: "row" does not end`);
}
