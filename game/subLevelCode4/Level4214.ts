import { ToolTrayFrame, toolsOf, toolTable } from "../scripts/frames/give/ToolTrayFrame";
import { inTheDark, loop, moveBy, once, say, show, sound, swap, wait } from "../scripts/frames/shared/cues";

const at = toolsOf(4214);
/** A tool at work, as a rule after the one before it. */
const tool = (answerId: number, more: Parameters<typeof at>[3] = {}) => at(answerId, "4214_work", [], more);

export const TOOLS_4214 = toolTable({
	石膏钻头: tool(1),
	剪刀: tool(2, { needs: ["石膏钻头"], effID: 4 }),
	镊子: tool(3, { needs: ["剪刀"] }),
	水管: tool(4, { needs: ["镊子"] }),
	指甲钳: tool(5, { needs: ["水管"], effID: 4 }),
	锉刀: tool(6, { needs: ["指甲钳"] }),
	针: tool(7, { warns: 32, safeAfter: ["指甲钳"] }),
	药膏: tool(8, { needs: ["针"] }),
	剃刀: tool(9, { warns: 33, safeAfter: ["针"] }),
	电动修脚器: tool(10, { needs: ["剃刀"], notYet: 34, effID: 5 }),
	护脚霜: tool(11, { needs: ["电动修脚器"] }),
	白色丝袜: tool(12, { needs: ["锉刀", "药膏", "护脚霜"] }),
});

/** A giant's foot is made ready for the ballet, tool by tool. Needle and razor hurt if they come too early. */
export class Level4214 extends ToolTrayFrame {
	protected override total = 0;
	protected override wish = 20;
	config = TOOLS_4214;
	protected override shuffled = true;
	protected override playsItself = false;
	protected override closing = [wait(0.5), inTheDark(show("ballet")), sound("cheer"), say(2)];
	protected override loss = [
		swap("jiao/blister", "jiao/wound"),
		loop("shi_fu", "gapes"),
		loop("owner", "howls"),
		moveBy("owner", 0.2, { y: 56 }),
		once("jiao_shi", "4214_16"),
		say(3),
	];
	protected override revive = [];
}
