import { itemTable } from "../scripts/frames/give/itemTable";
import {
	hide,
	hurl,
	loop,
	moveBy,
	moveOnto,
	moveTo,
	say,
	show,
	sound,
	start,
	wait,
} from "../scripts/frames/shared/cues";
import { LineupFrame } from "./LineupFrame";

/** A coach tries out his team, and sends nearly everybody home. */
export class Level4097 extends LineupFrame {
	protected override introWaits = false;
	protected host = "jiao_lian";
	protected crowd = "qiu_yuan";
	protected motions = "4097";
	config = itemTable("jiao_lian", {
		yifu: this.sendsHome(1, [1, 8], { from: { figure: "qiu_yuan8", wears: "later" } }),
		haishen: this.sendsHome(2, [2, 9]),
		juanchi: this.sendsHome(3, [3, 7]),
		yaling: this.sendsHome(4, [4]),
		xie: this.sendsHome(5, [12], { from: { figure: "qiu_yuan12", wears: "later" } }),
		shaozi: this.sendsHome(6, [5], { from: { figure: "jiao_lian", wears: "kou_shao" } }),
		qiu: this.sendsHome(7, [10], {
			before: [
				hurl("zu_qiu", "jiao_lian", "qiu_yuan10"),
				moveTo("zu_qiu", 0, { x: -25, y: -230, angle: 0 }),
				hide("zu_qiu"),
			],
		}),
		kuzi: this.sendsHome(8, [6]),
		people: this.remark(21),
	});
	/** The goal waits for the one who is left. */
	override readonly refusals = { "qiu>qiu_men": 20, "qiu>mao": 20 };
	protected override follows = [this.emptyHanded(22)];
	protected override closing = [
		loop("jiao_lian", "speak"),
		hide("barrier"),
		// Both are seen side by side.
		moveTo("jiao_lian", 0.4, { x: 305, scale: 1.2 }),
		moveTo("qiu_yuan11", 0.7, { x: 45, y: -290, scale: 1.12 }),
		say(10),
		moveTo("steps", 0.4, { opacity: 0 }),
		show("zu_qiu"),
		start("qiu_yuan11", "4097_10_2", "idle"),
		wait(0.4),
		moveOnto("zu_qiu", "qiu_men", 0.5),
		// It comes to rest on the keeper, who sleeps on.
		moveBy("zu_qiu", 0.15, { x: 22, y: -24 }),
		sound("cheer"),
		say(11),
		loop("jiao_lian", "4097_10"),
		say(12),
	];
}
