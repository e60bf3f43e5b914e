import { program } from "../../../engine";
import { GameApp } from "../app/GameApp";
import { openLevel } from "./openLevel";
import { SelectUI } from "./SelectUI";

/** Where a player was when the program began anew. */
interface Place {
	/** The level, screen or popup that couldn't be fetched. */
	asked: string;
	/** The title of the list on the level select, and its page. */
	list: string;
	page: number;
}

/** These can be opened by their names alone. */
const SCREENS = ["CollectUI", "MainUI"];

/** What this run has begun for. If that can't be fetched now either, the player is told, and decides himself. */
let begunFor = "";

/**
 * Begins the program anew where that can bring what couldn't be fetched: an update of the site takes the old files away,
 * and some browsers never ask again for a file that has failed. Answers false where the player stays where he is.
 */
export async function beginAnew(asked: string): Promise<boolean> {
	if (hasBegunFor(asked)) {
		begunFor = "";
		return false;
	}
	const place: Place = { asked, list: GameApp.appConst.SceneId, page: SelectUI.selectPageIdx };
	return program.restart(JSON.stringify(place));
}

/** Whether the program has just begun anew to fetch that. */
export function hasBegunFor(asked: string): boolean {
	return asked === begunFor;
}

/** What was asked for has come. */
export function hasCome(asked: string): void {
	if (asked === begunFor) begunFor = "";
}

/** The list that the level select begins with: the first one, or the one where the player was; its page is open. */
export function firstList(): string {
	const { collection } = GameApp.dataManager;
	const place = readPlace();
	if (!place) return collection[0];
	SelectUI.selectPageIdx = place.page;
	return collection.find((title) => title === place.list) ?? collection[0];
}

/** Opens what the player had asked for before the program began anew. */
export function goOn(): void {
	const place = readPlace();
	program.note = "";
	if (!place) return;
	begunFor = place.asked;
	const id = Number(/^Level(\d+)$/.exec(place.asked)?.[1]);
	const config = id ? GameApp.dataManager.getLevelConfigById(id) : undefined;
	if (config) openLevel(config);
	else if (SCREENS.includes(place.asked)) GameApp.uiManager?.showUI(place.asked);
}

function readPlace(): Place | null {
	if (!program.note) return null;
	try {
		const place: Partial<Place> = JSON.parse(program.note);
		return typeof place.asked === "string" && typeof place.list === "string" && Number.isInteger(place.page)
			? (place as Place)
			: null;
	} catch {
		return null;
	}
}
