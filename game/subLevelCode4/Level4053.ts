import { does, itemTable } from "../scripts/frames/give/itemTable";
import { closeView, hide, loop, moveTo, openView, say, show } from "../scripts/frames/shared/cues";
import { SongTableFrame } from "./SongTableFrame";

/** An old woman sings about her husband, who has been gone for long: since this morning. */
export class Level4053 extends SongTableFrame {
	protected song = [3.3, 3.3, 3.3, 3.3, 3, 3.8];
	config = itemTable("nv", {
		shizhong: this.sung(1, undefined, { before: [loop("shizhong", "4053_2")] }),
		xiangpian: this.sung(2, "4053_3", { after: [loop("nv", "sing"), show("zhao")] }),
		baozhi: { ...does(openView("xinwen")), needs: ["xiangpian"], notYet: 23 },
		baozhi2: this.sung(3, "sing", {
			needs: ["baozhi", "xiangpian"],
			before: [closeView("xinwen"), hide("baozhi")],
		}),
		weijin: this.sung(4, "sing", { skin: "weijin", either: true }),
		"weijin>beloved": this.sung(4, "sing", { spineName: "nv", either: true, before: [show("itches")] }),
		lian: this.sung(5, "4053_6", { before: [hide("lian")] }),
		kafei: this.sung(6, "4053_7", {
			// She makes room for him at the window.
			before: [hide("beloved"), moveTo("nv", 0.4, { x: -150 })],
			after: [loop("laoban", "4053_8"), say(22)],
		}),
	});
}
