import { itemTable, landingOf } from "../scripts/frames/give/itemTable";
import { hide, loop, moveBy, moveTo, say, show } from "../scripts/frames/shared/cues";
import { SongTableFrame } from "./SongTableFrame";

/** A Monday morning, sung: whatever can go wrong does, and then somebody looks at the calendar. */
export class Level4078 extends SongTableFrame {
	protected readonly tooEarly = 12;
	protected song = [3, 3, 2.6, 3, 3, 3, 3.4];
	config = itemTable("", {
		naozhong: this.sung(1, undefined, { before: [loop("naozhong", "idle2")] }),
		yashua: this.sung(2, "4078_2", { spineName: "nansheng" }),
		zhentou: this.sung(3, undefined, {
			before: [
				moveBy("zhentou", 0.3, { x: -18, y: 16, angle: 24, scale: -0.32 }),
				// It slips out from under his head.
				moveTo("wazi", 0.3, { x: -168, y: -238 }),
			],
		}),
		// He runs in his sleep.
		mianbao: this.sung(4, "4078_4", {
			spineName: "nansheng",
			begins: [hide(landingOf("yashua")), loop("beizi", "runs"), show("feng")],
			after: [hide("feng"), loop("beizi", "idle")],
		}),
		shoubiao: this.sung(5, "4078_5", {
			spineName: "nansheng",
			begins: [hide(landingOf("mianbao")), loop("nvsheng", "4078_6")],
			before: [say(10, 11)],
		}),
		gongjiaoche: this.sung(6, undefined, {
			before: [moveBy("gongjiaoche", 0.8, { x: 110, y: 30, scale: -0.8 }), hide("gongjiaoche")],
		}),
		rili: this.sung(7, "4078_7", {
			spineName: "nansheng",
			begins: [hide("rili"), loop("nvsheng", "4078_8")],
		}),
	});
}
