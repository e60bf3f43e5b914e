import { itemTable } from "../scripts/frames/give/itemTable";
import { loop, moveBy, now, say, start, turn } from "../scripts/frames/shared/cues";
import { SongTableFrame } from "./SongTableFrame";

/** Two who share a desk sing of a school day, until an exam paper comes. */
export class Level4078 extends SongTableFrame {
	protected readonly tooEarly = 12;
	protected readonly inAnyOrder = true;
	readonly refusals = { "xiangpi>nvsheng": 13, "juanzi>nvsheng": 14 };
	protected song = [3, 3, 2, 4, 3, 3, 3, 3.2];
	config = itemTable("", {
		xiangpi: this.sung(1, "4078_1", { spineName: "nansheng" }),
		nansheng: this.sung(2, undefined, {
			begins: [loop("nansheng", "4078_2")],
			before: [moveBy("nansheng", 0.4, { y: 70 })],
			after: [moveBy("nansheng", 0.4, { y: -70 }), loop("nansheng", "idle")],
		}),
		chuanghu: this.sung(3, undefined, { before: [turn("chuanghu"), start("nvsheng", "4078_3")] }),
		xiaohai: this.sung(4, "4078_4", { spineName: "xiaohai" }),
		qiu: this.sung(5, "4078_5", {
			spineName: "nvsheng",
			before: [say(10, 11), start("nansheng", "4078_5")],
		}),
		dianshan: this.sung(6, undefined, { before: [moveBy("fengye", 3, { angle: -2160 })] }),
		// The paper ends the school day, and the song.
		juanzi: this.sung(7, "4078_7", {
			spineName: "nansheng",
			needs: 6,
			begins: [loop("nvsheng", "4078_8")],
			after: [now(() => [this.sings(8)])],
		}),
	});
}
