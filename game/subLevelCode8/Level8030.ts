import {
	hear,
	hide,
	loop,
	moveAll,
	now,
	once,
	say,
	saying,
	show,
	swap,
	takeOff,
	turn,
	wait,
	wear,
} from "../scripts/frames/shared/cues";
import { questions } from "../scripts/frames/talk/questions";
import { ReplyButtonFrame } from "../scripts/frames/talk/ReplyButtonFrame";

/** He is off to work, and comes back for something that he has forgotten, again and again. She sees where it is. */
export class Level8030 extends ReplyButtonFrame {
	isStepAnswer = true;
	protected speakers = { nan: ["idle", "idle_1"], nv: ["say", "idle"] } as const;
	protected replies = { reports: "never" } as const;
	jsonArr = [...questions(13, "1132122122"), { qes: [43], opt: [], ans: [] }];
	/** Wrong replies; he forgives the first. */
	couCount = 0;
	private readonly comes = [hear(1003), once("door1", "qiaomen"), swap("door1", "door2"), show("nan")];
	/** He has found it, and is gone. */
	private readonly leaves = [hear(1004), hide("nan"), swap("door2", "door1"), wait(0.4)];
	protected intro = [saying("nan", "departs", 45), ...this.leaves];
	protected before = [
		// What he misses can be seen by then; the cat has been on its seat since the first time.
		this.here({ 1: [show("cat", "lost8")] }),
		this.here({ 3: [], 10: [], 11: [] }, [now(() => [show(`lost${this.count}`)])]),
		this.here({ 11: [hear(1003), loop("door1", "qiaomen")] }, this.comes),
	];
	protected right = [
		this.here({ 10: [show("kiss"), loop("nan", "loves"), wait(1.2)] }, [
			// The telephone is in his hand, and his son on his back: they stay there.
			this.here({ 3: [], 9: [] }, [now(() => [hide(`lost${this.count}`)])]),
			this.here({
				2: [show("glasses")],
				4: [wear("nan", "hat")],
				5: [wear("nan", "tie")],
				6: [wear("nan", "shoes")],
				7: [wear("nan", "umbrella")],
				8: [wear("nan", "case")],
			}),
			once("nan", "idle_dui"),
		]),
		saying("nan", "departs", 11),
		...this.leaves,
	];
	protected found = {
		door3: {
			question: 11,
			scene: [
				hide("life", "life1"),
				hear(1004),
				swap("door1", "door2"),
				show("nan"),
				say(44),
				loop("nan", "dances"),
				moveAll(0.6, { nv: { x: -105 }, cat: { x: -290 } }),
				say(46),
			],
		},
	};
	protected closing = [loop("nv", "laughs")];
	protected loss = [turn("life1"), wear("nan", "angry"), say(47), loop("nan", "rages")];

	protected wrongReply(): void {
		if (this.couCount++) super.wrongReply();
		else
			this.perform([turn("life"), wear("nan", "sad"), say(12), takeOff("nan", "sad"), ...this.leaves], () =>
				this.pass(),
			);
	}
}
