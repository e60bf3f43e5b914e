import { TwoLiquidFrame } from "./TwoLiquidFrame";

/** The particles of each fluid that count: as many as its block holds. */
const CLEAN = 689;
const DIRTY = 287;
/** So much mud is a bath for a frog. */
const BATH = 60;

/** Clean water belongs to the left, the dirty one must not get there; little of the clean may be lost to the right. */
export class Level9007 extends TwoLiquidFrame {
	protected readonly endings = { won: "idle_kaixin", lost: "idle0_zang" };
	protected override stage = this.gates(20, ["key4", "slider1/key1", "slider2/key2", "slider3/key3"]);

	/** Places are in metres. */
	override checkWin(): void {
		const clean = this.water("water1");
		const dirty = this.water("water2");
		if (!clean || !dirty) return;
		const lost = clean.countWhere(({ x, y }) => x > 15 && y <= 20, 0, CLEAN);
		const spoiled = dirty.countWhere(({ x, y }) => x <= 10 && y <= 20, 0, DIRTY);
		const arrived = clean.countWhere(({ x, y }) => x <= 15 && y <= 20, 0, CLEAN);
		if (dirty.countWhere(({ x, y }) => x > 15 && y <= 20, 0, DIRTY) >= BATH) this.pleaseFrog();
		if (spoiled > 30) this.loseCall();
		else if (lost >= 150) this.dryOut();
		else if (arrived >= 60) this.winCall();
	}

	private pleaseFrog(): void {
		const frog = this.figure("frog");
		if (frog?.animation !== "idle2") this.playSpine(frog, "idle2", true);
	}

	/** He is clean still, but somebody else has his water. */
	private dryOut(): void {
		this.loseCall(3);
		this.playSpine(this.figure("yeye"), "idle_dry", true);
	}
}
