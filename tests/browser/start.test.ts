import type { Browser } from "playwright-core";
import { afterAll, beforeAll, expect, inject, test } from "vitest";
import { startBrowser } from "../../tools/browser.mjs";
import { Player } from "./player";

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

test("on a weak network, where each script comes only when it is asked for again, the game starts all the same", async () => {
	const page = await browser.newPage({ viewport: { width: 390, height: 844 }, hasTouch: true });
	const asked = new Set<string>();
	await page.route("**/*.js", (route) => {
		const url = route.request().url();
		if (asked.has(url)) return route.continue();
		asked.add(url);
		return route.abort("connectionreset");
	});
	await page.goto(inject("site"));
	await page.waitForSelector("#wait:has-text('正在重新加载')");
	await page.waitForSelector("html[data-ready='1']", { state: "attached" });
});

test("the level select can still be seen after minutes in a level", async () => {
	const page = await browser.newPage({ viewport: { width: 390, height: 844 }, hasTouch: true });
	const complaints: string[] = [];
	page.on("console", (message) => message.type() === "warning" && complaints.push(message.text()));
	await page.addInitScript(() => {
		const now = performance.now.bind(performance);
		let skipped = 0;
		performance.now = () => now() + skipped;
		Object.assign(window, {
			skipMinutes: (minutes: number) => {
				skipped += minutes * 60_000;
			},
		});
	});
	const player = new Player(page);
	await player.visit(`${inject("site")}?picture=Level5012`);
	// The renderer tidies up in the frame after it has seen that time has passed.
	await page.evaluate("skipMinutes(3)");
	await page.waitForTimeout(500);
	await player.tap("layer/backBtn");
	await player.tap("PausePopup/pop_bd/btn_back");
	await player.sees("SelectUI");
	await page.waitForTimeout(300);
	expect(complaints.filter((text) => text.includes("WebGL"))).toEqual([]);
});
