import {
	hear,
	hide,
	inTheDark,
	loop,
	moveAll,
	moveTo,
	now,
	once,
	run,
	say,
	show,
	start,
	swap,
	wear,
} from "../scripts/frames/shared/cues";
import { talkers } from "../scripts/frames/shared/LevelBase";
import { questions } from "../scripts/frames/talk/questions";
import { ReplyButtonFrame } from "../scripts/frames/talk/ReplyButtonFrame";

/** His mother-in-law stands at the door, and the kitchen has just blown up. While she is away he cleans; then he needs help. */
export class Level8011 extends ReplyButtonFrame {
	protected total = 6;
	protected speakers = talkers("role2", "shiyou", "nvSpine");
	protected replies = { reports: "tapped" } as const;
	jsonArr = [...questions(7, "21321"), { qes: [6, 34], opt: [], ans: [] }];
	protected intro = [show("outside"), hear(1001), say(28)];
	protected before = [
		run(() => this.hideAllduihua()),
		show("outside"),
		hear(1001),
		start("men", "qiaomen", "idle"),
		this.here({ 6: [inTheDark(show("wife"), moveTo("role2", 0, { x: -196 }))] }),
		// She has won the race.
		this.here({ 5: [wear("nvSpine", "winner")] }),
	];
	/** She is gone for a moment. */
	protected right = [
		now(() => [
			hide("outside"),
			start("role2", "sweeps", "idle"),
			hear(1002),
			moveTo(`mess${this.count}`, 0.5, { opacity: 0 }),
			say(50 + this.count),
		]),
	];
	protected asked = [this.here({ 6: [show("kaimen", "bukaimen", "pocket")] })];
	/** His wife sleeps through it all: he hands her the telephone, or just wakes her. */
	private readonly rescue = {
		question: 6,
		scene: [
			hide("kaimen", "bukaimen", "pocket", "shouji_2"),
			once("shiyou", "idle2"),
			say(32),
			inTheDark(
				hide("mess6"),
				show("4064_14"),
				wear("role2", "clean"),
				hide("men", "outside"),
				show("dakaimen", "nvSpine"),
			),
			say(31),
		],
	};
	protected found = { shouji_2: this.rescue, shiyou: this.rescue };
	/** What he wanted to fry comes down at last. */
	protected closing = [
		swap("dakaimen", "men"),
		moveAll(0.6, { role2: { x: -174 }, nvSpine: { x: 212 } }),
		say(33),
		moveTo("egg", 0.35, { x: -174, y: 278 }),
		loop("role2", "happy"),
	];
	protected loss = [
		hear(1003),
		hide("men", "outside", "kaimen", "bukaimen", "pocket", "shouji_2"),
		show("dakaimen", "nvSpine"),
		wear("nvSpine", "angry"),
		this.here({ 6: [say(42)] }, [say(41)]),
		loop("nvSpine", "rages"),
		loop("role2", "8011_41"),
	];

	/** Both ways lose: the room isn't fit to be seen, and she has a key. */
	decide6(_event: unknown, opens: string): void {
		this.fail(say(opens ? 29 : 30));
	}
}
