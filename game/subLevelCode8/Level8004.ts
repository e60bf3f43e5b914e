import { hide, loop, say, wear } from "../scripts/frames/shared/cues";
import { gather } from "../scripts/frames/shared/gather";
import { Level8003 } from "./Level8003";

/** The same duel in an office: the boss serves promises, and arrows fly to and fro. */
export class Level8004 extends Level8003 {
	/** He confesses, and gets the only real cake. */
	protected override closing = [
		// However the last question went, she has a real one.
		hide("growl", "bread"),
		wear("role1", "real"),
		say(44),
		say(45),
		wear("role1", "shared"),
		gather(0, "role1", "role2"),
		loop("role2", "likes"),
		loop("role1", "wins"),
	];
}
