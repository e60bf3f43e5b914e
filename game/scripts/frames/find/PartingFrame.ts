import type { Node } from "../../../../engine";
import { type Cues, hide, meanwhile, moveTo, say, wait } from "../shared/cues";
import { ClickSceneFrame, FIRST_FIND } from "./ClickSceneFrame";

/** So many seconds one sees who is speaking. */
const READ = 1.6;

/** Whoever is found says something and goes; nothing is collected. */
export abstract class PartingFrame extends ClickSceneFrame {
	readonly props = null;

	/** Where somebody has gone there is nothing to ring. */
	protected markFound(): void {}

	protected answerTo(target: Node): Cues {
		const seen = `found${target.name}`;
		return [
			meanwhile(wait(READ), moveTo(seen, 0.3, { scale: 0.01 }), hide(seen)),
			say(FIRST_FIND + Number(target.name)),
		];
	}
}
