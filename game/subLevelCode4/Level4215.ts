import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { itemTable, landingOf, losing, right } from "../scripts/frames/give/itemTable";
import {
	either,
	grab,
	hear,
	hide,
	hurry,
	loop,
	meanwhile,
	moveBy,
	moveTo,
	now,
	once,
	relax,
	run,
	say,
	show,
	sound,
	start,
	together,
	wait,
} from "../scripts/frames/shared/cues";

/** A sea monster has taken over the pool, and hugs whoever smells or makes a noise. Who knocks has five seconds to get out of its way. */
export class Level4215 extends ItemTableFrame {
	protected override waits = false;
	protected override introWaits = false;
	protected override intro = [
		loop("nv", "held"),
		say(1),
		hide("embrace"),
		show("reaching"),
		loop("nv", "idle"),
		say(2),
	];
	protected override speakers = { yao_guai: ["speaks", "idle"] as readonly [string, string] };
	override readonly refusals = { "bi>nv": 25, "bi>yao_guai": 26, "wazi>yao_guai": 29, "wazi>chuang_hu": 30 };
	config = itemTable("nv", {
		haiyangqiu: right(3, "4215_2"),
		youyongquan: right(4, "4215_3"),
		suliaodai: right(5, "4215_4"),
		shuiping: right(6, "4215_5"),
		shuilongtou: right(7, "4215_6", {
			reply: 8,
			begins: [meanwhile(moveBy("water", 1.2, { y: -66 }))],
		}),
		mianzhao: right(9, "4215_7", {
			reply: 10,
			skin: "goggles",
			from: { figure: "yao_guai", wears: "mianzhao" },
		}),
		MoveNv: right(23, "4215_11", {
			begins: [
				relax,
				hide("reaching"),
				moveBy("nv", 0.2, { x: -100 }),
				meanwhile(
					moveBy("yao_guai", 0.3, { y: 270 }),
					sound("glass"),
					show("sui_pian"),
					start("yao_guai", "4215_11"),
					moveBy("yao_guai", 0.4, { y: -270 }),
				),
			],
			after: [
				hide("MoveNv"),
				loop("yao_guai", "idle"),
				together([moveBy("yao_guai", 0.5, { x: 35 })], [moveBy("nv", 0.5, { x: 100 })]),
			],
		}),
		hetun: right(12, "4215_9"),
		jiushengyi: right(13, "4215_10", { skin: "vest" }),
		bi: {
			answerId: 0,
			// A finger knocks as well as a pen.
			begins: [hide("knock"), show("dong dong"), hear(21), once("chuang_hu", "4215_8_1")],
			speakId: 11,
			after: [
				hide("dong dong"),
				hear(22),
				start("chuang_hu", "4215_8_2"),
				start("yao_guai", "4215_8_2"),
				moveBy("yao_guai", 0.7, { x: -35 }),
				loop("yao_guai", "idle2"),
				loop("nv", "idle2"),
				// Before it comes there is nothing to get away from.
				show("MoveNv"),
				hurry(5, once("yao_guai", "4215_8_3")),
				meanwhile(say(24)),
			],
		},
		wazi: losing(17, "4215_12", { warns: 27 }),
		youyongquanBuhuai: losing(16, "4215_13", { warns: 28 }),
	});
	/** With all her things on she still has to get past him. */
	protected override readonly asksFor = { MoveNv: 31 };
	protected override closing = [
		loop("yao_guai", "idle"),
		wait(0.5),
		say(14),
		hide("Touch"),
		loop("nv", "floats"),
		moveTo("nv", 0.6, { x: -200, y: -540 }),
		sound("splash"),
		show("wake"),
		// It has no strength left, not even for speaking.
		run(() => {
			this.speakers = { yao_guai: ["givesUp", "givesUp"] };
		}),
		hide(landingOf("shuilongtou")),
		moveTo("yao_guai", 0.5, { x: 165 }),
		say(15),
	];
	protected override loss = [say(18), hear(20), grab("nv"), show("caught"), loop("yao_guai", "hugs")];
	/** She has got away from it, or it still comes for her, and she has her five seconds anew. */
	protected override revive = [
		either(
			() => this.given.has("MoveNv"),
			[loop("yao_guai", "idle"), now(() => [moveTo("nv", 0, { x: this.home })])],
			[
				either(
					() => this.given.has("bi"),
					[loop("yao_guai", "idle2"), loop("nv", "idle2"), meanwhile(say(24))],
				),
			],
		),
	];
	/** Where she stands, unless she is just getting out of its way. */
	private home = 0;

	protected override opening(): void {
		this.home = this.thing("nv")?.x ?? 0;
		super.opening();
	}
}
