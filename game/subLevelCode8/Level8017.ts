import { dress, hear, inTheDark, loop, once, say, wait, wear } from "../scripts/frames/cues";
import { talkers } from "../scripts/frames/LevelBase";
import { questions } from "../scripts/frames/questions";
import { ReplyButtonFrame } from "../scripts/frames/ReplyButtonFrame";

/** A father sends his boy to sleep: the duller the answer, the better. */
export class Level8017 extends ReplyButtonFrame {
	protected speakers = talkers("nan", "hai");
	protected replies = { reports: "tapped", buttonsStay: true, pause: 0.1 } as const;
	jsonArr = questions(11, "2131132111");
	/** He gets sleepier and sleepier. So does his father. */
	protected right = [
		this.here({
			3: [wear("hai", "tired"), once("hai", "nods"), this.rest("hai")],
			6: [wear("hai", "sleepy"), wear("nan", "tired"), once("nan", "nods"), this.rest("nan")],
			9: [wear("nan", "sleepy"), once("nan", "nods"), this.rest("nan")],
		}),
	];
	protected closing = [
		loop("hai", "8017_31"),
		loop("nan", "8017_31"),
		inTheDark(wait(0.6)),
		hear(1001),
		wait(1.4),
		wear("hai", "awake"),
		say(41),
		loop("hai", "idle2"),
		wait(1.2),
	];
	protected loss = [dress("hai", ""), loop("nan", "shocked"), say(42), loop("hai", "8017_32"), wait(1.4)];
}
