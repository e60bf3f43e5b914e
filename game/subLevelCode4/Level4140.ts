import type { Point } from "../../engine";
import {
	SelectPanelFrame,
	type SelectQuestion,
	type SelectTableEntry,
} from "../scripts/frames/choose/SelectPanelFrame";
import {
	type Cues,
	front,
	hear,
	hide,
	loop,
	meanwhile,
	moveTo,
	now,
	once,
	run,
	say,
	show,
	showOnly,
	start,
	together,
	wait,
	wear,
} from "../scripts/frames/shared/cues";
import { isSeenAt } from "../scripts/toolkit/reach";

/** Where the two sit who are on trial. */
const SEATS = [
	{ seat: "nv_zuoL", x: -200, away: -640 },
	{ seat: "nv_zuoR", x: 200, away: 640 },
] as const;

/** Who fails each trial: 0 whoever sits left, 1 whoever sits right. */
const FAILS = [1, 1, 1, 0, 0, 1, 0, 0] as const;

/** The trial in which somebody denies it for a moment. */
const THEFT = 5;

/** All who went home want to see the end. */
const AUDIENCE = ["nv1", "nv2", "nv3", "nv4", "nv5", "nv6", "nv7", "nv9"];

/** She looks in again from one side of the hall. */
const comesBack = (who: string, i: number): Cues => {
	const side = i % 2 ? 1 : -1;
	return [
		moveTo(who, 0, { x: side * 480, y: i < 4 ? -165 : -130, scale: 0.8 }),
		show(who),
		loop(who, "walk"),
		moveTo(who, 1, { x: side * (340 - 62 * Math.floor(i / 2)) }),
		loop(who, "laughs"),
	];
};

/**
 * The palace looks for an empress. When the gong sounds, the two who are on trial show what they can do, and the player
 * sends one of them home; the next one of the row takes her seat. After the last trial it is seen whether the right ones went.
 */
export class Level4140 extends SelectPanelFrame {
	protected override total = 8;
	protected override decidesAtLast = true;
	protected override select = { stays: true };
	override isStepAnswer = true;
	protected override intro = [say(1), say(2)];
	/** Both have shown in this turn what they can do. */
	private caozuo = false;
	/** Who sits left and right. */
	private readonly seated = ["nv1", "nv2"];
	json = FAILS.map((fails, i) => this.turnOf(i + 1, fails));
	protected override closing = [
		hide("luo", "chairs"),
		front("gong_gong", "nv8"),
		loop("nv8", "idle"),
		together(
			[moveTo("gong_gong", 0.6, { x: -222, y: -430, scale: 1.3 })],
			[moveTo("nv8", 0.6, { x: 192, y: -440, scale: 1.35 })],
		),
		loop("gong_gong", "bows"),
		say(13),
		wear("nv8", "crowned"),
		loop("nv8", "rules"),
		wait(0.5),
		say(12),
		loop("gong_gong", "dances"),
		together(...AUDIENCE.map(comesBack)),
		wait(1.2),
	];
	protected override loss = [say(11), start("gong_gong", "runs"), wait(1.2)];

	protected override initData(): void {
		super.initData();
		// Only who sits there goes home for a press on her or her sign, and nobody for one on whoever is seen round her.
		for (const [side, { seat }] of SEATS.entries()) {
			const place = this.thing(seat);
			const isThere = (at: Point) =>
				[place, this.thing(this.seated[side])].some((one) => !!one && isSeenAt(one, at));
			if (place) place.shape = isThere;
		}
	}

	/** The gong: both show what they can do, as often as the player wants to see it. */
	showWomanAnim(): void {
		if (this.isClick || this.isDecided) return;
		this.caozuo = true;
		const { turn } = this;
		const [left, right] = this.seated;
		this.perform([
			meanwhile(once("luo", "rings")),
			showOnly(`trial/${turn}`),
			turn === THEFT ? start(left, `${turn}L`, "caught") : loop(left, `${turn}L`),
			loop(right, `${turn}R`),
			meanwhile(wait(turn === THEFT ? 0.95 : 0), hear(20 + turn)),
		]);
	}

	/** Whoever goes home before the gong has rung in her turn is no answer, whether she was the right one or not. */
	protected override picked(choice: SelectTableEntry): SelectTableEntry {
		return this.caozuo ? choice : { ...choice, correct: false, speak: [14] };
	}

	private turnOf(number: number, fails: 0 | 1): SelectQuestion {
		return {
			qes: [],
			spineName: "gong_gong",
			answer: number,
			comes: [
				...(number === 1 ? [together(this.sitsDown(0, "nv1"), this.sitsDown(1, "nv2"))] : []),
				say(2 + number),
				...SEATS.map(({ seat }) => show(`${seat}/home`)),
			],
			choices: SEATS.map((_, side) => ({
				icon: "",
				correct: side === fails,
				before: [
					run(() => {
						this.caozuo = false;
					}),
					...SEATS.map(({ seat }) => hide(`${seat}/home`)),
				],
				speak: [30 + number + 10 * side],
				after: [
					now(() => this.leaves(side)),
					...(number < FAILS.length ? [now(() => this.sitsDown(side, `nv${number + 2}`))] : []),
				],
			})),
		};
	}

	/** She comes out of the row and takes a seat. */
	private sitsDown(side: number, who: string): Cues {
		return [
			run(() => {
				this.seated[side] = who;
			}),
			front(who),
			loop(who, "walk"),
			moveTo(who, 1.2, { x: SEATS[side].x, y: -420, scale: 1.2 }),
			loop(who, "sits"),
		];
	}

	/** She goes home, and the other one has done her part. */
	private leaves(side: number): Cues {
		const who = this.seated[side];
		return [
			hide(`trial/${this.turn}`),
			loop(this.seated[1 - side], "sits"),
			loop(who, "walk"),
			moveTo(who, 1, { x: SEATS[side].away }),
			hide(who),
		];
	}
}
