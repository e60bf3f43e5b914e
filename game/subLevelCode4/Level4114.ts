import type { ItemTableEntry } from "../scripts/frames/give/itemTable";
import { ToolTrayFrame, toolsOf, toolTable } from "../scripts/frames/give/ToolTrayFrame";
import { type Cues, hide, meanwhile, say, show, unseen, wait } from "../scripts/frames/shared/cues";

const tool = toolsOf(4114);
/** What bothers him first; the next wishes follow. */
const WISH = 20;

/** One tool after the other; the suit alone can be put on at any time, but only once is it safe. */
export const TOOLS_4114 = toolTable({
	刮眉刀: tool(4, "lian", ["花洒"]),
	润唇膏: tool(7, "lian", ["剃刀"]),
	剪刀: tool(1, "toufa"),
	西装: tool(15, "lian", [], { warns: 43, safeAfter: 14 }),
	花洒: tool(3, "toufa", ["泡泡球"], { notYet: 41 }),
	修剪器: tool(8, "bizi", ["润唇膏"]),
	泡泡球: tool(2, "toufa", ["剪刀"]),
	剃刀: tool(6, "lian", ["剃须泡沫"]),
	剃须泡沫: tool(5, "lian", ["刮眉刀"]),
	面膜: tool(10, "lian", ["黑头贴"], { before: [wait(1.2)] }),
	墨镜: tool(16, "mojing", ["西装"]),
	黑头贴: tool(9, "bizi", ["修剪器"]),
	粉底: tool(11, "lian", ["面膜"]),
	眉笔: tool(13, "lian", ["化妆棉"]),
	化妆棉: tool(12, "lian", ["粉底"]),
	发蜡: tool(14, "toufa", ["眉笔"]),
});

/** After ten years on a desert island a man goes to a class reunion. */
export class Level4114 extends ToolTrayFrame {
	protected override intro = [say(1, 2)];
	config = { ...TOOLS_4114, nest: { answerId: 0, stays: true, waits: false, speakId: 40 } };
	protected override closing = [wait(1.2), unseen(show("win")), say(3, 4, 5)];
	/** One thing after the other bothers him, and he says so as soon as the last one is mended: that is the order. */
	protected override readonly lacks = {
		jiao: Object.entries(TOOLS_4114)
			.sort(([, a], [, b]) => (a.answerId ?? 0) - (b.answerId ?? 0))
			.map(([row], i) => [row, WISH + i] as const),
	};
	protected override loss = [hide("rags"), show("suit"), say(6, 7)];

	protected override between(): Cues {
		return [meanwhile(this.saysWish("jiao"))];
	}

	/** Nothing but his wishes tells the order: whatever comes too early hears what comes first. */
	protected override notYetOf(row: string, entry: ItemTableEntry): number | undefined {
		return super.notYetOf(row, entry) ?? this.wishOf("jiao");
	}
}
