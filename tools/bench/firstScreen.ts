import type { Bench } from "../bench.mjs";

/** What a new player waits for: everything that is fetched until the first screen shows. */
const firstScreen: Bench = async ({ site, browser }) => {
	const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
	const network = await page.context().newCDPSession(page);
	let bytes = 0;
	network.on("Network.loadingFinished", ({ encodedDataLength }) => {
		bytes += encodedDataLength;
	});
	await network.send("Network.enable");
	const start = performance.now();
	await page.goto(site);
	await page.waitForSelector("html[data-ready='1']", { state: "attached" });
	const seconds = (performance.now() - start) / 1000;
	await page.close();
	return [
		{ name: "fetched until the first screen shows, MB", value: bytes / 1e6, bound: 1.5 },
		{ name: "time until the first screen shows, s", value: seconds, bound: 2 },
	];
};
export default firstScreen;
