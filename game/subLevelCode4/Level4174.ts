import { DoorChoiceFrame, doorTurns } from "../scripts/frames/choose/DoorChoiceFrame";
import {
	type Cue,
	type Cues,
	hide,
	loop,
	meanwhile,
	moveBy,
	moveTo,
	now,
	run,
	say,
	show,
	turn,
	wear,
	write,
} from "../scripts/frames/shared/cues";

/** What the tricycle does at first, and gains or loses with each pick. */
const SPEED = { first: 20, step: 10 };

/** The turn in which he leaves his melons behind. */
const UNLOADS = 1;

/** An uncle on his tricycle chases a swallow that takes the bus to the south. Whoever stands still has lost it. */
export class Level4174 extends DoorChoiceFrame {
	corr = doorTurns("rllrlrll");
	protected hero = "si_ji";
	protected total = 8;
	protected decidesAtLast = true;
	protected pace = "tiring" as const;
	protected goesOn = "picking" as const;
	isStepAnswer = true;
	readonly pictures = "Img/dao_ju_";
	readonly remarks = { right: 10, wrong: 20, none: 40 };
	protected intro = [say(1, 2, 3)];
	protected closing = [
		run(() => this.rides(0)),
		// He is on her other side now.
		turn("bird"),
		// Over his mirror, with room for what she is about to get.
		moveBy("yan_zi/bird", 0, { y: 42 }),
		moveTo("yan_zi", 0.6, { x: 236, y: -130, scale: 1.1 }),
		// Both have long passed it.
		hide("speed sign", "su_du"),
		say(4, 5),
		wear("si_ji", "given"),
		show("yan_zi/ku_zi"),
		say(6),
	];
	protected loss = [
		hide("si_ji/jing_zi"),
		run(() => this.rides(0)),
		loop("si_ji", "idle3"),
		now(() => (this.speed > 0 ? [say(9)] : [])),
		moveTo("yan_zi", 0.8, { x: -250, y: -12, scale: 0.3 }),
		say(7, 8),
	];
	private speed = SPEED.first;

	protected react(pick: boolean | null): void {
		if (pick === null) return;
		this.speed += pick ? SPEED.step : -SPEED.step;
		this.perform([
			write("su_du", `当前速度:${this.speed}/100`),
			hide("si_ji/jing_zi"),
			...(pick && this.count === UNLOADS ? [hide("si_ji/gua")] : []),
			meanwhile(this.distance()),
		]);
		this.playSpine(this.heroFigure, pick ? "idle2" : "idle3", true);
	}

	protected startDoor(): void {
		super.startDoor();
		this.looksAhead();
	}

	protected goOn(): void {
		super.goOn();
		this.looksAhead();
	}

	/** He turns round to us only to speak; otherwise his mirror shows his face. */
	private looksAhead(): void {
		this.playSpine(this.heroFigure, "rides", true);
		this.perform([show("si_ji/jing_zi"), meanwhile(this.distance())]);
		this.rides(this.speed);
	}

	/** The stones beside the road pass as fast as he is. */
	private rides(speed: number): void {
		const stones = this.figure("lu_deng");
		if (stones) stones.timeScale = speed / 50;
	}

	/** The faster he is, the nearer is the bus. */
	private distance(): Cue {
		const near = this.speed / 100;
		return moveTo("yan_zi", 1, { x: -225 - 10 * near, y: 44, scale: 0.74 + 0.4 * near });
	}

	protected comment(pick: boolean | null): Cues {
		const stands = this.speed <= 0 ? [run(() => this.loseCall())] : [];
		return [...super.comment(pick), ...stands];
	}
}
