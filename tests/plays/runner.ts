import { readdirSync } from "node:fs";
import { basename, dirname } from "node:path";
import { fileURLToPath } from "node:url";
import { test } from "vitest";
import { levelIds } from "../../content/levelFiles";
import "./allIcons";
import { trialsOf } from "./trials";

/**
 * Plays the levels that fall to one of the files in a folder, which share them among themselves, so that all cores play: to
 * each of their endings on a small phone and on a tall one, with second chances, and at random. Another file there takes its
 * part by itself.
 */
export async function playShare(address: string): Promise<void> {
	const file = fileURLToPath(address);
	const shares = readdirSync(dirname(file)).sort();
	const share = shares.indexOf(basename(file));
	// Neighbours are alike, and some take longer than others: they go to different files.
	for (const id of levelIds.filter((_, i) => i % shares.length === share)) await playLevel(id);
}

async function playLevel(id: number): Promise<void> {
	for (const { name, run } of await trialsOf(id)) test(`level ${id} ${name}`, run);
}
