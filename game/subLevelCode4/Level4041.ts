import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import {
	does,
	following,
	type ItemTableEntry,
	itemTable,
	remark,
	right,
} from "../scripts/frames/give/itemTable";
import {
	closeView,
	hear,
	hide,
	loop,
	moveTo,
	once,
	openView,
	say,
	show,
	turn,
	wait,
} from "../scripts/frames/shared/cues";

/** A fuel car and an electric car tell each other's faults, until one comes that needs neither. */
export class Level4041 extends ItemTableFrame {
	protected override total = 0;
	override readonly refusals = { "fan>xiao_shou": 23, "fan>you_che": 19, "fan>dian_che": 24 };
	config = itemTable("", {
		xian: this.electric(3),
		xuhang: this.electric(4),
		hengfu: this.electric(5),
		baodan: { ...does(openView("bao_dan")), stays: true },
		closeBaodan: this.electric(6, { begins: [closeView("bao_dan"), hide("baodan")] }),
		koudai: does(hide("koudai"), loop("xiao_shou", "idle2"), show("shouji")),
		shouji: { ...does(openView("shou_ji")), appears: ["koudai"], stays: true },
		closeShouji: this.electric(7, {
			begins: [closeView("shou_ji"), hide("shouji"), loop("xiao_shou", "idle")],
		}),
		zitu: this.electric(8),
		youxiang: this.fuel(9),
		// Both lamps are one fault.
		deng1: this.fuel(10, { answerId: 8, either: true }),
		deng2: this.fuel(10, { answerId: 8, either: true }),
		chetou: this.fuel(11, { answerId: 9 }),
		chepai: this.fuel(12, { answerId: 10 }),
		chepigu: this.fuel(13, { answerId: 11, begins: [hear(25), once("you_che", "4041_12")] }),
		zidong: this.fuel(14, { answerId: 12 }),
		"bright lamp": remark(29),
		fan: right(17, undefined, {
			answerId: 13,
			needs: 12,
			notYet: 23,
			spineName: "mi_che",
			spineAnim: "speak",
			rest: "speak",
		}),
	});
	protected override follows = [
		following(
			12,
			loop("you_che", "speak"),
			say(15),
			loop("you_che", "idle"),
			loop("dian_che", "speak"),
			say(16),
			loop("dian_che", "idle"),
			hear(26),
			loop("xiao_shou", "runs"),
			moveTo("xiao_shou", 0.8, { x: 560 }),
			hide("xiao_shou"),
			show("mi_che"),
			moveTo("mi_che", 1, { x: 0 }),
			hear(27),
		),
	];
	protected override intro = [say(1), say(2)];
	protected override closing = [
		moveTo("mi_che", 0.5, { x: 0, y: -510 }),
		hear(28),
		once("mi_che", "4041_15"),
		turn("zhuo_zi"),
		loop("mi_che", "speak"),
		say(18),
		loop("mi_che", "idle2"),
		loop("you_che", "gan_ga"),
		say(21),
		loop("dian_che", "wei_qu"),
		say(22),
		wait(0.3),
	];

	private electric(line: number, more: Partial<ItemTableEntry> = {}): ItemTableEntry {
		return this.blames("dian_che", "wei_qu", "you_che", line, more);
	}

	private fuel(line: number, more: Partial<ItemTableEntry> = {}): ItemTableEntry {
		return this.blames("you_che", "gan_ga", "dian_che", line, more);
	}

	/** What is wrong with it goes onto its list while the other one talks. */
	private blames(
		who: string,
		feels: string,
		other: string,
		line: number,
		more: Partial<ItemTableEntry>,
	): ItemTableEntry {
		return right(line, undefined, {
			slots: `${who}List`,
			before: [loop(other, "speak"), loop(who, feels)],
			after: [loop(who, "idle"), loop(other, "idle")],
			...more,
		});
	}
}
