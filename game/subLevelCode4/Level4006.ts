import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { does, type ItemTableEntry, itemTable, opens, right, tool } from "../scripts/frames/give/itemTable";
import {
	answer,
	hide,
	loop,
	moveBy,
	now,
	run,
	say,
	show,
	sound,
	turn,
	wear,
	write,
} from "../scripts/frames/shared/cues";

/** A girl finds a man in bathing trunks in the snow, and covers him with thirteen layers. */
export class Level4006 extends ItemTableFrame {
	protected override total = 0;
	protected override waits = false;
	/** The large half of the box doesn't go under what lies there already. */
	override readonly refusals = { "xiangzi1>man": 32, "jiandao>fir": 27, "jiandao>book": 28, girl: 30 };
	protected override readonly trueUntil = { 27: "jiandao>tree" };
	override readonly slots = "prop";
	private heat = 0;
	config: Readonly<Record<string, ItemTableEntry>> = itemTable("man", {
		xiangzi1: this.layer(14, { appears: ["jiandao>xiangzi"], when: () => !this.isSpoilt }),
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
		xiangzi: { answerId: 0, stays: true, speakId: 24 },
		"jiandao>xiangzi": tool(sound("cut"), hide("xiangzi")),
		"jiandao>gou": { ...tool(sound("cut")), needs: ["goubeizi"], notYet: 20 },
		"jiandao>dayan": tool(sound("cut"), wear("dayan", "plucked")),
		"jiandao>tree": tool(sound("cut"), turn("tree")),
		"jiandao>girl": { ...tool(sound("cut"), wear("girl", "short")), speakId: 21 },
		book: { ...does(sound("whoosh"), hide("book")), speakId: 23 },
		ye: { ...opens("ye"), appears: ["book"], begins: [sound("whoosh")] },
		// The sheep is on the first page only.
		"jiandao>ye": {
			answerId: 0,
			stays: true,
			before: [now(() => [answer(this.given.has("ye") ? 28 : 25)])],
		},
	});
	protected override closing = [
		say(15),
		// She steps back, and he is seen as well.
		moveBy("girl", 0.3, { x: -56 }),
		loop("girl", "shock"),
		say(16),
		say(17),
		show("jiangbei"),
		loop("dayan", "wins"),
		loop("girl", "glad"),
		say(18),
	];

	/** Whatever is laid on him makes it warmer. */
	private layer(line: number, more: ItemTableEntry = {}): ItemTableEntry {
		const warms = now(() => [write("heatLabel", `温度：${-100 + 10 * ++this.heat}°C`)]);
		return right(line, "shivers", { ...more, before: [warms] });
	}

	/** Without the cardboard beneath it, a layer answers nothing that is asked for. */
	override ruins(row: string): boolean {
		return !!this.config[row]?.answerId && row !== "xiangzi1" && !this.given.has("xiangzi1");
	}

	override getAnswerId(row: string): ItemTableEntry | undefined {
		const entry = super.getAnswerId(row);
		if (!this.ruins(row)) return entry;
		return { ...entry, answerId: 0, warns: this.isSpoilt ? 31 : 29, begins: [run(() => this.picture(row))] };
	}
}
