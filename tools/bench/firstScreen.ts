import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import type { Browser, Page } from "playwright-core";
import { build } from "vite";
import type { Bench } from "../bench.mjs";
import { serve } from "../serve.mjs";
import { slowPhone } from "../slowPhone.ts";
import { median } from "../yardstick.ts";

const ROUNDS = 15;

/**
 * What a new player waits for on a slow phone, as a ratio to an empty PixiJS page in the same run, so that it holds on
 * any machine; and all that is fetched until the first screen, the level select, stands.
 */
const firstScreen: Bench = async ({ site, browser }) => {
	const folder = mkdtempSync(join(tmpdir(), "empty-"));
	await build({
		configFile: false,
		root: "tools/pages/empty",
		logLevel: "warn",
		build: { target: "es2022", outDir: folder, emptyOutDir: true, chunkSizeWarningLimit: 2000 },
	});
	const empty = await serve(folder);
	const [limit, ours]: number[][] = [[], []];
	for (let round = 0; round < ROUNDS; round++) {
		limit.push(await timeOf(browser, empty.address));
		ours.push(await timeOf(browser, site));
	}
	empty.close();
	rmSync(folder, { recursive: true });
	return [
		{
			name: "fetched until the first screen stands, MB",
			value: (await bytesOf(browser, site)) / 1e6,
			bound: 0.5,
		},
		{ name: "time until it stands on a slow phone, s", value: median(ours) / 1000 },
		{ name: "the same against an empty PixiJS page", value: median(ours) / median(limit), bound: 1.7 },
	];
};
export default firstScreen;

/** Milliseconds until a page says that it stands. */
async function timeOf(browser: Browser, address: string): Promise<number> {
	const { page } = await slowPhone(browser);
	const ms = await stands(page, address);
	await page.context().close();
	return ms;
}

/** What a page fetches until it stands. Apart from its time: who watches the network slows the page down. */
async function bytesOf(browser: Browser, address: string): Promise<number> {
	const { page, session } = await slowPhone(browser);
	let bytes = 0;
	session.on("Network.loadingFinished", ({ encodedDataLength }) => {
		bytes += encodedDataLength;
	});
	await session.send("Network.enable");
	await stands(page, address);
	// What is fetched ahead from now on doesn't count.
	const needed = bytes;
	await page.context().close();
	return needed;
}

/** The page tells the moment by itself: who asks again and again hears of it late, and keeps the page busy. */
async function stands(page: Page, address: string): Promise<number> {
	await page.addInitScript(() => {
		const look = () => {
			const { ready } = document.documentElement?.dataset ?? {};
			if (ready) console.log("stands", performance.now());
		};
		new MutationObserver(look).observe(document, { subtree: true, attributeFilter: ["data-ready"] });
	});
	const told = page.waitForEvent("console", {
		predicate: (message) => message.text().startsWith("stands"),
		timeout: 300_000,
	});
	await page.goto(address, { waitUntil: "commit" });
	return Number((await told).text().split(" ")[1]);
}
