import type { Node } from "../../engine";
import { does, itemTable, losing, opens, remark, tool } from "../scripts/frames/give/itemTable";
import { WayFrame } from "../scripts/frames/move/WayFrame";
import {
	either,
	hide,
	lookAt,
	loop,
	meanwhile,
	moveAll,
	moveBy,
	moveOnto,
	moveTo,
	say,
	show,
	sound,
	turn,
	wait,
} from "../scripts/frames/shared/cues";

/** A girl wants a cheap cup of tea, and the shop is beyond the river. */
export class Level4022 extends WayFrame {
	protected override introWaits = false;
	protected walker = "girl";
	protected step = { x: 38, y: 17, scale: -0.036 };
	protected override walks = "walk";
	protected override intro = [say(1, 18)];
	config = itemTable("girl", {
		guaiz: this.piece(5, { from: { figure: "ss_bangdai", wears: "guaiz" } }),
		qiubang1: this.piece(6, { from: { figure: "ss_bangqiu", wears: "qiubang1" } }),
		youyongquan: this.piece(7),
		gangjin1: this.piece(8),
		lingdai1: this.piece(9, { from: { figure: "ss_bangqiu", wears: "lingdai1" } }),
		she2: this.piece(10),
		huluobo1: this.piece(11, { appears: ["cao"] }),
		muban1: this.piece(12, { appears: ["futou>yizi"] }),
		mutou1: this.piece(13, { appears: ["futou>shu"] }),
		boliping1: this.piece(14, { appears: ["bingxiang"] }),
		eyu1: this.piece(15, { appears: ["rou1>eyu"] }),
		rou1: losing(3, undefined, {
			warns: 24,
			appears: ["bingxiang"],
			until: ["rou1>eyu"],
			// He gives it to her from the other bank.
			begins: [
				lookAt("girl", 0.3),
				loop("girl", "shock"),
				loop("eyu", "4022_11"),
				moveOnto("eyu", "girl", 0.5),
			],
		}),
		futou: losing(2, "shock", {
			warns: 25,
			begins: [hide("way", "rails"), show("broken rails"), wait(0.6), loop("girl", "shock")],
			from: { figure: "ss_futou", wears: "futou" },
			effID: 20,
		}),
		"rou1>eyu": does(loop("eyu", "4022_11"), say(16), hide("eyu")),
		"futou>yizi": { ...tool(hide("yizi")), effID: 20 },
		// The snake comes down with the tree.
		"futou>shu": {
			...tool(turn("shu"), hide("branch"), moveTo("Touch/she2", 0.3, { x: -386, y: -404 })),
			effID: 20,
		},
		ss_bangqiu: remark(22, { when: () => !this.given.has("lingdai1") }),
		straw: remark(19),
		branch: remark(21),
		yizi: remark(23, { when: () => !this.given.has("futou>yizi") }),
		cao: opens("cao"),
		bingxiang: does(
			sound("whoosh"),
			meanwhile(moveBy("bingxiang", 0.6, { y: 900, angle: 1080 }), hide("bingxiang")),
		),
	});
	protected override closing = [
		// Both shops are seen, and nobody else.
		hide("ss_bangdai", "ss_bangqiu"),
		moveAll(0.3, { girl: { x: 90 }, laoban: { x: 330 } }),
		lookAt("way"),
		loop("girl", "glad"),
		say(4),
		show("fendian"),
		loop("girl", "shock"),
		say(17),
	];
	protected override loss = [
		hide("way", "rails"),
		show("broken rails"),
		loop("girl", "shock"),
		// Nobody falls off the bank.
		either(
			() => this.count > 1,
			[
				meanwhile(moveTo("eyu", 0.5, { x: 150, y: -520 })),
				moveTo("girl", 0.5, { x: -185, y: -500, scale: 1 }),
				lookAt("girl", 0.3),
				show("bo"),
				sound("splash"),
			],
		),
	];

	/** Wherever the meat falls into the river, he finds it. */
	protected override rowOf(key: string, target: Node | null, data = ""): string {
		return super.rowOf(key, target?.name === "river" ? this.thing("eyu") : target, data);
	}
}
