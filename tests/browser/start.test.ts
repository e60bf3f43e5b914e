/*
 * Opens the built game in a real browser and checks how it starts, what it loads, and how it gets
 * over lost scripts, a lost graphics context, other screen sizes and a strict content policy. One
 * browser serves all the tests, while each test has a page of its own. Listeners, routes and init
 * scripts are set before the page is opened, or they would miss its first requests and messages.
 * What takes time to show is polled or waited for, not read at once.
 */
import { readdirSync, statSync } from "node:fs";
import type { Browser, Page } from "playwright-core";
import { afterAll, afterEach, beforeAll, beforeEach, expect, inject, test } from "vitest";
import { PAGE } from "../../game/scripts/data/levelPage";
import { startBrowser } from "../../tools/browser.mjs";
import { Player } from "./player";

let browser: Browser;
beforeAll(async () => {
	browser = await startBrowser();
});
afterAll(() => browser.close());

let page: Page;
beforeEach(async () => {
	// A page made straight from the browser brings its own context, so nothing that one test
	// stores reaches the next.
	page = await browser.newPage({ viewport: { width: 390, height: 844 }, hasTouch: true });
});
// A game that nobody looks at any more would slow the next one down.
afterEach(() => page.close());

test("the built game starts without an error", async () => {
	const errors: string[] = [];
	// Exceptions that nobody caught and errors written to the console come as different events, so
	// both go into one list.
	page.on("pageerror", (error) => errors.push(error.message));
	page.on("console", (message) => message.type() === "error" && errors.push(message.text()));
	await page.goto(inject("site"));
	await page.waitForSelector("html[data-ready='1']", { state: "attached" });
	expect(errors).toEqual([]);
});

test(`each level has a picture of at most 15 KB, and the first ${PAGE} come as one file`, async () => {
	// Works on file names and on whole addresses: "first-a1.webp" matches, and so does an address
	// that ends with it.
	const isTogether = (name: string) => /\bfirst-[\w-]+\.webp$/.test(name);
	const pictures = readdirSync("dist/assets").filter((name) => name.endsWith(".webp") && !isTogether(name));
	// A picture "4012-a1.webp" stands for "Level4012.ts". Comparing the sorted lists finds a level
	// without a picture as well as one with two.
	const numbers = pictures.map((name) => `Level${name.slice(0, 4)}.ts`);
	expect(numbers.sort()).toEqual(readdirSync("content/levels").sort());
	expect(pictures.filter((name) => statSync(`dist/assets/${name}`).size > 15_000)).toEqual([]);

	const asked: string[] = [];
	// The shared file has to be the very first picture asked for. If it is never asked for,
	// indexOf gives -1 and the test fails too.
	page.on("request", (request) => request.url().endsWith(".webp") && asked.push(request.url()));
	await new Player(page).visit(inject("site"));
	// The next pages' cards may be on their way already.
	expect(asked.map(isTogether).indexOf(true)).toBe(0);
});

test("on a weak network, where each script comes only when it is asked for again, the game starts all the same", async () => {
	const asked = new Set<string>();
	// Every address fails once and is let through from its second request on.
	await page.route("**/*.js", (route) => {
		const url = route.request().url();
		if (asked.has(url)) return route.continue();
		asked.add(url);
		return route.abort("connectionreset");
	});
	await page.goto(inject("site"));
	// Waited for before the ready mark, so the test proves that the notice was shown and not just
	// that the game started in the end.
	await page.waitForSelector("#wait:has-text('正在重新加载')");
	await page.waitForSelector("html[data-ready='1']", { state: "attached" });
});

test("the level select can still be seen after minutes in a level", async () => {
	const complaints: string[] = [];
	page.on("console", (message) => message.type() === "warning" && complaints.push(message.text()));
	// Runs before the page's own scripts, so the game reads this clock from the beginning. The
	// original function is bound because it throws without its performance object. skipMinutes(3)
	// adds 180,000 ms to every later reading, and the clock never goes back.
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
	await player.visit(`${inject("levels")}?picture=Level5012`);
	// The renderer tidies up in the frame after it has seen that time has passed.
	await page.evaluate("skipMinutes(3)");
	await page.waitForTimeout(500);
	await player.tap("layer/backBtn");
	await player.tap("PausePopup/pop_bd/btn_back");
	await player.sees("SelectUI");
	await page.waitForTimeout(300);
	// Other warnings are let pass; only those that mention WebGL count.
	expect(complaints.filter((text) => text.includes("WebGL"))).toEqual([]);
});

test("what the graphics card has lost comes back", async () => {
	await new Player(page).visit(`${inject("levels")}?picture=Level5012`);
	/** A picture of the page takes little room when there is little to see. */
	const shown = async () => (await page.screenshot()).length;
	const before = await shown();
	// A handle keeps the extension object in the page, since it cannot be copied out, and the same
	// object must first lose the context and then restore it.
	const card = await page.evaluateHandle(() =>
		document.querySelector("canvas")?.getContext("webgl2")?.getExtension("WEBGL_lose_context"),
	);
	await card.evaluate((lost) => lost?.loseContext());
	// With 200,000 bytes before, the picture must fall below 100,000 and later rise above 160,000.
	await expect.poll(shown).toBeLessThan(before / 2);
	await card.evaluate((lost) => lost?.restoreContext());
	await expect.poll(shown, { timeout: 10_000 }).toBeGreaterThan(before * 0.8);
});

test("the game is sharp and in the middle, however the screen is turned and exchanged", async () => {
	await new Player(page).visit(inject("site"));
	const screen = await page.context().newCDPSession(page);
	// In the wide screen the game is 219 wide, which leaves (844 - 219) / 2 = 312.5 at its left.
	// The last row changes the pixel density alone: the canvas keeps its place but has 1170 by
	// 2532 pixels.
	for (const [width, height, deviceScaleFactor, left, shownWidth] of [
		[844, 390, 1, 312.5, 219],
		[390, 844, 1, 0, 390],
		[390, 844, 3, 0, 390],
	]) {
		const metrics = { width, height, deviceScaleFactor, mobile: false };
		// The page is not loaded anew between the rows, so the game has to follow each change
		// while it runs.
		await screen.send("Emulation.setDeviceMetricsOverride", metrics);
		const canvas = () =>
			page.evaluate(() => {
				const shown = document.querySelector("canvas");
				const box = shown?.getBoundingClientRect();
				return [box?.left, box?.width, shown?.width, shown?.height];
			});
		await expect
			.poll(canvas)
			.toEqual([left, shownWidth, shownWidth * deviceScaleFactor, height * deviceScaleFactor]);
	}
});

test("a touch beside a text field closes the keyboard", async () => {
	const player = new Player(page);
	await player.visit(inject("site"));
	// The body is the active element when nothing has the focus.
	const focused = () => page.evaluate(() => document.activeElement?.tagName);
	await player.tapField("searchBtn");
	expect(await focused()).toBe("INPUT");
	await page.touchscreen.tap(195, 200);
	expect(await focused()).toBe("BODY");
});

test("the game is drawn where a site's rules forbid what draws beside the page", async () => {
	await page.route(inject("site"), async (route) => {
		const response = await route.fetch();
		// The header is added to the real reply and replaces one of the same name. It forbids the
		// page to start any worker.
		const headers = { ...response.headers(), "content-security-policy": "worker-src 'none'" };
		await route.fulfill({ response, headers });
	});
	// There is no expectation here: the test passes if the visit comes through.
	await new Player(page).visit(inject("site"));
});
