import { expect, test } from "vitest";
import type { Node } from "../../../engine";
import { GameApp } from "../../../game/scripts";
import { SelectUI } from "../../../game/scripts/screens/SelectUI";
import { bootGame, run, selectUI, until } from "../../support/game";
import { tap } from "../../support/touch";

const ui = () => GameApp.uiManager!;
const select = () => selectUI()?.get(SelectUI) as SelectUI;
const shown = () => select().levelConfigArr.flat();

async function open(card: number): Promise<void> {
	ui().showUI("CollectUI");
	await until("the cards", () => ui().getUI("CollectUI"));
	await run(0.2);
	tap(ui().getUI("CollectUI")?.find(`lists/type_${card}`) as Node);
	await until("the level select", () => select().node.inPlay);
	await run(0.1);
}

test("each card opens a list of its own, as often as one likes; a tab leads to each list that isn't shown", async () => {
	await bootGame();
	const seen: string[] = [];
	for (const card of [1, 2, 3, 4, 5, 6, 7, 1, 5, 2]) {
		await open(card);
		seen[card] ??= `${shown().map(({ configId }) => configId)}`;
		expect([card, `${shown().map(({ configId }) => configId)}`]).toEqual([card, seen[card]]);
		const tabs = [select().newBtnNode, select().moreBtnNode].map(({ active }) => active);
		expect([card, ...tabs]).toEqual([card, card !== 1, card !== 2]);
		// A list without a tab is named in the title.
		const title = card > 2 ? GameApp.appConst.SceneId : "选择关卡";
		expect(select().titleLabel?.text).toBe(title);
	}
	const [, newest, ...others] = seen;
	expect(new Set(seen.slice(1)).size).toBe(7);
	for (const list of others) expect(list.split(",").every((id) => newest.includes(id))).toBe(true);
});
