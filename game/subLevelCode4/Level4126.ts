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
	type Cue,
	type Cues,
	hear,
	hide,
	lookAt,
	loop,
	meanwhile,
	moveBy,
	now,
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

/** What brings her down by one floor, whichever that is. */
const way = (
	key: string,
	answerId: number,
	line: number,
	how: string,
	more: ItemTableEntry = {},
): ItemTableEntry => right(line, `by ${key}`, { answerId, after: down(key, how), ...more });

/** So many ways lead down, and the last one only from the second floor. */
const WAYS = 8;

/** What lies below the grandmother waits until she has been heard: nobody leaves the baby behind. */
const BELOW = { needs: 4, notYet: 20 };

/** A woman leaves a smoking house of nine floors, each floor in another way; on the sixth, a baby comes with her. */
export class Level4126 extends MapStepFrame {
	protected override waits = true;
	protected override keeps = true;
	/** The view goes down with her, and then has both in it. */
	protected override comesNear = false;
	protected override intro = [hear(14), loop("smoke", "shakes"), say(1)];
	override readonly refusals = { nainai: 19, men: 22, "bei_dai>nz": 26 };
	config = itemTable("nz", {
		umbrella: way("umbrella", 1, 2, "dangles"),
		kite: way("kite", 2, 3, "dangles"),
		octopus: way("octopus", 3, 4, "climbs", { appears: ["men"] }),
		hat: way("hat", 4, 8, "dangles", {
			warns: 23,
			safeAfter: ["baby"],
			early: [say(6), loop("nz", "forgets"), this.fallsDown()],
		}),
		noodles: way("noodles", 5, 9, "climbs", {
			...BELOW,
			after: [
				// They hang where she is by now.
				now(() => [moveBy(ROPE, 0, { y: (5 - this.count) * FLOOR })]),
				...down("noodles", "climbs", ROPE),
			],
		}),
		bubbles: way("bubbles", 6, 10, "floats", BELOW),
		goose: way("goose", 7, 11, "dangles", BELOW),
		mattress: way("mattress", WAYS, 12, "sits", { either: true, needs: WAYS - 1, notYet: 27 }),
		baby: {
			answerId: 0,
			warns: 25,
			from: { figure: "nainai", full: "idle", empty: "without" },
			before: [wear("nainai", "free")],
			skin: "baby",
			speakId: 16,
			safeAfter: ["bei_dai"],
			early: [loop("nz", "isClimbed"), say(21, 7)],
		},
		bei_dai: { answerId: 0, spineName: "nainai", skin: "carrier", speakId: 15 },
		anchor: losing(17, "by anchor", { warns: 24, after: [this.fallsDown()] }),
		men: opens("men"),
		// Who lays it down there first has thought of it himself.
		"mattress>yard": way("mattress", WAYS, 12, "sits", {
			either: true,
			needs: WAYS - 1,
			notYet: 27,
			spineName: "nz",
			spineAnim: "laughs",
			before: [show(SOFT)],
			after: down("mattress", "sits", SOFT),
		}),
	});
	protected override follows = [following(3, say(5))];
	protected override closing = [
		hide("plates"),
		loop("nz", "idle"),
		loop("fireman", "speaks"),
		say(13),
		loop("nz", "laughs"),
		say(18),
	];
	protected override revive = [lookAt("nz", 0.3)];

	/** From her floor to the street. */
	private fallsDown(): Cue {
		return now(() => falls(WAYS - this.count));
	}
}
