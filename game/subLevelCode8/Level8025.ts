import {
	grab,
	hear,
	hide,
	loop,
	moveTo,
	once,
	say,
	show,
	start,
	takeOff,
	unseen,
	wear,
} from "../scripts/frames/shared/cues";
import { talkers } from "../scripts/frames/shared/LevelBase";
import { oneReply, questions } from "../scripts/frames/talk/questions";
import { ReplyButtonFrame } from "../scripts/frames/talk/ReplyButtonFrame";

/** At midnight a lady comes for a passport photograph. She has no feet, and she wants to look well. */
export class Level8025 extends ReplyButtonFrame {
	protected override speakers = talkers("nv_gui", "nan");
	jsonArr = [
		...questions(21, "2132233", [[1, 12], [2, 13], [3, 14], [4, 15], [5, 16], [6, 7, 17], 8]),
		oneReply([9, 19], 42),
	];
	/** The flash, with which the lamps go out: he finds a candle. */
	private readonly flash = [hear(1001), unseen(wear("nan", "candle"), show("mask"))];
	protected override before = [
		this.here({
			4: [wear("nv_gui", "happy")],
			5: [takeOff("nv_gui", "happy"), show("print")],
			6: [hide("print"), ...this.flash],
			7: [show("red")],
			8: [hide("red"), show("Darg")],
		}),
	];
	protected override right = [hear(1004), unseen(), once("nv_gui", "poses")];
	protected override found = {
		Darg: {
			question: 8,
			scene: [
				hear(1002),
				start("nan", "crows", "idle"),
				say(43),
				loop("nv_gui", "flees"),
				moveTo("nv_gui", 1, { opacity: 0, y: 100 }),
				hide("mask"),
				takeOff("nan", "candle"),
				say(44),
			],
		},
	};
	/** She comes back for a moment. */
	protected override closing = [
		...this.flash,
		moveTo("nv_gui", 0.6, { opacity: 255, y: -215 }),
		show("stars"),
		say(20),
		loop("nan", "faints"),
	];
	protected override loss = [wear("nv_gui", "angry"), say(11), hear(1003), grab("nan")];
	protected override revive = [];
}
