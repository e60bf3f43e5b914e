import { readdirSync, readFileSync } from "node:fs";
import { basename, join } from "node:path";
import type { Plugin } from "vite";
import { musicFor } from "../content/tables/music.ts";

const ROWS = "virtual:level-rows";
const COVERS = "virtual:level-covers";
const FOLDER = "content/levels";
/** How the modules with the covers end. */
const COVER = ".covers.ts";
/** So many levels share such a module: two pages of the level select. */
const TOGETHER = 12;

/**
 * Gathers what the level select shows from the texts of the levels' files, so that it comes without the levels: the
 * `row: { … }` of all in one small module, each with the music that suits its scene, and the `thumb: cover(…)` in
 * modules that come page by page.
 */
export function levelRows(): Plugin {
	let root = ".";
	const textOf = (name: string) => readFileSync(join(root, FOLDER, `${name}.ts`), "utf8");
	const coverOf = (name: string) => {
		const call = /\bthumb:\s*(cover\([^)]*\))/.exec(textOf(name))?.[1];
		if (!call) throw new Error(`${name} has no "thumb: cover(…)"`);
		return `${name.slice(5)}: ${call}`;
	};
	const names = () =>
		readdirSync(join(root, FOLDER))
			.map((file) => /^(Level\d+)\.ts$/.exec(file)?.[1])
			.filter((name) => name !== undefined);
	/** The levels as the level select shows them at first; those that it doesn't list come last. */
	const inOrder = () => {
		const placeOf = (row: string) =>
			Number(/\b(?:orderId|configId):\s*(\d+)/.exec(row.replace(/.*\b(?=orderId:)/s, ""))?.[1]) -
			(/\b(?:group: "p1"|lists: "none")/.test(row) ? 1e6 : 0);
		return names()
			.map((name) => {
				const text = textOf(name);
				const row = rowOf(text, name);
				return { name, text, row, place: placeOf(row) };
			})
			.sort((a, b) => b.place - a.place);
	};
	/** The same, cut into modules. */
	const pages = () => {
		const sorted = inOrder();
		return Array.from({ length: Math.ceil(sorted.length / TOGETHER) }, (_, i) =>
			sorted.slice(i * TOGETHER, (i + 1) * TOGETHER).map(({ name }) => name),
		);
	};
	/** The rows with their music. It is chosen from the oldest level on: a new one changes no other. */
	const rows = () => {
		const levels = inOrder().reverse();
		const music = musicFor(levels.map(({ text, row }) => ({ signs: signsIn(text), bgm: tuneIn(row) })));
		return levels
			.map(({ name, row }, i) => ({
				name,
				row: tuneIn(row) ? row : `{ bgm: "${music[i]}", ${row.slice(1)}`,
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
			if (id === ROWS || id === COVERS) return `\0${id}`;
			// Beside the levels, so that the icons that it names come with it.
			return id.startsWith(COVERS) ? join(root, FOLDER, id.slice(COVERS.length + 1)) : undefined;
		},
		load(id) {
			if (id === `\0${ROWS}`) return `export default [\n${rows().join(",\n")}\n];`;
			if (id === `\0${COVERS}`)
				// The first ones are seen at once, and come with the page.
				return `import * as first from "${COVERS}/0${COVER}";\nexport default [\n${pages()
					.map((page, i) => {
						const ids = page.map((name) => name.slice(5)).join(", ");
						const bring = i ? `() => import("${COVERS}/${i}${COVER}")` : "async () => first";
						return `{ ids: [${ids}], bring: ${bring} }`;
					})
					.join(",\n")}\n];`;
			if (!id.endsWith(COVER)) return;
			const page = pages()[Number(basename(id, COVER))] ?? [];
			return `import { cover } from "../kit/thumbs";\nexport default {\n${page.map(coverOf).join(",\n")}\n};`;
		},
		handleHotUpdate({ file, server }) {
			if (!file.includes(FOLDER)) return;
			for (const [id, gathered] of server.moduleGraph.idToModuleMap)
				if (id === `\0${ROWS}` || id === `\0${COVERS}` || id.endsWith(COVER))
					server.moduleGraph.invalidateModule(gathered);
		},
	};
}

/** The places that a level's file names. */
export function placesIn(source: string): string[] {
	const imported = /import \{([^}]*)\} from "\.\.\/kit\/places"/.exec(source)?.[1] ?? "";
	const names = imported.split(",").map((name) => name.trim().split(" ")[0]);
	return names.filter((name) => /^(?!type$)[a-z]\w*(?<!Of)$/.test(name));
}

/** What tells the mood of a level's scene: its places, its lists, the time of day, the characters of its name. */
function signsIn(source: string): string[] {
	const after = (sign: RegExp) => sign.exec(source)?.[1] ?? "";
	const lists = after(/\blists: \[([^\]]*)\]/).match(/[^\s",]+/g) ?? [];
	return [...placesIn(source), ...lists, after(/\btime: "(\w+)"/), ...after(/\blevelName: "([^"]*)"/)];
}

const tuneIn = (row: string) => /\bbgm:\s*"(\w+)"/.exec(row)?.[1];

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
