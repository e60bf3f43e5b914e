import {
	numbered,
	type PhysicsStageForms,
	PhysicsStageFrame,
} from "../scripts/frames/pour/PhysicsStageFrame";

/** Whose water is which: so many particles each, one after the other. */
const TANKS = [
	["fuqin", 0, 459],
	["muqin", 459, 918],
	["erzi", 918, 1377],
] as const;
/** So many of them have to come down, so low: in metres. */
const ENOUGH = 430;
const LOW = 25;

/** A family stands in the heat, and each of them waits for the water of a tank of his own. */
export class Level9006 extends PhysicsStageFrame {
	protected override stage: Partial<PhysicsStageForms> = {
		pinned: numbered("box", 6),
		waters: { names: ["water1"], delay: 1 },
		check: { period: 2000, delay: 0 },
		playsItself: true,
		lastLines: { won: [2] },
	};

	protected override intro(done: () => void): void {
		this.say(1, done);
	}

	override checkWin(): void {
		const water = this.water("water1");
		if (!water) return;
		let cooled = 0;
		for (const [name, first, end] of TANKS) {
			if (water.countWhere(({ y }) => y <= LOW, first, end) < ENOUGH) continue;
			cooled++;
			this.refresh(name);
		}
		if (cooled === TANKS.length) this.winCall();
	}

	/** Whoever has once had all his water stays merry. */
	private refresh(name: string): void {
		const figure = this.figure(name);
		if (figure?.animation !== "idle2_huojiu") this.playSpine(figure, "idle2_huojiu", true);
	}
}
