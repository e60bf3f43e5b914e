import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { type ItemTableEntry, itemTable, remark, reminding, right } from "../scripts/frames/give/itemTable";
import {
	either,
	hide,
	loop,
	meanwhile,
	moveTo,
	now,
	say,
	show,
	sound,
	unseen,
} from "../scripts/frames/shared/cues";

/** A thief digs his way into a bank with whatever comes to hand. */
export class Level4257 extends ItemTableFrame {
	readonly refusals = { nv2: 18 };
	/** What she wears herself is overlooked. */
	protected follows = [
		reminding(
			["tools", "badge", "spoon", "yanshu", "shougu", "shaozi", "bucket", "drum"],
			either(() => this.count === 10, [], [meanwhile(say(19))]),
		),
	];
	config = itemTable("nan1", {
		nan1: remark(20),
		tools: right(3, "4257_4", { before: [hide("shui")] }),
		badge: this.digs(4),
		safetyPin: this.digs(5, { from: { figure: "nv2", wears: "safetyPin" } }),
		spoon: this.digs(6),
		yanshu: this.digs(7),
		zhijiatao: this.digs(8, { from: { figure: "nv2", wears: "zhijiatao" } }),
		shougu: this.digs(9),
		shaozi: this.digs(10, { appears: ["tools"] }),
		// It catches no jet, but carries earth.
		bucket: this.digs(11, { needs: ["tools"], notYet: 21 }),
		drum: this.digs(12),
	});
	protected intro = [say(1, 2)];
	protected closing = [
		say(17),
		unseen(hide("nan1", "yanshu stays", "tools stays", "bucket stays"), show("jing_cha_ju")),
		say(13, 14, 16),
	];
	protected loss = [hide("shui"), loop("nan1", "drowns"), say(15)];

	/** He is dry as soon as the leak is closed. */
	protected idleOf(figure: string): string {
		return figure === "nan1" && this.isFound(1) ? "idle2" : super.idleOf(figure);
	}

	/** The tunnel grows. With the fourth piece it comes to the pipe, and the leak must be closed by then. */
	private digs(line: number, more: ItemTableEntry = {}): ItemTableEntry {
		const along = now(() => {
			const dug = this.count - (this.isFound(1) ? 1 : 0);
			return [loop("didao", `idle${dug}`), meanwhile(moveTo("nan1", 0.5, { x: -196 + dug * 38 }))];
		});
		return right(line, `4257_${line + 1}`, {
			safeWhile: () => this.isFound(1) || this.count < 3,
			warns: 22,
			early: [sound("splash"), show("hong_shui")],
			before: [along],
			...more,
		});
	}
}
