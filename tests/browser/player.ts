import type { Page } from "playwright-core";

/** What the page's scene tree offers; the game publishes it under this name. */
interface SceneNode {
	name: string;
	inPlay: boolean;
	children: SceneNode[];
	allComponents: object[];
	worldBox(): { x: number; y: number; width: number; height: number };
	descendants(): SceneNode[];
	find(path: string): SceneNode | null;
}

declare const GAME_UIRoot: SceneNode | undefined;

/** A place on the page. */
interface Point {
	x: number;
	y: number;
}

/** Milliseconds. */
const PATIENCE = 15_000;

/** Runs in the page: the thing at a path, from anywhere in the scene, while it is shown. */
function shown(path: string): SceneNode | null {
	const [first, ...rest] = path.split("/");
	for (const node of GAME_UIRoot?.descendants() ?? []) {
		const found = node.name === first ? (rest.length ? node.find(rest.join("/")) : node) : null;
		if (found?.inPlay) return found;
	}
	return null;
}

/** Somebody with a finger: touches what can be seen, by its path from anywhere in the scene. */
export class Player {
	constructor(readonly page: Page) {}

	/** Opens the game and waits until it can be played. */
	async visit(address: string): Promise<void> {
		await this.page.addInitScript(`globalThis.shown = ${shown}`);
		await this.page.goto(address, { waitUntil: "commit" });
		await this.page.waitForSelector("html[data-ready='1']", { state: "attached" });
	}

	/** Waits until a thing is there, and taps its middle. */
	async tap(path: string): Promise<void> {
		const { x, y } = await this.place(path);
		await this.page.touchscreen.tap(x, y);
	}

	/** Touches a field: the page lays it over its box a moment after that is seen. */
	async tapField(path: string): Promise<void> {
		const place = await this.place(path);
		await this.page.waitForFunction(({ x, y }) => !!document.elementFromPoint(x, y)?.matches("input"), place);
		await this.page.touchscreen.tap(place.x, place.y);
	}

	/** Writes into a field and presses return. */
	async writes(path: string, text: string): Promise<void> {
		await this.tapField(path);
		await this.page.keyboard.type(text);
		await this.page.keyboard.press("Enter");
	}

	/** Draws the finger sideways over a thing, from its middle. */
	async swipe(path: string, distance: number): Promise<void> {
		const from = await this.place(path);
		await this.draw(from, { x: from.x + distance, y: from.y });
		await this.page.waitForTimeout(400);
	}

	/** Takes a thing to another one, perhaps so far above its middle. */
	async drag(path: string, target: string, above = 0): Promise<void> {
		const to = await this.place(target);
		await this.draw(await this.place(path), { x: to.x, y: to.y - above });
	}

	private async draw(from: Point, to: Point): Promise<void> {
		const finger = await this.page.context().newCDPSession(this.page);
		const touch = (type: "touchStart" | "touchMove" | "touchEnd", ...touchPoints: Point[]) =>
			finger.send("Input.dispatchTouchEvent", { type, touchPoints });
		await touch("touchStart", from);
		for (let way = 1; way <= 6; way++) {
			const x = from.x + ((to.x - from.x) * way) / 6;
			await touch("touchMove", { x, y: from.y + ((to.y - from.y) * way) / 6 });
			await this.page.waitForTimeout(16);
		}
		await touch("touchEnd");
		await finger.detach();
	}

	/** Waits until a thing is shown. */
	async sees(path: string): Promise<void> {
		await this.page
			.waitForFunction((wanted) => !!shown(wanted), path, { timeout: PATIENCE })
			.catch(() => {
				throw new Error(`waited for "${path}" in vain`);
			});
	}

	/** Whether a thing is shown at this moment; the page may just be loading. */
	isShown(path: string): Promise<boolean> {
		return this.page.evaluate((wanted) => !!shown(wanted), path).catch(() => false);
	}

	/** Waits until a thing is gone. */
	async misses(path: string): Promise<void> {
		await this.page
			.waitForFunction((wanted) => !shown(wanted), path, { timeout: PATIENCE })
			.catch(() => {
				throw new Error(`"${path}" does not go`);
			});
	}

	/** The text that a thing shows. */
	async reads(path: string): Promise<string | undefined> {
		await this.sees(path);
		return this.page.evaluate(
			(wanted) =>
				(shown(wanted)?.allComponents.find((one) => "text" in one) as { text: string } | undefined)?.text,
			path,
		);
	}

	/** The names of what is shown in a thing, each once. */
	async namesIn(path: string): Promise<string[]> {
		await this.sees(path);
		return this.page.evaluate((wanted) => {
			const things = shown(wanted)?.children ?? [];
			return [...new Set(things.filter((node) => node.inPlay).map((node) => node.name))];
		}, path);
	}

	/** Whether the clock of the level runs. */
	hasClock(level: string): Promise<boolean> {
		return this.page.evaluate(
			(panel) => !!shown(panel)?.allComponents.some((one) => "isStart" in one && one.isStart),
			`${level}/layer`,
		);
	}

	/** Lets the clock of the level run down to its last second. */
	async waitForTheLastSecond(level: string): Promise<void> {
		await this.page.evaluate((panel) => {
			const clock = shown(panel)?.allComponents.find((component) => "totalTime" in component);
			if (clock) Object.assign(clock, { time: 1 });
		}, `${level}/layer`);
	}

	/** The middle of a thing on the page, as soon as it is there and has come to rest. */
	private async place(path: string): Promise<Point> {
		await this.sees(path);
		return this.page.evaluate(async (wanted) => {
			const middle = () => {
				const canvas = document.querySelector("canvas")?.getBoundingClientRect();
				const box = shown(wanted)?.worldBox();
				if (!box || !canvas) throw new Error(`"${wanted}" has gone`);
				const scale = canvas.width / 750;
				// The design area lies in the middle of the screen; world space counts from its lower left corner.
				return {
					x: canvas.left + (box.x + box.width / 2) * scale,
					y: canvas.top + canvas.height / 2 - (box.y + box.height / 2 - 667) * scale,
				};
			};
			let place = middle();
			// Some things never rest; a player doesn't wait for them either.
			for (let frame = 0, still = 0; frame < 30 && still < 2; frame++) {
				await new Promise(requestAnimationFrame);
				const now = middle();
				still = Math.hypot(now.x - place.x, now.y - place.y) < 0.5 ? still + 1 : 0;
				place = now;
			}
			return place;
		}, path);
	}
}
