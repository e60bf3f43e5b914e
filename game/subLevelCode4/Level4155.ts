import type { Node } from "../../engine";
import {
	does,
	type ItemTableEntry,
	itemTable,
	losing,
	opens,
	remark,
	reminding,
	right,
} from "../scripts/frames/give/itemTable";
import { MapStepFrame } from "../scripts/frames/give/MapStepFrame";
import {
	hear,
	hide,
	inTheDark,
	loop,
	meanwhile,
	moveAll,
	moveBy,
	moveTo,
	now,
	run,
	say,
	show,
	together,
} from "../scripts/frames/shared/cues";

/** Any hand is glad of it. */
const gift = (key: string, line: number, more: ItemTableEntry = {}): ItemTableEntry =>
	right(line, `gets ${key}`, more);

/** Twelve hands reach out from under a bed. The old woman in it isn't afraid: each hand gets something, and goes. */
export class Level4155 extends MapStepFrame {
	protected override keeps = true;
	config = itemTable("", {
		gloves: gift("gloves", 6),
		polish: gift("polish", 7),
		ring: gift("ring", 8),
		yarn: gift("yarn", 9),
		dumpling: gift("dumpling", 10, { appears: ["pillow"] }),
		envelope: gift("envelope", 11),
		bandage: gift("bandage", 12),
		tile: gift("tile", 13),
		tea: gift("tea", 14, { appears: ["kettle>cup"] }),
		water: gift("water", 15, { appears: ["pot>mug"] }),
		lotion: gift("lotion", 16, { appears: ["drawer"] }),
		homework: gift("homework", 17),
		pillow: does(moveBy("pillow", 0.2, { y: 46 })),
		drawer: opens("drawer"),
		photo: remark(25),
		"kettle>cup": does(hear(18), hide("cup")),
		"pot>mug": does(hear(18), hide("mug")),
		kettle: losing(3, "shakes", { warns: 21, begins: [hear(18), loop("ren", "shocked")] }),
		pot: losing(2, "shakes", { warns: 22, begins: [hear(18), loop("ren", "shocked")] }),
	});
	override readonly refusals = { ">blanket": 23 };
	protected override readonly asksFor = { dumpling: 24 };
	/** Whoever has emptied the tray looks at the rack. */
	protected override follows = [
		reminding(
			8,
			now(() => (this.has(["tea", "water"]) ? [] : [meanwhile(say(20))])),
		),
	];
	/** Two of them come back to tuck her in. */
	protected override closing = [
		say(4),
		inTheDark(hide("drawer", "rack"), loop("ren", "sleeps")),
		hear(5),
		moveTo("left", 0, { scaleX: 0.1 }),
		moveTo("right", 0, { scaleX: 0.1 }),
		show("left", "right"),
		moveAll(0.4, { left: { scaleX: 1 }, right: { scaleX: 1 } }),
		together(...["blanket", "left", "right"].map((one) => [moveBy(one, 0.5, { y: 34 })])),
		meanwhile(
			...[-10, 10, -10, 10].map((y) =>
				together([moveBy("left", 0.35, { y })], [moveBy("right", 0.35, { y })]),
			),
		),
		say(19),
	];
	protected override revive = [loop("ren", "idle")];
	/** The hands that have got something: they take nothing more. */
	private readonly served = new Set<string>();

	override takes(key: string, hand: Node | null, data = ""): boolean {
		return !this.served.has(hand?.name ?? "") && super.takes(key, hand, data);
	}

	/** Whoever has got something goes back under the bed with it; what is poured straight over a hand runs down from it. */
	override getAnswerId(row: string, hand: Node | null = null): ItemTableEntry | undefined {
		const entry = super.getAnswerId(row, hand);
		if (!entry || !hand) return entry;
		const { name, x, y } = hand;
		if (entry.isLose) {
			const spill = `spilt ${row}`;
			const { begins = [] } = entry;
			return { ...entry, begins: [moveTo(spill, 0, { x: 1.13 * x, y }), show(spill), ...begins] };
		}
		if (!entry.answerId) return entry;
		return {
			...entry,
			begins: [run(() => this.served.add(name))],
			after: [hear(5), moveBy(name, 0.5, { x: x < 0 ? 230 : -230 }), hide(name)],
		};
	}
}
