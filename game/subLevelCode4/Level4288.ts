import type { Node } from "../../engine";
import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { does, type ItemTableEntry, itemTable, remark, right } from "../scripts/frames/give/itemTable";
import { nameOf } from "../scripts/frames/give/OfferFrame";
import {
	answer,
	aside,
	front,
	hide,
	loop,
	meanwhile,
	moveBy,
	moveTo,
	now,
	say,
	show,
	sound,
	start,
	turn,
	wait,
} from "../scripts/frames/shared/cues";
import { MathUtil } from "../scripts/utils/MathUtil";

const BALLS = ["zhituan1", "zhituan2"];

/** It is her turn to clean the washroom, and it smells as if it had never been anybody's turn. */
export class Level4288 extends ItemTableFrame {
	override readonly refusals = { "xiangshui>bao": 29, "chuang>chuang": 31 };
	config = itemTable("nv", {
		zhituan1: this.thrown("zhituan1"),
		zhituan2: this.thrown("zhituan2"),
		zhijin: this.cleans(4, "4288_3", { answerId: 2, before: [turn("matong"), show("juan")] }),
		chuang: does(aside("latch"), turn("chuang"), show("bars")),
		shachong: this.cleans(5, "4288_4", {
			answerId: 3,
			before: [sound("spray"), moveBy("cangy", 0.6, { x: 300, y: 500 }), hide("cangy")],
		}),
		xiangshui: right(6, "4288_5", {
			answerId: 4,
			before: [sound("spray"), moveTo("chouqi", 0.6, { opacity: 0 }), hide("chouqi")],
		}),
		yifu: this.cleans(7, "4288_6", { answerId: 5, before: [hide("lian")] }),
		sai: this.cleans(8, "4288_7", { answerId: 6, before: [sound("glug"), hide("matongshui")] }),
		siwa: this.cleans(9, "4288_8", { answerId: 7 }),
		lajitong: right(10, "4288_9", {
			answerId: 8,
			before: [hide("lajitong/wei"), moveTo("lajitong", 0.7, { x: -296, y: -268 }), aside("latch")],
		}),
		shuye: this.cleans(11, "4288_10", { answerId: 9, appears: ["zhijin", "chuang"] }),
		// It smells worse than all the rest, until somebody does something about it.
		bao: {
			answerId: 0,
			stays: true,
			waits: false,
			before: [
				now(() => (this.given.has("xiangshui") ? [] : [moveTo("chouqi", 0.4, { scale: 1.15 })])),
				meanwhile(answer(28)),
			],
		},
		tianchuang: remark(33),
		// She has something to say again and again.
		nv2: {
			answerId: 0,
			stays: true,
			waits: false,
			before: [now(() => [meanwhile(answer(MathUtil.randomNum(12, 17)))])],
		},
	});
	/** Both balls of paper are one thing to tidy away. */
	protected override follows = BALLS.map((one, i) => this.remindsOf([one], BALLS[1 - i], 30));
	protected override readonly asksFor = { lajitong: 32 };
	protected override intro = [say(1), wait(0.5), say(2)];
	protected override closing = [
		// The new smell lies over all that she has put up.
		front("chouqi", "nv", "nv2", "bao"),
		loop("nv", "4288_12"),
		say(18),
		loop("nv2", "eats"),
		say(19),
		moveTo("chouqi", 0, { scale: 0.3, x: 250, opacity: 255 }),
		show("chouqi"),
		moveTo("chouqi", 0.6, { scale: 1.2, x: 40 }),
		// She will lie there.
		hide("lajitong"),
		start("nv", "faints"),
		wait(1.2),
	];

	/** Once her bag has been touched, she takes nothing else until the smell is gone. */
	private get smells(): boolean {
		return this.given.has("bao") && !this.given.has("xiangshui");
	}

	/** The paper balls still go into the bin, but not by her hand. */
	override takes(key: string, target: Node | null, data = ""): boolean {
		const isForHer = nameOf(target) === "nv" && key !== "xiangshui";
		return !(isForHer && this.smells) && super.takes(key, target, data);
	}

	/** Till then that is what she says of everything. */
	override refuse(key: string, target: Node | null): void {
		if (this.smells && key !== "xiangshui" && key !== "chuang") this.answerBy(27);
		else super.refuse(key, target);
	}

	private cleans(line: number, act: string, more: ItemTableEntry = {}): ItemTableEntry {
		return right(line, act, { when: () => !this.smells, ...more });
	}

	/** Each of them lies in the bin from then on. */
	private thrown(ball: string): ItemTableEntry {
		return right(3, "4288_2", { answerId: 1, before: [show(`lajitong/${ball}`)] });
	}
}
