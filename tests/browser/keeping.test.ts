import type { Browser, BrowserContext } from "playwright-core";
import { afterAll, afterEach, beforeAll, beforeEach, expect, inject, test } from "vitest";
import { startBrowser } from "../../tools/browser.mjs";
import { serve } from "../../tools/serve.mjs";
import { Player } from "./player";

const CARD = "TempItem/view/content/selectItem";

let browser: Browser;
beforeAll(async () => {
	browser = await startBrowser();
});
afterAll(() => browser.close());

let context: BrowserContext;
beforeEach(async () => {
	context = await browser.newContext({ viewport: { width: 360, height: 640 }, hasTouch: true });
});
afterEach(() => context.close());

/** Opens the game in another tab of the same browser. */
async function visit(address = inject("site")): Promise<Player> {
	const player = new Player(await context.newPage());
	await player.visit(address);
	return player;
}

declare function shown(path: string): { allComponents: object[] } | null;

/** Wins a level that is open, as its last move would. */
async function win(player: Player, level: string): Promise<void> {
	await player.sees(`${level}/layer`);
	await player.page.evaluate((name) => {
		const script = shown(name)?.allComponents.find((one) => "isDecided" in one);
		(script as unknown as { endLevel(won: boolean, seconds: number): void }).endLevel(true, 0);
	}, level);
	await player.sees("ResultPopup/win");
}

/** Watches a video in the popup that offers tickets for it. */
async function earnTicket(player: Player, count: string): Promise<void> {
	await player.tap("UnLockPopup/pop_bd/buttons/btn2");
	await expect.poll(() => tickets(player)).toBe(count);
}

/** What the level select says about the tickets. */
function tickets(player: Player): Promise<string | undefined> {
	return player.page.evaluate(() => {
		const screen = shown("SelectUI")?.allComponents.find((one) => "LevelExperienceNode" in one);
		return (screen as { LevelExperienceNode: { text: string } } | undefined)?.LevelExperienceNode.text;
	});
}

test("what is won in one tab survives whatever the game does in another one, before and after", async () => {
	const site = inject("levels");
	const choosing = await visit(site);
	const playing = await visit(`${site}?picture=Level5012`);
	await choosing.tap("SelectUI/bottom/allLock");
	await earnTicket(choosing, "1");
	await win(playing, "Level5012");
	await earnTicket(choosing, "2");
	await playing.page.close();
	await choosing.visit(site);
	expect(await tickets(choosing)).toBe("2");
	await choosing.writes("searchBtn", "5012");
	await choosing.sees(`${CARD}/pass`);
});

/** The only card that is open at first. */
const FIRST = "pageItem/selectItem";

/** Waits for all that is fetched ahead: the level with which the player will probably begin comes last. */
async function fetchesAhead({ page }: Player): Promise<void> {
	// It may have come already.
	await page.waitForFunction(() =>
		performance.getEntriesByType("resource").some(({ name }) => /\/Level\d/.test(name)),
	);
	await page.waitForTimeout(500);
}

/** Leaves a level that has just opened. */
async function leave(player: Player): Promise<void> {
	await player.tap("layer/backBtn");
	await player.tap("PausePopup/pop_bd/btn_back");
}

test("after an update of the site, which takes the old files away, levels still open, and the player is in his list", async () => {
	const old = await serve("node_modules/.tools");
	const player = await visit(old.address);
	await fetchesAhead(player);
	const first = await player.reads("bottom/pageLabel");
	await player.tap("top/moreBtn");
	await player.sees("top/moreOn");
	// The list comes after its tab.
	await expect.poll(() => player.reads("bottom/pageLabel"), { timeout: 20_000 }).not.toBe(first);
	const list = await player.reads("bottom/pageLabel");
	old.close();
	const updated = await serve("dist", Number(new URL(old.address).port));
	const begunAnew = player.page.waitForEvent("load");
	await player.tap(FIRST);
	await begunAnew;
	await leave(player);
	expect(await player.reads("bottom/pageLabel")).toBe(list);
	await player.sees("top/moreOn");
	updated.close();
});

test("without a network the first level opens, and any other one when it is back", async () => {
	const player = await visit();
	await fetchesAhead(player);
	await context.setOffline(true);
	await player.tap(FIRST);
	await leave(player);
	await player.tap("top/moreBtn");
	await player.sees("top/moreOn");
	await player.tap(FIRST);
	await player.sees("Toast/msg");
	await context.setOffline(false);
	await player.tap(FIRST);
	await player.sees("layer/backBtn");
});

test.each(["full", "forbidden"])(
	"with a %s storage the game goes on, and the player is told once",
	async (what) => {
		await context.addInitScript((isFull) => {
			const refuse = () => {
				throw new DOMException("no", isFull ? "QuotaExceededError" : "SecurityError");
			};
			if (isFull) Storage.prototype.setItem = refuse;
			else
				for (const name of ["localStorage", "sessionStorage"])
					Object.defineProperty(window, name, { get: refuse });
		}, what === "full");
		// On a busy machine a notice has come and gone before anybody asks for it.
		await context.addInitScript(() => {
			const notices: string[] = [];
			let last: string | undefined;
			setInterval(() => {
				const notice = shown("Toast/msg")?.allComponents.find((one) => "text" in one);
				const text = (notice as { text: string } | undefined)?.text;
				if (text && text !== last) notices.push(text);
				last = text;
			}, 50);
			Object.assign(globalThis, { notices });
		});
		const player = await visit(`${inject("levels")}?picture=Level5012`);
		const told = () =>
			player.page.evaluate(() =>
				(globalThis as unknown as { notices: string[] }).notices.filter((text) => text.includes("存不下")),
			);
		await expect.poll(told, { timeout: 30_000 }).toHaveLength(1);
		await player.misses("Toast/msg");
		await win(player, "Level5012");
		expect(await told()).toHaveLength(1);
		await player.tap("ResultPopup/win/btnLayout/next");
		await player.misses("Level5012");
	},
);
