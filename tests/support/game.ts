import { startGame } from "../../content/app";
import { engine, type Node } from "../../engine";
import { GameApp } from "../../game/scripts";

/** Frames a second. */
const RATE = 60;

let booted = false;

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
	engine.step(1 / RATE);
	await new Promise((done) => setImmediate(done));
}

/** Starts the whole game without a screen, once, until the level select stands. */
export async function bootGame(): Promise<void> {
	if (booted) return;
	booted = true;
	startGame();
	await until("the level select", () => selectUI()?.inPlay, 60);
}

/** The level select, when it has been made. */
export function selectUI(): Node | null {
	return engine.scene.find("Canvas/SelectUI");
}

/** The open popup of that name. */
export function popup(name: string): Node | null {
	return GameApp.uiManager?.getPopup(name) ?? null;
}
