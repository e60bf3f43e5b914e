import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import type { Plugin } from "vite";
import type { LevelRow } from "../content/level.ts";
import { musicFor, type Scene } from "../content/tables/music.ts";
import { putInOrder } from "./levelOrder.ts";

const ROWS = "virtual:level-rows";
const FOLDER = "content/levels";
/** Made when the file is read, it would look as in no level, and stay in memory. */
const OUTSIDE = /^(?:const|let|function|class) (\w+)/m;
/** What a row needn't say. */
const USUAL = { group: "p0", state: 0, imageUrl: "", isAi: 0, id: 0 };

/**
 * Gathers the `row: { … }` of all levels from the texts of their files into one small module, each with its place in the
 * level select and with the music that suits its scene: the level select comes without the levels.
 */
export function levelRows(): Plugin {
	let root = ".";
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
			return `export default JSON.parse(${JSON.stringify(JSON.stringify(rowsIn(root)))});`;
		},
		handleHotUpdate({ file, server }) {
			const gathered = server.moduleGraph.getModuleById(`\0${ROWS}`);
			if (gathered && file.includes(FOLDER)) server.moduleGraph.invalidateModule(gathered);
		},
	};
}

/** The levels that the level select shows first, in its order. */
export function firstLevels(root: string, count: number): number[] {
	const listed = rowsIn(root).filter(({ lists, group }) => lists !== "none" && group === USUAL.group);
	const inOrder = listed.sort((a, b) => (b.orderId ?? 0) - (a.orderId ?? 0));
	return inOrder.slice(0, count).map(({ configId }) => configId);
}

function rowsIn(root: string): LevelRow[] {
	const levels = readdirSync(join(root, FOLDER))
		.filter((name) => /^Level\d+\.ts$/.test(name))
		.sort()
		.map((name) => {
			const text = readFileSync(join(root, FOLDER, name), "utf8");
			const outside = OUTSIDE.exec(text)?.[1];
			if (outside) throw new Error(`${name}: "${outside}" belongs into the level's builder`);
			const row: LevelRow = new Function(`return ${rowOf(text, name)}`)();
			return { row, scene: sceneOf(row, text), kind: kindOf(text) };
		});
	const kinds = new Map<unknown, string>(levels.map(({ row, kind }) => [row, kind]));
	putInOrder(
		levels.map(({ row }) => row),
		(row) => kinds.get(row) ?? "",
	);
	// Neighbours in the level select sound different. Those that it doesn't list come first.
	const placeOf = ({ lists, group, orderId = 0 }: LevelRow) =>
		lists === "none" || group === "p1" ? orderId - 1e6 : orderId;
	const inTurn = [...levels].sort((a, b) => placeOf(a.row) - placeOf(b.row));
	const music = musicFor(inTurn.map(({ scene }) => scene));
	for (const [i, { row }] of inTurn.entries()) row.bgm ??= music[i];
	return levels.map(({ row }) => ({ ...USUAL, ...row }));
}

/** The places that a level's file names. */
export function placesIn(source: string): string[] {
	const imported = /import \{([^}]*)\} from "\.\.\/kit\/places"/.exec(source)?.[1] ?? "";
	const names = imported.split(",").map((name) => name.trim().split(" ")[0]);
	return names.filter((name) => /^(?!type$)[a-z]\w*(?<!Of)$/.test(name));
}

/** What a level's scene is made with, which tells how it is played; nothing for one that is like no other. */
function kindOf(source: string): string {
	return /\.\.\.(\w+)\(Level\d/.exec(source)?.[1] ?? "";
}

/** What tells the mood of a level's scene. */
function sceneOf({ levelName, lists, bgm }: LevelRow, source: string): Scene {
	const time = /\btime: "(\w+)"/.exec(source)?.[1] ?? "";
	return { signs: [...placesIn(source), time, ...levelName], lists: lists === "none" ? [] : lists, bgm };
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
