import {
	front,
	hide,
	loop,
	moveBy,
	moveTo,
	now,
	once,
	say,
	show,
	start,
	together,
} from "../scripts/frames/shared/cues";
import { swipe, type Touchable } from "../scripts/frames/shared/touchables";
import { ChoosePanelFrame } from "../scripts/frames/talk/ChoosePanelFrame";

/** What the guard can ask of each passenger, and what she has to. */
const REQUESTS = [
	[[3, 4, 5], 3],
	[[6, 4, 7], 4],
	[[8, 9, 10], 10],
	[[11, 12, 7], 11],
	[[4, 7, 13], 7],
	[[14, 15, 16], 15],
	[[7, 17, 18], 18],
	[[19, 7, 4], 19],
] as const;

/** The one who has somebody on his back. */
const CARRIER = 7;

/** The lines before the first passenger's: what she says to each, and what when he has obeyed. */
const [CALLS, THANKS] = [22, 30];

/** From one to the next in the queue. */
const STEP = 150;

/** So many of them are seen when somebody has got through who shouldn't. */
const SEEN = 2;

/** The gods take a plane: each steps out of the queue and has to part with something. */
export class Level8042 extends ChoosePanelFrame {
	protected override intro = [say(1)];
	protected override closing = [
		say(22),
		hide("parked"),
		moveTo("gate", 0.4, { opacity: 0 }),
		show("plane"),
		together(
			[moveTo("plane", 1.4, { x: 10, y: 490, scale: 1.15 })],
			[moveTo("man", 0.8, { x: -20, y: -320, scale: 1.5 })],
		),
		say(39),
		loop("man", "shocked"),
		moveBy("plane", 1.2, { angle: 540 }),
		say(41),
		loop("man", "shocked"),
	];
	protected override speakers = { anjian: ["talk", "idle", "man"] } as const;
	/** Whoever is asked for the wrong thing does it all the same. */
	protected override loss = [
		now(() => [
			show(`${this.passenger}/wrong${this.chosen}`),
			once(this.god, "wonders"),
			loop(this.god, "idle"),
			moveBy(this.passenger, 1.1, { x: 700, angle: -720 }),
		]),
		// Whoever waits comes along behind him, before the pillar of the gate.
		now(() => {
			const next = this.ansArr.slice(this.turn, this.turn + SEEN).map((_, i) => `zhiwu0${this.turn + 1 + i}`);
			return [
				front(...next.toReversed()),
				together([say(20)], ...next.map((one) => [moveBy(one, 0.8, { x: -STEP - 35 })])),
			];
		}),
		loop("man", "shocked"),
		show("xinwen"),
		say(21),
	];
	/** The last one has tied her foot to his. */
	protected override before = [this.here({ 8: [show("thread")] })];
	ansArr = REQUESTS.map(([opt, right], i) => ({ qes: [CALLS + i + 1], opt, ans: [right] }));
	/** Who has stepped forward last. */
	private called = 0;
	/** He has turned round, and what is on his back can be pulled down. */
	private shows = false;

	private get passenger(): string {
		return `zhiwu0${this.turn}`;
	}

	/** Who stands before her, without what he brings along. */
	private get god(): string {
		return `${this.passenger}/shen`;
	}

	/** The next one steps forward, and the others close up. */
	override showChoose(): void {
		this.shows = false;
		const { passenger, turn } = this;
		if (this.called === turn) {
			super.showChoose();
			return;
		}
		this.called = turn;
		// The next one waits beside whoever is asked, where he hides nothing.
		const others = this.ansArr
			.slice(turn)
			.map((_, i) => [moveBy(`zhiwu0${turn + 1 + i}`, 0.8, { x: turn === 1 ? 0 : -STEP })]);
		// Before the pillar of the gate, which would hide his face.
		const next = turn > 1 && turn < this.ansArr.length ? [`zhiwu0${turn + 1}`] : [];
		const forward = [
			front(...next, passenger),
			moveTo(passenger, 0.8, { x: 170, y: turn === 1 ? 30 : -15, scale: 0.95 }),
		];
		this.perform([together(forward, ...others)], () => super.showChoose());
	}

	protected override touchables(): Touchable[] {
		const pull = () => {
			this.canTouch = false;
			this.shows = false;
			this.perform([moveTo("houzi", 0.4, { y: -260 }), hide("houzi")], () => this.letPass());
		};
		return [swipe("houzi", "down", pull, () => this.shows)];
	}

	protected override rightReply(): void {
		if (this.turn !== CARRIER) {
			this.letPass();
			return;
		}
		this.perform([once(this.god, "turns"), loop(this.god, "back"), show("houzi")], () => {
			this.shows = true;
			this.canTouch = true;
			this.perform([say(40)]);
			this.beckon(() => (this.shows ? "houzi" : ""));
		});
	}

	/** He has obeyed: that counts at once. */
	private letPass(): void {
		const { passenger, god } = this;
		this.updateTipsArray(this.turn);
		const roll = [
			start("man", "8042_27", "idle"),
			moveBy(passenger, 1.1, { x: 700, angle: -720 }),
			hide(passenger),
		];
		const obeys = [hide(`${passenger}/brought`), show(`${passenger}/left`), start(god, "obeys")];
		this.perform([...obeys, say(THANKS + this.turn), ...roll], () => this.pass());
	}
}
