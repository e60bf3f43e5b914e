import { does, itemTable } from "../scripts/frames/give/itemTable";
import { hide, loop, moveBy, say, show, swap } from "../scripts/frames/shared/cues";
import { SongTableFrame } from "./SongTableFrame";

/** From the back row a boy sings about the girl who sits in front: her braid, her marks, her idol. */
export class Level4055 extends SongTableFrame {
	protected song = [2.8, 2.8, 2.6, 2.6, 3, 2.8, 3.4];
	config = itemTable("nv", {
		mahua: this.sung(1, "4055_1", { skin: "mahua", from: { figure: "nan", full: "idle2", empty: "idle" } }),
		yanyaoshui: this.sung(2, "4055_2"),
		maozi: this.sung(3, undefined, {
			before: [moveBy("maozi", 0.3, { y: -34 })],
			after: [swap("maozi", "maozi2")],
		}),
		maozi2: this.sung(4, "4055_4", { before: [moveBy("maozi2", 0.3, { y: -50 })] }),
		shu: does(show("hua"), moveBy("hua", 0.5, { y: 60 })),
		hua: this.sung(5, "4055_1", {
			needs: ["shu", "maozi2"],
			before: [hide("maozi2"), moveBy("hua", 0.3, { scale: 0.5 })],
		}),
		shubao: does(show("shijuan")),
		shijuan: this.sung(6, "4055_7", { appears: ["shubao"], needs: ["hua"] }),
		lian: { ...does(hide("lian"), show("haibao")), needs: 6 },
		haibao: this.sung(7, "4055_8", { appears: ["lian"], after: [loop("nan", "4055_9"), say(22)] }),
	});
}
