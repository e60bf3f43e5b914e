import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import { hide, loop, moveAll, say, show, wait } from "../scripts/frames/shared/cues";

/** The line of the first eater's wish; those of the others follow. */
const WISHES = 21;
/** What is said of whoever has had his dish. */
const FULL = 33;
const PEOPLE = ["mama", "baba", "yeye", "erzi", "nv", "waimai"];

/** New Year's Eve: twelve dishes, twelve mouths, and each wants only its own. */
export class Level4301 extends ItemTableFrame {
	protected override waits = false;
	/** Twelve mouths: asking is how one learns who eats what. */
	protected override readonly asksAtOnce = true;
	protected override readonly lacks = Object.fromEntries(
		EATERS.map((eater, i) => [eater, [[`${i + 1}`, WISHES + i]] as const]),
	);
	config: Readonly<Record<string, ItemTableEntry>> = itemTable("", {
		...Object.fromEntries(
			EATERS.map((spineName, i) => [`${i + 1}`, right(i + 2, "idle2", { spineName, rest: "idle2" })]),
		),
		koudai: right(16, "4301_16", {
			answerId: 0,
			appears: ["9"],
			spineName: "erzi",
			skin: "shouji",
			before: [hide("koudai")],
		}),
		...this.asking(FULL),
	});
	protected override closing = [
		// She stands up for it: nobody hides her, or whoever sits behind the others.
		moveAll(0.4, { nainai: { x: -128, y: -4, scale: 1.08 }, mama: { x: 40 }, baba: { x: 186, y: 30 } }),
		say(14),
		wait(0.6),
		show("more"),
		...PEOPLE.map((eater) => loop(eater, "bursts")),
		loop("nainai", "idle"),
		say(15),
	];
}
/** Who eats which dish. */
export const EATERS = [
	"mama",
	"baba",
	"nainai",
	"yeye",
	"erzi",
	"gou",
	"mao",
	"nv",
	"caishen",
	"laoshu",
	"yang",
	"waimai",
];
