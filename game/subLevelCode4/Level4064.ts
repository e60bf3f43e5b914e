import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { itemTable, landingOf, opens, right } from "../scripts/frames/give/itemTable";
import { hide, loop, moveTo, say, show, sound, turn } from "../scripts/frames/shared/cues";

/** Homework waits on the desk, and a boy finds eleven things that must be done before. */
export class Level4064 extends ItemTableFrame {
	protected waits = false;
	config = itemTable("nan", {
		qianbi: right(4, "4064_1"),
		shuibei: right(5, "4064_2"),
		riceBall: right(6, undefined, { effID: 1001, before: [loop("riceBall", "idle2")] }),
		mabu: right(7, "4064_4"),
		juzi: right(8, "4064_5"),
		zhijia: right(9, "4064_6"),
		socks: right(10, "4064_7", { skin: "maozi" }),
		bone: right(11, undefined, { before: [loop("gou", "idle2")] }),
		chuanghu: right(12, undefined, { before: [hide("chuanghu")] }),
		chuang: { ...opens("chuang"), needs: ["chuanghu"], begins: [sound("bird")] },
		videoGame: right(13, "4064_10"),
		mirror: right(14, "4064_11"),
		zuoye: right(undefined, "4064_12", {
			warns: 18,
			safeAfter: 11,
			early: [
				turn("zuoye"),
				loop("nan", "idle_lose"),
				say(2),
				show("chounv"),
				loop("chounv", "scolds"),
				say(15),
			],
		}),
	});
	readonly refusals = { nan: 3 };
	protected closing = [
		turn("zuoye"),
		show("chounv"),
		say(16),
		// He falls on his desk: nothing may lie before his face.
		hide(...["qianbi", "mabu", "zhijia", "videoGame", "mirror"].map(landingOf)),
		moveTo("nan", 0, { y: -190, scale: 1.15 }),
		loop("nan", "idle_win"),
		say(17),
	];
}
