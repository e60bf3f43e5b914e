import { does, type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import type { LineUp } from "../scripts/frames/give/lineUp";
import { MapStepFrame } from "../scripts/frames/give/MapStepFrame";
import { hear, hide, loop, moveBy, moveTo, say, show } from "../scripts/frames/shared/cues";

/** A clue of the first sister in line: what the thief looked like appears in the drawing. */
const clue = (key: string, lines: readonly number[], more: ItemTableEntry = {}): ItemTableEntry =>
	right(lines, `shows ${key}`, { before: [show(`board/${key}`)], ...more });

/** Ten sisters have seen who ate the cake. Each tells one thing about him, and the drawing looks more and more like somebody. */
export class Level4181 extends MapStepFrame {
	protected waits = true;
	protected keeps = true;
	line = Array.from({ length: 10 }, (_, i) => `nv${i + 2}`);
	config = itemTable("", {
		hat: clue("hat", [2]),
		glasses: clue("glasses", [3, 4]),
		scarf: clue("scarf", [5]),
		brush: clue("brush", [6]),
		nose: clue("nose", [7, 8]),
		necktie: clue("necktie", [15, 9], { appears: ["glasses"] }),
		sock: right([10], "shows sock", { before: [loop("fei", "sniffs")], after: [loop("fei", "points")] }),
		lens: clue("lens", [11]),
		cupcake: clue("cupcake", [12, 13]),
		photo: right([16, 14], "shows photo", { appears: ["key"], before: [hear(20)] }),
		folder: { ...does(moveBy("folder", 0.3, { x: 140 }), hide("folder")), needs: ["cupcake"], notYet: 21 },
		key: { ...does(hear(19), hide("safe")), appears: ["folder"] },
	});
	protected closing = [
		loop("tan", "sweats"),
		hide("board/nobody", "board/hat", "board/brush", "board/nose"),
		show("board/he"),
		say(17),
		loop("fei", "barks"),
		moveTo("fei", 0.6, { x: 120, y: -330 }),
		say(18),
	];

	protected leaves(): LineUp {
		// The last one stays, to say who it was.
		return this.line.length ? { to: { x: -620 }, seconds: 0.8, goes: "walks" } : { to: {}, stays: "idle" };
	}
}
