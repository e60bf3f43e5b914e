// Takes pictures of screens and levels in a browser. The page is opened from the sources, at "/?picture=NAME": it goes
// straight to the screen or level of that name and sets document.documentElement.dataset.ready to "1" when that has
// been drawn.
import { createServer } from "vite";
import { startBrowser } from "./browser.mjs";

const TIME_OUT = 30_000;

/**
 * One picture after the other, each with twice as many pixels as the screen has CSS pixels.
 * @param {readonly string[]} names
 * @param {{ width: number, height: number, wait: number, complain: (text: string) => void }} options
 * @returns {Promise<Buffer[]>}
 */
export async function browserPictures(names, { width, height, wait, complain }) {
	const server = await createServer({ logLevel: "error", server: { port: 0, hmr: false, watch: null } });
	await server.listen();
	const site = server.resolvedUrls?.local[0];
	const browser = await startBrowser();
	try {
		const context = await browser.newContext({
			viewport: { width, height },
			deviceScaleFactor: 2,
			hasTouch: true,
			isMobile: true,
			locale: "zh-CN",
		});
		const pictures = [];
		for (const name of names) {
			const page = await context.newPage();
			page.on("pageerror", (error) => complain(`${name}: ${error.stack ?? error.message}`));
			page.on("console", (message) => {
				if (message.type() === "error") complain(`${name}: ${message.text()}`);
			});
			await page.goto(`${site}?picture=${encodeURIComponent(name)}`);
			await page
				.waitForSelector("html[data-ready='1']", { state: "attached", timeout: TIME_OUT })
				.catch(() => complain(`${name}: not ready after ${TIME_OUT / 1000} seconds; this is what it shows`));
			await page.waitForTimeout(wait * 1000);
			pictures.push(await page.screenshot());
			await page.close();
		}
		return pictures;
	} finally {
		await browser.close();
		await server.close();
	}
}
