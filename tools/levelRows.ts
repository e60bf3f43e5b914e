import { readdirSync, readFileSync } from "node:fs";
import { basename, join } from "node:path";
import type { Plugin } from "vite";

const ROWS = "virtual:level-rows";
const COVERS = "virtual:level-covers";
const FOLDER = "content/levels";
/** How the modules with the covers end. */
const COVER = ".cover.ts";

/**
 * Gathers what the level select shows from the texts of the levels' files, so that it comes without the levels: the
 * `row: { … }` of all in one small module, and each `thumb: cover(…)` in a module of its own.
 */
export function levelRows(): Plugin {
	let root = ".";
	const textOf = (name: string) => readFileSync(join(root, FOLDER, `${name}.ts`), "utf8");
	const coverOf = (name: string) => {
		const call = /\bthumb:\s*(cover\([^)]*\))/.exec(textOf(name))?.[1];
		if (!call) throw new Error(`${name} has no "thumb: cover(…)"`);
		return `import { cover } from "../kit/thumbs";\nexport default ${call};`;
	};
	const names = () =>
		readdirSync(join(root, FOLDER))
			.map((file) => /^(Level\d+)\.ts$/.exec(file)?.[1])
			.filter((name) => name !== undefined);
	return {
		name: "level-rows",
		configResolved(config) {
			root = config.root;
		},
		resolveId(id) {
			if (id === ROWS || id === COVERS) return `\0${id}`;
			// Beside the levels, so that the icons that it names come with it.
			return id.startsWith(COVERS) ? join(root, FOLDER, id.slice(COVERS.length + 1)) : undefined;
		},
		load(id) {
			if (id === `\0${ROWS}`)
				return `export default [\n${names()
					.map((name) => rowOf(textOf(name), name))
					.join(",\n")}\n];`;
			if (id === `\0${COVERS}`)
				return `export default {\n${names()
					.map((name) => `${name.slice(5)}: () => import("${COVERS}/${name}${COVER}")`)
					.join(",\n")}\n};`;
			return id.endsWith(COVER) ? coverOf(basename(id, COVER)) : undefined;
		},
		handleHotUpdate({ file, server }) {
			if (!file.includes(FOLDER)) return;
			for (const id of [`\0${ROWS}`, file.replace(/\.ts$/, COVER)]) {
				const gathered = server.moduleGraph.getModuleById(id);
				if (gathered) server.moduleGraph.invalidateModule(gathered);
			}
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
