import type { Node } from "../../engine";
import {
	either,
	hear,
	hide,
	loop,
	moveAll,
	once,
	say,
	show,
	start,
	swap,
	takeOff,
	wait,
	wear,
} from "../scripts/frames/shared/cues";
import type { Refusal } from "../scripts/frames/shared/Refuser";
import { questions } from "../scripts/frames/talk/questions";
import { ReplyButtonFrame } from "../scripts/frames/talk/ReplyButtonFrame";

/** Two clerks talk about their boss, and each time he opens the door. The sentence must end better than it has begun. */
export class Level8038 extends ReplyButtonFrame {
	protected override speakers = {
		nv1: ["shuohua", "idle"],
		nan: ["say", "idle"],
		nv2: ["say", "idle"],
	} as const;
	/** The boss hears everything. */
	protected override listeners = ["nan"];
	jsonArr = questions(8, "1222220");
	/** What she pretends to have meant is there. */
	protected override replied = [
		this.here({ 3: [show("cat")], 5: [wear("nan", "star")], 6: [hide("plant"), show("airing")] }),
	];
	protected override before = [
		this.here({ 4: [show("rice")] }),
		hide("nan"),
		swap("door2", "door1"),
		this.here({ 7: [show("Drag"), wear("nan", "bald")] }),
		takeOff("nv1", "innocent"),
		start("nv2", "xiao", "idle"),
		once("nv1", "xiao"),
		this.rest("nv1"),
	];
	/** He stands in the door, and listens. */
	protected override asked = [
		hear(1001),
		swap("door1", "door2"),
		show("nan"),
		// It has come off at the door, and he hasn't noticed.
		this.here({ 6: [show("Drag"), wear("nan", "bald"), hide("door1/hair")], 7: [wear("nv1", "laughing")] }),
		wear("nv1", "innocent"),
		this.rest("nan"),
		start("nv2", "jingxia", "idle"),
		wear("nan", "cross"),
	];
	protected override right = [
		once("nan", "nods"),
		hear(1002),
		hide("nan"),
		swap("door2", "door1"),
		wait(0.3),
	];
	protected override found = {
		Drag: {
			question: 7,
			scene: [
				// It may have been brought to him during the sentence before: then he is behind his door again.
				hide("Drag"),
				swap("door1", "door2"),
				show("nan"),
				wear("nv1", "innocent"),
				takeOff("nan", "cross"),
				takeOff("nv1", "laughing"),
				wear("nan", "wig"),
				say(32),
				once("nan", "8038_22_1"),
				say(29),
				start("nv1", "8038_22", "idle"),
				swap("cat", "thief"),
				say(31),
			],
		},
	};
	protected override closing = [
		moveAll(0.4, { nv2: { x: -306 }, nv1: { x: -58 } }),
		loop("nan", "8038_22_2"),
		show("bonus"),
		loop("nv2", "jingxia"),
		say(33),
		loop("nv1", "jingxia"),
		wait(0.6),
	];
	protected override loss = [
		takeOff("nv1", "laughing"),
		wear("nan", "angry"),
		loop("nv1", "jingxia"),
		loop("nv2", "jingxia"),
		// No word helps where he wants his hair.
		either(() => this.count === 7, [say(34)], [say(30)]),
		loop("nan", "8038_24"),
	];
	protected override revive = [];

	/** As long as he waits for the end of a sentence, he doesn't look at the floor. */
	protected override whyNot(key: string, target: Node | null): Refusal {
		const refusal = super.whyNot(key, target);
		return key === "Drag" ? { ...refusal, lines: [35] } : refusal;
	}
}
