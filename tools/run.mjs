// Runs a TypeScript file with the project's own settings: node tools/run.mjs FILE [ARGUMENTS]
// The file finds its arguments in process.argv, from index 2 on.
import { resolve } from "node:path";
import { pathToFileURL } from "node:url";
import { createServer } from "vite";

/**
 * What a page needs in one piece, Node.js loads as it is. Several of these tools at once would take away each other's pieces,
 * and those of a running game.
 */
const PACKAGES_AS_THEY_ARE = {
	name: "packages-as-they-are",
	config: (/** @type {import("vite").UserConfig} */ { optimizeDeps }) => {
		if (optimizeDeps) optimizeDeps.include = [];
	},
};

/**
 * Starts what loads TypeScript modules, content and game included; `load` may be called many times.
 * @returns {Promise<{ load: (file: string) => Promise<Record<string, any>>, close: () => Promise<void> }>}
 */
export async function startLoader() {
	const server = await createServer({
		appType: "custom",
		logLevel: "warn",
		server: { middlewareMode: true, hmr: false, ws: false, watch: null },
		optimizeDeps: { noDiscovery: true },
		plugins: [PACKAGES_AS_THEY_ARE],
	});
	return {
		load: (file) => server.ssrLoadModule(resolve(file), { fixStacktrace: true }),
		close: () => server.close(),
	};
}

if (import.meta.url === pathToFileURL(process.argv[1] ?? "").href) {
	const [file, ...rest] = process.argv.slice(2);
	if (!file) {
		console.error("usage: node tools/run.mjs FILE [ARGUMENTS]");
		process.exit(2);
	}
	process.argv = [process.argv[0], resolve(file), ...rest];
	const { load, close } = await startLoader();
	try {
		await load(file);
	} finally {
		await close();
	}
}
