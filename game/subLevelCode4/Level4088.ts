import { type ItemTableEntry, itemTable, remark, right } from "../scripts/frames/give/itemTable";
import { MapStepFrame } from "../scripts/frames/give/MapStepFrame";
import {
	either,
	hide,
	loop,
	meanwhile,
	moveBy,
	moveTo,
	now,
	say,
	show,
	start,
	swap,
	wait,
} from "../scripts/frames/shared/cues";

/** Who looks on. */
export const CROWD_4088 = ["singer", "miser", "pupil", "hurried", "gourmet", "neighbour", "lazy", "truant"];

/** His head is stuck between the bars, and eight people look on. Seven things, and a turn of his head, send them off. */
export class Level4088 extends MapStepFrame {
	protected waits = true;
	protected keeps = true;
	config = itemTable("", {
		guitar: this.sends("singer", "guitar", 2),
		cap: this.sends("miser", "cap", 3),
		paper: this.sends("pupil", "paper", 4),
		form: this.sends("hurried", "form", 5),
		garlic: this.sends("gourmet", "garlic", 6),
		tag: this.sends("neighbour", "tag", 7),
		broom: this.sends("lazy", "broom", 8),
		camera: this.sends("truant", "camera", 9),
		...Object.fromEntries(CROWD_4088.map((one, i) => [`asks ${one}`, { ...remark(21 + i), spineName: one }])),
	});
	protected closing = [
		show("jin_cha"),
		loop("jin_cha", "4088_10"),
		say(10, 11),
		swap("neck rail", "whole rail"),
		moveTo("tag", 0.5, { x: -98, y: -200, scale: 1.05 }),
		loop("tag", "free"),
		say(12),
	];
	readonly refusals = Object.fromEntries(CROWD_4088.map((name, i) => [name, 21 + i]));
	private readonly away = new Set<string>();

	/** Nothing is left to give, and somebody still looks on: only a turn of his head sends him off. */
	private get isOneLeft(): boolean {
		return this.away.size === CROWD_4088.length - 1 && !this.away.has("neighbour");
	}

	/** The one whom it concerns walks off, and the others laugh about him. */
	private sends(who: string, key: string, line: number): ItemTableEntry {
		const others = now(() => {
			this.away.add(who);
			return CROWD_4088.filter((name) => !this.away.has(name)).map((name) => start(name, "laughs", "idle"));
		});
		return right(line, `gets ${key}`, {
			spineName: who,
			begins: key === "tag" ? [loop("tag", "looks round")] : [loop("tag", "offers"), show(`shown ${key}`)],
			before: [others],
			after: [
				loop(who, "walk"),
				meanwhile(moveBy(who, 1.1, { x: -760 }), hide(who)),
				wait(0.6),
				...(key === "tag" ? [] : [hide(`shown ${key}`)]),
				loop("tag", "idle"),
				either(() => this.isOneLeft, [say(13)]),
			],
		});
	}
}
