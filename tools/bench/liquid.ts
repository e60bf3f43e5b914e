import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import type { Bench } from "../bench.mjs";
import { againstYardstick, type FrameTime, watchFrames } from "../frameTimes.ts";
import { median } from "../yardstick.ts";

const LEVELS = "content/levels";
/** So many frames are measured from the moment when a level stands: its fluids fall, splash and come to rest. */
const FRAMES = 240;

/**
 * Whether the largest liquid flows smoothly: what the scripts of a frame take while it is poured. The physics is
 * among them, and so are the calls that draw; what the graphics card makes of these is not.
 */
const liquid: Bench = async ({ site, browser }) => {
	const levels: { name: string; times: FrameTime[]; ratio: number }[] = [];
	for (const name of liquidLevels()) {
		const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
		const frames = await watchFrames(page, { steady: true });
		await page.goto(`${site}?picture=${name}`);
		await page.waitForSelector("html[data-ready='1']", { state: "attached" });
		await frames();
		const times: FrameTime[] = [];
		while (times.length < FRAMES) {
			await page.waitForTimeout(100);
			times.push(...(await frames()));
		}
		await page.close();
		levels.push({ name, times, ratio: againstYardstick(times) });
	}
	const { name, times, ratio } = levels.sort((a, b) => b.ratio - a.ratio)[0];
	return [
		{ name: `liquid of ${name}, script of a frame, ms`, value: median(times.map(({ script }) => script)) },
		{ name: "the same against the yardstick", value: ratio, bound: 8 },
	];
};
export default liquid;

/** The levels whose scenes pour a fluid. */
function liquidLevels(): string[] {
	return readdirSync(LEVELS)
		.filter((file) => readFileSync(join(LEVELS, file), "utf8").includes("liquid({"))
		.map((file) => file.replace(".ts", ""));
}
