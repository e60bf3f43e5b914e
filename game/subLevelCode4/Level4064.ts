/*
 * A table of things to give drives the scene: the entries pick his lines, motions and skins, while
 * the sheet and the window also share one picture that is worked out from what has been given so
 * far. The door is an entry of its own, with a scene for when it is opened early. The closing then
 * takes him past the woman and out of view, and brings him back to a changed girl.
 */
import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { does, itemTable, right } from "../scripts/frames/give/itemTable";
import {
	hear,
	hide,
	loop,
	meanwhile,
	moveBy,
	moveTo,
	now,
	say,
	show,
	sound,
	swap,
	turn,
} from "../scripts/frames/shared/cues";

/** Somebody whom he doesn't want to see is at the door: he goes out past her as an old woman. */
export class Level4064 extends ItemTableFrame {
	protected override waits = false;
	protected override intro = [say(1), say(2), meanwhile(say(3))];
	/**
	 * Eleven entries besides the door are built with right, the number in safeAfter; chuang is
	 * built with does and isn't among them. A further right entry would have to raise that number
	 * too.
	 */
	config = itemTable("nan", {
		qunzi: right(4, "4064_1", { skin: "qunzi" }),
		jiafa: right(5, "4064_2", { skin: "jiafa" }),
		tanzi: right(6, undefined, { effID: 1001, before: [loop("yingwu", "idle2")] }),
		yanjing: right(7, "4064_4"),
		guaizhang: right(8, "4064_5"),
		lanzi: right(9, "4064_6", { skin: "lanzi" }),
		hezhao: right(10, "4064_7", { before: [turn("hezhao")] }),
		qiuxie: right(11, "4064_8", { before: [hide("qiuxie")] }),
		chuangdan: right(12, "4064_9", { before: [this.window] }),
		chuang: does(sound("4064_chuang"), turn("chuang"), this.window),
		shouji: right(13, "4064_10", { before: [turn("shouji")] }),
		bingqilin: right(14, "4064_11", { spineName: "girl1" }),
		men: right(undefined, undefined, {
			spineName: "",
			safeAfter: 11,
			begins: [hear(1002)],
			early: [
				hear(1002),
				swap("men", "menkai"),
				loop("chounv", "4064_13"),
				loop("nan", "idle_lose"),
				say(18),
				say(15),
				loop("chounv", "idle_lose"),
				moveBy("chounv", 0.3, { x: -36 }),
			],
		}),
	});
	override readonly refusals = {
		">yingwu": 21,
		">girl1": 22,
		">chounv": 23,
		chounv: 23,
		"tanzi>nan": 26,
		"chuangdan>nan": 24,
		"chuangdan>yingwu": 25,
	};
	protected override closing = [
		swap("men", "menkai"),
		loop("chounv", "greets"),
		loop("nan", "walks"),
		moveTo("nan", 0.8, { x: 90 }),
		say(19),
		moveTo("nan", 0.9, { x: 560 }),
		hide("nan"),
		loop("chounv", "idle_win"),
		moveTo("chounv", 0.8, { x: -20 }),
		loop("chounv", "gives"),
		say(16),
		hide("girl1", "xinfeng"),
		show("girl2"),
		say(17),
		show("nan"),
		loop("nan", "returns"),
		moveTo("nan", 0.5, { x: 256 }),
		say(20),
	];

	/** The sheet hangs before a window that is shut, and out of one that is open, whichever came first. */
	private get window() {
		// The pictures are chosen when the cue plays; read while config is being built, given
		// would be out of date for good. Both are set each time, so the earlier one goes: sheet
		// first shows 8chuang1, and opening the window then hides it and shows 8chuang2.
		return now(() => {
			const isOut = this.given.has("chuangdan");
			const isOpen = this.given.has("chuang");
			return [
				isOut && !isOpen ? show("8chuang1") : hide("8chuang1"),
				isOut && isOpen ? show("8chuang2") : hide("8chuang2"),
			];
		});
	}
}
