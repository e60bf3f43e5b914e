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

/** Milliseconds. */
const PATIENCE = 15_000;

/** Somebody with a finger: touches what can be seen, by its path from anywhere in the scene. */
export class Player {
	constructor(readonly page: Page) {}

	/** Opens the game and waits until it can be played. */
	async visit(address: string): Promise<void> {
		await this.page.goto(address);
		await this.page.waitForSelector("html[data-ready='1']", { state: "attached" });
	}

	/** Waits until a thing is there, and taps its middle. */
	async tap(path: string): Promise<void> {
		await this.sees(path);
		// What has just come in is still moving.
		await this.page.waitForTimeout(300);
		const { x, y } = await this.place(path);
		await this.page.touchscreen.tap(x, y);
	}

	/** Draws the finger sideways over a thing, from its middle. */
	async swipe(path: string, distance: number): Promise<void> {
		await this.sees(path);
		const { x, y } = await this.place(path);
		const finger = await this.page.context().newCDPSession(this.page);
		const touch = (
			type: "touchStart" | "touchMove" | "touchEnd",
			...touchPoints: { x: number; y: number }[]
		) => finger.send("Input.dispatchTouchEvent", { type, touchPoints });
		await touch("touchStart", { x, y });
		for (let step = 1; step <= 6; step++) {
			await touch("touchMove", { x: x + (distance * step) / 6, y });
			await this.page.waitForTimeout(16);
		}
		await touch("touchEnd");
		await this.page.waitForTimeout(400);
		await finger.detach();
	}

	/** Waits until a thing is shown. */
	async sees(path: string): Promise<void> {
		await this.page.waitForFunction(isShown, path, { timeout: PATIENCE }).catch(() => {
			throw new Error(`waited for "${path}" in vain`);
		});
	}

	/** The names of what is shown in a thing, each once. */
	async namesIn(path: string): Promise<string[]> {
		await this.sees(path);
		return this.page.evaluate((wanted) => {
			const [first, ...rest] = wanted.split("/");
			const holder = GAME_UIRoot?.descendants().find((node) => node.name === first);
			const shown = (rest.length ? holder?.find(rest.join("/")) : holder)?.children ?? [];
			return [...new Set(shown.filter((node) => node.inPlay).map((node) => node.name))];
		}, path);
	}

	/** Lets the clock of the level run down to its last second. */
	async waitForTheLastSecond(level: string): Promise<void> {
		await this.page.evaluate((name) => {
			const panel = GAME_UIRoot?.descendants()
				.find((node) => node.name === name)
				?.find("layer");
			const clock = panel?.allComponents.find((component) => "totalTime" in component);
			if (clock) Object.assign(clock, { time: 1 });
		}, level);
	}

	/** Waits until a thing is gone. */
	async misses(path: string): Promise<void> {
		await this.page.waitForFunction((wanted) => {
			const [first, ...rest] = wanted.split("/");
			return !GAME_UIRoot?.descendants().some((node) => {
				const found = node.name === first ? (rest.length ? node.find(rest.join("/")) : node) : null;
				return found?.inPlay;
			});
		}, path);
	}

	/** The middle of a thing on the page. */
	private async place(path: string): Promise<{ x: number; y: number }> {
		return this.page.evaluate((wanted) => {
			const [first, ...rest] = wanted.split("/");
			const found = GAME_UIRoot?.descendants()
				.map((node) => (node.name === first ? (rest.length ? node.find(rest.join("/")) : node) : null))
				.find((node) => node?.inPlay);
			const canvas = document.querySelector("canvas")?.getBoundingClientRect();
			if (!found || !canvas) throw new Error(`"${wanted}" is not there`);
			const box = found.worldBox();
			const scale = canvas.width / 750;
			// The design area lies in the middle of the screen; world space counts from its lower left corner.
			return {
				x: canvas.left + (box.x + box.width / 2) * scale,
				y: canvas.top + canvas.height / 2 - (box.y + box.height / 2 - 667) * scale,
			};
		}, path);
	}
}

function isShown(wanted: string): boolean {
	const [first, ...rest] = wanted.split("/");
	return !!GAME_UIRoot?.descendants().some((node) => {
		const found = node.name === first ? (rest.length ? node.find(rest.join("/")) : node) : null;
		return found?.inPlay;
	});
}
