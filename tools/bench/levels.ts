import type { Bench } from "../bench.mjs";
import { slowPhone } from "../slowPhone.ts";

/**
 * How many levels are opened, one after the other: some, many, and a few on a slow phone. Until more than a hundred have been
 * played, the browser still compiles what they share, as it becomes hot: that would count as theirs.
 */
const [SOME, MANY] = [150, 250];
const SLOWLY = 24;

/** How quickly levels open, and whether the game keeps what it no longer needs. */
const levels: Bench = async ({ site, browser }) => {
	/** Opens so many levels and goes back to the level select; returns the megabytes that are in use then. */
	const tour = async (count: number) => {
		const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
		const session = await page.context().newCDPSession(page);
		await page.goto(`${site}?picture=tour${count}`);
		await page.waitForSelector("html[data-ready='1']", { state: "attached", timeout: 900_000 });
		// What the first round lets go may have held on to more, which only the second one finds.
		for (const _ of [1, 2]) await session.send("HeapProfiler.collectGarbage");
		const { usedSize } = await session.send("Runtime.getHeapUsage");
		await page.close();
		return usedSize / 1e6;
	};
	const [late, early] = await Promise.all([tour(MANY), tour(SOME)]);
	const times: number[] = [];
	const { page } = await slowPhone(browser);
	page.on("console", (message) => {
		const [told, , took] = message.text().split(" ");
		if (told === "toured") times.push(Number(took));
	});
	await page.goto(`${site}?picture=tour${SLOWLY}`);
	await page.waitForSelector("html[data-ready='1']", { state: "attached", timeout: 300_000 });
	await page.context().close();
	times.sort((a, b) => a - b);
	return [
		{ name: "a level opens on a slow phone, ms, median", value: times[times.length >> 1], bound: 350 },
		{ name: "the same, the slowest", value: times[times.length - 1], bound: 700 },
		{ name: `memory after ${MANY} levels, MB`, value: late },
		// Their code stays, as browsers keep it; nothing else may.
		{ name: "what each further level adds, kB", value: ((late - early) * 1000) / (MANY - SOME), bound: 45 },
	];
};
export default levels;
