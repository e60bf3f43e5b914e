import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { following, itemTable, landingOf, right } from "../scripts/frames/give/itemTable";
import {
	hide,
	loop,
	meanwhile,
	moveAll,
	moveTo,
	once,
	say,
	show,
	turn,
	wait,
} from "../scripts/frames/shared/cues";

/** A woman doesn't want the man whom her mother has chosen, and makes herself as plain as she can. */
export class Level4153 extends ItemTableFrame {
	protected override introWaits = false;
	protected override waits = false;
	protected override intro = [say(1, 2)];
	config = itemTable("nv", {
		yanjing: right(3, "4153_2"),
		jiaopu: right(4, "4153_3", { skin: "jiaopu", before: [show("jiaopu L", "jiaopu R")] }),
		rou: right(5, "4153_4", { skin: "rou", waits: 1 }),
		huolongguo: { answerId: 0, spineAnim: "4153_5", effID: 1003 },
		zi: right(6, "4153_5_2", { appears: ["huolongguo"] }),
		shengfaji: right(7, "4153_6", { before: [show("tuimao L", "tuimao R")] }),
		ya: right(8, "4153_7"),
		jiandao: right(9, "4153_8", { effID: 1002, skin: "tutou" }),
		yijia: right(10, "4153_9"),
		garlic: right(11, "4153_10", { skin: "garlic", after: [show("4153_10")] }),
		yifu: right(12, "4153_11", { skin: "waitao" }),
	});
	protected override follows = [following(1, loop("ma", "waits"), meanwhile(moveTo("ma", 0.3, { x: 284 })))];
	protected override closing = [
		wait(0.5),
		moveTo("ma", 0.6, { x: 620 }),
		hide("ma", landingOf("yijia")),
		turn("window"),
		show("nan"),
		once("nan", "come"),
		say(13),
		loop("nv", "4153_13"),
		loop("nan", "adores"),
		moveAll(0.5, { nan: { x: 138 }, nv: { x: -186 }, "4153_10": { x: -290 } }),
		say(14),
	];
}
