import type { Clip } from "../../engine";
import { clipFor } from "../kit/sounds";

/** The sounds of the level that came last, and of the one before, which may still be open. */
let ofLevels: ReadonlyMap<string, Clip>[] = [];

/** Makes the sounds of a level known by their names. */
export function addClips(clips: readonly Clip[]): void {
	ofLevels = [new Map(clips.map((clip) => [clip.name, clip])), ...ofLevels.slice(0, 1)];
}

/** A level's own sound, or what the kit makes of the name. */
export function clipByRule(name: string): Clip | undefined {
	return ofLevels.find((clips) => clips.has(name))?.get(name) ?? clipFor(name);
}
