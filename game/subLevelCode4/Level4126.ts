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
	showOnly,
	takeOff,
	together,
	wait,
	wear,
} from "../scripts/frames/shared/cues";

/** How high a floor is. */
const FLOOR = 660;

/** She goes out to the balcony, down by one floor on what hangs from the railing, and in again. */
const DOWN: Cues = [
	loop("nz", "walks"),
	moveBy("nz", 0.5, { x: 150 }),
	wear("nz", "aloft"),
	loop("nz", "climbs"),
	together([moveBy("nz", 1.6, { y: -FLOOR })], [lookAt("nz", 1.6)]),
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

/** So many ropes lead down, and the last one only from the second floor. */
const ROPES = 8;

/** So many floors are above the grandmother. */
const ABOVE = 3;

/** What lies below the grandmother waits until she has been heard: nobody leaves the baby behind. */
const BELOW = { needs: 4, notYet: 20 };

/** A woman leaves a smoking house of nine floors, each floor by another rope; on the sixth, a baby comes with her. */
export class Level4126 extends MapStepFrame {
	protected override waits = true;
	protected override keeps = true;
	/** The view goes down with her, and then has both in it. */
	protected override comesNear = false;
	protected override intro = [hear(14), loop("smoke", "shakes"), say(1)];
	override readonly refusals = { "baby>nainai": 31, nainai: 19, men: 22, "bei_dai>nz": 26, ">bed": 28 };
	/** Nobody waves behind the door any more, and grandmother has the carrier. */
	protected override readonly trueUntil = { 22: ["octopus", 29], 31: ["bei_dai", 19] } as const;
	config = itemTable("nz", {
		scarf: this.rope("scarf", 1, 2),
		kite: this.rope("kite", 2, 3),
		octopus: this.rope("octopus", 3, 4, { appears: ["men"] }),
		hat: this.rope("hat", 4, 8, {
			needs: ABOVE,
			notYet: 20,
			warns: 23,
			safeAfter: ["baby"],
			early: [say(6), loop("nz", "forgets"), this.fallsDown()],
		}),
		noodles: this.rope("noodles", 5, 9, BELOW),
		gum: this.rope("gum", 6, 10, BELOW),
		snake: this.rope("snake", 7, 11, BELOW),
		nappies: this.rope("nappies", ROPES, 12, { needs: ROPES - 1, notYet: 27 }),
		baby: {
			answerId: 0,
			needs: ABOVE,
			notYet: 30,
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
	});
	protected override follows = [following(ABOVE, say(5))];
	protected override closing = [
		hide("plates"),
		loop("nz", "idle"),
		loop("fireman", "speaks"),
		say(13),
		loop("nz", "laughs"),
		say(18),
	];
	protected override revive = [lookAt("nz", 0.3)];

	/** Whatever becomes a rope: it hangs from the railing of her floor until there is the next one. */
	private rope(key: string, answerId: number, line: number, more: ItemTableEntry = {}): ItemTableEntry {
		const rope = `ropes/${key}`;
		return right(line, `by ${key}`, {
			answerId,
			before: [now(() => [moveBy(rope, 0, { y: (1 - this.count) * FLOOR }), showOnly(rope)])],
			after: DOWN,
			...more,
		});
	}

	/** From her floor to the street. */
	private fallsDown(): Cue {
		return now(() => falls(ROPES - this.count));
	}
}
