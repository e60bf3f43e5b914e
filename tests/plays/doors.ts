import type { DoorChoiceFrame } from "../../game/scripts/frames/choose/DoorChoiceFrame";
import { levelOf, type Play } from "../support/play";

/** Seconds until a player has seen what the leaves carry. */
const LOOK = 1.5;

/** Steps before the right leaf in every turn, or in so many of them. */
export async function passDoors(play: Play, turns?: number): Promise<void> {
	const level = levelOf<DoorChoiceFrame>(play);
	await play.until("the door", () => play.node("touch").active);
	for (const [turn, [left]] of level.corr.slice(0, turns).entries()) {
		await play.until(`turn ${turn + 1}`, () => level.count === turn);
		await play.untilOpen();
		await play.wait(LOOK);
		const side = left ? "left" : "right";
		// Some press, some wipe.
		if (turn % 3 === 1) await play.swipe(`touch/${side}`, side);
		else await play.tap(`touch/${side}`);
	}
}

/** Lets two people exchange their places whenever the door brings things the other way round, in so many turns. */
export async function shareOut(play: Play, turns?: number): Promise<void> {
	const level = levelOf<DoorChoiceFrame>(play);
	await play.until("the door", () => play.node("touch").active);
	let firstIsLeft = false;
	for (const [turn, [left]] of level.corr.slice(0, turns).entries()) {
		await play.until(`turn ${turn + 1}`, () => level.count === turn);
		await play.untilOpen();
		await play.wait(LOOK);
		if (left !== firstIsLeft) await play.tap("touch/left");
		firstIsLeft = left;
	}
}
