import type { Node } from "../../engine";
import { following, type ItemTableEntry, itemTable, losing, right } from "../scripts/frames/give/itemTable";
import { MapStepFrame } from "../scripts/frames/give/MapStepFrame";
import {
	type Cue,
	hear,
	hide,
	loop,
	moveAll,
	moveBy,
	moveTo,
	now,
	run,
	say,
	show,
	turn,
	wear,
} from "../scripts/frames/shared/cues";

/** Two who can't stand each other get ready for a date. Each thing suits one of them, and only flawless dates succeed. */
export class Level4144 extends MapStepFrame {
	protected override waits = true;
	protected override intro = [loop("dazui", "shouts"), say(1), loop("dazui", "idle"), say(2, 3, 4)];
	config: Readonly<Record<string, ItemTableEntry>> = itemTable("", {
		quilt: right(5, undefined, {
			before: [moveBy("quilt", 0.4, { y: 400 }), hide("quilt"), loop("nan", "idle")],
		}),
		lollipop: right(6, "sucks", {
			spineName: "dazui",
			skin: "hushed",
			needs: ["quilt"],
			notYet: 30,
			// Now that it is quiet, she opens her door.
			after: [
				moveBy("dazui", 0.8, { x: -500 }),
				hide("dazui"),
				turn("her door"),
				moveTo("nv", 0, { x: 258, y: -150, scale: 0.8 }),
				show("nv"),
				loop("nv", "walk"),
				moveTo("nv", 0.7, { x: 216, y: -380, scale: 1.16 }),
				loop("nv", "idle"),
			],
		}),
		"razor>nan": this.suits("razor", 7, { appears: ["lollipop"] }),
		"razor>nv": this.spoils("razor", "nv", 8, "lollipop"),
		"comb>nan": this.spoils("comb", "nan", 9, "razor"),
		"comb>nv": this.suits("comb", 10, { appears: ["razor"] }),
		"heels>nan": this.spoils("heels", "nan", 11, "comb"),
		"heels>nv": this.suits("heels", 12, {
			appears: ["comb"],
			after: [moveTo("nv", 0.3, { scale: 1.24 })],
		}),
		"tie>nan": this.suits("tie", 13, { appears: ["heels"] }),
		"tie>nv": this.spoils("tie", "nv", 14, "heels"),
		"lipstick>nan": this.spoils("lipstick", "nan", 15, "tie"),
		"lipstick>nv": this.suits("lipstick", 16, { appears: ["tie"] }),
		"hat>nan": this.suits("hat", 17, { appears: ["lipstick"] }),
		"hat>nv": this.spoils("hat", "nv", 18, "lipstick"),
		"suit>nan": this.suits("suit", 19, { appears: ["hat"] }),
		"suit>nv": this.spoils("suit", "nv", 20, "hat"),
		"dress>nan": losing(21, "dress", { warns: 33, appears: ["suit"] }),
		"dress>nv": right(22, "dress", {
			warns: 34,
			skin: "dress",
			appears: ["suit"],
			safeAfter: 9,
			// The most beautiful dress doesn't hide what she and he look like by then.
			early: [wear("nv", "dress"), loop("nv", "quarrels"), say(35)],
		}),
	});
	/** She feels whether they are ready for it. */
	protected override follows = [
		following(
			["suit"],
			now(() => [say(this.count < 9 ? 32 : 31)]),
		),
	];
	protected override closing = [
		loop("nan", "loves"),
		loop("nv", "loves"),
		say(25, 26),
		moveTo("dazui", 0, { x: -10 }),
		// So that there is room to dance.
		moveAll(0.3, { nan: { x: -220 }, nv: { x: 112 } }),
		show("dazui"),
		loop("nan", "blows"),
		loop("nv", "dances"),
		hear(29),
		loop("dazui", "hears"),
		say(28),
	];
	protected override loss = [
		loop("nan", "quarrels"),
		loop("nv", "quarrels"),
		say(23, 24),
		hear(27),
		show("tx3"),
	];

	/** Somebody has got what was for the other one: the date will fail. */
	override ruins(row: string): boolean {
		return this.config[row]?.answerId === 0;
	}

	/** What is let go beside them is nobody's: a wrong gift can't be taken back. */
	override outcomeOf(key: string, target: Node): "safe" | "lost" {
		return ["nan", "nv"].some((who) => this.ruins(`${key}>${who}`)) ? "lost" : super.outcomeOf(key, target);
	}

	/** Whoever isn't flawless by then doesn't fit into the suit. */
	override getAnswerId(row: string, target: Node | null = null): ItemTableEntry | undefined {
		const entry = super.getAnswerId(row, target);
		if (row !== "suit>nan" || this.count >= 8) return entry;
		return { ...entry, answerId: 0, skin: undefined, spineAnim: "dress", speakId: 21 };
	}

	/** It is for this one. */
	private suits(thing: string, line: number, more: ItemTableEntry = {}): ItemTableEntry {
		return right(line, thing, {
			skin: thing,
			...more,
			after: [...(more.after ?? []), this.next(thing)],
		});
	}

	/** It isn't: that shows from now on, and spoils the date. */
	private spoils(thing: string, who: string, line: number, after: string): ItemTableEntry {
		return {
			...right(line, thing, { spineName: who, skin: `bad-${thing}`, after: [this.next(thing)] }),
			answerId: 0,
			appears: [after],
		};
	}

	/** Whoever has tried a thing, the next one comes. */
	private next(thing: string): Cue {
		return run(() => this.happened(thing));
	}
}
