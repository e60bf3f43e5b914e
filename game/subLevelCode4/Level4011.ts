import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import {
	type Cues,
	hide,
	loop,
	moveOnto,
	moveTo,
	now,
	run,
	say,
	show,
	sound,
	turn,
	wait,
} from "../scripts/frames/shared/cues";

/** A treasure bowl lives on lucky words, and a family acts them out. */
export class Level4011 extends ItemTableFrame {
	protected total = 8;
	protected introWaits = false;
	protected progress = "jubaopen";
	private taps = 0;
	config = itemTable("man", {
		san: this.wealth(3, "glad", { spineName: "girl", appears: ["three"] }),
		qiu: this.wealth(4, "glad", {
			answerId: 2,
			from: { figure: "xiaohai", wears: "qiu" },
			before: [show("4hengfu_o")],
		}),
		dingpa: this.wealth(4, "glad", {
			answerId: 2,
			from: { figure: "man", wears: "dingpa" },
			before: [show("4hengfu_e")],
		}),
		"6shuihu": this.wealth(6, "glad", { answerId: 3, begins: [sound("splash")], before: [turn("qingsong")] }),
		"5qingsong_bao": this.wealth(5, "glad", { answerId: 4, appears: ["6shuihu"], before: [show("bao")] }),
		"7lajiao": this.wealth(7, "glad", { answerId: 5, before: [show("guLajiao")] }),
		"7shizi": this.wealth(7, "glad", { answerId: 5, before: [show("guShiZi")] }),
		"8yazi_jiao": this.wealth(8, "waddles", { answerId: 6, skin: "feet" }),
		man: this.wealth(9, "points", { answerId: 7 }),
		"2taiyang": this.wealth(2, "glad", { answerId: 8, before: [show("ri")] }),
		girl: {
			answerId: 0,
			stays: true,
			spineName: "girl",
			when: () => this.taps < 3,
			before: [now(() => this.count3())],
		},
	});
	protected closing = [show("cai_shen_2"), sound("magic"), say(10), loop("man", "shock"), say(14), wait(1)];

	/** A lucky word: gold flies into the bowl. */
	private wealth(line: number, spineAnim: string, more: ItemTableEntry): ItemTableEntry {
		return right(line, spineAnim, {
			...more,
			before: [
				...(more.before ?? []),
				show("jin"),
				moveTo("jin", 0, { x: -250, y: 200 }),
				sound("coin"),
				moveOnto("jin", "jubaopen", 0.5),
				hide("jin"),
			],
		});
	}

	/** The girl says a number with each tap. */
	private count3(): Cues {
		this.taps++;
		const counted = [say(10 + this.taps)];
		return this.taps < 3 ? counted : [...counted, run(() => this.happened("three"))];
	}
}
