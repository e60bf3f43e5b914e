import { does, itemTable, right } from "../scripts/frames/give/itemTable";
import { closeView, hide, loop, moveTo, now, openView, say, show, wait } from "../scripts/frames/shared/cues";
import { SongTableFrame } from "./SongTableFrame";

/** An old woman sings about her husband, who has been gone for long: since this morning. */
export class Level4053 extends SongTableFrame {
	readonly song = [3.3, 3.3, 3.3, 3.3, 3, 3.8];
	config = itemTable("nv", {
		shizhong: this.sung(1, undefined, { before: [loop("shizhong", "4053_2")] }),
		xiangpian: this.sung(2, "4053_3", { after: [loop("nv", "sing"), show("zhao")] }),
		// She has found it once it is open, and sings when it is put away.
		baozhi: right(undefined, undefined, {
			spineName: "baozhi",
			answerId: 3,
			needs: ["xiangpian"],
			notYet: 23,
			before: [openView("xinwen")],
		}),
		baozhi2: {
			// In the film it stays open for a moment.
			...does(
				now(() => (this.isAgain ? [wait(1.5)] : [])),
				closeView("xinwen"),
				hide("baozhi"),
				loop("nv", "sing"),
			),
			after: [this.sings(3), this.shows(4)],
		},
		weijin: this.sung(4, "sing", { needs: ["baozhi2"], skin: "weijin", either: true }),
		"weijin>beloved": this.sung(4, "sing", {
			needs: ["baozhi2"],
			spineName: "nv",
			either: true,
			before: [show("itches")],
		}),
		lian: this.sung(5, "4053_6", { before: [hide("lian")] }),
		kafei: this.sung(6, "4053_7", {
			// She makes room for him at the window.
			before: [hide("beloved"), moveTo("nv", 0.4, { x: -150 })],
			after: [loop("laoban", "4053_8"), say(22)],
		}),
	});
}
