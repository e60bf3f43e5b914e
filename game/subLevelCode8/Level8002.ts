import { loop, moveTo, say, show } from "../scripts/frames/shared/cues";
import { Level8001 } from "./Level8001";

/** The same duel in a shop: its owner talks, and the customer wants to keep her money. */
export class Level8002 extends Level8001 {
	/** Her helper comes out from behind her: she has seen it coming. */
	protected override loss = [
		show("xinwen"),
		moveTo("nv2", 0.4, { x: -45 }),
		loop("nv2", "idle"),
		loop("nv3", "happy"),
		say(41),
	];
}
