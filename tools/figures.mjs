// Draws the figures of the kit on a sheet, to look at their joints, faces and movements:
//
//   node tools/figures.mjs heads|faces|clothes|motions|creatures out.png [part of a motion's name]
import { writeFileSync } from "node:fs";
import { createServer } from "vite";
import { startBrowser } from "./browser.mjs";

const [kind = "", target, wanted = ""] = process.argv.slice(2);
if (!target) {
	console.error("usage: node tools/figures.mjs heads|faces|clothes|motions|creatures FILE.png [MOTION]");
	process.exit(2);
}

const server = await createServer({ server: { middlewareMode: true }, appType: "custom", logLevel: "error" });
try {
	const { sheet } = await server.ssrLoadModule("/tools/figureSheet.ts");
	const browser = await startBrowser();
	const page = await browser.newPage({ viewport: { width: 1600, height: 800 } });
	await page.setContent(sheet(kind, wanted));
	writeFileSync(target, await page.screenshot({ fullPage: true }));
	await browser.close();
} finally {
	await server.close();
}
