import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import { hide, loop, say, sound, wait } from "../scripts/frames/shared/cues";

const SITTERS = ["nv1", "nv2", "nv3", "nv4", "nv5", "nv6", "nan1", "nan2"];

/** A photograph in the old days: the whole family has to stand still for an hour. */
export class Level4286 extends ItemTableFrame {
	protected total = 14;
	config = itemTable("", {
		huanggua: right(2, "idle4", { spineName: "nv6" }),
		xianglu: right(3, "idle4", { spineName: "nv6" }),
		xie: right(4, "idle3", { spineName: "nan2" }),
		dao: right(5, "4286_6", { spineName: "nv5" }),
		shou: right(6, "idle3", { spineName: "nv4" }),
		tou: right(7, "idle2", { spineName: "nan1" }),
		beizi: right(8, "idle4", { spineName: "nv4" }),
		yan: right(9, "idle2", { spineName: "nv4" }),
		qitou: right(11, "idle2", { spineName: "nv3" }),
		gebo: right(12, "idle2", { spineName: "nv2" }),
		guatou: right(13, "idle3", { spineName: "nv2", needs: ["gebo"], notYet: 19 }),
		anshou: right(14, "idle2", { spineName: "nv1" }),
		naicha: right(15, "idle4", { spineName: "nan2" }),
		paizi1: this.sign(10, "paizi2"),
		paizi2: this.sign(18, "paizi1"),
	});
	protected intro = [say(1)];
	protected closing = [
		say(16),
		sound("camera"),
		wait(0.8),
		say(17),
		...SITTERS.map((sitter) => loop(sitter, "gives_up")),
		wait(1.6),
	];

	/** Grandfather holds one sign up, and has no hand for the other one. */
	private sign(line: number, other: string): ItemTableEntry {
		return right(line, `4286_${line}`, {
			spineName: "nan1",
			answerId: 14,
			either: true,
			before: [hide(`Touch/${other}`)],
		});
	}
}
