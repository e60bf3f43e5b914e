import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import {
	type Cues,
	front,
	hide,
	loop,
	moveBy,
	moveTo,
	now,
	once,
	run,
	say,
	show,
	start,
	wait,
	wear,
} from "../scripts/frames/shared/cues";

/** The bird moves up: there is a melon on his head. */
const UP: Cues = [moveBy("niao stays", 0.2, { y: 40 })];

/** A stuntman does a simple scene ten times, since the director is never content. */
export class Level4203 extends ItemTableFrame {
	override refusals = { nv: 31 };
	protected override introWaits = false;
	protected override soundsFirst = true;
	protected override intro = [say(1, 2)];
	config = itemTable("nan1", {
		mafengwo: this.take1(5, 3, { effID: 17 }),
		zhuantou: this.take1(6, 4, { effID: 18 }),
		razor: this.take1(7, 5, { skin: "tutou", begins: [wear("hui_fang", "tutou")] }),
		shoe: this.take1(8, 6, {
			begins: [wear("nv", "barefoot"), show("chouqi")],
			after: [hide("chouqi"), ...this.replay(6)],
		}),
		gua: this.take1(9, 7, { effID: 18, before: [now(() => (this.given.has("niao") ? UP : []))] }),
		chuang: this.take1(10, 8, {
			begins: [show("da_chuang", "bei_zi"), front("bei_zi"), moveBy("nan1", 0.1, { x: -90, y: 34 })],
			after: [
				moveBy("nan1", 0, { x: 90, y: -34 }),
				hide("da_chuang", "bei_zi"),
				show("xiao_chuang"),
				...this.replay(8),
			],
		}),
		yun: this.take1(11, 9, {
			effID: 19,
			begins: [show("yun_ti")],
			after: [hide("yun_ti"), show("yun_duo"), ...this.replay(9)],
		}),
		wa: this.take1(12, 10, { appears: ["chuang"] }),
		niao: this.take1(13, 11, { before: [now(() => (this.given.has("gua") ? UP : []))] }),
		zhituan: this.take1(14, 12, { begins: [start("nv", "throws", "idle")] }),
	});
	protected override closing = [
		say(16),
		front("ming_xing"),
		show("ming_xing"),
		once("ming_xing", "comes"),
		loop("ming_xing", "poses"),
		say(24),
		hide("xiao_chuang"),
		front("nan1"),
		moveTo("nan1", 0.4, { x: 20, y: -455 }),
		start("nan1", "idle4203_12"),
		wait(1.2),
	];

	/** He does it, and the screen shows it once more. */
	private take1(line: number, number: number, more: Partial<ItemTableEntry> = {}): ItemTableEntry {
		return right(line, `idle4203_${number}`, { after: this.replay(number), ...more });
	}

	private replay(number: number): Cues {
		return [
			run(() => this.hideAllduihua()),
			show("nan2"),
			loop("hui_fang", `idle4203_${number}`),
			wait(2.2),
			moveTo("nan2", 0.2, { scaleY: 0.02 }),
			hide("nan2"),
			moveTo("nan2", 0, { scaleY: 1 }),
		];
	}

	protected override between(): Cues {
		return [loop("nv", "4203_2"), say([3, 21, 22, 23][this.count % 4]), loop("nv", "idle"), say(4)];
	}
}
