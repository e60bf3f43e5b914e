import { type Node, type Point, Skeleton } from "../../engine";
import { GameApp } from "../scripts/app/GameApp";
import {
	hide,
	loop,
	meanwhile,
	moveTo,
	now,
	run,
	say,
	show,
	wait,
	write,
} from "../scripts/frames/shared/cues";
import { ToolkitFrame } from "../scripts/frames/shared/ToolkitFrame";
import { allRound, isPartAt } from "../scripts/toolkit/reach";
import { ArrayUtil } from "../scripts/utils/ArrayUtil";
import { MathUtil } from "../scripts/utils/MathUtil";

/** What helps, and what is said when it is caught; of the two plasters, whichever comes first goes on his mouth. */
const HELPS: Readonly<Record<string, number>> = { jiujing: 2, cfj1: 3, cfj2: 3 };
const SECOND_PLASTER = 4;
/** What does harm: three things fall, and each is one of these two. */
const HARMS: Readonly<Record<string, number>> = { bingdu: 5, latiao: 7 };
const CHANGE = 10;
/** To the right of the chick, whose words would be hidden. */
const LANES = [-110, 60, 230];
/** So far to either side the patient can be pulled. */
const EDGE = 180;
/** So far round its middle a falling thing touches somebody. */
const TOUCHES = 40;
/** They wait at the panel's edge until it is their turn; those that fall later in the same lane, farther up and behind. */
const [TOP, APART] = [560, 140];
/** Seconds between two things, of a fall, and of the door's. */
const PAUSE = 1.8;
const FALL = 3;
const DOOR_FALL = 10;
/** The door has two halves, and only one of them leads to bed. */
const DOOR = 20;
/** Less than that, and the cold stays. */
const ENOUGH = 20;

/** A cold: things fall, and the patient catches what helps. At the end comes a door. */
export class Level4255 extends ToolkitFrame {
	protected override closing = [
		// The sign shows what the door has added.
		wait(1),
		hide("men1", "drag", "caller", "caller's case", "caller's limbs"),
		show("in bed"),
		loop("bingren", "well"),
		say(8),
		show("guest"),
		say(10),
	];
	protected override loss = [
		loop("drag", "ill"),
		loop("bingren", "ill"),
		now(() => [say(this.goesToBed ? 11 : 9)]),
	];
	/** The chance of getting well. */
	livePecent = 0;
	private falling: readonly string[] = [];
	private readonly caught = new Set<string>();
	/** Where he stood when the door came. */
	private stood: number | null = null;

	protected override opening(): void {
		this.perform(this.intro, () => {
			this.hideMask();
			const harms = [1, 2, 3].map((i) => `${ArrayUtil.randomDaLuan(Object.keys(HARMS))[0]}${i}`);
			this.falling = ArrayUtil.randomDaLuan([...Object.keys(HELPS), ...harms]);
			const waiting = LANES.map(() => 0);
			const falls = this.falling.flatMap((name) => [
				wait(PAUSE),
				meanwhile(moveTo(name, FALL, { y: -480 }), hide(name)),
			]);
			this.perform(
				[
					...this.falling.flatMap((name) => {
						const lane = MathUtil.randomNum(0, 2);
						return [moveTo(name, 0, { x: LANES[lane], y: TOP + APART * waiting[lane]++ }), show(name)];
					}),
					...falls,
					wait(PAUSE),
					meanwhile(say(12)),
					// Nobody's words hide what the doors show.
					meanwhile(
						wait(DOOR_FALL / 2),
						run(() => this.hideAllduihua()),
					),
					show("men1"),
					moveTo("men1", DOOR_FALL, { y: -240 }),
				],
				() => this.arrive(),
			);
			this.every(0.05, () => this.catches());
		});
	}

	/** Where he is let go doesn't matter. */
	protected override notTaken(): void {}

	/** The patient stays on the screen, however far the finger goes. */
	override update(): void {
		const patient = this.thing("drag");
		if (patient) patient.x = this.stood ?? Math.max(-EDGE, Math.min(EDGE, patient.x));
	}

	/** Whether the patient himself is there: not the sign at his feet. */
	private isHe(patient: Node, place: Point): boolean {
		const at = patient.toLocal(place);
		return !!patient
			.get(Skeleton)
			?.posed()
			.some((part) => isPartAt(part, at));
	}

	/** Whatever is seen to touch the patient is caught. */
	private catches(): void {
		const patient = this.thing("drag");
		if (!patient || this.isDecided) return;
		for (const name of this.falling) {
			const one = this.thing(name);
			if (!one?.active || this.caught.has(name)) continue;
			if (!allRound(one.toWorld(), TOUCHES).some((place) => this.isHe(patient, place))) continue;
			this.caught.add(name);
			const helps = HELPS[name];
			GameApp.audioManager.playEffect(helps ? "yes" : "ao");
			const isSecond = name.startsWith("cfj") && this.caught.has("cfj1") && this.caught.has("cfj2");
			const line = isSecond ? SECOND_PLASTER : (helps ?? HARMS[name.slice(0, -1)]);
			const seen = name.startsWith("cfj") ? `cfj${isSecond ? 2 : 1}` : name;
			this.perform([hide(name), show(`${seen} stays`), say(line)]);
			this.changeBy(helps ? CHANGE : -CHANGE);
		}
	}

	private get goesToBed(): boolean {
		return (this.stood ?? 0) > 0;
	}

	private changeBy(change: number): void {
		this.livePecent += change;
		this.perform([write("label", `生还可能：${this.livePecent}`)]);
	}

	/** The door is there: its right half does good, the left one doesn't. */
	private arrive(): void {
		this.stood = this.thing("drag")?.x ?? 0;
		this.changeBy(this.goesToBed ? DOOR : -DOOR);
		if (this.livePecent >= ENOUGH) this.winCall();
		else this.loseCall();
	}
}
