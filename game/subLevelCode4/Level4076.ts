import type { Node } from "../../engine";
import { does, type ItemTableEntry, itemTable, remark, right } from "../scripts/frames/give/itemTable";
import { MapStepFrame } from "../scripts/frames/give/MapStepFrame";
import {
	type Cues,
	closeView,
	hide,
	lookAt,
	loop,
	moveTo,
	openView,
	run,
	say,
	show,
} from "../scripts/frames/shared/cues";
import { middleOf } from "../scripts/toolkit/reach";

const TOWELS = ["red", "blue", "green"];

/** What must be done before she has her bath, in this order, each with what she says when only that is left, or to a player who is stuck. */
const CHORES = [
	["wrench", 36],
	["gloves", 20],
	...["bottle", "peel", "can", "sock"].map((rubbish) => [rubbish, 28] as const),
	...TOWELS.map((towel) => [towel, 29] as const),
	["mop>floor", 30],
	["brush", 31],
	["mop>foam", 32],
	["rag", 33],
	["tap", 34],
] as const;

/** A flooded bathroom: a plumber, then everything that a bathroom needs, and at last she may have her bath. */
export class Level4076 extends MapStepFrame {
	protected override introWaits = false;
	/** Where the last thing was let go, from the left. */
	private letGo = 0;
	protected override keeps = true;
	override readonly refusals = { nv: 22, "wrench>": 24, "brush>basin": 35 };
	config = itemTable("nv", {
		wrench: right(2, "4076_1", {
			spineName: "shi_fu",
			waits: 1.5,
			needs: ["xia_dan"],
			notYet: 24,
			after: [hide("water", "pipe"), moveTo("shi_fu", 0.8, { x: -1000 }), hide("shi_fu")],
		}),
		gloves: right(3, "idle2", { skin: "gloves", needs: ["xia_dan", "wrench"], notYet: [23, 25] }),
		bottle: this.tidies(3, "ljt", { appears: 1 }),
		peel: this.tidies(3, "ljt", { appears: 1 }),
		can: this.tidies(3, "ljt", { appears: 1 }),
		sock: this.tidies(3, "ljt", { appears: 1, speakId: 4 }),
		red: this.tidies(4, "rack", { before: this.hangs("red") }),
		blue: this.tidies(4, "rack", { before: this.hangs("blue") }),
		green: this.tidies(4, "rack", { before: this.hangs("green"), speakId: 5 }),
		"mop>floor": this.tidies(5, "floor", { stays: true, waits: 1, before: [hide("floor")], speakId: 6 }),
		brush: this.tidies(6, "toilet", { before: [loop("toilet", "idle2"), show("foam")], speakId: 7 }),
		"mop>foam": this.tidies(7, "foam", {
			waits: 1,
			stays: true,
			needs: ["gloves", "brush"],
			notYet: [20, 31],
			before: [hide("foam")],
			speakId: 8,
		}),
		rag: this.tidies(8, "basin", { waits: 1, before: [loop("basin", "idle2")], speakId: 9 }),
		tap: this.tidies(9, "bath", {
			needs: ["wrench", "gloves"],
			notYet: [26, 20],
			before: [loop("bath", "idle2")],
			speakId: 10,
		}),
		nv: right(11, undefined, {
			answerId: 10,
			spineName: "bath",
			needs: CHORES.map(([what]) => what),
			notYet: 37,
			before: [hide("nv"), show("bather")],
		}),
		flush: remark(38, { when: () => this.given.has("brush") && !this.given.has("mop>foam") }),
		phone: does(openView("sjPop")),
		xia_dan: { ...does(closeView("sjPop"), hide("phone"), show("shi_fu")), speakId: 12 },
	});
	/** The first chore that is left is the one to think of, and none that she would refuse by now. */
	protected override follows = [
		...[...new Map(CHORES.slice(1).map(([what, line]) => [line, what]))]
			.reverse()
			.map(([line, what]) => this.remindsOf(this.getAnswerId(what)?.needs ?? 0, what, line)),
		this.remindsOf(["xia_dan"], "wrench", 12),
		this.remindsOf(0, "xia_dan", 36),
	];
	protected override closing = [
		lookAt("bath"),
		hide("ljt"),
		show("dog"),
		moveTo("dog", 0.6, { x: 330 }),
		loop("dog", "idle2"),
		say(13),
		show("mud"),
		loop("bather", "idle2"),
		say(14),
	];

	/** Whoever has overlooked one thing hears which, since all the rest is clean. */
	protected override notYetOf(row: string, entry: ItemTableEntry): number | undefined {
		const left = new Set(CHORES.flatMap(([what, line]) => (this.given.has(what) ? [] : [line])));
		return row === "nv" && left.size === 1 ? [...left][0] : super.notYetOf(row, entry);
	}

	override locigCommon(item: Node | null, nearest: Node | null, key: string, data = ""): void {
		if (item) this.letGo = middleOf(item).x;
		super.locigCommon(item, nearest, key, data);
	}

	/** A towel hangs on the free hook that is nearest to where it was let go. */
	private hangs(towel: string): Cues {
		const hung = `${towel} on the rack`;
		const choose = run(() => {
			const all = TOWELS.flatMap((one) => this.thing(`${one} on the rack`) ?? []);
			const own = this.thing(hung);
			const free = all.filter((one) => !one.active);
			const away = (one: Node) => Math.abs(middleOf(one).x - this.letGo);
			const [nearest] = free.sort((a, b) => away(a) - away(b));
			if (own && nearest) [own.x, nearest.x] = [nearest.x, own.x];
		});
		return [choose, show(hung)];
	}

	/** Something that belongs elsewhere. She needs her gloves first. */
	private tidies(answerId: number, spineName: string, more: ItemTableEntry): ItemTableEntry {
		return right(undefined, undefined, { answerId, spineName, needs: ["gloves"], notYet: 20, ...more });
	}
}
