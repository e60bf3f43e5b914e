import {
	grab,
	hear,
	hide,
	loop,
	meanwhile,
	moveBy,
	moveTo,
	now,
	once,
	say,
	saying,
	show,
} from "../scripts/frames/shared/cues";
import { talkers } from "../scripts/frames/shared/LevelBase";
import { answeredBack, oneReply, questions } from "../scripts/frames/talk/questions";
import { ReplyButtonFrame } from "../scripts/frames/talk/ReplyButtonFrame";

/** She cleans windows, from the top of the tower down, and has seen nothing behind any of them. */
export class Level8023 extends ReplyButtonFrame {
	protected override speakers = talkers("girl", "s1", "s2", "s3", "s4", "s5", "s6", "s7", "s8");
	protected override replies = { playsItself: true };
	jsonArr = [
		...answeredBack(50, questions(29, "121333", [3, 7, 11, 15, 19, 23])),
		oneReply([47], 48),
		oneReply([27], 28),
		oneReply([], 28, true),
	];
	/** The tower rises past her. */
	private readonly sinks = [loop("girl", "wipes"), moveBy("bg1", 1.5, { y: 800 }), this.rest("girl")];
	protected override intro = [
		say(1),
		show("s1"),
		meanwhile(moveBy("eaves", 1.5, { y: 800 }), hide("eaves")),
		...this.sinks,
	];
	/** Whoever lives below is seen as soon as she comes, and nobody above any more. */
	protected override right = [
		this.here({ 9: [] }, [
			now(() => [once(`s${this.count}`, "happy"), show(`s${this.count + 1}`)]),
			...this.sinks,
			now(() => [hide(`s${this.count}`)]),
		]),
	];
	protected override found = {
		tong: {
			question: 7,
			scene: [
				show("splash"),
				hear(1001),
				say(49),
				hide("splash"),
				once("s7", "soaked"),
				hide("s7"),
				show("s8"),
				...this.sinks,
			],
		},
		haimian: { question: 8, scene: [hear(1002), moveTo("dirt", 1, { opacity: 0 })] },
	};
	protected override closing = [saying("s8", "spies", 80), loop("s8", "spies"), loop("girl", "cheers")];
	/** Whoever has been seen wants her to lend a hand. */
	protected override loss = [now(() => [say(70 + this.count), grab("girl", "haimian")])];
}
