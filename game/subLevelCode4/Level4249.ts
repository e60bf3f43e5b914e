import { type Cues, loop, run, say, show, wait } from "../scripts/frames/cues";
import { PropBarFrame, type PropTableEntry } from "../scripts/frames/PropBarFrame";

const item = (
	iconName: string,
	answerId: number,
	anim: string | undefined = "idle2",
	more: Partial<PropTableEntry> = {},
): PropTableEntry => ({ iconName, answerId, speakId: answerId + 1, spine: `nv${answerId}`, anim, ...more });

/** What the first flat mate does when her chair, too, is there. */
const rests = { before: [wait(1), loop("nv1", "idle8")] };

/** Twelve flat mates wait for their parcels; some for more than one. */
export class Level4249 extends PropBarFrame {
	protected total = 12;
	protected intro = [run(() => this.openEarly()), say(1)];
	config = {
		1: item("按摩椅", 1, "", { skin: "yi_zi", ...rests }),
		2: item("手术刀", 11, "idle2", { before: [show("nan")] }),
		3: item("手机", 12),
		4: item("按摩仪", 1, "idle2", rests),
		5: item("泡脚桶", 1, "idle3", rests),
		6: item("宣传单", 2),
		7: item("相机", 7),
		8: item("平板", 7, "idle3"),
		9: item("跑步机", 3),
		10: item("麦克风", 4),
		11: item("化妆品", 5, "idle3"),
		12: item("粉衣服", 5),
		13: item("精神药物", 6),
		14: item("防狼喷雾", 8),
		15: item("游戏机", 9),
		16: item("周边", 10),
	};

	/** The parcels can be given out while the first line is said; subtitles stand above the bar. */
	private openEarly(): void {
		this.hideMask();
		if (this.layerScript) this.layerScript.ziMu.y = -350;
	}

	/** Whoever has everything is ticked off. */
	updateTipsArray(id: number): void {
		super.updateTipsArray(id);
		this.swap(`sign${id}`, `done${id}`);
	}

	/** With two things that she holds, a flat mate uses both. */
	protected lookOf(entry: PropTableEntry): Cues {
		const held = Object.entries<PropTableEntry>(this.config).filter(
			([key, { spine, anim }]) => spine === entry.spine && anim && this.given.has(key),
		);
		return super.lookOf(held.length > 1 && entry.anim ? { ...entry, anim: "idle4" } : entry);
	}
}
