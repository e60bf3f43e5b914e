import type { Browser, CDPSession, Page } from "playwright-core";

/** A new page as a cheap phone shows it: its processor is six times slower than this machine's. */
export async function slowPhone(browser: Browser): Promise<{ page: Page; session: CDPSession }> {
	const context = await browser.newContext({ viewport: { width: 390, height: 844 }, deviceScaleFactor: 2 });
	const page = await context.newPage();
	const session = await context.newCDPSession(page);
	await session.send("Emulation.setCPUThrottlingRate", { rate: 6 });
	return { page, session };
}
