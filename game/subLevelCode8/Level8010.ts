import { loop, now, once, say, show, sound, start, wait } from "../scripts/frames/cues";
import { RoundDuelFrame } from "../scripts/frames/RoundDuelFrame";
import { drag, onto, type Touchable } from "../scripts/frames/touchables";

/** The wolf listens behind the door. The girl must call for help, and the rider alone may understand. */
export class Level8010 extends RoundDuelFrame {
	protected duel = { life: "none", buttonsStay: false } as const;
	protected speakers = { role1: ["talk", "idle"], role2: ["talk", "idle"] } as const;
	protected people = ["role1", "role2"];
	/** He is frightened when he first understands. */
	protected right = [now(() => [once("role1", this.roundId === 1 ? "jingkong" : "idle")])];
	protected closing = [wait(2)];
	protected loss = [once("8010_41", "8010_41"), show("dark"), wait(0.5), sound("8010_44"), wait(1.5)];

	protected touchables(): Touchable[] {
		const give = onto("role2", () =>
			this.answer(8, loop("role2", "8040_43"), say(33), once("role1", "jingkong"), start("role1", "idle")),
		);
		return [{ ...drag("shiwu", give), when: () => this.roundId === 8 }];
	}
}
