import { does, itemTable, reminding, right } from "../scripts/frames/give/itemTable";
import { WarmingFrame } from "../scripts/frames/give/WarmingFrame";
import {
	hear,
	hide,
	loop,
	meanwhile,
	moveTo,
	now,
	say,
	show,
	turn,
	wait,
} from "../scripts/frames/shared/cues";

/** It is colder in her room than outside, and nearly all that warms her needs a socket. */
export class Level4276 extends WarmingFrame {
	protected readonly coldest = -4;
	protected override readonly warmsBy = 3;
	config = itemTable("nv", {
		// Whoever presses twice meant the curtain, and not what it hides.
		chuanglian: does(hear(13), wait(0.5), hide("drawn"), turn("chuanglian")),
		// It stands before the sun.
		yueliang: right(2, "idle3", {
			needs: ["chuanglian"],
			begins: [
				moveTo("yueliang", 0.4, { x: -290, y: 250, opacity: 0 }),
				hide("yueliang"),
				turn("chuang"),
				show("yang_guang"),
				moveTo("tai_yang", 0.3, { scale: 1.3 }),
			],
		}),
		gou: right(3, "idle5", { effID: 14, after: [show("gou after")] }),
		bei: right(4, "idle7", { effID: 15 }),
		kongtiao: right(5, "idle4", { effID: 16, begins: [show("konftiaokai")] }),
		diannuan: right(6, "idle6"),
		yifu: right(7, "idle8", { skin: "yifu" }),
		nuanbaobao: right(8, "idle9"),
		// She still sweats when she has said it.
		shouji: right(9, "idle11", { after: [loop("nv", "sweats"), say(10)] }),
		chatou: right(11, "idle12", { begins: [show("nuanjiao", "cord")] }),
	});
	/** Somebody still stands before the sun. */
	protected override follows = [
		reminding(
			["chuanglian"],
			now(() => (this.given.has("yueliang") ? [] : [meanwhile(say(19))])),
		),
	];
	/** In her coat, or with half of it all, she trembles no more. */
	protected override idleOf(figure: string): string {
		if (figure !== "nv") return super.idleOf(figure);
		return this.count > 4 || this.given.has("yifu") ? "recovers" : "idle";
	}

	protected override closing = [
		loop("nv", "warm"),
		say(12),
		loop("nv", "reads"),
		say(17),
		loop("nv", "chills"),
		say(18),
	];
}
