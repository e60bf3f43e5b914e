import { Player } from "../../tests/browser/player.ts";
import type { Bench } from "../bench.mjs";
import { watchFrames } from "../frameTimes.ts";

const TURNS = 8;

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
	// The first round draws the pictures, which then stay.
	for (let turn = 0; turn < TURNS; turn++) await player.tap("bottom/right");
	await frames();
	for (let turn = 0; turn < TURNS; turn++) await player.swipe("pageView", turn % 2 ? 150 : -150);
	const times = (await frames()).sort((a, b) => a - b);
	await context.close();
	return [
		{
			name: "turning a page, script of a frame, ms, 95 of 100",
			value: times[Math.floor(times.length * 0.95)],
			bound: 1000 / 60,
		},
		{ name: "the same, the longest", value: times[times.length - 1] },
	];
};
export default turnPages;
