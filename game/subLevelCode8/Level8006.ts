import { hide, loop, now, once, say, show, sound, wait, wear } from "../scripts/frames/shared/cues";
import { type Touchable, use } from "../scripts/frames/shared/touchables";
import { RoundDuelFrame } from "../scripts/frames/talk/RoundDuelFrame";

/** She can't sleep and asks; grandfather answers, and must not fall asleep first. */
export class Level8006 extends RoundDuelFrame {
	protected override speakers = { role1: ["talk", "idle"], role2: ["talk", "idle"] } as const;
	protected people = ["role1", "role2"];
	protected override wayOut = "tuiretie";
	protected right = [this.leaves, sound("8006_44"), once("role2", "idle2")];
	protected override wrong = [sound("8006_44"), once("role1", "idle2")];
	protected override closing = [
		// He thinks of it himself, if the player hasn't.
		now(() =>
			this.hasErred
				? [say(44), hide("tuiretie"), wear("role2", "tuiretie"), sound("8006_44"), once("role2", "idle3")]
				: [],
		),
		hide("role1", "role2", "tuiretie"),
		show("shuijiao"),
		wait(1.8),
	];
	/** He sleeps in her bed, and her feet dance at last. */
	protected override loss = [hide("role1", "role2", "feet"), show("swapped")];

	protected override touchables(): Touchable[] {
		const seal = () =>
			this.answer(
				10,
				hide("tuiretie"),
				wear("role2", "tuiretie"),
				loop("role2", "idle_4"),
				say(43),
				sound("8006_44"),
				once("role2", "idle3"),
			);
		return [{ ...use("tuiretie", ["role2"], seal), when: () => this.roundId === 10 }];
	}
}
