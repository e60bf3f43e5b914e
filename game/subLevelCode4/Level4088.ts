import { type ItemTableEntry, itemTable, remark, right } from "../scripts/frames/give/itemTable";
import { MapStepFrame } from "../scripts/frames/give/MapStepFrame";
import { hide, loop, moveBy, now, say, show, start, swap } from "../scripts/frames/shared/cues";

/** Who looks on. */
export const CROWD_4088 = ["gourmet", "hurried", "miser", "lazy", "timid", "clerk", "pupil", "detective"];

/**
 * At a murder mystery party a woman plays the body, and the eight guests won't go home. Seven things that are laid on her, and a
 * pull at her skirt, send them off.
 */
export class Level4088 extends MapStepFrame {
	protected override waits = true;
	protected override keeps = true;
	config = itemTable("", {
		garlic: this.sends("gourmet", "garlic", 2),
		clock: this.sends("hurried", "clock", 3),
		zhi: this.sends("miser", "zhi", 4),
		broom: this.sends("lazy", "broom", 5),
		mouse: this.sends("timid", "mouse", 6),
		tag: this.sends("clerk", "tag", 7),
		bi: this.sends("pupil", "bi", 8),
		mao_zi: this.sends("detective", "mao_zi", 9),
		...Object.fromEntries(CROWD_4088.map((one, i) => [`asks ${one}`, remark(31 + i, { spineName: one })])),
	});
	protected override closing = [
		show("jin_cha"),
		loop("jin_cha", "4088_10"),
		say(10),
		hide(...["garlic", "clock", "zhi", "broom", "mouse", "tag", "bi", "mao_zi"].map((key) => `shown ${key}`)),
		swap("tag", "shi_ti"),
		say(11, 12),
	];
	override readonly refusals = Object.fromEntries(CROWD_4088.map((name, i) => [name, 21 + i]));
	private readonly away = new Set<string>();

	/** The one whom it concerns runs off, and the others are startled. */
	private sends(who: string, key: string, line: number): ItemTableEntry {
		const others = now(() => {
			this.away.add(who);
			return CROWD_4088.filter((name) => !this.away.has(name)).map((name) => start(name, "startled", "idle"));
		});
		return right(line, `gets ${key}`, {
			spineName: who,
			begins: [loop("tag", "peeps"), show(`shown ${key}`)],
			before: [others],
			after: [loop(who, "walk"), moveBy(who, 1.1, { x: -760 }), hide(who), loop("tag", "idle")],
		});
	}
}
