import { itemTable, opens, remark, right, tool } from "../scripts/frames/give/itemTable";
import { WayFrame } from "../scripts/frames/move/WayFrame";
import { hide, loop, meanwhile, moveBy, say, show, sound, turn } from "../scripts/frames/shared/cues";

/** Zombies stand round a girl, and all of them want the same thing. */
export class Level4008 extends WayFrame {
	protected walker = "girl";
	protected step = { x: -8, y: 31 };
	override readonly refusals = { ss_hou: [26, 27], "futou>": 24 };
	protected override readonly trueUntil = { 27: "ss_hou" };
	protected override readonly lacks = { ss_hou: [["ss_hou", 21]] } as const;
	config = itemTable("girl", {
		hou2_bang2: this.piece(3, {
			appears: ["ss_hou"],
			from: { figure: "ss_hou", full: "armed", empty: "idle" },
		}),
		jinzhengu: this.piece(4),
		dog: this.piece(5),
		huanggua: this.piece(6),
		bangdai: this.piece(7, { from: { figure: "ss_bangdai", wears: "bangdai" } }),
		xiangchang: this.piece(8, { appears: ["futou>boli"] }),
		gutou: this.piece(11),
		xianrenzhang: this.piece(12),
		she2: this.piece(13),
		yaodai: this.piece(14),
		bizi: this.piece(15, { appears: ["futou>door"], from: { figure: "ss_bizi", wears: "bizi" } }),
		niangao: this.piece(16, { appears: ["guo"] }),
		langan: this.piece(17, { appears: ["futou>langanRect"] }),
		e: this.piece(18, { begins: [sound("yes"), meanwhile(moveBy("e", 0.4, { x: -300 }), hide("e"))] }),
		xigun2: right(2, undefined, {
			answerId: 0,
			from: { figure: "ss_hou", full: "has a stick", empty: "idle" },
			begins: [sound("no")],
		}),
		"futou>boli": {
			...tool(turn("boli")),
			effID: 20,
			from: { figure: "ss_futou", wears: "futou" },
		},
		"futou>door": { ...tool(turn("door"), show("ss_bizi"), meanwhile(say(22))), effID: 20 },
		ss_bizi: {
			answerId: 0,
			stays: true,
			waits: false,
			when: () => !this.given.has("bizi"),
			before: [meanwhile(say(22))],
		},
		// It isn't the door behind the ladder that he means.
		"futou>way": remark(24, { from: { figure: "ss_futou", wears: "futou" } }),
		"futou>langanRect": { ...tool(hide("langanRect")), effID: 20 },
		langanRect: remark(25, { when: () => !this.given.has("futou>langanRect") }),
		guo: opens("guo"),
		ss_hou: {
			answerId: 0,
			spineName: "ss_hou",
			begins: [sound("bianshen"), hide("Touch/xigun2")],
			spineAnim: ["4008_3", "idle"],
			skin: "band",
			speakId: 9,
		},
	});
	/** Once he has changed, he needn't be held any more. */
	protected override wishOf(somebody: string): number | undefined {
		return somebody === "ss_hou" && this.given.has(somebody) ? 23 : super.wishOf(somebody);
	}

	protected override closing = [
		// It makes room for her, so that its pilot is seen.
		meanwhile(moveBy("helicopter", 0.8, { x: -190 })),
		say(10),
		loop("girl", "4008_18"),
		say(19),
		...["ss_futou", "ss_bangdai", "ss_bizi"].map((one) => loop(one, "online")),
	];
}
