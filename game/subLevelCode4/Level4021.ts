import type { Node } from "../../engine";
import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import {
	does,
	type ItemTableEntry,
	itemTable,
	landingOf,
	losing,
	opens,
	remark,
	reminding,
	right,
	unzips,
} from "../scripts/frames/give/itemTable";
import { swiped, tapped } from "../scripts/frames/shared/autoPlay";
import {
	either,
	hide,
	loop,
	moveBy,
	now,
	once,
	say,
	show,
	sound,
	wait,
	wear,
} from "../scripts/frames/shared/cues";

const UNCORKED = [sound("pop"), moveBy("pinggai", 0.2, { y: 60, opacity: -255 }), hide("pinggai", "ping")];

/** Nine floors in a lift with the boss, and nobody knows what to say. */
export class Level4021 extends ItemTableFrame {
	protected override introWaits = false;
	protected override progress = "dian_ti_an_niu";
	protected override readonly lacks = { nan: [["nv", 36]] } as const;
	config: Readonly<Record<string, ItemTableEntry>> = itemTable("nan", {
		nv: right([2, 3], "4021_2", { begins: [loop("nv", "bows")], after: [loop("nv", "idle")] }),
		erji: right(5, "4021_4", { from: { figure: "nv", wears: "er_ji" }, skin: "er_ji" }),
		shuibei: right([8, 9], "4021_6", {
			appears: ["bao"],
			spineName: "nan",
			begins: [either(() => this.isHers, [once("nv", "sips"), this.rest("nv")])],
		}),
		jiafa: right([11, 12], "4021_8", {
			spineName: "nv",
			from: { figure: "nan", wears: "tou_fa" },
		}),
		jiaodai: right([13, 14], "4021_9", {
			spineName: "nv",
			appears: ["koudai"],
			// She can't hold her tongue for long.
			after: [sound("zip"), hide(landingOf("jiaodai")), show("used tape")],
		}),
		lajidai: right([15, 16], "4021_10", {
			spineName: "nv",
			from: { figure: "la_ji_tong", full: "idle", empty: "idle2" },
		}),
		lingdai: right([17, 18], "4021_12", { spineName: "nv", from: { figure: "nan", wears: "ling_dai" } }),
		xiangshui: right(19, "4021_13", { appears: ["pinggai"] }),
		matongsai: losing(4, "4021_3", { spineName: "nv", warns: 27, begins: [wear("nan", "matongsai")] }),
		hanbao: losing(10, "4021_7", { spineName: "nv", warns: 26, begins: [wear("nan", "roubing")] }),
		bao: unzips("bao"),
		koudai: { ...opens("koudai"), begins: [sound("rustle")] },
		pinggai: does(...UNCORKED),
		// Whoever presses the bottle itself means its cap.
		ping: this.asWellAs("pinggai", does(...UNCORKED)),
		...this.asking(37),
		mianban: remark(38),
		floors: remark(38),
		tong: remark(39),
	});
	override readonly refusals = {
		"hanbao>": 28,
		"hanbao>nan": 29,
		"matongsai>": 30,
		"matongsai>nan": 31,
		"jiaodai>": 32,
		"jiaodai>nan": 33,
		"lajidai>nan": 35,
		bao: 40,
		koudai: 41,
		">lingdai": 34,
		">used tape": 44,
	};
	protected override readonly asksFor = { jiafa: 43 };
	/** Whoever has done so much for him may still have forgotten to greet him. */
	protected override follows = [
		reminding(
			4,
			now(() => (this.given.has("nv") ? [] : [this.besides(say(42))])),
		),
	];
	protected override closing = [
		sound("ding"),
		hide("Touch/hanbao", "Touch/matongsai"),
		show("ninth floor"),
		loop("nan", "4021_15"),
		say(20),
		loop("nv", "4021_15"),
		say(24),
	];
	protected override loss = [loop("nan", "4021_14"), loop("nv", "4021_15"), say(21)];
	protected override autoPlay = {
		moves: [
			[swiped("nv", "down")],
			[tapped("bao"), wait(1), ...this.giving("shuibei").flat()],
			[tapped("koudai"), wait(1), ...this.giving("jiaodai").flat()],
			[swiped("pinggai", "up"), wait(1), ...this.giving("xiangshui").flat()],
			...this.giving("erji", "jiafa", "lajidai", "lingdai", "matongsai", "hanbao"),
		],
		every: [6, 8],
	} as const;

	/** The cup has been given to her: she needs a sip herself, before he gets it. */
	private isHers = false;

	override locigCommon(item: Node | null, nearest: Node | null, key: string, data = ""): void {
		this.isHers = nearest?.name === "nv";
		super.locigCommon(item, nearest, key, data);
	}
}
