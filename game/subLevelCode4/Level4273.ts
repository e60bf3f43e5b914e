import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import {
	hide,
	loop,
	moveAll,
	now,
	once,
	say,
	show,
	takeOff,
	wait,
	wear,
} from "../scripts/frames/shared/cues";
import { ArrayUtil } from "../scripts/utils/ArrayUtil";

/** All but his own. */
const FALSE = ["nv0", "nv1", "nv2", "nv3", "nv5", "nv6", "nv7", "nv8"];
const ALL = [...FALSE, "nv4"];

/** Nine mothers look the same, and only one of them is his. Each test shows what a false one is, and sends it away. */
export class Level4273 extends ItemTableFrame {
	/** Who goes at which test: another one each time. */
	private readonly leaving = ArrayUtil.randomDaLuan(FALSE);
	readonly refusals = Object.fromEntries(["nan", ...ALL].map((name) => [name, 14]));
	config = itemTable("nan", {
		mao: this.tests(2, "scolds", "giggles"),
		videoGame: this.tests(3, "scolds", "greets"),
		coat: this.tests(4, "scolds", "sweats"),
		broccoli: this.tests(5, "points", "refuses"),
		phone: this.tests(6, "phones", "waits", { appears: ["sunglasses"] }),
		dizi: this.tests(7, "suffers", "adores"),
		socks: this.tests(8, "points", "wonders"),
		bandage: this.tests(9, "runs", "waits", { appears: ["phone"] }),
		sunglasses: { answerId: 0, speakId: 13, before: ALL.map((name) => wear(name, "sunglasses")) },
	});
	protected intro = [say(1, 12)];
	/** With the wish go the steps, and he is at home again. */
	protected closing = [
		loop("nan", "hugs"),
		say(10),
		show("jia"),
		moveAll(0.8, {
			nv4: { x: 130, y: -330, scale: 1.2 },
			nan: { x: -75, y: -345, scale: 1.15 },
			jie_ti: { opacity: 0 },
		}),
		loop("nv4", "hugs"),
		wait(1.4),
		loop("nv4", "scolds"),
		loop("nan", "shocked"),
		say(11),
	];

	/** All do what a mother does, but for one. */
	private tests(line: number, mothers: string, other: string, more: ItemTableEntry = {}): ItemTableEntry {
		const reacts = now(() => {
			const seen = line === 6 ? ALL.map((name) => takeOff(name, "sunglasses")) : [];
			const name = this.leaving[this.count - 1];
			return [...seen, ...ALL.map((one) => loop(one, one === name ? other : mothers))];
		});
		const goes = now(() => {
			const name = this.leaving[this.count - 1];
			return [wear(name, "caught"), wait(0.9), once(name, "puff"), hide(name), this.rest(...ALL)];
		});
		// With glasses on they can't be told apart: then only a voice helps.
		const isHidden = () => this.given.has("sunglasses") && !this.given.has("phone");
		return right(line, `4273_${line}`, {
			begins: [reacts],
			after: [goes],
			when: () => line === 6 || !isHidden(),
			...more,
		});
	}
}
