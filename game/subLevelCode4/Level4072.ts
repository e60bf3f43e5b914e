import { type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import { MapStepFrame } from "../scripts/frames/give/MapStepFrame";
import { hide, lookAt, loop, moveTo, say, show } from "../scripts/frames/shared/cues";

/** A thing that stares from then on. */
const stares = (line: number, more: ItemTableEntry = {}) => right(line, "idle2", more);

/** The uncle rises in it, and keeps watch. */
const UNDER_THE_QUILT = right(11, undefined, {
	spineName: "monster",
	either: true,
	needs: ["aqiang"],
	notYet: 19,
	before: [hide("aqiang", "quilt"), show("monster")],
});

/** A burglar is at the door, and the uncle sleeps. Whatever gets a pair of eyes keeps watch; the door comes last. */
export class Level4072 extends MapStepFrame {
	protected override keeps = true;
	override readonly refusals = {
		gege: 17,
		xiaomei: 18,
		peeping: 20,
		"eyes>aqiang": 21,
		"eyes>sofa": 23,
		"eyes>monster": 23,
	};
	protected override intro = [say(1, 2)];
	config = itemTable("", {
		aqiang: right(3, "idle4072_2"),
		lamp: stares(4),
		cactus: stares(5),
		tv: stares(6),
		wardrobe: stares(7),
		broom: stares(8),
		bear: stares(9),
		clock: stares(10),
		quilt: UNDER_THE_QUILT,
		door: right(undefined, "idle2", {
			warns: 22,
			safeAfter: 9,
			early: [
				hide("peeping", "paws"),
				loop("door", "idle3"),
				moveTo("gege", 0.4, { x: 190 }),
				moveTo("xiaomei", 0.4, { x: 385 }),
				lookAt("door"),
				say(12),
				loop("gege", "idle4072_12"),
				loop("xiaomei", "idle4072_12"),
			],
		}),
		// The sofa is furniture, too, and the quilt lies on it.
		sofa: { ...UNDER_THE_QUILT, answerId: 9 },
	});
	protected override closing = [
		hide("peeping", "paws"),
		lookAt("door"),
		loop("door", "idle3"),
		say(13),
		loop("door", "idle4"),
		loop("gege", "idle4072_13"),
		loop("xiaomei", "idle4072_13"),
		say(14),
		loop("door", "idle2"),
		// The uncle is seen beside them.
		moveTo("gege", 0.4, { x: -52 }),
		moveTo("xiaomei", 0.4, { x: 172 }),
		lookAt("gege"),
		say(15, 16),
	];
}
