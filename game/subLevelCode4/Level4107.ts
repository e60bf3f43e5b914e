import { itemTable, right } from "../scripts/frames/give/itemTable";
import { MapStepFrame } from "../scripts/frames/give/MapStepFrame";
import {
	front,
	hide,
	lookAt,
	loop,
	meanwhile,
	moveAll,
	moveBy,
	moveTo,
	now,
	say,
	show,
	staysPut,
	swap,
} from "../scripts/frames/shared/cues";

/** Where the bride and the second bridesmaid belong. */
const STANDS = { xn: -25, bn2: 272 };

/** Ten things are wrong with a bride and her bridesmaids. Each right move is answered by its line. */
export class Level4107 extends MapStepFrame {
	protected override keeps = true;
	override readonly refusals = {
		"flower>bn1": 19,
		"bn2>bn3": 20,
		bn1: 11,
		bn2: 12,
		bn3: 13,
		xn: 14,
		bn4: 15,
	};
	config = itemTable("", {
		hat: right(1, undefined, { skin: "hat" }),
		xn: right(2, undefined, {
			before: [
				staysPut("xn", "bn2"),
				meanwhile(moveTo("xn", 0.4, { x: STANDS.xn })),
				meanwhile(moveTo("bouquet", 0.4, { x: STANDS.bn2 + 80 })),
				now(() => [loop("xn", "later"), ...(this.given.has("bouquet") ? [] : [loop("bn2", "keeps")])]),
				moveTo("bn2", 0.4, { x: STANDS.bn2 }),
			],
		}),
		razor: right(3, undefined, { before: [hide("bn1/leg hair")] }),
		heels: right(4, undefined, { before: [swap("xn/boots", "xn/heels")] }),
		fan: right(5, "idle2", {
			spineName: "bn3",
			skin: "fan",
			begins: [hide("fan", "fingers round fan")],
		}),
		dress: right(6, undefined, { skin: "dress" }),
		flower: right(7, undefined, { skin: "flower" }),
		bouquet: right(8, "idle2", {
			spineName: "bn2",
			skin: "bouquet",
			begins: [hide("bouquet", "fingers round bouquet")],
		}),
		bn4: right(9, "idle2"),
		ribbon: right(10, undefined, { skin: "ribbon" }),
	});
	protected override intro = [];
	/** One of the bridesmaids had another task today. */
	protected override closing = [
		// Beside them she would be seen in half.
		meanwhile(moveBy("bn3", 0.6, { x: -240 })),
		lookAt("xn"),
		loop("xn", "looks"),
		say(16),
		front("bn1"),
		loop("bn1", "hurries"),
		moveTo("bn1", 0.8, { x: -276, y: -390, scale: 1.16 }),
		moveAll(0.3, { xn: { x: 26 }, bn2: { x: 236 } }),
		loop("bn1", "cheers"),
		loop("xn", "marvels"),
		show("party"),
		say(17),
	];
}
