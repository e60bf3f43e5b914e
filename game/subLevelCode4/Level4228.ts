import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { type ItemTableEntry, itemTable, losing, right } from "../scripts/frames/give/itemTable";
import { dress, hear, hide, loop, meanwhile, now, once, say, show } from "../scripts/frames/shared/cues";

/** The line at the water slide, from the back to the front. */
const QUEUE = ["ren1", "ren2", "ren3", "ren4", "ren5", "ren6", "ren7", "ren8"];

/** Eight people stand at the top of a water slide, one after the other, and each is stuck for another reason. */
export class Level4228 extends ItemTableFrame {
	/** Who stands at the top. */
	private present = "";
	private readonly nextUp = now(() => {
		const next = QUEUE[QUEUE.length - 1 - this.given.size];
		this.present = next;
		return next ? [hide(next), dress("nv1", next), show("nv1"), loop("nv1", "idle")] : [];
	});
	/** The lifeguard calls whoever has stepped up; nobody has to wait for it. */
	private readonly calls = now(() => (this.given.size < QUEUE.length ? [meanwhile(say(4))] : []));
	protected override intro = [say(15, 1), this.nextUp, say(2, 3)];
	config = itemTable("nv1", {
		feizao: this.sends(5, 3),
		huasa: this.sends(6, 4, { effID: 17 }),
		matongsai: this.sends(7, 5),
		muyulu: this.sends(8, 6),
		laoshu: this.sends(9, 7, { effID: 18 }),
		chongshui: this.sends(10, 8, { effID: 19 }),
		zhangyu: this.sends(11, 9),
		wazi: this.sends(12, 10),
		hongshu: losing(20, "4228_11", { warns: 25, effID: 24 }),
		shitou: losing(21, "idle4228_12", { warns: 26, effID: 23 }),
	});
	protected override closing = [
		show("swimmers"),
		loop("nan", "idle2"),
		say(14),
		hear(22),
		once("nan", "shoved"),
		hide("nan"),
		show("soaked"),
	];
	protected override loss = [
		loop("nan", "idle2"),
		now(() => QUEUE.slice(0, QUEUE.length - 1 - this.given.size).map((one) => loop(one, "idle2"))),
		say(13),
	];
	protected override revive = [now(() => [meanwhile(say(...(this.given.size ? [4] : [1, 2, 3])))])];

	override speaksAs(role: string): string {
		return role === "nv1" ? this.present : role;
	}

	/** Whoever stands there slides down, and the next one steps up. */
	private sends(line: number, animation: number, more: ItemTableEntry = {}): ItemTableEntry {
		return right(line, `4228_${animation}`, {
			...more,
			after: [once("nv1", "hua"), hide("nv1"), this.nextUp, this.calls],
		});
	}
}
