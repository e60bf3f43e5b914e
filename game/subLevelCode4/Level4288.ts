import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { does, itemTable, opens, right } from "../scripts/frames/give/itemTable";
import { hide, loop, now, say, show, sound, turn, wait } from "../scripts/frames/shared/cues";

/** She goes live in a minute, and the room behind her looks like a battlefield: all of it into the wardrobe. */
export class Level4288 extends ItemTableFrame {
	protected total = 9;
	config = itemTable("nv", {
		zhituan1: right(3, "4288_2", { answerId: 1 }),
		zhituan2: right(3, "4288_2", { answerId: 1 }),
		zhijin: right(4, "4288_3", { answerId: 2 }),
		chuang: { ...opens("chuang"), needs: ["zhijin"], notYet: 12 },
		bao: does(hide("bao")),
		shachong: right(5, "4288_4", { answerId: 3 }),
		xiangshui: right(6, "4288_5", { answerId: 4, appears: ["bao"] }),
		yifu: right(7, "4288_6", { answerId: 5 }),
		sai: right(8, "4288_7", { answerId: 6 }),
		siwa: right(9, "4288_8", { answerId: 7 }),
		lajitong: right(10, "4288_9", { answerId: 8 }),
		shuye: right(11, "4288_10", { answerId: 9, appears: ["chuang"] }),
		// She has something to say again and again.
		shiyou: { answerId: 0, stays: true, before: [now(() => [say(this.getRandomNumber(21, 26))])] },
	});
	protected intro = [say(1)];
	protected closing = [
		say(13),
		wait(0.5),
		sound("crash"),
		turn("gui"),
		show("heap"),
		loop("nv", "4288_12"),
		say(18),
		wait(1.2),
	];
}
