import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { itemTable, landingOf, remark, right } from "../scripts/frames/give/itemTable";
import { hide, loop, moveAll, moveTo, say, show, sound, wait, wear } from "../scripts/frames/shared/cues";

/** New Year's Eve: a girl and her grandmother get ready for the family photograph. */
export class Level4295 extends ItemTableFrame {
	protected override intro = [];
	override readonly refusals = {
		"xie>nainai": 16,
		"siwa>nainai": 17,
		"erlian>nainai": 18,
		"tui>nv": 19,
		"xifulian>nv": 20,
		"lian>nv": 21,
		ma: 22,
	};
	config = itemTable("nv", {
		fu: right(1, "4295_1"),
		mojing: right(2, "4295_2", { from: { figure: "nainai", wears: "mojing" } }),
		lalian: right(3, "4295_3", { before: [hide("zip")], skin: "lalian" }),
		lian: right(4, "4295_4", { spineName: "nainai", skin: "lian", appears: ["mojing"] }),
		// She turns round to whoever comes in.
		mama: right(5, "4295_5", {
			before: [moveTo("nainai", 0, { scaleX: -1.06 })],
			after: [show("ma"), sound("latch"), say(13)],
		}),
		// The girl's leather shoes are just right for bare feet.
		xie: right(6, "4295_6", { skin: "xie", before: [wear("nainai", "pixie")] }),
		// Whoever takes them off her leaves her barefoot.
		ping_di: remark(23, { when: () => !this.given.has("xie") }),
		siwa: right(7, "4295_7", { skin: "siwa" }),
		wuzi: right(8, "4295_8", { before: [show("deng")] }),
		tui: right(9, "4295_9", { spineName: "nainai" }),
		erlian: right(10, "4295_10", { skin: "erlian" }),
		xifulian: right(11, "4295_11", { spineName: "nainai", skin: "xifulian" }),
		shou: right(12, "4295_12"),
	});
	protected override closing = [
		moveAll(0.5, { nainai: { x: -240 }, nv: { x: -30 }, ma: { x: 285, y: -222, scale: 1 } }),
		loop("nainai", "poses"),
		loop("nv", "poses"),
		loop("ma", "shoots"),
		say(14),
		sound("camera"),
		hide(landingOf("fu")),
		show("zhao"),
		wait(0.6),
		loop("ma", "looks"),
		say(15),
	];
}
