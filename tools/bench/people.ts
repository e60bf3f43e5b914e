import type { Bench } from "../bench.mjs";
import { againstYardstick, type FrameTime, watchFrames } from "../frameTimes.ts";
import { slowPhone } from "../slowPhone.ts";
import { mean } from "../yardstick.ts";

/** Twelve classmates, all of them moving. */
const LEVEL = "Level4111";
const FRAMES = 200;

/** What the scripts of a frame take on a slow phone while a level full of people stands and breathes, if they are drawn. */
const people: Bench = async ({ site, browser }) => {
	const { page } = await slowPhone(browser);
	const frames = await watchFrames(page, { undrawn: true });
	await page.goto(`${site}?picture=${LEVEL}`);
	await page.waitForSelector("html[data-ready='1']", { state: "attached" });
	// Its opening and what is fetched ahead are over then, and everybody has breathed in and out.
	await page.waitForTimeout(6000);
	await frames();
	const times: FrameTime[] = [];
	while (times.length < FRAMES) {
		await page.waitForTimeout(100);
		times.push(...(await frames()));
	}
	await page.context().close();
	return [
		{ name: "a level full of people, script of a frame, ms", value: mean(times.map(({ script }) => script)) },
		{ name: "the same against the yardstick", value: againstYardstick(times), bound: 2 },
	];
};
export default people;
