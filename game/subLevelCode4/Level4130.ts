import {
	does,
	following,
	type ItemTableEntry,
	itemTable,
	losing,
	opens,
	right,
} from "../scripts/frames/give/itemTable";
import { MapStepFrame } from "../scripts/frames/give/MapStepFrame";
import {
	grab,
	hear,
	hide,
	lookAt,
	loop,
	moveBy,
	once,
	run,
	say,
	show,
	together,
	wait,
	wear,
} from "../scripts/frames/shared/cues";

/** Something that makes the monster a little less of one: from then on it no longer looms over the child. */
const tames = (key: string, line: number, more: ItemTableEntry = {}): ItemTableEntry =>
	right(line, "delighted", { skin: key, begins: [lookAt("mst")], rest: "stands", ...more });

/** A monster wants to work as a nanny. Ten things turn it into one; then it gets its contract. */
export class Level4130 extends MapStepFrame {
	config = itemTable("mst", {
		comb: tames("comb", 2),
		toothbrush: tames("toothbrush", 3),
		soap: right(4, "delighted", {
			appears: ["slt"],
			before: [lookAt("mst"), hide("mst/moss")],
			rest: "stands",
		}),
		ribbon: tames("ribbon", 5, { appears: ["fish"] }),
		apron: tames("apron", 6),
		glasses: right(7, "delighted", {
			appears: ["hammer"],
			before: [lookAt("mst"), show("mst/glasses")],
			rest: "stands",
		}),
		duck: tames("duck", 8, { appears: ["plunger"] }),
		book: right(9, "reads"),
		hat: tames("hat", 10, { appears: ["gui_zi"] }),
		slippers: right(11, "delighted", { before: [lookAt("mst"), show("mst/slippers")], rest: "stands" }),
		contract: right(16, "signs", { spineName: "nz", appears: ["lullaby"], rest: "happy" }),
		wrench: { ...does(once("shui_chi", "shakes")), spineName: "" },
		slt: { ...does(hear(13), show("water")), needs: ["wrench"] },
		hammer: { ...does(hear(14), once("lie_wen", "breaks"), loop("lie_wen", "open")), spineName: "" },
		fish: { ...does(wear("mao", "free"), loop("mao", "eats")), spineName: "" },
		plunger: { ...does(hear(19), once("ma_tong", "opens"), loop("ma_tong", "open")), spineName: "" },
		gui_zi: opens("gui_zi"),
		men: losing(12, "hurt", { begins: [lookAt("both"), hear(18)] }),
	});
	/** Its face is the last thing that anybody trusts. */
	protected follows = [
		following(4, wear("mst", "calmer")),
		following(8, wear("mst", "kind")),
		following(
			10,
			lookAt("both"),
			loop("baby", "cries"),
			say(15),
			hide("baby"),
			loop("mst", "rocks"),
			hear(17),
			wait(1.6),
			run(() => this.happened("lullaby")),
			say(20),
		),
	];
	protected closing = [
		lookAt("both"),
		hide("chair", "tray of the chair"),
		loop("nz", "sleeps"),
		loop("mst", "rocks"),
		say(21),
	];
	protected loss = [
		loop("nz", "shocked"),
		hide("chair", "tray of the chair"),
		grab("mst"),
		together([moveBy("nz", 0.5, { x: -170 })], [moveBy("baby", 0.5, { x: -150 })]),
	];
}
