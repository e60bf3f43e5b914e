import type { Node } from "../../engine";
import { nameOf } from "../scripts/frames/give/OfferFrame";
import { ToolTrayFrame, toolsOf, toolTable } from "../scripts/frames/give/ToolTrayFrame";
import { hear, loop, moveTo, now, say, show, unseen, wait } from "../scripts/frames/shared/cues";

const tool = toolsOf(4102);

export const TOOLS_4102 = toolTable({
	小刀: tool(6, "jiao_sipi", ["剃刀", "抹布"], { notYet: [14, 19] }),
	高跟鞋: tool(11, "jiao_sipi", [], { warns: 20, safeAfter: 10 }),
	剃刀: tool(4, "jiao_jiaomao"),
	刮刀: tool(7, "jiao_sipi", ["抹布", "小刀"], { notYet: [22, 15] }),
	剔甲器: tool(2, "jiao_zhijia", ["指甲剪"], { notYet: 12 }),
	针刺: tool(9, "jiao_nongbao", ["镊子"], { notYet: 16 }),
	指甲剪: tool(1, "jiao_zhijia", [], { effID: 1002 }),
	镊子: tool(8, "jiao_nongbao", [], { speakId: 17 }),
	锉刀: tool(3, "jiao_zhijia", ["剔甲器"], { effID: 1003, notYet: 13 }),
	药膏: tool(10, "jiao_nongbao", ["镊子"], { warns: 21, safeAfter: ["针刺"], notYet: 16 }),
	抹布: tool(5, "jiao_sipi"),
});

/** A mermaid has had feet since this morning, and there is a ball tonight. The shoe has to be the last of all. */
export class Level4102 extends ToolTrayFrame {
	config = TOOLS_4102;
	override readonly refusals = { "高跟鞋>jiao": 20, "药膏>jiao": 21 };
	protected override closing = [wait(0.6), unseen(show("win")), say(3, 4)];
	/** She kicks, and says what hurt her: a shoe is on by then. */
	protected override loss = [
		now(() => (this.byOintment ? [] : [show("heel")])),
		loop("nvyou", "idle_shibai"),
		now(() => [say(this.byOintment ? 18 : 2)]),
		hear(1001),
		show("jiaoyin"),
		moveTo("jiaoyin", 0.15, { scale: 2.2 }),
	];

	private get byOintment(): boolean {
		return this._otherNode?.name === "药膏";
	}

	/** What hurts does so on the foot that isn't ready, and nowhere beside it. */
	override takes(key: string, target: Node | null, data = ""): boolean {
		const isBeside = !!target && nameOf(target) !== "sore foot" && this.outcomeOf(key, target) === "lost";
		return !isBeside && super.takes(key, target, data);
	}
}
