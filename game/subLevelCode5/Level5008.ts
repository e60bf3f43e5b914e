import { SliceFrame } from "../scripts/frames/move/SliceFrame";
import { type Cues, show } from "../scripts/frames/shared/cues";

/** Lemons for somebody who likes it sour: they heap up in the jug. */
export class Level5008 extends SliceFrame {
	protected serve(number: number): Cues {
		return [show(`slice${number}`)];
	}
}
