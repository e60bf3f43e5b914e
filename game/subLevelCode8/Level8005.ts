import { hide, loop, moveBy, now, say, saying, show, together } from "../scripts/frames/shared/cues";
import { Level8003 } from "./Level8003";

/** The same duel in the wood: the fox flatters the crow once more, and arrows fly. */
export class Level8005 extends Level8003 {
	/** Now that he has told the truth, he gets a bite. */
	protected override closing = [
		now(() => (this.hasErred ? [say(45)] : [])),
		hide("meat", "boast"),
		show("her half"),
		together(...["role2", "feather"].map((his) => [moveBy(his, 0.6, { x: -85 })])),
		loop("role1", "wins"),
		saying("role2", "likes", 44),
		loop("role2", "likes"),
	];
	protected override lands = [moveBy("jian", 0.5, { y: -800 }), hide("jian")];
	/** He has caught it again. */
	protected override loss = [hide("meat"), show("bite", "xinwen"), loop("role2", "gloats"), say(41)];
}
