import { does, type ItemTableEntry, itemTable, losing, right } from "../scripts/frames/give/itemTable";
import { MapStepFrame } from "../scripts/frames/give/MapStepFrame";
import {
	front,
	hide,
	lookAt,
	meanwhile,
	moveBy,
	moveTo,
	once,
	say,
	show,
} from "../scripts/frames/shared/cues";

/** Somebody who has had nothing to do with work until the envelope came. */
const works = (line: number, more: ItemTableEntry = {}) => right(line, "idle2", more);

/** The holidays are over, but nobody in the noodle house moves. Ten red envelopes help; the boss must get none. */
export class Level4020 extends MapStepFrame {
	protected override keeps = true;
	protected override total = 0;
	protected override introWaits = false;
	config = itemTable("", {
		cook: works(2),
		awake: right(3, "idle3", { spineName: "cook", needs: ["cook"] }),
		waiter: works(4),
		knitter: works(5),
		photo: works(6),
		star: works(7, { appears: ["blind"] }),
		robot: works(8, { appears: ["till"] }),
		dog: works(9),
		neighbour: works(10, { appears: ["hammer"] }),
		rider: works(11, { appears: ["phone"] }),
		boss: losing(12, "pleased", { warns: 15, after: [once("boss", "4020_12")] }),
		blind: does(moveBy("blind", 0.25, { x: -200, opacity: -255 }), hide("blind")),
		till: does(hide("till")),
		phone: does(hide("phone")),
		hammer: does(hide("crack")),
	});
	protected override closing = [
		lookAt("cook"),
		say(13),
		lookAt("boss"),
		show("guests"),
		// It is the first to serve them.
		front("dog"),
		meanwhile(moveTo("dog", 0.5, { x: -112, y: -600 })),
		say(14),
	];
}
