import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { type ItemTableEntry, itemTable, losing, opens, right, tool } from "../scripts/frames/give/itemTable";
import { hear, hide, loop, moveAll, once, say, show, turn } from "../scripts/frames/shared/cues";

/** A beauty of ice stands in the sun, and whatever keeps the heat off goes over her. */
export class Level4261 extends ItemTableFrame {
	protected progress = "wenduji";
	readonly refusals = { nan: 28, "jiandao>banner": 31, "jiandao>boughs": 32 };
	config = itemTable("bing_ren", {
		pifeng: this.covers(22, 12),
		carp: this.covers(11, 1, { appears: ["jiandao>yu_qi"] }),
		sponge: this.covers(12, 2),
		ribbon: this.covers(13, 3, { appears: ["jiandao>li_wu"] }),
		scarf: this.covers(15, 5),
		bin: this.covers(16, 6),
		fuchen: this.covers(17, 7),
		shuye: this.covers(18, 8, { appears: ["jiandao>shu_zhi"] }),
		zouzhe: this.covers(19, 9),
		snowflake: this.covers(20, 10),
		jimao: this.covers(21, 11),
		umbrella: this.covers(14, 4),
		magnifier: losing(3, "4261_14", { warns: 29 }),
		hotDrink: losing(23, "4261_14", { warns: 30, appears: ["sponge"] }),
		gongjuxiang: opens("gongjuxiang"),
		"jiandao>yu_qi": { ...this.cuts("yu_qi"), appears: ["gongjuxiang"] },
		// Both fish hang on one string.
		"jiandao>lower fish": this.asWellAs("jiandao>yu_qi", this.cuts("yu_qi")),
		"jiandao>li_wu": tool(hear(6), turn("li_wu")),
		"jiandao>shu_zhi": this.cuts("shu_zhi"),
	});
	protected intro = [hear(5), say(1, 27)];
	protected closing = [
		hide("wenduji", "gongjuxiang", "Touch/hotDrink", "Touch/jiandao"),
		show("ping_wei"),
		once("ping_wei", "come"),
		say(4),
		loop("ping_wei", "4261_16"),
		say(24),
		moveAll(0.5, { nan: { x: -160 }, ping_wei: { x: 245 } }),
		loop("nan", "4261_17"),
		say(26),
	];
	protected loss = [hide("bing_ren/BONE_NODES"), loop("bing_ren", "4261_15"), loop("nan", "weeps"), say(25)];
	protected revive = [];

	/** The scissors get something that hangs too high, or is tied to something. */
	private cuts(what: string): ItemTableEntry {
		return tool(hear(6), hide(what));
	}

	private covers(line: number, answerId: number, more: ItemTableEntry = {}): ItemTableEntry {
		return right(line, "4261_2", { effID: 7, answerId, ...more });
	}
}
