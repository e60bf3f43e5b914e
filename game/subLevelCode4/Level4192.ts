import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { itemTable, losing, right } from "../scripts/frames/give/itemTable";
import {
	hide,
	loop,
	meanwhile,
	moveBy,
	moveTo,
	now,
	once,
	say,
	show,
	together,
	unseen,
	wait,
	wear,
} from "../scripts/frames/shared/cues";
import type { Speaking } from "../scripts/frames/shared/LevelBase";

/** A thief follows a granny home. She takes him for a helper, and he has no strength left in the end. */
export class Level4192 extends ItemTableFrame {
	protected override waits = false;
	protected override total = 0;
	protected override progress = "wenduji_1";
	protected override speakers: Readonly<Record<string, Speaking>> = { "4192_2": ["speaks", "idle"] };
	protected override intro = [
		say(1),
		unseen(hide("bg1", "4192_1"), show("4192_2", "4192_3", "wenduji_1")),
		// He can be given something to do while he says so.
		meanwhile(say(2)),
	];
	override readonly refusals = { "jg>4192_2": 18, "gz>4192_2": 18 };
	config = itemTable("4192_3", {
		xz: right(3, "4192_3"),
		xsy: right(4, "4192_4"),
		sg: right(5, "4192_5_1", { spineName: "4192_2", before: [loop("4192_3", "4192_5_2")] }),
		st: right(6, "4192_6"),
		mfw: right(7, "4192_7"),
		lz: right(8, "4192_8"),
		ggx: right(9, "4192_9", {
			before: [
				wear("4192_2", "ggx"),
				now(() => {
					this.speakers = { "4192_2": ["4192_9_1", "4192_9_1"] };
					return [loop("4192_2", "4192_9_1")];
				}),
			],
		}),
		bk: right(10, "4192_10"),
		jg: losing(12, "4192_12_1", { warns: 16 }),
		gz: losing(13, "4192_13", { warns: 17 }),
	});
	protected override closing = [
		moveBy("4192_2", 0.3, { x: -65 }),
		moveBy("4192_3", 0.2, { x: -40 }),
		once("4192_3", "4192_11"),
		hide("wenduji_1"),
		moveTo("4192_2", 0.6, { x: -262 }),
		say(11, 14),
		// She dances on, out of the door.
		loop("4192_2", "4192_9_1"),
		wait(0.6),
		moveTo("4192_2", 1, { x: 800 }),
	];
	/** He is as strong as before, and off with her on his back. She waves. */
	protected override loss = [
		loop("wenduji_1", "idle"),
		loop("4192_3", "4192_12_2"),
		moveTo("4192_3", 0.5, { x: -130 }),
		loop("4192_2", "rides"),
		moveTo("4192_2", 0.3, { x: -170, y: -60 }),
		say(15),
		together([moveBy("4192_3", 1.2, { x: 930 })], [moveBy("4192_2", 1.2, { x: 930 })]),
		hide("4192_2"),
	];
	protected override revive = [];

	/** He looks tired by and by, and she dances on once she has her shoes. */
	protected override idleOf(figure: string): string {
		if (figure === "4192_2" && this.given.has("ggx")) return "4192_9_1";
		return figure === "4192_3" && this.count > 3 ? "idle2" : super.idleOf(figure);
	}
}
