import type { DoorChoiceFrame } from "../../../game/scripts/frames/choose/DoorChoiceFrame";
import { levelOf, type Play } from "../../support/play";

/** Steps to one side of every door. */
async function choose(play: Play, right: boolean): Promise<void> {
	const level = levelOf<DoorChoiceFrame>(play);
	for (const [turn, [left]] of level.corr.entries()) {
		await play.until(
			`door ${turn + 1}`,
			() => level.isDecided || (level.count === turn && play.node("men").active),
			60,
		);
		if (level.isDecided) return;
		await play.tap(left === right ? "touch/left" : "touch/right");
	}
}

export const won = (play: Play) => choose(play, true);
export const lost = (play: Play) => choose(play, false);
