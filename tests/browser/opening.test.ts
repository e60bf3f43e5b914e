import type { Browser } from "playwright-core";
import { afterAll, beforeAll, expect, inject, test } from "vitest";
import { startBrowser } from "../../tools/browser.mjs";

let browser: Browser;
beforeAll(async () => {
	browser = await startBrowser();
});
afterAll(() => browser.close());

declare const GAME_UIRoot: { descendants(): { name: string }[] } | undefined;

/**
 * Lets time stand still in a page from the moment in which a level opens, and keeps each picture that is drawn of it from then
 * on: nobody moves, so all of them look the same, unless something was still missing.
 */
function keepPictures(): void {
	const kept: Uint8ClampedArray[] = [];
	Object.assign(globalThis, { kept });
	let isDrawn = false;
	const { drawElements } = WebGL2RenderingContext.prototype;
	WebGL2RenderingContext.prototype.drawElements = function (...what) {
		isDrawn = true;
		drawElements.apply(this, what);
	};
	const ask = requestAnimationFrame.bind(window);
	let stands: number | undefined;
	window.requestAnimationFrame = (callback) =>
		ask((now) => {
			isDrawn = false;
			callback(stands ?? now);
			if (!GAME_UIRoot?.descendants().some(({ name }) => /^Level\d/.test(name))) return;
			stands ??= now;
			const canvas = document.querySelector("canvas");
			if (!isDrawn || !canvas) return;
			const { width, height } = canvas;
			const pen = new OffscreenCanvas(width, height).getContext("2d");
			pen?.drawImage(canvas, 0, 0);
			if (pen) kept.push(pen.getImageData(0, 0, width, height).data);
		});
}

/** The share of a level's first picture that looks otherwise when all has come. */
function missing(): number {
	const { kept } = globalThis as unknown as { kept: Uint8ClampedArray[] };
	const [first, last] = [kept[0], kept[kept.length - 1]];
	return first.filter((value, i) => Math.abs(value - last[i]) > 20).length / first.length;
}

test.each([
	["faces and hands", "Level4081"],
	["the backdrop of a tall screen", "Level5015"],
])("a level shows %s from its first picture on", async (_, level) => {
	const page = await browser.newPage({ viewport: { width: 360, height: 800 }, hasTouch: true });
	await page.addInitScript(keepPictures);
	await page.goto(`${inject("levels")}?picture=${level}`);
	await page.waitForFunction(() => (globalThis as unknown as { kept: unknown[] }).kept.length > 0);
	// What was missing would come by now.
	await page.waitForTimeout(3000);
	expect(await page.evaluate(missing)).toBeLessThan(0.001);
	await page.close();
});
