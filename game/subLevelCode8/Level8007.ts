import { hide, loop, moveAll, once, say, show, sound, wear } from "../scripts/frames/shared/cues";
import { type Touchable, use } from "../scripts/frames/shared/touchables";
import { RoundDuelFrame } from "../scripts/frames/talk/RoundDuelFrame";

/** A father who knows everything better, and the doctor who has to bear him. */
export class Level8007 extends RoundDuelFrame {
	protected override duel = { toWin: 1 };
	protected override speakers = { role1: ["idle2", "idle"], role2: ["idle3", "idle"] } as const;
	protected people = ["role1", "role2"];
	protected override wayOut = "bchao";
	protected right = [this.leaves, sound("8006_44"), loop("role2", "idle_laugh"), once("role1", "idle3")];
	protected override wrong = [sound("8006_44"), loop("role1", "idle_laugh"), once("role2", "idle2")];

	/** His own father has heard everything. */
	protected override closing = [
		show("grandpa"),
		// However the last question went, she has borne him.
		loop("role2", "idle_laugh"),
		loop("role1", "idle"),
		moveAll(0.6, { role2: { x: -240 }, mama: { x: 250 }, role1: { x: 10 } }),
		loop("mama", "laughs"),
		loop("role1", "ashamed"),
		say(44),
		loop("grandpa", "laughs"),
	];

	/** Now he sees the patients, and calls them in. */
	protected override loss = [
		wear("role2", "dismissed"),
		wear("role1", "doctor"),
		loop("role1", "calls"),
		loop("role2", "idle2"),
	];

	protected override touchables(): Touchable[] {
		const prove = () =>
			this.answer(
				10,
				hide("bchao"),
				show("bchao large"),
				loop("role2", "idle4"),
				say(43),
				sound("8006_44"),
				once("role1", "idle3"),
			);
		return [{ ...use("bchao", ["role2", "role1", "mama"], prove), when: () => this.roundId === 10 }];
	}
}
