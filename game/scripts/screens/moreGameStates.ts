import { storage } from "../../../engine";
import { GameApp } from "../app/GameApp";

/** How far the player is with an extra level: 0 locked, 1 open, 2 passed. */
export interface MoreGameStateEntry {
	id: number;
	state: number;
}

const KEY = "moreGameState";

/** The stored states of the extra levels; an unreadable text counts as none. */
export function readMoreGameStates(): MoreGameStateEntry[] {
	const text = storage.get(KEY);
	if (!text) return [];
	try {
		const list = JSON.parse(text);
		return Array.isArray(list) ? list : [];
	} catch {
		console.warn("the states of the extra levels cannot be read; they begin anew");
		return [];
	}
}

/** Keeps the states of the extra levels. */
export function writeMoreGameStates(list: MoreGameStateEntry[]): void {
	storage.set(KEY, JSON.stringify(list));
	GameApp.dataManager.localHostDataMoreGame = list;
}

/** Sets the state of an extra level that is in the list. */
export function setMoreGameState(id: number, state: number): void {
	const list = readMoreGameStates();
	const entry = list.find((one) => one.id === id);
	if (!entry) return;
	entry.state = state;
	writeMoreGameStates(list);
}
