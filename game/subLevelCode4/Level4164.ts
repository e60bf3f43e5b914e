import type { Node } from "../../engine";
import { does, itemTable, right, turned } from "../scripts/frames/give/itemTable";
import { MapStepFrame } from "../scripts/frames/give/MapStepFrame";
import {
	hear,
	hide,
	keepInSight,
	lookAt,
	loop,
	moveTo,
	say,
	show,
	turn,
} from "../scripts/frames/shared/cues";

/** Who upgrades what things stand on, or hang from, wants them upgraded: the soap on the basin, the shower on its pipe. */
const carriedBy = (place: string): string | undefined => {
	if (place === "basin") return "soap";
	return /^leak|pipe$/.test(place) ? "shower" : undefined;
};

/** A tenant has found thirteen arrows, and each makes something of his shabby bathroom far too good. */
export class Level4164 extends MapStepFrame {
	protected override keeps = true;
	protected override introWaits = false;
	override readonly refusals = { curtain: 18, ">": 19 };
	config = itemTable("", {
		toilet: turned(2),
		soap: turned(3, { spineName: "soap", before: [turn("basin")] }),
		duck: turned(4),
		shower: turned(5, { spineName: "shower", before: [turn("pipe"), keepInSight("shower")] }),
		rat: turned(6, { appears: ["curtain"] }),
		mirror: turned(7),
		towel: turned(8),
		tub: turned(9),
		window: turned(10),
		slippers: turned(11),
		bulb: turned(12),
		plant: turned(13),
		man: right(14, "delighted", { spineName: "man", skin: "hair", rest: "idle2" }),
		curtain: does(moveTo("curtain", 0.4, { scaleX: 0.25 })),
	});
	protected override closing = [
		show("landlord"),
		lookAt("man"),
		hear(17),
		hide("slippers", "splash"),
		moveTo("man", 0.3, { x: -125 }),
		loop("landlord", "speaks"),
		say(15),
		loop("man", "faints"),
		say(16),
	];

	protected override rowOf(key: string, taker: Node | null, data = ""): string {
		return carriedBy(taker?.name ?? "") ?? super.rowOf(key, taker, data);
	}
}
