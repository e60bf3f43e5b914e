import {
	does,
	following,
	type ItemTableEntry,
	itemTable,
	remark,
	right,
	turned,
} from "../scripts/frames/give/itemTable";
import { MapStepFrame } from "../scripts/frames/give/MapStepFrame";
import {
	front,
	hear,
	hide,
	lookAt,
	loop,
	moveAll,
	moveBy,
	once,
	say,
	show,
	turn,
} from "../scripts/frames/shared/cues";

/** One of the paper balls: all three are one answer. */
const ball = (n: number): ItemTableEntry =>
	right(14, undefined, { spineName: "ljt", answerId: 11, before: [show(`ljt/${n}`), hide(`paper${n}`)] });

/**
 * A baker's wife has let the pizza man in, and her husband is on his way. Cloths turn all that tells of the visitor into
 * something else; his shoes at the door come last.
 */
export class Level4132 extends MapStepFrame {
	protected override keeps = true;
	protected override progress = "wdj";
	/** The paper balls have nothing to do with the guest, and the shoes come when the bar is empty. */
	protected override get reached(): number {
		return Math.min(10, this.count - (this.isFound(11) ? 1 : 0));
	}
	protected override intro = [hear(19), say(1, 2)];
	config = itemTable("", {
		pizza: turned(3),
		balloons: turned(4),
		gift: turned(5),
		candles: turned(6, { before: [hide("huoyan")] }),
		photo: turned(7, { before: [show("paper3")] }),
		scooter: turned(8),
		parrot: turned(9),
		bone: right(12, "eats", { spineName: "dgr", appears: ["sausages"], answerId: 8 }),
		toilet: turned(11, { appears: ["matong"], answerId: 9 }),
		chuanglian: turned(13, { answerId: 10 }),
		ball1: ball(1),
		ball2: ball(2),
		ball3: { ...ball(3), appears: ["photo"] },
		shoes: turned(15, {
			warns: 26,
			answerId: 12,
			safeAfter: 11,
			early: [
				hear(20),
				hide("comes"),
				once("men", "opens"),
				// The poodle lies where he is about to stand.
				moveBy("dgr", 0.3, { x: -190 }),
				show("dalang"),
				loop("dalang", "hurt"),
				say(16),
			],
		}),
		sausages: { ...turned(10), answerId: 0 },
		matong: does(turn("matong")),
		comes: remark(27),
	});
	override readonly refusals = { comes: 27, paper1: 28, paper2: 28, paper3: 28, "cloth>matong": 29 };
	protected override readonly trueUntil = { 29: "matong" };
	protected override follows = [following(11, loop("jinlian", "ready"), say(23))];
	protected override closing = [
		hear(20),
		hide("comes"),
		once("men", "opens"),
		lookAt("men"),
		show("dalang"),
		// She comes out from behind the table.
		front("jinlian", "dalang"),
		moveAll(0.5, { jinlian: { x: 296, y: -310, scale: 1.22 }, dgr: { x: 180 } }),
		hide("wdj", "scooter", "parrot", "dgr", "sausages", "side table", "gift"),
		say(21),
		loop("jinlian", "denies"),
		say(17),
		loop("dalang", "gives"),
		loop("jinlian", "remembers"),
		say(18),
		// In the wardrobe, far on the left, somebody has heard it, and joins them.
		show("nan"),
		front("nan"),
		moveAll(0.7, { nan: { x: 126 }, jinlian: { x: 440 }, dalang: { x: 690 } }),
		say(24),
	];
}
