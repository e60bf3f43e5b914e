import type { Browser } from "playwright-core";
import { afterAll, beforeAll, expect, inject, test } from "vitest";
import { startBrowser } from "../../tools/browser.mjs";
import { Player } from "./player";

/** Twelve things to find; the clock decides whether it is lost. */
const FINDING = "Level5012";
/** A room to be put in order; who opens its door before has lost, and may revive. */
const TIDYING = "Level4230";
/** She stands before the lower half of the door. */
const ABOVE_HER = 60;
const CARD = "TempItem/view/content/selectItem";

let browser: Browser;
beforeAll(async () => {
	browser = await startBrowser();
});
afterAll(() => browser.close());

test("a player's whole road, from the first screen to the next visit", async () => {
	const context = await browser.newContext({
		viewport: { width: 360, height: 640 },
		hasTouch: true,
		isMobile: true,
	});
	const page = await context.newPage();
	const errors: string[] = [];
	page.on("pageerror", (error) => errors.push(error.message));
	page.on("console", (message) => message.type() === "error" && errors.push(message.text()));
	const player = new Player(page);
	const search = (text: string) => player.writes("searchBtn", text);
	/** Finds a level that is still locked, earns a ticket, and opens the level with it. */
	const unlock = async (text: string) => {
		await search(text);
		await player.sees(`${CARD}/lock`);
		await player.tap(CARD);
		await player.tap("UnLockPopup/pop_bd/buttons/btn2");
		await player.sees("UnLockPopup/pop_bd/buttons/btn1/ticket");
		await player.tap("UnLockPopup/pop_bd/buttons/btn1");
	};
	const leave = async () => {
		await player.tap("layer/backBtn");
		await player.tap("PausePopup/pop_bd/btn_back");
		await player.sees("SelectUI");
	};

	// Makes a mistake, revives and has his thing back; looks at the hints, and leaves.
	await player.visit(inject("site"));
	await unlock("太后查房");
	const [key, door] = ["Touch", "Trigger"].map((place) => `${TIDYING}/mask/map/${place}/13`);
	await player.sees(`${TIDYING}/layer`);
	await player.misses(`${TIDYING}/Mask`);
	await player.drag(key, door, ABOVE_HER);
	await player.tap("ResultPopup/resurgence/revive");
	await player.misses("ResultPopup");
	await player.sees(key);
	await player.tap(`${TIDYING}/layer/tipBtn`);
	await player.tap("TipPopupE/pop_bd/buttons/closeBtn");
	await player.misses("TipPopupE");
	await leave();

	// Finds the first thing and has a break.
	await unlock("5012");
	const [first, ...others] = await player.namesIn(`${FINDING}/mask/map/click`);
	/** The clock runs from the first find on; a tap may come before the round has begun. */
	const findFirst = () =>
		expect
			.poll(
				async () => {
					await player.tap(`${FINDING}/mask/map/click/${first}`);
					await page.waitForTimeout(200);
					return player.hasClock(FINDING);
				},
				{ timeout: 15_000 },
			)
			.toBe(true);
	await findFirst();
	await player.tap(`${FINDING}/layer/backBtn`);
	await player.tap("PausePopup/pop_bd/btn2");
	await player.misses("PausePopup");

	// Runs out of time and loses; the second time more time is to be had.
	await player.waitForTheLastSecond(FINDING);
	await player.tap("AddTimePopup/pop_bd/closeBtn");
	await player.misses("AddTimePopup");
	await findFirst();
	await player.waitForTheLastSecond(FINDING);
	await player.tap("AddTimePopup/pop_bd/btn1");
	await player.misses("AddTimePopup");

	// Wins, goes on to the next level, and leaves it.
	// The first thing too: that tap may have come while the lost round was still there.
	for (const thing of [first, ...others]) await player.tap(`${FINDING}/mask/map/click/${thing}`);
	await player.tap("ResultPopup/win/btnLayout/next");
	await player.misses(FINDING);
	await leave();

	// The page is loaded anew: one level is passed, the other one open.
	await player.visit(inject("site"));
	await search("5012");
	await player.sees(`${CARD}/pass`);
	await player.tap("closeSearch");
	await search("太后查房");
	await player.sees(CARD);
	await player.misses(`${CARD}/lock`);

	// Looks at another list.
	await player.tap("SelectUI/top/back");
	await player.tap("CollectUI/lists/type_4");
	await player.sees("SelectUI");
	expect(errors).toEqual([]);
	await context.close();
});
