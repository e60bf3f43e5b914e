import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import {
	following,
	type ItemTableEntry,
	itemTable,
	losing,
	remark,
	right,
} from "../scripts/frames/give/itemTable";
import {
	type Cues,
	hide,
	loop,
	moveBy,
	moveTo,
	now,
	say,
	show,
	sound,
	together,
	wait,
} from "../scripts/frames/shared/cues";

/** Patches of mist on the pane. */
const MIST = Array.from({ length: 7 }, (_, i) => `wu_${i + 1}`);

/** Three men want to see the beauty behind a pane that is all steamed up; one of them has told his wife that he works late. */
export class Level4263 extends ItemTableFrame {
	protected override intro = [say(1, 2)];
	override readonly refusals = { nan2: 18, nan3: 18 };
	config = itemTable("nan1", {
		xichenqi: this.clears(3),
		yangqipin: this.clears(4),
		fengshan: this.clears(5),
		chuwuji: this.clears(6),
		// What was stuck on the pane burns as well.
		dahuoji: this.clears(7, show("huo"), wait(0.7), hide("huo", "zhi_ban")),
		nuanfengji: this.clears(8),
		nan: { ...this.clears(9), spineName: "nan2", spineAnim: undefined, begins: [show("nan2")] },
		chuifengji: right(10, "4263_10", { needs: 7, notYet: 24, before: [hide("shuizhu")] }),
		maojin: right(11, "4263_11", { needs: ["chuifengji"], notYet: 25, before: [hide("boli")] }),
		shouji: right(12, "4263_12", {
			appears: 9,
			before: [moveTo("lian_zi", 0.6, { y: 505, scaleY: 0.02 }), hide("lian_zi")],
		}),
		// Before that there is only mist to be seen.
		lian_zi: remark(() => (this.count < 7 ? 23 : 22)),
		glass: remark(23, { when: () => this.count < 7 }),
		choufengji: losing(13, "4263_13", { reply: 26, warns: 21, before: [show("baoan"), hide("nan2")] }),
	});
	protected override follows = [following(7, say(17))];
	protected override closing = [
		loop("nv1", "4263_14"),
		say(14),
		loop("nan1", "4263_17"),
		loop("nan3", "4263_16"),
		loop("nan2", "4263_16"),
		say(16),
	];

	/** Nobody goes along with a guard if he can run. */
	protected override loss = [
		loop("nan1", "flees"),
		loop("nan3", "flees"),
		sound("steps"),
		together([moveBy("nan1", 0.7, { x: 460 })], [moveBy("nan3", 0.7, { x: -460 })]),
	];

	/** One patch of mist less, always in the same order. */
	private clears(line: number, ...first: Cues): ItemTableEntry {
		return right(line, `4263_${line}`, {
			before: [...first, now(() => [hide(MIST[MIST.length - this.count])])],
		});
	}
}
