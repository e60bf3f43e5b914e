import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { itemTable, right } from "../scripts/frames/give/itemTable";
import {
	lookAt,
	loop,
	moveAll,
	moveTo,
	say,
	show,
	sound,
	together,
	wait,
} from "../scripts/frames/shared/cues";

/** Ten people have come to the lost-property office, and each has a word for what isn't his. */
export class Level4209 extends ItemTableFrame {
	protected override waits = false;
	protected override keeps = true;
	protected override introWaits = false;
	protected override stepsForward = false;
	override refusals = {
		ren1: 15,
		ren2: 16,
		ren3: 17,
		ren4: 18,
		ren5: 19,
		ren6: 12,
		ren7: 13,
		ren8: 14,
		ren9: 20,
		ren10: 21,
		// He works here.
		"zhong>clerk": 26,
		"chuang>clerk": 27,
		clerk: 28,
	};
	config = itemTable("", {
		"mafengwo>ren1": right(2, "idle2"),
		"zhuantou>ren2": right(3, "idle2"),
		"jiaming>ren3": right(4, "idle2", { skin: "jiaming" }),
		"fa>ren4": right(5, "idle2", { skin: "fa" }),
		"gua>ren5": right(6, "idle2"),
		"chuang>ren6": right(7, "idle2"),
		"yun>ren7": right(8, "idle2"),
		"wa>ren8": right(9, "idle3", { needs: ["9mao>ren8"], notYet: 14 }),
		"niao>ren9": right(10, "idle2"),
		"zhituan>ren10": right(11, "idle2"),
		"9mao>ren8": right(23, "idle2", { answerId: 0 }),
		// It belongs to nobody who has come.
		"zhong>ren10": right(undefined, undefined, { answerId: 0, when: () => false }),
	});
	protected override closing = [
		// Nobody of the other half is in the last picture by halves.
		together([lookAt("clerk")], [moveAll(0.6, { ren3: { x: 290 }, ren6: { x: 340 } })]),
		wait(0.6),
		show("zhong"),
		say(24),
		sound("bell"),
		loop("clerk", "wakes"),
		// The bear looks out between them.
		moveTo("ren1", 0.2, { x: -372, y: 170 }),
		moveAll(0.3, { clerk: { x: -600, y: -300 }, ren4: { x: -246 } }),
		say(25),
	];
}
