import { itemTable } from "../scripts/frames/give/itemTable";
import {
	type Cue,
	hide,
	loop,
	meanwhile,
	moveBy,
	now,
	say,
	show,
	start,
	turn,
} from "../scripts/frames/shared/cues";
import { SongTableFrame } from "./SongTableFrame";

/** Two who share a desk sing of a school day, until an exam paper comes. */
export class Level4078 extends SongTableFrame {
	protected override readonly tooEarly = 12;
	protected override readonly inAnyOrder = true;
	protected override readonly chimes = false;
	override readonly refusals = { "xiangpi>nvsheng": 13, "juanzi>nvsheng": 14, "qiu>xiaohai": 15 };
	readonly song = [3, 3, 2, 4, 3, 3, 3, 3.2];
	protected override readonly wholeSong = [3.4, 3.3, 2.1, 5.1, 3.3, 3.2, 3.2, 3];
	config = itemTable("", {
		xiangpi: this.sung(1, "4078_1", { spineName: "nansheng" }),
		nansheng: this.sung(2, undefined, {
			begins: [loop("nansheng", "4078_2")],
			before: [moveBy("nansheng", 0.4, { y: 70 })],
			after: [loop("nansheng", "idle"), meanwhile(moveBy("nansheng", 0.4, { y: -70 }))],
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

	/** The last two lines stand together: the second one uncoloured, until it is sung. */
	protected override shows(line: number): Cue {
		if (line < 7) return super.shows(line);
		return line > 7 ? show("lyric8") : now(() => [super.shows(7), hide("lyric8/sung"), show("lyric8")]);
	}
}
