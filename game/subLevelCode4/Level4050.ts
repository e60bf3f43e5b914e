import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { does, type ItemTableEntry, itemTable, losing, right } from "../scripts/frames/give/itemTable";
import {
	answer,
	either,
	hide,
	loop,
	moveBy,
	once,
	say,
	show,
	sound,
	swap,
	turn,
	wait,
} from "../scripts/frames/shared/cues";

/** A mother-in-law and her daughter-in-law quarrel about who has eaten the last piece of meat. */
export class Level4050 extends ItemTableFrame {
	protected override introWaits = false;
	protected override waits = false;
	protected override keeps = true;
	override readonly refusals = {
		"ppshuiyi>xifu": 20,
		"nvshuiyi>xifu": 21,
		popo: 18,
		xifu: 19,
		nan1: 22,
		">popo": 26,
		">xifu": 27,
		">cao_dui": 28,
	};
	config = itemTable("popo", {
		fangchanzheng: right(2, "4050_2"),
		jiandao: {
			...does(sound("4050_jiandao"), wait(0.5), swap("cao_dui", "mao")),
			spineName: "cao_dui",
			waits: true,
		},
		mao: right(3, "4050_3", { needs: ["jiandao"], before: [hide("mao")], after: [show("maomi")] }),
		lajitong: right(4, "4050_4", { begins: [turn("lajitong")], skin: "yanjing" }),
		zhuozi: right(5, "4050_5", { begins: [moveBy("zhuozi", 0.5, { x: 640 }), hide("zhuozi")] }),
		nanzi: right(6, "4050_6", { spineName: "nan1", begins: [hide("nanzi"), show("nan1")] }),
		ppkoudai: right(7, "4050_7", { spineName: "xifu", before: [hide("ppkoudai")] }),
		ppshuiyi: right(8, "4050_8", { skin: "ppshuiyi" }),
		yinger: this.compared(25),
		nanziqinsheng: this.compared(24),
		zuoxiachuizi: right(11, "4050_11", {
			answerId: 9,
			begins: [sound("4050_chuizi"), wait(0.9), turn("dengzi")],
		}),
		shexiangji: right(12, "4050_12", { answerId: 10, spineName: "xifu" }),
		nvshuiyi: losing(9, "4050_9", { skin: "nvshuiyi", warns: 23, before: [loop("xifu", "glares")] }),
	});
	protected override intro = [say(1), say(17)];
	protected override closing = [
		loop("nan1", "owns"),
		say(13),
		loop("popo", "glares"),
		loop("xifu", "glares"),
		say(14),
		say(15),
	];

	/** As long as there is a table, the mother-in-law beats on it again after everything that she is given. */
	override getAnswerId(row: string): ItemTableEntry | undefined {
		const entry = super.getAnswerId(row);
		if (entry?.spineName !== "popo" || !entry.spineAnim || entry.isLose) return entry;
		return { ...entry, rest: row === "zhuozi" || this.given.has("zhuozi") ? "calmed" : "idle" };
	}

	/** The baby, and a photograph of his father at that age: with both of them everybody sees it. */
	private compared(alone: number): ItemTableEntry {
		const isBoth = () => ["yinger", "nanziqinsheng"].every((one) => this.given.has(one));
		return right(undefined, undefined, {
			answerId: 8,
			reply: 10,
			waits: "until the reply",
			before: [either(isBoth, [show("bing_li_2"), wait(3), hide("bing_li_2")], [answer(alone)])],
		});
	}
	protected override loss = [show("nv2"), once("nv2", "comes"), loop("nv2", "idle"), say(16)];
}
