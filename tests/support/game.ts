import { startGame } from "../../content/start/app";
import { bundles, engine, type Node } from "../../engine";
import { GameApp } from "../../game/scripts";

/** Frames a second, as a modest phone shows them. */
const RATE = 30;

/** A play that takes longer than so many real seconds gives up: another one would begin while it still goes on. */
const LONGEST = 200;

let booted = false;
let deadline = Number.POSITIVE_INFINITY;

/** From now on a play has its time; or, once it's over, as much as it needs to tidy up. */
export function startTime(isPlaying: boolean): void {
	deadline = isPlaying ? performance.now() + LONGEST * 1000 : Number.POSITIVE_INFINITY;
}

/** Runs the game for so many seconds; what was asked for from outside arrives meanwhile. */
export async function run(seconds: number): Promise<void> {
	for (let i = 0; i < Math.max(1, Math.round(seconds * RATE)); i++) await frame();
}

/** Runs the game until something holds; fails when it takes too long. */
export async function until(what: string, holds: () => unknown, seconds = 30): Promise<void> {
	for (let i = 0; i < seconds * RATE; i++) {
		if (holds()) return;
		await frame();
	}
	throw new Error(`waited ${seconds} s of game time for ${what}`);
}

async function frame(): Promise<void> {
	if (performance.now() > deadline) throw new Error(`this play has taken longer than ${LONGEST} s`);
	engine.step(1 / RATE);
	await new Promise((done) => setImmediate(done));
}

/** Starts the whole game without a screen, once, until the level select stands. */
export async function bootGame(): Promise<void> {
	if (booted) return;
	booted = true;
	startGame();
	await bringEverything();
	await until("the level select", () => selectUI()?.inPlay, 60);
}

/**
 * Fetches what the game asks for on its way. Real files take real time, in which thousands of frames would pass;
 * from here on everything answers in the next frame.
 */
async function bringEverything(): Promise<void> {
	const screens = await bundles.fetch("UIPrefabs");
	const names = Object.keys(import.meta.glob("../../content/screens/*.ts")).map(
		(path) => /(\w+)\.ts$/.exec(path)?.[1],
	);
	await Promise.all([
		...["Config", "resources", "Pool", "Sounds", "AnswerConfig", "SpriteFrames"].map((name) =>
			bundles.fetch(name),
		),
		...[1, 2, 4, 5, 6, 7, 8, 9].map((series) => bundles.fetch(`subLevelCode${series}`)),
		...names.map((name) => screens.fetch("prefabs", `${name}/${name}`)),
		import("../../content/levelFiles"),
	]);
}

/** The level select, when it has been made. */
export function selectUI(): Node | null {
	return engine.scene.find("Canvas/SelectUI");
}

/** The open popup of that name. */
export function popup(name: string): Node | null {
	return GameApp.uiManager?.getPopup(name) ?? null;
}
