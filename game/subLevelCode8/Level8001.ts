import { GameApp } from "../scripts";
import { type Cue, loop, moveAll, once, run, say, show, start, wear } from "../scripts/frames/shared/cues";
import { RoundDuelFrame } from "../scripts/frames/talk/RoundDuelFrame";

/** A family dinner: the aunt asks, and her niece must not let herself be cornered. */
export class Level8001 extends RoundDuelFrame {
	protected override duel = {
		life: "bars",
		drawsLife: "at once",
		buttons: "with the question",
	} as const;
	protected people = ["nv1", "nv2", "nv3"];
	protected right = [this.leaves, this.ownSound(43), start("nv2", "dengyan", "idle"), once("nv3", "angry")];
	protected override wrong = [this.ownSound(42), start("nv1", "hit", "idle"), once("nv3", "happy")];
	protected override closing = [
		wear("nv3", "empty-handed"),
		moveAll(0.6, { nv1: { x: -58 }, nv2: { x: -245 }, nv3: { x: 208 } }),
		loop("nv1", "happy"),
		loop("nv3", "gives in"),
		say(44),
	];
	protected override loss = [show("xinwen"), loop("nv3", "happy"), say(41)];

	/** An effect that is called after the level. */
	private ownSound(number: number): Cue {
		return run(() => GameApp.audioManager.playEffect(`${this.levelConfig.configId}_${number}`));
	}
}
