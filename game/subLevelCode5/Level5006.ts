import type { Node } from "../../engine";
import { ClickSceneFrame } from "../scripts/frames/find/ClickSceneFrame";
import { type Cues, front, hide, loop, moveTo, say, show, start } from "../scripts/frames/shared/cues";

/** So many times the cat goes back to sleep. */
const PATIENCE = 2;

/** Twelve animals hide from a sleeping cat, and each says something when it is found. The cat had better sleep on. */
export class Level5006 extends ClickSceneFrame {
	protected override readonly intro = [say(1)];
	protected override readonly closing = [
		hide("yarn", "basket", "paper"),
		show("zodiac"),
		loop("pg", "awake"),
		front("zodiac", "pg"),
		moveTo("pg", 0.4, { x: 0, y: -450 }),
		say(5),
	];
	private warnings = 0;

	/** Whoever has said his line comes along. */
	protected override answerTo(target: Node): Cues {
		return [...super.answerTo(target), hide(this.seenOf(target), `click/${target.name}`)];
	}

	/** The cat has been touched. */
	pgClick(): void {
		if (this.warnings < PATIENCE) this.perform([start("pg", "stirs", "idle"), say(2 + this.warnings++)]);
		else this.end(false, loop("pg", "furious"), say(4));
	}
}
