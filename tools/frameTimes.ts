import type { Page } from "playwright-core";
import { makeYardstick, mean, median } from "./yardstick.ts";

/** What was measured in a frame, in milliseconds. */
export interface FrameTime {
	/** What its scripts took. */
	script: number;
	/** What the yardstick took just before. */
	readonly yardstick: number;
}

/**
 * Watches a page from its next visit on: each call returns the times of every frame since the last one. What the graphics
 * card does is left out: there is none here, so the processor does its work, which is waited for between the frames. With
 * `steady`, the page believes that a frame takes a sixtieth of a second, as on a phone, however long this machine needs for
 * it. With `undrawn`, the card's work isn't done at all, so that frames come as often as on a phone, and those in which
 * there is none don't count.
 */
export async function watchFrames(
	page: Page,
	{ steady = false, undrawn = false } = {},
): Promise<() => Promise<FrameTime[]>> {
	await page.addInitScript(`window.yardstick = (${makeYardstick})()`);
	await page.addInitScript(
		([isSteady, isUndrawn]) => {
			const { yardstick } = window as unknown as { yardstick: () => number };
			const took: FrameTime[] = [];
			const ask = window.requestAnimationFrame.bind(window);
			let last = 0;
			let time = performance.now();
			let isDrawn = true;
			if (isUndrawn)
				WebGL2RenderingContext.prototype.drawElements = () => {
					isDrawn = true;
				};
			window.requestAnimationFrame = (callback) =>
				ask((now) => {
					// Several callbacks can belong to one frame.
					if (now !== last) {
						const gl = document.querySelector("canvas")?.getContext("webgl2");
						gl?.readPixels(0, 0, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, new Uint8Array(4));
						took.push({ script: 0, yardstick: yardstick() });
						time += 1000 / 60;
					}
					last = now;
					isDrawn = !isUndrawn;
					const start = performance.now();
					callback(isSteady ? time : now);
					took[took.length - 1].script += isDrawn ? performance.now() - start : 0;
				});
			Object.assign(window, { took });
		},
		[steady, undrawn],
	);
	return async () => {
		const times = await page.evaluate(() => (window as unknown as { took: FrameTime[] }).took.splice(0));
		return undrawn ? times.filter(({ script }) => script > 0) : times;
	};
}

/** So many frames lie close together: something else on the machine slows their scripts and their yardsticks alike. */
const TOGETHER = 20;

/**
 * How many times as long as the yardstick the scripts of a frame take, on whatever machine. Single frames are too short for
 * a clock and for a processor that is slowed down, so they are taken in groups, of which the middle one counts.
 */
export function againstYardstick(times: readonly FrameTime[]): number {
	const groups = Array.from({ length: Math.floor(times.length / TOGETHER) }, (_, i) =>
		times.slice(i * TOGETHER, (i + 1) * TOGETHER),
	);
	return median(
		groups.map(
			(group) => mean(group.map(({ script }) => script)) / mean(group.map(({ yardstick }) => yardstick)),
		),
	);
}
