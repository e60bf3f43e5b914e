import { ToolTrayFrame, toolsOf, toolTable } from "../scripts/frames/give/ToolTrayFrame";
import { hide, say, show, unseen, wait } from "../scripts/frames/shared/cues";

const tool = toolsOf(4115);

export const TOOLS_4115 = toolTable({
	口红: tool(12, "zui"),
	眼影盘: tool(10, "yan", ["睫毛夹"], { notYet: 8 }),
	衣服: tool(14, "fa", [], { warns: 15, safeAfter: 13 }),
	粉扑: tool(5, "lian"),
	沐浴球: tool(1, "lian"),
	精华: tool(4, "doudou", ["药膏"], { notYet: 6 }),
	发绳: tool(13, "fa"),
	眉笔: tool(7, "meimao"),
	牙刷: tool(9, "zui"),
	美瞳: tool(6, "yan"),
	药膏: tool(3, "doudou", ["挤痘针"], { notYet: 5 }),
	睫毛夹: tool(8, "yan", ["美瞳"], { notYet: 7 }),
	挤痘针: tool(2, "doudou"),
	腮红: tool(11, "lian"),
});

/** Married for fifty years, and never a wedding photo: grandmother gets her dress at last, when all else is done. */
export class Level4115 extends ToolTrayFrame {
	protected override target = "tou";
	config = TOOLS_4115;
	/** The last white is the flash. */
	protected override closing = [wait(0.5), unseen(show("win")), say(3, 4), unseen()];
	protected override loss = [hide("apron", "hand", "waiting"), show("gown", "veil"), say(2)];
}
