import { distance } from "../../engine";
import { changePlaces } from "../scripts/frames/changePlaces";
import { type Cues, hide, loop, say, show, sound, wait } from "../scripts/frames/cues";
import { ItemTableFrame } from "../scripts/frames/ItemTableFrame";
import { following, type ItemTableEntry } from "../scripts/frames/itemTable";

/** Who belongs into each row, from the front to the back. */
export const ROWS_4134 = [
	["ban_zhang", "ban_zhu_ren", "xiao_zhang", "jiao_dao_zhu_ren"],
	["nv1", "nv2", "nv3", "nv4"],
	["nan1", "nan2", "nan3", "nv5"],
];
const PEOPLE = ROWS_4134.flat();

/** Twelve people are put in their places for a photograph; each row is an answer. */
export class Level4134 extends ItemTableFrame {
	protected total = 3;
	protected keeps = true;
	config: Readonly<Record<string, ItemTableEntry>> = Object.fromEntries(
		ROWS_4134.flatMap((row, i) => row.map((spineName) => [spineName, { spineName, answerId: i + 1 }])),
	);
	protected closing = [
		wait(2.2),
		show("pai_zhao"),
		sound("camera"),
		wait(0.3),
		hide("pai_zhao"),
		say(8),
		wait(2),
	];

	/** Some of them have a surprise for each other. */
	protected follows = [
		following(["nan1", "nan2"], wait(1), loop("nan1", "idle2"), loop("nan2", "idle2")),
		following(["nan3", "nv5"], wait(1), loop("nan3", "idle2"), loop("nv5", "idle2")),
	];

	/** Whoever comes to his place sends another one away, perhaps to where that one belongs. */
	protected actOf({ spineName = "" }: ItemTableEntry): Cues {
		const comes = changePlaces(spineName, `at ${spineName}`, PEOPLE, (gone) => {
			const [there, home] = [this.thing(gone), this.thing(`at ${gone}`)];
			if (there && home && distance(there.position, home.position) < 5) this.locigCommon(there, home, gone);
		});
		return [sound("yes"), comes];
	}
}
