/**
 * Shows the picture kit on contact sheets: `node tools/gallery.mjs [places|things|ui] [name …]`.
 * The sheets are written to dist/gallery. Names pick single pictures, which are then shown large.
 */
import { mkdirSync } from "node:fs";
import { chromium } from "playwright-core";
import { createServer } from "vite";

/** @typedef {readonly [title: string, picture: import("../engine/assets/picture").Picture]} Sample */

const [kind = "", ...picked] = process.argv.slice(2);
const folder = "dist/gallery";
mkdirSync(folder, { recursive: true });

const server = await createServer({
	server: { middlewareMode: true, hmr: false, ws: false },
	appType: "custom",
	logLevel: "error",
});
/** @type {Record<string, () => Sample[]>} */
const sheets = (await server.ssrLoadModule("/content/kit/samples.ts")).sheets;
const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? "/usr/bin/chromium" });
const page = await browser.newPage({ viewport: { width: 1900, height: 900 } });
const style = `body{margin:8px;font:13px sans-serif;background:#ffe3b8;display:flex;flex-wrap:wrap;gap:10px}
	figure{margin:0}img{display:block}`;

for (const [name, make] of Object.entries(sheets)) {
	if (kind && name !== kind) continue;
	const isPlace = name === "places";
	const all = make().filter(([title]) => !picked.length || picked.some((part) => title.startsWith(part)));
	const tall = (isPlace ? 460 : 190) * (picked.length ? 2 : 1);
	const cells = all.map(([title, picture]) => {
		const inner = typeof picture.svg === "function" ? picture.svg() : picture.svg;
		// Of a place, what a phone shows.
		const wide = isPlace && picture.width === 900;
		const part = wide ? "75 183 750 1334" : `0 0 ${picture.width} ${picture.height}`;
		const [, , width, height] = part.split(" ");
		const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${part}">${inner}</svg>`;
		const source = `data:image/svg+xml;base64,${Buffer.from(svg).toString("base64")}`;
		return `<figure><img src="${source}" style="max-height:${tall}px;max-width:1800px">${title} ${(svg.length / 1000).toFixed(1)}k</figure>`;
	});
	const perSheet = isPlace ? 21 : 70;
	for (let from = 0; from < cells.length; from += perSheet) {
		await page.setContent(`<style>${style}</style>${cells.slice(from, from + perSheet).join("")}`);
		await page.waitForTimeout(200);
		const broken = await page.evaluate(() =>
			[...document.images]
				.filter((image) => !image.naturalWidth)
				.map((image) => image.parentElement?.textContent),
		);
		if (broken.length) console.error("not drawn:", broken.join(", "));
		const path = `${folder}/${name}${from / perSheet + 1}.png`;
		await page.screenshot({ path, fullPage: true });
		console.log(path);
	}
}
await browser.close();
await server.close();
