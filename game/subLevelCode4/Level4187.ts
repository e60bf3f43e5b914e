import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { type ItemTableEntry, itemTable, losing, right } from "../scripts/frames/give/itemTable";
import { hide, inTheDark, loop, moveBy, say, show, unseen } from "../scripts/frames/shared/cues";

const MOSQUITOES = Array.from({ length: 10 }, (_, i) => `nv${i}`);

/** A hot night, one sleeper, ten mosquitoes: each of them has a weak point. */
export class Level4187 extends ItemTableFrame {
	config = itemTable("", {
		lajiao: leaves("nv0", 4),
		ziqian: leaves("nv1", 5),
		honshu: leaves("nv2", 7, 1001),
		fly: leaves("nv3", 9),
		jingzi: leaves("nv4", 10),
		shizhong: leaves("nv5", 11),
		books: leaves("nv6", 12),
		hua: leaves("nv7", 13),
		frog: leaves("nv8", 14),
		score: leaves("nv9", 15),
		szj: losing(3, "4187_2", { warns: 23, spineName: "nan" }),
		flashlight: losing(6, "4187_5", { warns: 24, spineName: "nan", before: [show("swarm")] }),
	});
	protected intro = [
		loop("nan", "4187_14"),
		say(1),
		inTheDark(hide("eyes"), show(...MOSQUITOES), loop("nan", "idle")),
		say(2),
	];
	protected closing = [
		loop("nan", "4187_14"),
		say(16),
		unseen(show("zao", "zhong")),
		loop("nan", "wakes"),
		say(17),
		loop("nan", "misses"),
		say(18),
	];
	readonly refusals = { nan: 19, nv3: 20, "ziqian>nv5": 21, "frog>": 22 };
	protected revive = [];
}
/** It gets what it can't resist, and flies off. */
const leaves = (who: string, line: number, effID?: number): ItemTableEntry =>
	right(line, "leaves", { spineName: who, effID, after: [moveBy(who, 0.6, { y: 700 }), hide(who)] });
