import type { Node } from "../../engine";
import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { itemTable, right } from "../scripts/frames/give/itemTable";
import { nameOf } from "../scripts/frames/give/OfferFrame";
import { hide, loop, moveAll, say, show } from "../scripts/frames/shared/cues";

/** He has never seen a crayfish, and tries ten ways to eat it. All are wrong. */
export class Level4085 extends ItemTableFrame {
	protected override progress = "pan_zi";
	override readonly refusals = { nv: 17, "xia>nan": 18 };
	config = itemTable("nan", {
		"xia>nan": right(6, "4085_2", { stays: true }),
		"xia>yin_liao": right(7, "4085_3", {
			spineName: "nan",
			stays: true,
			begins: [loop("yin_liao", "idle2")],
		}),
		"xia>nv": { answerId: 0, speakId: 4, spineAnim: "speak", stays: true },
		chuizi: right(8, "4085_4"),
		jiandao: right(9, "4085_5"),
		xiguan: right(10, "4085_6"),
		// There is more of it.
		"yin_liao>nan": right(11, "4085_7", {
			stays: true,
			begins: [hide("yin_liao")],
			after: [show("yin_liao")],
		}),
		fork: right(12, "4085_8"),
		mianbao: right(13, "4085_9"),
		firecracker: right(14, "4085_10", { effID: 1003 }),
		hairpin: right(15, "4085_11", { from: { figure: "nv", wears: "fa_zan" } }),
	});
	protected override intro = [loop("nv", "speak"), say(1), loop("nv", "idle")];
	protected override closing = [
		show("shells"),
		moveAll(0.3, { nan: { x: -215 }, nv: { x: 235 } }),
		loop("nv", "4085_13_1"),
		say(5),
		loop("nan", "4085_13_2"),
		say(16),
	];

	/** The plate before him is his: whatever is put there is for him. */
	protected override rowOf(key: string, taker: Node | null, data = ""): string {
		return super.rowOf(key, nameOf(taker) === "pan_zi" ? this.thing("nan") : taker, data);
	}
}
