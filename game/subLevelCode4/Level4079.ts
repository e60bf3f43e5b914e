import {
	does,
	type ItemTableEntry,
	itemTable,
	losing,
	remark,
	right,
} from "../scripts/frames/give/itemTable";
import { MapStepFrame } from "../scripts/frames/give/MapStepFrame";
import {
	either,
	hear,
	hide,
	lookAt,
	loop,
	moveBy,
	moveTo,
	say,
	show,
	wear,
} from "../scripts/frames/shared/cues";

/** All Fools' Day: seven tricks on a girlfriend who says that nobody can fool her. Her own painting is no joke. */
export class Level4079 extends MapStepFrame {
	protected override introWaits = false;
	override readonly refusals = {
		nvyou: 17,
		"shower>nvyou": 25,
		">cake": 26,
		">paint": 24,
		"paint>": 20,
		"paint>nvyou": 24,
		picture: 20,
		bird: 18,
		...Object.fromEntries(["door", "closet", "kt", "window", "nan"].map((place) => [`cat>${place}`, 21])),
	};
	protected override readonly trueUntil = { 26: "shower" };
	config = itemTable("nvyou", {
		shower: right([2, 3], "idle4079_2", { appears: ["door"], begins: [loop("cake", "idle2")] }),
		brush: right(4, "idle4079_5", { begins: [loop("photo", "idle2")] }),
		feather: right([5, 6], "idle4079_4", { appears: ["cat>bird"] }),
		remote: right(7, "idle4079_5", { begins: [loop("kt", "idle2"), hear(15)] }),
		mustard: right(8, "idle4079_6"),
		chicken: this.burns("crayfish"),
		crayfish: this.burns("chicken"),
		cat: right(10, "idle4079_8", { stays: true, answerId: 7 }),
		paint: losing([11, 12], "idle4079_9", {
			warns: 23,
			begins: [loop("picture", "idle2"), moveTo("nvyou", 0.4, { x: 340 })],
		}),
		picture: remark(20),
		door: does(hide("door")),
		"cat>bird": does(
			hear(16),
			loop("bird", "idle2"),
			show("falling"),
			moveBy("falling", 0.7, { y: -420, angle: 160 }),
			hide("falling"),
		),
	});
	/** One hot thing isn't enough: she pretends that it is nothing. */
	private burns(other: string): ItemTableEntry {
		return right(9, "idle4079_7", { answerId: 6, before: [either(() => !this.given.has(other), [say(22)])] });
	}

	/** Each trick has a mark of its own. */
	override updateTipsArray(id: number): void {
		this.perform([show(`duiList/${id}`)]);
		super.updateTipsArray(id);
	}

	protected override closing = [
		lookAt("nvyou"),
		hide("duiList", "Lying/paint", "bird", "perch"),
		wear("nvyou", "cat"),
		loop("nvyou", "idle"),
		say(13),
		loop("nvyou", "idle2"),
		loop("nan", "idle2"),
		say(14),
	];
}
