import {
	type Cues,
	hide,
	loop,
	moveAll,
	say,
	show,
	sound,
	start,
	takeOff,
	wait,
	wear,
} from "../scripts/frames/shared/cues";
import { RoundDuelFrame } from "../scripts/frames/talk/RoundDuelFrame";

/** An old lady lies down in the street and calls it an accident. Whoever talks nonsense is struck by lightning. */
export class Level8009 extends RoundDuelFrame {
	protected override speakers = { role1: ["talk", "idle"], role2: ["talk", "idle"] } as const;
	protected people = ["role1", "role2"];
	protected right = [this.leaves, show("burnt legs"), ...this.strikes("role1"), hide("burnt legs")];
	/** What the next question is about comes out all the same. */
	protected override wrong = [this.leaves, ...this.strikes("role2")];
	/** The truth: there is nothing wrong with her. */
	protected override closing = [
		hide("role1", "cloud"),
		show("up"),
		moveAll(0.6, { role2: { x: -65 }, up: { x: 235 } }),
		loop("role2", "wins"),
		say(44),
		loop("up", "runs"),
	];

	/** She is struck, and pays as well. */
	protected override loss = [wear("role2", "hei"), loop("role2", "dazed"), show("millions")];

	private strikes(liar: string): Cues {
		const bolt = `${liar} lei`;
		return [
			show(bolt),
			sound("8006_44"),
			wear(liar, "hei"),
			start(liar, "beidian"),
			wait(0.5),
			hide(bolt),
			wait(1.3),
			takeOff(liar, "hei"),
		];
	}
}
