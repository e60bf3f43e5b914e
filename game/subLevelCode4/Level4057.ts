import { Drawing } from "../../engine";
import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { does, type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import {
	type Cues,
	hear,
	hide,
	loop,
	moveBy,
	moveTo,
	say,
	show,
	sound,
	turn,
} from "../scripts/frames/shared/cues";
import { PointConvert } from "../scripts/utils/PointConvert";

/** Where the nozzle sucks. */
const AT_FLAP = { x: -190, y: -165 };

/** A vending machine has swallowed a coin, and everything is tried to get a drink out of it. */
export class Level4057 extends ItemTableFrame {
	config = itemTable("ji", {
		kaisailu: right(2, "4057_2"),
		magnet: right(3, "4057_3"),
		kafei: right(4, "4057_4"),
		yaling: right(5, "4057_5"),
		wifi: right(6, "4057_6"),
		jiare: right(7, "4057_7", { before: [turn("jiare")] }),
		chopsticks: right(8, "4057_8"),
		shuiyi: right(9, "4057_9", { spineName: "nv", skin: "shuiyi" }),
		koudai: does(hide("koudai"), show("shouji")),
		shouji: right([10, 11], "4057_10", { spineName: "nv", needs: ["koudai"], before: [hide("shouji")] }),
		xichenqi: this.sucks(),
		// Whoever takes hold of the whole thing means the same.
		xichenqiji: this.sucks({ answerId: 10, begins: [moveTo("xichenqi", 0.4, AT_FLAP)] }),
	});
	protected closing = [
		loop("ji", "4057_2"),
		say(13),
		loop("ji", "4057_13"),
		moveTo("guantou", 0, { x: -190, y: -190, scale: 0.12 }),
		show("guantou"),
		moveTo("guantou", 0.9, { x: 0, y: -180, scale: 1 }),
		loop("nv", "4057_12"),
		say(14),
		say(15),
	];
	private hose: Drawing | null = null;

	/** The nozzle stays at the flap. */
	private sucks(more: Partial<ItemTableEntry> = {}): ItemTableEntry {
		return right(12, "4057_11", {
			either: true,
			before: [sound("4057_18")],
			after: [moveTo("xichenqi", 0, AT_FLAP), show("xichenqi")],
			...more,
		});
	}

	/** All that comes of it is a burp. */
	protected between(): Cues {
		return [hear(16), show("ge"), moveBy("ge", 0.7, { y: 40 }), hide("ge"), moveBy("ge", 0, { y: -40 })];
	}

	/** The hose hangs between the vacuum cleaner and its head, wherever that is carried. */
	update(): void {
		const [body, head] = [this.thing("xichenqiji"), this.thing("xichenqi")];
		this.hose ??= this.thing("guanzi")?.get(Drawing) ?? null;
		this.hose?.clear();
		if (!this.hose || !body || !head?.inPlay) return;
		const [from, to] = [body, head].map((end) =>
			PointConvert.convetOtherNodeSpaceAR(end, this.hose?.node ?? end),
		);
		this.hose.moveTo(from.x, from.y);
		this.hose.lineTo(to.x, to.y);
		this.hose.stroke();
	}
}
