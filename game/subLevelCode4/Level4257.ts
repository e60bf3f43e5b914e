import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { type ItemTableEntry, itemTable, remark, right } from "../scripts/frames/give/itemTable";
import {
	hear,
	hide,
	loop,
	meanwhile,
	moveTo,
	now,
	say,
	show,
	sound,
	unseen,
	wait,
} from "../scripts/frames/shared/cues";

/** How far he has climbed after so many digs: the fifth brings him up by twice as much. */
const climbed = (dug: number) => dug * 34 + (dug > 4 ? 38 : 0);

/** A cook in the emperor's dungeon digs his way up and out, with whatever comes to hand. */
export class Level4257 extends ItemTableFrame {
	/** The next dig may begin as soon as he has climbed. */
	protected override waits = 1.6;
	override readonly refusals = { nv2: 18, "langan>nan1": 19, di: 20, shui: 20, stuck: 20, ">langan": 21 };
	protected override readonly trueUntil = { 20: "langan" };
	config = itemTable("nan1", {
		langan: right(3, undefined, { begins: [hide("di", "drops", "stuck")], waits: true }),
		// It comes out when something else holds the water back.
		stuck: remark(23),
		lingpai: this.digs(4),
		fazan: this.digs(5, { from: { figure: "nv2", wears: "fazan" } }),
		chanzi: this.digs(6),
		yanshu: this.digs(7),
		zhijiatao: this.digs(8, { from: { figure: "nv2", wears: "zhijiatao" } }),
		shougu: this.digs(9),
		shaozi: this.digs(10, { appears: ["langan"] }),
		kongwan: this.digs(11),
		dengzi: this.digs(12),
	});
	protected override intro = [say(1), unseen(hide("pic1")), say(2)];
	protected override closing = [unseen(hide("nan1", "nv2"), show("nan2", "outside")), say(13, 16)];
	protected override loss = [loop("nan1", "drowns"), moveTo("nan1", 0.5, { y: -350 }), say(15)];

	/** The tunnel grows. The fourth dig lets the water in, if nothing holds it back by then. */
	private digs(line: number, more: ItemTableEntry = {}): ItemTableEntry {
		const climbs = now(() => {
			const dug = this.count - (this.isFound(1) ? 1 : 0);
			return [
				loop("didao", `idle${dug}`),
				loop("heap", `idle${dug}`),
				meanwhile(moveTo("nan1", dug === 5 ? 0.8 : 0.5, { y: -370 + climbed(dug) })),
			];
		});
		const act = `4257_${line + 1}`;
		return right(line, act, {
			safeWhile: () => this.isFound(1) || this.count < 3,
			warns: 22,
			early: [
				loop("nan1", act),
				wait(0.8),
				sound("splash"),
				hear(14),
				hide("di", "drops", "stuck"),
				show("hong_shui"),
			],
			before: [climbs],
			...more,
		});
	}
}
