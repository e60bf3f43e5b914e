import {
	does,
	following,
	type ItemTableEntry,
	itemTable,
	losing,
	opens,
	remark,
	right,
} from "../scripts/frames/give/itemTable";
import { MapStepFrame } from "../scripts/frames/give/MapStepFrame";
import {
	grab,
	hear,
	hide,
	lookAt,
	loop,
	meanwhile,
	moveBy,
	moveTo,
	now,
	once,
	run,
	say,
	show,
	swap,
	together,
	wait,
	wear,
} from "../scripts/frames/shared/cues";

/** What turns it into a nanny. */
const THINGS = 10;

/** Something that makes the monster a little less of one: from then on it no longer looms over the child. */
const tames = (line: number, more: ItemTableEntry): ItemTableEntry =>
	right(line, "delighted", { begins: [lookAt("mst")], rest: "stands", ...more });
/** Something that it wears. */
const wears = (key: string, line: number, more: ItemTableEntry = {}) => tames(line, { skin: key, ...more });

/** A monster wants to work as a nanny. Ten things turn it into one; then it gets its contract. */
export class Level4130 extends MapStepFrame {
	override readonly refusals = { "contract>mst": 35, ">mao": 32, mao: 32, ">bow": 32, ">men": 33 };
	protected override readonly trueUntil = { 32: "razor" };
	config = itemTable("mst", {
		comb: wears("comb", 2),
		toothbrush: wears("toothbrush", 3),
		foam: tames(4, { appears: ["slt"], before: [hide("moss", "tufts")] }),
		ribbon: wears("ribbon", 5, { appears: ["razor"] }),
		apron: wears("apron", 6, {
			before: [now(() => (this.given.has("foam") ? [] : [swap("moss", "tufts")]))],
		}),
		glasses: tames(7, { appears: ["hammer"] }),
		duck: wears("duck", 8, { appears: ["plunger"] }),
		book: right(9, "reads"),
		hat: wears("hat", 10, { appears: ["gui_zi"] }),
		slippers: wears("slippers", 11),
		contract: right(16, "signs", { spineName: "nz", appears: ["lullaby"], rest: "happy" }),
		salt: { ...does(once("shui_chi", "shakes")), spineName: "" },
		slt: { ...does(hear(13), show("water")), needs: ["salt"], notYet: 23 },
		hammer: { ...does(hear(14), once("lie_wen", "breaks"), loop("lie_wen", "open")), spineName: "" },
		// It is tangled in its fur.
		bow: remark(32),
		razor: { ...does(hide("bow"), wear("mao", "free"), show("fur"), loop("mao", "shivers")), spineName: "" },
		// It has no beard, only moss.
		"razor>mst": remark(() => (this.given.has("foam") ? 34 : 31)),
		plunger: { ...does(hear(19), once("ma_tong", "opens"), loop("ma_tong", "open")), spineName: "" },
		gui_zi: opens("gui_zi"),
		men: losing(12, "hurt", { warns: 22, begins: [lookAt("both"), hear(18)] }),
	});
	/** Its face is the last thing that anybody trusts. */
	protected override follows = [
		following(4, wear("mst", "calmer")),
		following(8, wear("mst", "kind")),
		following(
			THINGS,
			this.untilOver(
				lookAt("both"),
				loop("baby", "cries"),
				say(15),
				hide("baby"),
				loop("mst", "rocks"),
				hear(17),
				wait(1.6),
				run(() => this.happened("lullaby")),
			),
			// The contract can be taken at once.
			meanwhile(say(20)),
		),
	];

	/** With the last of the ten things nothing else can happen before the child sleeps: the door would still lose. */
	protected override take(row: string, entry: ItemTableEntry): void {
		const isTenth = !!entry.answerId && this.count === THINGS - 1;
		super.take(row, isTenth ? { ...entry, waits: true } : entry);
	}

	protected override closing = [
		lookAt("both"),
		hide("chair", "tray of the chair"),
		moveTo("nz", 0, { x: 190, y: -385, scale: 1.3 }),
		loop("nz", "sleeps"),
		loop("mst", "rocks"),
		say(21),
	];
	protected override loss = [
		loop("nz", "shocked"),
		grab("mst"),
		together(
			[moveBy("nz", 0.5, { x: -170 })],
			...["chair", "baby", "tray of the chair"].map((one) => [moveBy(one, 0.5, { x: -150 })]),
		),
	];
}
