// A small web server for the built game, as a plain static host would serve it: node tools/serve.mjs [PORT]
import { readFile } from "node:fs/promises";
import { createServer } from "node:http";
import { extname, join, normalize, resolve } from "node:path";
import { pathToFileURL } from "node:url";
import { gzipSync } from "node:zlib";

/** @type {Record<string, string>} */
const TYPES = {
	".html": "text/html; charset=utf-8",
	".js": "text/javascript; charset=utf-8",
	".css": "text/css; charset=utf-8",
	".json": "application/json; charset=utf-8",
	".svg": "image/svg+xml",
	".png": "image/png",
	".woff2": "font/woff2",
	".wasm": "application/wasm",
};
const PACKED_ALREADY = new Set([".woff2", ".png"]);

/**
 * Serves a folder on this machine alone; port 0 takes any free one.
 * @param {string} folder
 * @param {number} port
 * @returns {Promise<{ address: string, close: () => void }>}
 */
export async function serve(folder = "dist", port = 0) {
	const root = resolve(folder);
	/** @type {Map<string, Buffer>} */
	const packed = new Map();
	const server = createServer(async (request, response) => {
		try {
			const path = normalize(decodeURIComponent(new URL(request.url ?? "/", "http://localhost").pathname));
			const file = join(root, path.endsWith("/") ? `${path}index.html` : path);
			const type = extname(file);
			const zip = !PACKED_ALREADY.has(type) && /\bgzip\b/.test(String(request.headers["accept-encoding"]));
			let body = packed.get(file + zip);
			if (!body) {
				body = await readFile(file);
				if (zip) body = gzipSync(body);
				packed.set(file + zip, body);
			}
			response.writeHead(200, {
				"content-type": TYPES[type] ?? "application/octet-stream",
				"content-length": body.length,
				"cache-control": path.startsWith("/assets/") ? "max-age=31536000, immutable" : "no-cache",
				...(zip ? { "content-encoding": "gzip" } : {}),
			});
			response.end(body);
		} catch {
			response.writeHead(404).end();
		}
	});
	await new Promise((ready) => server.listen(port, "127.0.0.1", () => ready(undefined)));
	const taken = /** @type {import("node:net").AddressInfo} */ (server.address()).port;
	return {
		address: `http://localhost:${taken}/`,
		close: () => {
			server.close();
			server.closeAllConnections();
		},
	};
}

if (import.meta.url === pathToFileURL(process.argv[1] ?? "").href) {
	const { address } = await serve("dist", Number(process.argv[2] ?? 8080));
	console.log(`The built game is at ${address}`);
}
