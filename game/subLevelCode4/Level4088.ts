import { type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import { MapStepFrame } from "../scripts/frames/give/MapStepFrame";
import {
	hide,
	lookAt,
	loop,
	meanwhile,
	moveBy,
	now,
	say,
	show,
	start,
	wait,
} from "../scripts/frames/shared/cues";

/** Who looks on. */
const CROWD = ["singer", "miser", "pupil", "hurried", "gourmet", "neighbour", "lazy", "truant"];

/** His head is stuck between the bars, and eight people look on. Seven things, and a turn of his head, send them off. */
export class Level4088 extends MapStepFrame {
	protected total = 8;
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
	});
	protected closing = [
		show("jin_cha"),
		lookAt("tag"),
		loop("jin_cha", "4088_10"),
		say(10, 11),
		hide("tag", "stuck head"),
		show("free"),
		say(12),
		wait(1.5),
	];
	private readonly away = new Set<string>();

	/** The one whom it concerns walks off, and the others laugh about him. */
	private sends(who: string, key: string, line: number): ItemTableEntry {
		const others = now(() => {
			this.away.add(who);
			return CROWD.filter((name) => !this.away.has(name)).map((name) => start(name, "laughs", "idle"));
		});
		return right(line, `gets ${key}`, {
			spineName: who,
			begins: [loop("tag", `holds ${key}`), lookAt(who)],
			before: [others],
			after: [
				loop(who, "walk"),
				meanwhile(moveBy(who, 1.6, { x: -1700 }), hide(who)),
				wait(0.6),
				loop("tag", "idle"),
			],
		});
	}
}
