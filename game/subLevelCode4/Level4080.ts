import { itemTable } from "../scripts/frames/give/itemTable";
import { hide, moveBy, moveTo, say, takeOff, wait, wear } from "../scripts/frames/shared/cues";
import { SongTableFrame } from "./SongTableFrame";

/** A cat sings to the white shape behind a curtain, with moon, fish and flower. */
export class Level4080 extends SongTableFrame {
	protected readonly tooEarly = 10;
	protected song = [2.7, 2.8, 2.6, 3.2, 3, 2.5, 3.4];
	config = itemTable("mao", {
		// The song comes twice, and the flower is only in its sixth line.
		yueliang: this.sung(1, undefined, {
			begins: [takeOff("mao", "hua")],
			before: [moveBy("yueliang", 0.8, { x: 60, y: 200 })],
		}),
		yu: this.sung(2, "4080_2", { spineName: "mao" }),
		yun: this.sung(3, undefined, { before: [moveTo("yun", 0.8, { scale: 1.5, opacity: 0 }), hide("yun")] }),
		gutou: this.sung(4, "4080_4", { spineName: "gou" }),
		maoxian: this.sung(5, "4080_5", { spineName: "mao" }),
		hua: this.sung(6, "4080_6", { spineName: "mao", begins: [wear("mao", "hua")] }),
		chuanglian: this.sung(7, "4080_7", {
			spineName: "mao",
			before: [hide("chuanglian"), wait(0.6)],
			after: [say(11)],
		}),
	});
}
