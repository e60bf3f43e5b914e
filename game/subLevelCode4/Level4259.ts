import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import {
	type ItemTableEntry,
	itemTable,
	landingOf,
	losing,
	remark,
	right,
} from "../scripts/frames/give/itemTable";
import { front, hide, loop, moveBy, moveTo, say, show, sound, together } from "../scripts/frames/shared/cues";

/** How far he slips each time, and how deep the floor lies below him. */
const [STEP, FLOOR] = [16, 240];

/** An old man in red is stuck in the chimney, and a girl helps him down with all that is slippery. */
export class Level4259 extends ItemTableFrame {
	config = itemTable("nv", {
		you: this.slips(2),
		tuoba: this.slips(3),
		fengchao: this.slips(4),
		feizao: this.slips(5),
		rou: this.slips(6, "nan"),
		niao: this.slips(7, "nv", { begins: [loop("nan", "tickled")], after: [loop("nan", "idle")] }),
		luhui: this.slips(8),
		chungao: this.slips(9),
		jidan: this.slips(10),
		hushou: this.slips(11),
		// He says which way he would go.
		dianjiqi: losing(12, "4259_12", { ...this.flies("sparks"), warns: 18 }),
		lajiao: losing(13, "4259_13", { ...this.flies("flames"), warns: 19 }),
		li_wu: remark(22),
		nan: remark(() => (this.lacksAppetite ? 21 : 20)),
	});
	/** What he has had too much of. */
	override readonly refusals = { ">bing_gan": 23, ">niu_nai": 23 };
	protected override readonly asksFor = { rou: 21 };
	protected override closing = [
		front("nan", "nv"),
		moveBy("nan", 0.35, { y: 10 * STEP - FLOOR }),
		show("landing"),
		sound("boom"),
		// What slid off him is gone.
		hide(...["feizao", "luhui", "niao", "tuoba"].map(landingOf)),
		moveTo("nv", 0.5, { x: -125 }),
		loop("nan", "4259_14"),
		say(14),
		say(15),
		moveTo("li_wu", 0.35, { y: 200 }),
		sound("boom"),
		loop("nan", "4259_15"),
		loop("nv", "4259_14"),
		say(17),
	];
	protected override loss = [say(16)];
	protected override revive = [];

	/** Whatever is slippery is on him, and nobody pulls him: he must want to come. */
	private get lacksAppetite(): boolean {
		return this.count > 7 && !this.given.has("rou");
	}

	/** Up he goes, and his present with him. */
	private flies(by: string): ItemTableEntry {
		const up = { y: 320 };
		return {
			before: [show(by), sound("boom"), together([moveBy("nan", 0.7, up)], [moveBy("li_wu", 0.7, up)])],
		};
	}

	/** He comes a little further down. */
	private slips(line: number, spineName = "nv", more: ItemTableEntry = {}): ItemTableEntry {
		return {
			...right(line, `4259_${line}`, { spineName, before: [moveBy("nan", 0.6, { y: -STEP })] }),
			...more,
		};
	}
}
