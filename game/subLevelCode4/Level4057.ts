import { Drawing } from "../../engine";
import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { does, type ItemTableEntry, itemTable, landingOf, right } from "../scripts/frames/give/itemTable";
import {
	type Cues,
	hear,
	hide,
	loop,
	moveBy,
	moveTo,
	once,
	say,
	show,
	sound,
	start,
	together,
	turn,
	wait,
} from "../scripts/frames/shared/cues";
import { PointConvert } from "../scripts/utils/PointConvert";

/** He has been sitting there for an hour, and she waits at the door: everything is tried that might help him. */
export class Level4057 extends ItemTableFrame {
	config = itemTable("nan", {
		kaisailu: right(2, "4057_2"),
		luobo: right(3, "4057_3", this.putsDown("luobo")),
		kafei: right(4, "4057_4", this.putsDown("kafei")),
		yaling: right(5, "4057_5", this.putsDown("yaling")),
		wifi: right(6, "4057_6", { begins: [turn("wifi")], skin: "reads" }),
		jiare: right(7, "4057_7", { begins: [turn("jiare"), show("re")] }),
		maodou: right(8, "4057_8"),
		shuiyi: right(9, "4057_9", { spineName: "nv", skin: "shuiyi", rest: "waits" }),
		koudai: does(hide("koudai"), show("shouji")),
		shouji: right(10, "4057_10", {
			spineName: "nv",
			needs: ["koudai"],
			reply: 11,
			before: [hide("shouji"), hear(17)],
		}),
		xichenqi: this.sucks(),
		// Whoever takes hold of the whole thing means the same.
		xichenqiji: this.sucks({ answerId: 10 }),
	});
	override readonly refusals = { nv: 18, "shuiyi>nan": 19, ">nv": 20, ">nan": 21 };
	protected override closing = [
		loop("nan", "4057_13"),
		say(13),
		hear(16),
		show("chou"),
		together([moveTo("chou", 0.5, { scale: 1 })], [once("nv", "4057_12")]),
		loop("nv", "idle4057_12"),
		loop("nan", "idle4057_13"),
		say(14),
		loop("nan", "asks"),
		say(15),
	];
	private hose: Drawing | null = null;

	/** What he has in his hand lies there only afterwards. */
	private putsDown(row: string): ItemTableEntry {
		return { begins: [hide(landingOf(row))], after: [show(landingOf(row))] };
	}

	/** The vacuum cleaner gets hold of something else, and runs off with it. */
	private sucks(more: Partial<ItemTableEntry> = {}): ItemTableEntry {
		const head = landingOf("xichenqi");
		return right(12, "4057_11", {
			either: true,
			begins: [
				hide("xichenqi"),
				show(head),
				sound("4057_18"),
				loop("nan", "4057_11"),
				wait(1),
				hide(head),
				turn("zhi"),
				show("zhitiao"),
			],
			before: [moveBy("xichenqiji", 0.8, { x: -560 }), hide("xichenqiji")],
			...more,
		});
	}

	/** All that comes of it is wind. */
	protected override between(): Cues {
		return [
			this.besides(
				hear(16),
				start("nan", "fangpi", "idle"),
				show("pi"),
				moveBy("pi", 0.7, { y: 40 }),
				hide("pi"),
				moveBy("pi", 0, { y: -40 }),
			),
		];
	}

	/** The hose hangs between the vacuum cleaner and its head, wherever that is. */
	override update(): void {
		const body = this.thing("xichenqiji");
		const head = ["xichenqi", landingOf("xichenqi")]
			.map((name) => this.thing(name))
			.find((one) => one?.inPlay);
		this.hose ??= this.thing("guanzi")?.get(Drawing) ?? null;
		this.hose?.clear();
		if (!this.hose || !body || !head) return;
		const [from, to] = [body, head].map((end) =>
			PointConvert.convetOtherNodeSpaceAR(end, this.hose?.node ?? end),
		);
		this.hose.moveTo(from.x, from.y);
		this.hose.lineTo(to.x, to.y);
		this.hose.stroke();
	}
}
