import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { type ItemTableEntry, itemTable, remark, right } from "../scripts/frames/give/itemTable";
import {
	hide,
	loop,
	meanwhile,
	moveBy,
	moveTo,
	now,
	say,
	show,
	sound,
	turn,
	wait,
} from "../scripts/frames/shared/cues";

/** The emperor wants to be taller, and every trick makes him grow a little. */
export class Level4279 extends ItemTableFrame {
	config = itemTable("nan", {
		xie: this.grows(11, { skin: "xie", begins: [show("gao1", "gao2")] }),
		daqi: this.grows(12),
		nai: this.grows(13),
		lanqiu: this.grows(14, {
			// A run-up to the wall and back.
			begins: [
				loop("nan", "runs"),
				moveTo("nan", 0.6, { x: -400 }),
				moveTo("nan", 0.6, { x: 175 }),
				meanwhile(wait(0.5), moveTo("denglong", 0.4, { x: 40, y: -212, angle: 75 })),
			],
		}),
		chuang: this.grows(15, { begins: [turn("chuang")] }),
		gongji: this.grows(16, { appears: ["chuang"] }),
		guapi: this.grows(17),
		xiedian: this.grows(18, { begins: [moveBy("nan", 0.3, { y: 30 })] }),
		miji: this.grows(19),
		bozi: this.grows(20, { skin: "bozi" }),
		nan: this.grows(21),
		mao: remark(24, { when: () => !this.given.has("dizi") }),
		// The cat has hung on to him all the time.
		dizi: this.grows(4, { begins: [moveBy("mao", 0.5, { x: 90, y: -60, angle: 58 }), hide("mao")] }),
	});
	protected override readonly asksFor = { nan: 23 };
	protected override intro = [say(1, 2)];
	protected override closing = [
		sound("boom"),
		loop("nan", "4279_5"),
		say(5),
		hide("denglong", "xiedian stays"),
		moveTo("nan", 0.2, { y: -250 }),
		loop("yizi", "idle2"),
		loop("gong_gong", "4279_5"),
		say(22),
	];

	private grows(line: number, more: ItemTableEntry = {}): ItemTableEntry {
		return right(line, `4279_${line}`, {
			effID: 6,
			...more,
			before: [now(() => [moveTo("nan", 0.5, { scale: 0.55 + this.stage * 0.049 })])],
		});
	}

	/** With a longer neck alone he doesn't grow. */
	private get stage(): number {
		return this.count - Number(this.given.has("bozi"));
	}
}
