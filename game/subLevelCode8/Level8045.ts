import { grab, hear, hide, loop, moveTo, now, once, say, show, wear } from "../scripts/frames/shared/cues";
import { talkers } from "../scripts/frames/shared/LevelBase";
import { answeredBack, questions } from "../scripts/frames/talk/questions";
import { ReplyButtonFrame } from "../scripts/frames/talk/ReplyButtonFrame";

/** Replies, by question and place, that are heard next door. */
const LOUD = ["2 0", "3 0", "4 0", "8 1"];

/** A cold hand comes out of the toilet and asks questions. She treats it like anybody else, and it belongs to somebody. */
export class Level8045 extends ReplyButtonFrame {
	protected override speakers = talkers("nv1", "shou", "nv2", "nan");
	jsonArr = answeredBack(50, [...questions(13, "1323132"), { qes: [8], opt: [40, 41], ans: [] }]);
	protected override intro = [
		hear(1005),
		loop("nv1", "idle_fadou"),
		show("shou"),
		once("shou", "rises"),
		this.rest("shou"),
		say(9),
	];
	protected override replied = [now(() => [show(`got${this.count}`)])];
	protected override right = [once("shou", "happy")];
	protected override found = {
		reshuihu: {
			question: 8,
			scene: [
				hear(1001),
				wear("shou", "warm"),
				once("shou", "idle8045_25"),
				hide("shou"),
				show("nan", "emptied", "zhi"),
				once("nan", "idle8045_25"),
				this.rest("nan"),
				say(42, 43),
			],
		},
	};
	protected override closing = [loop("nv1", "cheers"), loop("nan", "happy")];
	protected override loss = [
		now(() =>
			LOUD.includes(`${this.count} ${this.chosen}`)
				? [moveTo("nv1", 0.3, { x: -268 }), show("nv2"), once("nv2", "comes"), say(11, 12)]
				: [say(10)],
		),
		loop("nv1", "idle_fadou"),
		grab("nv1"),
		hear(1004),
	];
	protected override revive = [];
}
