/*
 * Provides a virtual module that gives the address of each level's card. In a client build,
 * drawing starts early, and loading the module waits for it, emits the pictures and writes their
 * marks into the module's code. Otherwise the module holds plain addresses, which the dev server's
 * middleware answers by drawing on request. Both ways share the store made once the configuration
 * is resolved.
 */
import { readFile } from "node:fs/promises";
import type { Plugin } from "vite";
import { PAGE } from "../../game/scripts/data/levelPage.ts";
import { firstLevels } from "../levelRows.ts";
import { mark } from "./sources.ts";
import { CardStore } from "./store.ts";
import { joined } from "./webp.ts";

const CARDS = "virtual:level-cards";
const QUALITY = 80;

/** Draws the levels' cards out of their scenes: a build all of them, the dev server each when it is asked for. */
export function cards(): Plugin {
	let isBuild = false;
	let store: CardStore;
	let drawing: Promise<[id: number, file: Buffer][]>;

	const drawAll = async () => {
		const files = await store.all();
		return Promise.all(
			files.map(async ([id, file]): Promise<[number, Buffer]> => [id, await readFile(file)]),
		);
	};

	return {
		name: "cards",
		configResolved({ command, root, build }) {
			isBuild = command === "build" && !build.ssr;
			store = new CardStore(root);
		},
		buildStart() {
			if (!isBuild) return;
			// Drawn while all the rest is put together.
			drawing = drawAll();
			// Keeps a failure before `load` awaits the drawing from being an unhandled rejection;
			// `drawing` itself stays rejected, so `load` still throws.
			drawing.catch(() => {});
		},
		resolveId: (id) => (id === CARDS ? `\0${CARDS}` : undefined),
		async load(id) {
			if (id !== `\0${CARDS}`) return;
			if (!isBuild)
				return `export const addressOf = (id) => "cards/" + id + ".webp";\nexport const first = { ids: [] };`;
			const first = firstLevels(store.root, PAGE);
			const drawn = await drawing;
			const files = new Map(drawn);
			const source = await joined(
				first.flatMap((id) => files.get(id) ?? []),
				QUALITY,
			);
			const together = `assets/first-${mark(source).slice(0, 6)}.webp`;
			this.emitFile({ type: "asset", fileName: together, source });
			const marks = drawn.map(([level, source]) => {
				// Part of the file name, so a changed picture gets a new address.
				const edition = mark(source).slice(0, 6);
				this.emitFile({ type: "asset", fileName: `assets/${level}-${edition}.webp`, source });
				return `${level}:"${edition}"`;
			});
			// Arrays in a template are joined by commas: `4061:"ab12cd"` becomes
			// `{4061:"ab12cd"}`. An id without a mark yields undefined.
			return `const marks = {${marks}};\nexport const addressOf = (id) => marks[id] && "assets/" + id + "-" + marks[id] + ".webp";\nexport const first = { ids: [${first}], url: "${together}" };`;
		},
		configureServer({ middlewares, watcher }) {
			watcher.on("all", () => store.renew());
			middlewares.use(async (request, response, next) => {
				const id = /^\/cards\/(\d+)\.webp$/.exec(request.url ?? "")?.[1];
				if (!id) return next();
				try {
					const file = await readFile(await store.fileOf(Number(id)));
					// The address stays the same when a card changes, so browsers must ask again
					// before reusing it.
					response.setHeader("content-type", "image/webp").setHeader("cache-control", "no-cache").end(file);
				} catch (error) {
					next(error);
				}
			});
		},
	};
}
