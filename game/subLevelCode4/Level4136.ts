import { DoorChoiceFrame, doorTurns } from "../scripts/frames/DoorChoiceFrame";

/** Where the right meals are. */
export const MEALS_4136 = doorTurns("rlrrrlrrrrrr");

/** How the eater looks after the right picks of these turns. */
const SLIMMER: Readonly<Record<number, string>> = { 2: "thin_1", 5: "thin_2", 8: "thin_3" };

/** Twelve meals: the right ones make slim, a wrong one shows at once, and the second wrong one loses. */
export class Level4136 extends DoorChoiceFrame {
	corr = MEALS_4136;
	protected pictures = "Img/food";
	protected mistakes = 1;

	protected react(pick: boolean | null): void {
		const look = pick ? SLIMMER[this.count] : `fat_${this.errorCount}`;
		if (look) this.playSpine(this.heroFigure, look, true);
	}

	protected winCall(): void {
		this.decide();
		this.moveHero(0, 0);
		this.after(1, () => {
			this.updateTipsArray(1);
			this.playSpine(this.heroFigure, "thin_4");
			this.say(3, () => this.showResult(true, 2.2));
		});
	}

	protected loseCall(): void {
		this.loseTurn(1, 1.2, 2);
	}

	protected replay(): void {
		super.replay();
		this.playSpine(this.heroFigure, "fat_1", true);
	}
}
