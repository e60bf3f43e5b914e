import { show, wait } from "../scripts/frames/cues";
import type { PropTableEntry } from "../scripts/frames/PropBarFrame";
import { ToolTrayFrame, toolTable } from "../scripts/frames/ToolTrayFrame";

const tool = (
	answerId: number,
	part: "zhijia" | "shouzhang" | "shouzhi",
	more: Partial<PropTableEntry> = {},
): PropTableEntry => ({
	answerId,
	spineName: `shou_${part}`,
	spineAnim: [`4103_${answerId + 1}`, `idle4103_${answerId + 1}`],
	...more,
});

export const TOOLS_4103 = toolTable({
	指甲油: tool(12, "zhijia", { needs: ["锉刀"], safeAfter: 11 }),
	胶带: tool(3, "shouzhang", { needs: ["剃刀"] }),
	棉花: tool(1, "shouzhang"),
	镊子: tool(5, "shouzhi", { needs: ["鹰嘴钳"] }),
	剃刀: tool(2, "shouzhang"),
	冰块: tool(7, "shouzhi", { needs: ["纸巾"] }),
	锉刀: tool(11, "zhijia", { needs: ["指甲剪"], effID: 1003 }),
	芸楠白药: tool(8, "shouzhi", { needs: ["冰块"], effID: 1001 }),
	鹰嘴钳: tool(4, "shouzhi"),
	纱布: tool(9, "shouzhi", { needs: ["芸楠白药"] }),
	纸巾: tool(6, "shouzhi", { needs: ["镊子"] }),
	指甲剪: tool(10, "zhijia", { effID: 1002 }),
});

/** A manicure with twelve tools. The nail polish has to be the last of all. */
export class Level4103 extends ToolTrayFrame {
	protected total = 12;
	protected intro = [];
	config = TOOLS_4103;
	protected closing = [wait(1), show("yes"), wait(1.2)];
	protected loss = [show("close"), wait(1.2)];
}
