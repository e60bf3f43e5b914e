import { does, type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import { SpotTableFrame } from "../scripts/frames/give/SpotTableFrame";
import { hide, loop, moveTo, say, show, sound, wait } from "../scripts/frames/shared/cues";

/** Seven students of one room want a photograph together, and none of them is ready for it. */
export class Level4269 extends SpotTableFrame {
	protected override intro = [];
	config: Readonly<Record<string, ItemTableEntry>> = itemTable("", {
		1: right(1, "idle2", { spineName: "nv1", skin: "combed" }),
		2: right(2, "idle2", { spineName: "nv2" }),
		3: right(3, "idle2", { spineName: "nv3" }),
		4: right(undefined, "idle2", { spineName: "deng" }),
		// Her leg is in the way until she is moved aside.
		5: right(4, "idle2", { spineName: "nv4", skin: "shod", needs: ["nv4"], notYet: 10 }),
		6: right(5, "idle2", { spineName: "nv5", begins: [show("shoujijia")] }),
		7: right(6, "idle2", { spineName: "nv6" }),
		8: right(7, "idle2", { spineName: "nv7" }),
		nv4: does(loop("nv4", "stands"), moveTo("nv4", 0.5, { x: -30 })),
	});
	protected override closing = [
		say(8),
		sound("camera"),
		show("shan"),
		moveTo("shan", 0.5, { opacity: 0 }),
		hide("shan"),
		show("zhaopian"),
		wait(0.6),
		say(9),
	];
}
