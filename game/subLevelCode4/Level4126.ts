import {
	following,
	type ItemTableEntry,
	itemTable,
	losing,
	opens,
	right,
} from "../scripts/frames/give/itemTable";
import { MapStepFrame } from "../scripts/frames/give/MapStepFrame";
import {
	type Cues,
	hear,
	hide,
	lookAt,
	loop,
	meanwhile,
	moveBy,
	say,
	show,
	takeOff,
	together,
	wait,
	wear,
} from "../scripts/frames/shared/cues";

/** How high a floor is. */
const FLOOR = 660;

/** The noodles hang from the railing, and the mattress lies where she comes down: they stay there. */
const [ROPE, SOFT] = ["long noodles", "laid mattress"];

/** She goes out to the balcony, down by one floor in some way that the scene shows on her, and in again. */
const down = (key: string, how: string, carrier = `nz/${key}`): Cues => [
	loop("nz", "walks"),
	moveBy("nz", 0.5, { x: 150 }),
	show(carrier),
	wear("nz", "aloft"),
	loop("nz", how),
	together([moveBy("nz", 1.6, { y: -FLOOR })], [lookAt("nz", 1.6)]),
	...([ROPE, SOFT].includes(carrier) ? [] : [hide(carrier)]),
	takeOff("nz", "aloft"),
	loop("nz", "walks"),
	moveBy("nz", 0.5, { x: -150 }),
	lookAt("nz", 0.3),
	loop("nz", "idle"),
];

/** She falls past so many floors. */
const falls = (floors: number): Cues => [
	moveBy("nz", 0.3, { x: 170 }),
	meanwhile(say(7)),
	together([moveBy("nz", 0.3 + 0.2 * floors, { y: -floors * FLOOR })], [lookAt("nz", 0.3 + 0.2 * floors)]),
	loop("nz", "lands"),
	// Not half off the screen.
	moveBy("nz", 0.2, { x: -130 }),
	lookAt("nz", 0.3),
	wait(1.2),
];

/** What brings her down from one floor, and from no other. */
const way = (
	key: string,
	floor: number,
	line: number,
	how: string,
	more: ItemTableEntry = {},
): ItemTableEntry =>
	right(line, `by ${key}`, { needs: floor - 1, notYet: 20, answerId: floor, after: down(key, how), ...more });

/** A woman leaves a smoking house of nine floors, each floor in another way; on the sixth, a baby comes with her. */
export class Level4126 extends MapStepFrame {
	protected waits = true;
	protected keeps = true;
	/** The view goes down with her, and then has both in it. */
	protected comesNear = false;
	protected intro = [hear(14), loop("smoke", "shakes"), say(1)];
	readonly refusals = { nainai: 19, men: 22 };
	config = itemTable("nz", {
		umbrella: way("umbrella", 1, 2, "dangles"),
		kite: way("kite", 2, 3, "dangles"),
		octopus: way("octopus", 3, 4, "climbs", { appears: ["men"] }),
		hat: way("hat", 4, 8, "dangles", {
			warns: 23,
			needs: 3,
			safeAfter: ["baby"],
			early: [say(6), loop("nz", "forgets"), ...falls(5)],
		}),
		noodles: way("noodles", 5, 9, "climbs", { after: down("noodles", "climbs", ROPE) }),
		bubbles: way("bubbles", 6, 10, "floats"),
		goose: way("goose", 7, 11, "dangles"),
		mattress: way("mattress", 8, 12, "sits", { either: true }),
		baby: {
			answerId: 0,
			needs: 3,
			notYet: 20,
			from: { figure: "nainai", full: "idle", empty: "without" },
			before: [wear("nainai", "free")],
			skin: "baby",
			speakId: 16,
			safeAfter: ["bei_dai"],
			early: [loop("nz", "isClimbed"), say(21, 7)],
		},
		bei_dai: { answerId: 0, spineName: "nainai", skin: "carrier", needs: 3, speakId: 15 },
		anchor: losing(17, "by anchor", { warns: 24, needs: 7, notYet: 20, after: falls(1) }),
		men: opens("men"),
		// Who lays it down there first has thought of it himself.
		"mattress>yard": way("mattress", 8, 12, "sits", {
			either: true,
			spineName: "nz",
			spineAnim: "laughs",
			before: [show(SOFT)],
			after: down("mattress", "sits", SOFT),
		}),
	});
	protected follows = [following(3, say(5))];
	protected closing = [
		hide("plates"),
		loop("nz", "idle"),
		loop("fireman", "speaks"),
		say(13),
		loop("nz", "laughs"),
		say(18),
	];
	protected revive = [lookAt("nz", 0.3)];
}
