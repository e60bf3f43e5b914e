import { does, type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import { MapStepFrame } from "../scripts/frames/give/MapStepFrame";
import { closeView, hide, lookAt, loop, moveTo, openView, say, show } from "../scripts/frames/shared/cues";

/** A flooded bathroom: a plumber, then everything that a bathroom needs, and at last she may have her bath. */
export class Level4076 extends MapStepFrame {
	protected introWaits = false;
	protected keeps = true;
	readonly refusals = { nv: 22, "wrench>": 24 };
	config = itemTable("nv", {
		wrench: right(2, "4076_1", {
			spineName: "shi_fu",
			needs: ["xia_dan"],
			notYet: 24,
			after: [hide("water", "pipe"), moveTo("shi_fu", 0.8, { x: -1000 })],
		}),
		gloves: right(3, "idle2", { needs: 1, notYet: 23 }),
		bottle: this.tidies(3, "ljt", { appears: 1 }),
		peel: this.tidies(3, "ljt", { appears: 1 }),
		can: this.tidies(3, "ljt", { appears: 1 }),
		sock: this.tidies(3, "ljt", { appears: 1, speakId: 4 }),
		red: this.tidies(4, "rack", { before: [show("red on the rack")] }),
		blue: this.tidies(4, "rack", { before: [show("blue on the rack")] }),
		green: this.tidies(4, "rack", { before: [show("green on the rack")], speakId: 5 }),
		"mop>floor": this.tidies(5, "floor", { stays: true, before: [hide("floor")], speakId: 6 }),
		brush: this.tidies(6, "toilet", { before: [show("foam")], speakId: 7 }),
		"mop>foam": this.tidies(7, "foam", {
			stays: true,
			needs: ["brush", "gloves"],
			before: [hide("foam")],
			speakId: 8,
		}),
		sponge: this.tidies(8, "basin", { before: [loop("basin", "idle2")], speakId: 9 }),
		tap: this.tidies(9, "bath", { before: [loop("bath", "idle2")], speakId: 10 }),
		nv: right(11, undefined, {
			answerId: 10,
			spineName: "bath",
			needs: 9,
			notYet: 21,
			before: [hide("nv"), show("bather")],
		}),
		phone: does(openView("sjPop")),
		xia_dan: { ...does(closeView("sjPop"), hide("phone"), show("shi_fu")), speakId: 12 },
	});
	protected closing = [
		lookAt("bath"),
		hide("ljt"),
		show("dog"),
		moveTo("dog", 0.6, { x: 330 }),
		loop("dog", "idle2"),
		say(13),
		show("mud"),
		loop("bather", "idle2"),
		say(14),
	];

	/** Something that belongs elsewhere. She needs her gloves first. */
	private tidies(answerId: number, spineName: string, more: ItemTableEntry): ItemTableEntry {
		return right(undefined, undefined, { answerId, spineName, needs: ["gloves"], notYet: 20, ...more });
	}
}
