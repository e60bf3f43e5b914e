import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import {
	closeView,
	front,
	hide,
	loop,
	moveAll,
	moveOnto,
	moveTo,
	openView,
	say,
	show,
	sound,
	wait,
	wear,
} from "../scripts/frames/shared/cues";

const TOURISTS = Array.from({ length: 10 }, (_, i) => `ren${i + 1}`);

/** How all of them crowd into the picture at the end: who has come first stands in front, with room for words overhead. */
const GROUP: Readonly<Record<string, { x: number; y: number; scale: number }>> = {
	...Object.fromEntries(
		TOURISTS.slice(0, 5).map((name, i) => [name, { x: (i - 2) * 146, y: 120, scale: 0.64 }]),
	),
	...Object.fromEntries(
		["ren6", "ren9", "ren8", "ren10"].map((name, i) => [name, { x: (i - 1.5) * 164, y: -90, scale: 0.72 }]),
	),
	ren7: { x: -238, y: -470, scale: 0.92 },
	girl_hou: { x: 0, y: -480, scale: 0.9 },
	girl_qian: { x: 232, y: -470, scale: 0.86 },
};

/** She wants a photo of the old pavilion with nobody else on it, and it is a holiday. */
export class Level4091 extends ItemTableFrame {
	protected override introWaits = false;
	protected override keeps = true;
	protected override stepsForward = false;
	config: Readonly<Record<string, ItemTableEntry>> = itemTable("", {
		liugousheng: this.sends(1, 2, "idle_aixin"),
		qijiu: this.sends(2, 3, "idle_aixin"),
		jianjiaoji: this.sends(3, 4, "idle_haipa", { effID: 1001 }),
		mengnanhaibao: this.sends(4, 5, "idle_aixin"),
		dangao: this.sends(5, 6, "idle_haipa"),
		jingzi: this.sends(6, 7, "idle_outu"),
		dianshi: { answerId: 0, spineName: "ren7", begins: [openView("xinwenMask")], speakId: 8 },
		guan: this.sends(7, 9, "idle_aixin", { begins: [closeView("xinwenMask")] }),
		faqi: this.sends(8, 10, "idle_haipa"),
		wazi: this.sends(9, 11, "idle_outu"),
		jianfei: this.sends(10, 12, "idle_haipa"),
	});
	/** Each tells what he has in mind, also when he is only pressed. */
	override readonly refusals = {
		...Object.fromEntries(TOURISTS.map((name, i) => [name, 21 + i])),
		"dangao>ren10": 31,
		"jianfei>ren5": 32,
		"faqi>ren7": 33,
	};
	protected override closing = [
		loop("girl_hou", "win"),
		loop("girl_qian", "win"),
		moveAll(0.4, { girl_hou: { x: -150 }, girl_qian: { x: 216, y: -400 } }),
		sound("camera"),
		wait(1),
		say(13, 14),
		wear("ren7", "bought"),
		...TOURISTS.flatMap((name) => [show(name), moveTo(name, 0, { opacity: 255 }), loop(name, "idle")]),
		...Object.entries(GROUP).map(([name, place]) => moveTo(name, 0, place)),
		front(...Object.keys(GROUP)),
		loop("girl_hou", "idle"),
		loop("girl_qian", "again"),
		// Everybody is seen to stand there before one of them speaks.
		wait(0.5),
		say(15),
	];

	/** A tourist gets something else to think of, and is gone in a flash. */
	private sends(who: number, line: number, does: string, more: ItemTableEntry = {}): ItemTableEntry {
		const spineName = `ren${who}`;
		return right(line, does, {
			spineName,
			after: [
				moveOnto("guang", spineName, 0),
				show("guang"),
				sound("camera"),
				moveTo(spineName, 0.6, { opacity: 0 }),
				hide(spineName, "guang"),
			],
			...more,
		});
	}
}
