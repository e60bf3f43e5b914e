import type { Node } from "../../engine";
import { type ItemTableEntry, itemTable, landingOf, right } from "../scripts/frames/give/itemTable";
import { WatchedTableFrame } from "../scripts/frames/give/WatchedTableFrame";
import { hide, loop, moveBy, say, show } from "../scripts/frames/shared/cues";

/** Father prepares a birthday, and his daughter looks round the door now and then. */
export class Level4189 extends WatchedTableFrame {
	protected introWaits = false;
	protected waits = false;
	protected caught = 2;
	config = itemTable("nan", {
		balloon1: this.secret(this.one(1, 3, "qiqiu1")),
		balloon2: this.secret(this.one(1, 3, "qiqiu2")),
		balloon3: this.secret(this.one(1, 3, "qiqiu3")),
		popper1: this.secret(this.one(2, 4, "caidai1")),
		popper2: this.secret(this.one(2, 4, "caidai2")),
		popper3: this.secret(this.one(2, 4, "caidai3")),
		xiezhen: this.secret(right(5, "4189_5", { answerId: 3 })),
		clear: right(6, "4189_6", { answerId: 4, begins: [hide("zang")] }),
		zyifu: right(7, "4189_7", { answerId: 5, skin: "zyifu" }),
		tuoxie: right(8, "4189_8", { answerId: 6, skin: "tuoxie" }),
		gift: this.secret(right(9, "4189_9", { answerId: 7 })),
		crown: right(10, "4189_10", { answerId: 8, skin: "crown" }),
		shouji: right(11, "4189_11", { answerId: 9, needs: ["crown", "cake"], notYet: [14, 20] }),
		cake: this.secret(right(12, "4189_12", { answerId: 10, before: [show("dangao")] })),
	});
	protected closing = [
		hide(landingOf("clear"), "shadow"),
		moveBy("nan", 0.3, { x: -80 }),
		show("nv"),
		loop("nv", "4189_13"),
		say(13),
		loop("nan", "4189_14"),
		say(15),
		loop("nv", "idle"),
	];
	protected revive = [];

	/** She peeps round the frame at first; from then on nobody is at the door while nobody looks. */
	protected opening(): void {
		super.opening();
		this.after(this.visits.here, () => this.show("shadow", false));
	}

	/** What she would see is put back in time, unless he has it in his own hands. */
	locigCommon(given: Node | null, taker: Node | null, key: string, data = ""): void {
		const isSeen = this.isWatched && this.getAnswerId(key)?.safeWhile && taker?.name !== "nan";
		if (!isSeen || !this.takes(key, taker, data)) {
			super.locigCommon(given, taker, key, data);
			return;
		}
		this.refuser.refuse(taker, { reason: "early", lines: [21] });
		// Whoever takes a thing hides it after this.
		this.after(0, () => {
			if (given) given.active = true;
		});
	}

	/** One of three equal things: they count together. */
	private one(answerId: number, line: number, shown: string): ItemTableEntry {
		return right(line, undefined, { answerId, before: [show(shown)] });
	}
}
