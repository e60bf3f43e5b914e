import type { Node } from "../../engine";
import { ClickSceneFrame } from "../scripts/frames/find/ClickSceneFrame";
import { type Cues, loop, say, start } from "../scripts/frames/shared/cues";

/** A granny has hidden her savings so well that she has forgotten where. Her daughter-in-law is amazed by each find. */
export class Level5040 extends ClickSceneFrame {
	protected readonly intro = [say(1)];
	protected readonly closing = [loop("popo", "happy"), loop("xifu", "amazed"), say(2)];

	protected answerTo(target: Node): Cues {
		return [start("popo", "happy", "idle"), start("xifu", "amazed", "idle"), ...super.answerTo(target)];
	}
}
