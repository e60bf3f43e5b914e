import type { Node } from "../../engine";
import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { does, type ItemTableEntry, itemTable, opens, right } from "../scripts/frames/give/itemTable";
import {
	answer,
	hide,
	loop,
	meanwhile,
	now,
	say,
	show,
	sound,
	turn,
	wait,
	write,
} from "../scripts/frames/shared/cues";
import { MathUtil } from "../scripts/utils/MathUtil";

const ROLLS = ["zhituan1", "zhituan2"];

/** She goes live in a minute, and the room behind her looks like a battlefield: all of it into the wardrobe. */
export class Level4288 extends ItemTableFrame {
	readonly refusals = { gui: 27 };
	config = itemTable("nv", {
		zhituan1: this.stuffed("zhituan1", 3, "4288_2", { answerId: 1 }),
		zhituan2: this.stuffed("zhituan2", 3, "4288_2", { answerId: 1 }),
		zhijin: this.stuffed("zhijin", 4, "4288_3", { answerId: 2 }),
		chuang: { ...opens("chuang"), needs: ["zhijin"], notYet: 12 },
		bao: does(hide("bao"), meanwhile(answer(28))),
		shachong: this.stuffed("shachong", 5, "4288_4", { answerId: 3 }),
		takeout: this.stuffed("takeout", 6, "4288_5", { answerId: 4, appears: ["bao"], when: () => true }),
		yifu: this.stuffed("yifu", 7, "4288_6", { answerId: 5 }),
		sai: this.stuffed("sai", 8, "4288_7", { answerId: 6 }),
		siwa: this.stuffed("siwa", 9, "4288_8", { answerId: 7 }),
		lajitong: this.stuffed("lajitong", 10, "4288_9", { answerId: 8 }),
		shuye: this.stuffed("shuye", 11, "4288_10", { answerId: 9, appears: ["chuang"] }),
		// She has something to say again and again.
		shiyou: {
			answerId: 0,
			stays: true,
			waits: false,
			before: [now(() => [meanwhile(answer(MathUtil.randomNum(21, 26)))])],
		},
	});
	/** Two rolls are one thing to tidy away. */
	protected follows = ROLLS.map((one, i) => this.remindsOf([one], ROLLS[1 - i], 29));
	protected closing = [
		write("pai/zi", "直播中"),
		say(13),
		wait(0.5),
		sound("crash"),
		hide("sticks out"),
		turn("gui"),
		show("heap", "xiaoming"),
		loop("nv", "4288_12"),
		say(18),
	];

	/** Once the smell is out, nothing else matters until it is shut away. */
	private get smells(): boolean {
		return this.given.has("bao") && !this.given.has("takeout");
	}

	/** Till then that is what she says of everything. */
	refuse(key: string, target: Node | null): void {
		if (this.smells) this.answerBy(27);
		else super.refuse(key, target);
	}

	/** What is in the wardrobe can still be seen: the doors hardly shut. */
	private stuffed(thing: string, line: number, act: string, more: ItemTableEntry): ItemTableEntry {
		return right(line, act, { when: () => !this.smells, ...more, after: [show(`sticks out/${thing}`)] });
	}
}
