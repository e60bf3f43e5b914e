import type { Node } from "../../engine";
import { does, itemTable, remark } from "../scripts/frames/give/itemTable";
import { hide, loop, moveBy, moveTo, say, show, swap } from "../scripts/frames/shared/cues";
import { SongTableFrame } from "./SongTableFrame";

/** From the back row a boy sings about the girl who sits in front: her braid, her marks, her idol. */
export class Level4055 extends SongTableFrame {
	readonly song = [2.2, 2.1, 2.1, 2.1, 4, 2.1, 2.2];
	config = itemTable("nv", {
		mahua: this.sung(1, "4055_1", { skin: "mahua", from: { figure: "nan", full: "idle2", empty: "idle" } }),
		yanyaoshui: this.sung(2, "4055_2"),
		maoyi: this.sung(3, undefined, {
			notYet: 23,
			begins: [moveTo("maoyi", 0, { scaleY: 0.6 }), show("maoyi"), moveTo("maoyi", 0.3, { scaleY: 1.12 })],
			after: [swap("maoyi", "maoyi2")],
		}),
		maoyi2: this.sung(4, "4055_4", {
			notYet: 23,
			begins: [
				moveTo("maoyi2", 0, { scaleY: 1.12 }),
				swap("maoyi", "maoyi2"),
				moveTo("maoyi2", 0.3, { scaleY: 1.5 }),
			],
		}),
		shu: does(show("hua"), moveBy("hua", 0.5, { y: 60 })),
		hua: this.sung(5, "4055_1", {
			needs: ["shu", "maoyi2"],
			begins: [
				swap("hua", "in bloom"),
				moveTo("in bloom", 0, { scale: 0.6 }),
				moveTo("in bloom", 0.4, { scale: 1.5 }),
			],
		}),
		shubao: does(show("shijuan")),
		shijuan: this.sung(6, "4055_7", { appears: ["shubao"], needs: ["hua"], begins: [hide("maoyi2")] }),
		lian: { ...does(hide("lian"), show("haibao")), needs: 6 },
		haibao: this.sung(7, "4055_8", {
			appears: ["lian"],
			begins: [loop("nan", "4055_9")],
			after: [say(22)],
		}),
		bian_zi_L: remark(23),
		bian_zi_R: remark(23),
		nv: remark(23),
		nan: remark(24, { spineName: "nan" }),
	});

	/** Whoever touches the braids of which the first line tells means that line. */
	override locigCommon(given: Node | null, taker: Node | null, key: string, data = ""): void {
		if (key.startsWith("bian_zi") && this.takes("mahua", null)) {
			this.perform([hide("mahua")]);
			super.locigCommon(null, null, "mahua");
			return;
		}
		super.locigCommon(given, taker, key, data);
	}
}
