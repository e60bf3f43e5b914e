import { does, type ItemTableEntry, itemTable, remark, right } from "../scripts/frames/give/itemTable";
import { StepTableFrame } from "../scripts/frames/give/StepTableFrame";
import {
	type Cues,
	front,
	hear,
	hide,
	loop,
	moveBy,
	moveTo,
	say,
	show,
	takeOff,
	turn,
	wait,
	wear,
} from "../scripts/frames/shared/cues";

/** His wife is back early, and his friends can't leave: they become lamps and tables. */
export class Level4101 extends StepTableFrame {
	protected override intro = [hear(1001)];
	/** Everybody knows what he is good for. */
	override readonly refusals = {
		"laji>panzi": 36,
		"jiu1>nan-1": 38,
		"jiu2>nan-2": 39,
		"nan2zuo>nan-1": 30,
		"nan3>nan-1": 31,
		"nan1zuo>nan-2": 32,
		"nan3>nan-2": 33,
		"nan1zuo>nan-3": 34,
		"nan2zuo>nan-3": 34,
	};
	config = itemTable("lao_gong", {
		panzi: right(3, undefined, { begins: [hide("panzi")] }),
		"mabu>nan-1": this.wipes(4, "nan-1"),
		"mabu>nan-2": this.wipes(5, "nan-2"),
		jiu1: right(6, "4101_jiu", { spineName: "nan-1", from: { figure: "nan-1", wears: "jiu" } }),
		jiu2: right(7, "4101_jiu", { spineName: "nan-2", from: { figure: "nan-2", wears: "jiu" } }),
		laji: right(8),
		tuobu: right(9, undefined, { begins: [hide("shui")] }),
		"mabu>hunsha": this.wipes(10, "hunsha"),
		nan1zuo: this.disguise(11, "nan-1", ["mabu>nan-1", "jiu1"]),
		nan2zuo: this.disguise(12, "nan-2", ["mabu>nan-2", "jiu2"]),
		nan3: { ...this.disguise(13, "nan-3", undefined, show("cha_ji")), effID: 1002 },
		dong: remark(35, { when: () => !this.given.has("chuizi") }),
		gui_men: does(moveBy("gui_men", 0.5, { x: 130 }), hide("gui_men")),
		chuizi: right(14, undefined, { effID: 1002, begins: [turn("dong")], appears: ["gui_men"] }),
		shouji: right(15, "4101_13", { effID: 1003, skin: "phone" }),
		men: right(undefined, undefined, {
			warns: 37,
			safeAfter: 13,
			begins: this.opensDoor,
			early: [
				...this.opensDoor,
				...["nan-1", "nan-2", "nan-3"].map((friend) => loop(friend, "4101_jiu")),
				say(1),
			],
		}),
	});
	protected override closing = [
		loop("lao_po", "4101_2"),
		...this.hiccup,
		say(2),
		// She comes in to look at the lamp, and he gets between them.
		front("lao_po"),
		moveTo("lao_po", 0.6, { x: 276, y: -500, scale: 1.05 }),
		front("lao_gong"),
		moveTo("lao_gong", 0.4, { x: 52, y: -490, scale: 1 }),
		say(16),
		...this.hiccup,
		loop("lao_po", "4101_16"),
	];

	/** The lamp has had too much to drink. */
	private get hiccup(): Cues {
		return [moveBy("nan-2", 0.1, { y: 26 }), moveBy("nan-2", 0.1, { y: -26 }), say(17)];
	}

	private get opensDoor(): Cues {
		return [turn("men"), show("lao_po"), wait(0.6)];
	}

	/** The cloth is there for three. */
	private wipes(line: number, what: string): ItemTableEntry {
		return right(line, undefined, {
			stays: true,
			begins: [what === "hunsha" ? turn(what) : takeOff(what, "dangao")],
		});
	}

	/** A friend turns into furniture, and stays so. */
	private disguise(
		line: number,
		who: string,
		appears?: ItemTableEntry["appears"],
		...more: Cues
	): ItemTableEntry {
		return right(line, undefined, {
			spineName: who,
			skin: "jiaju",
			begins: [loop(who, "jiaju"), ...more],
			rest: "jiaju",
			appears,
		});
	}

	protected override initData(): void {
		super.initData();
		this.perform([wear("nan-1", "dangao"), wear("nan-2", "dangao")]);
	}
}
