import {
	type ItemTableEntry,
	itemTable,
	meets,
	opens,
	remark,
	right,
} from "../scripts/frames/give/itemTable";
import { RectSceneFrame } from "../scripts/frames/give/RectSceneFrame";
import { front, inTheDark, loop, moveTo, run, say, show, wait, wear } from "../scripts/frames/shared/cues";
import { feelsWhereDrawn } from "../scripts/toolkit/felt";

/** What lies about only once the day has begun. */
const LATER = ["day"];

/** Husband and wife change places for a day: he gets the house, she gets the office. */
export class Level4056 extends RectSceneFrame {
	override readonly refusals = { nan: 18, nv: 19, baobao: 21, "nan>nv": 20, "nv>nan": 20 };
	config = itemTable("", {
		weiqun: right(3, "4056_3", {
			spineName: "nan",
			from: { figure: "nv", wears: "weiqun" },
			skin: "weiqun",
			reply: 20,
			after: [
				inTheDark(
					loop("nan", "idle"),
					show("pile", "baobao", "nine"),
					run(() => this.happened("day")),
				),
			],
			waits: true,
		}),
		yifu: this.hers(4, "4056_4", { skin: "yifu", appears: LATER }),
		diannao: this.hers(5, "4056_5", { skin: "diannao", from: { figure: "nan", wears: "bao" } }),
		huazhuangpin: this.hers(6, "4056_6", { skin: "huazhuangpin", appears: LATER }),
		guizi: { ...opens("guizi"), needs: 1, notYet: 16 },
		zhaopin: this.hers(7, "4056_7", { skin: "zhaopin", appears: ["guizi"] }),
		wan: this.his(8, "4056_8", { skin: "wan", appears: LATER, waits: true }),
		saoba: this.his(9, "4056_9", { appears: LATER, waits: true }),
		yigui: { ...opens("yigui"), needs: 1, notYet: 16 },
		weiqun2: this.his(10, "4056_10", { skin: "weiqun2", appears: ["yigui"] }),
		chouti: { ...opens("chouti"), needs: 1, notYet: 16 },
		zhangben: this.his(11, "4056_11", { appears: ["chouti"] }),
		baobao: remark(21),
		pile: remark(22),
		nan: this.changesBack("nv"),
		nv: this.changesBack("nan"),
	});
	protected override intro = [wear("nv", "weiqun"), say(1), say(2)];
	protected override closing = [
		inTheDark(show("six"), wear("nan", "kneels"), moveTo("nan", 0, { x: 176 }), moveTo("nv", 0, { x: -108 })),
		loop("nan", "4056_14"),
		say(14),
		loop("nv", "4056_14"),
		say(15),
		show("wash"),
		front("baobao"),
		moveTo("baobao", 0.4, { x: 36, y: -430 }),
		loop("baobao", "4056_14"),
		say(17),
	];

	/** Who opens the wardrobe close to his ear doesn't mean to bring him to her, which would lose. */
	protected override initData(): void {
		super.initData();
		for (const who of ["nan", "nv"]) {
			const figure = this.thing(who);
			if (!figure) continue;
			figure.shape = null;
			feelsWhereDrawn(figure);
		}
	}

	private hers(line: number, motion: string, more: Partial<ItemTableEntry> = {}): ItemTableEntry {
		return right(line, motion, { spineName: "nv", needs: 1, notYet: 16, ...more });
	}

	private his(line: number, motion: string, more: Partial<ItemTableEntry> = {}): ItemTableEntry {
		return right(line, motion, { spineName: "nan", needs: 1, notYet: 16, ...more });
	}

	/** They stand side by side: a small pull at one of them is no exchange yet. */
	private get areTogether(): boolean {
		const [nan, nv] = [this.thing("nan"), this.thing("nv")];
		return !!nan && !!nv && Math.abs(nan.x - nv.x) < 160;
	}

	/** Whoever goes to the other one ends the day. */
	private changesBack(spineName: string): ItemTableEntry {
		return meets(spineName, 10, {
			needs: 1,
			notYet: 16,
			warns: 20,
			when: () => this.count >= 9 || this.areTogether,
			early: [inTheDark(), loop("nv", "4056_12"), say(13), wait(0.8)],
		});
	}
}
