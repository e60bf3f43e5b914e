import { type ItemTableEntry, remark } from "../scripts/frames/give/itemTable";
import { ToolTrayFrame, toolsOf, toolTable } from "../scripts/frames/give/ToolTrayFrame";
import { either, hide, loop, say, show, unseen, wait } from "../scripts/frames/shared/cues";

const tool = toolsOf(4103);

export const TOOLS_4103 = toolTable({
	指甲油: tool(12, "shou_zhijia", ["锉刀"], { safeAfter: 11, notYet: 10 }),
	胶带: tool(3, "shou_shouzhang", ["剃刀"], { notYet: 11 }),
	棉花: tool(1, "shou_shouzhang"),
	镊子: tool(5, "shou_shouzhi", ["鹰嘴钳"], { notYet: 12 }),
	剃刀: tool(2, "shou_shouzhang"),
	冰块: tool(7, "shou_shouzhi", ["纸巾"], { notYet: 13 }),
	锉刀: tool(11, "shou_zhijia", ["指甲剪"], { effID: 1003, notYet: 14 }),
	芸楠白药: tool(8, "shou_shouzhi", ["冰块"], { effID: 1001, notYet: 13 }),
	鹰嘴钳: tool(4, "shou_shouzhi"),
	纱布: tool(9, "shou_shouzhi", ["芸楠白药"], { notYet: 13 }),
	纸巾: tool(6, "shou_shouzhi", ["镊子"], { notYet: 16 }),
	指甲剪: tool(10, "shou_zhijia", [], { effID: 1002 }),
});

/** A manicure with twelve tools. The nail polish has to be the last of all. */
export class Level4103 extends ToolTrayFrame {
	protected override intro = [];
	config = {
		...TOOLS_4103,
		// Whoever meant the water on the finger hears why it's still there.
		棉花: { ...TOOLS_4103.棉花, after: [either(() => this.isWet, [say(18)])] },
		crab: remark(15),
		towel: remark(19, { when: () => !this.given.has("棉花") }),
		paw: remark(20),
	};
	protected override closing = [
		wait(1),
		unseen(show("yes"), hide("mirror", "his date", "manicurist")),
		say(1),
		loop("xue_guai", "startled"),
		say(2),
	];
	protected override loss = [show("close"), loop("manicurist", "scolds"), say(3)];

	private get isWet(): boolean {
		return this.given.has("镊子") && !this.given.has("纸巾");
	}

	/** What pinches the finger, or is in it, goes before anything else is done to it. */
	protected override notYetOf(row: string, entry: ItemTableEntry): number | undefined {
		const line = super.notYetOf(row, entry);
		// Once the mud has been wiped off, a tissue is meant for the finger, too.
		const isForFinger = line === 13 || (line === 16 && this.given.has("棉花"));
		if (!isForFinger || this.given.has("镊子")) return line;
		return this.given.has("鹰嘴钳") ? 17 : 12;
	}
}
