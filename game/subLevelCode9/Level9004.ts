import {
	numbered,
	type PhysicsStageForms,
	PhysicsStageFrame,
} from "../scripts/frames/pour/PhysicsStageFrame";
import { say, wait } from "../scripts/frames/shared/cues";

/** The particles that count. */
const COUNTED = 1210;
/** So many on the left and he is clean; what he does on the way there. */
const CLEAN = 600;
const STAGES: readonly (readonly [count: number, stage: number])[] = [
	[400, 5],
	[300, 4],
	[200, 3],
	[100, 2],
];
/** So many on the right are noticed there, and so many are too many. */
const WET = { some: 50, much: 400 };

/** Water lies on a board: on the left somebody waits for his shower, on the right somebody has just done her hair. */
export class Level9004 extends PhysicsStageFrame {
	protected override stage: Partial<PhysicsStageForms> = {
		pinned: numbered("box", 7),
		waters: { names: ["water1"], delay: 1 },
		check: { period: 3000, delay: 0 },
		// The rest would ruin her curls.
		opensAtEnd: false,
		lastLines: { won: [3], lost: [4] },
	};
	private isWarned = false;

	protected override intro(done: () => void): void {
		this.perform([say(1), wait(1), say(2)], done);
	}

	/** Places are in metres. */
	override checkWin(): void {
		const water = this.water("water1");
		if (!water) return;
		const left = water.countWhere(({ x, y }) => x <= 10 && y <= 20, 0, COUNTED);
		const right = water.countWhere(({ x, y }) => x >= 15 && y <= 20, 0, COUNTED);
		if (right >= WET.some) this.warn();
		if (right >= WET.much) this.loseCall();
		else if (left >= CLEAN) this.rinse();
		else {
			const stage = STAGES.find(([count]) => left >= count)?.[1];
			if (stage) this.showStage(stage);
		}
	}

	private warn(): void {
		this.playSpine(this.figure("nv"), "idle2");
		if (this.isWarned) return;
		// Until she has had her say she asks again.
		this.say(2, () => {
			this.isWarned = true;
		});
	}

	/** He scrubs once more at each look, and is glad of what has come off. */
	private showStage(stage: number): void {
		const him = this.figure("nan");
		this.playSpine(him, `shower${stage}`, false, () => this.playSpine(him, `idle${stage}`, true));
	}

	/** So much for her curls. */
	override loseCall(): void {
		super.loseCall();
		const her = this.figure("nv");
		her?.wear("wet");
		this.playSpine(her, "idle2", true);
	}

	/** He is clean: he shows it, she knows him again, and the level is won. */
	private rinse(): void {
		this.showStage(6);
		this.playSpine(this.figure("nv"), "idle3", true);
		this.winCall();
	}
}
