import {
	type Cues,
	hide,
	hurl,
	loop,
	meanwhile,
	moveBy,
	now,
	once,
	say,
	saying,
	show,
	sound,
	wear,
} from "../scripts/frames/shared/cues";
import { gather } from "../scripts/frames/shared/gather";
import { RoundDuelFrame } from "../scripts/frames/talk/RoundDuelFrame";

/** He boasts, and she answers: whoever has the better of it lets an arrow fly. */
export class Level8003 extends RoundDuelFrame {
	protected override duel = { drawsLife: "at once", buttons: "with the question" } as const;
	protected override speakers = { role1: ["talk", "idle"], role2: ["talk", "idle"] } as const;
	protected people = ["role1", "role2"];
	/** What he makes so much of: every answer takes something off it. */
	protected override progress = "boast";
	/** What becomes of the missile that has struck. */
	protected lands: Cues = [];
	protected right = [
		sound("8003_42"),
		// Through what he boasts of, and at him.
		hurl("jian", "role1", "boast", 0.25),
		this.leaves,
		hurl("jian", "boast", "role2", 0.2),
		sound("8003_43"),
		meanwhile(now(() => this.lands)),
		once("role2", "angry"),
		hide("jian"),
	];
	protected override wrong = [
		sound("8003_42"),
		hurl("jian", "role2", "role1"),
		sound("8003_44"),
		once("role1", "hit"),
		hide("jian"),
	];
	/** He gives in, and she has something for him. */
	protected override closing = [
		// It flies off, now that nobody holds it.
		meanwhile(moveBy("boast", 1, { y: 1100 }), hide("boast")),
		say(44),
		wear("role2", "honest"),
		gather(0, "role1", "role2"),
		loop("role2", "likes"),
		saying("role1", "wins", 45),
		loop("role1", "wins"),
	];
	protected override loss = [show("xinwen"), loop("role2", "gloats"), say(41)];
}
