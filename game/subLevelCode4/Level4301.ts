import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import { hide, loop, say, show, wait } from "../scripts/frames/shared/cues";

const PEOPLE = ["mama", "baba", "yeye", "erzi", "nv", "waimai"];

/** New Year's Eve: twelve dishes, twelve mouths, and each wants only its own. */
export class Level4301 extends ItemTableFrame {
	protected waits = false;
	config: Readonly<Record<string, ItemTableEntry>> = itemTable("", {
		...Object.fromEntries(
			EATERS.map((spineName, i) => [`${i + 1}`, right(i + 2, "idle2", { spineName, rest: "idle2" })]),
		),
		hongbao: right(16, "4301_16", {
			answerId: 0,
			appears: ["9"],
			spineName: "erzi",
			before: [hide("hongbao")],
		}),
	});
	protected closing = [
		say(14),
		wait(0.6),
		show("more"),
		...PEOPLE.map((eater) => loop(eater, "bursts")),
		say(15),
	];
}
/** Who eats which dish. */
const EATERS = [
	"mama",
	"baba",
	"nainai",
	"yeye",
	"erzi",
	"gou",
	"mao",
	"nv",
	"shouji",
	"laoshu",
	"yang",
	"waimai",
];
