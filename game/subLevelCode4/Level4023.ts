import type { Node } from "../../engine";
import {
	does,
	following,
	type ItemTableEntry,
	itemTable,
	losing,
	opens,
	remark,
} from "../scripts/frames/give/itemTable";
import { nameOf } from "../scripts/frames/give/OfferFrame";
import { WayFrame } from "../scripts/frames/move/WayFrame";
import {
	front,
	hide,
	loop,
	moveBy,
	moveOnto,
	moveTo,
	run,
	say,
	show,
	sound,
	wait,
} from "../scripts/frames/shared/cues";
import type { Refusal } from "../scripts/frames/shared/Refuser";

/** A woman is late for an examination beyond the river. */
export class Level4023 extends WayFrame {
	protected walker = "nv";
	protected step = { x: -35, y: 1, scale: -0.055 };
	protected override walks = "walk";
	protected override intro = [say(1, 33)];
	protected override readonly lacks = { zhuzi: [["hetong", 35]] } as const;
	config: Readonly<Record<string, ItemTableEntry>> = itemTable("nv", {
		baozi_2: this.piece(2, { appears: ["tiegun>baoziSpine"] }),
		tiegun: this.piece(13, { appears: ["xinglixiang"], needs: ["tiegun>baoziSpine"], notYet: 30 }),
		shuiguan: this.piece(3, { appears: ["tieqiao>shuiguanSpine"] }),
		tieqiao: this.piece(14, { needs: ["tieqiao>shuiguanSpine"], notYet: 31 }),
		xinglixiang_2: this.piece(15, { appears: ["tiegun"], begins: [hide("xinglixiang", "xiang_ying")] }),
		jinfuzi: this.piece(5, { appears: ["fuzi>xuanwo"] }),
		yinfuzi: this.piece(6, { appears: ["fuzi>xuanwo"] }),
		shugan_3: this.piece(16, { appears: ["dianju>shu"] }),
		chuan: this.piece(17),
		eyu_4: this.piece(7, { appears: ["toothache"] }),
		chuizi: this.piece(18, { needs: ["chuizi>eyuSpine"], notYet: 32 }),
		juan: { ...does(sound("whoosh"), hide("juan")), speakId: 42 },
		hetong: this.piece(8, { appears: ["juan"] }),
		wazi: this.piece(9, { from: { figure: "nv", wears: "wazi" } }),
		gou: this.piece(10),
		baoziSpine: losing(19, undefined, {
			warns: 41,
			when: () => !this.given.has("tiegun>baoziSpine"),
			begins: [
				sound("scream"),
				front("baoziSpine"),
				moveOnto("baoziSpine", "nv", 0.4),
				loop("baoziSpine", "4023_18"),
				loop("nv", "shock"),
			],
		}),
		"tiegun>baoziSpine": {
			answerId: 0,
			stays: true,
			speakId: 20,
			spineAnim: "4023_2",
			before: [wait(1), hide("baoziSpine")],
		},
		"tieqiao>shuiguanSpine": {
			...does(hide("shuiguanSpine")),
			begins: [sound("hit")],
			stays: true,
			speakId: 48,
		},
		"chuizi>eyuSpine": {
			answerId: 0,
			stays: true,
			speakId: 21,
			spineAnim: "4023_12",
			after: [hide("eyuSpine"), run(() => this.happened("toothache"))],
		},
		"fuzi>xuanwo": { ...does(sound("splash"), show("heshen")), speakId: 4 },
		"dianju>shu": { ...opens("shu"), begins: [sound("cut")] },
		men: remark(34),
		xinglixiang: opens("xinglixiang"),
		...this.asking(40),
	});
	override readonly refusals = {
		men: 34,
		zhuzi: 40,
		juan: 35,
		">juan": 47,
		">nv": 50,
		shuiguanSpine: 46,
		">shuiguanSpine": 45,
		">shu": 49,
		"fuzi>shuiguanSpine": 36,
		"dianju>shuiguanSpine": 36,
		"chuizi>shuiguanSpine": 44,
		"fuzi>nv": 37,
		"fuzi>way": 37,
		"fuzi>shu": 43,
		"dianju>nv": 38,
		"dianju>way": 38,
		baoziSpine: 33,
		eyuSpine: 39,
	};
	/** The post is bare only once the contract has gone. */
	protected override whyNot(key: string, target: Node | null): Refusal {
		const why = super.whyNot(key, target);
		return nameOf(target) === "zhuzi" && !this.given.has("hetong") ? { ...why, lines: [35] } : why;
	}

	/** He has nothing left to give, and stands before the bridge. */
	protected override follows = [
		following(
			["jinfuzi", "yinfuzi"],
			this.besides(sound("splash"), moveBy("heshen", 0.5, { y: -70, opacity: -255 }), hide("heshen")),
		),
	];
	protected override closing = [
		hide("zhuzi"),
		moveTo("nv", 0.5, { x: -96, y: -270, scale: 0.84 }),
		loop("nv", "4023_19"),
		say(22),
		show("nan"),
		loop("nan", "4023_19"),
		say(11),
		loop("nv", "shock"),
	];
}
