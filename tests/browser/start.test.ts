import type { Browser } from "playwright-core";
import { afterAll, beforeAll, expect, inject, test } from "vitest";
import { startBrowser } from "../../tools/browser.mjs";

let browser: Browser;
beforeAll(async () => {
	browser = await startBrowser();
});
afterAll(() => browser.close());

test("the built game starts without an error", async () => {
	const page = await browser.newPage({ viewport: { width: 390, height: 844 }, hasTouch: true });
	const errors: string[] = [];
	page.on("pageerror", (error) => errors.push(error.message));
	page.on("console", (message) => message.type() === "error" && errors.push(message.text()));
	await page.goto(inject("site"));
	await page.waitForSelector("html[data-ready='1']", { state: "attached" });
	expect(errors).toEqual([]);
});
