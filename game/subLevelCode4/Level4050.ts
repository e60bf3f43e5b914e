import type { Node } from "../../engine";
import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { does, type ItemTableEntry, itemTable, losing, right, tool } from "../scripts/frames/give/itemTable";
import { either, hide, loop, meanwhile, moveTo, say, swap } from "../scripts/frames/shared/cues";

/** Two grandmothers quarrel about whom the baby likes best. */
export class Level4050 extends ItemTableFrame {
	protected introWaits = false;
	protected waits = false;
	protected keeps = true;
	readonly refusals = {
		"medal>popo": 20,
		"medal>waipo": 21,
		"medal>mao": 23,
		"medal>maoxian": 23,
		popo: 17,
		waipo: 18,
	};
	config = itemTable("popo", {
		glasses: right(2, "4050_1", { skin: "glasses" }),
		maoxian: tool(say(19)),
		jiandao: { ...does(swap("maoxian", "mao"), meanwhile(say(25))), spineName: "maoxian", waits: true },
		mao: right(3, "4050_2", {
			spineName: "baobao",
			needs: ["jiandao"],
			// Whoever wants it: it has made its choice.
			begins: [moveTo("mao", 0.3, { y: -120 }), hide("mao")],
		}),
		lajitong: right(4, "4050_3", { spineName: "waipo", before: [hide("lajitong")] }),
		scarf: right(5, "4050_4", { from: { figure: "waipo", wears: "weijin" }, skin: "weijin" }),
		television: right(6, "4050_5", { spineName: "waipo" }),
		ppkoudai: right(7, "4050_6", { spineName: "waipo", appears: ["scarf"], before: [hide("ppkoudai")] }),
		ppshuiyi: right(8, "4050_7", { spineName: "waipo" }),
		mahjong: this.game("dice"),
		dice: this.game("mahjong"),
		babyBottle: right(11, "4050_9", { spineName: "baobao", answerId: 9 }),
		shexiangji: right(12, "4050_10", { spineName: "baobao", answerId: 10 }),
		medal: losing(9, "4050_11", { spineName: "baobao", warns: 24 }),
	});
	/** Each of them needs something to play with. */
	private game(other: string): ItemTableEntry {
		const isFirst = () => !this.given.has(other);
		return right(10, "4050_8", {
			answerId: 8,
			spineName: "",
			begins: [either(isFirst, [meanwhile(say(22))])],
		});
	}

	/** What she wears herself is overlooked. */
	protected follows = [
		this.remindsOf(
			["glasses", "mao", "lajitong", "television", "ppshuiyi", "babyBottle", "shexiangji"],
			"scarf",
			26,
		),
	];
	protected closing = [
		meanwhile(moveTo("baobao", 0.4, { x: -25 })),
		meanwhile(moveTo("waipo", 0.4, { x: 222 })),
		loop("baobao", "4050_12"),
		say(13),
		loop("popo", "4050_13"),
		loop("waipo", "4050_13"),
		say(14),
		loop("popo", "4050_15"),
		loop("waipo", "4050_15"),
		say(16),
	];
	protected loss = [loop("popo", "4050_14"), loop("waipo", "4050_14"), say(15)];

	/** Each of them gets one thing to play with: who has hers leaves the other one alone. */
	takes(key: string, taker: Node | null, data = ""): boolean {
		const isPlaying = !!taker && !!this.figure(taker.name)?.animation?.startsWith("4050_8");
		return super.takes(key, taker, data) && !(isPlaying && this.getAnswerId(key)?.answerId === 8);
	}
}
