import { does, type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import { MapStepFrame } from "../scripts/frames/give/MapStepFrame";
import { hear, hide, lookAt, loop, say, wear } from "../scripts/frames/shared/cues";

/** Whoever gets a little monk keeps him. */
const minds = (line: number, more: ItemTableEntry = {}) => right(line, "idle2", more);

/** Those whose little monk wakes up again at the end, beside the cook and the founder. */
const CARRIERS = ["lion", "cat", "robe", "jar", "abbot", "horse", "nun", "elder", "sweeper"];

/** Twelve little monks are awake, and all the masters of the temple have gone into hiding. */
export class Level4029 extends MapStepFrame {
	protected keeps = true;
	protected introWaits = false;
	config = itemTable("", {
		cook: minds(2),
		lion: minds(3, { waits: true }),
		cat: minds(12),
		robe: minds(13),
		jar: minds(14),
		founder: right(4, "idle3", { needs: ["bi"], notYet: 15 }),
		abbot: minds(5, { appears: ["gate"], either: true }),
		cook_2: right(6, "idle3", { spineName: "cook", needs: ["cook"], skin: "second" }),
		horse: minds(16),
		nun: minds(7, { appears: ["shutter"], either: true }),
		elder: minds(8, { appears: ["cabinet"], either: true }),
		sweeper: minds(9, { begins: [hide("hideout")] }),
		bi: { ...does(loop("founder", "idle2")), speakId: 17 },
		gate: does(hear(18), loop("gate", "idle2")),
		shutter: does(hear(19), hide("shutter")),
		cabinet: does(hear(18), loop("cabinet", "idle2")),
		"monk>gate": this.caughtIn("abbot", 7, 5, "gate"),
		"monk>shutter": this.caughtIn("nun", 10, 7, "shutter"),
		"monk>cabinet": this.caughtIn("elder", 11, 8, "cabinet"),
	});
	/** Nobody sees by himself that she has room for a second one. */
	protected readonly asksFor = { cook_2: 22 };
	protected closing = [
		lookAt("cook"),
		say(10),
		hear(20),
		loop("founder", "rings"),
		loop("cook", "starts"),
		wear("cook", "wakes"),
		...CARRIERS.map((one) => loop(one, "idle3")),
		say(11, 21),
	];
}
