import {
	type Cues,
	dress,
	hide,
	loop,
	now,
	once,
	run,
	say,
	show,
	sound,
	wait,
} from "../scripts/frames/shared/cues";
import { RoundDuelFrame } from "../scripts/frames/talk/RoundDuelFrame";

/** Eight patients with the same question, and a doctor who would rather joke. */
export class Level8012 extends RoundDuelFrame {
	protected override total = 8;
	protected override duel = { buttonsStay: false } as const;
	protected override speakers = { role2: ["talk", "idle"] } as const;
	protected people = ["role1", "role2"];
	/** The film goes: he has something to say. */
	private readonly filmGoes = now(() => [hide(`z${this.roundId}`)]);
	/** The pennants on the wall. */
	protected override progress = "thanks";
	/** Each patient thanks in his own way, and leaves a pennant. */
	protected right = [
		this.filmGoes,
		this.leaves,
		sound("8001_42"),
		once("role1", "8012_80"),
		loop("role1", "idle3"),
		now(() => [say(27 + this.roundId)]),
		...this.goes(),
	];
	protected override wrong = [
		this.filmGoes,
		loop("role1", "idle4"),
		say(27),
		run(() => this.updateHP()),
		sound("8001_42"),
		once("role2", "8012"),
		...this.goes(),
	];
	/** And now she looks at her own head: the film stands beside her. */
	protected override closing = [show("z9"), say(36), loop("role2", "8012_81")];

	/** Who jokes so much belongs on a stage. */
	protected override loss = [
		show("curtain", "microphone"),
		dress("role2", "comedian"),
		loop("role2", "talk"),
	];

	override showRound(): void {
		if (this.curAnswerConfig && this.heroHP > 0)
			this.perform([dress("role1", `nan${this.roundId}`), show("role1")]);
		super.showRound();
	}

	/** The picture of what is wrong comes when he has asked. */
	protected override asked(): void {
		super.asked();
		if (this.curAnswerConfig) this.perform([show(`z${this.roundId}`)]);
	}

	private goes(): Cues {
		return [now(() => [hide("role1")]), wait(0.8)];
	}
}
