import { following, type ItemTableEntry } from "../scripts/frames/give/itemTable";
import { PlacesFrame } from "../scripts/frames/move/PlacesFrame";
import { loop, moveTo, now, say, show, sound, wait } from "../scripts/frames/shared/cues";

/** Who belongs into each row, from the front to the back. */
export const ROWS_4134 = [
	["ban_zhang", "ban_zhu_ren", "xiao_zhang", "jiao_dao_zhu_ren"],
	["nv1", "nv2", "nv3", "nv4"],
	["nan1", "nan2", "nan3", "nv5"],
];

/** Twelve people are put in their places for a photograph; each row is an answer. */
export class Level4134 extends PlacesFrame {
	protected override introWaits = false;
	override readonly refusals = { ">": [21, 22] };
	protected readonly people = ROWS_4134.flat();
	config: Readonly<Record<string, ItemTableEntry>> = Object.fromEntries(
		ROWS_4134.flatMap((row, i) =>
			row.map((spineName) => [
				spineName,
				{
					spineName,
					answerId: i + 1,
					speakId: i + 2,
					before: [now(() => [this.mark("dui", spineName, 0.8)])],
				},
			]),
		),
	);
	/** Some of them have been waiting for each other. */
	protected override follows = [
		following(["nan1", "nan2"], loop("nan1", "idle2"), loop("nan2", "idle2")),
		following(["nan3", "nv5"], loop("nan3", "idle2"), loop("nv5", "idle2")),
	];
	/** The camera takes them at the wrong moment. */
	protected override closing = [
		wait(0.6),
		say(8),
		show("pai_zhao"),
		sound("camera"),
		now(() => this.people.map((name) => loop(name, "photo"))),
		moveTo("pai_zhao/flash", 0.6, { opacity: 0 }),
		wait(1.6),
		say(9),
	];
}
