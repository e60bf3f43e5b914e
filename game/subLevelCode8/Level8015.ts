import { type Cues, hide, moveAll, show } from "../scripts/frames/shared/cues";
import { Level8014 } from "./Level8014";

/** The same game with cartoons, of which only the theme song is left. */
export class Level8015 extends Level8014 {
	override readonly performers = "bgggbggbgb";

	protected override revealed(): Cues {
		return [
			hide("broken", "front"),
			show("on air"),
			// They have climbed out of it.
			moveAll(0.3, { boy: { x: -262, y: -300 }, girl: { x: 262, y: -300 } }),
		];
	}
}
