import {
	type Cues,
	hide,
	loop,
	moveTo,
	say,
	show,
	sound,
	takeOff,
	turn,
	unseen,
	wait,
	wear,
} from "../scripts/frames/shared/cues";
import { MakeoverFrame } from "./MakeoverFrame";

/** A centipede enters a beauty contest, card by card. */
export class Level4062 extends MakeoverFrame {
	protected override total = 8;
	protected readonly model = "nv";
	protected override readonly ownPace = [6, 6.5] as const;
	protected override intro = [];
	json = [
		{
			...this.gift(
				"wuyun",
				sound("thunder"),
				loop("wugongjing", "struck"),
				say(3),
				loop("wugongjing", "idle"),
			),
			qes: [1, 2],
		},
		this.gift(
			"fshh",
			unseen(hide("wugongjing"), show("nv"), wear("nv", "tui"), wear("nv", "haoma")),
			say(4),
			loop("nv", "dances"),
			say(5),
			loop("nv", "idle"),
		),
		this.step(3, 2, { 色拉油: "you", 人参: "renshen", 化妆品: "zhuang" }),
		this.step(4, 1, { 生发剂: "shengfa", 洗发水: "xifa", 假发: "jiafa" }),
		this.step(5, 2, { 杠铃: "gangling", 肉: "rou", 胶带: "jiaodai" }, takeOff("nv", "tui")),
		this.step(6, 0, { 白豆腐: "doufu", 臭豆腐: "chou", 汽水: "paopao" }),
		this.step(7, 2, { 塑料袋: "suliao", 草堆: "cao", 毛线球: "maoxian" }),
		this.step(8, 0, { 电锯: "dianju", 火把: "huoba", 小刀: "xiaodao" }, hide("zhuazi", "zhuazi2")),
	];
	/** He has waited behind the door for her. */
	private readonly judge: Cues = [
		say(10),
		loop("nv", "idle"),
		moveTo("nv", 0.3, { x: -120 }),
		sound("knock"),
		wait(0.7),
		turn("men"),
		show("nan"),
	];
	protected override closing = [
		...this.judge,
		wear("nan", "zan"),
		loop("nan", "idle_win"),
		say(12),
		loop("nv", "dances"),
		say(13),
	];
	protected override loss = [
		...this.judge,
		loop("nan", "idle_lose"),
		this.blame,
		say(11),
		loop("nv", "cries"),
		say(14),
		moveTo("nv", 0.4, { x: -640 }),
	];
}
