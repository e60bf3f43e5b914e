import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import { hide, loop, moveTo, now, once, say, wait } from "../scripts/frames/shared/cues";

/** Nine mothers look the same, and only one of them is his. Each test sends a false one away. */
export class Level4273 extends ItemTableFrame {
	protected total = 8;
	protected introWaits = false;
	/** Who goes at which test. */
	private readonly leaving = ["nv3", "nv7", "nv1", "nv8", "nv5", "nv2", "nv6", "nv0"];
	config = itemTable("nan", {
		mao: this.tests(2),
		bailing: this.tests(3),
		qiuqian: this.tests(4),
		zhijia: this.tests(5),
		yifu: this.tests(6),
		dizi: this.tests(7),
		xiangnang: this.tests(8),
		shoupa: this.tests(9),
	});
	protected intro = [say(1, 12)];
	protected closing = [
		moveTo("nv4", 0.6, { x: 40 }),
		loop("nv4", "hugs"),
		loop("nan", "hugs"),
		say(10, 11),
		wait(1.2),
	];

	/** All answer, and one of them not as a mother does. */
	private tests(line: number): ItemTableEntry {
		const goes = now(() => {
			const name = this.leaving[this.count - 1];
			return [once(name, "puff"), hide(name)];
		});
		return right(line, `4273_${line}`, { after: [goes] });
	}
}
