import type { Browser } from "playwright-core";
import type { Bench } from "../bench.mjs";
import { startBrowser } from "../browser.mjs";
import { slowPhone } from "../slowPhone.ts";
import { makeYardstick, median } from "../yardstick.ts";

/** How many levels are opened, one after the other: some, many, and a few on a slow phone. */
const [SOME, MANY, SLOWLY] = [150, 250, 24];
/**
 * What it translates for the processor the browser keeps or drops as it likes, up to two megabytes more or less for the same
 * levels: where memory is measured it translates nothing.
 */
const PLAIN = "--js-flags=--no-sparkplug --no-maglev --no-turbofan";
/** Each of these few is opened so often, in new pages, and its quickest time counts: what else runs on the machine strikes one of them. */
const TIMES = 2;
/** Together they take about as long as a level needs to open. */
const YARDSTICKS = 80;

/** How quickly levels open, and whether the game keeps what it no longer needs. */
const levels: Bench = async ({ site, browser }) => {
	const plain = await startBrowser(PLAIN);
	/** Opens so many levels and goes back to the level select; returns the megabytes that are in use then. */
	const tour = async (count: number) => {
		const page = await plain.newPage({ viewport: { width: 390, height: 844 } });
		const session = await page.context().newCDPSession(page);
		await page.goto(`${site}?picture=tour${count}`);
		await page.waitForSelector("html[data-ready='1']", { state: "attached", timeout: 900_000 });
		// What the first round lets go may have held on to more, which only the second one finds.
		for (const _ of [1, 2]) await session.send("HeapProfiler.collectGarbage");
		const { usedSize } = await session.send("Runtime.getHeapUsage");
		await page.close();
		return usedSize / 1e6;
	};
	const [late, early] = await Promise.all([tour(MANY), tour(SOME)]).finally(() => plain.close());
	const openings = new Map<string, Opening>();
	for (let time = 0; time < TIMES; time++)
		for (const opening of await openSlowly(browser, site)) {
			const { level, ratio } = opening;
			if (ratio < (openings.get(level)?.ratio ?? Number.POSITIVE_INFINITY)) openings.set(level, opening);
		}
	const ratios = [...openings.values()].map(({ ratio }) => ratio);
	return [
		{
			name: "a level opens on a slow phone, ms, median",
			value: median([...openings.values()].map(({ time }) => time)),
		},
		{ name: "the same against the yardstick", value: median(ratios), bound: 2 },
		{ name: "the slowest level against it", value: Math.max(...ratios), bound: 3.5 },
		{ name: `memory after ${MANY} levels, without machine code, MB`, value: late },
		// Their code stays, as browsers keep it; nothing else may.
		{ name: "what each further level adds, kB", value: ((late - early) * 1000) / (MANY - SOME), bound: 37 },
	];
};
export default levels;

interface Opening {
	readonly level: string;
	/** Milliseconds. */
	readonly time: number;
	/** The same against the yardstick, laid on right after. */
	readonly ratio: number;
}

/** Opens a few levels on a slow phone. */
async function openSlowly(browser: Browser, site: string): Promise<Opening[]> {
	const openings: Opening[] = [];
	const { page } = await slowPhone(browser);
	await page.addInitScript(`window.yardstick = (${makeYardstick})()`);
	await page.addInitScript((count) => {
		const { yardstick } = window as unknown as { yardstick: () => number };
		// There is no graphics card here: the processor would do its work, beside the scripts and at their cost.
		WebGL2RenderingContext.prototype.drawElements = () => {};
		const say = console.info;
		console.info = (...words) => {
			if (words[0] !== "toured") return say(...words);
			let yard = 0;
			for (let i = 0; i < count; i++) yard += yardstick();
			say(...words, yard);
		};
	}, YARDSTICKS);
	page.on("console", (message) => {
		const [told, level, time, yard] = message.text().split(" ");
		if (told === "toured") openings.push({ level, time: Number(time), ratio: Number(time) / Number(yard) });
	});
	await page.goto(`${site}?picture=tour${SLOWLY}`);
	await page.waitForSelector("html[data-ready='1']", { state: "attached", timeout: 300_000 });
	await page.context().close();
	return openings;
}
