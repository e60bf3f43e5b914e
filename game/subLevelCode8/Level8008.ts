import {
	type Cues,
	front,
	hide,
	hurl,
	loop,
	moveTo,
	once,
	run,
	say,
	show,
	sound,
	start,
	wait,
	wear,
} from "../scripts/frames/shared/cues";
import { RoundDuelFrame } from "../scripts/frames/talk/RoundDuelFrame";

/** Gossip at the front door: whoever has the better of it throws the next handful of peanuts. */
export class Level8008 extends RoundDuelFrame {
	protected override speakers = { role1: ["talk", "idle"], role2: ["talk", "idle"] } as const;
	protected people = ["role1", "role2"];
	protected right = [...this.throws("role2", "role1", "8008_45"), this.leaves];
	/** He is in front again before he leans over to her. */
	protected override wrong = [...this.throws("role1", "role2", "8008_46"), front("role2")];
	/** She has understood nothing, and all the house has heard it. */
	protected override closing = [
		hide("travels"),
		show("house"),
		moveTo("role2", 0.5, { x: -100 }),
		loop("role2", "wins"),
		say(44),
	];

	/** All that he has told her is on the air. */
	protected override loss = [
		wear("role1", "broadcasts"),
		hide("travels"),
		show("house"),
		loop("role1", "announces"),
		loop("role2", "ashamed"),
	];

	private throws(from: string, at: string, hit: string): Cues {
		return [
			sound("8008_44"),
			front(from),
			start(from, "rengdongxi"),
			wait(0.3),
			hurl("huasheng", from, at),
			sound(hit),
			run(() => this.updateHP()),
			once(at, "idle2"),
			hide("huasheng"),
		];
	}
}
