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
	sound,
	start,
	together,
	turn,
	wait,
	wear,
	write,
} from "../scripts/frames/shared/cues";

/** What the tricycle does at first, and gains or loses with each pick; it gains it little by little, in so many seconds each. */
const SPEED = { first: 20, step: 10, seconds: 0.36, atLast: 0.08 };
/** The turn in which he shouts, and his passenger with him. */
const SHOUTS = 3;

/** The turn in which he leaves his melons behind. */
const UNLOADS = 1;

/** Somebody comes into the picture from so far away. */
const comes = (who: string, way: { x?: number; y?: number }): Cues => [
	moveBy(who, 0, { x: -(way.x ?? 0), y: -(way.y ?? 0) }),
	show(who),
	moveBy(who, 0.5, way),
];

/** An uncle on his tricycle chases a swallow that takes a taxi to the south. Whoever stands still has lost it. */
export class Level4174 extends DoorChoiceFrame {
	corr = doorTurns("rllrlrll");
	protected override hero = "si_ji";
	protected override total = 8;
	protected override decidesAtLast = true;
	protected override pace = "tiring" as const;
	protected override goesOn = "picking" as const;
	override isStepAnswer = true;
	override readonly pictures = "Img/dao_ju_";
	override readonly remarks = { right: 10, wrong: 20 };
	protected override tellsNone = false;
	/** She is off already when he comes after her. */
	protected override intro = [
		hide("yan_zi", "si_ji"),
		...comes("yan_zi", { x: 320 }),
		say(1),
		...comes("si_ji", { y: 900 }),
		say(2, 3),
	];
	protected override closing = [
		run(() => this.rides(0)),
		// He is on her other side now.
		turn("bird"),
		// Over his mirror, with room for what she is about to get.
		moveBy("yan_zi/bird", 0, { y: 42 }),
		moveTo("yan_zi", 0.6, { x: 236, y: -144, scale: 1.1 }),
		// Both have long passed them.
		hide("speed sign", "su_du", "lu_deng"),
		say(4, 5),
		wear("si_ji", "given"),
		show("yan_zi/ku_zi"),
		say(6),
	];
	protected override loss = [
		hide("si_ji/jing_zi"),
		run(() => this.rides(0)),
		loop("si_ji", "idle3"),
		now(() => (this.speed > 0 ? [say(9)] : [])),
		moveTo("yan_zi", 0.8, { x: -250, y: -12, scale: 0.3 }),
		say(7, 8),
	];
	private speed = SPEED.first;

	protected override react(pick: boolean | null): void {
		if (pick === null) return;
		this.perform([
			hide("si_ji/jing_zi"),
			...(pick && this.count === UNLOADS ? [hide("si_ji/gua")] : []),
			...(pick && this.count === SHOUTS ? [start("xiao_pang_pang", "4174_7", "idle")] : []),
		]);
		this.playSpine(this.heroFigure, pick ? "idle2" : "idle3", true);
	}

	protected override startDoor(): void {
		super.startDoor();
		this.looksAhead();
	}

	protected override goOn(): void {
		// He may have come to a stop at this door.
		if (this.isDecided) return;
		super.goOn();
		this.looksAhead();
	}

	/** He turns round to us only to speak; otherwise his mirror shows his face. */
	private looksAhead(): void {
		this.playSpine(this.heroFigure, "rides", true);
		this.perform([show("si_ji/jing_zi"), meanwhile(this.distance())]);
		this.rides(this.speed);
	}

	/** The lamps beside the road pass faster the faster he is; they stand when he does. */
	private rides(speed: number): void {
		const lamps = this.figure("lu_deng");
		if (lamps) lamps.timeScale = speed > 0 ? 0.5 + speed / 200 : 0;
	}

	private gains(more: number): Cue {
		return now(() => {
			this.speed += more;
			return [write("su_du", `当前速度:${this.speed}/100`)];
		});
	}

	/** What a pick does to his speed, once he has said what he thinks of it. */
	private changes(pick: boolean): Cue {
		// Whoever has come to a stop loses sight of it at once.
		const nears = now(() => (this.speed > 0 ? [meanwhile(this.distance())] : []));
		if (!pick) return together([sound("brake"), this.gains(-SPEED.step), nears]);
		const gains = (seconds: number) =>
			Array.from({ length: SPEED.step }, () => [this.gains(1), wait(seconds)]).flat();
		// The last door is behind him: the sign tells what he has reached before the scene goes on.
		const isLast = this.count >= this.corr.length - 1;
		return isLast
			? together([sound("whoosh"), ...gains(SPEED.atLast), wait(0.6)], [nears])
			: meanwhile(sound("whoosh"), ...gains(SPEED.seconds), nears);
	}

	/** The faster he is, the nearer is the bus. */
	private distance(): Cue {
		const near = this.speed / 100;
		return moveTo("yan_zi", 1, { x: -225 - 10 * near, y: 44, scale: 0.74 + 0.4 * near });
	}

	protected override comment(pick: boolean | null): Cues {
		if (pick === null) return [];
		const stands = run(() => {
			if (this.speed <= 0) this.loseCall();
		});
		return [...super.comment(pick), this.changes(pick), stands];
	}
}
