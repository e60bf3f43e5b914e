import { basename, resolve } from "node:path";
import { pathToFileURL } from "node:url";
import { build, type Plugin } from "vite";

/** What has been put together lies elsewhere: each file says itself where it is. */
const ownPlaces: Plugin = {
	name: "own-places",
	transform: {
		filter: { code: "import.meta.url" },
		handler: (code, id) => code.replaceAll("import.meta.url", JSON.stringify(pathToFileURL(id).href)),
	},
};

/**
 * Puts a TypeScript file and all that it imports together in one file, and tells where that is: Node.js runs it a quarter
 * faster than one module after the other. In the mode "test" it has no icons but those that it brings itself.
 */
export async function inOnePiece(entry: string, mode: "test" | "development"): Promise<string> {
	const outDir = "node_modules/.cache/one-piece";
	await build({
		mode,
		logLevel: "error",
		plugins: [ownPlaces],
		build: {
			ssr: entry,
			outDir,
			emptyOutDir: false,
			minify: false,
			sourcemap: true,
			rolldownOptions: { output: { codeSplitting: false } },
		},
		// Called thousands of times a second.
		ssr: { noExternal: ["@box2d/core", "@box2d/particles"] },
	});
	return resolve(outDir, `${basename(entry, ".ts")}.js`);
}

const PLAYS = "virtual:plays";

/** What plays all levels in the tests, in one piece. */
export function plays(): Plugin {
	return {
		name: "plays",
		resolveId: (id) => (id === PLAYS ? `\0${PLAYS}` : undefined),
		load: async (id) =>
			id === `\0${PLAYS}`
				? `export * from ${JSON.stringify(await inOnePiece("tests/plays/runner.ts", "test"))};`
				: undefined,
	};
}
