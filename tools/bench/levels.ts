import type { Bench } from "../bench.mjs";

/** How many levels are opened, one after the other. */
const LEVELS = 100;

/** How quickly levels open, and whether the game keeps what it no longer needs. */
const levels: Bench = async ({ site, browser }) => {
	const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
	const session = await page.context().newCDPSession(page);
	const memory = async () => {
		await session.send("HeapProfiler.collectGarbage");
		const { usedSize } = await session.send("Runtime.getHeapUsage");
		return usedSize / 1e6;
	};
	// A level that was open before comes from memory: only its first time counts.
	const times = new Map<string, number>();
	let opened = 0;
	let early: Promise<number> | undefined;
	page.on("console", (message) => {
		const [told, id, took] = message.text().split(" ");
		if (told !== "toured") return;
		if (!times.has(id)) times.set(id, Number(took));
		if (++opened === 10) early = memory();
	});
	await page.goto(`${site}?picture=tour${LEVELS}`);
	await page.waitForSelector("html[data-ready='1']", { state: "attached", timeout: 300_000 });
	const late = await memory();
	await page.close();
	const first = [...times.values()].sort((a, b) => a - b);
	return [
		{ name: "opening a level until it is drawn, ms, median", value: first[first.length >> 1], bound: 150 },
		{ name: "the same, the slowest", value: first[first.length - 1] },
		{ name: "memory after 100 levels against after 10", value: late / ((await early) ?? late), bound: 1.5 },
	];
};
export default levels;
