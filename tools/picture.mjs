// Takes pictures of screens and levels, as a phone shows them:
//
//   npm run picture -- Level4066 out.png             one picture
//   npm run picture -- Level4066 Level4107 folder/   one picture each, named after the level
//   npm run picture -- Level4066 Level4107 out.png   all on one sheet
//
//   --size 390x844    the screen, in CSS pixels; the picture has twice as many
//   --wait 2.5        seconds to go on playing before the picture is taken
//
// The page is opened from the sources, at "/?picture=NAME". It goes straight to the screen or level of that name
// and sets document.documentElement.dataset.ready to "1" when that has been drawn.
import { mkdirSync, writeFileSync } from "node:fs";
import { dirname, join } from "node:path";
import { parseArgs } from "node:util";
import { createServer } from "vite";
import { startBrowser } from "./browser.mjs";

const TIME_OUT = 30_000;
const AT_ONCE = 4;

const { values, positionals } = parseArgs({
	allowPositionals: true,
	options: { size: { type: "string", default: "390x844" }, wait: { type: "string", default: "0" } },
});
const target = positionals.pop();
const names = positionals;
const [width, height] = values.size.split("x").map(Number);
if (!target || names.length === 0 || !width || !height) {
	console.error("usage: npm run picture -- NAME … (FILE.png | FOLDER) [--size 390x844] [--wait SECONDS]");
	process.exit(2);
}
const single = target.endsWith(".png");
mkdirSync(single ? dirname(target) : target, { recursive: true });

const server = await createServer({ logLevel: "error", server: { port: 0, hmr: false, watch: null } });
await server.listen();
const site = server.resolvedUrls?.local[0];
const browser = await startBrowser();
const context = await browser.newContext({
	viewport: { width, height },
	deviceScaleFactor: 2,
	hasTouch: true,
	isMobile: true,
	locale: "zh-CN",
});

/** @param {string} name */
async function take(name) {
	const page = await context.newPage();
	/** @param {string} text */
	const complain = (text) => {
		console.error(`${name}: ${text}`);
		process.exitCode = 1;
	};
	page.on("pageerror", (error) => complain(error.stack ?? error.message));
	page.on("console", (message) => {
		if (message.type() === "error") complain(message.text());
	});
	await page.goto(`${site}?picture=${encodeURIComponent(name)}`);
	await page
		.waitForSelector("html[data-ready='1']", { state: "attached", timeout: TIME_OUT })
		.catch(() => complain(`not ready after ${TIME_OUT / 1000} seconds; this is what it shows`));
	await page.waitForTimeout(Number(values.wait) * 1000);
	return capture(page);
}

/** The browser mixes up pages that it captures at the same time. @type {Promise<Buffer>} */
let captured = Promise.resolve(Buffer.alloc(0));

/** @param {import("playwright-core").Page} page */
function capture(page) {
	captured = captured.then(async () => {
		await page.bringToFront();
		const picture = await page.screenshot();
		await page.close();
		return picture;
	});
	return captured;
}

/** Puts all pictures side by side, each under its name. @param {Map<string, Buffer>} pictures */
async function sheet(pictures) {
	const columns = Math.min(pictures.size, 5);
	const page = await browser.newPage({ viewport: { width: columns * 310, height: 600 } });
	const figures = [...pictures].map(
		([name, picture]) =>
			`<figure>${name}<img src="data:image/png;base64,${picture.toString("base64")}"></figure>`,
	);
	await page.setContent(`<style>
		body { margin: 0; display: grid; grid-template-columns: repeat(${columns}, 1fr); font: 16px sans-serif }
		figure { margin: 5px } img { width: 100%; display: block }
	</style>${figures.join("")}`);
	return page.screenshot({ fullPage: true });
}

/** @type {Map<string, Buffer>} */
const pictures = new Map(names.map((name) => [name, Buffer.alloc(0)]));
const waiting = [...pictures.keys()];
await Promise.all(
	Array.from({ length: AT_ONCE }, async () => {
		for (let name = waiting.shift(); name; name = waiting.shift()) pictures.set(name, await take(name));
	}),
);
if (!single) for (const [name, picture] of pictures) writeFileSync(join(target, `${name}.png`), picture);
else writeFileSync(target, pictures.size === 1 ? (pictures.get(names[0]) ?? "") : await sheet(pictures));

await browser.close();
await server.close();
