import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { does, type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import {
	hide,
	loop,
	meanwhile,
	moveTo,
	now,
	run,
	say,
	show,
	sound,
	turn,
	wait,
} from "../scripts/frames/shared/cues";

/** The second pot is there. */
const EMPTY = "an empty pot";

/** Eight students freeze in their beds, and warm up with all that a dormitory forbids. */
export class Level4267 extends ItemTableFrame {
	protected override keeps = true;
	protected override stepsForward = false;
	protected override progress = "wenduji";
	override readonly refusals = { "chatou>nv4": 29, "nuanbaobao>chazuo": 32, "ping>nv6": 30, "ping>nv7": 31 };
	config = itemTable("", {
		yifu: right(2, "idle2", { spineName: "nv1", skin: "yifu" }),
		zazhi: this.warms("nv2", 3),
		niao: this.warms("nv3", 4),
		chatou: right(5, "idle2", { spineName: "nv4", before: [show("glows")] }),
		nuanbaobao: this.warms("nv5", 6),
		"shuihu>nv6": this.pours("nv6", 7, 6),
		"shuihu>nv7": this.pours("nv7", 8, 7),
		ping: {
			...does(hide("kong_hu"), show("dao_shui"), sound("pour"), wait(1), hide("dao_shui")),
			appears: [EMPTY],
		},
		"shuihu2>nv6": { ...this.pours("nv6", 7, 6), appears: ["ping"] },
		"shuihu2>nv7": { ...this.pours("nv7", 8, 7), appears: ["ping"] },
		yueliang: right(undefined, undefined, {
			answerId: 8,
			spineName: "yueliang",
			begins: [meanwhile(moveTo("yueliang", 0.6, { y: 240, opacity: 0 })), show("taiyang")],
			waits: false,
		}),
		kongtiao: right(undefined, undefined, {
			answerId: 9,
			spineName: "kongtiao",
			effID: 11,
			begins: [turn("feng")],
		}),
		redekuai: this.warms("nv8", 9, { answerId: 10 }),
	});
	protected override readonly lacks = {
		nv1: [["yifu", 21]],
		nv2: [["zazhi", 22]],
		nv3: [["niao", 23]],
		nv4: [["chatou", 24]],
		nv5: [["nuanbaobao", 25]],
		nv6: [["shuihu>nv6", 26]],
		nv7: [["shuihu>nv7", 27]],
		nv8: [["redekuai", 28]],
	} as const;
	/** All of it together is too much for the fuse. */
	protected override closing = [
		now((stage) => {
			stage.quiet();
			return [];
		}),
		sound("electric"),
		hide("glows", "feng"),
		show("hei"),
		moveTo("hei", 0.3, { opacity: 150 }),
		wait(0.5),
		hide("door", "stool", "kong_hu"),
		show("dama"),
		// She steps out of the dark doorway.
		moveTo("dama", 0.8, { y: -340, scale: 1.05 }),
		loop("dama", "asks"),
		say(10),
		say(13),
	];

	/** Each answer leaves the room in a warmer light. */
	override updateTipsArray(id: number): void {
		super.updateTipsArray(id);
		this.perform([meanwhile(moveTo("nuan", 0.5, { opacity: 5 * this.count }))]);
	}

	/** She has what she needs, and what was cold or empty goes. */
	private warms(spineName: string, line: number, more: ItemTableEntry = {}): ItemTableEntry {
		return right(line, "idle2", { spineName, begins: [hide(`${spineName} lacks`)], ...more });
	}

	/** Two of them want hot water. One pot is only enough for one; the next one stands there empty. */
	private pours(spineName: string, line: number, answerId: number): ItemTableEntry {
		const next = now(() => (this.given.has(EMPTY) ? [] : [show("kong_hu"), run(() => this.happened(EMPTY))]));
		return this.warms(spineName, line, { answerId, either: true, before: [sound("pour"), next] });
	}
}
