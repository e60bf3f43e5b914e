import { does, type ItemTableEntry, itemTable } from "../scripts/frames/give/itemTable";
import {
	closeView,
	front,
	hide,
	loop,
	moveTo,
	openView,
	say,
	show,
	turn,
	wear,
} from "../scripts/frames/shared/cues";
import { SongTableFrame } from "./SongTableFrame";

/** A girl cries because nobody has written for three days; the song tells her what to do, and who hides behind the curtain. */
export class Level4043 extends SongTableFrame {
	protected song = [3.2, 3.2, 3.2, 3.2, 3, 3.2, 3, 3.6];
	config = itemTable("nv", {
		shouji: does(openView("weixin")),
		closeWeiXin: this.sung(1, "4043_1", {
			needs: ["shouji"],
			before: [closeView("weixin"), hide("shouji"), wear("nan", "dry"), loop("nan", "peeps")],
		}),
		chouti: does(turn("chouti"), show("xin")),
		// The tray lies over the letter: three of its words want the eraser.
		xin: { ...does(openView("xinzhi"), front("Touch")), needs: ["chouti", "closeWeiXin"] },
		closeXin: this.readsLetter(),
		"xiangpi>xinzhi": { ...this.readsLetter(), spineName: "nv", stays: true },
		xiangpi: this.sung(3, "4043_1", {
			spineName: "rijiben",
			before: [turn("rijiben"), loop("nv", "4043_1")],
		}),
		xiangpian: this.sung(4, "4043_5"),
		shizhong: this.sung(5, "4043_6", { before: [loop("shizhong", "idle2")] }),
		fangdajing: this.sung(6, "4043_7"),
		dianshi: this.sung(7, "4043_6", { needs: 6, before: [turn("dianshi"), openView("xinwen")] }),
		closeTV: { ...does(closeView("xinwen")), needs: ["dianshi"] },
		lian: {
			...does(closeView("xinwen"), hide("lian"), wear("nan", "cake"), loop("nan", "4043_9")),
			needs: 7,
		},
		tang: this.sung(8, "4043_12", {
			spineName: "nan",
			needs: ["dianshi", "lian"],
			notYet: [23, 24],
			begins: [
				loop("nv", "4043_13"),
				// He comes out with the cake.
				moveTo("nv", 0.4, { x: -72, y: -335, scale: 1.14 }),
				moveTo("nan", 0.4, { x: 168, y: -270, scale: 1.14 }),
			],
			after: [say(22)],
		}),
	});

	/** She closes it, or has had its mistakes rubbed out. */
	private readsLetter(): ItemTableEntry {
		const before = [closeView("xinzhi"), hide("xin")];
		return this.sung(2, "4043_2", { needs: ["xin"], either: true, before });
	}
}
