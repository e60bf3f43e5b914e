import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import {
	does,
	following,
	type ItemTableEntry,
	itemTable,
	landingOf,
	opens,
	right,
} from "../scripts/frames/give/itemTable";
import {
	front,
	hear,
	hide,
	loop,
	moveAll,
	moveTo,
	now,
	once,
	say,
	show,
	sound,
	wait,
} from "../scripts/frames/shared/cues";

/** Two captives wear their rope through, a strand with each thing. */
export class Level4291 extends ItemTableFrame {
	protected override progress = "shenzi";
	protected override intro = [sound("4291_door"), wait(0.8), say(1, 2, 3)];
	override readonly refusals = { "chuizi>": 21, "tang>": 22, "hua>": 23 };
	config = itemTable("work", {
		niao: this.cuts(4, 2),
		laoshu: this.cuts(5, 3, { effID: 16, appears: ["tang"] }),
		hua: right(6, ["4291_4", "sniffs"], { spineName: "nan", rest: "sniffs", waits: 1.5 }),
		// The bird sits before the sun.
		jing: this.cuts(7, 5, { needs: ["niao"], notYet: 19 }),
		dao: this.cuts(8, 6),
		zhijia: this.cuts(9, 7),
		jiandao: this.cuts(10, 8, { appears: ["top"] }),
		huo: this.cuts(11, 9, { appears: ["bottom"] }),
		suipian: this.cuts(12, 10, { appears: ["chuizi"] }),
		ya: this.cuts(13, 11),
		tang: { answerId: 0, from: { figure: "nv", wears: "tang" }, before: [sound("eat")] },
		top: opens("top"),
		bottom: opens("bottom"),
		chuizi: does(hear(18), once("difeng", "4291_10"), loop("difeng", "idle2")),
	});
	/** She sees that it works. */
	protected override follows = [following(3, loop("nv", "hopes"))];
	protected override closing = [
		wait(0.5),
		loop("men", "4291_12"),
		loop("nv", "4291_12"),
		loop("nan", "4291_12"),
		// They come to stand where it lies.
		hide(landingOf("hua")),
		moveAll(0.4, { nv: { x: -250, y: -390, scale: 1.15 }, nan: { x: 0, y: -390, scale: 1.15 } }),
		say(14),
		show("bang"),
		sound("4291_door"),
		front("bang"),
		moveTo("bang", 0.5, { x: 215, y: -428, scale: 1.15 }),
		say(20),
		loop("nan", "stares"),
		loop("nv", "stares"),
		say(15),
	];

	/** A thing works at the rope, each at another place. */
	private cuts(line: number, number: number, more: Partial<ItemTableEntry> = {}): ItemTableEntry {
		const toPlace = now(() => {
			const [work, place] = [this.thing("work"), this.thing(`pos${this.count}`)];
			if (work && place) work.position = place.position;
			return [];
		});
		return right(line, `4291_${number}`, { begins: [toPlace], ...more });
	}
}
