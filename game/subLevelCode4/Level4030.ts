import { does, itemTable, losing, opens, remark, right } from "../scripts/frames/give/itemTable";
import { WayFrame } from "../scripts/frames/move/WayFrame";
import { hide, loop, moveAll, moveBy, moveTo, say, show, sound, turn } from "../scripts/frames/shared/cues";

/** Relatives want a girl to sing for them, and she leaves by the balcony. */
export class Level4030 extends WayFrame {
	protected walker = "girl1";
	protected step = { x: 0, y: -30 };
	override readonly refusals = { "12menka>": 22 };
	config = itemTable("girl1", {
		"2honglvdeng": this.piece(2),
		"3banmaxian": this.piece(3),
		"4huanggua": this.piece(4),
		"5lachang": this.piece(5),
		"6gouzi": this.piece(6),
		shouji: this.piece(7, { from: { figure: "daye", wears: "shouji" } }),
		"8guaizhang": this.piece(8, { from: { figure: "dama", wears: "guaizhang" } }),
		"9shuiguan": this.piece(9),
		"10laoshu": this.piece(10, { appears: ["dong"] }),
		"11mianbao": this.piece(11),
		"12yugang": this.piece(12, { appears: ["12menka>12door"] }),
		"13she": this.piece(13),
		"14chuizi": this.piece(14, { appears: ["14jinggai"], from: { figure: "gongren", wears: "chuizi" } }),
		"15xiguan": this.piece(15),
		"18siwa": losing(18, "climb", { warns: 23, begins: [moveBy("girl1", 0.5, this.step)] }),
		"12menka>12door": { ...opens("12door"), from: { figure: "girl1", wears: "menka" } },
		dong: opens("dong"),
		"14jinggai": does(turn("14jinggai"), show("gongren", "lu_zhang")),
		girl1: right(19, undefined, { answerId: 0, stays: true }),
		dama: right(16, undefined, { answerId: 0, stays: true }),
		daye: right(17, undefined, { answerId: 0, stays: true }),
		// What lies about as well, and is no rung.
		yima: remark(28),
		"her microphone": remark(28),
		xiang_zi: remark(24),
		lan_zi: remark(25),
		lu_zhang: remark(26),
		"12door": remark(27, { when: () => !this.given.has("12menka>12door") }),
	});
	protected override closing = [
		moveTo("girl1", 0.5, { x: 30, y: -430, scale: 1.05 }),
		show("landing"),
		loop("girl1", "cheer"),
		say(20),
		hide("gongren", "lu_zhang", "14jinggai", "lan_zi", "xiang_zi", "bei_zi"),
		show("biaogu"),
		// All of them want to hear her.
		moveAll(0.6, { daye: { x: -326, y: -424, scale: 0.88 }, dama: { x: -150, y: -392, scale: 0.9 } }),
		say(21),
		loop("girl1", "shock"),
	];
	protected override loss = [moveTo("girl1", 0.4, { x: 30, y: -390 }), sound("boom"), loop("girl1", "shock")];
}
