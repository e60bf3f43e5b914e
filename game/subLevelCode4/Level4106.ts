import { does, type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import { MapStepFrame } from "../scripts/frames/give/MapStepFrame";
import { front, hide, lookAt, moveBy, moveTo, now, say, show } from "../scripts/frames/shared/cues";

/** Where the neck begins, and how much each piece adds. */
const SHOULDERS = -130;
const PIECE = 42;

/** A giraffe without a neck gets one made of ten things; its head always sits on the newest. */
export class Level4106 extends MapStepFrame {
	protected override introWaits = false;
	override readonly refusals = { "camera>sys": 15 };
	config = itemTable("head", {
		accordion: this.piece("accordion", 2),
		drum: this.piece("drum", 3),
		books: this.piece("books", 4),
		doughnut: this.piece("doughnut", 5),
		hat: this.piece("hat", 6),
		camera: this.piece("camera", 7, { from: { figure: "sys", full: "idle", empty: "idle2" } }),
		basket: this.piece("basket", 8),
		balloon: this.piece("balloon", 9, { from: { figure: "girl", full: "idle", empty: "idle2" } }),
		moon: this.piece("moon", 10, { appears: ["cloud"] }),
		cake: this.piece("cake", 11, {
			appears: ["boy"],
			from: { figure: "boy", full: "idle2", empty: "idle3" },
		}),
		cloud: does(hide("glimpse"), moveBy("cloud", 0.25, { x: 160, y: 130 })),
		boy: does(),
	});
	protected override closing = [
		lookAt("head"),
		say(12),
		hide("leaf", "others", "girl"),
		moveBy("head", 0.3, { y: 20 }),
		show("head/bitter"),
		say(13),
		// Here it is.
		front("water"),
		moveBy("water", 0.4, { x: 70, y: -40 }),
		say(14),
	];

	private piece(key: string, line: number, more: ItemTableEntry = {}): ItemTableEntry {
		const grows = now(() => {
			const y = SHOULDERS + (this.count - 0.5) * PIECE;
			return [
				moveTo(`neck ${key}`, 0, { y }),
				show(`neck ${key}`),
				front(`neck ${key}`),
				moveTo("head", 0.3, { y: SHOULDERS + this.count * PIECE }),
			];
		});
		return right(line, undefined, { before: [grows], ...more });
	}
}
