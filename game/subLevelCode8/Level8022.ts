import { hear, hide, loop, once, say, saying, show, start, swap, wear } from "../scripts/frames/shared/cues";
import { talkers } from "../scripts/frames/shared/LevelBase";
import { oneReply, questions } from "../scripts/frames/talk/questions";
import { ReplyButtonFrame } from "../scripts/frames/talk/ReplyButtonFrame";

/** What shall we have for supper? There is one answer that no mother can bear. */
export class Level8022 extends ReplyButtonFrame {
	protected override total = 7;
	protected override speakers = talkers("ma_ma", "nv_er");
	jsonArr = [...questions(8, "213113"), oneReply([7], 26), oneReply([], 27, true)];
	protected override before = [this.here({ 2: [start("ma_ma", "cabbage", "idle")] })];
	protected override replied = [
		this.here({
			1: [start("nv_er", "hungry", "idle")],
			4: [start("nv_er", "pot", "idle")],
			5: [start("nv_er", "broom", "idle")],
			6: [start("nv_er", "homework", "idle")],
		}),
	];
	protected override right = [this.here({ 3: [once("ma_ma", "idle3")], 4: [once("ma_ma", "idle3")] })];
	/** The fridge knows. */
	protected override found = {
		Click: {
			question: 7,
			isSkip: true,
			isHeard: true,
			scene: [swap("closed", "opened"), once("nv_er", "points")],
		},
	};
	protected override closing = [
		loop("nv_er", "cheers"),
		saying("ma_ma", "idle4", 28),
		loop("nv_er", "shocked"),
		saying("ma_ma", "gloats", 29),
		loop("ma_ma", "gloats"),
	];
	protected override loss = [
		wear("ma_ma", "angry"),
		say(30),
		loop("ma_ma", "idle2"),
		hear(1001),
		show("shan_dian"),
		once("shan_dian", "idle"),
		hide("shan_dian"),
		wear("nv_er", "fried"),
		loop("nv_er", "dazed"),
	];
}
