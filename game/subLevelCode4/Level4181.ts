import { does, type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import type { LineUp } from "../scripts/frames/give/lineUp";
import { MapStepFrame } from "../scripts/frames/give/MapStepFrame";
import { hear, hide, loop, moveBy, moveTo, say, show } from "../scripts/frames/shared/cues";

/** Ten sisters have seen who ate the cake. Each tells one thing about him, and the drawing looks more and more like somebody. */
export class Level4181 extends MapStepFrame {
	protected override waits = true;
	protected override keeps = true;
	override line = Array.from({ length: 10 }, (_, i) => `nv${i + 2}`);
	/** He would rather not be asked. */
	override readonly refusals = { "sock>": 23, tan: 22 };
	config = itemTable("", {
		hat: this.clue("hat", [2]),
		glasses: this.clue("glasses", [3, 4]),
		scarf: this.clue("scarf", [5]),
		brush: this.clue("brush", [6]),
		nose: this.clue("nose", [7, 8]),
		necktie: this.clue("necktie", [15, 9], { appears: ["glasses"] }),
		sock: right([10], "shows sock", { before: [loop("fei", "sniffs")], after: [loop("fei", "points")] }),
		lens: this.clue("lens", [11]),
		cupcake: this.clue("cupcake", [12, 13]),
		photo: right([16, 14], "shows photo", { appears: ["key"], before: [hear(20)] }),
		folder: { ...does(moveBy("folder", 0.3, { x: 140 }), hide("folder")), needs: ["cupcake"], notYet: 21 },
		key: { ...does(hear(19), hide("safe")), appears: ["folder"] },
	});
	protected override closing = [
		loop("tan", "sweats"),
		moveTo("tan", 0.5, { x: 200, y: -330 }),
		hide(
			...["nobody", "hat", "brush", "nose", "necktie", "cupcake"].map((part) => `board/${part}`),
			"sock stays",
		),
		show("board/he"),
		moveTo("board", 0, { scale: 1.16 }),
		say(17),
		loop("fei", "barks"),
		moveTo("fei", 0.6, { x: 50, y: -440 }),
		say(18),
	];

	protected override leaves(): LineUp {
		// The last one stays, to say who it was.
		return this.line.length ? { to: { x: -620 }, seconds: 0.8, goes: "walks" } : { to: {}, stays: "idle" };
	}

	/** A clue of the first sister in line: what the thief looked like appears in the drawing. */
	private clue(key: string, [line, ...others]: readonly number[], more: ItemTableEntry = {}): ItemTableEntry {
		return right(line, `shows ${key}`, {
			before: [show(`board/${key}`)],
			reply: others,
			waits: "until the reply",
			...more,
		});
	}
}
