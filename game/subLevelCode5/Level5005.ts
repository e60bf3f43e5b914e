import type { Node } from "../../engine";
import { ClickSceneFrame } from "../scripts/frames/find/ClickSceneFrame";
import { type Cues, loop, say, start, write } from "../scripts/frames/shared/cues";

/** What each fault of the meal takes off its price. */
const DISCOUNT = 2;

/** A meal is too dear for what it is: each fault that is found brings its price down. The cook's hand shakes until that is found, too. */
export class Level5005 extends ClickSceneFrame {
	protected readonly intro = [say(1)];
	protected readonly closing = [loop("chef", "gives up"), say(2)];
	private calm = "idle";

	protected answerTo(target: Node): Cues {
		const answer = super.answerTo(target);
		if (this.itemOf(target)?.name === "手抖") this.calm = "steady";
		return [write("price", `${this.isAnswer * DISCOUNT}元`), start("chef", "argues", this.calm), ...answer];
	}
}
