import {
	hear,
	hide,
	loop,
	moveBy,
	now,
	once,
	say,
	saying,
	show,
	start,
	together,
	wear,
} from "../scripts/frames/shared/cues";
import { talkers } from "../scripts/frames/shared/LevelBase";
import { questions } from "../scripts/frames/talk/questions";
import { ReplyButtonFrame } from "../scripts/frames/talk/ReplyButtonFrame";

/** The emperor sets riddles, and laughs only at the old answers. The last one wants two heads. */
export class Level8051 extends ReplyButtonFrame {
	protected override speakers = talkers("huangdi", "zhongchen", "jianchen");
	protected override replies = { reports: "tapped" } as const;
	jsonArr = questions(10, "1312130");
	protected override intro = [say(8, 9)];
	/** What he has guessed last lies before the throne until the next riddle. */
	protected override before = [now(() => (this.count > 1 ? [hide(`got${this.count - 1}`)] : []))];
	protected override replied = [now(() => [show(`got${this.count}`)])];
	protected override right = [
		start("huangdi", "idle_dui", "idle"),
		start("zhongchen", "idle_dui", "idle"),
		once("jianchen", "idle_dui"),
		this.rest("jianchen"),
		this.here({ 6: [say(41)] }),
	];
	private readonly kowtow = {
		question: 7,
		isHeard: true,
		scene: [
			hear(36),
			start("zhongchen", "kneels"),
			once("jianchen", "kneels"),
			hear(36),
			say(32, 33),
			loop("jianchen", "idle_dui"),
		],
	};
	protected override found = { zhongchen: this.kowtow, jianchen: this.kowtow };
	protected override closing = [
		saying("huangdi", "idle_dui", 34),
		loop("huangdi", "idle_dui"),
		loop("zhongchen", "idle_cuo"),
		together([moveBy("jianchen", 1, { x: -190, y: -130 })], [once("jianchen", "faints")]),
		hear(36),
	];
	/** What he has thought of he has brought along. */
	protected override wrong = [now(() => [once("jianchen", `idle8051_${this.count}_${this.chosen + 1}`)])];
	protected override loss = [
		wear("huangdi", "angry"),
		loop("zhongchen", "idle_cuo"),
		say(35),
		loop("huangdi", "rages"),
		loop("jianchen", "idle_cuo"),
	];
	protected override revive = [];
}
