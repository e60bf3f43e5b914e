import { readFileSync } from "node:fs";
import { readdir, readFile } from "node:fs/promises";
import { basename, join } from "node:path";
import subset from "subset-font";
import type { Plugin } from "vite";

/** What the game puts together itself: numbers, dates, addresses, and the marks between them. */
const ALWAYS = `${String.fromCharCode(...Array.from({ length: 95 }, (_, i) => 32 + i))}，。！？、：；…—·“”‘’（）《》【】～￥×÷％`;

/** The entries of the font that name its authors and its license: they must go wherever it goes. */
const LICENSE = [0, 13, 14];

/** What only levels say: the names of all of them stand on the level select, too. */
const OF_LEVELS = /^(content\/(levels|demo|scene)|game\/subLevelCode)/;

const FONT = "virtual:font";

/** All characters that stand in the sources: those of the menus, and those that only levels have. */
async function charactersInUse(): Promise<{ menus: string; levels: string }> {
	const menus = new Set(ALWAYS);
	const all = new Set<string>();
	for (const folder of ["engine", "game", "content"]) {
		for (const file of await readdir(folder, { recursive: true })) {
			if (!/\.(ts|json)$/.test(file)) continue;
			const path = join(folder, file).replaceAll("\\", "/");
			const text = await readFile(path, "utf8");
			for (const character of text) all.add(character);
			const [name = ""] = /levelName: .*/.exec(text) ?? [];
			for (const character of OF_LEVELS.test(path) ? name : text) menus.add(character);
		}
	}
	return {
		menus: [...menus].sort().join(""),
		levels: [...all]
			.filter((character) => !menus.has(character))
			.sort()
			.join(""),
	};
}

/**
 * Cuts the game's font down to the characters in use, in two parts: the menus don't wait for the letters of the levels.
 * The dev server serves it whole, so that none can be missing.
 */
export function font(file: string): Plugin {
	let isBuild = false;
	/** The file that the first screen waits for. */
	let first = "";
	return {
		name: "font",
		enforce: "pre",
		configResolved({ command, build }) {
			isBuild = command === "build" && !build.ssr;
		},
		resolveId(id) {
			return id === FONT ? `\0${FONT}` : undefined;
		},
		async load(id) {
			if (id !== `\0${FONT}`) return;
			if (!isBuild)
				return `export { default as menus } from "${file}?url";\nexport const letters = "", levels = "";`;
			const source = readFileSync(join("node_modules", file));
			const { menus, levels } = await charactersInUse();
			const cut = async (characters: string) => {
				const part = await subset(source, characters, { targetFormat: "woff2", preserveNameIds: LICENSE });
				const asset = this.emitFile({ type: "asset", name: basename(file), source: part });
				first ||= this.getFileName(asset);
				return `import.meta.ROLLUP_FILE_URL_${asset}`;
			};
			return `export const letters = ${JSON.stringify(menus)};\nexport const menus = ${await cut(menus)};\nexport const levels = ${await cut(levels)};`;
		},
		// Asked for together with the game, not by it.
		transformIndexHtml() {
			const attrs = { rel: "preload", as: "font", type: "font/woff2", crossorigin: "", href: `./${first}` };
			return first ? [{ tag: "link", attrs, injectTo: "head" }] : [];
		},
	};
}
