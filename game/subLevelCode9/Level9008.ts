import { meets, Slider } from "../../engine";
import { numbered } from "../scripts/frames/pour/PhysicsStageFrame";
import { shakeHead } from "../scripts/toolkit/gestures";
import { TwoLiquidFrame } from "./TwoLiquidFrame";

/** The particles of each fluid that count, and how low they have to be: in metres. */
const COUNTED = 855;
const LOW = 10;
/** So many clean ones are enough. */
const ENOUGH = 60;
/** The cook's basin, in metres: what has run in there doesn't come back. */
const BASIN = { left: 15, top: 20 };
/** So much soup in his basin fills the cook's bowl. */
const SERVED = 60;
/** So much soup on the closed shelf over the old man can only come down on him. */
const OVERHEAD = 60;

/** Clean water belongs to the bottom, and none of the other one. The fourth pin is locked while the fifth lies over it. */
export class Level9008 extends TwoLiquidFrame {
	protected readonly endings = { won: "idle2", lost: "idle3" };
	protected override stage = this.gates(
		25,
		numbered("slider", 5).map((slider, i) => `${slider}/key${i + 1}`),
	);

	/** The last line of warning. */
	private warned = 0;

	protected override opening(): void {
		super.opening();
		this.every(0.5, this.isKeyCollison);
		for (const path of ["slider4", "slider4/key4"]) this.thing(path)?.on("touchstart", this.refuseKey, this);
	}

	/** The lock shakes when somebody pulls at the pin that it holds. */
	private refuseKey(): void {
		const lock = this.thing("lock");
		if (lock && !this.thing("slider4")?.get(Slider)?.enabled) shakeHead(lock);
	}

	/** Looks whether the fifth pin lies over the fourth one. */
	isKeyCollison(): void {
		const [fourth, fifth] = ["slider4/key4/act", "slider5/key5/act"].map((path) =>
			this.thing(path)?.worldBox(),
		);
		const slider = this.thing("slider4")?.get(Slider);
		if (!slider || !fourth || !fifth) return;
		slider.enabled = !meets(fourth, fifth);
		const [lock, openLock] = [this.thing("lock"), this.thing("openLock")];
		if (lock) lock.active = !slider.enabled;
		if (openLock) openLock.active = slider.enabled;
	}

	override checkWin(): void {
		const [clean, hot] = ["water1", "water2"].map(
			(name) => this.water(name)?.countWhere(({ y }) => y <= LOW, 0, COUNTED) ?? 0,
		);
		this.serve();
		if (hot > 30) this.loseCall();
		else if (clean >= ENOUGH) this.winCall();
		else this.warn();
	}

	/** Who has shut off his own way hears it, and may start anew: nobody loses by that. */
	private warn(): void {
		const line = this.isWasted() ? 3 : this.isSoupOverhead() ? 4 : 0;
		if (!line || this.warned === line) return;
		this.warned = line;
		this.say(line);
	}

	override winCall(): void {
		super.winCall();
		this.show("flame", false);
		this.playSpine(this.figure("cook"), "idle2", true);
		// The cat keeps its milk.
		this.playSpine(this.figure("cat"), "idle2", true);
	}

	/** The cook has what he waited for, whatever becomes of the old man. */
	private serve(): void {
		const cook = this.figure("cook");
		const soup = this.water("water2")?.countWhere(({ x, y }) => x > BASIN.left && y <= BASIN.top, 0, COUNTED);
		if ((soup ?? 0) >= SERVED && cook?.animation !== "idle3") this.playSpine(cook, "idle3", true);
	}

	/** Whether the cook has got so much clean water that too little is left. */
	private isWasted(): boolean {
		const spilt = this.water("water1")?.countWhere(
			({ x, y }) => x > BASIN.left && y <= BASIN.top,
			0,
			COUNTED,
		);
		return (spilt ?? 0) > COUNTED - ENOUGH;
	}

	/** Whether soup lies on the closed shelf over the old man: no pin leads it away from there. */
	private isSoupOverhead(): boolean {
		if ((this.thing("slider4")?.get(Slider)?.value ?? 0) > 0) return false;
		const soup = this.water("water2")?.countWhere(
			({ x, y }) => x <= BASIN.left && y > LOW && y <= BASIN.top,
			0,
			COUNTED,
		);
		return (soup ?? 0) > OVERHEAD;
	}
}
