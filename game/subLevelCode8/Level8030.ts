import {
	hear,
	hide,
	loop,
	moveAll,
	moveTo,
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

/** The line of the eleventh knock. */
const LAST_KNOCK = 43;
/** The question that no reply answers. */
const DOOR = 11;

/**
 * He is off to work, and comes back for something that he has forgotten, again and again. She sees where it is, until she has had
 * enough, and welds the door shut.
 */
export class Level8030 extends ReplyButtonFrame {
	override isStepAnswer = true;
	protected override speakers = { nan: ["idle", "idle_1"], nv: ["say", "idle"] } as const;
	protected override replies = { reports: "never" } as const;
	jsonArr = [...questions(13, "1132122122"), { qes: [LAST_KNOCK, 48], opt: [], ans: [] }];
	/** Wrong replies; he forgives the first. */
	couCount = 0;
	private readonly comes = [hear(1003), once("door1", "qiaomen"), swap("door1", "door2"), show("nan")];
	/** He has found it, and is gone. */
	private readonly leaves = [hear(1004), hide("nan"), swap("door2", "door1"), wait(0.4)];
	/** He has looked there already: it hits her like lightning. */
	private readonly struck = [
		hear(1005),
		show("bolt"),
		once("nv", "struck"),
		loop("nv", "idle"),
		hide("bolt"),
	];
	protected override intro = [saying("nan", "departs", 45), ...this.leaves];
	protected override before = [
		// What he misses can be seen by then; the cat has been on its seat since the first time.
		this.here({ 1: [show("cat", "lost8")] }),
		this.here({ 3: [], 10: [], [DOOR]: [] }, [now(() => [show(`lost${this.count}`)])]),
		this.here({ [DOOR]: [hear(1003), loop("door1", "qiaomen")] }, this.comes),
	];
	protected override right = [
		this.here({ 10: [show("kiss"), loop("nan", "loves"), wait(1.2)] }, [
			// The telephone is in his hand, and his son on his back: they stay there.
			this.here({ 3: [], 9: [] }, [now(() => [hide(`lost${this.count}`)])]),
			this.here({
				2: [show("glasses")],
				4: [wear("nan", "hat")],
				5: [wear("nan", "tie")],
				6: [wear("nan", "shoes")],
				7: [wear("nan", "umbrella")],
				8: [wear("nan", "case"), moveTo("cat", 0.2, { y: -156 })],
			}),
			once("nan", "idle_dui"),
		]),
		saying("nan", "departs", 11),
		...this.leaves,
	];
	protected override found = {
		torch: {
			question: DOOR,
			scene: [
				hide("life", "life1", "torch"),
				show("visor"),
				wear("nv", "torch"),
				moveAll(0.6, { nv: { x: -70 }, cat: { x: -205, y: -178 } }),
				loop("nv", "welds"),
				show("sparks"),
				hear(1002),
				wait(1.6),
				// She stands before the hat on the lamp, of which only the top would be seen.
				hide("sparks", "visor", "lost4"),
				swap("door1", "door3"),
				takeOff("nv", "torch"),
				loop("nv", "idle"),
				say(44),
			],
		},
	};
	protected override closing = [say(46), loop("nv", "laughs")];
	protected override loss = [turn("life1"), wear("nan", "angry"), say(47), loop("nan", "rages")];

	protected override wrongReply(): void {
		if (this.couCount++) super.wrongReply();
		else
			this.perform(
				[turn("life"), wear("nan", "sad"), say(12), takeOff("nan", "sad"), ...this.struck, ...this.leaves],
				() => this.pass(),
			);
	}

	/** Whoever touches the door is told why it stays shut. */
	staysShut(): void {
		if (this.count !== DOOR || !this.isClick || this.isDecided) return;
		if (!this.speaker.isTalking) this.refuser.refuse(this.thing("door"), { reason: "none", lines: [49] });
	}
}
