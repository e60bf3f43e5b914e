import { following } from "../scripts/frames/give/itemTable";
import { PropBarFrame, type PropTableEntry } from "../scripts/frames/give/PropBarFrame";
import {
	answer,
	type Cue,
	type Cues,
	hide,
	loop,
	moveTo,
	now,
	say,
	show,
} from "../scripts/frames/shared/cues";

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

export const FLATMATES = Array.from({ length: 12 }, (_, i) => `nv${i + 1}`);
/** The line of the first one about a parcel for somebody else; those of the others follow. */
export const NOT_MINE = 30;

/** Twelve flat mates wait for their parcels; some for more than one. */
export class Level4249 extends PropBarFrame {
	protected override introWaits = false;
	/** It doesn't stay before what the doors say. */
	protected override intro = [answer(1)];
	/** A parcel is for one of them, however well it would suit another. */
	override readonly refusals = {
		"8>nv9": 19,
		...Object.fromEntries(FLATMATES.map((who, i) => [who, NOT_MINE + i])),
	};
	protected override follows = [following(["1", "4", "5"], loop("nv1", "idle8"))];
	config = {
		1: item("按摩椅", 1, "", { skin: "yi_zi", before: [this.asksOn(1, 16)] }),
		2: item("手术刀", 11, "idle2", { before: [show("nan")] }),
		3: item("手机", 12),
		4: item("按摩仪", 1, "idle2", { before: [this.asksOn(1, 16)] }),
		5: item("泡脚桶", 1, "idle3", { before: [show("bath"), this.asksOn(1, 16)] }),
		6: item("宣传单", 2),
		7: item("相机", 7, "idle2", { before: [this.asksOn(7, 18)] }),
		8: item("平板", 7, "idle3", { before: [this.asksOn(7, 18)] }),
		9: item("跑步机", 3),
		10: item("麦克风", 4),
		11: item("化妆品", 5, "idle3", { before: [this.asksOn(5, 17)] }),
		12: item("粉衣服", 5, "idle2", { skin: "dress", before: [this.asksOn(5, 17)] }),
		13: item("精神药物", 6),
		14: item("防狼喷雾", 8, "idle2", { before: [show("lang")] }),
		15: item("游戏机", 9),
		16: item("周边", 10),
	};

	/** The last thing in the heap is for all of them. */
	protected override closing = [
		say(14),
		hide("parcels", "dots"),
		show("courier", "emptied"),
		moveTo("courier", 0.4, { y: -10 }),
		...FLATMATES.map((who) => loop(who, "gasps")),
		say(15),
	];

	/** Who has ordered several things says so until the last one is there. */
	private asksOn(answerId: number, line: number): Cue {
		return now(() => (this.isFound(answerId) ? [] : [this.besides(answer(line))]));
	}

	/** Whoever has everything is ticked off, and no longer says what is the matter: there is room for other words. */
	override updateTipsArray(id: number): void {
		super.updateTipsArray(id);
		this.swap(`sign${id}`, `done${id}`);
		this.perform([hide(`matter${id}`)]);
	}

	/** With two things that she holds, a flat mate uses both. */
	protected override actOf(entry: PropTableEntry): Cues {
		const held = Object.entries<PropTableEntry>(this.config).filter(
			([key, { spineName, spineAnim }]) => spineName === entry.spineName && spineAnim && this.given.has(key),
		);
		return super.actOf(held.length > 1 && entry.spineAnim ? { ...entry, spineAnim: "idle4" } : entry);
	}
}
