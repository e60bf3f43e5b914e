import {
	hear,
	hide,
	loop,
	meanwhile,
	moveAll,
	moveBy,
	moveTo,
	once,
	say,
	saying,
	show,
	showNext,
	start,
	wait,
	wear,
} from "../scripts/frames/shared/cues";
import { oneReply, questions } from "../scripts/frames/talk/questions";
import { ReplyButtonFrame } from "../scripts/frames/talk/ReplyButtonFrame";

/** From beside the picture to her place. */
const AWAY = 340;

/** He is on the phone with his mother. The girl at the bus stop hears only him, and thinks that he means her. */
export class Level8016 extends ReplyButtonFrame {
	override isStepAnswer = true;
	protected override speakers = { nan: ["say", "idle"], nv: ["say", "idle"] } as const;
	protected override replies = { reports: "tapped", buttonsStay: true } as const;
	/** She hears him alone. */
	protected override listeners = ["nv"];
	jsonArr = [...questions(9, "2131132"), oneReply([8], 30)];
	protected override intro = [
		say(36),
		loop("nan", "idle_dianhua"),
		hear(1001),
		// She comes to the stop, and hears all that he says.
		moveBy("nv", 0.5, { x: -AWAY }),
		wait(0.5),
		this.rest("nv", "nan"),
		show("ma"),
	];
	/** She isn't there yet. */
	protected override initData(): void {
		super.initData();
		const girl = this.thing("nv");
		if (girl) girl.x += AWAY;
	}

	/** His mother sends pictures of what she talks about. */
	protected override before = [show("sent"), showNext("sent")];
	protected override right = [start("nan", "idle_dui", "idle"), once("nv", "idle_han"), this.rest("nv")];
	protected override found = {
		hua: { question: 8, scene: [hide("ma", "sent"), loop("nan", "8016_42"), saying("nv", "shy", 31)] },
	};
	protected override closing = [
		hear(1001),
		loop("nv", "idle_dianhua"),
		wait(0.8),
		saying("nv", "idle_dianhua", 34),
		// The flower leaves his hand for hers.
		loop("nan", "laughs"),
		loop("nv", "laughs"),
		wear("nv", "given"),
		moveAll(0.6, { nan: { x: -205 }, nv: { x: 215 } }),
		// At last the bus comes, and goes; somebody has overslept.
		show("tutou"),
		hear(1003),
		moveTo("bus", 1, { x: 0 }),
		wait(0.7),
		meanwhile(moveTo("bus", 1, { x: -960 })),
		wait(0.5),
		loop("tutou", "misses"),
		say(37),
	];
	protected override loss = [
		hide("ma", "sent"),
		wear("nv", "angry"),
		say(35),
		hear(1002),
		start("nv", "idle_8016_81"),
		loop("nan", "idle_cuo"),
	];
}
