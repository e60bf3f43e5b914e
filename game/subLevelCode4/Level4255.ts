import { GameApp } from "../scripts/app/GameApp";
import { hide, loop, meanwhile, moveTo, now, say, show, wait, write } from "../scripts/frames/shared/cues";
import { ToolkitFrame } from "../scripts/frames/shared/ToolkitFrame";
import { allRound, isSeenAt, middleOf } from "../scripts/toolkit/reach";
import { ArrayUtil } from "../scripts/utils/ArrayUtil";
import { MathUtil } from "../scripts/utils/MathUtil";

/** What falls, and what it does to the chance of getting well. */
const FALLS: Readonly<Record<string, number>> = {
	jiujing: 10,
	cfj1: 10,
	cfj2: 10,
	bingdu1: -10,
	bingdu2: -10,
	latiao: -10,
};
/** To the right of the chick, whose words would be hidden. */
const LANES = [-110, 60, 230];
/** So far to either side the patient can be pulled. */
const EDGE = 180;
/** So far round its middle a falling thing touches somebody. */
const TOUCHES = 40;
/** Seconds between two things, and of a fall. */
const PAUSE = 1.8;
const FALL = 3;
/** The door has two halves, and only one of them leads to bed. */
const DOOR = 20;
/** Less than that, and the cold stays. */
const ENOUGH = 20;

/** A cold: things fall, and the patient catches what helps. At the end comes a door. */
export class Level4255 extends ToolkitFrame {
	protected closing = [
		hide("men1", "drag", "caller", "caller's case", "caller's limbs"),
		show("in bed"),
		loop("bingren", "well"),
		say(8),
		show("guest"),
		say(10),
	];
	protected loss = [loop("drag", "ill"), loop("bingren", "ill"), now(() => [say(this.goesToBed ? 11 : 9)])];
	/** The chance of getting well. */
	livePecent = 0;
	private readonly caught = new Set<string>();
	/** Where he stood when the door came. */
	private stood: number | null = null;

	protected opening(): void {
		this.perform(this.intro, () => {
			this.hideMask();
			const things = ArrayUtil.randomDaLuan(Object.keys(FALLS));
			const falling = things.flatMap((name, i) => [
				moveTo(name, 0, { x: LANES[MathUtil.randomNum(0, 2)], y: 500 }),
				show(name),
				meanwhile(moveTo(name, FALL, { y: -480 }), hide(name)),
				wait(i < things.length - 1 ? PAUSE : FALL),
			]);
			this.perform(
				[...falling, meanwhile(say(12)), show("men1"), moveTo("men1", 2 * FALL, { y: -240 })],
				() => this.arrive(),
			);
			this.every(0.05, () => this.catches());
		});
	}

	/** Where he is let go doesn't matter. */
	protected droppedOn(): void {}

	/** The patient stays on the screen, however far the finger goes. */
	update(): void {
		const patient = this.thing("drag");
		if (patient) patient.x = this.stood ?? Math.max(-EDGE, Math.min(EDGE, patient.x));
	}

	/** Whatever is seen to touch the patient is caught. */
	private catches(): void {
		const patient = this.thing("drag");
		if (!patient || this.isDecided) return;
		for (const [name, change] of Object.entries(FALLS)) {
			const one = this.thing(name);
			if (!one?.active || this.caught.has(name)) continue;
			// What is past his belly is past him.
			if (change < 0 && one.toWorld().y < middleOf(patient).y) continue;
			if (!allRound(one.toWorld(), TOUCHES).some((place) => isSeenAt(patient, place))) continue;
			this.caught.add(name);
			GameApp.audioManager.playEffect(change > 0 ? "yes" : "ao");
			this.perform([hide(name), show(`${name} stays`), say(Object.keys(FALLS).indexOf(name) + 2)]);
			this.changeBy(change);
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
