import { does, itemTable, remark } from "../scripts/frames/give/itemTable";
import {
	aside,
	type Cue,
	closeView,
	front,
	hide,
	loop,
	meanwhile,
	moveTo,
	now,
	openView,
	say,
	show,
	swap,
	turn,
	wait,
} from "../scripts/frames/shared/cues";
import { SongTableFrame } from "./SongTableFrame";

/** Seconds from ring to ring. */
const RINGS = 3;
/** Seconds of its line for which a letter stays open when the whole song comes again. */
const READ = 3;

/** A girl cries because nobody has written for three days; the song tells her what to do, and who hides behind the curtain. */
export class Level4043 extends SongTableFrame {
	protected override tooEarly = 25;
	override readonly refusals = { "tang>lian": 24 };
	protected override intro = [meanwhile(this.rings())];
	readonly song = [4.3, 4, 4.9, 4.2, 4.2, 4.2, 3.8, 4.5];
	config = itemTable("nv", {
		shouji: does(loop("shouji", "still"), openView("weixin")),
		closeWeiXin: this.sung(1, "4043_1", {
			needs: ["shouji"],
			before: [this.closes("weixin"), hide("shouji")],
		}),
		chouti: { ...does(turn("chouti"), show("xin", "open drawer")), needs: 1, notYet: 25 },
		xin: { ...does(openView("xinzhi")), needs: ["chouti"] },
		"open drawer": does(openView("xinzhi")),
		closeXin: this.sung(2, "4043_2", { before: [this.closes("xinzhi"), hide("xin", "open drawer")] }),
		"lower drawers": remark(26, { when: () => !this.given.has("chouti") }),
		xiangpi: this.sung(3, "4043_1", {
			spineName: "rijiben",
			before: [turn("rijiben"), loop("nv", "4043_1")],
		}),
		xiangpian: this.sung(4, "4043_5"),
		shizhong: this.sung(5, "4043_6", { before: [loop("shizhong", "idle2")] }),
		fangdajing: this.sung(6, "4043_7"),
		dianshi: { ...does(turn("dianshi"), openView("xinwen")), needs: 6, notYet: 25 },
		closeTV: this.sung(7, "4043_6", { needs: ["dianshi"], before: [this.closes("xinwen")] }),
		lian: does(swap("lian", "open curtain"), show("menkou")),
		tang: this.sung(8, "4043_12", {
			spineName: "nan",
			needs: ["closeTV", "lian"],
			begins: [
				// A sweet brings him out.
				show("nan"),
				front("nan"),
				loop("nv", "4043_13"),
				// He comes out with the cake.
				moveTo("nv", 0.4, { x: -72, y: -335, scale: 1.14 }),
				moveTo("nan", 0.4, { x: 168, y: -270, scale: 1.14 }),
			],
			after: [say(22)],
		}),
	});

	/** A letter that has been read goes; when the whole song comes again, it is seen while its line is sung. */
	private closes(view: string): Cue {
		return now(() => [this.isAgain ? meanwhile(wait(READ), closeView(view)) : closeView(view)]);
	}

	/** The telephone rings until it is looked at. */
	private rings(): Cue {
		return now(() => (this.given.has("shouji") ? [] : [aside("phone"), wait(RINGS), this.rings()]));
	}
}
