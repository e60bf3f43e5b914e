import type { Clip } from "../engine";
import { clipFor } from "./kit/sounds";

const own = new Map<string, Clip>();

/** Makes the sounds of a level known by their names. */
export function addClips(clips: readonly Clip[]): void {
	for (const clip of clips) own.set(clip.name, clip);
}

/** A level's own sound, or what the kit makes of the name. */
export function clipByRule(name: string): Clip | undefined {
	return own.get(name) ?? clipFor(name);
}
