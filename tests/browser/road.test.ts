import type { Browser } from "playwright-core";
import { afterAll, beforeAll, expect, inject, test } from "vitest";
import { startBrowser } from "../../tools/browser.mjs";
import { Player } from "./player";

const LEVEL = "Level5012";

let browser: Browser;
beforeAll(async () => {
	browser = await startBrowser();
});
afterAll(() => browser.close());

test("a player's whole road, from the first screen to the next visit", async () => {
	const context = await browser.newContext({
		viewport: { width: 390, height: 844 },
		hasTouch: true,
		isMobile: true,
	});
	const page = await context.newPage();
	const errors: string[] = [];
	page.on("pageerror", (error) => errors.push(error.message));
	page.on("console", (message) => message.type() === "error" && errors.push(message.text()));
	const player = new Player(page);

	// Finds a level that is still locked, earns a ticket, and opens the level with it.
	await player.visit(inject("site"));
	await player.tap("searchBtn");
	await page.keyboard.type("5012");
	await page.keyboard.press("Enter");
	await player.tap("TempItem/view/content/selectItem");
	await player.tap("UnLockPopup/pop_bd/btn2");
	await player.sees("UnLockPopup/pop_bd/btn1/ticket");
	await player.tap("UnLockPopup/pop_bd/btn1");

	// Finds the first thing, takes a hint, has a break.
	const [first, ...others] = await player.namesIn(`${LEVEL}/mask/map/click`);
	await player.tap(`${LEVEL}/mask/map/click/${first}`);
	await player.tap(`${LEVEL}/layer/tipBtn`);
	await player.tap(`${LEVEL}/layer/backBtn`);
	await player.tap("PausePopup/pop_bd/btn2");
	await player.misses("PausePopup");

	// Runs out of time and loses; the second time more time is to be had.
	await player.waitForTheLastSecond(LEVEL);
	await player.tap("AddTimePopup/pop_bd/closeBtn");
	await player.misses("AddTimePopup");
	await player.tap(`${LEVEL}/mask/map/click/${first}`);
	await player.waitForTheLastSecond(LEVEL);
	await player.tap("AddTimePopup/pop_bd/btn1");
	await player.misses("AddTimePopup");

	// Wins, goes on to the next level, and leaves it.
	for (const other of others) await player.tap(`${LEVEL}/mask/map/click/${other}`);
	await player.tap("ResultPopup/win/btnLayout/next");
	await player.misses(LEVEL);
	await player.tap("layer/backBtn");
	await player.tap("PausePopup/pop_bd/btn_back");
	await player.sees("SelectUI");

	// The next visit finds the level passed.
	await player.visit(inject("site"));
	await player.tap("searchBtn");
	await page.keyboard.type("5012");
	await page.keyboard.press("Enter");
	await player.sees("TempItem/view/content/selectItem/pass");
	expect(errors).toEqual([]);
	await context.close();
});
