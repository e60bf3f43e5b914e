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
/** So many already do good. */
const HALF = 215;
/** So few drops are left that one only waits for them. */
const NEARLY = 390;
const LOW = 25;

/** A family stands in the heat, and each of them waits for the water of a tank of his own. */
export class Level9006 extends PhysicsStageFrame {
	protected stage: Partial<PhysicsStageForms> = {
		pinned: numbered("box", 6),
		waters: { names: ["water1"], delay: 1 },
		check: { period: 2000, delay: 0 },
		playsItself: true,
		lastLines: { won: [2] },
	};

	/** Only the last drops are missing, and somebody has said so. */
	private isWaiting = false;

	protected intro(done: () => void): void {
		this.say(1, done);
	}

	checkWin(): void {
		const water = this.water("water1");
		if (!water) return;
		let [cooled, nearly] = [0, 0];
		for (const [name, first, end] of TANKS) {
			const count = water.countWhere(({ y }) => y <= LOW, first, end);
			if (count >= ENOUGH) cooled++;
			if (count >= NEARLY) nearly++;
			if (count >= HALF) this.refresh(name, count >= ENOUGH);
		}
		if (cooled === TANKS.length) this.winCall();
		else if (nearly === TANKS.length && !this.isWaiting) {
			this.isWaiting = true;
			this.say(3);
		}
	}

	/** Whoever has once had all his water stays merry. */
	private refresh(name: string, wholly: boolean): void {
		const figure = this.figure(name);
		const motion = wholly ? "idle2_huojiu" : "relieved";
		if (figure && figure.animation !== "idle2_huojiu" && figure.animation !== motion)
			this.playSpine(figure, motion, true);
	}
}
