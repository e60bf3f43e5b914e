import {
	hear,
	hide,
	hurry,
	loop,
	meanwhile,
	moveTo,
	once,
	relax,
	say,
	saying,
	show,
	showNext,
	start,
} from "../scripts/frames/shared/cues";
import { talkers } from "../scripts/frames/shared/LevelBase";
import { questions } from "../scripts/frames/talk/questions";
import { ReplyButtonFrame } from "../scripts/frames/talk/ReplyButtonFrame";

/** A wolf at the door: it must not find out that nobody is at home but her. */
export class Level8020 extends ReplyButtonFrame {
	protected override speakers = talkers("nv", "lang");
	protected override replies = { reports: "tapped", buttonsStay: true, pause: 0.1 } as const;
	jsonArr = questions(8, "213113-");
	protected override intro = [hear(1001), start("men", "shakes", "idle")];
	/** He sees before him whatever she tells. */
	protected override before = [hide("mind")];
	protected override replied = [show("mind"), showNext("mind")];
	protected override vain = 26;
	protected override right = [this.here({ 6: [once("lang", "angry")] })];
	protected override wrong = [say(30)];
	protected override asked = [this.here({ 7: [meanwhile(say(26)), hurry(6, say(30))] })];
	protected override found = {
		sha_fa: {
			question: 7,
			scene: [
				relax,
				moveTo("nv", 0.2, { x: -250 }),
				show("sofa"),
				say(31),
				loop("lang", "runs"),
				moveTo("lang", 0.4, { x: 160 }),
				hear(102),
				start("men", "shakes"),
				moveTo("lang", 0.3, { x: 246 }),
				loop("nv", "happy"),
				saying("lang", "8020_81_2", 32),
				loop("lang", "8020_81_2"),
				moveTo("nv", 0.4, { x: -215 }),
				show("pigs"),
				say(34),
				// All three are seen beside her.
				loop("nv", "happy"),
			],
		},
	};
	protected override loss = [
		loop("men", "open"),
		loop("nv", "8020_22"),
		loop("lang", "runs"),
		moveTo("nv", 0.4, { x: -170 }),
		moveTo("lang", 0.8, { x: 60 }),
		say(33),
		loop("lang", "eats"),
	];
}
