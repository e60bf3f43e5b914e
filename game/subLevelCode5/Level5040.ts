import type { Node } from "../../engine";
import { ClickSceneFrame } from "../scripts/frames/find/ClickSceneFrame";
import { type Cues, hide, loop, moveAll, say, start } from "../scripts/frames/shared/cues";

/** A granny has hidden her savings so well that she has forgotten where. Her daughter-in-law is amazed by each find. */
export class Level5040 extends ClickSceneFrame {
	protected readonly intro = [say(1)];
	protected readonly closing = [
		loop("popo", "cheers"),
		loop("xifu", "amazed"),
		moveAll(0.5, { popo: { x: -190 }, xifu: { x: 70 } }),
		say(2),
	];

	protected answerTo(target: Node): Cues {
		// What was under her hat doesn't stay on her head: she comes nearer at the end.
		const isOnHead = this.itemOf(target)?.name === "红包";
		return [
			start("popo", "happy", "idle"),
			start("xifu", "amazed", "idle"),
			...super.answerTo(target),
			...(isOnHead ? [hide(this.seenOf(target), `click/${target.name}`)] : []),
		];
	}
}
