import { readFileSync } from "node:fs";
import { readdir, readFile } from "node:fs/promises";
import { basename, join } from "node:path";
import subset from "subset-font";
import type { Plugin } from "vite";

const SOURCES = ["engine", "game", "content"];
/** What the game puts together itself: numbers, dates, addresses, and the marks between them. */
const ALWAYS = `${String.fromCharCode(...Array.from({ length: 95 }, (_, i) => 32 + i))}，。！？、：；…—·“”‘’（）《》【】～￥×÷％`;

/** The entries of the font that name its authors and its license: they must go wherever it goes. */
const LICENSE = [0, 13, 14];

/** All characters that stand in the sources, each once. */
async function charactersInUse(): Promise<string> {
	const characters = new Set(ALWAYS);
	for (const folder of SOURCES) {
		for (const file of await readdir(folder, { recursive: true })) {
			if (!/\.(ts|json)$/.test(file)) continue;
			for (const character of await readFile(join(folder, file), "utf8")) characters.add(character);
		}
	}
	return [...characters].sort().join("");
}

/** Cuts the game's font down to the characters in use. The dev server serves it whole, so that none can be missing. */
export function font(): Plugin {
	return {
		name: "font",
		apply: "build",
		enforce: "pre",
		load: {
			filter: { id: /\.woff2\?url$/ },
			async handler(id) {
				const path = id.replace(/\?url$/, "");
				const source = await subset(readFileSync(path), await charactersInUse(), {
					targetFormat: "woff2",
					preserveNameIds: LICENSE,
				});
				const file = this.emitFile({ type: "asset", name: basename(path), source });
				return `export default import.meta.ROLLUP_FILE_URL_${file};`;
			},
		},
	};
}
