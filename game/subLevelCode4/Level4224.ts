import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import {
	following,
	type ItemTableEntry,
	itemTable,
	remark,
	reminding,
	right,
} from "../scripts/frames/give/itemTable";
import {
	hide,
	loop,
	meanwhile,
	moveAll,
	moveBy,
	moveTo,
	now,
	once,
	say,
	show,
	together,
	wait,
} from "../scripts/frames/shared/cues";

/** Where he stands to take her in his arms. */
const HER_SIDE = { x: -15, y: -262 };

/** A woman cries a room full of water over the last part of a series. Ten things bring it down again. */
export class Level4224 extends ItemTableFrame {
	protected override waits = false;
	protected override introWaits = false;
	protected override progress = "shui";
	protected override intro = [say(1), wait(0.2), say(2)];
	override readonly refusals = { nv: 22, "shouji>nv": 23 };
	config = itemTable("nan_ren", {
		xiguan: this.ebbs(3, "4224_2", { reply: 4 }),
		shuiqiang: this.ebbs(5, "4224_3"),
		haimian: this.ebbs(6, "4224_4"),
		chuanghu: this.ebbs(7, "4224_5", { spineName: "chuang_hu", rest: "idle2" }),
		wazi: this.ebbs(8, "4224_6"),
		shouji: this.ebbs(9, "4224_7_1", { reply: 10 }),
		peng: this.ebbs(11, "4224_8"),
		qiqiu: this.ebbs(12, "4224_9"),
		beizi: this.ebbs(13, "4224_10", { spineName: "nv", needs: ["xiguan"], notYet: 17 }),
		nan: right(15, "4224_11", {
			needs: 9,
			notYet: 18,
			begins: [hide("afloat"), loop("nv", "4224_12"), moveTo("nan_ren", 0.6, HER_SIDE)],
		}),
		tv: remark(21),
		paper: remark(19),
		duck: remark(() => (this.count < 9 ? 20 : 25)),
	});
	protected override follows = [
		following(
			9,
			meanwhile(
				wait(2),
				now(() => (this.allRight() ? [] : [say(14)])),
			),
		),
		reminding(9, say(24)),
	];
	protected override closing = [
		hide("peng stays", "qiqiu stays"),
		moveAll(0.3, { nan_ren: { x: -34 }, nv: { x: 204 } }),
		show("shadow"),
		loop("nv", "4224_12"),
		once("nan_ren", "4224_12"),
		say(16),
	];

	/** The water sinks with what floats on it, and he too, until he stands. */
	private ebbs(line: number, motion: string, more: Partial<ItemTableEntry> = {}): ItemTableEntry {
		const sinks = together([moveBy("nan_ren", 0.4, { y: -15 })], [moveBy("afloat", 0.4, { y: -28 })]);
		return right(line, motion, { before: [sinks], ...more });
	}
}
