import type { Bench } from "../bench.mjs";

/** How many levels are opened, one after the other. */
const LEVELS = 100;

/** How quickly levels open, and whether the game keeps what it no longer needs. */
const levels: Bench = async ({ site, browser }) => {
	const times = new Map<string, number>();
	/** Opens so many levels and goes back to the level select; returns the megabytes that are in use then. */
	const tour = async (count: number) => {
		const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
		const session = await page.context().newCDPSession(page);
		page.on("console", (message) => {
			const [told, id, took] = message.text().split(" ");
			// A level that was open before comes from memory: only its first time counts.
			if (told === "toured" && !times.has(id)) times.set(id, Number(took));
		});
		await page.goto(`${site}?picture=tour${count}`);
		await page.waitForSelector("html[data-ready='1']", { state: "attached", timeout: 300_000 });
		await session.send("HeapProfiler.collectGarbage");
		const { usedSize } = await session.send("Runtime.getHeapUsage");
		await page.close();
		return usedSize / 1e6;
	};
	const late = await tour(LEVELS);
	const early = await tour(10);
	const first = [...times.values()].sort((a, b) => a - b);
	return [
		{ name: "opening a level until it is drawn, ms, median", value: first[first.length >> 1], bound: 150 },
		{ name: "the same, the slowest", value: first[first.length - 1] },
		{ name: "memory after 100 levels against after 10", value: late / early, bound: 1.5 },
	];
};
export default levels;
