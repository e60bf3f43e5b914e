import type { SelectTableEntry } from "../scripts/frames/choose/SelectPanelFrame";
import { hide, loop, meanwhile, moveTo, once, say, show, wait, wear } from "../scripts/frames/shared/cues";
import { MakeoverFrame } from "./MakeoverFrame";

/** A fox applies for work at a chicken factory, and must look like a woman. Each card shows; the boss judges at last. */
export class Level4087 extends MakeoverFrame {
	protected override readonly noticesEarly = true;
	protected override total = 7;
	protected readonly model = "nv";
	json = [
		this.gift("2", loop("huli", "4087_2"), meanwhile(say(2))),
		this.gift(
			"3",
			wear("huli", "leaf"),
			wait(0.6),
			once("huli", "idle2"),
			hide("huli", "dream"),
			show("nv", "weiba"),
			say(12),
		),
		this.step(3, 2, { 酱油: "soy", 绿面膜: "mask", 粉底: "powder" }),
		this.step(4, 2, { 羽毛大衣: "feathers", 礼服: "gown", 工作服: "overalls" }),
		this.step(5, 0, { 草帽: "straw", 耳机: "phones", 鸡冠帽: "comb" }),
		{
			...this.step(6, -1, { 蝴蝶结: "bow", 剪刀: "scissors" }),
			found: {
				thing: "15",
				scene: [hide("weiba"), show("pannier", "strap"), meanwhile(say(8))],
			},
		},
		this.gift("16", wear("nv", "towel"), say(13)),
	];
	protected override closing = [
		...this.opens,
		loop("nan", "4087_16_2"),
		say(9),
		loop("nv", "idle2"),
		say(10),
	];
	protected override loss = [
		...this.opens,
		loop("nan", "4087_17_2"),
		this.blame,
		say(11),
		meanwhile(moveTo("weiba", 0.8, { x: -690 })),
		meanwhile(moveTo("pannier", 0.8, { x: -705 })),
		moveTo("nv", 0.8, { x: -800 }),
	];

	/** The hen that sat on half of the sign is startled, and one reads what is made here. */
	private get opens() {
		return [hide("men"), show("nan"), moveTo("hen", 0.4, { x: 205, y: 404 })];
	}

	/** Whoever takes a card for the tail can't hide it in the basket any more. */
	protected override react(choice: SelectTableEntry): void {
		if (this.question.found) this.perform([hide("15")]);
		if (choice.skin === "bow") this.perform([show("ribbon")]);
		super.react(choice);
	}
}
