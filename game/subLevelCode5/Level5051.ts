import type { Node } from "../../engine";
import { ClickSceneFrame } from "../scripts/frames/find/ClickSceneFrame";
import { type Cues, hide, loop, show } from "../scripts/frames/shared/cues";
import { lastWord } from "./clickFindLevels";

/** A husband plays the ox of the house. Behind the ox's head he plays with his telephone: the find unmasks him. */
export class Level5051 extends ClickSceneFrame {
	override readonly props = { icons: "props/" };
	protected override readonly closing = lastWord;

	private isMask(target: Node): boolean {
		return this.itemOf(target)?.name === "手机";
	}

	/** What was behind the mask is ringed. */
	protected override markFound(target: Node): void {
		super.markFound((this.isMask(target) && this.mapNode.child("shouji")) || target);
	}

	protected override answerTo(target: Node): Cues {
		const unmasked = [hide(this.seenOf(target)), show("lifted"), loop("nan", "caught")];
		return [...(this.isMask(target) ? unmasked : []), ...super.answerTo(target)];
	}
}
