// Runs a TypeScript file with the project's own settings: node tools/run.mjs FILE [ARGUMENTS]
// The file finds its arguments in process.argv, from index 2 on.
import { resolve } from "node:path";
import { pathToFileURL } from "node:url";
import { createServer } from "vite";

/**
 * Starts what loads TypeScript modules, content and game included; `load` may be called many times.
 * @returns {Promise<{ load: (file: string) => Promise<Record<string, any>>, close: () => Promise<void> }>}
 */
export async function startLoader() {
	const server = await createServer({
		// Beside a running game: the page that it serves would lose its own.
		cacheDir: "node_modules/.vite-tools",
		appType: "custom",
		logLevel: "warn",
		server: { middlewareMode: true, hmr: false, ws: false, watch: null },
		optimizeDeps: { noDiscovery: true, include: [] },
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
