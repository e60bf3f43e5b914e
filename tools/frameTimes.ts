import type { Page } from "playwright-core";

/**
 * Watches a page from its next visit on: each call returns what the scripts of every frame since the last one took, in
 * milliseconds. What the graphics card does is left out: there is none here, so the processor does its work, which is
 * waited for between the frames. With `steady`, the page believes that a frame takes a sixtieth of a second, as on a
 * phone, however long this machine needs for it. With `undrawn`, the card's work isn't done at all, so that frames come as
 * often as on a phone, and those in which there is none don't count.
 */
export async function watchFrames(
	page: Page,
	{ steady = false, undrawn = false } = {},
): Promise<() => Promise<number[]>> {
	await page.addInitScript(
		([isSteady, isUndrawn]) => {
			const took: number[] = [];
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
						took.push(0);
						time += 1000 / 60;
					}
					last = now;
					isDrawn = !isUndrawn;
					const start = performance.now();
					callback(isSteady ? time : now);
					took[took.length - 1] += isDrawn ? performance.now() - start : 0;
				});
			Object.assign(window, { took });
		},
		[steady, undrawn],
	);
	return async () => {
		const times = await page.evaluate(() => (window as unknown as { took: number[] }).took.splice(0));
		return undrawn ? times.filter((time) => time > 0) : times;
	};
}
