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
	right(14, undefined, { spineName: "ljt", answerId: 11, before: [show(`ljt/${n}`)] });

/** What turns back at the right moment. */
const SURPRISES = ["cake", "balloons", "gift", "candles", "banner", "cousin", "parrot", "toilet", "band"];

/** A surprise party isn't hidden yet, and he is on his way. Cloths turn all of it into something else; the door comes last. */
export class Level4132 extends MapStepFrame {
	protected keeps = true;
	protected progress = "wdj";
	protected intro = [hear(19), say(1, 2)];
	config = itemTable("", {
		cake: turned(3),
		balloons: turned(4),
		gift: turned(5),
		candles: turned(6, { before: [hide("huoyan")] }),
		banner: turned(7),
		cousin: turned(8),
		parrot: turned(9),
		bone: right(12, "eats", { spineName: "dgr", appears: ["sausages"], answerId: 8 }),
		toilet: turned(11, { appears: ["matong"], answerId: 9 }),
		band: turned(13, { answerId: 10 }),
		ball1: ball(1),
		ball2: ball(2),
		ball3: { ...ball(3), appears: ["banner"] },
		floor: turned(15, {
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
				say(16),
			],
		}),
		sausages: { ...turned(10), answerId: 0 },
		matong: does(turn("matong")),
		comes: remark(27),
	});
	readonly refusals = { comes: 27 };
	protected follows = [following(11, loop("jinlian", "ready"), say(23))];
	protected closing = [
		hear(20),
		hide("comes"),
		once("men", "opens"),
		lookAt("men"),
		show("dalang"),
		// She comes out from behind the table.
		front("jinlian", "dalang"),
		moveAll(0.5, { jinlian: { x: 296, y: -310, scale: 1.22 }, dgr: { x: 180 } }),
		say(21),
		hear(22),
		...SURPRISES.map((name) => loop(name, "idle")),
		hide("wdj"),
		show("party", "huoyan"),
		// The cousin jumps out of his tree, far on the left.
		lookAt("cousin", 0.5),
		moveBy("cousin", 0.25, { y: 70 }),
		moveBy("cousin", 0.25, { y: -70 }),
		say(24),
		// Meanwhile the two at the door have it to themselves.
		hide("band", "parrot", "dgr", "sausages", "side table", "gift"),
		lookAt("men", 0.7),
		loop("jinlian", "happy"),
		say(17),
		loop("jinlian", "remembers"),
		loop("dalang", "gives"),
		say(18),
	];
}
