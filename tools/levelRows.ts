import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import type { Plugin } from "vite";
import { musicFor, type Scene } from "../content/tables/music.ts";

const ROWS = "virtual:level-rows";
const FOLDER = "content/levels";
/** The music that a row names. */
const MUSIC = /\bbgm: "(\w+)"/;

/**
 * Gathers the `row: { … }` of all levels from the texts of their files into one small module, each with the music that
 * suits its scene: the level select comes without the levels.
 */
export function levelRows(): Plugin {
	let root = ".";
	/** The levels as the level select shows them, the oldest first; before them those that it doesn't list. */
	const inOrder = () => {
		const placeOf = (row: string) =>
			Number(/\b(?:orderId|configId):\s*(\d+)/.exec(row.replace(/.*\b(?=orderId:)/s, ""))?.[1]) -
			(/\b(?:group: "p1"|lists: "none")/.test(row) ? 1e6 : 0);
		return readdirSync(join(root, FOLDER))
			.filter((name) => /^Level\d+\.ts$/.test(name))
			.map((name) => {
				const text = readFileSync(join(root, FOLDER, name), "utf8");
				const row = rowOf(text, name);
				return { name, text, row, place: placeOf(row) };
			})
			.sort((a, b) => a.place - b.place);
	};
	/** The rows with their music. It is chosen from the oldest level on: a new one changes no other. */
	const rows = () => {
		const levels = inOrder();
		const music = musicFor(levels.map(({ text }) => sceneIn(text)));
		return levels
			.map(({ name, row }, i) => ({
				name,
				row: MUSIC.test(row) ? row : `{ bgm: "${music[i]}", ${row.slice(1)}`,
			}))
			.sort((a, b) => (a.name < b.name ? -1 : 1))
			.map(({ row }) => row);
	};
	return {
		name: "level-rows",
		configResolved(config) {
			root = config.root;
		},
		resolveId(id) {
			return id === ROWS ? `\0${ROWS}` : undefined;
		},
		load(id) {
			if (id !== `\0${ROWS}`) return;
			// Browsers read a table as JSON sooner than as code.
			const table = JSON.stringify(new Function(`return [${rows().join(",")}]`)());
			return `export default JSON.parse(${JSON.stringify(table)});`;
		},
		handleHotUpdate({ file, server }) {
			const gathered = server.moduleGraph.getModuleById(`\0${ROWS}`);
			if (gathered && file.includes(FOLDER)) server.moduleGraph.invalidateModule(gathered);
		},
	};
}

/** The places that a level's file names. */
export function placesIn(source: string): string[] {
	const imported = /import \{([^}]*)\} from "\.\.\/kit\/places"/.exec(source)?.[1] ?? "";
	const names = imported.split(",").map((name) => name.trim().split(" ")[0]);
	return names.filter((name) => /^(?!type$)[a-z]\w*(?<!Of)$/.test(name));
}

/** What tells the mood of a level's scene. */
function sceneIn(source: string): Scene {
	const after = (sign: RegExp) => sign.exec(source)?.[1] ?? "";
	return {
		signs: [...placesIn(source), after(/\btime: "(\w+)"/), ...after(/\blevelName: "([^"]*)"/)],
		lists: after(/\blists: \[([^\]]*)\]/).match(/[^\s",]+/g) ?? [],
		bgm: after(MUSIC) || undefined,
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
