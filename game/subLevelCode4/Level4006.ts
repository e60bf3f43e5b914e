import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { does, type ItemTableEntry, itemTable, opens, right, tool } from "../scripts/frames/give/itemTable";
import {
	hide,
	loop,
	moveTo,
	now,
	say,
	show,
	sound,
	turn,
	unseen,
	wear,
	write,
} from "../scripts/frames/shared/cues";

/** A girl finds somebody quite white with cold by the road, and covers him with thirteen layers. */
export class Level4006 extends ItemTableFrame {
	protected total = 0;
	protected waits = false;
	readonly refusals = { "jiandao>fir": 27 };
	readonly slots = "prop";
	private heat = 0;
	config = itemTable("man", {
		xiangzi2: this.layer(2, { appears: ["jiandao>xiangzi"], needs: ["xiangzi1"], notYet: 22 }),
		eluanshi: this.layer(3),
		diTan: this.layer(4),
		goubeizi: this.layer(5, { from: { figure: "gou", wears: "goubeizi" } }),
		goumao: this.layer(6, { appears: ["jiandao>gou"] }),
		yumao: this.layer(7, { appears: ["jiandao>dayan"] }),
		bookbeizi: this.layer(8, { appears: ["ye"] }),
		nandayi: this.layer(9),
		yezi: this.layer(10, { appears: ["jiandao>tree"] }),
		hongYiFu: this.layer(11, { from: { figure: "girl", wears: "hongYiFu" } }),
		touFa: this.layer(12, { appears: ["jiandao>girl"] }),
		maojin: this.layer(13),
		xiangzi1: this.layer(14, { appears: ["jiandao>xiangzi"], safeAfter: 0 }),
		xiangzi: { answerId: 0, stays: true, speakId: 24 },
		"jiandao>xiangzi": tool(sound("cut"), hide("xiangzi")),
		"jiandao>gou": { ...tool(sound("cut")), needs: ["goubeizi"], notYet: 20 },
		"jiandao>dayan": tool(sound("cut")),
		"jiandao>tree": tool(sound("cut"), turn("tree")),
		"jiandao>girl": { ...tool(sound("cut"), wear("girl", "short")), speakId: 21 },
		book: { ...does(sound("whoosh"), hide("book")), speakId: 23 },
		ye: { ...opens("ye"), appears: ["book"], begins: [sound("whoosh")] },
		"jiandao>ye": { answerId: 0, stays: true, speakId: 25 },
	});
	protected closing = [
		say(15),
		unseen(hide("man", "prop"), show("shui")),
		say(16),
		loop("girl", "shock"),
		say(17),
		unseen(
			hide("shui", "ye", "sled"),
			show("fridge", "xiao"),
			moveTo("gou", 0, { x: -20, y: -345 }),
			moveTo("dayan", 0, { x: 215, y: -300 }),
		),
		write("heatLabel", "冰箱：-18度"),
		loop("girl", "glad"),
		say(18),
	];

	/** Something that is laid on him. The cardboard must lie there first: it doesn't go under anything. */
	private layer(line: number, more: ItemTableEntry = {}): ItemTableEntry {
		const warms = now(() => [write("heatLabel", `温度：${-100 + 10 * ++this.heat}度`)]);
		return right(line, "shivers", {
			safeAfter: ["xiangzi1"],
			warns: 26,
			early: [warms, loop("girl", "shock"), say(19)],
			...more,
			before: [warms],
		});
	}
}
