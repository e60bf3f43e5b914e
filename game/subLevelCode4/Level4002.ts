import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { does, itemTable, landingOf, losing, opens, remark, right } from "../scripts/frames/give/itemTable";
import type { LineUp } from "../scripts/frames/give/lineUp";
import { hide, loop, moveTo, say, show, sound, turn, unseen } from "../scripts/frames/shared/cues";

/** Ten men at the door say that they are her husband, and a woman has something at home that sends each away. */
export class Level4002 extends ItemTableFrame {
	protected override total = 0;
	protected override keeps = true;
	protected override intro = [say(1)];
	protected override readonly allMayLose = true;
	override line = ["lg1", "lg2", "lg3", "lg4", "lg5", "lg6", "lg7", "lg8", "lg9", "lg10"];
	config = itemTable("", {
		jiuping: right(2, "move1"),
		dog: right([3, 14], "move1", { begins: [loop("lpNode", "4002_3"), show("gou")] }),
		liulian: right(4, "4002_4"),
		// She puts it away again: the next ones stand where she held it.
		money: right([5, 15], "move1", { appears: ["tanzi"], after: [hide(landingOf("money"))] }),
		yalin: right([6, 16], "4002_6"),
		shizhong: right(7, "move3", {
			appears: ["zhong1"],
			begins: [turn("shizhong")],
			effID: 20,
			after: [hide("shizhong")],
		}),
		fangchangzheng: right([9, 17], "move1", { appears: ["guizi"] }),
		fengmi: right(11, "4002_11", { effID: 21 }),
		liubingxie: right(10, "4002_10", { begins: [show("skates")], after: [hide("skates")] }),
		lajidai: right([13, 18], "move3", { appears: ["lajitong"] }),
		toubao: losing(12, "move3", {
			warns: 24,
			begins: [sound("ao"), show("yizhao")],
			after: [loop("lpNode", "despairs")],
		}),
		tanzi: opens("tanzi"),
		guizi: opens("guizi"),
		lajitong: opens("lajitong"),
		zhong1: does(hide("zhong1")),
		pai: remark(25, { spineName: "lpNode" }),
		men: remark(26, { spineName: "lpNode" }),
		wedding: remark(28, { spineName: "lpNode" }),
	});
	/** Nobody else is left: the clock isn't looked for by itself. */
	protected override follows = [this.remindsOf(9, "shizhong", 27)];
	protected override closing = [
		// The picture between them shows who he is.
		unseen(hide("tanzi", "lajitong", "guizi"), moveTo("wedding", 0, { x: -45, y: 340 }), show("laogong")),
		say(22, 23),
		loop("laogong", "shock"),
	];

	/** Each leaves by the door, and it is far away. */
	protected override leaves(): LineUp {
		return { to: { x: 246, y: -130, scaleX: 0.6, scaleY: 0.6 }, goes: "goes", comes: "walks", behind: true };
	}

	protected override between() {
		return [this.rest("lpNode")];
	}
}
