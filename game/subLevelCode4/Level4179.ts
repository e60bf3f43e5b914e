import { itemTable, right } from "../scripts/frames/give/itemTable";
import { MapStepFrame } from "../scripts/frames/give/MapStepFrame";
import {
	type Cues,
	hear,
	hide,
	hurry,
	loop,
	moveBy,
	once,
	say,
	show,
	wait,
} from "../scripts/frames/shared/cues";

/** The door opens, and there he is. */
const comes = (line: number): Cues => [hear(19), once("door", "opens"), show("singer"), say(line)];

/** A neighbour comes within a minute and will sing for hours. A family hides, one of them in the wall. */
export class Level4179 extends MapStepFrame {
	protected total = 7;
	protected introWaits = false;
	protected keeps = true;
	protected intro = [hurry(60, ...comes(2), loop("singer", "sings"), show("notes"), hear(6), say(7)), say(1)];
	config = itemTable("hua", {
		coffee: right(8, ["drinks", "idle2"], { spineName: "mama", before: [hear(4)] }),
		mama: right(9, undefined, {
			spineName: "chuang",
			needs: ["coffee"],
			notYet: 15,
			rest: "hides",
			before: [hide("mama")],
		}),
		boy: right(10, undefined, { spineName: "yi_gui", rest: "hides", before: [hide("boy")] }),
		scissors: right(11, undefined, { rest: "cut", before: [hear(5)] }),
		chair: right(12, undefined, { rest: "chair", needs: ["scissors"], notYet: 16 }),
		girl: right(13, undefined, { rest: "girl", needs: ["chair"], notYet: 16, before: [hide("girl")] }),
		quilt: right(14, undefined, { rest: "quilt", needs: ["girl"], notYet: 16 }),
	});
	protected closing = [
		...comes(3),
		loop("singer", "sulks"),
		say(17),
		moveBy("singer", 0.8, { x: -420 }),
		say(18),
		wait(1),
	];
	protected revive = [];
}
