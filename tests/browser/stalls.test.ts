import type { Browser, Page } from "playwright-core";
import { afterAll, beforeAll, expect, inject, test } from "vitest";
import { startBrowser } from "../../tools/browser.mjs";
import { Player } from "./player";

/** The only card that is open at first. */
const FIRST = "pageItem/selectItem";
const OPEN = "layer/backBtn";
/** Milliseconds in which the game gives a file up that hangs, begins anew, and has opened the level, on a busy machine. */
const AT_LAST = { timeout: 80_000 };

let browser: Browser;
beforeAll(async () => {
	browser = await startBrowser();
});
afterAll(() => browser.close());

async function newPage(): Promise<Page> {
	const context = await browser.newContext({ viewport: { width: 360, height: 640 }, hasTouch: true });
	const page = await context.newPage();
	page.setDefaultTimeout(AT_LAST.timeout);
	return page;
}

/** What a file is called, without the mark of its edition. */
const fileOf = (address: string) => new URL(address).pathname.replace(/^.*\//, "");

/** Opens the first level, and tells which files come for it and for any other one. */
async function sharedFiles(): Promise<string[]> {
	const page = await newPage();
	const files = new Set<string>();
	page.on("request", (request) => files.add(fileOf(request.url())));
	const player = new Player(page);
	await player.visit(inject("site"));
	await player.tap(FIRST);
	await player.sees(OPEN);
	await page.context().close();
	return [...files].filter((name) => /\.(js|woff2)$/.test(name) && !name.startsWith("Level"));
}

test("whichever shared file hangs at its first request, levels open all the same", async () => {
	const files = await sharedFiles();
	expect(files.length).toBeGreaterThan(4);
	const opens = async (file: string) => {
		const page = await newPage();
		let hangs = true;
		await page.route(`**/${file}`, (route) => {
			if (!hangs) return route.continue();
			hangs = false;
		});
		const player = new Player(page);
		await player.visit(inject("site"));
		await player.tap(FIRST);
		await expect.poll(() => player.isShown(OPEN), { ...AT_LAST, message: `${file} hangs` }).toBe(true);
		expect([file, hangs]).toEqual([file, false]);
		await page.context().close();
	};
	await Promise.all(files.map(opens));
}, 200_000);

test("cards whose pictures hang or fail keep nobody waiting, and get them later", async () => {
	const page = await newPage();
	const asked: string[] = [];
	const come = new Set<string>();
	await page.route("**/*.webp", (route) => {
		const file = fileOf(route.request().url());
		const isFirst = !asked.includes(file);
		asked.push(file);
		if (!isFirst) return route.continue();
		// One hangs, the others fail.
		if (asked.length > 1) return route.abort("connectionreset");
	});
	page.on("response", (reply) => reply.url().endsWith(".webp") && come.add(fileOf(reply.url())));
	const player = new Player(page);
	const visit = player.visit(inject("site"));
	await expect.poll(() => player.isShown(FIRST), AT_LAST).toBe(true);
	const [hanging] = asked;
	expect(
		asked.filter((file) => file === hanging),
		"nobody has waited for its second request",
	).toHaveLength(1);
	await visit;
	await expect.poll(() => come.has(hanging), AT_LAST).toBe(true);
	// The list's last pictures are fetched ahead; those that no page beside this one shows come when theirs is seen.
	for (let i = 0; i < 2; i++) {
		const label = await player.reads("bottom/pageLabel");
		await player.tap("bottom/left");
		await expect.poll(() => player.reads("bottom/pageLabel")).not.toBe(label);
	}
	await expect.poll(() => asked.filter((file) => !come.has(file)), AT_LAST).toEqual([]);
	await page.context().close();
}, 200_000);

test("the lists of levels open although one of their pictures hangs", async () => {
	const page = await newPage();
	let hangs = false;
	await page.route("**/4119-*.webp", () => {
		hangs = true;
	});
	const player = new Player(page);
	await player.visit(inject("site"));
	await player.tap("SelectUI/top/back");
	await expect.poll(() => player.isShown("CollectUI"), { timeout: 8000 }).toBe(true);
	expect(hangs).toBe(true);
	await page.context().close();
}, 60_000);
