import { existsSync, mkdirSync, writeFileSync } from "node:fs";
import { dirname } from "node:path";
import { type ParseArgsConfig, parseArgs } from "node:util";
import { levelIds } from "../content/levelFiles";
import { engine } from "../engine";
import { areaIn } from "../engine/web/area";

// What the game tells its hosts interests nobody here; `console.log` is free for whoever looks for a fault.
console.info = console.warn = () => {};
console.error = (...message) => {
	process.stderr.write(`${message.map((part) => (part instanceof Error ? part.stack : part)).join(" ")}\n`);
	process.exitCode = 1;
};

// Whoever reads only the first lines, as "| head" does, ends the command.
process.stdout.on("error", () => process.exit());

/** Tells the user something. */
export function say(line: string): void {
	process.stdout.write(`${line}\n`);
}

/** Ends the command with one sentence that says what was wrong. */
export function refuse(sentence: string): never {
	process.stderr.write(`${sentence}\n`);
	process.exit(1);
}

/** The words and the settings that a command was called with. */
export function read<O extends NonNullable<ParseArgsConfig["options"]>>(options: O) {
	try {
		return parseArgs({ args: process.argv.slice(2), allowPositionals: true, options });
	} catch (error) {
		return refuse((error as Error).message);
	}
}

/** The levels that words name: "4061" and "Level4061" a level, "4" all of a series. */
export function levelsIn(words: readonly string[]): number[] {
	return words.flatMap((word) => {
		const number = word.replace(/^Level/, "");
		const found = levelIds.filter((id) => String(id) === number || String(id)[0] === number);
		return found.length ? found : refuse(`There is no level "${word}".`);
	});
}

/** Gives the game a screen of that size, such as "390x844"; it may fill only a part of the width. */
export function useScreen(size: string): { width: number; height: number; fills: number } {
	const [width, height] = size.split("x").map(Number);
	if (!(width >= 100 && height >= 100)) refuse(`A size is written like 390x844, not "${size}".`);
	const area = areaIn(width, height);
	engine.fit(area.width, area.height);
	return { width, height, fills: area.width };
}

/** One after the other: Node.js itself never ends where a folder can't be made though the one above it is there. */
function makeFolder(path: string): void {
	if (existsSync(path)) return;
	makeFolder(dirname(path));
	mkdirSync(path);
}

/** Writes a file, and the folders above it. */
export function write(path: string, content: Buffer): void {
	try {
		makeFolder(dirname(path));
		writeFileSync(path, content);
	} catch (error) {
		refuse(`${path} can't be written: ${(error as Error).message}`);
	}
}

/** Writes the pages of a sheet: "out.png", "out-2.png" and so on. Returns their paths. */
export async function writePages(path: string, pages: readonly Promise<Buffer>[]): Promise<string[]> {
	const paths: string[] = [];
	for (const [i, page] of pages.entries()) {
		paths.push(i ? path.replace(/(\.png)?$/, `-${i + 1}.png`) : path);
		write(paths[i], await page);
	}
	return paths;
}
