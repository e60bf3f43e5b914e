import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { does, itemTable, losing, right } from "../scripts/frames/give/itemTable";
import { type Cue, hear, hide, loop, meanwhile, moveBy, run, say, show } from "../scripts/frames/shared/cues";

/** All instruments hop to the music. */
const BEAT = Array.from({ length: 24 }, (_, i) => moveBy("yue_dui", 0.2, { y: i % 2 ? -14 : 14 }));

/** A girl makes a band out of what others have thrown away. */
export class Level4278 extends ItemTableFrame {
	readonly slots = "yue_dui";
	readonly refusals = { "jiandao>nv": 24 };
	config = itemTable("nv", {
		tielian: right(3, "4278_3"),
		gunzi: right(4, "4278_4"),
		tiechan: right(5, "4278_5"),
		gear: right(6, "4278_6"),
		bucket: right(7, "4278_7"),
		glass: right(8, "4278_8"),
		comb: right(9, "4278_9"),
		jiandao: { ...does(hear(17), hide("xiangzi")), speakId: 19 },
		package: right(10, "4278_10", { appears: ["jiandao"] }),
		knot: right(11, "4278_11", {
			appears: ["jiandao"],
			begins: [meanwhile(moveBy("mao", 0.8, { x: -520 }), hide("mao"))],
		}),
		coin: right(12, "4278_12", { appears: ["jiandao"] }),
		megaphone: right(13, "4278_13"),
		alarmClock: losing(18, "4278_14", { warns: 22, begins: [loop("nan", "wakes")] }),
		firecracker: losing(14, "4278_15", { warns: 23, begins: [loop("nan", "wakes")] }),
	});
	protected intro = [say(21, 1)];
	protected closing = [
		loop("nv", "4278_16"),
		loop("nan", "4278_16"),
		say(15, 16),
		this.takesDown("bucket", "megaphone"),
		show("gu"),
		moveBy("nv", 0.5, { x: 24 }),
		meanwhile(...BEAT),
		loop("nan", "drums"),
		loop("nv", "sings"),
		say(20),
	];
	protected loss = [loop("nan", "4278_17"), say(2)];
	protected revive = [];

	/** What is played on the stage no longer hangs on the shelf. */
	private takesDown(...rows: readonly string[]): Cue {
		return run(() => {
			const shown = [...this.given].filter((row) => this.getAnswerId(row)?.answerId);
			for (const row of rows) {
				const slot = this.thing(this.slots)?.children[shown.indexOf(row)];
				if (slot) slot.active = false;
			}
		});
	}
}
