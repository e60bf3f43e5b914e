import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { type ItemTableEntry, itemTable, losing, right } from "../scripts/frames/give/itemTable";
import {
	aside,
	grab,
	hearOut,
	inTheDark,
	loop,
	meanwhile,
	moveBy,
	moveTo,
	now,
	say,
	sound,
	wait,
} from "../scripts/frames/shared/cues";

const READERS = ["nan1", "nv1", "nan2", "nv2", "nan3", "nv3", "nan4"];
/** Who does that when the light goes out has given himself away. */
const CAUGHT = ["idle2", "smells"];

/** Something to eat for a reader; what can be heard, as the librarian says in that line, must wait until he is asleep. */
const snack = (line: number, spineName: string, heard?: number): ItemTableEntry =>
	right(line, "idle2", {
		spineName,
		rest: ["idle3", "fed"],
		...(heard && {
			safeAfter: ["luyinji"],
			early: [loop(spineName, "idle2"), aside("eat"), wait(1.2), loop("nan", "idle4"), say(heard)],
		}),
	});

/** Seven readers want to eat what their books tell of, and the librarian hears everything. */
export class Level4208 extends ItemTableFrame {
	protected override introWaits = false;
	override refusals = { nan1: 15, nv1: 16, nan2: 17, nv2: 18, nan3: 19, nv3: 20, nan4: 21 };
	protected override intro = [say(1, 2)];
	config = itemTable("", {
		bacon: snack(3, "nan3"),
		milk: snack(4, "nan2"),
		strawberry: snack(5, "nv3"),
		fries: snack(6, "nan4", 11),
		dumpling: snack(7, "nv2"),
		drumstick: snack(8, "nan1"),
		cup: snack(9, "nv1", 22),
		luyinji: {
			answerId: 0,
			spineName: "nan",
			skin: "luyinji",
			rest: "idle2",
			// It works with the first note, and his rod drops.
			begins: [
				loop("nan", "idle2"),
				meanwhile(moveTo("tiegun", 0.4, { x: 226, y: -302, angle: 90 }), sound("hit")),
			],
			before: [hearOut(12)],
		},
		cheese: losing(14, "smells", { warns: 23, spineName: "", begins: [loop("nan", "idle4")] }),
	});
	protected override closing = [
		// The grandmother and her neighbour sit up, and all readers are in the last picture.
		now(() => [moveBy("nv2", 0.3, { x: 30 }), moveBy("nan2", 0.3, { x: 42 })]),
		loop("nan", "idle1"),
		say(10),
		loop("nan", "idle5"),
		say(13),
	];
	protected override loss = [
		inTheDark(wait(0.2)),
		now(() => [grab(...READERS.filter((one) => CAUGHT.includes(this.getSpineAnim(one))))]),
	];
	protected override revive = [];
}
