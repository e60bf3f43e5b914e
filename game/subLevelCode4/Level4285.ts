import { PartingFrame } from "../scripts/frames/find/PartingFrame";
import { loop, moveBy, say, show, together, turn, wait } from "../scripts/frames/shared/cues";

/** The bride's sedan chair is too heavy: fifteen others have got in. */
export class Level4285 extends PartingFrame {
	protected override readonly intro = [say(1)];
	/** It can be lifted at last, but for its floor: the bride walks along. */
	protected override readonly closing = [
		turn("pole"),
		together(
			[moveBy("jiaozi", 0.6, { y: 30 })],
			[moveBy("qianmian", 0.6, { y: 30 })],
			[moveBy("pole", 0.6, { y: 30 })],
		),
		loop("jiaofu", "lifts"),
		loop("jiaofu2", "lifts"),
		loop("xinniang", "lifted"),
		wait(1),
		show("tui"),
		loop("tui", "runs"),
		loop("jiaofu2", "stares"),
		say(20),
	];
}
