import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import {
	does,
	following,
	itemTable,
	landingOf,
	losing,
	reminding,
	right,
} from "../scripts/frames/give/itemTable";
import { type Cue, hide, loop, moveTo, now, say, show, takeOff, wait } from "../scripts/frames/shared/cues";

/** A prince doesn't want to go to court, and must look ill when the emperor himself comes to see him. */
export class Level4229 extends ItemTableFrame {
	protected override introWaits = false;
	protected override intro = [say(1), wait(0.3), say(2)];
	config = itemTable("wang_ye", {
		huaping: right(3, "4229_2", { begins: [this.hidesAway("ququ")], after: [show("ping_zi")] }),
		huazhi: right(4, "4229_3", { after: [show("hua_ping")] }),
		chuanghu: right(5, "4229_4", { begins: [loop("chuang_hu", "idle2")] }),
		huanhuan: right(6, "4229_5", { begins: [loop("huan_huan", "4229_5")] }),
		beizi: right(7, "4229_6", { after: [show("bei_zi")] }),
		shuji: right(8, "4229_7"),
		xiangnang: right(9, "4229_8", { skin: "xiang_nang" }),
		dengzhao: right(10, "4229_9", { skin: "deng_zhao", begins: [this.hidesAway("ququ")] }),
		midai: right(11, "4229_10", { after: [show("mi_dai")] }),
		lazhu: right(12, "4229_11", { after: [show("xiang_lu")] }),
		chabei: losing(18, "4229_12", { effID: 16, warns: 21 }),
		shoupa: losing(13, "4229_13", {
			effID: 17,
			warns: 22,
			from: { figure: "huan_huan", wears: "shou_pa" },
			// His whole illness is wiped off.
			begins: [
				takeOff("wang_ye", "deng_zhao"),
				takeOff("wang_ye", "xiang_nang"),
				hide(landingOf("lazhu"), landingOf("huazhi")),
			],
		}),
		ququ: { ...does(), speakId: 23, from: { figure: "wang_ye", wears: "ququ" }, waits: false },
		jiangbei: { ...does(), speakId: 24, from: { figure: "wang_ye", wears: "jiangbei" }, waits: false },
	});
	/** Whoever is ill should be wept for. */
	protected override readonly asksFor = { huanhuan: 27 };
	protected override follows = [
		following(5, this.hidesAway("ququ"), this.hidesAway("jiangbei")),
		this.remindsOf(4, "huanhuan", 26),
		reminding(6, this.lacksCold),
		reminding(9, this.lacksCold),
	];
	protected override closing = [
		hide(landingOf("shuji")),
		loop("wang_ye", "moans"),
		loop("huang_shang", "pities"),
		say(15),
		loop("wang_ye", "4229_14"),
		loop("huang_shang", "walk"),
		moveTo("huang_shang", 1, { x: -800 }),
		hide("huang_shang"),
	];
	protected override loss = [loop("huang_shang", "scolds"), loop("wang_ye", "caught"), say(14)];
	protected override revive = [];

	/** Somebody points to the window, unless it is open. */
	private get lacksCold(): Cue {
		return now(() => (this.given.has("chuanghu") ? [] : [say(25)]));
	}

	/** Who falls ill has nothing to celebrate: what the player has left him goes below the table. */
	private hidesAway(key: "ququ" | "jiangbei"): Cue {
		return now(() =>
			this.given.has(key) ? [] : [takeOff("wang_ye", key), hide(this.pathOf(key)), show(landingOf(key))],
		);
	}
}
