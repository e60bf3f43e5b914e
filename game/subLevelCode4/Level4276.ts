import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { does, itemTable, right } from "../scripts/frames/give/itemTable";
import { hear, hide, loop, moveBy, moveTo, say, show } from "../scripts/frames/shared/cues";

/** She has swum in the winter sea for a bet, and shivers now. */
export class Level4276 extends ItemTableFrame {
	protected progress = "wenduji";
	/** Whoever hides behind a snowman is seen as well when that melts. */
	private readonly melts = this.asWellAs(
		"xue_ren",
		does(moveTo("xue_ren", 0.6, { scaleY: 0.1, opacity: 0 }), hide("xue_ren", "wei_ba")),
	);
	config = itemTable("nv", {
		sun: right(2, "idle3"),
		gou: right(3, "idle5", { effID: 14, appears: ["xue_ren"] }),
		bei: right(4, "idle7", { effID: 15 }),
		kongtiao: right(5, "idle8", { effID: 16, skin: "blown" }),
		fire: right(6, "idle9"),
		yifu: right(7, "idle10", { skin: "yifu" }),
		hotBottle: right(8, "idle11"),
		shouji: right(9, "idle12", { reply: 10 }),
		pepper: right(11, "idle13"),
		xue_ren: does(moveBy("xue_ren", 0.5, { x: -260 }), hide("xue_ren", "wei_ba")),
		"fire>xue_ren": this.melts,
		"kongtiao>xue_ren": this.melts,
	});
	/** In a warm robe, or with half of it all, she trembles no more. */
	protected idleOf(figure: string): string {
		const isWarmer = this.count > 4 || this.given.has("yifu");
		if (figure !== "nv") return super.idleOf(figure);
		// What was blown away doesn't freeze again.
		return isWarmer ? "recovers" : this.given.has("kongtiao") ? "thawed" : "idle";
	}

	readonly refusals = { jiao_lian: 20 };
	protected readonly asksFor = { gou: 21 };
	protected closing = [
		loop("nv", "warm"),
		say(12),
		hear(13),
		hide("nv"),
		show("in the sea"),
		moveTo("jiao_lian", 0.5, { x: 175, y: -330, scale: 1.1 }),
		loop("jiao_lian", "stares"),
		say(17),
	];
}
