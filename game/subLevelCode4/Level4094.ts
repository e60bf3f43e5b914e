import {
	type ItemTableEntry,
	itemTable,
	landingOf,
	type Needs,
	reminding,
	right,
} from "../scripts/frames/give/itemTable";
import { MapStepFrame } from "../scripts/frames/give/MapStepFrame";
import { hide, loop, moveBy, now, run, say, show, wait } from "../scripts/frames/shared/cues";

type Guest = "bear" | "swan";

/** A bear must get fat for the winter, and a swan light for the ballet. Who got what shows only when they part. */
export class Level4094 extends MapStepFrame {
	protected waits = true;
	protected keeps = true;
	protected intro = [say(1, 2)];
	config = itemTable("", {
		"honey>bear": this.comes(1, "honey", "bear", 3, 0.1),
		"shoes>swan": this.comes(2, "shoes", "swan", 6),
		"salad>swan": this.comes(3, "salad", "swan", 8, -0.05),
		"quilt>bear": this.comes(4, "quilt", "bear", 9),
		"rope>swan": this.comes(5, "rope", "swan", 12, -0.05),
		"mirror>swan": this.comes(6, "mirror", "swan", 14),
		"meat>bear": this.comes(7, "meat", "bear", 15, 0.15),
		"sign>bear": this.comes(8, "sign", "bear", 17),
		"crown>swan": { ...this.comes(9, "crown", "swan", 20), skin: "crowned" },
		bear: this.parts("swan"),
		swan: this.parts("bear"),
		"honey>swan": this.mistaken(1, "honey", "swan", 4, 0.25),
		"shoes>bear": this.mistaken(2, "shoes", "bear", 5),
		"salad>bear": this.mistaken(3, "salad", "bear", 7, -0.15),
		"quilt>swan": this.mistaken(4, "quilt", "swan", 10),
		"rope>bear": this.mistaken(5, "rope", "bear", 11, -0.15),
		"mirror>bear": this.mistaken(6, "mirror", "bear", 13),
		"meat>swan": this.mistaken(7, "meat", "swan", 16, 0.25),
		"sign>swan": this.mistaken(8, "sign", "swan", 18),
		"crown>bear": this.mistaken(9, "crown", "bear", 19),
	});
	/** Nothing is left to give, so somebody must say what comes next. */
	protected follows = [reminding(["turn 10"], say(28))];
	protected closing = [
		hide("bear", "stump", ...["honey>bear", "meat>bear", "mirror>swan", "rope>swan"].map(landingOf)),
		show("snow", "sleeper", "blanket"),
		// Her stage is in front of his bed.
		moveBy("swan", 0.5, { x: -85, y: -80, scaleX: 0.2, scaleY: 0.2 }),
		loop("swan", "dances"),
		say(23, 24),
		wait(0.8),
	];

	/** One thing comes after the other; whoever gets it keeps it, and shows what it does to the figure. */
	private comes(turn: number, key: string, guest: Guest, line: number, girth = 0): ItemTableEntry {
		const other = `${key}>${guest === "bear" ? "swan" : "bear"}`;
		return right(line, `gets ${key}`, {
			spineName: guest,
			begins: [run(() => this.happened(other))],
			before: [moveBy(guest, 0.4, { scaleX: girth })],
			after: [this.rest(guest), run(() => this.happened(`turn ${turn + 1}`))],
			...(turn > 1 ? { appears: [`turn ${turn}`] } : {}),
		});
	}

	/** It belongs to the other one. He says so when it happens first, and from then on they may part at any time. */
	private mistaken(...gift: Parameters<Level4094["comes"]>): ItemTableEntry {
		const entry = this.comes(...gift);
		const misses = now(() => {
			if (this.given.has("mistake")) return [];
			this.happened("mistake");
			return [say(gift[2] === "bear" ? 27 : 26)];
		});
		return { ...entry, answerId: 0, after: [misses, ...(entry.after ?? [])] };
	}

	protected needsOf(row: string): Needs | undefined {
		return (row === "bear" || row === "swan") && this.given.has("mistake") ? undefined : super.needsOf(row);
	}

	/** Each goes his way, and it shows whether all is well. */
	private parts(spineName: Guest): ItemTableEntry {
		const verdict = run(() => {
			if (!this.allRight())
				this.loseCall([
					moveBy("swan", 0.4, { x: 60 }),
					loop("bear", "hungry"),
					loop("swan", "heavy"),
					say(22, 29),
				]);
		});
		return right(21, undefined, {
			answerId: 10,
			either: true,
			spineName,
			needs: ["turn 10"],
			notYet: 25,
			// A hug: she swims into his arms.
			before: [loop("bear", "hugs"), loop("swan", "later"), moveBy("swan", 0.5, { x: -60 })],
			after: [verdict],
		});
	}
}
