import { expect } from "vitest";
import { Label, type Point } from "../../engine";
import { GameApp } from "../../game/scripts";
import { levelOf, type Play } from "../support/play";
import { lift, moveTo, pointOf, press } from "../support/touch";

interface Text {
	table: readonly (readonly [number, string])[];
	onFindAnswer(spot: unknown): void;
}

const spotOf = (number: number) => `touchBoard/an${number}`;

/** Begins and ends on the character beside it. */
function ringByHand({ x, y }: Point): void {
	const way = Array.from({ length: 9 }, (_, i) => (i * Math.PI) / 4);
	const [beside, ...round] = way.map((turn) => ({ x: x - 50 * Math.cos(turn), y: y + 50 * Math.sin(turn) }));
	press(beside);
	for (const [i, at] of round.entries()) moveTo(round[i - 1] ?? beside, at, 2);
	lift(beside);
}

/** Corrects a text, the first character by a hint; every one that is corrected was wrong before. */
export async function correct(play: Play): Promise<void> {
	await play.untilOpen();
	const { table } = levelOf<Text & typeof play.level>(play);
	GameApp.eventManager.emit("ShowDTips");
	await play.wait(0.2);
	expect(play.node(spotOf(table[0][0])).child("circle"), "a ring round the first one").not.toBeNull();
	ringByHand(pointOf(play.node(spotOf(table[1][0]))));
	expect(play.node("wrongNum").get(Label)?.text, "a ring drawn by hand crosses nobody out").toContain("0/5");
	for (const [number, right] of table) {
		const label = play.node(spotOf(number)).get(Label);
		expect(label?.text, `character ${number}`).not.toBe(right);
		await play.tap(spotOf(number));
		expect(label?.text).toBe(right);
	}
}

/** Takes five right characters for wrong ones. */
export async function spoil(play: Play): Promise<void> {
	await play.untilOpen();
	const wrong = levelOf<Text & typeof play.level>(play).table.map(([number]) => number);
	const right = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15, 16, 17].filter((n) => !wrong.includes(n));
	for (const number of right.slice(0, 5)) await play.tap(spotOf(number));
	expect(play.node("wrongNum").get(Label)?.text).toBe("错误次数：5/5次");
}
