import { hide, lookAt, loop, say, show, wait } from "../scripts/frames/cues";
import { does, type ItemTableEntry, itemTable, right } from "../scripts/frames/itemTable";
import { TokenTrayFrame } from "../scripts/frames/TokenTrayFrame";

/** A thing that a coin turns into something better. */
const bought = (line?: number): ItemTableEntry => right(line, ["turns", "idle2"]);

/** Something that she wears from then on. */
const worn = (skin: string, line?: number, more: ItemTableEntry = {}): ItemTableEntry =>
	right(line, "delighted", { spineName: "spirit", rest: "idle", skin, ...more });

/** A snake spirit is too strong for the boy, but not for his twelve coins. */
export class Level4104 extends TokenTrayFrame {
	protected total = 12;
	protected introWaits = false;
	protected intro = [say(1, 2)];
	config = itemTable("", {
		body: worn("body", 3),
		skirt: worn("skirt", 4, { before: [hide("tail")] }),
		bed: bought(5),
		spider: bought(6),
		photo: bought(7),
		desk: bought(8),
		floor: bought(9),
		cabinet: bought(10),
		gourd: bought(11),
		skull: bought(12),
		face: worn("face", undefined, { needs: ["tongue"], notYet: 13 }),
		door: bought(),
		tongue: { ...does(hide("tongue")), speakId: 13 },
	});
	protected closing = [lookAt("spirit"), show("endPop"), loop("spirit", "delighted"), say(14), wait(3)];
}
