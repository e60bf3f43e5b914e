import {
	hear,
	hide,
	loop,
	moveAll,
	moveTo,
	once,
	say,
	show,
	start,
	wear,
} from "../scripts/frames/shared/cues";
import { talkers } from "../scripts/frames/shared/LevelBase";
import { questions } from "../scripts/frames/talk/questions";
import { ReplyButtonFrame } from "../scripts/frames/talk/ReplyButtonFrame";

/** A cat hires somebody to serve her: whatever she asks, she is right. */
export class Level8018 extends ReplyButtonFrame {
	protected override speakers = talkers("8018_2", "mao");
	protected override replies = { reports: "tapped", buttonsStay: true, pause: 0.1 } as const;
	jsonArr = questions(11, "2131132111");
	protected override intro = [once("8018_2", "walk")];
	protected override before = [
		this.here({
			3: [show("notes")],
			4: [hide("notes")],
			5: [show("keys"), moveTo("mao", 0.3, { y: -130 })],
			9: [show("dog")],
		}),
	];
	protected override replied = [
		this.here({
			1: [start("8018_2", "nods", "idle")],
			3: [start("8018_2", "drums", "idle")],
			4: [show("box")],
			7: [wear("8018_2", "bitten")],
			8: [show("meals")],
			9: [loop("dog", "weeps")],
			10: [hide("dog")],
		}),
	];
	protected override right = [
		this.here({
			2: [moveTo("cup", 0.5, { x: 60, y: -560, angle: -200 }), hide("cup"), hear(1001)],
		}),
	];
	/** The notice of the vacancy is taken away. */
	protected override closing = [
		moveTo("8018_1", 0.5, { x: -767 }),
		once("8018_2", "8018_31"),
		wear("8018_2", "hired"),
		loop("8018_2", "idle2"),
		say(41),
		// She has his bed, and he has hers.
		hide("keys"),
		moveTo("mao", 0.3, { y: -170 }),
		moveAll(0.6, { box: { x: -105 }, "8018_2": { x: -105 } }),
		say(43),
	];
	protected override loss = [
		once("mao", "8018_32"),
		wear("8018_2", "scratched"),
		loop("8018_2", "idle3"),
		say(42),
	];
}
