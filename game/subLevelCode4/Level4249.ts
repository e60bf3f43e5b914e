import { following } from "../scripts/frames/give/itemTable";
import { PropBarFrame, type PropTableEntry } from "../scripts/frames/give/PropBarFrame";
import { answer, type Cues, loop, say, show } from "../scripts/frames/shared/cues";

const item = (
	iconName: string,
	answerId: number,
	spineAnim: string | undefined = "idle2",
	more: Partial<PropTableEntry> = {},
): PropTableEntry => ({
	iconName,
	answerId,
	speakId: answerId + 1,
	spineName: `nv${answerId}`,
	spineAnim,
	...more,
});

/** Twelve flat mates wait for their parcels; some for more than one. */
export class Level4249 extends PropBarFrame {
	protected introWaits = false;
	/** It doesn't stay before what the doors say. */
	protected intro = [answer(1)];
	protected follows = [following(["1", "4", "5"], loop("nv1", "idle8"))];
	config = {
		1: item("按摩椅", 1, "", { skin: "yi_zi" }),
		2: item("手术刀", 11, "idle2", { before: [show("nan")] }),
		3: item("手机", 12),
		4: item("按摩仪", 1),
		5: item("泡脚桶", 1, "idle3"),
		6: item("宣传单", 2),
		7: item("相机", 7),
		8: item("平板", 7, "idle3"),
		9: item("跑步机", 3),
		10: item("麦克风", 4),
		11: item("化妆品", 5, "idle3"),
		12: item("粉衣服", 5, "idle2", { skin: "dress" }),
		13: item("精神药物", 6),
		14: item("防狼喷雾", 8, "idle2", { before: [show("lang")] }),
		15: item("游戏机", 9),
		16: item("周边", 10),
	};

	/** The last thing in the heap is for all of them. */
	protected closing = [
		loop("nv2", "digs"),
		say(14),
		show("courier"),
		...Array.from({ length: 12 }, (_, i) => loop(`nv${i + 1}`, "gasps")),
		say(15),
	];

	/** Whoever has everything is ticked off. */
	updateTipsArray(id: number): void {
		super.updateTipsArray(id);
		this.swap(`sign${id}`, `done${id}`);
	}

	/** With two things that she holds, a flat mate uses both. */
	protected actOf(entry: PropTableEntry): Cues {
		const held = Object.entries<PropTableEntry>(this.config).filter(
			([key, { spineName, spineAnim }]) => spineName === entry.spineName && spineAnim && this.given.has(key),
		);
		return super.actOf(held.length > 1 && entry.spineAnim ? { ...entry, spineAnim: "idle4" } : entry);
	}
}
