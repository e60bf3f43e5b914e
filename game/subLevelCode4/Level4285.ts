import { PartingFrame } from "../scripts/frames/find/PartingFrame";
import { say, wait } from "../scripts/frames/shared/cues";

/** The bride's sedan chair is too heavy: fifteen others have got in. */
export class Level4285 extends PartingFrame {
	protected readonly intro = [say(1)];
	protected readonly closing = [wait(1)];
}
