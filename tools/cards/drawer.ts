// Draws cards for whoever has started this process: gets numbers of levels, answers with the names of files.
//
//   node tools/run.mjs tools/cards/drawer.ts FOLDER
import { existsSync, readFileSync, renameSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { toCard } from "./image";
import { sceneOf } from "./scene";
import { mark } from "./sources";
import { documentOf } from "./window";

/** What the player of the answers gets. */
export interface Answer {
	readonly id: number;
	readonly file?: string;
	readonly error?: string;
}

const folder = process.argv[2];
/** What turns equal scenes into other files. */
const how = mark(
	["package-lock.json", "tools/cards/image.ts"].map((file) => readFileSync(file, "utf8")).join(),
);

/** Draws a card unless a scene that looks just the same has been drawn before. */
async function draw(id: number): Promise<string> {
	const svg = documentOf(await sceneOf(id));
	const name = `${mark(how + svg)}.webp`;
	const path = join(folder, name);
	if (!existsSync(path)) {
		// Others may look for it at any moment: it is there as a whole, or not at all.
		writeFileSync(`${path}.${process.pid}`, await toCard(svg));
		renameSync(`${path}.${process.pid}`, path);
	}
	return name;
}

const answer = (what: Answer) => process.send?.(what);
let last: Promise<unknown> = Promise.resolve();
process.on("message", (id: number) => {
	last = last
		.then(() => draw(id))
		.then(
			(file) => answer({ id, file }),
			(error: Error) => answer({ id, error: error.message }),
		);
});
// Whoever wanted the cards may have gone while all this was read.
if (process.connected) await new Promise((done) => process.on("disconnect", done));
process.exit();
