import { readdirSync } from "node:fs";
import { basename, dirname } from "node:path";
import { fileURLToPath } from "node:url";
import { expect, test } from "vitest";
import { levelIds } from "../../content/levelFiles";
import { onPhone, PHONES } from "../support/phones";
import "./allIcons";
import { findsAll } from "./asking";
import { endingsOf, playTo, TIMES } from "./endings";
import { fumble } from "./fumbling";
import { loseTwice } from "./takenBack";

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
	const endings = await endingsOf(id);
	test(`level ${id} has a play`, () => {
		expect(endings[0]?.name, `write tests/plays/levels/${id}.ts`).toBe("won");
	});
	test(`level ${id} has all that its script asks for`, () => findsAll(id));
	for (const ending of endings)
		test.each(TIMES)(`level ${id} is ${ending.name} %s`, (_, effects, phone) =>
			onPhone(phone, () => playTo(ending, id, effects)),
		);
	for (const ending of endings.slice(1))
		test(`level ${id}, ${ending.name} and taken back twice, is as it was before`, () =>
			onPhone(PHONES.small, async () => {
				expect(await loseTwice(id, ending)).toEqual([]);
			}));
	test(`level ${id} stands two minutes of fumbling`, () => fumble(id));
}
