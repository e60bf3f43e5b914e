import { PartingFrame } from "../scripts/frames/find/PartingFrame";
import { loop, say, wait } from "../scripts/frames/shared/cues";

/** The party is over, and thirty guests still sit about. Whoever is tapped says good night and goes. */
export class Level4280 extends PartingFrame {
	protected readonly intro = [say(1)];
	protected readonly closing = [wait(1), say(32), loop("zhuren", "4280_32"), say(33)];
}
