import { type Cues, hide, once, run, show } from "../shared/cues";
import { FreeTouchFrame } from "./FreeTouchFrame";

/**
 * A scene in which things are taken, moved, tapped and swiped, each in its own way. What a level's `touchables` do is as a
 * rule an act with its scene, `right` or `act`. It is won when all rows of its hint list are found.
 */
export abstract class SceneDragFrame extends FreeTouchFrame {
	protected closing: Cues = [];
	/** The player waits until the scene of an act has ended. */
	protected waits = true;

	/** Ticks a row and plays the scene of a right act. */
	protected right(row: number, ...scene: Cues): void {
		this.updateTipsArray(row);
		this.act(...scene);
	}

	/** Plays the scene of an act. When no other one is played any more, input is open again, or the level is won. */
	protected act(...scene: Cues): void {
		// Whoever has found everything cannot lose any more.
		this.canTouch = !this.waits && !this.allRight();
		this.performMove(scene, () => {
			if (!this.playing) this.canTouch = true;
		});
	}

	/** A tool does its work: a figure shows it in the place of a thing. Then the tool lies where it lay, for the next use. */
	protected atWork(tool: string, figure: string, animation: string, place: string): Cues {
		const begin = () => {
			const [work, at] = [this.thing(figure), this.thing(place)];
			if (!work || !at) return;
			this.toFront(work);
			work.position = at.position;
		};
		return [run(begin), show(figure), once(figure, animation), hide(figure), run(() => this.putBack(tool))];
	}
}
