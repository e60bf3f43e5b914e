import { expect } from "vitest";
import { engine, type Node, type Point } from "../../engine";
import { GameApp } from "../../game/scripts";
import type { LevelBase } from "../../game/scripts/frames/LevelBase";
import { run } from "../support/game";
import { Play } from "../support/play";
import { drag, pointOf, tap } from "../support/touch";

/** Which game is played: the environment's SEED tries others. */
const SEED = Number(process.env.SEED ?? 0);
/** How long a player fumbles about in a level, in seconds of game time. */
const FUMBLES = 120;
/** Input that is closed for longer than this, with nothing going on, is closed for good. */
const CLOSED_FOR_GOOD = 30;
/** The panel's buttons lie outside of this. */
const FREE = { bottom: 130, top: 547 + 667 };

/** The same numbers on every run. */
function chance(seed: number): () => number {
	let state = seed * 2654435761;
	return () => {
		state = (state + 0x6d2b79f5) | 0;
		let t = Math.imul(state ^ (state >>> 15), 1 | state);
		t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t;
		return ((t ^ (t >>> 14)) >>> 0) / 4294967296;
	};
}

function currentLevel(): LevelBase | null {
	const node = GameApp.uiManager?.getCurUI();
	return (node && (node.get(node.name) as LevelBase | null)) ?? null;
}

function isClosed(level: LevelBase): boolean {
	const mask = level.node.children.some((node) => node.name === "Mask" && node.active);
	const { state, canTouch } = level as { state?: number; canTouch?: boolean };
	return mask || state === 0 || canTouch === false;
}

/** Somewhere in the scene: a thing that is shown, or any place. */
function somewhere(level: Node, random: () => number): Point {
	const { view } = engine;
	const any = { x: view.x + random() * view.width, y: FREE.bottom + random() * (FREE.top - FREE.bottom) };
	if (random() < 0.2) return any;
	const shown = level.descendants().filter((node) => node.inPlay && node.width > 0 && node.width < 700);
	const point = shown.length ? pointOf(shown[Math.floor(random() * shown.length)]) : any;
	const inside = point.x > 0 && point.x < 750 && point.y > FREE.bottom && point.y < FREE.top;
	return inside ? point : any;
}

/** Plays a level at random for two minutes; fails when it locks up, ends twice or breaks. A seed plays a game of its own. */
export async function fumble(id: number, seed = SEED): Promise<void> {
	const random = chance(id + 10_000 * seed);
	const play = await Play.open(id);
	try {
		await fumbleIn(play, random);
		expect(play.errors).toEqual([]);
	} finally {
		await play.close();
	}
}

async function fumbleIn(play: Play, random: () => number): Promise<void> {
	let closed = 0;
	let round: LevelBase | null = null;
	let earlier = 0;
	for (let time = 0; time < FUMBLES; time += 0.5) {
		const level = currentLevel();
		if (level !== round) {
			// A plain loss starts the level anew by itself.
			expect(play.results - earlier, "results of one round").toBeLessThanOrEqual(1);
			round = level;
			earlier = play.results;
		}
		const popups = GameApp.uiManager?.popupRoot.children ?? [];
		if (popups.length) {
			// A result, a revive, more time: the player reads it and starts anew.
			await run(0.5);
			expect(play.results - earlier, "results of one round").toBeLessThanOrEqual(1);
			await play.again();
			earlier = 0;
			closed = 0;
		} else if (level && !level.isDecided) {
			closed = isClosed(level) ? closed + 0.5 : 0;
			expect(closed, "seconds without any input").toBeLessThan(CLOSED_FOR_GOOD);
			const from = somewhere(level.node, random);
			if (random() < 0.4) tap(from);
			else drag(from, somewhere(level.node, random), { steps: 3 });
		}
		await run(0.4);
	}
}
