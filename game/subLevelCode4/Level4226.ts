import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import { type Cues, hear, hide, loop, once, say, show, wait } from "../scripts/frames/shared/cues";

/** What she asks for through the door, one after the other. */
const WISHES = [
	"yaoshi",
	"shouji",
	"shenfz",
	"gou",
	"yinxiang",
	"zhaopian",
	"tuoxie",
	"mifeng",
	"neiyi",
	"hongshu",
];

/** What he brings for her wish of that number. */
const brings = (number: number, effID?: number): ItemTableEntry => ({
	...right(30 + number, `4226_${number + 1}`, { effID }),
	needs: WISHES.slice(number - 2, number - 1),
	notYet: 41,
});

/** He comes home late, and she doesn't open before she is sure who it is. */
export class Level4226 extends ItemTableFrame {
	protected override introWaits = false;
	protected override waits = false;
	protected override progress = "men";
	protected override intro = [say(1, 2)];
	config = itemTable("nan", {
		yaoshi: { ...brings(1, 14), needs: undefined },
		shouji: brings(2, 15),
		shenfz: brings(3, 16),
		gou: brings(4),
		// She answers his singing.
		yinxiang: { ...brings(5, 17), speakId: undefined },
		zhaopian: brings(6),
		tuoxie: { ...brings(7, 18), skin: "tuoxie" },
		mifeng: brings(8, 19),
		neiyi: brings(9),
		hongshu: { ...brings(10, 20), notYet: 42, before: [show("nv")] },
	});
	protected override closing = [
		loop("nan", "4226_12"),
		wait(0.8),
		loop("nan", "idle"),
		loop("nv", "4226_12"),
		say(12),
		hide("nv"),
		loop("men", "idle"),
		show("eye"),
		hear(21),
		once("nan", "4226_13"),
		say(13),
	];

	/** What she wants next can be read until she has it. */
	protected override between(): Cues {
		return [say(2 + this.count)];
	}
}
