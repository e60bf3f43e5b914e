import type { Browser } from "playwright-core";
import { createServer } from "vite";
import type { PageEffort } from "./pages/effort.ts";

/** What a level costs a phone with three pixels to one. */
export interface Effort extends PageEffort {
	readonly level: number;
	/** What all textures take, in megabytes; and the sides of the largest one. */
	readonly textures: number;
	readonly largest: readonly [width: number, height: number];
}

/** What a graphics card is told, as far as it matters here. */
interface Card {
	readonly drawn: { calls: number };
	readonly sizes: Map<WebGLTexture, readonly [width: number, height: number]>;
}

/** Pictures that are shown only later have all come when nothing new has for so long, or so many times. Milliseconds. */
const CALM = { wait: 3000, times: 10 };

/** Opens levels, one after the other, and measures each. */
export async function* effortsOf(levels: readonly number[], browser: Browser): AsyncGenerator<Effort> {
	const server = await createServer({ logLevel: "error", server: { port: 0, hmr: false, watch: null } });
	await server.listen();
	const context = await browser.newContext({
		viewport: { width: 390, height: 844 },
		deviceScaleFactor: 3,
		hasTouch: true,
		isMobile: true,
	});
	await context.addInitScript(watchCard);
	try {
		for (const level of levels) {
			const page = await context.newPage();
			await page.goto(`${server.resolvedUrls?.local[0]}?picture=Level${level}`);
			await page.waitForSelector("html[data-ready='1']", { state: "attached", timeout: 120_000 });
			const sizes = () => page.evaluate(() => [...(globalThis as unknown as Card).sizes.values()]);
			let now = await sizes();
			for (let [time, before] = [0, ""]; time < CALM.times && before !== `${now}`; time++) {
				before = `${now}`;
				await page.waitForTimeout(CALM.wait);
				now = await sizes();
			}
			// As text: the loader of this file would rewrite an import that is meant for the page.
			const measure = 'import("/tools/pages/effort.ts").then((effort) => effort.measure())';
			const effort = (await page.evaluate(measure)) as PageEffort;
			const [largest] = now.sort(([a, b], [c, d]) => c * d - a * b);
			const textures = now.reduce((sum, [width, height]) => sum + width * height * 4, 0) / 1e6;
			await page.close();
			yield { level, ...effort, textures, largest };
		}
	} finally {
		await context.close();
		await server.close();
	}
}

/** Runs in the page before all else: notes what is drawn, and what lies in the card's memory. */
function watchCard(): void {
	const card = WebGL2RenderingContext.prototype;
	const [drawn, sizes]: [Card["drawn"], Card["sizes"]] = [{ calls: 0 }, new Map()];
	Object.assign(globalThis, { drawn, sizes });
	const { texImage2D, deleteTexture } = card;
	// There is no graphics card here: the processor would do its work, for minutes.
	card.drawElements = () => {
		drawn.calls++;
	};
	card.texImage2D = function (this: WebGL2RenderingContext, ...told: unknown[]) {
		const texture = this.getParameter(this.TEXTURE_BINDING_2D);
		const image = told.at(-1) as ImageBitmap;
		const [width, height] = told.length > 6 ? (told.slice(3, 5) as number[]) : [image.width, image.height];
		if (texture) sizes.set(texture, [width, height]);
		return texImage2D.apply(this, told as never);
	} as never;
	card.deleteTexture = function (texture) {
		if (texture) sizes.delete(texture);
		deleteTexture.call(this, texture);
	};
}
