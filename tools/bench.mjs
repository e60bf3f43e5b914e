// Measures what the game promises: npm run bench [-- NAME …]
//
// Every file in tools/bench exports a function as its default. It gets the built game's address and a browser, and
// returns rows: a name, a value and, where there is one, the bound that the value must not exceed.
import { readdirSync } from "node:fs";
import { basename, join } from "node:path";
import { build } from "vite";
import { startBrowser } from "./browser.mjs";
import { startLoader } from "./run.mjs";
import { serve } from "./serve.mjs";

/** @typedef {{ name: string, value: number, bound?: number }} Row */
/** @typedef {{ site: string, browser: import("playwright-core").Browser }} Setting */
/** @typedef {(setting: Setting) => Promise<Row[]>} Bench */

const FOLDER = "tools/bench";
const chosen = process.argv.slice(2);
const files = readdirSync(FOLDER).filter((file) => !chosen.length || chosen.includes(basename(file, ".ts")));

await build({ logLevel: "warn", mode: "tools" });
const server = await serve("node_modules/.tools");
const browser = await startBrowser();
const loader = await startLoader();
try {
	for (const file of files) {
		/** @type {Bench} */
		const bench = (await loader.load(join(FOLDER, file))).default;
		for (const { name, value, bound } of await bench({ site: server.address, browser })) {
			const over = bound !== undefined && !(value <= bound);
			if (over) process.exitCode = 1;
			const limit = bound === undefined ? "" : ` (at most ${bound})`;
			console.log(`${name}: ${Number(value.toPrecision(4))}${limit}${over ? " — TOO MUCH" : ""}`);
		}
	}
} finally {
	await loader.close();
	await browser.close();
	server.close();
}
