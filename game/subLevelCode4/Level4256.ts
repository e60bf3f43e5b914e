import type { Node } from "../../engine";
import { itemTable, losing, right } from "../scripts/frames/give/itemTable";
import { WatchedTableFrame } from "../scripts/frames/give/WatchedTableFrame";
import { hide, loop, moveBy, say, show, sound, unseen, wait } from "../scripts/frames/shared/cues";

/** Two children are locked in with their homework, and make a rope out of ten things whenever their mother doesn't look in. */
export class Level4256 extends WatchedTableFrame {
	protected override caught = 3;
	protected override hushes = 23;
	override readonly slots = "sheng";
	config = itemTable("nan", {
		muzhuo: this.secret(right(4, "4256_2")),
		shuiguan: this.secret(right(5, "4256_3")),
		shepidai: this.secret(right(6, "4256_4")),
		shengzi: this.secret(right(7, "4256_5")),
		pingzi: this.secret(right(8, "4256_6")),
		tanzi: this.secret(right(9, "4256_7")),
		toufa: this.secret(right(10, "4256_8", { from: { figure: "nan", wears: "toufa" } })),
		tielian: this.secret(right(11, "4256_9")),
		shenzi1: this.secret(right(12, "4256_10")),
		siwa: this.secret(right(13, "4256_11", { from: { figure: "nv", wears: "siwa" } })),
		dianxian: losing(14, "4256_12", { warns: 20, after: this.seen }),
	});
	/** She looks in once more, and turns the key. */
	protected override intro = [
		show("watcher"),
		wait(0.8),
		sound("latch"),
		wait(0.4),
		hide("watcher"),
		say(1, 2),
	];
	protected override closing = [
		unseen(hide("sheng", "nan", "nv", "watcher", "steps"), show("wai")),
		moveBy("pilot", 0.8, { y: -80 }),
		loop("pilot", "lands"),
		say(15),
		loop("ma_ma", "greets"),
		loop("pilot", "caught"),
		say(16),
	];
	protected override readonly asksFor = { toufa: 24, siwa: 25 };
	override readonly refusals = { ">nv": 21, nv: 22, "dianxian>": 20 };
	protected override revive = [];

	/** What their mother sees isn't tied to the rope any more. */
	protected override picture(row: string): Node | undefined {
		return this.isWatched || row === "dianxian" ? undefined : super.picture(row);
	}
}
