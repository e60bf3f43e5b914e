import { createServer } from "vite";
import type { Bench } from "../bench.mjs";

/** What the engine adds to a frame with 2,000 moving pictures, against plain PixiJS drawing the same. */
const moving: Bench = async ({ browser }) => {
	const server = await createServer({
		logLevel: "error",
		server: { port: 0, hmr: false, watch: null },
		plugins: [
			{
				name: "empty page",
				configureServer: ({ middlewares }) => {
					middlewares.use("/empty", (_request, response) => {
						response.setHeader("content-type", "text/html");
						response.end("<!doctype html><style>html, body { height: 100%; margin: 0 }</style>");
					});
				},
			},
		],
	});
	await server.listen();
	const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
	await page.goto(`${server.resolvedUrls?.local[0]}empty`);
	// As text: the loader of this file would rewrite an import that is meant for the page.
	const measure = 'import("/tools/pages/moving.ts").then((moving) => moving.measure())';
	const { time, ratio } = (await page.evaluate(measure)) as { time: number; ratio: number };
	await page.close();
	await server.close();
	return [
		{ name: "frame with 2,000 moving pictures, script, ms", value: time },
		{ name: "the same against plain PixiJS", value: ratio, bound: 1.2 },
	];
};
export default moving;
