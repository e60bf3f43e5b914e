import { SceneDragFrame } from "./SceneDragFrame";

/** A scene full of hidden areas: every right act ticks a row of the hint list and is commented on. */
export abstract class RectSceneFrame extends SceneDragFrame {
	protected intro: readonly number[] = [1, 2];
	/** Input stays open while an act is commented on. */
	protected staysOpen = false;
	/** Acts whose lines are not over. */
	private acts = 0;

	/**
	 * Ticks a row and says the line of a right act. Then `after` tidies up, also when another line cuts this one, and the
	 * level is won if nothing is left to find.
	 */
	protected right(row: number, line: number, after?: () => void): void {
		this.updateTipsArray(row);
		this.acts++;
		this.canTouch = this.staysOpen;
		this.say(line, () => {
			after?.();
			this.acts--;
			if (this.acts > 0) return;
			this.canTouch = true;
			this.checkWin();
		});
	}
}
