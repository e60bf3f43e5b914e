import { PartingFrame } from "../scripts/frames/find/PartingFrame";
import { loop, moveBy, say, wait } from "../scripts/frames/shared/cues";

/** The bride's sedan chair is too heavy: fifteen others have got in. */
export class Level4285 extends PartingFrame {
	protected readonly intro = [say(1)];
	protected readonly closing = [
		loop("jiaofu", "lifts"),
		loop("jiaofu2", "lifts"),
		loop("xinniang", "lifted"),
		moveBy("jiaozi", 0.6, { y: 60 }),
		wait(1),
	];
}
