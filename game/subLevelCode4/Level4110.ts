import type { Node } from "../../engine";
import { following, keyOf } from "../scripts/frames/give/itemTable";
import type { PropTableEntry } from "../scripts/frames/give/PropBarFrame";
import { ToolTrayFrame, toolsOf, toolTable } from "../scripts/frames/give/ToolTrayFrame";
import { hear, hide, inTheDark, loop, meanwhile, run, say, show, wait } from "../scripts/frames/shared/cues";

const tool = toolsOf(4110);
const CLOTH = "抹布";

/** What was left in the fridge: its answer, and what is said about it. */
const foods = {
	"3milk": 3,
	"4xigua": 4,
	"5cai": 5,
	"6mianbao": 6,
	"7gupjiang": 7,
	"8huanggua": 8,
	"9xiangjiaopi": 9,
	"10rou": 10,
};

/** The cloth takes something away, and is there for the next place. */
const wipes = (gone: string, notYet: number): Partial<PropTableEntry> => ({
	stays: true,
	notYet,
	begins: [meanwhile(wait(0.7), hide(gone))],
});

/** The tools for the empty fridge. Its cloth is used in three places. */
export const TOOLS_4110 = toolTable({
	喷枪: tool(11, "bx_wuzi"),
	上色剂: tool(20, "bx_podong", ["填充液"], { notYet: 46 }),
	刷子: tool(14, "bx_wuzi", ["清洁剂"], { notYet: 42 }),
	清新剂: tool(18, "bx_chouqi"),
	填充液: tool(19, "bx_podong"),
	去霉剂: tool(16, "bx_meiban"),
	铲子: tool(12, "bx_wuzi", ["喷枪"], { notYet: 40 }),
	清洁剂: tool(13, "bx_wuzi", ["铲子"], { notYet: 41 }),
	"抹布>wuzi": tool(15, "bx_wuzi", ["刷子"], wipes("wet", 43)),
	"抹布>meiban": tool(17, "bx_meiban", ["去霉剂"], wipes("froth", 44)),
	"抹布>podong": tool(21, "bx_podong", ["上色剂"], wipes("paint", 45)),
});

/** Nobody has opened grandfather's fridge for ten years. An archaeologist does. */
export class Level4110 extends ToolTrayFrame {
	protected override barWaits = true;
	protected override target = "wuzi";
	protected override intro = [];
	config: Readonly<Record<string, PropTableEntry>> = {
		bingxiang: {
			answerId: 1,
			spineName: "bingxiang_01",
			spineAnim: "idle2",
			begins: [hear(1001), hide("chu_shou"), loop("kao_gu", "looks")],
			speakId: 20,
			waits: false,
		},
		lajitong: { answerId: 2, spineName: "lajitong1", spineAnim: "idle2", speakId: 21, waits: false },
		...Object.fromEntries(
			Object.entries(foods).map(([food, answerId]) => [
				food,
				{
					answerId,
					speakId: 20 + answerId,
					spineName: "lajitong1",
					appears: ["bingxiang"],
					needs: ["lajitong"],
					notYet: 32,
					waits: false,
				},
			]),
		),
		...TOOLS_4110,
	};
	protected override follows = [
		following(
			["bingxiang", "lajitong", ...Object.keys(foods)],
			this.untilOver(
				inTheDark(hide("bingxiang_01", "lajitong1", "kao_gu", "ye_ye"), show("bingxiangSpine")),
				run(() => this.creterPro()),
			),
		),
	];
	protected override closing = [inTheDark(hide("bingxiangSpine"), show("2")), say(3, 4)];

	/** Why the cloth is of no use there by now. */
	protected override notYetOf(row: string, entry: PropTableEntry): number | undefined {
		if (row === "抹布>wuzi" && !this.given.has("喷枪")) return 47;
		if (row === "抹布>podong" && this.given.has("填充液")) return 48;
		return super.notYetOf(row, entry);
	}

	/** The cloth wipes what waits for it, wherever in the fridge it is let go. */
	protected override rowOf(key: string, target: Node | null, data = ""): string {
		const row = super.rowOf(key, target, data);
		const waits = (one: string) =>
			keyOf(one) === key && !this.given.has(one) && this.has(this.config[one]?.needs);
		return key !== CLOTH || (this.config[row] && waits(row))
			? row
			: (Object.keys(this.config).find(waits) ?? row);
	}
}
