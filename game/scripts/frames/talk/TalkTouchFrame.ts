import type { Node } from "../../../../engine";
import { SceneDragFrame } from "../move/SceneDragFrame";
import type { Touchable } from "../shared/touchables";

/**
 * People talk, and the player has a say; now and then something in the scene says it better than words. What is asked
 * stays on the screen until it has been answered, and touches count meanwhile.
 */
export abstract class TalkTouchFrame extends SceneDragFrame {
	protected override readonly noticesEarly: boolean = true;

	protected touchables(): readonly Touchable[] {
		return [];
	}

	protected override targetFor(item: string): Node | null {
		const ending = this.touchables().find((one) => one.name === item)?.endings[0];
		return ending?.to ? this.thing(ending.to) : null;
	}

	/** Says lines in turn, each of which stays on the screen, and then does what follows. */
	protected ask(lines: readonly number[], done: () => void): void {
		this.speaker.inTurn([...lines, done], (id, ended) => this.showSpeak(id, ended));
	}

	/** The first answer closes the question; later ones get false. */
	protected takeTurn(): boolean {
		if (!this.canTouch || this.isDecided) return false;
		this.canTouch = false;
		return true;
	}
}
