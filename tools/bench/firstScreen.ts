import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import type { Browser } from "playwright-core";
import { build } from "vite";
import type { Bench } from "../bench.mjs";
import { serve } from "../serve.mjs";
import { slowPhone } from "../slowPhone.ts";

const ROUNDS = 9;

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
	const [limit, ours]: Visit[][] = [[], []];
	for (let round = 0; round < ROUNDS; round++) {
		limit.push(await visit(browser, empty.address));
		ours.push(await visit(browser, site));
	}
	empty.close();
	rmSync(folder, { recursive: true });
	const time = (visits: Visit[]) => visits.map(({ ms }) => ms).sort((a, b) => a - b)[ROUNDS >> 1];
	return [
		{ name: "fetched until the first screen stands, MB", value: ours[0].bytes / 1e6, bound: 0.5 },
		{ name: "time until it stands on a slow phone, s", value: time(ours) / 1000 },
		{ name: "the same against an empty PixiJS page", value: time(ours) / time(limit), bound: 1.5 },
	];
};
export default firstScreen;

interface Visit {
	ms: number;
	bytes: number;
}

async function visit(browser: Browser, address: string): Promise<Visit> {
	const { page, session } = await slowPhone(browser);
	let bytes = 0;
	session.on("Network.loadingFinished", ({ encodedDataLength }) => {
		bytes += encodedDataLength;
	});
	await session.send("Network.enable");
	// The page tells by itself: who asks again and again hears of it up to half a second late, and keeps the page busy.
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
	const ms = Number((await told).text().split(" ")[1]);
	await page.context().close();
	return { ms, bytes };
}
