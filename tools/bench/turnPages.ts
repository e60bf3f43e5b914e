import { Player } from "../../tests/browser/player.ts";
import type { Bench } from "../bench.mjs";
import { watchFrames } from "../frameTimes.ts";
import { mean, median } from "../yardstick.ts";

/** In the first round the pictures are drawn, which then stay. */
const [DRAWING, TURNS] = [8, 24];

/**
 * Whether the level select turns its pages smoothly on a slow phone: what the scripts of a frame take with the
 * processor slowed four times.
 */
const turnPages: Bench = async ({ site, browser }) => {
	const context = await browser.newContext({ viewport: { width: 390, height: 844 }, hasTouch: true });
	const page = await context.newPage();
	const frames = await watchFrames(page);
	const player = new Player(page);
	await player.visit(site);
	const processor = await context.newCDPSession(page);
	await processor.send("Emulation.setCPUThrottlingRate", { rate: 4 });
	for (let turn = 0; turn < DRAWING; turn++) await player.tap("bottom/right");
	const times: number[] = [];
	const ratios: number[] = [];
	await frames();
	for (let turn = 0; turn < TURNS; turn++) {
		await player.swipe("pageView", turn % 2 ? 150 : -150);
		const taken = await frames();
		// Most frames of a turn have little to do. Where it halts, the player sees it in the longest.
		const longest = Math.max(...taken.map(({ script }) => script));
		times.push(longest);
		ratios.push(longest / mean(taken.map(({ yardstick }) => yardstick)));
	}
	await context.close();
	return [
		{ name: "turning a page, script of the longest frame, ms", value: median(times) },
		{ name: "the same against the yardstick", value: median(ratios), bound: 12 },
	];
};
export default turnPages;
