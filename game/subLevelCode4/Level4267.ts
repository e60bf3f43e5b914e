import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import {
	following,
	type ItemTableEntry,
	itemTable,
	landingOf,
	right,
} from "../scripts/frames/give/itemTable";
import { hide, loop, moveTo, now, once, say, show, start } from "../scripts/frames/shared/cues";

/** Eight eggs want to be kept warm, and out of each comes somebody else. */
export class Level4267 extends ItemTableFrame {
	protected keeps = true;
	protected progress = "wenduji";
	protected intro = [say(1), once("ji_ma_ma", "goes"), hide("ji_ma_ma")];
	config = itemTable("", {
		scarf: right(2, "idle2", { spineName: "nv1" }),
		zazhi: right(3, "idle2", { spineName: "nv2" }),
		pillow: right(4, "idle2", { spineName: "nv3" }),
		ice: right(5, "idle2", { spineName: "nv4" }),
		meat: right(6, "idle2", { spineName: "nv5" }),
		"shuihu>nv6": this.whistles("nv6", 7),
		"shuihu>nv7": this.whistles("nv7", 8),
		yueliang: right(12, "idle2", {
			spineName: "yueliang",
			begins: [moveTo("bai_tian", 0.8, { opacity: 255 })],
		}),
		kongtiao: right(13, "idle2", { spineName: "kongtiao", effID: 11 }),
		volcano: right(9, "idle2", { spineName: "nv8" }),
	});
	/** All are out, and it is still cold: what shivers can be changed. */
	protected follows = [
		following(
			["scarf", "zazhi", "pillow", "ice", "meat", "shuihu>nv6", "shuihu>nv7", "volcano"],
			now(() => {
				const cold = ["yueliang", "kongtiao"].filter((name) => !this.given.has(name));
				return cold.length ? [...cold.map((name) => start(name, "shivers", "idle")), say(16)] : [];
			}),
		),
	];
	readonly refusals = {
		"shuihu>kongtiao": 29,
		nv1: 21,
		nv2: 22,
		nv3: 23,
		nv4: 24,
		nv5: 25,
		nv6: 26,
		nv7: 27,
		nv8: 28,
	};
	protected closing = [
		hide("wenduji"),
		show("ji_ma_ma"),
		once("ji_ma_ma", "come"),
		say(10),
		// He walks past the ice and away from his volcano.
		hide(landingOf("ice"), landingOf("volcano")),
		moveTo("nv8", 0.7, { x: 196, y: -222, scale: 2.2 }),
		say(15),
		loop("ji_ma_ma", "shocked"),
	];

	/** Two of them want the same kettle, one after the other. */
	private whistles(spineName: string, line: number): ItemTableEntry {
		return right(line, "idle2", { spineName, stays: true, effID: 14 });
	}
}
