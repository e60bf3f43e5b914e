import { report, storage } from "../../../engine";
import { GameApp } from "../app/GameApp";
import type { MoreGameStateEntry } from "../data/records";
import type { LevelConfig } from "../data/tables";

const KEY = "moreGameState";

/** The stored states of the extra levels; what cannot be read counts as none. */
function readMoreGameStates(): MoreGameStateEntry[] {
	const text = storage.get(KEY);
	if (!text) return [];
	try {
		const list: unknown[] = JSON.parse(text);
		return list.filter(isEntry);
	} catch {
		report("the states of the extra levels cannot be read; they begin anew");
		storage.setAside(KEY);
		return [];
	}
}

function isEntry(value: unknown): value is MoreGameStateEntry {
	return typeof value === "object" && value !== null && "id" in value && "state" in value;
}

/** Keeps the states of the extra levels. */
function writeMoreGameStates(list: MoreGameStateEntry[]): void {
	storage.set(KEY, JSON.stringify(list));
	GameApp.dataManager.localHostDataMoreGame = list;
}

/** Adds the levels that are not in the list yet, as their records say. */
export function addMoreGameStates(levels: readonly LevelConfig[]): void {
	const list = readMoreGameStates();
	for (const { configId, state } of levels)
		if (!list.some(({ id }) => id === configId)) list.push({ id: configId, state: Number(state) || 0 });
	writeMoreGameStates(list);
}

/** Sets the state of an extra level that is in the list. */
export function setMoreGameState(id: number, state: number): void {
	const list = readMoreGameStates();
	const entry = list.find((one) => one.id === id);
	if (!entry) return;
	entry.state = state;
	writeMoreGameStates(list);
}
