import {
	does,
	type ItemTableEntry,
	itemTable,
	losing,
	opens,
	remark,
	right,
	tool,
} from "../scripts/frames/give/itemTable";
import { WarmingFrame } from "../scripts/frames/give/WarmingFrame";
import { aside, hear, hide, loop, moveTo, once, say, show, turn, wait } from "../scripts/frames/shared/cues";

/** An emperor freezes in his own cold palace, and twelve things are laid on him. */
export class Level4261 extends WarmingFrame {
	protected readonly coldest = -100;
	config = itemTable("nan", {
		ditan: this.covers(11),
		maojin: this.covers(12, { begins: [hide("eruanshi1")] }),
		shoupa: this.covers(13),
		chuanglian: this.covers(14),
		bu: this.covers(15),
		bin: this.covers(16, { appears: ["jiandao>mantou"] }),
		fuchen: this.covers(17),
		shuye: this.covers(18, { appears: ["jiandao>chuanghu"] }),
		zouzhe: this.covers(19),
		beizi: this.covers(20),
		jimao: this.covers(21, { appears: ["jiandao>huaping"] }),
		pifeng: this.covers(22),
		// It lies on the towel, and in the basin below once that is gone.
		eruanshi1: this.chills(3),
		eruanshi2: this.chills(3, { appears: ["maojin"] }),
		guizi: opens("guizi"),
		chuanghu: does(aside("latch"), turn("chuanghu"), show("shu_zhi")),
		shu_zhi: remark(28),
		"jiandao>mantou": { ...this.cuts("mantou"), appears: ["guizi"] },
		"jiandao>chuanghu": { ...this.cuts("shu_zhi"), needs: ["chuanghu"], notYet: 25 },
		"jiandao>huaping": this.cuts("huaping"),
	});
	override readonly refusals = {
		">mantou": 27,
		">huaping": 29,
		"eruanshi1>mantou": 27,
		"eruanshi2>mantou": 27,
		">eruanshi1": 26,
		">eruanshi2": 26,
	};
	protected override readonly trueUntil = { 27: "jiandao>mantou", 29: "jiandao>huaping" };
	protected override intro = [hear(5), wait(0.5), say(1)];
	protected override closing = [
		// It would lie before what covers him.
		hide("Touch/eruanshi2"),
		say(4),
		moveTo("nan", 0.3, { x: -110 }),
		show("mengtou"),
		moveTo("mengtou", 0.5, { y: -48 }),
		show("taijian"),
		once("taijian", "come"),
		loop("taijian", "looks"),
		say(23),
		moveTo("mengtou", 0.3, { y: 300, opacity: 0 }),
		loop("nan", "shouts"),
		say(24),
	];
	protected override revive = [];

	private covers(line: number, more: ItemTableEntry = {}): ItemTableEntry {
		return right(line, "4261_2", { effID: 7, ...more });
	}

	private chills(line: number, more: ItemTableEntry = {}): ItemTableEntry {
		return losing(line, "4261_14", { effID: 7, warns: 26, ...more });
	}

	/** The scissors make something out of it that can be laid on him, and are free again. */
	private cuts(what: string): ItemTableEntry {
		return tool(hear(6), what === "shu_zhi" ? hide(what) : turn(what));
	}
}
