/*
 * Boots the whole game and opens the level select from each card of the collection, comparing the
 * lists and tabs shown. Each step waits until the screen is really there, as screens open over
 * several frames.
 */
import { expect, test } from "vitest";
import type { Node } from "../../../engine";
import { GameApp } from "../../../game/scripts";
import { SelectUI } from "../../../game/scripts/screens/SelectUI";
import { bootGame, run, selectUI, until } from "../../support/game";
import { tap } from "../../support/touch";

const ui = () => GameApp.uiManager!;
const select = () => selectUI()?.get(SelectUI) as SelectUI;
const shown = () => select().levelConfigArr.flat();

/**
 * The short runs after each wait give the new screen time to settle before it is tapped or read.
 */
async function open(card: number): Promise<void> {
	ui().showUI("CollectUI");
	await until("the cards", () => ui().getUI("CollectUI"));
	await run(0.2);
	tap(ui().getUI("CollectUI")?.find(`lists/type_${card}`) as Node);
	await until("the level select", () => select().node.inPlay);
	await run(0.1);
}

test("each card opens a list of its own, as often as one likes; one tab names it, the other leads to the best or the newest", async () => {
	await bootGame();
	const seen: string[] = [];
	let hasSeenBest = false;
	for (const card of [1, 2, 3, 4, 5, 6, 7, 1, 5, 2]) {
		await open(card);
		// The first visit fixes what a card shows; later visits to 1, 5 and 2 must match it.
		seen[card] ??= `${shown().map(({ configId }) => configId)}`;
		expect([card, `${shown().map(({ configId }) => configId)}`]).toEqual([card, seen[card]]);
		// Cards 1 and 2 decide which button is active; later cards leave it as it was.
		if (card < 3) hasSeenBest = card === 2;
		const { newBtnNode, moreBtnNode, newTab, moreTab } = select();
		expect([card, newBtnNode.active, moreBtnNode.active]).toEqual([card, hasSeenBest, !hasSeenBest]);
		const names = [newTab, moreTab].filter((tab) => tab?.node.inPlay).map((tab) => tab?.text);
		expect(names).toEqual([GameApp.appConst.SceneId]);
	}
	// Index 0 is never filled, so it is skipped.
	const [, newest, ...others] = seen;
	expect(new Set(seen.slice(1)).size).toBe(7);
	for (const list of others) expect(list.split(",").every((id) => newest.includes(id))).toBe(true);
});
