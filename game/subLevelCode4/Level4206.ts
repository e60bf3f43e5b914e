import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { itemTable, landingOf, losing, right } from "../scripts/frames/give/itemTable";
import { grab, hide, loop, moveTo, say, show, sound, wait } from "../scripts/frames/shared/cues";

/** A woman plays hide-and-seek in the open and is made into a tree, piece by piece. */
export class Level4206 extends ItemTableFrame {
	override refusals = { nan: 31, "candy>crow's place": 35 };
	/** She doesn't notice by herself what everybody sees. */
	protected override follows = [this.remindsOf(5, "coat", 32), this.remindsOf(7, "candy", 34)];
	protected override waits = false;
	protected override introWaits = false;
	protected override intro = [say(1, 2)];
	config = itemTable("nv", {
		knot: right(3, undefined, { skin: "knot" }),
		snail: right(4),
		herb: right(5),
		snake: right(6, "4206_5"),
		web: right(7),
		leaves: right(8, undefined, { skin: "leaves" }),
		fallenLeaf: right(9, "4206_8", { spineName: "nv_bao", rest: "4206_8", either: true }),
		"fallenLeaf>nv": right(36, undefined, { answerId: 7, either: true }),
		candy: right(10, "4206_9", { waits: 1.5 }),
		coat: right(11, "4206_10", { from: { figure: "nv", wears: "coat" }, before: [show("xiu_zi")] }),
		yun: right(13, "4206_11", {
			appears: 9,
			before: [sound("whoosh"), show("wu"), wait(0.8)],
		}),
		// It knows her, and says so.
		wuya: losing(12, "4206_12", {
			spineName: "wu_ya",
			warns: 33,
			begins: [sound("bird"), show("wu_ya"), loop("nan", "4206_12")],
		}),
	});
	protected override closing = [
		moveTo("nan", 1.2, { x: 130 }),
		loop("nan", "4206_11"),
		say(15),
		hide(landingOf("candy"), "nv_bao", "xiu_zi"),
		sound("pop"),
		loop("nv", "caught"),
		say(17),
		say(18),
	];
	protected override loss = [loop("nv", "caught"), say(16), grab("nv", "wu_ya")];
	protected override revive = [];
}
